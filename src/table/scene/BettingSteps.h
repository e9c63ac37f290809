// Takes the bets of a round, one after the other: the ante first, then each side bet that is offered. A table tells
// each bet once; the steps make its buttons, add and clear chips, load, repeat and keep the last bets, and refuse what
// the bankroll doesn't cover, leaving everything as it was. After the last bet the round starts.
//
//   steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
//   steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Bonus", 0))}, .isOffered = [=] { return hasBonus; }});
//   steps->start = [=] { return server->RequestStartGame((*steps)[0].amount, (*steps)[1].amount); };
#pragma once

#include <deque>
#include <functional>
#include <optional>
#include <vector>

#include "engine/base/Decimal.h"
#include "table/chips/ChipSpot.h"
#include "table/scene/ButtonSets.h"

class BaseGameScene;
class BaseTrailController;

class BettingSteps : public Component {
 public:
  struct Bet {
    // It lies on each of these, and costs that many times: an ante with its blind.
    std::vector<ChipSpot*> spots;
    std::function<bool()> isOffered{};  // none: always
    // A yes or a no in place of chips: what a yes costs. At a price of 0 it takes chips after all.
    std::function<Decimal()> price{};
    std::function<void()> showPays{};  // brings into view what the bet pays
    std::function<Decimal()> most{};   // chips beyond it stay with the player; none: as much as they want
    bool isAskedAgain = false;         // when it was cleared
    std::string name{};                // on its buttons: "ACE HIGH BET", "NO ACE HIGH"; none: as on the cloth
    bool hasDefault = true;            // a new player finds the default bet here, to repeat
    // What a bet of 1 costs; 0: one for each spot.
    int times = 0;

    Decimal amount{};  // on the table
    Decimal last{};    // in the last round: what LAST BET and REBET repeat

    // Made by the steps: what the player may tap before taking part, and what goes on without a bet.
    Button *enter = nullptr, *skip = nullptr;

    Decimal Cost() const { return amount * times; }
  };

  // What tables do in their own way. Times are in seconds, times the game speed.
  struct Manner {
    float next = 0.2f;           // until the next question, or the deal
    float cleared = 0;           // until the buttons are back after "clear"
    float repeated = 0;          // the same after "last bet"
    float rebet = 0.35f;         // until the deal
    bool namesShortage = false;  // what is refused is told by what is missing, not by what all bets would cost
    ButtonPlace again = ButtonPlace::Rebet;  // set before the first bet is added
  };
  Manner manner;

  // Asked before the first spot opens, where a table has a question of its own. Its answer calls OpenFirst.
  std::function<void()> question;
  // Starts the round with these amounts. False when the engine refuses: then the first spot is open again.
  std::function<bool()> start;
  // What the house takes on top of the ante, where it does.
  std::function<Decimal(const Decimal& ante)> fee;

  // Wired by the table's frame.
  BaseGameScene* scene = nullptr;
  ButtonSets* buttons = nullptr;
  BaseTrailController* trail = nullptr;

  // The first one is the bet without which there's no round.
  Bet& Add(Bet bet);
  Bet& operator[](size_t index) { return _bets[index]; }
  const Bet& operator[](size_t index) const { return _bets[index]; }
  size_t Count() const { return _bets.size(); }

  // Another name on its buttons.
  void Rename(size_t bet, const std::string& name);
  // Reads the last bets of earlier runs. Called when the table opens.
  void Load();
  // Opens the first spot, after the table's question if it has one.
  void Begin();
  void OpenFirst() { Open(0); }
  // The button that places the whole last round again, with its price; none when there is nothing to repeat.
  Button* RebetButton();
  // The player's settings offer other bets than before: the button, where it's shown, names the new sum, and what lies
  // on a bet that was switched off goes back. If it was that bet's turn, the first spot is open again.
  void PriceRebet();
  // What is offered changes: all bets go back to the player before, and the table takes new ones if it took some.
  void Restart(const std::function<void()>& change);
  // The table plays another variant: the bet lies on these spots from now on, and what isn't offered any more goes back
  // to the player. While bets are taken, the first spot is open again.
  void Change(size_t bet, std::vector<ChipSpot*> spots);
  // After a round: the same, or a rebet `pause` seconds later where the player's settings say so.
  Task BeginNext(float pause);
  // Whether they do. The player may change his mind at any moment, so it's asked again after each wait.
  static bool IsAutomatic();
  // That pause. Behind a panel nothing is bet: then it begins once more when that has closed.
  static Task WaitForRebet(float pause);
  // What all bets cost, with the fee.
  Decimal Total() const;
  // The cards are dealt: these are the last bets from now on.
  void Keep();
  // Forgets the amounts, and empties the spots; the last ones stay.
  void Reset();
  // Forgets the amounts alone: the last round can be seen until somebody bets again. Then `leave` clears it away.
  void ResetAtNextBet(std::function<void()> leave);
  bool IsLastRoundShown() const { return _leaveLastRound != nullptr; }
  // The last bets lie there again, and the deal follows.
  bool IsRepeating() const { return _isRepeating; }

  // ---- what the player does
  void OnChip(const Decimal& chip);
  void OnEnter();
  void OnOK();
  void OnNoBet();  // goes on without a bet on this spot
  void OnDeal();
  void OnClear();
  void OnLastBet();
  // Places the bets of the last round and deals. When the bankroll doesn't cover them, the first spot is open again.
  void OnRebet();

 private:
  Bet& Now() { return _bets[_now]; }
  static bool IsOffered(const Bet& bet) { return !bet.isOffered || bet.isOffered(); }
  static Decimal Again(const Bet& bet);
  Decimal FeeOf(const Decimal& ante) const;
  // What it costs to repeat the last round.
  Decimal RebetTotal() const;
  // What of it the bet still takes.
  static Decimal Taken(const Bet& bet, const Decimal& amount);
  // The one to ask for after this one; Count() when there is none.
  size_t Next() const;
  // What so much more on the open spot costs.
  Decimal PriceOf(const Decimal& amount) const;
  // Whether the bankroll covers bets of `total`, and the jackpot's stake; tells the player when it doesn't.
  bool Covers(const Decimal& total) const;
  void Put(Bet& bet, const Decimal& amount);
  static void Clear(Bet& bet);
  void ReturnUnoffered();
  void MakeButtons();
  void Ask(size_t bet);
  void Open(size_t bet);
  void MoveTo(size_t bet);
  void ShowButtons(float wait = 0);
  void DealNow();
  // As soon as nothing lies over the table; not if it was to happen by itself, and that's switched off meanwhile.
  void DealAgain(bool isAutomatic);
  void BetAgain(bool isAutomatic);
  void Close();
  // Shows buttons after `wait`, and none until then.
  void Later(float wait, std::function<void()> show);

  std::deque<Bet> _bets;
  std::function<void()> _leaveLastRound;
  size_t _now = 0;
  bool _isOpen = false;    // the current spot takes chips
  bool _isTaking = false;  // from the first spot to the deal
  bool _isRepeating = false;
  Button *_clear = nullptr, *_lastBet = nullptr, *_ok = nullptr, *_deal = nullptr, *_rebet = nullptr;
};
