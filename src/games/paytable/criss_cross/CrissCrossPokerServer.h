// The rules engine of Criss Cross Poker: it deals, takes the stakes, pays what CrissCrossPokerRules says, and keeps the
// statistics. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/paytable/criss_cross/CrissCrossPokerRules.h"
#include "games/paytable/shared/RowServer.h"

namespace paytable {

// The lines in the order in which they are bet on.
enum class CrissCrossPokerLine { Across, Down, Middle, None };

struct CrissCrossPokerEnd {
  CrissCrossPokerResult lines{};
  SideBetResult fiveCard{};
};

// What the engine tells its table. It runs these tasks and doesn't wait for their end.
class CrissCrossPokerView {
 public:
  virtual ~CrissCrossPokerView() = default;

  virtual Task AnimStartGame(CrissCrossPokerDeal deal) = 0;
  virtual Task AnimBetStreet(CrissCrossPokerLine line, int antes) = 0;
  virtual Task AnimEndGame(CrissCrossPokerEnd end) = 0;
  virtual Task AnimFold(SideBetResult fiveCard) = 0;
};

class CrissCrossPokerServer : public RowServer {
 public:
  CrissCrossPokerView* _view = nullptr;

  bool RequestStartGame(const Decimal& ante, const Decimal& fiveCard);
  // One to three antes on the line in question.
  bool RequestRaise(int betCount);
  bool RequestFold();
  // After the bet on Middle.
  bool RequestEndGame();

  // The line whose bet comes next; None when there's none.
  CrissCrossPokerLine Line() const { return _line; }
  // A round that is played or folded.
  const CrissCrossPokerDeal& Deal() const { return _deal; }

  // Whoever leaves before the last raise folds, and the five-card bonus is settled.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  // Pays and books the bonus.
  SideBetResult GetResultFiveCardBonus() const;
  void ReportLines(const CrissCrossPokerResult& result) const;
  void ReportFold(const SideBetResult& fiveCard) const;
  // The whole round, for the records.
  static void ReportResult(const Decimal& lines, const SideBetResult& fiveCard);

  CrissCrossPokerDeal _deal;
  CrissCrossPokerStakes _stakes;
  CrissCrossPokerLine _line = CrissCrossPokerLine::None;
};

}  // namespace paytable
