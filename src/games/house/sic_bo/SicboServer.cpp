#include "games/house/sic_bo/SicboServer.h"

#include <numeric>

#include "cards/StackShoe.h"
#include "engine/base/Random.h"

namespace sic_bo {

bool SicboServer::RequestStartGame(const std::vector<Decimal>& stakes) {
  const Decimal total = std::accumulate(stakes.begin(), stakes.end(), Decimal(0));
  if (_isPlaying || total <= 0 || !TakeRoundStake(total)) return false;
  ResetStartGame();
  _isPlaying = true;
  _stakes = stakes;
  for (int& one : _dice) one = NextStacked().value_or(Random::Game().Range(1, 7));
  KeepRound();
  Run(_view->AnimResult(_dice));
  return true;
}

Decimal SicboServer::RequestPay() {
  const Decimal credit = CreditIfPlayedOn({});
  _isPlaying = false;
  Pay(credit);
  KeepRound();
  return credit;
}

Decimal SicboServer::CreditIfPlayedOn(const Draw&) const {
  return _isPlaying ? SicboRules::Credit(_stakes, _dice) : 0;
}

}  // namespace sic_bo
