#include "games/blackjack/shared/BaseChipControllerBlackjack.h"

namespace blackjack {

void BaseChipControllerBlackjack::AddFreeToken(ChipSpot* spot, int stack) {
  const ChipRef token = GetChip(0, "chips/free");
  token->ShowShadow(true);
  spot->list.push_back(token);
  Run(AnimMoveChip({token}, spot->At(stack)));
}

void BaseChipControllerBlackjack::TakeFreeTokens(ChipSpot* spot) {
  const auto isBet = [](const ChipRef& chip) { return !chip || chip->GetMoney() > 0; };
  const auto tokens = std::stable_partition(spot->list.begin(), spot->list.end(), isBet);
  const ChipList taken(tokens, spot->list.end());
  spot->list.erase(tokens, spot->list.end());
  MoveListChipToDealer(taken);
}

void BaseChipControllerBlackjack::Divide(ChipSpot* spot, const Decimal& back) {
  Free(spot->list);
  const ChipList kept = NewStack(back), lost = NewStack(spot->total - back);
  for (const ChipList& half : {kept, lost}) Lay(half, spot->At());
  MoveListChipToDealer(lost);
  MoveListChipToUser(kept, false);
  spot->Settle(back);
}

void BaseChipControllerBlackjack::LoseSecondStack(ChipSpot* spot) {
  const auto second = spot->list.begin() + static_cast<ptrdiff_t>(spot->list.size() / 2);
  const ChipList lost(second, spot->list.end());
  spot->list.erase(second, spot->list.end());
  spot->view->ShowSum(spot->total / 2);
  MoveListChipToDealer(lost);
}

}  // namespace blackjack
