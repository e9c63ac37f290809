#include "games/paytable/mississippi/MisStudServer.h"

namespace paytable {

bool MisStudServer::RequestStartGame(MisStudGameVariant variant, const MisStudStakes& stakes) {
  if (!DealRow(stakes.ante, stakes.Total(), MisStudRules::CardCount(variant))) return false;
  _variant = variant;
  _stakes = stakes;
  _stakes.streets = {};
  _bets = 0;
  if (stakes.sixCard > 0 && variant == MisStudGameVariant::Standard) _currentSixCardID = GetCardFromList(1);

  MisStudFlushRushAllOrNothingResult allOrNothing;
  if (variant == MisStudGameVariant::FlushRush) {
    const Ids four(_listCurrentCard.begin(), _listCurrentCard.begin() + 4);
    allOrNothing = FlushRush::CalculateAllOrNothingSideBetResult(stakes.allOrNothing, four);
    PaySettled(stakes.allOrNothing, allOrNothing.credit);
  }
  KeepRound();
  Run(_view->HandleStartGame(allOrNothing));
  return true;
}

bool MisStudServer::RequestBetStreet(int antes) {
  const int most = _variant == MisStudGameVariant::FlushRush ? 1 : 3;
  if (!_isRunning || _bets == MisStudRules::BetCount(_variant) || antes < 1 || antes > most) return false;
  if (!TakeStake(_stakes.ante * antes)) return false;
  _stakes.streets[static_cast<size_t>(_bets++)] = antes;
  KeepRound();
  Run(_view->AnimBetStreet(_bets - 1, antes));
  return true;
}

bool MisStudServer::RequestEndGameFold() {
  return _isRunning && _bets < MisStudRules::BetCount(_variant) && End(true);
}

bool MisStudServer::RequestEndGame() {
  return _isRunning && _bets == MisStudRules::BetCount(_variant) && End(false);
}

MisStudEnd MisStudServer::Result(bool isFolded) const {
  MisStudEnd end{.isFolded = isFolded, .main = MisStudRules::Settle(_variant, _listCurrentCard, _stakes)};
  if (isFolded) end.main.credit = 0;
  end.threeCard = MisStudRules::ThreeCard(_listCurrentCard, _stakes.threeCard);
  end.sixCard = PokerSideBets::SixCard(MisStudRules::SixCards(_variant, _listCurrentCard, _currentSixCardID),
                                       _stakes.sixCard, _payTables);
  end.sixCard.SixCardId = _currentSixCardID;
  return end;
}

bool MisStudServer::End(bool isFolded) {
  const MisStudEnd end = Result(isFolded);
  _isRunning = false;
  Pay(end.main.credit + end.threeCard.Credit() + end.sixCard.Credit());
  KeepRound();
  Run(_view->AnimEndGame(end));
  return true;
}

Decimal MisStudServer::CreditIfPlayedOn(const Draw&) const {
  if (!_isRunning) return 0;
  const MisStudEnd end = Result(_bets < MisStudRules::BetCount(_variant));
  return end.main.credit + end.threeCard.Credit() + end.sixCard.Credit();
}

}  // namespace paytable
