#include "games/paytable/shared/RowServer.h"

namespace paytable {

bool RowServer::DealRow(const Decimal& ante, const Decimal& total, int cards) {
  if (_isRunning || !BeginRound(ante, total)) return false;
  GenerateCard(1);
  _isRunning = true;
  _listCurrentCard.clear();
  for (int i = 0; i < cards; ++i) _listCurrentCard.push_back(GetCardFromList(1));
  return true;
}

}  // namespace paytable
