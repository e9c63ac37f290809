#include "table/panels/FlushRushRows.h"

std::vector<PayoutGroup::Row> FlushRushRows(const FlushRushPays& pays, bool hasThree) {
  using enum MisStudFlushRushWinType;
  const auto& [straight, flush] = pays;
  std::vector<PayoutGroup::Row> rows = {
      {"Straight flush 7", StraightFlush7, straight[0]},
      {"Straight flush 6", StraightFlush6, straight[1]},
      {"Flush 7", Flush7, flush[0]},
      {"Straight flush 5", StraightFlush5, straight[2]},
      {"Flush 6", Flush6, flush[1]},
      {"Straight flush 4", StraightFlush4, straight[3]},
      {"Flush 5", Flush5, flush[2]},
      {"Flush 4", Flush4, flush[3]},
  };
  if (hasThree) rows.emplace_back("Straight flush 3", StraightFlush3, straight[4]);
  rows.emplace_back("Fewer cards", Lose, "lose");
  return rows;
}

std::vector<PayoutGroup::Row> FlushRushAnteRows() {
  std::vector<PayoutGroup::Row> rows = FlushRushRows();
  rows.emplace_back("Any won raise", PayoutGroup::kLost, 1);
  return rows;
}

std::vector<PayoutGroup::Row> AllOrNothingRows() {
  using enum MisStudAllOrNothingWinType;
  return {{"All of one suit", All, FlushRush::kAllPay},
          {"Four suits", Nothing, FlushRush::kNothingPay},
          {"Any other", Lose, "lose"}};
}
