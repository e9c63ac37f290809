#include <gtest/gtest.h>

#include "Cards.h"
#include "games/holdem/ultimate/UltimateRules.h"

using namespace ultimate;
using enum UltimateTexasHoldemVariant;

static HoldemDeal Deal(const char* user, const char* dealer, const char* board) {
  return {Cards(user), Cards(dealer), Cards(board)};
}

// Ante, blind and play that come back of 10, 10 and 10 an ante; X stands for a fold.
TEST(UltimateRulesTest, TheMainBetsPayByHandDealerAndVariant) {
  constexpr int X = UltimateRules::kFold;
  const struct {
    const char *name, *user, *dealer, *board;
    UltimateTexasHoldemVariant variant;
    int bet;
    const char *ante, *blind, *play;
  } cases[] = {
      {"straight against a pair", "9s 8h", "Ad 2c", "7c 6d 5h Ac Kd", Standard, 4, "20", "20", "80"},
      {"flush against high card", "As 9s", "Kd Jc", "2s 5s 8s 10d 3h", Standard, 2, "10", "25", "40"},
      {"pair: the blind pushes", "As Ah", "Kd Kc", "2s 5d 8s 10d 3h", Standard, 3, "20", "10", "60"},
      {"lost to high card", "Qs 9h", "Ad Jc", "2s 5d 8s 10d 3h", Standard, 1, "10", "0", "0"},
      {"lost to a pair", "Qs 9h", "Ad Ac", "2s 5d 8s 10d 3h", Standard, 1, "0", "0", "0"},
      {"equal hands", "2s 3h", "2d 3c", "As Kd Qs Jd 10h", Standard, 4, "10", "10", "40"},
      {"a fold that would have won", "As Ah", "Kd Kc", "2s 5d 8s 10d 3h", Standard, X, "0", "0", "0"},
      {"a flush that loses, heads up", "9s 8s", "As Js", "2s 5s 10s 3d 7h", HeadUp, 1, "0", "90", "0"},
      {"two pair that loses, heads up", "9s 8s", "10s 10h", "9c 8d 2h 10d 4c", HeadUp, 1, "0", "0", "0"},
      {"the board's straight doesn't count in Auckland", "Ks Kh", "Ad 2c", "5c 6d 7h 8c 9d", Auckland, 1, "10", "10",
       "20"},
  };
  for (const auto& one : cases) {
    SCOPED_TRACE(one.name);
    const UltimateResult round =
        UltimateRules::Settle(Deal(one.user, one.dealer, one.board), {.ante = 10, .variant = one.variant}, one.bet, {});
    EXPECT_EQ(round.ante.Credit(), *Decimal::Parse(one.ante));
    EXPECT_EQ(round.blind.Credit(), *Decimal::Parse(one.blind));
    EXPECT_EQ(round.play.Credit(), *Decimal::Parse(one.play));
    EXPECT_EQ(round.Credit(), round.ante.Credit() + round.blind.Credit() + round.play.Credit());
  }
}

TEST(UltimateRulesTest, SideBetsPayByTheCardsAlone) {
  const UltimateStakes all{.ante = 1, .trips = 1, .badBeat = 1, .sixCard = 1, .holeCard = 1, .bonus88 = 1};
  constexpr int X = UltimateRules::kFold;
  const struct {
    const char *name, *user, *dealer, *board;
    UltimateTexasHoldemVariant variant;
    int bet;
    int trips, badBeat, sixCard, holeCard, bonus88;  // to 1, on the first tables
  } cases[] = {
      {"four of a kind beaten", "9s 9h", "Ks Qs", "9c 9d Js 10s As", Standard, 1, 30, 500, 100, 3, 0},
      {"full house beats three of a kind", "Kh Kc", "2s 2h", "Kd 5c 5d 2c 9h", Standard, 1, 8, 50, 20, 10, 0},
      {"the same folded", "Kh Kc", "2s 2h", "Kd 5c 5d 2c 9h", Standard, X, 8, 0, 20, 10, 0},
      {"three of a kind, heads up", "Kh Kc", "2s 2h", "Kd 5c 7d 2c 9h", HeadUp, 1, 3, 0, 7, 10, 0},
      {"trips that lose in Florida", "7h 7c", "Ks Kh", "7d 2c Kd 9c 4h", Florida, X, 0, 0, 7, 3, 0},
      {"trips that win in Florida", "7h 7c", "Ks Qh", "7d 7s Kd 9c 4h", Florida, X, 30, 0, 100, 3, 0},
      {"two eights twice", "8h 8c", "Ks Qh", "8d 8s Kd 9c 4h", Holdem88, 1, 30, 0, 100, 3, 200},
      {"one eight and one on the board", "8h Ac", "Ks Qh", "8d 2s Kd 9c 4h", Holdem88, 1, 0, 0, 0, 0, 4},
      {"one eight", "8h Ac", "Ks Qh", "7d 2s Kd 9c 4h", Holdem88, 1, 0, 0, 0, 0, 2},
      {"an eight on the board alone", "7h Ac", "Ks Qh", "8d 2s Kd 9c 4h", Holdem88, 1, 0, 0, 0, 0, 0},
      {"both have aces", "As Ah", "Ac Ad", "8d 2s Kd 9c 4h", Standard, 1, 0, 0, 0, 1000, 0},
  };
  for (const auto& one : cases) {
    SCOPED_TRACE(one.name);
    UltimateStakes stakes = all;
    stakes.variant = one.variant;
    UltimatePays pays(1, 1, one.variant);
    pays.sixCard.UseSixCardTables(2, 0);
    pays.sixCard.LoadPayTables();
    const UltimateResult round = UltimateRules::Settle(Deal(one.user, one.dealer, one.board), stakes, one.bet, pays);
    EXPECT_EQ(round.trips.Payout, one.trips);
    EXPECT_EQ(round.badBeat.Payout, one.badBeat);
    EXPECT_EQ(round.sixCard.Payout, one.sixCard);
    EXPECT_EQ(round.holeCard.Payout, one.holeCard);
    EXPECT_EQ(round.bonus88.Payout, one.bonus88);
  }
}

TEST(UltimateRulesTest, TheChosenPayTablesHold) {
  const auto trips = [](int table, UltimateTexasHoldemVariant variant) {
    const UltimatePays::Trips pays = UltimatePays(table, 1, variant).trips;
    return std::vector{pays.fourOfKind, pays.fullHouse, pays.flush, pays.straight};
  };
  EXPECT_EQ(trips(2, Standard), (std::vector{30, 8, 6, 5}));
  EXPECT_EQ(trips(9, Standard), trips(4, Standard)) << "one that doesn't exist";
  EXPECT_EQ(trips(2, Florida), (std::vector{30, 10, 8, 6}));
  EXPECT_EQ(UltimatePays(1, 2).badBeat.straightFlush, 10000);
}

TEST(UltimateRulesTest, HintsFollowTheOwnCards) {
  using enum UltimateTexasHoldemAction;
  const std::pair<const char*, UltimateTexasHoldemAction> first[] = {
      {"Kd 4c", Check}, {"Kd 4d", Raise},  {"2s 2h", Check}, {"3s 3h", Raise}, {"Qd 8c", Check},
      {"Qd 6d", Raise}, {"Jd 10c", Raise}, {"Jd 8c", Check}, {"Ad 2c", Raise}, {"10d 9d", Check}};
  for (const auto& [user, hint] : first) EXPECT_EQ(UltimateRules::GetHintFlop(Deal(user, "", "")), hint) << user;

  const struct {
    const char *user, *board;
    UltimateTexasHoldemAction turn, river;
  } later[] = {
      {"2s 9h", "2c Kd 7h Jc 4d", Check, Call},   // a pair of twos with the first card
      {"9h 2s", "2c Kd 7h Jc 4d", Raise, Call},   // and with the second one
      {"9h 3s", "2c 2d 7h Jc 4d", Check, Fold},   // the pair is the board's
      {"Ah 3s", "2h 5h 7h Jc 4d", Raise, Call},   // four hearts with the ace, then a straight
      {"9h 3s", "2h 5h 7h Jc Kd", Check, Fold},   // with the nine
      {"9h 3c", "As Ks 7s Js 4s", Check, Call},   // a flush that lies on the board
      {"2h 3c", "9s 10c Jd Qh Ks", Check, Fold},  // a straight there
  };
  for (const auto& one : later) {
    SCOPED_TRACE(std::string(one.user) + " with " + one.board);
    EXPECT_EQ(UltimateRules::GetHintTurn(Deal(one.user, "", one.board)), one.turn);
    EXPECT_EQ(UltimateRules::GetHintRiver(Deal(one.user, "", one.board)), one.river);
  }
}
