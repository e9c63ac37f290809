#include "games/paytable/boston/Boston5Rules.h"

#include "cards/CardHandRanker.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "table/rules/PayLadder.h"

namespace paytable {

static constexpr PayStep kThreeCardPay[] = {
    {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, 40}, {ThreeCardHandRank::THREE_OF_KIND_RANK, 30},
    {ThreeCardHandRank::STRAIGHT_RANK, 6},        {ThreeCardHandRank::FLUSH_RANK, 4},
    {ThreeCardHandRank::ONE_PAIR_RANK, 1},
};

static constexpr PayStep kAnteBonusPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 1000}, {CardHandRank::STRAIGHT_FLUSH_RANK, 200},
    {CardHandRank::FOUR_OF_KIND_RANK, 100}, {CardHandRank::FULL_HOUSE_RANK, 25},
    {CardHandRank::FLUSH_RANK, 15},         {CardHandRank::STRAIGHT_RANK, 8},
    {CardHandRank::THREE_OF_KIND_RANK, 5},  {CardHandRank::TWO_PAIR_RANK, 2},
};

int Boston5Rules::GetPayOutThreeCard(int threeCardRank) {
  return AtRank(kThreeCardPay, threeCardRank);
}

int Boston5Rules::GetPayOutAnteBonus(int handRank) {
  return AtRank(kAnteBonusPay, handRank);
}

SideBetResult Boston5Rules::ThreeCardBonus(const Boston5Deal& deal, const Decimal& bet) {
  SideBetResult result;
  const std::vector<int> cards(deal.userCards.begin(), deal.userCards.begin() + 3);
  result.Hand = ThreeCardPokerHandRanker::CalculateHandRank(CardHand(cards), false);
  if (bet > 0) result.Settle(bet, GetPayOutThreeCard(result.Hand.HandRank));
  return result;
}

Boston5Result Boston5Rules::Showdown(const Boston5Deal& deal, const Decimal& ante) {
  Boston5Result result;
  result.userHand = CardHandRanker::CalculateHandRankFromListCardID(deal.userCards);
  result.dealerHand = CardHandRanker::CalculateHandRankFromListCardID(deal.dealerCards);
  result.result = CardHandComparer::ComparePokerRank(result.userHand, result.dealerHand, false, false);

  const Decimal staked = ante * (kAntes + kRaises);
  if (result.result == CardHandCompareResult::Draw) result.credit = staked;
  if (result.result == CardHandCompareResult::Win) result.credit = staked + ante * kWins;
  result.anteBonusFactor = GetPayOutAnteBonus(result.userHand.HandRank);
  result.anteBonus = ante * result.anteBonusFactor;
  return result;
}

}  // namespace paytable
