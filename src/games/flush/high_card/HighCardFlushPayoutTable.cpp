#include "games/flush/high_card/HighCardFlushPayoutTable.h"

#include "games/flush/shared/LengthRows.h"
#include "table/panels/FlushRushRows.h"

namespace flush {

using enum HighCardflushVariant;
using Rules = HighCardFlushRules;

static int FlushPay(int length) {
  return Rules::GetPayOutFlush(length, 0);
}

HighCardFlushPayoutTable::HighCardFlushPayoutTable()
    : _flushRush(this, "FLUSH RUSH", FlushRushAnteRows()),
      _allOrNothing(this, "ALL OR NOTHING", AllOrNothingRows()),
      _secondChance(this, "SECOND CHANCE", LengthRows(Rules::GetPayOutSecondChance, 7, "lose")),
      _xtra(this, "X-TRA", LengthRows(Rules::GetPayOutXtra, 7, "push")),
      _flush(this, "FLUSH", LengthRows(FlushPay, 7, "lose")),
      _straightFlush(this, "STRAIGHT FLUSH", LengthRows(Rules::GetPayOutStraightFlush, 7, "lose")),
      _sameSuit(this, "SAME SUIT", FlushRushRows(Rules::kSameSuitPay, true)) {}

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
  for (int length = 4; length <= 7; ++length) pays[length] = Rules::GetPayOutFlush(length, flushTable);
  _flush.UpdatePayouts(pays);
}

}  // namespace flush
