// Three cards against three: which of them count, and what a round pays.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/blackjack/shared/rules/ThreeCardRules.h"

using namespace blackjack;

TEST(ThreeCardRules, BestCards) {
  // The best two or three cards that don't pass 21 count. 10, 9 and 5 would make 24, so the 5 is
  // dropped for 19, while 9, 4 and 2 all stay for 15.
  const std::tuple<const char*, const char*, int> cases[] = {
      {"As 7h Kd", "As Kd", 21},
      {"5s 6h 10d", "5s 6h 10d", 21},
      {"10s 9h 5d", "10s 9h", 19},
      {"9s 4h 2d", "9s 4h 2d", 15},
  };
  for (const auto& [cards, best, point] : cases) {
    const auto hand = ThreeCardRules::GetHandRank(Cards(cards));
    EXPECT_EQ(hand.listHighestCard, Cards(best)) << cards;
    EXPECT_EQ(hand.point, point) << cards;
  }
}

TEST(ThreeCardRules, Rounds) {
  using enum BlackjackResult;
  // Ante and raise are 10 each. The credit holds the returned stakes as well as the wins, so a
  // full win is 20 + 10 + 10 = 40. A dealer with 15 doesn't qualify: an ordinary hand gets its 20
  // back, and a blackjack still wins the ante. Folding gives up the ante, even with a blackjack.
  struct {
    const char* what;
    const char *user, *dealer;
    bool isRaise;
    BlackjackResult result;
    int credit, anteWin, playWin;
  } const cases[] = {
      {"folded", "As Kh 2d", "9s 4h 2d", false, LOSE, 0, 0, 0},
      {"the dealer doesn't qualify", "10s Kh 2d", "9s 4h 2d", true, DRAW, 20, 0, 0},
      {"against a blackjack", "As Kh 2d", "9s 4h 2d", true, WIN, 30, 10, 0},
      {"won", "10s Kh 2d", "10c 9h 3d", true, WIN, 40, 10, 10},
      {"drawn", "10s Kh 2d", "10c Qh 2s", true, DRAW, 20, 0, 0},
      {"two blackjacks", "As Kh 2d", "Ac Qh 2s", true, WIN, 40, 10, 10},
      {"lost", "10s 7h 2d", "10c 10h 9d", true, LOSE, 0, 0, 0},
  };
  for (const auto& played : cases) {
    // Names the row in the failure of any check below.
    SCOPED_TRACE(played.what);
    const ThreeCardResult round = ThreeCardRules::Settle(Cards(played.user), Cards(played.dealer), 10, played.isRaise);
    EXPECT_EQ(round.result, played.result);
    EXPECT_EQ(round.credit, played.credit);
    EXPECT_EQ(round.anteWinMoney, played.anteWin);
    EXPECT_EQ(round.playWinMoney, played.playWin);
  }
}
