#include "games/paytable/criss_cross/CrissCrossPokerRules.h"

#include "cards/CardHandComparer.h"
#include "cards/CardHandRanker.h"
#include "table/rules/PayLadder.h"

namespace paytable {

static constexpr int kPairOfSixes = CardHandRank::ONE_PAIR_RANK + CardRankNumber::Six;

static constexpr PayStep kPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 500},
    {CardHandRank::STRAIGHT_FLUSH_RANK, 100},
    {CardHandRank::FOUR_OF_KIND_RANK, 40},
    {CardHandRank::FULL_HOUSE_RANK, 12},
    {CardHandRank::FLUSH_RANK, 8},
    {CardHandRank::STRAIGHT_RANK, 5},
    {CardHandRank::THREE_OF_KIND_RANK, 3},
    {CardHandRank::TWO_PAIR_RANK, 2},
    {CardHandRank::ONE_PAIR_RANK + CardRankNumber::Jack, 1},
    {kPairOfSixes, 0},
    {0, -1},
};

static constexpr PayStep kFiveCardPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 250},
    {CardHandRank::STRAIGHT_FLUSH_RANK, 100},
    {CardHandRank::FOUR_OF_KIND_RANK, 40},
    {CardHandRank::FULL_HOUSE_RANK, 15},
    {CardHandRank::FLUSH_RANK, 10},
    {CardHandRank::STRAIGHT_RANK, 6},
    {CardHandRank::THREE_OF_KIND_RANK, 4},
    {CardHandRank::TWO_PAIR_RANK, 3},
    {kPairOfSixes, 1},
};

static CardHand LineHand(const CrissCrossPokerDeal& deal, std::array<size_t, 3> line) {
  std::vector<int> cards;
  for (const size_t place : line) cards.push_back(deal.communityCards.at(place));
  cards.insert(cards.end(), deal.userCards.begin(), deal.userCards.end());
  return CardHandRanker::CalculateHandRankFromListCardID(cards);
}

int CrissCrossPokerRules::GetBasicPayRate(int handRank) {
  return AtRank(kPay, handRank);
}

CrissCrossPokerResult CrissCrossPokerRules::Settle(const CrissCrossPokerDeal& deal,
                                                   const CrissCrossPokerStakes& stakes) {
  CrissCrossPokerResult result;
  result.handAcross = LineHand(deal, {3, 1, 4});
  result.handDown = LineHand(deal, {0, 1, 2});
  // Comparing may sort the hands, and the lines are shown as they lie.
  CardHand across = result.handAcross, down = result.handDown;
  const auto better = CardHandComparer::ComparePokerRank(across, down, false, false);
  result.handMiddle = better == CardHandCompareResult::Win ? result.handAcross : result.handDown;

  result.acrossRate = GetBasicPayRate(result.handAcross.HandRank);
  result.downRate = GetBasicPayRate(result.handDown.HandRank);
  result.middleRate = GetBasicPayRate(result.handMiddle.HandRank);

  // An ante wins no more than itself.
  result.anteAcross = stakes.ante * std::min(result.acrossRate, 1);
  result.anteDown = stakes.ante * std::min(result.downRate, 1);
  result.across = stakes.ante * (stakes.across * result.acrossRate);
  result.down = stakes.ante * (stakes.down * result.downRate);
  result.middle = stakes.ante * (stakes.middle * result.middleRate);
  result.credit = stakes.ante * (2 + stakes.across + stakes.down + stakes.middle) + result.Total();
  return result;
}

int CrissCrossPokerRules::GetPayOutFiveCard(int handRank) {
  return AtRank(kFiveCardPay, handRank);
}

SideBetResult CrissCrossPokerRules::FiveCardBonus(const CrissCrossPokerDeal& deal, const Decimal& bet) {
  SideBetResult result;
  if (bet < 1) return result;
  result.Hand = CardHandRanker::CalculateHandRankFromListCardID(deal.communityCards);
  result.Settle(bet, GetPayOutFiveCard(result.Hand.HandRank));
  return result;
}

}  // namespace paytable
