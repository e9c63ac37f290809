#include "table/panels/SixCardBonusPayoutPanel.h"

const std::vector<PayoutGroup::Row> SixCardBonusPayoutPanel::kSixCardRows = {
    {"Super royal", 1900},   {"Royal flush", 900},     {"Straight flush", 800},
    {"Four of a kind", 700}, {"Full house", 600},      {"Flush", 500},
    {"Straight", 400},       {"Three of a kind", 300}, {"Lower hands", PayoutGroup::kLost, "lose"},
};

PayoutTableItem* SixCardBonusPayoutPanel::GetItemSixCard(int hand) const {
  PayoutTableItem* item = _sixCard.At(hand);
  return item ? item : _sixCard.Last();
}
