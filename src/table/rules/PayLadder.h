// What a hand of a given value brings: a list of steps, the highest first, of which the first one reached counts.
//
//   constexpr PayStep kPay[] = {{CardHandRank::FLUSH_RANK, 6}, {CardHandRank::STRAIGHT_RANK, 4}};
//   const int factor = AtRank(kPay, hand.HandRank);  // 0 below the last step
//
// The steps can name anything else as well: the kind of a win, a text.
#pragma once

template <class Value>
struct RankStep {
  int lowest;
  Value value;
};
using PayStep = RankStep<int>;

// `steps` is any list of RankStep. Below all of them comes the value of zero.
template <class Steps>
constexpr auto AtRank(const Steps& steps, int rank) {
  for (const auto& step : steps) {
    if (rank >= step.lowest) return step.value;
  }
  return decltype(std::begin(steps)->value){};
}
