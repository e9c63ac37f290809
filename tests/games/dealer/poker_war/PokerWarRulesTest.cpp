// What a round of Poker War is worth.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/dealer/poker_war/PokerWarRules.h"

using namespace dealer;

static PokerWarDeal Deal(const char* cards) {
  const std::vector<int> ids = Cards(cards);
  return {ids.at(0), {ids.at(1), ids.at(2)}};
}

TEST(PokerWarRules, Showdown) {
  struct Case {
    const char* what;
    const char* cards;
    bool isRaise, isTrade;
    int credit;  // with an ante of 10
  };
  const Case cases[] = {
      {"stood and won", "As Kd 2h", false, false, 20},
      {"raised and won", "As Kd 2h", true, false, 40},
      {"a won trade only comes back", "As Kd 2h", false, true, 30},
      {"traded, raised and won", "As Kd 2h", true, true, 50},
      {"the better card counts", "Qs 2d Kh", true, true, 0},
      {"a tie returns all", "Ks 2d Kh", true, true, 30},
      {"twos are the lowest", "2s 3d 2h", false, false, 0},
  };
  for (const Case& round : cases)
    EXPECT_EQ(
        PokerWarRules::Showdown(Deal(round.cards), {.ante = 10, .isRaise = round.isRaise, .isTrade = round.isTrade})
            .Credit(),
        round.credit)
        << round.what;
  EXPECT_EQ(PokerWarRules::Showdown(Deal("2s Kd Kh"), {.ante = 10}).dealerCard, Cards("Kh")[0]);
}

TEST(PokerWarRules, PerfectMatch) {
  const std::pair<const char*, int> cases[] = {{"Ks Ks Ks", 100}, {"Ks Ks Kd", 30}, {"Ks Kh Kd", 30},
                                               {"Ks 2d Ks", 10},  {"Ks Kd 2d", 3},  {"Ks 2s 2s", 0}};
  for (const auto& [cards, payout] : cases) {
    const auto result = PokerWarRules::Showdown(Deal(cards), {.ante = 10, .perfectMatch = 5}).perfectMatch;
    EXPECT_EQ(result.Credit(), payout ? 5 + 5 * payout : 0) << cards;
  }
}
