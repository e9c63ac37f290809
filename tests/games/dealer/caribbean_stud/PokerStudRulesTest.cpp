// What a round of Caribbean Stud is worth.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/dealer/caribbean_stud/PokerStudRules.h"

using namespace dealer;

TEST(PokerStudRules, Showdown) {
  struct Case {
    const char* what;
    const char *user, *dealer;
    int ante, bet, powerPlay;  // won or lost with an ante of 10 and 5 on Power Play
    int credit;
  };
  const char *kAceKing = "As Kh 9c 5d 2s", *kPair = "9s 9h 7c 4d 2s", *kQueen = "Qs 9h 7c 4d 2s";
  const Case cases[] = {
      {"a pair beats ace and king; Power Play needs a dealer's pair", "3s 3h 7d 4c 2d", kAceKing, 10, 20, -5, 60},
      {"a pair beats a pair", "Js Jh 7d 4c 2d", kPair, 10, 20, 30, 95},
      {"the dealer doesn't qualify, not even against a royal flush", "Ah Kh Qh Jh 10h", kQueen, 10, 0, -5, 40},
      {"an ace alone doesn't qualify", "Kd 8h 7d 4c 2d", "As Qh 9c 5d 2s", 10, 0, -5, 40},
      {"lost", "3s 3h 7d 4c 2d", kPair, -10, -20, -5, 0},
      {"a tie with a pair returns all", "9c 9d 7s 4h 2h", kPair, 0, 0, 0, 35},
      {"a tie with ace and king loses Power Play", "Ad Kc 9h 5h 2h", kAceKing, 0, 0, -5, 30},
      {"ace, king and a better kicker are paid like a pair", "Ad Kc 10h 5h 2h", kAceKing, 10, 20, -5, 60},
      {"two pair", "Js Jh 7d 7s 2d", kPair, 10, 40, 30, 115},
      {"three of a kind", "Js Jh Jd 7s 2d", kPair, 10, 60, 30, 135},
      {"a straight", "As 2h 3d 4c 5d", kPair, 10, 80, 30, 155},
      {"a flush", "Ad 2d 3d 4d 9d", kPair, 10, 100, 30, 175},
      {"a full house", "Js Jh Jd 7s 7d", kPair, 10, 140, 30, 215},
      {"four of a kind", "Js Jh Jd Jc 7d", kPair, 10, 400, 30, 475},
      {"a straight flush", "5d 6d 7d 8d 9d", kPair, 10, 1000, 30, 1075},
      {"a royal flush", "Ad Kd Qd Jd 10d", kPair, 10, 2000, 30, 2075},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.what);
    const auto result =
        PokerStudRules::Showdown({Cards(round.user), Cards(round.dealer)}, {.ante = 10, .powerPlay = 5});
    EXPECT_EQ(result.ante.win, round.ante);
    EXPECT_EQ(result.bet.win, round.bet);
    EXPECT_EQ(result.powerPlay.win, round.powerPlay);
    EXPECT_EQ(result.Credit(), round.credit);
  }
}

TEST(PokerStudRules, SwitchFee) {
  const int fees[] = {0, 1, 2, 3, 2, 1};
  for (size_t cards = 0; cards < 6; ++cards) EXPECT_EQ(PokerStudRules::GetSwitchFee(cards), fees[cards]);
}
