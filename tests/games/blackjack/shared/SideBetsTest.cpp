// The side bets of the blackjack family: kinds of wins, and exact counts over whole shoes.
#include <gtest/gtest.h>

#include <map>

#include "Cards.h"
#include "games/blackjack/shared/rules/SideBets.h"

using namespace blackjack;

TEST(SideBets, MatchTheDealer) {
  using enum BlackjackMatchTheDealerKind;
  // The player's two cards, then the dealer's.
  const std::pair<const char*, BlackjackMatchTheDealerKind> cases[] = {
      {"7h 7h 7h", DOUBLE_SUITED}, {"7h 7s 7h", SUITED_NON_SUITED}, {"7s 7c 7h", DOUBLE_NON_SUITED},
      {"7h 9c 7h", SUITED},        {"9c 7h 7c", NON_SUITED},        {"Ks Qs Js", NONE},
      {"As 2s Ah", NON_SUITED},
  };
  // Matching goes by rank and not by value: king and queen against a jack win nothing, though all
  // three are worth ten.
  for (const auto& [cards, kind] : cases) {
    const auto ids = Cards(cards);
    EXPECT_EQ(SideBets::GetMatchTheDealerKind(ids[0], ids[1], ids[2]), kind) << cards;
  }
}

TEST(SideBets, TwentyOnePlusThree) {
  using enum Blackjack213WinType;
  // The ace ends a run at either side, as in Q K A and A 2 3, but a run can't pass through it: K A
  // 2 is a loss, or just a flush if suited. Cards may come in any order, and three of the very
  // same card count as three of a kind, not as a flush.
  const std::pair<const char*, Blackjack213WinType> cases[] = {
      {"Qc Kd Ah", Straight},    {"As 2s 3s", StraightFlush}, {"Ks As 2s", Flush}, {"Kd As 2s", Loss},
      {"8d 8d 8d", ThreeOfKind}, {"9h 7s 8c", Straight},      {"8d 8h 9d", Loss},
  };
  for (const auto& [cards, type] : cases) {
    const auto ids = Cards(cards);
    EXPECT_EQ(SideBets::Get213WinType(ids[0], ids[1], ids[2]), type) << cards;
  }
}

TEST(SideBets, HotThree) {
  using enum BlackjackHot3WinType;
  // An ace counts 11 until that passes 21: ace, 8 and king make 19, and two aces with a 9 make 21.
  // Three suited sevens are also a suited 21, but ThreeSevens goes first.
  const std::pair<const char*, BlackjackHot3WinType> cases[] = {
      {"As 8c Kd", Point19},     {"As 5c 4d", Point20},  {"As Ac 9d", Point21},
      {"As As 9s", Suited21},    {"As Ac Ad", Loss},     {"7s 7c 7d", ThreeSevens},
      {"7s 7s 7s", ThreeSevens}, {"Ks Qs As", Suited21}, {"Ks Qs 2s", Loss},
  };
  for (const auto& [cards, type] : cases) {
    const auto ids = Cards(cards);
    EXPECT_EQ(SideBets::GetHot3WinType(ids[0], ids[1], ids[2]), type) << cards;
  }
}

TEST(SideBets, AcePlus) {
  using enum ThreeCardBlackjackAcePlusWinType;
  // T is any card worth ten and x any lower one; the order of the cards doesn't matter.
  const std::pair<const char*, ThreeCardBlackjackAcePlusWinType> cases[] = {
      {"As Ac Ad", AAA},  {"As Kc Ad", AAT}, {"As 9c Ad", AAx},    {"Ks Ac 10d", ATT},
      {"2s Ac 10d", ATx}, {"2s Ac 9d", Axx}, {"2s Kc 9d", No_Ace},
  };
  for (const auto& [cards, type] : cases) EXPECT_EQ(SideBets::GetAcePlusType(Cards(cards)), type) << cards;
}

TEST(SideBets, PayTheStakeBackWithTheWin) {
  using enum Spanish21BetingPhase;
  // The first three cards are a flush in spades, and the last two are a pair of sevens in
  // different suits.
  const auto ids = Cards("2s 9s Ks 7s 7h");
  const FamilyBetResult flush = SideBets::Bet213(ids[0], ids[1], ids[2], 10);
  // WinMoney is the win alone, and Credit adds the stake: 5 to 1 on 10 is 50, credited as 60.
  EXPECT_EQ(flush.WinMoney, 50);
  EXPECT_EQ(flush.Credit(), 60);
  EXPECT_EQ(SideBets::AnyPair(ids[3], ids[4], 10, 3).Credit(), 90);
  EXPECT_EQ(SideBets::AnyPair(ids[3], ids[4], 0, 3).Credit(), 0);
  // One card equals the dealer's and the other matches in rank only, which is 15 to 1 here: 150 +
  // 10. The table counted below pays 13 for the same cards.
  EXPECT_EQ(SideBets::MatchDealer(MatchDealerUp, ids[3], ids[4], ids[3], 10, 1).Credit(), 160);
  EXPECT_EQ(SideBets::MatchDealer(MatchDealerUp, ids[0], ids[1], ids[3], 10, 1).Credit(), 0);
  EXPECT_EQ(SideBets::Bonus16(true, 7, 10, 0).Credit(), 1010);
  EXPECT_EQ(SideBets::Bonus16(true, 2, 10, 1).Credit(), 50);
  EXPECT_EQ(SideBets::Bonus16(false, 2, 10, 1).Credit(), 0);
}

// Each way to draw three cards in order from six decks, by what they pay.
template <class Pay>
static std::map<int, long> CountShoe(const Pay& pay) {
  constexpr long kDecks = 6;
  // Keyed by pay, so kinds of wins that pay the same fall into one count.
  std::map<int, long> ways;
  // Walks the 52 different cards and weighs each triple by the copies left in the shoe. Three
  // equal cards count 6 * 5 * 4 = 120 ways, three different ones 6 * 6 * 6 = 216.
  for (int a = 0; a < 52; ++a)
    for (int b = 0; b < 52; ++b)
      for (int c = 0; c < 52; ++c) ways[pay(a, b, c)] += kDecks * (kDecks - (b == a)) * (kDecks - (c == a) - (c == b));
  return ways;
}

// A shoe of six decks has 24 cards of a rank and 6 of each card.
TEST(SideBets, CountsOverSixDecks) {
  // All ordered draws of three cards; the counts of a bet must add up to this.
  constexpr long kAll = 312L * 311 * 310;
  const auto sum = [](const std::map<int, long>& ways) {
    long all = 0;
    for (const auto& [pay, count] : ways) all += count;
    return all;
  };
  const auto match = CountShoe([](int a, int b, int dealer) {
    return kMatchDealerPays[0][static_cast<size_t>(SideBets::GetMatchTheDealerKind(a, b, dealer))];
  });
  // For any of the 312 dealer's cards, 5 of the others are the same card, 18 share just the rank
  // and 288 have another rank. The factor 2 stands for the two orders of the player's cards. Pays
  // add up by card: 9 for a suited match and 4 for an unsuited one, so one of each is 13.
  EXPECT_EQ(match, (std::map<int, long>{{18, 312L * 5 * 4},
                                        {13, 312L * 2 * 5 * 18},
                                        {9, 312L * 2 * 5 * 288},
                                        {8, 312L * 18 * 17},
                                        {4, 312L * 2 * 18 * 288},
                                        {0, 312L * 288 * 287}}));
  const auto bet213 =
      CountShoe([](int a, int b, int c) { return k213Pays[static_cast<size_t>(SideBets::Get213WinType(a, b, c))]; });
  // Twelve runs of three ranks, in six orders.
  EXPECT_EQ(bet213, (std::map<int, long>{{30, 12L * 6 * 4 * 216},
                                         {20, 312L * 23 * 22},
                                         {10, 12L * 6 * (24 * 24 * 24 - 4 * 216)},
                                         {5, 4L * (78 * 77 * 76 - 13 * 6 * 5 * 4 - 12 * 6 * 216)},
                                         {0, kAll - 12L * 6 * 24 * 24 * 24 - 312L * 23 * 22 -
                                                 4L * (78 * 77 * 76 - 13 * 6 * 5 * 4 - 12 * 6 * 216)}}));
  // The bet looks at two cards only, so the third may be any of the 310 left.
  const auto pairs = CountShoe(
      [](int a, int b, int) { return kAnyPairPays[0][static_cast<size_t>(SideBets::GetAnyPairWinType(a, b))]; });
  EXPECT_EQ(pairs, (std::map<int, long>{{12, 312L * 5 * 310}, {10, 312L * 18 * 310}, {0, 312L * 288 * 310}}));
  const auto hot3 =
      CountShoe([](int a, int b, int c) { return kHot3Pays[static_cast<size_t>(SideBets::GetHot3WinType(a, b, c))]; });
  // Three of the 24 sevens in order, 12144 ways. The other pays are checked only through their
  // sum.
  EXPECT_EQ(hot3.at(100), 24L * 23 * 22);
  EXPECT_EQ(sum(hot3), kAll);
}
