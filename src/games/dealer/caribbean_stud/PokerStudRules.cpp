#include "games/dealer/caribbean_stud/PokerStudRules.h"

#include "cards/CardHandRanker.h"
#include "table/rules/PayLadder.h"

namespace dealer {

static constexpr PayStep kBetPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 100}, {CardHandRank::STRAIGHT_FLUSH_RANK, 50},
    {CardHandRank::FOUR_OF_KIND_RANK, 20}, {CardHandRank::FULL_HOUSE_RANK, 7},
    {CardHandRank::FLUSH_RANK, 5},         {CardHandRank::STRAIGHT_RANK, 4},
    {CardHandRank::THREE_OF_KIND_RANK, 3}, {CardHandRank::TWO_PAIR_RANK, 2},
    {CardHandRank::HIGH_CARD_RANK, 1},
};
static constexpr std::array kSwitchFee = {0, 1, 2, 3, 2, 1};

PokerStudResultResponse PokerStudRules::Showdown(const PokerStudDeal& deal, const PokerStudStakes& stakes) {
  PokerStudResultResponse result;
  result.userHand = CardHandRanker::CalculateHandRank(CardHand(deal.user));
  result.dealerHand = CardHandRanker::CalculateHandRank(CardHand(deal.dealer));
  result.isQualified = !IsNotQualified(result.dealerHand);
  result.compare = result.isQualified
                       ? CardHandComparer::ComparePokerRank(result.userHand, result.dealerHand, false, false)
                       : CardHandCompareResult::Win;

  const bool hasDealerPair = result.dealerHand.HandRank >= CardHandRank::ONE_PAIR_RANK;
  int ante = 0, bet = 0, powerPlay = -1;
  if (!result.isQualified) {
    ante = 1;
  } else if (result.compare == CardHandCompareResult::Win) {
    ante = 1;
    bet = GetWinMoneyFactorOfFlop(result.userHand.HandRank);
    if (hasDealerPair) powerPlay = kPowerPlayPay;
  } else if (result.compare == CardHandCompareResult::Lose) {
    ante = bet = -1;
  } else if (hasDealerPair) {
    powerPlay = 0;
  }
  result.ante = MainBet::Settled(stakes.ante, ante);
  result.bet = MainBet::Settled(stakes.Bet(), bet);
  result.powerPlay = MainBet::Settled(stakes.powerPlay, powerPlay);
  return result;
}

bool PokerStudRules::IsNotQualified(const CardHand& dealerHand) {
  if (dealerHand.HandRank >= CardHandRank::ONE_PAIR_RANK) return false;
  const CardTally cards = dealerHand;
  return !cards.Has(CardRankNumber::Ace) || !cards.Has(CardRankNumber::King);
}

int PokerStudRules::GetWinMoneyFactorOfFlop(int handRank) {
  return AtRank(kBetPay, handRank);
}

int PokerStudRules::GetSwitchFee(size_t cards) {
  return kSwitchFee.at(cards);
}

std::vector<int> PokerStudRules::SixCards(const PokerStudDeal& deal) {
  std::vector<int> cards = deal.user;
  cards.push_back(deal.dealer.front());
  return cards;
}

PokerJackpotType PokerStudRules::JackpotHand(const PokerStudDeal& deal) {
  return HandTypeToPokerJackpotType(
      CardHandRanker::FindHandTypeFromHand(CardHandRanker::CalculateHandRankFromListCardID(deal.user)));
}

}  // namespace dealer
