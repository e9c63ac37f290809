#include "games/blackjack/three_card/ThreeCardBlackjackServer.h"

namespace blackjack::three_card {

bool ThreeCardBlackjackServer::RequestStartGame(const Decimal& betMoney, const Decimal& acePlusBet) {
  if (_isPlaying || !BeginRound(betMoney, betMoney + acePlusBet)) return false;
  GenerateCard(1);
  _isPlaying = true;
  _ante = betMoney;
  for (Ids* cards : {&_listUserCard, &_listDealerCard}) {
    cards->clear();
    for (int i = 0; i < 3; ++i) cards->push_back(GetCardFromList(1));
  }
  const FamilyBetResult acePlus = SideBets::AcePlus(_listUserCard, acePlusBet);
  PaySettled(acePlusBet, acePlus.Credit());
  KeepRound();
  Run(_view->AnimStartGame(ThreeCardRules::GetHandRank(_listUserCard), acePlus));
  return true;
}

bool ThreeCardBlackjackServer::RequestRaise(bool isRaise) {
  if (!_isPlaying || (isRaise && !TakeStake(_ante))) return false;
  _isPlaying = false;
  const ThreeCardResult result = ThreeCardRules::Settle(_listUserCard, _listDealerCard, _ante, isRaise);
  Pay(result.credit);
  KeepRound();
  Run(_view->AnimEndGame(result));
  return true;
}

}  // namespace blackjack::three_card
