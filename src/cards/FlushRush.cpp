#include "cards/FlushRush.h"

#include <algorithm>

#include "cards/CardUtils.h"
#include "cards/HighCardFlushHandRanker.h"

namespace {

struct Step {
  bool isStraight;
  size_t length;
  MisStudFlushRushWinType winType;
};

}  // namespace

// The first that a hand has counts, whatever it pays.
static constexpr Step kSteps[] = {
    {true, 7, MisStudFlushRushWinType::StraightFlush7}, {true, 6, MisStudFlushRushWinType::StraightFlush6},
    {false, 7, MisStudFlushRushWinType::Flush7},        {true, 5, MisStudFlushRushWinType::StraightFlush5},
    {false, 6, MisStudFlushRushWinType::Flush6},        {true, 4, MisStudFlushRushWinType::StraightFlush4},
    {false, 5, MisStudFlushRushWinType::Flush5},        {false, 4, MisStudFlushRushWinType::Flush4},
    {true, 3, MisStudFlushRushWinType::StraightFlush3},
};

MisStudFlushRushResult FlushRush::CalculateFlushRushHand(const Ids& listCard, bool isSameSuitChaseFlush,
                                                         const FlushRushPays& pays) {
  const Ids straight = CardUtils::FindListHighestStraight(listCard, true);
  const Ids flush = CardUtils::FindListHighestFlush(listCard);
  for (const Step& step : kSteps) {
    if ((step.isStraight ? straight : flush).size() != step.length) continue;
    if (step.length == 3 && !isSameSuitChaseFlush) break;
    const int pay = step.isStraight ? pays.straightFlush[7 - step.length] : pays.flush[7 - step.length];
    if (pay <= 0) break;
    return {step.isStraight ? straight : flush, pay, step.winType};
  }
  return {flush, -1, MisStudFlushRushWinType::Lose};
}

MisStudFlushRushAllOrNothingResult FlushRush::CalculateAllOrNothingSideBetResult(const Decimal& betMoney,
                                                                                 const Ids& listCard) {
  using enum MisStudAllOrNothingWinType;
  if (betMoney < 1) return {};
  const auto suits = HighCardFlushHandRanker::FindListFlush(listCard);
  const auto each = [&](size_t count) { return [=](const Ids& suit) { return suit.size() == count; }; };
  if (std::ranges::all_of(suits, each(1))) return {kNothingPay, Nothing, betMoney * (kNothingPay + 1)};
  if (std::ranges::any_of(suits, each(4))) return {kAllPay, All, betMoney * (kAllPay + 1)};
  return {0, Lose, 0};
}
