// The Lucky Lady bet: its kinds of wins and what they pay.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/blackjack/lucky_lady/LuckyLadyRules.h"

using namespace blackjack::lucky_lady;

TEST(LuckyLadyRules, Wins) {
  using enum LuckyLadyWinType;
  // Only cards worth ten make a winning 20 here: an ace and a nine come to NONE just as ten and
  // nine do.
  struct {
    const char* cards;
    bool isDealerBlackjack;
    LuckyLadyWinType type;
    // What a stake of 10 gives back, the stake included: 125 to 1 gives 1250 + 10 = 1260, and a
    // losing bet gives 0.
    int credit;
  } const cases[] = {
      {"Qh Qh", true, Q_HEART_DEALER_BJ, 10010},
      {"Qh Qh", false, Q_HEART, 1260},
      {"Js Js", true, MATCH_20, 200},
      {"Qh Kh", false, SUITED_20, 100},
      {"Qh Qd", true, UNSUITED_20, 50},
      {"10c Jh", false, UNSUITED_20, 50},
      {"As 9s", false, NONE, 0},
      {"10s 9s", false, NONE, 0},
  };
  for (const auto& [cards, isDealerBlackjack, type, credit] : cases) {
    const auto ids = Cards(cards);
    const blackjack::FamilyBetResult result = LuckyLadyRules::Settle(ids[0], ids[1], isDealerBlackjack, 10);
    EXPECT_EQ(result.winType, static_cast<int>(type)) << cards;
    EXPECT_EQ(result.Credit(), credit) << cards;
  }
  // A stake of 0 credits nothing, even for the best win.
  EXPECT_EQ(LuckyLadyRules::Settle(Cards("Qh")[0], Cards("Qh")[0], true, 0).Credit(), 0);
}
