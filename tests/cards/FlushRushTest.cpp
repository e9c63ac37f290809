// What a hand pays by the length of its suit.
#include <gtest/gtest.h>

#include <map>

#include "Cards.h"
#include "cards/FlushRush.h"

using enum MisStudFlushRushWinType;

// The first hand that fits from the top decides, not the longest suit. The hearts 2 3 4 5 6 9 are
// a flush of six for 20, but their run of five is expected to win with 100.
TEST(FlushRush, TheFirstLengthThatAHandHasCounts) {
  struct Case {
    const char* cards;
    MisStudFlushRushWinType type;
    int pay;
    size_t count;  // of cards that made it
  };
  // The ace ends a run on either side: below the two in the second row, above the king in the row
  // of four clubs.
  const Case cases[] = {
      {"2h 3h 4h 5h 6h 7h 8h", StraightFlush7, 1000, 7},
      {"Ks Ah 3h 2h 5h 4h 6h", StraightFlush6, 500, 6},
      {"2h 3h 4h 5h 6h 9h Jh", Flush7, 300, 7},
      {"2h 3h 4h 5h 6h 9h Js", StraightFlush5, 100, 5},
      {"2h 3h 4h 6h 8h 9h Js", Flush6, 20, 6},
      {"10c Jc Qc Kc 2c 5d 5h", StraightFlush4, 15, 4},
      {"10c Jc Qc 9d 2c 5c 5h", Flush5, 9, 5},
      {"10c Jc Qc 9d 2c 5d 5h", Flush4, 4, 4},
      {"10c Jc Qc 9d 2d 5d 5h", Lose, -1, 3},
      {"Ac Kc Qc Jc", StraightFlush4, 15, 4},
      {"Ac Kc Qc Jd", Lose, -1, 3},
  };
  for (const Case& hand : cases) {
    SCOPED_TRACE(hand.cards);
    const auto result = FlushRush::CalculateFlushRushHand(Cards(hand.cards));
    EXPECT_EQ(result.winType, hand.type);
    EXPECT_EQ(result.payOutRate, hand.pay);
    // Losing hands list cards too: three clubs that pay nothing still give a count of 3.
    EXPECT_EQ(result.listHighestCardId.size(), hand.count);
  }
}

TEST(FlushRush, ThreeCardsCountWhereTheyAreAskedForAndPaid) {
  const auto hand = Cards("10c Jc Qc 9d 2d 5d 5h");
  const FlushRushPays pays = {{500, 500, 100, 20, 3}, {300, 50, 5, 1}};
  EXPECT_EQ(FlushRush::CalculateFlushRushHand(hand, true, pays).winType, StraightFlush3);
  EXPECT_EQ(FlushRush::CalculateFlushRushHand(hand, true, pays).payOutRate, 3);
  EXPECT_EQ(FlushRush::CalculateFlushRushHand(hand, false, pays).winType, Lose);
  // The flag alone isn't enough. With the default pays the same three clubs lose, although they
  // were asked for.
  EXPECT_EQ(FlushRush::CalculateFlushRushHand(hand, true).payOutRate, -1) << "a length without a pay";
}

TEST(FlushRush, EveryFourCards) {
  std::map<int, int> rush, allOrNothing;
  for (int a = 0; a < 52; ++a)
    for (int b = 0; b < a; ++b)
      for (int c = 0; c < b; ++c)
        for (int d = 0; d < c; ++d) {
          // The ids fall strictly from a to d, so each set of four comes up once. A pay that
          // nobody expects adds a key of its own and breaks the comparison of the maps.
          ++rush[FlushRush::CalculateFlushRushHand({a, b, c, d}).payOutRate];
          ++allOrNothing[FlushRush::CalculateAllOrNothingSideBetResult(10, {a, b, c, d}).credit.ToInt()];
        }
  // A suit has 715 choices of four cards and 11 runs, from A 2 3 4 to J Q K A. That makes 2860
  // hands of one suit, 44 of them runs, and 28561 with a card of each suit.
  const int all = 270725, oneSuit = 4 * 715, eachSuit = 13 * 13 * 13 * 13, runs = 4 * 11;
  EXPECT_EQ(rush, (std::map<int, int>{{15, runs}, {4, oneSuit - runs}, {-1, all - oneSuit}}));
  EXPECT_EQ(allOrNothing, (std::map<int, int>{{310, oneSuit}, {60, eachSuit}, {0, all - oneSuit - eachSuit}}));
}

// Four hearts win with a stake, as the test above shows, so the zeros here come from the missing
// stake.
TEST(FlushRush, NoStakeOnAllOrNothing) {
  const auto result = FlushRush::CalculateAllOrNothingSideBetResult(0, Cards("2h 3h 4h 5h"));
  EXPECT_EQ(result.credit, 0);
  EXPECT_EQ(result.payOutRate, 0);
}
