// One round of blackjack at any table of the family: its hands are dealt, played one after the other, and settled.
// The rules live here and nothing else does: cards come from `draw`, and sums are told, not moved. A table derives from
// it and says what differs. Whoever leads the round asks Allows and Price before Play.
//
// Hands, or pots, are numbered: 0 is the main hand; 1 and 2 come from splitting it, or are dealt as such at tables with
// two hands; 1 splits into 3 and 4, 2 into 5 and 6. They are played in this order: 0, 1, 3, 4, 2, 5, 6.
#pragma once

#include <array>
#include <functional>
#include <memory>

#include "games/blackjack/shared/rules/BlackjackAction.h"
#include "games/blackjack/shared/rules/HandRules.h"
#include "games/blackjack/shared/rules/HouseRules.h"

namespace blackjack {

class ActionSet {
 public:
  constexpr ActionSet() = default;
  constexpr ActionSet(std::initializer_list<BlackjackAction> actions) {
    for (const BlackjackAction action : actions) Add(action, true);
  }
  constexpr bool Has(BlackjackAction action) const { return _bits & Bit(action); }
  constexpr void Add(BlackjackAction action, bool isAllowed) { _bits |= isAllowed ? Bit(action) : 0; }
  constexpr bool operator==(const ActionSet&) const = default;

 private:
  static constexpr unsigned Bit(BlackjackAction action) { return 1u << static_cast<unsigned>(action); }
  unsigned _bits = 0;
};

// A dealer's or player's 21 that pays more than itself.
enum class Spanish21BonusType {
  None,
  FiveCard21,
  SixCard21,
  SevenCard21,
  MixedSuit678,
  SameSuit678,
  Spades678,
  MixedSuit777,
  SameSuit777,
  Spades777,
  Suited777Dealer7,
};

struct Hand {
  std::vector<int> cards;
  // What it plays for, and what of it the player has paid: the house gives some bets.
  Decimal stake{}, paid{};
  int doubles = 0;
  bool isSurrendered = false, isFreeSplit = false, isFreeDouble = false, isDoubledUp = false, isSecondChance = false;

  bool IsPlayed() const { return !cards.empty(); }
};

// What became of a hand.
struct BlackjackPotResult {
  int pot = 0;
  BlackjackResult compareResult = BlackjackResult::LOSE;
  // The stake that lies there, the win without it, and what goes back to the bankroll.
  Decimal potBetMoney{}, potWinMoney{}, superBonusMoney{}, credit{};
  bool isSurrender = false, isBust = false, isBlackjack = false, isCaribbean21 = false, is21 = false;
  // The dealer's 22 or 16 made it a draw.
  bool isPush22 = false, isPush16 = false;
  bool isSecondChance = false;
  Spanish21BonusType bonus21Type = Spanish21BonusType::None;

  void Win(const Decimal& win, const Decimal& stakeBack);
  void Draw(const Decimal& stakeBack);
};

// What a decision of the player did.
struct RoundMove {
  BlackjackAction action = BlackjackAction::None;
  // The hand that it was about, and the one to decide about now.
  int pot = 0, nextPot = 0;
  bool isEndGame = false;
  int newCard = -1;
  // What the player paid for it, or got back for a surrender. Nothing: the house gave it.
  Decimal money{};
  // What the engine added for the jackpot.
  Decimal jackpot{};
  // The hand had been doubled before: this was another double, or its rescue.
  bool isAgain = false;
  bool isSecondChance = false;
};

struct InsuranceResult {
  bool isBet = false, isDealerHaveBlackjack = false;
  Decimal stake{}, winMoney{}, credit{};
};

class Round {
 public:
  using Ids = std::vector<int>;
  using Draw = std::function<int()>;
  static constexpr int kPots = 7;
  enum class Phase { None, Insurance, Play, Over };

  explicit Round(const HouseRules& rules = {}) : _rules(rules) {}
  virtual ~Round() = default;

  void Deal(const Decimal& ante, const Draw& draw);

  Phase GetPhase() const { return _phase; }
  const HouseRules& Rules() const { return _rules; }
  const Decimal& Ante() const { return _ante; }
  const Hand& At(int pot) const { return _hands[static_cast<size_t>(pot)]; }
  const Ids& Dealer() const { return _dealer; }
  // The player's cards that the side bets look at: the first ones, whatever became of them.
  const Ids& FirstCards() const { return _firstCards; }
  int CurrentPot() const { return _currentPot; }
  // The played hands, in the order of play.
  std::vector<int> Pots() const;

  // What the hand counts at this table.
  virtual BlackjackHandRank Rank(int pot) const { return HandRules::CalculateRank(At(pot).cards, pot != 0); }
  virtual BlackjackHandRank DealerRank(const Ids& cards) const { return HandRules::CalculateRank(cards, false); }
  BlackjackHandRank DealerRank() const { return DealerRank(_dealer); }
  // Their first two cards; without a peek at them nobody knows until the end.
  bool IsDealerBlackjack() const { return _dealer.size() == 2 && DealerRank().isBlackjack; }
  // Nothing but the dealer's natural has ended the round: the player would have had something to decide.
  bool IsEndedByDealer() const;

  // ---- decisions
  // What the current hand may do.
  ActionSet Actions() const { return _phase == Phase::Play ? ActionsOfHand() : ActionSet(); }
  bool Allows(BlackjackAction action) const { return Actions().Has(action); }
  virtual Decimal Price(BlackjackAction action) const;
  RoundMove Play(BlackjackAction action, const Draw& draw);

  virtual Decimal InsurancePrice() const { return _ante / 2; }
  InsuranceResult AnswerInsurance(bool isBet);

  // ---- the end
  // The dealer plays, and each hand gets its result, in the order of play.
  std::vector<BlackjackPotResult> Settle(const Draw& draw);
  // The round was decided elsewhere.
  void End() { _phase = Phase::None; }
  // To try out what would come.
  virtual std::unique_ptr<Round> Copy() const = 0;
  // What naturals have won already, beside another hand that the player hasn't touched yet.
  Decimal WonByNaturals() const;

 protected:
  // ---- what differs between the tables
  virtual void DealCards(const Draw& draw) = 0;
  // After the deal, and after an insurance that found nothing.
  virtual Phase Opening() const = 0;
  virtual ActionSet ActionsOfHand() const = 0;
  virtual BlackjackPotResult Result(int pot) const = 0;
  // The current hand ends with what it just did.
  virtual bool EndsHand(BlackjackAction action) const;
  virtual void AfterMove(BlackjackAction) {}
  virtual void AfterSplit(int firstPot);
  // A hand that has nothing to decide when its turn comes.
  virtual bool IsPassedOver(int) const { return false; }
  virtual bool DoesDealerPlay() const { return true; }
  virtual int DealerStandsOn() const { return 17; }

  Hand& HandAt(int pot) { return _hands[static_cast<size_t>(pot)]; }
  void StartHand(int pot, Ids cards);
  // The next hand's turn, or the end.
  void Advance();
  void TurnTo(int pot) { _currentPot = pot; }
  // A doubled hand may be doubled once more.
  bool CanRedouble() const { return At(_currentPot).doubles <= _rules.redoubleCount; }
  // Its owner is asked again.
  virtual bool IsAskedAfterDouble() const { return CanRedouble() || _rules.isDoubleRescue; }
  bool IsSplitAce(int pot) const { return pot != 0 && BlackjackHandRanker::IsAceCard(At(pot).cards.front()); }
  BlackjackPotResult ResultOf(int pot) const;

  HouseRules _rules;
  Decimal _ante;
  Ids _dealer, _firstCards;
  Phase _phase = Phase::None;

 private:
  void Split(const Draw& draw);
  void DrawDealer(const Draw& draw);

  std::array<Hand, kPots> _hands;
  int _currentPot = 0;
};

}  // namespace blackjack
