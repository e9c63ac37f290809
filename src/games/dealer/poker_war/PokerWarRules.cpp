#include "games/dealer/poker_war/PokerWarRules.h"

#include <array>

#include "cards/CardUtils.h"

namespace dealer {

// By PokerWarPerfectMatchType.
static constexpr std::array kPerfectMatchPay = {100, 30, 10, 3, 0};

static int PointOf(int card) {
  return CardUtils::GetCardRankNumber(card, true, false);
}

PokerWarResult PokerWarRules::Showdown(const PokerWarDeal& deal, const PokerWarStakes& stakes) {
  PokerWarResult result;
  result.dealerCard = deal.dealer[PointOf(deal.dealer[0]) > PointOf(deal.dealer[1]) ? 0 : 1];
  const int lead = PointOf(deal.user) - PointOf(result.dealerCard);
  const int factor = (lead > 0) - (lead < 0);
  result.compare = lead > 0   ? CardHandCompareResult::Win
                   : lead < 0 ? CardHandCompareResult::Lose
                              : CardHandCompareResult::Draw;
  result.ante = MainBet::Settled(stakes.ante, factor);
  if (stakes.isRaise) result.raise = MainBet::Settled(stakes.ante, factor);
  if (stakes.isTrade) result.trade = MainBet::Settled(stakes.ante, std::min(factor, 0));
  result.perfectMatch.WinType = GetPerfectMatchType(deal);
  if (stakes.perfectMatch > 0)
    result.perfectMatch.Settle(stakes.perfectMatch, GetPerfectMatchPayout(result.perfectMatch.WinType));
  return result;
}

PokerWarPerfectMatchType PokerWarRules::GetPerfectMatchType(const PokerWarDeal& deal) {
  using enum PokerWarPerfectMatchType;
  int matches = 0, identical = 0;
  for (const int card : deal.dealer) {
    matches += PointOf(card) == PointOf(deal.user);
    identical += card == deal.user;
  }
  if (matches == 2) return identical == 2 ? PerfectBothCard : BothCard;
  if (matches == 1) return identical == 1 ? PerfectOneCard : OneCard;
  return NoMatch;
}

int PokerWarRules::GetPerfectMatchPayout(PokerWarPerfectMatchType type) {
  return kPerfectMatchPay[static_cast<size_t>(type)];
}

}  // namespace dealer
