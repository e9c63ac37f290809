// The side bets of the blackjack tables: the spots in the order in which they are offered, and the ways to win each.
// The ways of Ace Plus stand with its ranker, in cards/BlackjackHandRanker.h.
#pragma once

enum class Spanish21BetingPhase {
  Ante,
  MatchDealerUp,
  MatchDealerDown,
  SideBet213,
  SideBetAnyPair,
  C4,
  Hot3,
  AcePlus,
  Bonus16,
  Caribbean21Insurance,
};

enum class BlackjackMatchTheDealerKind {
  NON_SUITED,
  DOUBLE_NON_SUITED,
  SUITED,
  SUITED_NON_SUITED,
  DOUBLE_SUITED,
  NONE,
};
enum class Blackjack213WinType { StraightFlush, ThreeOfKind, Straight, Flush, Loss };
enum class BlackjackAnyPairWinType { SuitedPair, NonSuitedPair, Loss };
enum class BlackjackHot3WinType { ThreeSevens, Suited21, Point21, Point20, Point19, Loss };
