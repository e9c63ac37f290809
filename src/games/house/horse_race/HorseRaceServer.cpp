#include "games/house/horse_race/HorseRaceServer.h"

namespace horse_race {

bool HorseRaceServer::RequestStartGame() {
  if (_step != Step::Over) return false;
  ResetStartGame();
  LogStartGameMoney();
  const auto renew = [this] {
    constexpr int kAces = 4;  // they are the horses
    GenerateCard(1);
    std::erase_if(_listCard, [](int card) { return card < kAces; });
  };
  _race = HorseRaceRules::Draw(renew, [this] { return GetCardFromList(1); });
  _step = Step::Odds;
  Run(_view->AnimStartGame(_race));
  return true;
}

bool HorseRaceServer::RequestBet(const Bets& bets) {
  Decimal total;
  for (const auto& [suit, stake] : bets) total += stake;
  if (_step != Step::Odds || total <= 0 || !TakeRoundStake(total)) return false;
  _step = Step::Race;
  _bets = bets;
  KeepRound();
  return true;
}

bool HorseRaceServer::RequestResult() {
  if (_step != Step::Race) return false;
  Pay(CreditIfPlayedOn({}));
  _step = Step::Over;
  KeepRound();
  Run(_view->AnimEndGame(HorseRaceRules::Settle(_race, _bets)));
  return true;
}

Decimal HorseRaceServer::CreditIfPlayedOn(const Draw&) const {
  return _step == Step::Race ? HorseRaceRules::Credit(_race, _bets) : 0;
}

}  // namespace horse_race
