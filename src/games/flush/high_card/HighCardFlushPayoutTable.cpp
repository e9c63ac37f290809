#include "games/flush/high_card/HighCardFlushPayoutTable.h"

#include "table/panels/FlushRushRows.h"

namespace flush {

using Rows = std::vector<PayoutGroup::Row>;
using enum HighCardflushVariant;

// From the longest to the shortest that is paid; all others have the last row.
static Rows ByLength(int (*payOf)(int length), const std::string& rest) {
  Rows rows;
  for (int length = 7; payOf(length) > 0; --length)
    rows.emplace_back(std::to_string(length) + " cards", length, payOf(length));
  rows.emplace_back("Fewer cards", PayoutGroup::kLost, rest);
  return rows;
}

static int FlushPay(int length) {
  return HighCardFlushRules::GetPayOutFlush(length, 0);
}

HighCardFlushPayoutTable::HighCardFlushPayoutTable()
    : _flushRush(this, "FLUSH RUSH", FlushRushRows()),
      _allOrNothing(this, "ALL OR NOTHING", AllOrNothingRows()),
      _secondChance(this, "SECOND CHANCE", ByLength(HighCardFlushRules::GetPayOutSecondChance, "lose")),
      _xtra(this, "X-TRA", ByLength(HighCardFlushRules::GetPayOutXtra, "push")),
      _flush(this, "FLUSH", ByLength(FlushPay, "lose")),
      _straightFlush(this, "STRAIGHT FLUSH", ByLength(HighCardFlushRules::GetPayOutStraightFlush, "lose")),
      _sameSuit(this, "SAME SUIT", FlushRushRows(HighCardFlushRules::kSameSuitPay, true)) {}

void HighCardFlushPayoutTable::ExecuteChangeVariant(HighCardflushVariant variant) {
  _flushRush.SetShown(variant == FLUSH_RUSH);
  _allOrNothing.SetShown(variant == FLUSH_RUSH);
  _secondChance.SetShown(variant == KEEP_IT_STRAIGHT);
  _xtra.SetShown(variant == CHASE_THE_FLUSH);
  _sameSuit.SetShown(variant == CHASE_THE_FLUSH);
  _flush.SetShown(variant != KEEP_IT_STRAIGHT);
  _straightFlush.SetShown(variant != CHASE_THE_FLUSH);
  ScrollToTop();
}

void HighCardFlushPayoutTable::UpdatePayTable(int flushTable) {
  std::map<int, int> pays;
  for (int length = 4; length <= 7; ++length) pays[length] = HighCardFlushRules::GetPayOutFlush(length, flushTable);
  _flush.UpdatePayouts(pays);
}

}  // namespace flush
