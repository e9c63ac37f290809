// What Criss Cross Poker counts beyond the common figures: its five-card bonus, as a game of its own.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace paytable {

class FiveCardBonusStats : public BaseStatReporterPoker {
 public:
  StatAmount _biggestWin5Card{this, "_biggestWin5Card"};
  StatCount _totalRound5Card{this, "_totalRound5Card"};
  StatCount _totalWin5Card{this, "_totalWin5Card"};
  StatCount _totalLose5Card{this, "_totalLose5Card"};

  void ReportRound5Card(int count) { _totalRound5Card.Add(count); }
  void ReportWin5Card(int count) { _totalWin5Card.Add(count); }
  void ReportLose5Card(int count) { _totalLose5Card.Add(count); }
  void ReportBiggestWin5Card(const Decimal& winAmount) { _biggestWin5Card.KeepLarger(winAmount); }
  int GetRound5Card() const { return _totalRound5Card; }
  int GetWin5Card() const { return _totalWin5Card; }
  int GetLose5Card() const { return _totalLose5Card; }
  const Decimal& GetBiggestWin5Card() const { return _biggestWin5Card; }

  void AddRows(StatPage& page) const override {
    page.Heading("Five Card");
    page.base = GetRound5Card();
    page.Number("Hands: ", GetRound5Card());
    page.Share("Wins: ", GetWin5Card());
    page.Share("Losses: ", GetLose5Card());
    page.Money("Biggest win: ", GetBiggestWin5Card());
  }
};

}  // namespace paytable
