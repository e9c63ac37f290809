#include "games/house/roulette_poker/RuvelleRules.h"

#include <algorithm>

#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"

namespace roulette_poker {

CardHand RuvelleRules::Hand(const std::vector<int>& cards) {
  return CardHandRanker::CalculateHandRankFromListCardID(cards);
}

bool RuvelleRules::IsFiveOfKind(const std::vector<int>& cards) {
  return CardUtils::IsSameRank(cards);
}

// In hundreds, as the table above has it.
static int Category(const std::vector<int>& cards) {
  if (RuvelleRules::IsFiveOfKind(cards)) return RuvelleRules::kFiveOfKind;
  return RuvelleRules::Hand(cards).HandRank / 100 * 100;
}

int RuvelleRules::GetPayout(RuvelleBetSlot slot, const std::vector<int>& cards) {
  using enum RuvelleBetSlot;
  if (slot <= Heart) {
    const auto suit = static_cast<CardSuit>(slot);
    return kSuitPays[std::ranges::count(cards, suit, CardUtils::GetCardSuit)];
  }
  static constexpr int kLowHands[] = {1, 1, 13, 20};  // from a high card
  const int category = Category(cards);
  if (slot != StraightUp) {
    const int wanted = static_cast<int>(slot) - static_cast<int>(High_Card);
    return category == wanted * 100 ? kLowHands[wanted] : 0;
  }
  const auto pay = std::ranges::find(kHighHands, category, &Pay::handRank);
  return pay == std::end(kHighHands) ? 0 : pay->pay;
}

Decimal RuvelleRules::Credit(const std::vector<Decimal>& stakes, const std::vector<int>& cards) {
  Decimal credit;
  for (size_t i = 0; i < stakes.size(); ++i) {
    const int pay = GetPayout(static_cast<RuvelleBetSlot>(i), cards);
    if (pay > 0) credit += stakes[i] * (pay + 1);
  }
  return credit;
}

PokerJackpotType RuvelleRules::JackpotHand(const std::vector<int>& cards) {
  if (IsFiveOfKind(cards)) return PokerJackpotType::FourOfKind;
  switch (Hand(cards).HandRank / 100) {
    case 9:
      return PokerJackpotType::RoyalFlush;
    case 8:
      return PokerJackpotType::StraightFlush;
    case 7:
      return PokerJackpotType::FourOfKind;
    case 6:
      return PokerJackpotType::FullHouse;
    case 5:
      return PokerJackpotType::Flush;
    default:
      return PokerJackpotType::None;
  }
}

}  // namespace roulette_poker
