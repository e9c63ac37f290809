// The flush games that stand in one list of variants. Nine Card Fortune Flush has a table of its own.
#pragma once

namespace flush {

enum class HighCardflushVariant {
  HIGH_CARD_FLUSH,
  NINE_CARD_FORTUNE_FLUSH,
  FLUSH_RUSH,
  KEEP_IT_STRAIGHT,
  CHASE_THE_FLUSH
};

}  // namespace flush
