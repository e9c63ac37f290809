#include <gtest/gtest.h>

#include "Cards.h"
#include "cards/ThreeCardHoldemRules.h"

using Rules = ThreeCardHoldemRules;

TEST(ThreeCardHoldemRulesTest, TheOwnTwoCardsPayByTheirKind) {
  const std::pair<const char*, int> cases[] = {{"As Ks", 30}, {"Ah Ac", 20}, {"Ks Kh", 10}, {"7s 7d", 4},
                                               {"9d 2d", 1},  {"As Kh", 0},  {"Kd Qd", 1}};
  for (const auto& [cards, factor] : cases) EXPECT_EQ(Rules::PairFactor(Cards(cards)), factor) << cards;

  int credit = 0;
  for (int first = 0; first < 52; ++first) {
    for (int second = 0; second < first; ++second) {
      const int factor = Rules::PairFactor({first, second});
      credit += factor ? factor + 1 : 0;
    }
  }
  EXPECT_EQ(credit, 1262) << "of 1326 staked";
}

TEST(ThreeCardHoldemRulesTest, TheShowdownPaysTheAnteOnlyAgainstAQualifiedDealer) {
  const struct {
    const char *user, *dealer, *board;
    int ante, raises, credit;
  } cases[] = {
      {"As Ah", "4s 4h", "9c 7d 2h", 10, 20, 60},   // a pair of fours qualifies
      {"As Ah", "3s 3h", "9c 7d 2h", 0, 20, 50},    // one of threes doesn't
      {"Ks Qh", "3s 3h", "9c 7d 2h", -10, -20, 0},  // and wins all the same
      {"Ks Qh", "Kd Qc", "9c 7d 2h", 0, 0, 30},     // a draw
      {"Ks 8h", "Kd 5c", "Kc 7d 2h", 10, 20, 60},   // the card beside the pair decides
      {"2s 3s", "2d 3d", "Ac Kc Qc", 0, 0, 30},     // the board is the best hand of both
      {"5s 6s", "Ah Ad", "7d Kc 2h", 10, 20, 60},   // a straight of the own two and one of the board
  };
  for (const auto& [user, dealer, board, ante, raises, credit] : cases) {
    SCOPED_TRACE(std::string(user) + " against " + dealer);
    const auto result = Rules::Showdown({Cards(user), Cards(dealer), Cards(board)}, 10, 20);
    EXPECT_EQ(result.ante, ante);
    EXPECT_EQ(result.raises, raises);
    EXPECT_EQ(result.credit, credit);
  }
}

TEST(ThreeCardHoldemRulesTest, TheHandGrowsWithTheBoard) {
  const Rules::Deal deal{Cards("5s 6s"), {}, Cards("5h 7d 5c")};
  const int ranks[] = {105, 507, 705};
  for (int open = 1; open <= 3; ++open) EXPECT_EQ(Rules::UserHand(deal, open).HandRank, ranks[open - 1]) << open;
}
