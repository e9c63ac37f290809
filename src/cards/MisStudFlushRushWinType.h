// What the Flush Rush bet found. The digit is the number of cards.
#pragma once

enum class MisStudFlushRushWinType {
  StraightFlush7,
  StraightFlush6,
  StraightFlush5,
  StraightFlush4,
  StraightFlush3,
  Flush7,
  Flush6,
  Flush5,
  Flush4,
  Lose
};
