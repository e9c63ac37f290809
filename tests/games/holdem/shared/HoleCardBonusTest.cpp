#include <gtest/gtest.h>

#include "Cards.h"
#include "games/holdem/shared/HoleCardBonus.h"

using enum HoleCardWinType;

TEST(HoleCardBonus, TellsWhyItWon) {
  const struct {
    HoleCardWinType type;
    const char *cards, *text;
  } cases[] = {
      {PlayerAA_DealerAA, "As Ac", "Both have aces"},
      {AqAjSuited, "As Qs", "A-Q suited"},
      {AqAjSuited, "Js As", "A-J suited"},
      {AqAjUnsuited, "Qh As", "A-Q unsuited"},
      {KKQQJJ, "Qh Qs", "Pair of Queens"},
      {Pair221010, "10h 10s", "Pair of 10s"},
      {Loss, "2h 7s", ""},
  };
  for (const auto& [type, cards, text] : cases) {
    EXPECT_EQ(HoleCardBonus::Text(type, Cards(cards)), text);
  }
}

// Every pair of hands that player and dealer can hold.
TEST(HoleCardBonus, CountsOverAllDeals) {
  std::array<int, 9> count{};
  for (int a = 0; a < 52; ++a)
    for (int b = a + 1; b < 52; ++b)
      for (int c = 0; c < 52; ++c)
        for (int d = c + 1; d < 52; ++d) {
          if (c == a || c == b || d == a || d == b) continue;
          ++count[static_cast<size_t>(HoleCardBonus::WinType({b, a}, {c, d}))];
        }
  const int dealer = 50 * 49 / 2;
  EXPECT_EQ(count, (std::array{6, 6 * (dealer - 1), 4 * dealer, 8 * dealer, 12 * dealer, 18 * dealer, 24 * dealer,
                               54 * dealer, (1326 - 126) * dealer}));
}
