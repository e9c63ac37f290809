#include "table/panels/ThreeCardBonusPayoutTable.h"

const std::vector<PayoutGroup::Row> ThreeCardBonusPayoutTable::kThreeCardRows = {
    {"Mini royal", 900},
    {"Straight flush", 800},
    {"Three of a kind", 700},
    {"Straight", 500},
    {"Flush", 400},
    {"Pair", 100},
    {"No pair", PayoutGroup::kLost, "lose"},
};

void ThreeCardBonusPayoutTable::HightLightThreeCard(const CardHand& hand) {
  PayoutTableItem* item = GetItemThreeCard(hand.HandRank);
  MarkItem(item ? item : _threeCard.Last(), item);
}
