#include "games/paytable/let_it_ride/LetItRideRules.h"

#include "cards/CardHandRanker.h"
#include "table/rules/PayLadder.h"

namespace paytable {

static constexpr PayStep kPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 1000},
    {CardHandRank::STRAIGHT_FLUSH_RANK, 200},
    {CardHandRank::FOUR_OF_KIND_RANK, 50},
    {CardHandRank::FULL_HOUSE_RANK, 11},
    {CardHandRank::FLUSH_RANK, 8},
    {CardHandRank::STRAIGHT_RANK, 5},
    {CardHandRank::THREE_OF_KIND_RANK, 3},
    {CardHandRank::TWO_PAIR_RANK, 2},
    {CardHandRank::ONE_PAIR_RANK + CardRankNumber::Ten, 1},
    {0, LetItRideResult::kLost},
};

// By LetItRideFiveCardBonusWinType.
static constexpr PayStep kFiveCardPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 20000}, {CardHandRank::STRAIGHT_FLUSH_RANK, 2000},
    {CardHandRank::FOUR_OF_KIND_RANK, 100},  {CardHandRank::FULL_HOUSE_RANK, 75},
    {CardHandRank::FLUSH_RANK, 50},          {CardHandRank::STRAIGHT_RANK, 25},
    {CardHandRank::THREE_OF_KIND_RANK, 9},   {CardHandRank::TWO_PAIR_RANK, 6},
};

int LetItRideRules::GetPayOut(int handRank) {
  return AtRank(kPay, handRank);
}

LetItRideResult LetItRideRules::Settle(const Ids& cards, const LetItRideStakes& stakes) {
  LetItRideResult result;
  result.hand = CardHandRanker::CalculateHandRankFromListCardID(cards);
  result.factor = GetPayOut(result.hand.HandRank);
  if (result.factor > 0) result.credit = stakes.perPos * stakes.Riding() * (result.factor + 1);
  return result;
}

int LetItRideRules::GetPayOutFiveCard(int handRank) {
  return AtRank(kFiveCardPay, handRank);
}

LetItRideFiveCardBonusResult LetItRideRules::FiveCardBonus(const Ids& cards, const Decimal& bet) {
  LetItRideFiveCardBonusResult result;
  if (bet < 1) return result;
  result.Hand = CardHandRanker::CalculateHandRankFromListCardID(cards);
  const auto step =
      std::ranges::find_if(kFiveCardPay, [&](const PayStep& pay) { return result.Hand.HandRank >= pay.lowest; });
  result.WinType = static_cast<LetItRideFiveCardBonusWinType>(step - std::begin(kFiveCardPay));
  result.Settle(bet, GetPayOutFiveCard(result.Hand.HandRank));
  return result;
}

PokerJackpotType LetItRideRules::JackpotHand(const Ids& cards) {
  return HandTypeToPokerJackpotType(
      CardHandRanker::FindHandTypeFromHand(CardHandRanker::CalculateHandRankFromListCardID(cards)));
}

}  // namespace paytable
