// Takes the bets of a round, one spot after the other: the ante first, then each side bet that is offered.
// A table describes its spots; the steps add chips, clear them, repeat the last bet, ask for the next one, and refuse
// what the bankroll doesn't cover, leaving everything as it was. After the last spot the round starts.
//
//   _steps->Add({.place = kBonus, .isOffered = [=] { return settings->EnableBonusBet(); }, ...});
#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "engine/base/Decimal.h"
#include "table/scene/ButtonSets.h"

class BaseGameScene;
class BaseTrailController;

class BettingSteps : public Component {
 public:
  // What the player may tap: before taking part, while the spot is empty, and with chips on it. A spot without a
  // question is opened at once. One on which nothing was bet before has nothing to repeat and shows `filled`.
  struct Buttons {
    ButtonSets::Set ask, empty, filled;
  };
  struct Spot {
    Vec2 place;  // the trail circles it
    // A bet goes on so many spots at once, and costs that much. Other rules may change it, and so does a bet that the
    // player takes back during the round.
    int times = 1;
    std::function<bool()> isOffered{};  // none: always
    // The view: a bet of `money` lands, and the spot holds `total` then.
    std::function<void(const Decimal& money, const Decimal& total)> addChips;
    std::function<void()> clearChips;
    std::function<void()> showPays{};  // brings into view what the bet pays
    Buttons buttons;
    bool isAskedAgain = false;  // when it was cleared

    Decimal amount{};                    // on the table
    Decimal last{};                      // what "last bet" repeats
    std::optional<Decimal> lastRound{};  // what "rebet" repeats, once there was a round; before, it's `last`
  };

  // What tables do in their own way. Times are in seconds, times the game speed.
  struct Manner {
    float next = 0.2f;           // until the next question, or the deal
    float cleared = 0;           // until the buttons are back after "clear"
    float repeated = 0;          // the same after "last bet"
    float rebet = 0.5f;          // until the deal
    bool namesShortage = false;  // a refused chip is told by what is missing, not by what all bets would cost
  };
  Manner manner;

  // The table that the steps work for.
  BaseGameScene* scene = nullptr;
  ButtonSets* buttons = nullptr;
  BaseTrailController* trail = nullptr;
  // Starts the round with the amounts of the spots. `isDeal`: by the deal button, not by the last question.
  std::function<void(bool isDeal)> start;

  Spot& Add(Spot spot);
  Spot& operator[](size_t index) { return _spots[index]; }
  const Spot& operator[](size_t index) const { return _spots[index]; }

  // Opens the first spot.
  void Begin();
  // After a round: the same, or a rebet `pause` seconds later where the player's settings say so.
  Task BeginNext(float pause);
  // What all spots will cost.
  Decimal Total() const;
  // Forgets the amounts; the last ones stay.
  void Reset();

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
  Spot& Now() { return _spots[_now]; }
  static bool IsOffered(const Spot& spot) { return !spot.isOffered || spot.isOffered(); }
  // Whether the bankroll covers bets of `total` and the jackpot's stake; tells the player when it doesn't.
  bool Covers(const Decimal& total, bool namesShortage = false) const;
  void Ask(size_t spot);
  void Open(size_t spot);
  void MoveTo(size_t spot);
  void ShowButtons(float wait = 0);
  void Start(bool isDeal);
  void Close();
  // Shows buttons after `wait`, and none until then.
  void Later(float wait, std::function<void()> show);

  std::vector<Spot> _spots;
  size_t _now = 0;
  bool _isOpen = false;  // the current spot takes chips
};
