#include "games/house/roulette_poker/RuvelleServer.h"

#include <numeric>

namespace roulette_poker {

bool RuvelleServer::RequestStartGame(const std::vector<Decimal>& stakes) {
  constexpr int kDecks = 6, kCards = 5;
  const Decimal total = std::accumulate(stakes.begin(), stakes.end(), Decimal(0));
  if (_isPlaying || total <= 0 || !TakeRoundStake(total)) return false;
  ResetStartGame();
  GenerateCard(kDecks);
  _isPlaying = true;
  _stakes = stakes;
  _listUserCard.clear();
  for (int i = 0; i < kCards; ++i) _listUserCard.push_back(GetCardFromList(kDecks));
  KeepRound();
  Run(_view->HandleEndGame(_listUserCard));
  return true;
}

Decimal RuvelleServer::RequestPay() {
  const Decimal credit = CreditIfPlayedOn({});
  _isPlaying = false;
  Pay(credit);
  KeepRound();
  return credit;
}

PokerJackpotType RuvelleServer::GetPokerJackpotType() const {
  return _listUserCard.empty() ? PokerJackpotType::None : RuvelleRules::JackpotHand(_listUserCard);
}

Decimal RuvelleServer::CreditIfPlayedOn(const Draw&) const {
  return _isPlaying ? RuvelleRules::Credit(_stakes, _listUserCard) : 0;
}

}  // namespace roulette_poker
