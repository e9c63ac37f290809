// What the scenes of the tables against a dealer have in common: an ante with its play bet, side bets whose result
// names a hand, and the six-card bonus.
#pragma once

#include "table/chips/ChipSpot.h"
#include "table/rules/PokerSideBets.h"
#include "table/scene/BaseGameScene.h"

class BaseSettingPanel;
class Button;
class CardView;
class DealerCards;
class PayoutPanelController;
class PayoutTableItem;
struct TableFrame;

class DealerTable : public BaseGameScene {
 public:
  // ---- what the player does
  // Bets on the hand: with the first button the lowest bet, with each further one an ante more.
  void OnClickPlay(int button);
  void OnClickFold();

  // Wired by the layout.
  PayoutPanelController* _pays = nullptr;  // may be absent
  DealerCards* _cardController = nullptr;
  ChipSpot* _play = nullptr;  // takes the next bet on the hand
  // Takes the chips of a win on top of the ante.
  std::unique_ptr<ChipSpot> _bonus;
  // The higher, the dearer.
  Button *_playButtons[3] = {}, *_fold = nullptr;

  // Adds a line for a side bet. While the player is asked for it, the pay table shows its rows, of which `row` is one.
  // A table without pays gives none.
  void AddSideBet(TableFrame& frame, const SpotStyle& line, PayoutTableItem* row,
                  std::function<bool()> isOffered) const;
  // Makes the spot and the buttons of the play bet, with the place where a bonus lands.
  void AddPlayBet(TableFrame& frame, const SpotStyle& style, const std::string& caption);

 protected:
  // How many antes the lowest bet costs.
  virtual int LowestBet() const { return 1; }
  // The engine's answer.
  virtual bool RequestPlay(int antes) = 0;
  virtual bool RequestFold() = 0;

  // As on all tables. Until a bet is told, the pay table shows what the decision is about: the main bets, which are
  // first.
  void BeginRound(const Decimal& untold = 0);

  // The player's decision: so many bets to choose from, a fold, or something free.
  void AskForPlay(int bets, Button* free = nullptr, bool canFold = true);
  // After a fold: the cards get dark, and the dealer takes all main bets, and a side bet that is lost with them.
  Task GiveUp(ChipSpot* sideBet = nullptr);
  Decimal Ante() const { return Amount(0); }

  // The player wants hands to be named before the showdown.
  bool NamesHands() const;

  // The ante and the play bet as the money says it: won, lost or returned.
  static CardHandCompareResult OutcomeOf(const Decimal& win);
  // With `hasMore` another bet is told next, and nobody lingers.
  RoundResult Told(const MainBet& ante, const MainBet& play, bool hasMore = false) const;

  // Hands of one name: their other cards decide, light up too, and can be compared for a moment. Of others the player's
  // lights up again when it wins: a board was lit for the dealer's.
  Task ShowWhatDecides(CardHand user, CardHand dealer);

  // A jackpot looks at five cards, which may make another hand than the one that plays: that one lights up and has its
  // name until the jackpot is paid.
  Task ShowJackpotHand(const JackpotWin& win) override;
  void HideJackpotHand() override;

  // What is told of a bet that is settled apart from the main ones. Nothing when it wasn't made.
  struct BetShow {
    ChipSpot* spot;
    PayoutTableItem* row;  // of the pay table
    std::string hand{};    // none: the row says it
  };
  Task AnimBet(Decimal back, BetShow show);
  // One on the player's own two cards. They light up for it, and then what makes his hand again.
  Task AnimOwnCardsBet(Decimal back, BetShow show, CardHand hand);

  // The last thing of a round: what it brought can be read for a moment, then the cards go and new bets are taken.
  Task AnimRestart(Ending ending = Ending::Booked);

  // A win on top of the ante.
  Task AnimBonus(Decimal win, std::string hand, std::string text);

  // A bet on the best hand of these cards, such as the six-card bonus: it lights up, and may be the player's best one.
  Task AnimHandBet(SideBetResult result, std::vector<CardView*> cards, BetShow show);

 private:
  // What is lit and named while no jackpot is shown.
  struct Lit {
    CardView* card;
    bool isDark, isInFrame;
  };
  std::vector<Lit> _litBefore;
  std::string _namedBefore;
  bool _isGivenUp = false;
};
