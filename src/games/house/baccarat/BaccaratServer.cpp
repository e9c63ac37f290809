#include "games/house/baccarat/BaccaratServer.h"

namespace baccarat {

static constexpr int kDecks = 6;
static constexpr size_t kFewCards = 5;

// The last cards stay in it.
void BaccaratServer::FillShoe() {
  if (_listCard.size() > kFewCards) return;
  const Ids rest = _listCard;
  GenerateCard(kDecks);
  _listCard.insert(_listCard.begin(), rest.begin(), rest.end());
}

bool BaccaratServer::RequestStartGame(const Decimal& betMoney, bool isTieBet) {
  if (_isPlaying || !BeginRound(betMoney, isTieBet ? betMoney * 2 : betMoney)) return false;
  FillShoe();
  _isPlaying = true;
  _isTieBet = isTieBet;
  _bet = betMoney;

  const auto draw = [this] { return GetCardFromList(kDecks); };
  _hands = {};
  for (Ids* hand : {&_hands.user, &_hands.banker}) {
    for (int i = 0; i < 2; ++i) hand->push_back(draw());
  }
  const int user = BaccaratRules::GetPointOfHand(_hands.user), banker = BaccaratRules::GetPointOfHand(_hands.banker);
  const bool doesUserDraw = BaccaratRules::DoesUserDraw(user, banker);
  if (doesUserDraw) _hands.user.push_back(draw());
  if (BaccaratRules::DoesBankerDraw(user, banker, doesUserDraw ? _hands.user.back() : -1))
    _hands.banker.push_back(draw());
  KeepRound();
  Run(_view->AnimStartGame(betMoney, _hands));
  return true;
}

bool BaccaratServer::RequestEndgame() {
  if (!_isPlaying) return false;
  const BaccaratResult result = BaccaratRules::Settle(_hands, _bet, _isTieBet);
  _isPlaying = false;
  Pay(result.credit);
  KeepRound();
  Run(_view->AnimEndGame(result));
  return true;
}

Decimal BaccaratServer::CreditIfPlayedOn(const Draw&) const {
  return _isPlaying ? BaccaratRules::Settle(_hands, _bet, _isTieBet).credit : 0;
}

}  // namespace baccarat
