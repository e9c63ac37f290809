#include "games/dealer/three_card/ThreeCardPokerPayoutTable.h"

namespace dealer {

void ThreeCardPokerPayoutTable::OnAdd() {
  ThreeCardBonusPayoutTable::OnAdd();
  _threeCard.SetHeading("PAIR PLUS");
}

void ThreeCardPokerPayoutTable::ChangeVariant(ThreeCardPokerVariant variant) {
  const bool isHoldem = variant == ThreeCardPokerVariant::Holdem3Card;
  _anteBonus.SetShown(variant == ThreeCardPokerVariant::Standard);
  _blind.SetShown(variant == ThreeCardPokerVariant::Ultimate);
  _pairSuited.SetShown(isHoldem);
  _straightUp.SetShown(isHoldem);
  _threeCard.SetShown(!isHoldem);
}

}  // namespace dealer
