#include "games/blackjack/shared/BaseChipControllerBlackjack.h"

namespace blackjack {

void BaseChipControllerBlackjack::AddFreeToken(ChipSpot* spot, int stack) {
  const ChipRef token = GetChip(0, "chips/free");
  token->ShowShadow(true);
  spot->list.push_back(token);
  Run(AnimMoveChip({token}, spot->At(stack)));
}

void BaseChipControllerBlackjack::Divide(ChipSpot* spot, const Decimal& back) {
  Free(spot->list);
  const ChipList kept = GetListChipFromMoney(back), lost = GetListChipFromMoney(spot->total - back);
  for (const ChipList& half : {kept, lost}) Lay(half, spot->At());
  MoveListChipToDealer(lost);
  MoveListChipToUser(kept, false);
  spot->Settle(back);
}

}  // namespace blackjack
