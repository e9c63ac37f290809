#include "games/dealer/three_card/ThreeCardPokerPayoutTable.h"

#include "cards/CardHandRank.h"

namespace dealer {

void ThreeCardPokerPayoutTable::OnAdd() {
  ThreeCardBonusPayoutTable::OnAdd();
  _threeCard.SetHeading("PAIR PLUS");
}

// With `rest` for the hands below all that pay.
ThreeCardPokerPayoutTable::Rows ThreeCardPokerPayoutTable::HandRows(int (*payOf)(int handRank),
                                                                    const std::string& rest) {
  static constexpr std::pair<const char*, int> kHands[] = {
      {"Mini royal", ThreeCardHandRank::ROYAL_FLUSH_RANK},
      {"Straight flush", ThreeCardHandRank::STRAIGHT_FLUSH_RANK},
      {"Three of a kind", ThreeCardHandRank::THREE_OF_KIND_RANK},
      {"Straight", ThreeCardHandRank::STRAIGHT_RANK},
      {"Flush", ThreeCardHandRank::FLUSH_RANK},
  };
  Rows rows;
  for (const auto& [name, lowest] : kHands) {
    // The highest hand has a row of its own where it pays more.
    const bool isSame = lowest == kHands[0].second && payOf(lowest) == payOf(kHands[1].second);
    if (payOf(lowest) > 0 && !isSame) rows.emplace_back(name, lowest, payOf(lowest));
  }
  if (!rest.empty()) rows.emplace_back("Lower hands", 0, rest);
  return rows;
}

template <class Type, size_t kCount>
static std::vector<PayoutGroup::Row> WinRows(const char* const (&names)[kCount], int (*payOf)(Type)) {
  std::vector<PayoutGroup::Row> rows;
  for (size_t i = 0; i < kCount; ++i) rows.emplace_back(names[i], i, payOf(static_cast<Type>(i)));
  rows.emplace_back("Other cards", kCount, "lose");
  return rows;
}

ThreeCardPokerPayoutTable::Rows ThreeCardPokerPayoutTable::PairSuitedRows() {
  static constexpr const char* kHands[] = {"A-K suited", "A-A", "K-K", "2-2 to Q-Q", "Two suited"};
  return WinRows(kHands, ThreeCardPokerRules::GetPairSuitedPayout);
}

ThreeCardPokerPayoutTable::Rows ThreeCardPokerPayoutTable::StraightUpRows() {
  static constexpr const char* kHands[] = {"Mini royal + pair", "Mini royal", "Straight flush", "Three of a kind",
                                           "Straight"};
  return WinRows(kHands, ThreeCardPokerRules::GetStraightUpPayout);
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
