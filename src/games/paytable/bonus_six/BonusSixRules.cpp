#include "games/paytable/bonus_six/BonusSixRules.h"

#include "cards/CardHandRanker.h"
#include "table/rules/PayLadder.h"

namespace paytable {

static constexpr PayStep kPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 1000},
    {CardHandRank::STRAIGHT_FLUSH_RANK, 100},
    {CardHandRank::FOUR_OF_KIND_RANK, 50},
    {CardHandRank::FULL_HOUSE_RANK, 20},
    {CardHandRank::FLUSH_RANK, 6},
    {CardHandRank::STRAIGHT_RANK, 4},
    {CardHandRank::THREE_OF_KIND_RANK, 3},
    {CardHandRank::TWO_PAIR_RANK, 2},
    {CardHandRank::ONE_PAIR_RANK + CardRankNumber::Six, 1},
    {0, BonusSixResult::kLost},
};

int BonusSixRules::GetWinMoneMultilierFactor(int handRank) {
  return AtRank(kPay, handRank);
}

CardHand BonusSixRules::HandOf(const Ids& cards, int count) {
  return CardHandRanker::CalculateHandRankFromListCardID(Ids(cards.begin(), cards.begin() + count));
}

BonusSixResult BonusSixRules::Settle(const Ids& cards, const BonusSixStakes& stakes) {
  BonusSixResult result;
  result.hand = HandOf(cards, stakes.isSixthBought ? 6 : 5);
  result.factor = GetWinMoneMultilierFactor(result.hand.HandRank);
  if (result.factor < 1) return result;
  const Decimal staked = stakes.ante * (1 + stakes.streets);
  result.winMoney = staked * result.factor;
  result.credit = result.winMoney + staked;
  return result;
}

bool BonusSixRules::CanBuySixCard(const Ids& cards, const BonusSixStakes& stakes) {
  return stakes.isInsured && !stakes.isSixthBought &&
         GetWinMoneMultilierFactor(HandOf(cards, 5).HandRank) == BonusSixResult::kLost;
}

PokerJackpotType BonusSixRules::JackpotHand(const Ids& cards) {
  return HandTypeToPokerJackpotType(CardHandRanker::FindHandTypeFromHand(HandOf(cards, 5)));
}

}  // namespace paytable
