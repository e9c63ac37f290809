#include "games/paytable/video_poker/VideoPokerRules.h"

#include "cards/CardHandRanker.h"
#include "table/rules/PayLadder.h"

namespace paytable {

// `rate` is what a credit brings.
struct Pay {
  int lowest;
  PokerHandType handType;
  int rate;
};
static constexpr Pay kPays[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, PokerHandType::RoyalFlush, 250},
    {CardHandRank::STRAIGHT_FLUSH_RANK, PokerHandType::StraightFlush, 50},
    {CardHandRank::FOUR_OF_KIND_RANK, PokerHandType::FourOfKind, 25},
    {CardHandRank::FULL_HOUSE_RANK, PokerHandType::FullHouse, 9},
    {CardHandRank::FLUSH_RANK, PokerHandType::Flush, 6},
    {CardHandRank::STRAIGHT_RANK, PokerHandType::Straight, 4},
    {CardHandRank::THREE_OF_KIND_RANK, PokerHandType::ThreeOfKind, 3},
    {CardHandRank::TWO_PAIR_RANK, PokerHandType::TwoPair, 2},
    {CardHandRank::ONE_PAIR_RANK + CardRankNumber::Jack, PokerHandType::OnePair, 1},
};
static constexpr int kRoyalForMostCredits = 800;

PokerHandType VideoPokerRules::GetHandType(int handRank) {
  const auto pay = std::ranges::find_if(kPays, [=](const Pay& one) { return handRank >= one.lowest; });
  return pay == std::end(kPays) ? PokerHandType::None : pay->handType;
}

int VideoPokerRules::GetPayoutRate(PokerHandType handType, int betCredit) {
  if (handType == PokerHandType::RoyalFlush && betCredit == kMostCredits) return kRoyalForMostCredits;
  const auto pay = std::ranges::find(kPays, handType, &Pay::handType);
  return pay == std::end(kPays) ? 0 : pay->rate;
}

VideoPokerHandResult VideoPokerRules::GetHandResult(const std::vector<int>& listHandCard, int betCredit) {
  VideoPokerHandResult result;
  result.hand = CardHandRanker::CalculateHandRankFromListCardID(listHandCard);
  result.handType = GetHandType(result.hand.HandRank);
  result.payoutRate = GetPayoutRate(result.handType, betCredit);
  result.winCredit = result.payoutRate * betCredit;
  return result;
}

}  // namespace paytable
