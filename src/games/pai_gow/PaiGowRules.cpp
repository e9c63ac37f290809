#include "games/pai_gow/PaiGowRules.h"

#include "values/MoneyText.h"

namespace pai_gow {

using Variant = PaiGowPokerVariant;
using Compared = CardHandCompareResult;

CardHandCompareResult PaiGowResult::Outcome() const {
  if (ante.win == 0) return Compared::Draw;
  return ante.win > 0 ? Compared::Win : Compared::Lose;
}

// No pair, and nothing higher than that card.
static bool IsPaiGowPush(const CardHand& dealer5, Variant variant) {
  return (variant == Variant::FaceUp && dealer5.HandRank == CardRankNumber::Ace) ||
         (variant == Variant::ComissionFree && dealer5.HandRank == CardRankNumber::Nine);
}

static Decimal WinOf(const PaiGowStakes& stakes) {
  const bool hasCommission = stakes.variant == Variant::Standard || stakes.variant == Variant::HiLo;
  if (!hasCommission) return stakes.ante;
  return Utility::RoundDecial(stakes.ante * (100 - stakes.commission) / 100, 0);
}

static bool WinsTieBreak(const PaiGowDeal& deal) {
  return CardUtils::GetCardRankNumber(deal.userNoPushCard, true, true) >
         CardUtils::GetCardRankNumber(deal.dealerNoPushCard, true, true);
}

PaiGowResult PaiGowRules::Settle(const PaiGowDeal& deal, const PaiGowStakes& stakes, const PaigowAi& dealer,
                                 const Ids& front, const Ids& back) {
  PaiGowResult result;
  const bool isWheelHigh = stakes.isWheelSecondHighest && stakes.variant == Variant::FaceUp;
  result.user5 = PaigowHands::Rank(back, isWheelHigh);
  result.user2 = PaigowHands::Rank(front);
  result.dealer5 = PaigowHands::Rank(dealer.List5Card(), isWheelHigh);
  result.dealer2 = PaigowHands::Rank(dealer.List2Card());
  result.isQualified = PaigowHands::IsQualified(back, front);
  if (result.isQualified) {
    result.high = CardHandComparer::ComparePokerRank(result.user5, result.dealer5, false, isWheelHigh);
    result.low = CardHandComparer::ComparePokerRank(result.user2, result.dealer2, false, false);
  } else {
    result.high = result.low = Compared::Lose;
  }
  const bool winsHigh = result.high == Compared::Win, winsLow = result.low == Compared::Win;
  result.highHand = {stakes.highHand, winsHigh ? stakes.highHand : -stakes.highHand};
  result.lowHand = {stakes.lowHand, winsLow ? stakes.lowHand : -stakes.lowHand};

  result.ante.stake = stakes.ante;
  result.isDealerPush = IsPaiGowPush(result.dealer5, stakes.variant);
  if (result.isDealerPush) return result;
  result.useTieBreak = winsHigh != winsLow && stakes.variant == Variant::NoPush;
  if (winsHigh != winsLow && !result.useTieBreak) return result;
  const bool isWon = result.useTieBreak ? WinsTieBreak(deal) : winsHigh;
  result.ante.win = isWon ? WinOf(stakes) : -stakes.ante;
  return result;
}

}  // namespace pai_gow
