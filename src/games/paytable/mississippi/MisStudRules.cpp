#include "games/paytable/mississippi/MisStudRules.h"

#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "table/rules/PayLadder.h"

namespace paytable {

static constexpr int kPairOfSixes = CardHandRank::ONE_PAIR_RANK + CardRankNumber::Six;
static constexpr int kPairOfJacks = CardHandRank::ONE_PAIR_RANK + CardRankNumber::Jack;

static constexpr PayStep kPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 500},
    {CardHandRank::STRAIGHT_FLUSH_RANK, 100},
    {CardHandRank::FOUR_OF_KIND_RANK, 40},
    {CardHandRank::FULL_HOUSE_RANK, 10},
    {CardHandRank::FLUSH_RANK, 6},
    {CardHandRank::STRAIGHT_RANK, 4},
    {CardHandRank::THREE_OF_KIND_RANK, 3},
    {CardHandRank::TWO_PAIR_RANK, 2},
    {kPairOfJacks, 1},
    {kPairOfSixes, 0},
    {0, MisStudResult::kLost},
};

static constexpr PayStep kThreeCardPay[] = {
    {ThreeCardHandRank::ROYAL_FLUSH_RANK, 50},   {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, 40},
    {ThreeCardHandRank::THREE_OF_KIND_RANK, 30}, {ThreeCardHandRank::STRAIGHT_RANK, 6},
    {ThreeCardHandRank::FLUSH_RANK, 3},          {ThreeCardHandRank::ONE_PAIR_RANK, 1},
};

static MisStudRules::Ids First(const MisStudRules::Ids& cards, int count) {
  return {cards.begin(), cards.begin() + count};
}

int MisStudRules::SeenCards(MisStudGameVariant variant, int bets) {
  static constexpr int kFlushRush[] = {4, 6, 7};
  return variant == MisStudGameVariant::FlushRush ? kFlushRush[bets] : 2 + bets;
}

int MisStudRules::GetPayOutMisStud(int handRank) {
  return AtRank(kPay, handRank);
}

MisStudResult MisStudRules::Settle(MisStudGameVariant variant, const Ids& cards, const MisStudStakes& stakes) {
  MisStudResult result;
  if (variant == MisStudGameVariant::FlushRush) {
    result.flushRush = FlushRush::CalculateFlushRushHand(cards);
    result.factor = result.flushRush.payOutRate;
    // The table pays the ante, a raise wins as much as it is.
    if (result.factor >= 0) result.credit = stakes.ante * (result.factor + 1 + 2 * stakes.Streets());
    return result;
  }
  result.hand = CardHandRanker::CalculateHandRankFromListCardID(cards);
  result.factor = GetPayOutMisStud(result.hand.HandRank);
  if (result.factor >= 0) result.credit = stakes.ante * (1 + stakes.Streets()) * (result.factor + 1);
  return result;
}

int MisStudRules::GetPayOutThreeCard(int threeCardRank) {
  return AtRank(kThreeCardPay, threeCardRank);
}

ThreeCardBetResult MisStudRules::ThreeCard(const Ids& cards, const Decimal& bet) {
  ThreeCardBetResult result;
  if (bet <= 0) return result;
  result.Hand = ThreeCardPokerHandRanker::CalculateHandRank(CardHand(Ids(cards.end() - 3, cards.end())), false);
  result.WinType = PokerSideBets::GetThreeCardBonusWinType(result.Hand);
  result.Settle(bet, GetPayOutThreeCard(result.Hand.HandRank));
  return result;
}

MisStudRules::Ids MisStudRules::SixCards(MisStudGameVariant variant, const Ids& cards, int extraCard) {
  if (variant == MisStudGameVariant::FlushRush) return First(cards, 6);
  Ids six = cards;
  six.push_back(extraCard);
  return six;
}

PokerJackpotType MisStudRules::JackpotHand(const Ids& cards) {
  return HandTypeToPokerJackpotType(
      CardHandRanker::FindHandTypeFromHand(CardHandRanker::CalculateHandRankFromListCardID(cards)));
}

// ---- hints

// Ten or better 2, six to nine 1.
static int Points(const MisStudRules::Ids& cards) {
  int points = 0;
  for (const int card : cards) {
    const int rank = CardUtils::GetCardRankNumber(card, true, false);
    points += (rank >= CardRankNumber::Six) + (rank >= CardRankNumber::Ten);
  }
  return points;
}

// The ranks missing between neighbours, the ace high.
static int Gap(MisStudRules::Ids cards) {
  return CardUtils::FindStraightGap(cards, true, true);
}

static bool IsInSequence(MisStudRules::Ids cards) {
  return CardUtils::CheckIsStraight(cards);
}

static int RankOf(const MisStudRules::Ids& cards) {
  return CardHandRanker::CalculateHandRankFromListCardID(cards).HandRank;
}

MisStudAction MisStudRules::GetHint(MisStudGameVariant variant, const Ids& cards, const MisStudStakes& stakes,
                                    int bets) {
  const Ids seen = First(cards, SeenCards(variant, bets));
  if (variant == MisStudGameVariant::FlushRush) {
    return CardUtils::FindListHighestFlush(seen).size() < seen.size() / 2 ? MisStudAction::Fold : MisStudAction::Raise;
  }
  if (bets == 0) return GetHint2Card(seen);
  return bets == 1 ? GetHint3Card(seen) : GetHint4Card(seen, stakes);
}

MisStudAction MisStudRules::GetHint2Card(const Ids& seen) {
  if (RankOf(seen) >= CardHandRank::ONE_PAIR_RANK) return MisStudAction::Raise3X;
  if (Points(seen) > 1) return MisStudAction::Raise;
  // The order of the two cards counts.
  const bool isSuited = CardUtils::IsSameSuit(seen) &&
                        CardUtils::GetCardRankNumber(seen[0], true, false) >= CardRankNumber::Five &&
                        CardUtils::GetCardRankNumber(seen[1], true, false) >= CardRankNumber::Six;
  return isSuited ? MisStudAction::Raise : MisStudAction::Fold;
}

MisStudAction MisStudRules::GetHint3Card(const Ids& seen) {
  using enum MisStudAction;
  const int rank = RankOf(seen), points = Points(seen), gap = Gap(seen), lowest = CardUtils::GetLowestCardRank(seen);
  if (rank >= kPairOfSixes) return Raise3X;
  if (CardUtils::IsSameSuit(seen)) {
    if (IsInSequence(seen) && lowest >= CardRankNumber::Five) return Raise3X;
    const bool hasJack = CardUtils::GetMaxRank(seen) >= CardRankNumber::Jack;
    return (gap == 1 && hasJack) || (gap == 2 && points >= 5) ? Raise3X : Raise;
  }
  if (points > 2 || rank > CardHandRank::ONE_PAIR_RANK) return Raise;
  if (gap == 1) return points > 1 ? Raise : Fold;
  return gap == 0 && lowest >= CardRankNumber::Four ? Raise : Fold;
}

MisStudAction MisStudRules::GetHint4Card(const Ids& seen, const MisStudStakes& stakes) {
  using enum MisStudAction;
  const int rank = RankOf(seen), points = Points(seen);
  if (rank >= kPairOfSixes || CardUtils::IsSameSuit(seen)) return Raise3X;
  if (IsInSequence(seen)) return CardUtils::GetLowestCardRank(seen) < CardRankNumber::Eight ? Raise : Raise3X;
  if (rank > CardHandRank::ONE_PAIR_RANK || points >= 4) return Raise;
  return points == 3 && (stakes.streets[0] == 3 || stakes.streets[1] == 3) ? Raise : Fold;
}

}  // namespace paytable
