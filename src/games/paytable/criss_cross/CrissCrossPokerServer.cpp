#include "games/paytable/criss_cross/CrissCrossPokerServer.h"

#include "games/paytable/criss_cross/FiveCardBonusStats.h"
#include "stats/records/StatController.h"

namespace paytable {

using enum CrissCrossPokerLine;

bool CrissCrossPokerServer::RequestStartGame(const Decimal& ante, const Decimal& fiveCard) {
  const CrissCrossPokerStakes stakes{.ante = ante, .fiveCard = fiveCard};
  if (!DealRow(ante, stakes.Total(), 7)) return false;
  _stakes = stakes;
  _line = Across;
  const auto own = _listCurrentCard.begin() + 5;
  _deal = {.communityCards = {_listCurrentCard.begin(), own}, .userCards = {own, _listCurrentCard.end()}};
  KeepRound();
  Run(_view->AnimStartGame(_deal));
  return true;
}

bool CrissCrossPokerServer::RequestRaise(int betCount) {
  if (!_isRunning || _line == None || betCount < 1 || betCount > 3) return false;
  if (!TakeStake(_stakes.ante * betCount)) return false;
  const CrissCrossPokerLine line = _line;
  (line == Across ? _stakes.across : line == Down ? _stakes.down : _stakes.middle) = betCount;
  _line = static_cast<CrissCrossPokerLine>(static_cast<int>(line) + 1);
  KeepRound();
  Run(_view->AnimBetStreet(line, betCount));
  return true;
}

bool CrissCrossPokerServer::RequestFold() {
  if (!_isRunning || _line == None) return false;
  _isRunning = false;
  _line = None;
  const SideBetResult fiveCard = GetResultFiveCardBonus();
  ReportFold(fiveCard);
  KeepRound();
  Run(_view->AnimFold(fiveCard));
  return true;
}

bool CrissCrossPokerServer::RequestEndGame() {
  if (!_isRunning || _line != None) return false;
  _isRunning = false;
  CrissCrossPokerEnd end;
  end.lines = CrissCrossPokerRules::Settle(_deal, _stakes);
  ReportLines(end.lines);
  Pay(end.lines.credit);
  end.fiveCard = GetResultFiveCardBonus();
  ReportResult(end.lines.Total(), end.fiveCard);
  KeepRound();
  Run(_view->AnimEndGame(end));
  return true;
}

Decimal CrissCrossPokerServer::CreditIfPlayedOn(const Draw&) const {
  if (!_isRunning) return 0;
  const Decimal lines = _line == None ? CrissCrossPokerRules::Settle(_deal, _stakes).credit : 0;
  return lines + CrissCrossPokerRules::FiveCardBonus(_deal, _stakes.fiveCard).Credit();
}

// ---- statistics

SideBetResult CrissCrossPokerServer::GetResultFiveCardBonus() const {
  const SideBetResult result = CrissCrossPokerRules::FiveCardBonus(_deal, _stakes.fiveCard);
  if (result.BetMoney <= 0) return result;
  Pay(result.Credit());
  auto& statistics = StatController::Record<FiveCardBonusStats>();
  statistics.ReportRound5Card(1);
  if (result.Payout > 0) {
    statistics.ReportBiggestWin5Card(result.WinMoney);
    statistics.ReportWin5Card(1);
  } else {
    statistics.ReportLose5Card(1);
  }
  return result;
}

// The round counts as one result, and so does each of its three lines.
void CrissCrossPokerServer::ReportLines(const CrissCrossPokerResult& result) const {
  auto& statistics = StatController::Record<FiveCardBonusStats>();
  statistics.ReportRound(4);
  for (const int rate : {result.acrossRate + result.downRate, result.acrossRate, result.downRate, result.middleRate}) {
    if (rate > 0) {
      statistics.ReportWin(1);
    } else if (rate == 0) {
      statistics.ReportDraw(0);
    } else {
      statistics.ReportLose(1);
    }
  }
}

// A line that was raised before is folded, too.
void CrissCrossPokerServer::ReportFold(const SideBetResult& fiveCard) const {
  for (int folds = 1 + (_stakes.across > 0) + (_stakes.down > 0); folds > 0; --folds) {
    StatController::Book(GameType::CRISS_CROSS_POKER, &GameInfo::Results::fold);
  }
  ReportResult(-_stakes.ante * (2 + _stakes.across + _stakes.down), fiveCard);
}

void CrissCrossPokerServer::ReportResult(const Decimal& lines, const SideBetResult& fiveCard) {
  const Decimal total = lines + (fiveCard.Payout > 0 ? fiveCard.WinMoney : -fiveCard.BetMoney);
  auto& statistics = StatController::Record<FiveCardBonusStats>();
  total > 0 ? statistics.ReportBiggestWin(total) : statistics.ReportBiggestLose(total);
}

}  // namespace paytable
