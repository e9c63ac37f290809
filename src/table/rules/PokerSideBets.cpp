#include "table/rules/PokerSideBets.h"

#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "table/rules/PayLadder.h"

static constexpr RankStep<SixCardBonusWinType> kSixCardTypes[] = {
    {CardHandRank::SUPER_ROYAL_FLUSH_RANK, SixCardBonusWinType::SuperRoyalFlush},
    {CardHandRank::ROYAL_FLUSH_RANK, SixCardBonusWinType::RoyalFlush},
    {CardHandRank::STRAIGHT_FLUSH_RANK, SixCardBonusWinType::StraightFlush},
    {CardHandRank::FOUR_OF_KIND_RANK, SixCardBonusWinType::FourOfKind},
    {CardHandRank::FULL_HOUSE_RANK, SixCardBonusWinType::FullHouse},
    {CardHandRank::FLUSH_RANK, SixCardBonusWinType::Flush},
    {CardHandRank::STRAIGHT_RANK, SixCardBonusWinType::Straight},
    {CardHandRank::THREE_OF_KIND_RANK, SixCardBonusWinType::ThreeOfKind},
    {CardHandRank::HIGH_CARD_RANK, SixCardBonusWinType::None},
};

static constexpr RankStep<ThreeCardBonusWinType> kThreeCardTypes[] = {
    {ThreeCardHandRank::ROYAL_FLUSH_RANK, ThreeCardBonusWinType::MiniRoyal},
    {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, ThreeCardBonusWinType::StraightFlush},
    {ThreeCardHandRank::THREE_OF_KIND_RANK, ThreeCardBonusWinType::ThreeOfKind},
    {ThreeCardHandRank::STRAIGHT_RANK, ThreeCardBonusWinType::Straight},
    {ThreeCardHandRank::FLUSH_RANK, ThreeCardBonusWinType::Flush},
    {ThreeCardHandRank::ONE_PAIR_RANK, ThreeCardBonusWinType::Pair},
    {ThreeCardHandRank::HIGH_CARD_RANK, ThreeCardBonusWinType::None},
};

SixCardBonusResult PokerSideBets::SixCard(const Ids& cards, const Decimal& bet, const PokerPayTables& pays) {
  SixCardBonusResult result;
  if (bet <= 0) return result;
  result.Hand = GetSixCardBonusHandRank(cards);
  result.WinType = GetSixCardBonusWinType(result.Hand);
  result.Settle(bet, pays.GetPayOutSixCard(result.Hand));
  return result;
}

ThreeCardBetResult PokerSideBets::ThreeCard(const Ids& cards, const Decimal& bet, const PokerPayTables& pays) {
  ThreeCardBetResult result;
  if (bet <= 0) return result;
  result.Hand = ThreeCardPokerHandRanker::CalculateHandRank(CardHand(cards), false);
  result.WinType = GetThreeCardBonusWinType(result.Hand);
  result.Settle(bet, pays.GetPayOutThreeCard(result.Hand));
  return result;
}

CardHand PokerSideBets::GetSixCardBonusHandRank(const Ids& cards) {
  CardHand hand = CardHandRanker::CalculateHandRankFromListCardID(cards);
  if (hand.HandRank < CardHandRank::ROYAL_FLUSH_RANK) return hand;
  const Ids rest = CardUtils::GetListCardNotInListHighest(hand.GetListCardID(), cards);
  if (rest.empty()) return hand;
  const int sixth = rest.front();
  if (CardUtils::GetCardRankNumber(sixth, true, false) == CardRankNumber::Nine &&
      CardUtils::GetCardSuit(sixth) == hand._listCard.front()->Suit()) {
    hand.HandRank = CardHandRank::SUPER_ROYAL_FLUSH_RANK;
    hand._listCard.push_back(std::make_shared<Card>(sixth));
  }
  return hand;
}

SixCardBonusWinType PokerSideBets::GetSixCardBonusWinType(const CardHand& userHand) {
  return AtRank(kSixCardTypes, userHand.HandRank);
}

ThreeCardBonusWinType PokerSideBets::GetThreeCardBonusWinType(const CardHand& userHand) {
  return AtRank(kThreeCardTypes, userHand.HandRank);
}
