#include "games/blackjack/shared/BaseChipControllerBlackjack.h"

namespace blackjack {

void BaseChipControllerBlackjack::AddFreeToken(ChipSpot* spot, int stack) {
  const ChipRef token = GetChip(0, "chips/free");
  token->ShowShadow(true);
  spot->list.push_back(token);
  Run(AnimMoveChip({token}, spot->At(stack)));
}

}  // namespace blackjack
