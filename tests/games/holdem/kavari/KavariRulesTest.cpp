// What a round of Kavari is worth, case by case.
#include <gtest/gtest.h>

#include "Cards.h"
#include "cards/CardHandRank.h"
#include "games/holdem/kavari/KavariRules.h"

using namespace kavari;

namespace {

HoldemDeal Deal(const char* user, const char* dealer, const char* board) {
  return {Cards(user), Cards(dealer), Cards(board)};
}

}  // namespace

TEST(KavariRules, TheHandDecidesTheMainBets) {
  const struct {
    const char *name, *user, *dealer, *board;
    KavariStakes stakes;
    const char* wins;  // of ante, flop, turn and river bet
    int credit;
  } cases[] = {
      {"two pair: the ante only comes back",
       "Ks Kh",
       "2c 3d",
       "As Ah 7c 8d 9s",
       {10, 0, 0, 0, 20, 10},
       "0 20 10 0",
       70},
      {"a straight pays the ante", "Js 10h", "2c 3d", "7s 8h 9c Ad Ac", {10, 0, 0, 0, 20, 10, 10}, "10 20 10 10", 100},
      {"checked twice", "Js 10h", "2c 3d", "7s 8h 9c Ad Ac", {10, 0, 0, 0, 20}, "10 20 0 0", 60},
      {"lost", "2c 3d", "Ks Kh", "As Ah 7c 8d 9s", {10, 0, 0, 0, 20, 0, 10}, "-10 -20 0 -10", 0},
      {"the kicker decides", "As 4h", "Ac Qd", "Ah Kc 9d 8s 6h", {10, 0, 0, 0, 20}, "-10 -20 0 0", 0},
      {"the board plays for both", "2s 3h", "2c 3d", "As Kh Qc Jd 10s", {10, 0, 0, 0, 20, 10, 10}, "0 0 0 0", 50},
      {"equal flushes but for the third card", "Qs 2h", "Js 3d", "As Ks 9s 8s 2d", {10, 0, 0, 0, 20}, "10 20 0 0", 60},
      {"folded, though it would have won", "Js 10h", "2c 3d", "7s 8h 9c Ad Ac", {10}, "-10 0 0 0", 0},
  };
  for (const auto& one : cases) {
    SCOPED_TRACE(one.name);
    const KavariResult round = KavariRules::Settle(Deal(one.user, one.dealer, one.board), one.stakes, {});
    EXPECT_EQ(round.ante.win.ToText() + " " + round.flop.win.ToText() + " " + round.turn.win.ToText() + " " +
                  round.river.win.ToText(),
              one.wins);
    EXPECT_EQ(round.Credit(), one.credit);
  }
}

TEST(KavariRules, TheHandGrowsWithTheBoard) {
  const auto deal = Deal("As Ks", "2c 2d", "Qs Js 4h Ah 10s");
  EXPECT_EQ(KavariRules::FlopHand(deal).HandRank, 14);
  EXPECT_EQ(KavariRules::TurnHand(deal).HandRank, CardHandRank::ONE_PAIR_RANK + 14);
  EXPECT_EQ(KavariRules::RiverHand(deal).HandRank, CardHandRank::ROYAL_FLUSH_RANK);
  EXPECT_EQ(KavariRules::JackpotHand(deal), PokerJackpotType::None) << "the turn and the river don't count";
  EXPECT_EQ(KavariRules::JackpotHand(Deal("As Ks", "2c 2d", "Qs Js 10s 4h Ah")), PokerJackpotType::RoyalFlush);
}

// Bets of 10, whatever becomes of the hand.
TEST(KavariRules, SideBetsPayByTheCardsAlone) {
  const struct {
    const char *user, *dealer, *board;
    int bonus, sixCard, c5;  // to 1, on the usual table
  } cases[] = {
      {"As Ah", "Ac Ad", "2s 3s 4s 6s 8h", 1000, 15, 6}, {"As Ks", "2c 2d", "Qs Js 10s 4h Ah", 25, 1000, 100},
      {"As 2s", "9c 9d", "3s 4s 5s Kh Kd", 0, 200, 60},  {"9s 9h", "2c 2d", "9c 9d 5s Kh Kd", 3, 50, 40},
      {"9s 9h", "2c 2d", "9c Kd 5s Kh 3d", 3, 25, 8},    {"9s 2s", "2c 2d", "Ks Qs 5s Kh 3d", 0, 15, 6},
      {"As 2h", "2c 2d", "3s 4s 9h Kh 5d", 0, 0, 4},     {"9s 9h", "2c 2d", "Ac Kd 5s 7h 9d", 3, 0, 2},
      {"9s 9h", "2c 2d", "Ac Ad 5s 7h 8d", 3, 0, 0},
  };
  for (const auto& one : cases) {
    SCOPED_TRACE(std::string(one.user) + " with " + one.board);
    const KavariResult round = KavariRules::Settle(Deal(one.user, one.dealer, one.board),
                                                   {.ante = 10, .bonus = 10, .sixCard = 10, .c5 = 10}, {});
    EXPECT_EQ(round.bonus.Payout, one.bonus);
    EXPECT_EQ(round.sixCard.Payout, one.sixCard);
    EXPECT_EQ(round.c5.Payout, one.c5);
    const int won = (one.bonus > 0) + (one.sixCard > 0) + (one.c5 > 0);
    EXPECT_EQ(round.Credit(), 10 * (one.bonus + one.sixCard + one.c5 + won));
  }
}

TEST(KavariRules, FoldHint) {
  int folds = 0;
  for (int a = 0; a < 52; ++a)
    for (int b = 0; b < a; ++b) folds += KavariRules::WillFoldThisHand({a, b});
  EXPECT_EQ(folds, 6 * 12);
  const std::pair<const char*, bool> cases[] = {{"7s 2h", true}, {"7s 2s", false}, {"8s 2h", false}, {"2s 2h", false},
                                                {"3s 4h", true}, {"5s 3h", false}, {"As 2h", false}, {"2s 3h", true}};
  for (const auto& [cards, folded] : cases) {
    EXPECT_EQ(KavariRules::WillFoldThisHand(Cards(cards)), folded) << cards;
  }
}
