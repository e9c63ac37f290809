#include "games/flush/nine_card/NineCardFortuneFlushRules.h"

#include "table/rules/PayLadder.h"

namespace flush {

static constexpr PayStep kAntePay[] = {
    {4, NineCardResult::kWin}, {3, NineCardResult::kPush}, {0, NineCardResult::kLoss}};
static constexpr PayStep kFirst3Pay[] = {{3, 5}, {2, 2}};
static constexpr PayStep kPlayer6Pay[] = {{4, 3}, {3, 2}};
static constexpr PayStep kBonus9Pay[] = {{9, 5000}, {8, 1000}, {7, 100}, {6, 20}, {5, 10}};

NineCardResult NineCardFortuneFlushRules::Settle(const Ids& cards, const NineCardStakes& stakes, bool isRaise) {
  NineCardResult result;
  result.making = HighestFlush(cards, stakes.colour);
  if (isRaise) result.factor = AtRank(kAntePay, Length(result.making));
  result.ante = MainBet::Settled(stakes.ante, result.factor);
  result.raise = MainBet::Settled(isRaise ? stakes.ante : 0, result.factor);
  return result;
}

FlushBetResult NineCardFortuneFlushRules::First3(const Ids& cards, const NineCardStakes& stakes) {
  const Ids making = HighestFlush({cards.begin(), cards.begin() + kFirst}, stakes.colour);
  return FlushBetResult::Of(making, stakes.first3, GetPayOutFirst3(Length(making)));
}

FlushBetResult NineCardFortuneFlushRules::Player6(const Ids& cards, const NineCardStakes& stakes) {
  const Ids making = HighestFlush({cards.begin() + kFirst, cards.end()}, stakes.colour);
  return FlushBetResult::Of(making, stakes.player6, GetPayOutPlayer6(Length(making)));
}

FlushBetResult NineCardFortuneFlushRules::Bonus9(const Ids& cards, const NineCardStakes& stakes) {
  const Ids making = HighestFlush(cards, stakes.colour);
  return FlushBetResult::Of(making, stakes.bonus9, GetPayOutBonus9(Length(making)));
}

int NineCardFortuneFlushRules::GetPayOutFirst3(int length) {
  return AtRank(kFirst3Pay, length);
}

int NineCardFortuneFlushRules::GetPayOutPlayer6(int length) {
  return AtRank(kPlayer6Pay, length);
}

int NineCardFortuneFlushRules::GetPayOutBonus9(int length) {
  return AtRank(kBonus9Pay, length);
}

}  // namespace flush
