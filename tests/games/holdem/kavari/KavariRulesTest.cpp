// What a round of Kavari is worth, case by case.
#include <gtest/gtest.h>

#include "Cards.h"
#include "cards/CardHandRank.h"
#include "games/holdem/kavari/KavariRules.h"

using namespace kavari;

namespace {

// "player, dealer, board", each card in its place.
PokerKVRStartGameModel Deal(const std::string& cards) {
  const std::vector<int> ids = Cards(cards);
  return {ids.at(0), ids.at(1), ids.at(2), ids.at(3), std::vector<int>(ids.begin() + 4, ids.end())};
}

using Wins = std::vector<Decimal>;

}  // namespace

TEST(KavariRules, Showdown) {
  struct Case {
    const char* what;
    const char* cards;
    bool isBetTurn, isBetRiver;
    Wins wins;
    int credit;  // of 30 to 50 staked
  };
  const Case cases[] = {
      {"two pair: the ante only comes back", "Ks Kh 2c 3d  As Ah 7c 8d 9s", true, false, {0, 20, 10, 0}, 70},
      {"a straight pays the ante", "Js 10h 2c 3d  7s 8h 9c Ad Ac", true, true, {10, 20, 10, 10}, 100},
      {"checked twice", "Js 10h 2c 3d  7s 8h 9c Ad Ac", false, false, {10, 20, 0, 0}, 60},
      {"lost", "2c 3d Ks Kh  As Ah 7c 8d 9s", false, true, {-10, -20, 0, -10}, 0},
      {"the kicker decides", "As 4h Ac Qd  Ah Kc 9d 8s 6h", false, false, {-10, -20, 0, 0}, 0},
      {"the board plays for both", "2s 3h 2c 3d  As Kh Qc Jd 10s", true, true, {}, 50},
      {"equal flushes but for the third card", "Qs 2h Js 3d  As Ks 9s 8s 2d", false, false, {10, 20, 0, 0}, 60},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.what);
    const auto result = KavariRules::Showdown(
        Deal(round.cards), {.ante = 10, .isBetTurn = round.isBetTurn, .isBetRiver = round.isBetRiver});
    EXPECT_EQ(result._listWinMoney, round.wins);
    EXPECT_EQ(result._mainCredit, round.credit);
    EXPECT_EQ(result._riverBetMoney, round.isBetRiver ? 10 : 0);
    EXPECT_EQ(result._bonusBet.Credit(), 0);
  }
}

TEST(KavariRules, TheHandGrowsWithTheBoard) {
  const auto deal = Deal("As Ks 2c 2d  Qs Js 4h Ah 10s");
  EXPECT_EQ(KavariRules::FlopHand(deal).HandRank, 14);
  EXPECT_EQ(KavariRules::TurnHand(deal).HandRank, CardHandRank::ONE_PAIR_RANK + 14);
  EXPECT_EQ(KavariRules::RiverHand(deal).HandRank, CardHandRank::ROYAL_FLUSH_RANK);
  EXPECT_EQ(KavariRules::JackpotHand(deal), PokerJackpotType::None) << "the turn and the river don't count";
  EXPECT_EQ(KavariRules::JackpotHand(Deal("As Ks 2c 2d  Qs Js 10s 4h Ah")), PokerJackpotType::RoyalFlush);
}

// Every pair of hands that player and dealer can hold.
TEST(KavariRules, BonusBetOverAllDeals) {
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

TEST(KavariRules, BonusBetPays) {
  const auto aces = KavariRules::BonusBet(Deal("As Ah Ac Ad  2s 3s 4s 5s 6s"), 10);
  EXPECT_EQ(aces.WinMoney, 10000);
  EXPECT_EQ(aces.Credit(), 10010);
  const auto lost = KavariRules::BonusBet(Deal("As 10s Ac Ad  2s 3s 4s 5s 6s"), 10);
  EXPECT_EQ(lost.WinType, PokerKVRBonusBetWinType::Loss);
  EXPECT_EQ(lost.Credit(), 0);
}

TEST(KavariRules, C5Pays) {
  const std::pair<const char*, int> cases[] = {
      {"As Ks 2c 2d  Qs Js 10s 4h Ah", 100}, {"As 2s 9c 9d  3s 4s 5s Kh Kd", 60}, {"9s 9h 2c 2d  9c 9d 5s Kh Kd", 40},
      {"9s 9h 2c 2d  9c Kd 5s Kh 3d", 8},    {"9s 2s 2c 2d  Ks Qs 5s Kh 3d", 6},  {"As 2h 2c 2d  3s 4s 5h Kh 9d", 4},
      {"9s 9h 2c 2d  Ac Kd 5s 7h 9d", 2},    {"9s 9h 2c 2d  Ac Ad 5s 7h 8d", 0},
  };
  for (const auto& [cards, payout] : cases) {
    const auto result = KavariRules::C5Bet(Deal(cards), 5);
    EXPECT_EQ(result.Payout, payout) << cards;
    EXPECT_EQ(result.WinMoney, 5 * payout) << cards;
    EXPECT_EQ(result.Credit(), payout ? 5 * payout + 5 : 0) << cards;
  }
}

TEST(KavariRules, FoldHint) {
  int folds = 0;
  for (int a = 0; a < 52; ++a)
    for (int b = 0; b < a; ++b) folds += KavariRules::WillFoldThisHand(a, b);
  EXPECT_EQ(folds, 6 * 12);
  const std::pair<const char*, bool> cases[] = {{"7s 2h", true}, {"7s 2s", false}, {"8s 2h", false}, {"2s 2h", false},
                                                {"3s 4h", true}, {"5s 3h", false}, {"As 2h", false}, {"2s 3h", true}};
  for (const auto& [cards, folded] : cases) {
    const auto hand = Cards(cards);
    EXPECT_EQ(KavariRules::WillFoldThisHand(hand[0], hand[1]), folded) << cards;
  }
}
