#include "games/flush/high_card/HighCardFlushRules.h"

#include "table/rules/PayLadder.h"

namespace flush {

using enum HighCardflushVariant;

static constexpr PayStep kStraightFlushPay[] = {{7, 8000}, {6, 1000}, {5, 100}, {4, 60}, {3, 7}};
static constexpr PayStep kSecondChancePay[] = {{7, 1000}, {6, 500}, {5, 50}, {4, 20}};
static constexpr PayStep kXtraPay[] = {{7, 250}, {6, 20}, {5, 5}, {4, 1}};

// ---- the hands

Ids HighCardFlushRules::UserCards(const Deal& deal, HighCardflushVariant variant, size_t open) {
  return variant == CHASE_THE_FLUSH ? Join(deal.user, deal.community, open) : deal.user;
}

bool HighCardFlushRules::IsDealerQualified(const Ids& dealerFlush) {
  constexpr size_t kLength = 3;
  if (dealerFlush.size() != kLength) return dealerFlush.size() > kLength;
  return CardUtils::GetMaxRank(dealerFlush) >= CardRankNumber::Nine;
}

int HighCardFlushRules::AllowedRaise(const Deal& deal, HighCardflushVariant variant, int checks) {
  if (variant == CHASE_THE_FLUSH) return 3 - checks;
  if (variant != HIGH_CARD_FLUSH) return 1;
  return std::clamp(Length(CardUtils::FindListHighestFlush(deal.user)) - 3, 1, 3);
}

// The comparison uses its lists up.
static CardHandCompareResult Compare(Ids user, Ids dealer) {
  return HighCardFlushHandRanker::CompareHand(user, dealer);
}

// ---- the main bets

namespace {
// What each bet brings, to 1.
struct Factors {
  int ante, raise, xtra = 0;
};
}  // namespace

static Factors FactorsOf(const HighCardFlushResult& result, HighCardflushVariant variant) {
  const bool isChase = variant == CHASE_THE_FLUSH;
  if (!result.isDealerQualified) return isChase ? Factors{0, 1} : Factors{1, 0};
  if (result.compare == CardHandCompareResult::Draw) return {0, 0};
  if (result.compare == CardHandCompareResult::Lose) return {-1, -1, -1};
  const int length = Length(result.userMaking);
  // A run of six cards wins the raise twice.
  if (variant == KEEP_IT_STRAIGHT) return {1, length >= 6 ? 2 : 1};
  return {1, 1, HighCardFlushRules::GetPayOutXtra(length)};
}

static HighCardFlushResult FlushRushResult(const HighCardFlushDeal& deal) {
  HighCardFlushResult result;
  result.flushRush = FlushRush::CalculateFlushRushHand(deal.user);
  result.userMaking = result.flushRush.listHighestCardId;
  if (result.flushRush.payOutRate >= 0) result.compare = CardHandCompareResult::Win;
  return result;
}

HighCardFlushResult HighCardFlushRules::Showdown(const Deal& deal, const Stakes& stakes, int raiseCount) {
  HighCardFlushResult result;
  Factors factors{-1, -1, -1};
  if (stakes.variant == FLUSH_RUSH) {
    result = FlushRushResult(deal);
    // The pay table pays the ante; a raise wins as much as it is.
    if (result.compare == CardHandCompareResult::Win) factors = {result.flushRush.payOutRate, 1};
  } else {
    if (stakes.variant == KEEP_IT_STRAIGHT) {
      result.userMaking = CardUtils::FindListHighestStraight(deal.user, false);
      result.dealerMaking = CardUtils::FindListHighestStraight(deal.dealer, false);
      result.isDealerQualified = result.dealerMaking.size() >= 3;
    } else {
      result.userMaking = HighestFlush(UserCards(deal, stakes.variant));
      result.dealerMaking =
          HighestFlush(stakes.variant == CHASE_THE_FLUSH ? Join(deal.dealer, deal.community) : deal.dealer);
      result.isDealerQualified = IsDealerQualified(result.dealerMaking);
    }
    result.compare = Compare(result.userMaking, result.dealerMaking);
    factors = FactorsOf(result, stakes.variant);
  }
  if (raiseCount < 1) factors = {-1, -1, -1};
  result.ante = MainBet::Settled(stakes.ante, factors.ante);
  result.raise = MainBet::Settled(stakes.ante * raiseCount, factors.raise);
  result.xtra = MainBet::Settled(stakes.Xtra(), factors.xtra);
  return result;
}

// ---- side bets

FlushBetResult HighCardFlushRules::Flush(const Deal& deal, const Stakes& stakes) {
  const Ids making = HighestFlush(UserCards(deal, stakes.variant));
  return FlushBetResult::Of(making, stakes.flush, GetPayOutFlush(Length(making), stakes.flushPayTable));
}

FlushBetResult HighCardFlushRules::StraightFlush(const Deal& deal, const Stakes& stakes) {
  const Ids making = CardUtils::FindListHighestStraight(deal.user, true);
  return FlushBetResult::Of(making, stakes.straightFlush, GetPayOutStraightFlush(Length(making)));
}

FlushBetResult HighCardFlushRules::SecondChance(const Deal& deal, const Stakes& stakes) {
  const Ids making = CardUtils::FindListHighestStraight(Join(deal.user, deal.community), true);
  return FlushBetResult::Of(making, stakes.secondChance, GetPayOutSecondChance(Length(making)));
}

FlushBetResult HighCardFlushRules::SameSuit(const Deal& deal, const Stakes& stakes) {
  const auto rating = FlushRush::CalculateFlushRushHand(Join(deal.user, deal.community), true, kSameSuitPay);
  FlushBetResult result = FlushBetResult::Of(rating.listHighestCardId, stakes.sameSuit, rating.payOutRate);
  result.winType = rating.winType;
  return result;
}

int HighCardFlushRules::GetPayOutFlush(int length, int table) {
  return length >= 4 && length <= 7 ? kFlushPay[7 - length][table] : 0;
}

int HighCardFlushRules::GetPayOutStraightFlush(int length) {
  return AtRank(kStraightFlushPay, length);
}

int HighCardFlushRules::GetPayOutSecondChance(int length) {
  return AtRank(kSecondChancePay, length);
}

int HighCardFlushRules::GetPayOutXtra(int length) {
  return AtRank(kXtraPay, length);
}

}  // namespace flush
