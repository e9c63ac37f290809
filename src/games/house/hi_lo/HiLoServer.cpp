#include "games/house/hi_lo/HiLoServer.h"

namespace hi_lo {

BaseGameServer::Ids HiLoServer::GetCardDeal(int pointToBeAvoided, bool isDiscardAK) {
  Ids dealt;
  do {
    dealt.push_back(GetCardFromList(1));
  } while (HiLoRules::GetPointOfCard(dealt.back()) == pointToBeAvoided ||
           (isDiscardAK && !HiLoRules::CanPlayWithCard(dealt.back())));
  return dealt;
}

bool HiLoServer::RequestDeal(const Decimal& money) {
  if (_isRunning || money <= 0 || !TakeRoundStake(money)) return false;
  ResetStartGame();
  _isRunning = true;
  _didGuess = false;
  _bet = money;
  _stake = money.ToFloat();
  const Ids dealt = GetCardDeal(-1, true);
  _faceUpCard = dealt.back();
  KeepRound();
  _view->HandleStartGame(dealt);
  return true;
}

bool HiLoServer::RequestHiLo(bool isReqHigh) {
  if (!_isRunning) return false;
  const int shown = GetCurrentCardValue();
  const Ids dealt = GetCardDeal(shown, false);
  const bool isHigher = HiLoRules::GetPointOfCard(dealt.back()) > shown;
  if (isHigher != isReqHigh) {
    _isRunning = false;
    KeepRound();
    _view->HandleLoseGame(dealt, isHigher);
    return true;
  }
  const Ids afterAK = HiLoRules::CanPlayWithCard(dealt.back()) ? Ids() : GetCardDeal(shown, true);
  const float factor = isReqHigh ? GetCurrentPayoutHigh() : GetCurrentPayoutLow();
  _faceUpCard = afterAK.empty() ? dealt.back() : afterAK.back();
  const float stake = factor * _stake;
  const Decimal win = HiLoRules::Whole(stake - _stake);
  _stake = stake;
  _didGuess = true;
  KeepRound();
  _view->HandleWinBet(win, dealt, afterAK, isReqHigh);
  return true;
}

bool HiLoServer::RequestCollect() {
  if (!_isRunning || !_didGuess) return false;
  _isRunning = false;
  const Decimal money = GetCurrentBetMoney();
  Pay(money);
  KeepRound();
  _view->HandleCollect(money);
  return true;
}

Decimal HiLoServer::CreditIfPlayedOn(const Draw&) const {
  if (!_isRunning) return 0;
  return _didGuess ? GetCurrentBetMoney() : _bet;
}

}  // namespace hi_lo
