#include "games/flush/rummy/ThreeCardRummyRules.h"

#include "cards/ThreeCardPokerHandRanker.h"
#include "games/flush/rummy/ThreeCardRummyHandRanker.h"
#include "table/rules/PayLadder.h"

namespace flush {

using Type = ThreeCardRummyBonusBetWinType;

static constexpr int kDealerQualifies = 20;

static constexpr PayStep kPairPlusPay[] = {
    {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, 40}, {ThreeCardHandRank::THREE_OF_KIND_RANK, 30},
    {ThreeCardHandRank::STRAIGHT_RANK, 6},        {ThreeCardHandRank::FLUSH_RANK, 3},
    {ThreeCardHandRank::ONE_PAIR_RANK, 1},
};
// The fewer points, the more.
static constexpr PayStep kRaisePay[] = {{6, 1}, {1, 2}, {0, 4}};
static constexpr RankStep<Type> kBonusTypes[] = {
    {13, Type::Lose}, {11, Type::Point11_12}, {7, Type::Point7_10}, {1, Type::Point16}, {0, Type::Point0},
};
// By ThreeCardRummyBonusBetWinType.
static constexpr std::array kBonusPay = {100, 25, 2, 1, 4, 0, 0};

static CardHand RankLow(const std::vector<int>& cards) {
  return ThreeCardPokerHandRanker::CalculateHandRank(CardHand(cards), true);
}

std::vector<int> ThreeCardRummyDeal::SixCards() const {
  std::vector<int> cards = user;
  cards.insert(cards.end(), dealer.begin(), dealer.end());
  return cards;
}

ThreeCardRummyResult ThreeCardRummyRules::Showdown(const Deal& deal, const Decimal& ante, bool isRaise) {
  ThreeCardRummyResult result;
  result.userPoint = ThreeCardRummyHandRanker::CalculateHandRank(deal.user);
  result.dealerPoint = ThreeCardRummyHandRanker::CalculateHandRank(deal.dealer);
  result.isDealerQualified = result.dealerPoint <= kDealerQualifies;
  const int lead = result.dealerPoint - result.userPoint;
  int anteFactor = (lead > 0) - (lead < 0), raiseFactor = anteFactor;
  if (lead > 0) raiseFactor = GetPayOutRaise(result.userPoint);
  if (!result.isDealerQualified) {
    anteFactor = 1;
    raiseFactor = 0;
  }
  if (!isRaise) anteFactor = -1;
  result.compare = anteFactor > 0   ? CardHandCompareResult::Win
                   : anteFactor < 0 ? CardHandCompareResult::Lose
                                    : CardHandCompareResult::Draw;
  result.ante = MainBet::Settled(ante, anteFactor);
  result.raise = MainBet::Settled(isRaise ? ante : 0, raiseFactor);
  return result;
}

SideBetResult ThreeCardRummyRules::PairPlus(const std::vector<int>& cards, const Decimal& bet) {
  SideBetResult result;
  result.Hand = RankLow(cards);
  if (bet > 0) result.Settle(bet, GetPayOutPairPlus(result.Hand.HandRank));
  return result;
}

ThreeCardRummyRules::BonusResult ThreeCardRummyRules::Bonus(const std::vector<int>& cards, const Decimal& bet) {
  BonusResult result;
  result.WinType = AtRank(kBonusTypes, ThreeCardRummyHandRanker::CalculateHandRank(cards));
  const bool isStraightFlush = RankLow(cards).HandRank >= ThreeCardHandRank::STRAIGHT_FLUSH_RANK;
  if (isStraightFlush && CardUtils::HasAce(cards)) result.WinType = Type::SuitedA23;
  if (bet > 0) result.Settle(bet, GetPayOutBonus(result.WinType));
  return result;
}

PokerJackpotType ThreeCardRummyRules::JackpotHand(const Deal& deal) {
  if (deal.user.empty()) return PokerJackpotType::None;
  std::vector<int> cards = deal.SixCards();
  cards.pop_back();
  return HandTypeToPokerJackpotType(
      CardHandRanker::FindHandTypeFromHand(CardHandRanker::CalculateHandRankFromListCardID(cards)));
}

int ThreeCardRummyRules::GetPayOutRaise(int points) {
  return AtRank(kRaisePay, points);
}

int ThreeCardRummyRules::GetPayOutPairPlus(int threeCardRank) {
  return AtRank(kPairPlusPay, threeCardRank);
}

int ThreeCardRummyRules::GetPayOutBonus(Type winType) {
  return kBonusPay[static_cast<size_t>(winType)];
}

}  // namespace flush
