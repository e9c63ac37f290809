#include "cards/ThreeCardHoldemRules.h"

#include "cards/BestSubset.h"
#include "cards/ThreeCardPokerHandRanker.h"

// By place: 0 and 1 the own cards, 2 to 4 the board. Each card of the board adds its subsets to those before.
static constexpr std::array<Places<3>, 10> kUserHands = {
    {{0, 1, 2}, {0, 1, 3}, {1, 2, 3}, {0, 2, 3}, {0, 1, 4}, {1, 2, 4}, {0, 2, 4}, {1, 3, 4}, {0, 3, 4}, {2, 3, 4}}};
static constexpr size_t kSubsets[] = {0, 1, 4, 10};  // by open cards
static constexpr std::array<Places<3>, 10> kDealerHands = {
    {{0, 1, 2}, {0, 1, 3}, {0, 1, 4}, {1, 2, 3}, {0, 2, 3}, {1, 2, 4}, {0, 2, 4}, {1, 3, 4}, {0, 3, 4}, {2, 3, 4}}};
static constexpr int kPairOfFours = ThreeCardHandRank::ONE_PAIR_RANK + CardRankNumber::Four;

static CardHand Best(std::vector<int> own, const std::vector<int>& board, const std::array<Places<3>, 10>& subsets,
                     size_t count) {
  own.insert(own.end(), board.begin(), board.end());
  return BestSubset(own, subsets, count,
                    [](const CardTally& cards) { return ThreeCardPokerHandRanker::RankCards(cards, false); });
}

CardHand ThreeCardHoldemRules::UserHand(const Deal& deal, int openCards) {
  return Best(deal.user, deal.board, kUserHands, kSubsets[openCards]);
}

CardHand ThreeCardHoldemRules::DealerHand(const Deal& deal) {
  return Best(deal.dealer, deal.board, kDealerHands, kDealerHands.size());
}

bool ThreeCardHoldemRules::IsDealerQualified(const CardHand& hand) {
  return hand.HandRank >= kPairOfFours;
}

ThreeCardHoldemResult ThreeCardHoldemRules::Showdown(const Deal& deal, const Decimal& ante, const Decimal& raises) {
  ThreeCardHoldemResult result;
  result.userHand = UserHand(deal, 3);
  result.dealerHand = DealerHand(deal);
  result.isDealerQualified = IsDealerQualified(result.dealerHand);
  result.outcome = CardHandComparer::ComparePokerRank(result.userHand, result.dealerHand, true, false);
  if (result.outcome == CardHandCompareResult::Lose) {
    result.ante = -ante;
    result.raises = -raises;
    return result;
  }
  if (result.outcome == CardHandCompareResult::Win) {
    if (result.isDealerQualified) result.ante = ante;
    result.raises = raises;
  }
  result.credit = ante + raises + result.ante + result.raises;
  return result;
}

int ThreeCardHoldemRules::PairFactor(const Ids& user) {
  const auto rank = [&](size_t i) { return CardUtils::GetCardRankNumber(user[i], true, false); };
  const auto [low, high] = std::minmax({rank(0), rank(1)});
  const bool isSuited = CardUtils::GetCardSuit(user[0]) == CardUtils::GetCardSuit(user[1]);
  if (low == high) return low == CardRankNumber::Ace ? 20 : low == CardRankNumber::King ? 10 : 4;
  if (!isSuited) return 0;
  return high == CardRankNumber::Ace && low == CardRankNumber::King ? 30 : 1;
}
