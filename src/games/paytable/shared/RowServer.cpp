#include "games/paytable/shared/RowServer.h"

namespace paytable {

bool RowServer::DealRow(const Decimal& ante, const Decimal& total, int cards) {
  if (_isRunning || ante <= 0 || !TakeRoundStake(total)) return false;
  ResetStartGame();
  GenerateCard(1);
  _anteBetMoney = ante;
  _isRunning = true;
  _listCurrentCard.clear();
  for (int i = 0; i < cards; ++i) _listCurrentCard.push_back(GetCardFromList(1));
  return true;
}

}  // namespace paytable
