// Let It Ride, Criss Cross, Bonus Six, Boston 5 and Video Poker by their cards and stakes alone.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/paytable/bonus_six/BonusSixRules.h"
#include "games/paytable/boston/Boston5Rules.h"
#include "games/paytable/criss_cross/CrissCrossPokerRules.h"
#include "games/paytable/let_it_ride/LetItRideRules.h"
#include "games/paytable/video_poker/VideoPokerRules.h"

using namespace paytable;

namespace {

// A hand of each kind, the best first.
const char* const kHands[] = {
    "As Ks Qs Js 10s", "9s Ks Qs Js 10s", "9s 9c 9h 9d 10s", "9s 9c 9h 10d 10s", "2s 9s 5s 10s Js",
    "As 2h 3d 4c 5s",  "2s 2h 2d 4c 5s",  "2s 2h 4d 4c 5s",  "Js Jh 4d 3c 5s",   "10s 10h 4d 3c 5s",
    "9s 9h 4d 3c 5s",  "6s 6h 4d 3c As",  "5s 5h 4d 3c As",  "Ks Qh 4d 3c As",
};

// What `pay` gives for each of them.
template <class Pay>
std::vector<int> PaysOf(Pay pay) {
  std::vector<int> pays;
  for (const char* hand : kHands) pays.push_back(pay(Cards(hand)));
  return pays;
}

using Pays = std::vector<int>;

}  // namespace

// ---- Let It Ride

TEST(LetItRideRules, Pays) {
  const auto factor = [](const auto& cards) { return LetItRideRules::Settle(cards, {.perPos = 1}).factor; };
  EXPECT_EQ(PaysOf(factor), (Pays{1000, 200, 50, 11, 8, 5, 3, 2, 1, 1, -1, -1, -1, -1}));
  const auto bonus = [](const auto& cards) { return LetItRideRules::FiveCardBonus(cards, 1).Payout; };
  EXPECT_EQ(PaysOf(bonus), (Pays{20000, 2000, 100, 75, 50, 25, 9, 6, 0, 0, 0, 0, 0, 0}));
}

TEST(LetItRideRules, OnlyRidingBetsArePaid) {
  const auto credit = [](const char* cards, bool isBet1, bool isBet2) {
    return LetItRideRules::Settle(Cards(cards), {.perPos = 10, .isBetPos1 = isBet1, .isBetPos2 = isBet2}).credit;
  };
  EXPECT_EQ(credit("10s 10h 4d 3c 5s", true, true), 60);
  EXPECT_EQ(credit("10s 10h 4d 3c 5s", false, true), 40);
  EXPECT_EQ(credit("9s 9h 4d 3c 5s", true, true), 0);
  EXPECT_EQ(credit("As Ks Qs Js 10s", false, false), 10010);
}

TEST(LetItRideRules, FiveCardBonus) {
  using enum LetItRideFiveCardBonusWinType;
  const std::pair<const char*, LetItRideFiveCardBonusWinType> cases[] = {{"As Ks Qs Js 10s", RoyalFlush},
                                                                         {"9s Ks Qs Js 10s", StraightFlush},
                                                                         {"2s 2h 4d 4c 5s", TwoPair},
                                                                         {"As Ah 4d 3c 5s", Lost}};
  for (const auto& [cards, type] : cases) {
    EXPECT_EQ(LetItRideRules::FiveCardBonus(Cards(cards), 10).WinType, type) << cards;
  }
  EXPECT_EQ(LetItRideRules::FiveCardBonus(Cards("2s 2h 4d 4c 5s"), 10).Credit(), 70);
  EXPECT_EQ(LetItRideRules::FiveCardBonus(Cards("2s 2h 4d 4c 5s"), 0).Credit(), 0);
}

// ---- Criss Cross

TEST(CrissCrossPokerRules, Pays) {
  const auto rate = [](const auto& cards) {
    const CrissCrossPokerDeal deal{{50, cards[0], 51, cards[1], cards[2]}, {cards[3], cards[4]}};
    return CrissCrossPokerRules::Settle(deal, {.ante = 1}).acrossRate;
  };
  EXPECT_EQ(PaysOf(rate), (Pays{500, 100, 40, 12, 8, 5, 3, 2, 1, 0, 0, 0, -1, -1}));
  const auto bonus = [](const auto& cards) { return CrissCrossPokerRules::FiveCardBonus({cards, {}}, 1).Payout; };
  EXPECT_EQ(PaysOf(bonus), (Pays{250, 100, 40, 15, 10, 6, 4, 3, 1, 1, 1, 1, 0, 0}));
}

TEST(CrissCrossPokerRules, EveryBetByItsLine) {
  struct Case {
    const char* what;
    const char* cross;  // top, middle, bottom, left, right
    const char* user;
    std::array<int, 3> bets;  // across, down, middle
    std::array<int, 5> wins;  // ante across, ante down, across, down, middle
    int credit;
  };
  const Case cases[] = {
      {"a royal flush across", "2h Qs 3d Js 10s", "As Ks", {3, 1, 1}, {10, -10, 15000, -10, 5000}, 15050 + 5010},
      {"two pair across, a high card down", "9h 7d 2s Kd 7c", "As Ks", {3, 1, 3}, {10, -10, 60, -10, 60}, 200},
      {"a pair of tens pushes", "2h 10d 3s 5d 7c", "10s Ks", {2, 3, 1}, {0, 0, 0, 0, 0}, 80},
      {"the middle bet is on the better line", "Jh 3d 4s 5d 7c", "Js Ks", {1, 1, 2}, {-10, 10, -10, 10, 20}, 80},
      {"all is lost", "2h 3d 4s 9d 7c", "Js Ks", {1, 2, 3}, {-10, -10, -10, -20, -30}, 0},
      {"left after two bets", "Jh 3d 4s Jd 7c", "Js Ks", {1, 1, 0}, {10, 10, 10, 10, 0}, 80},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.what);
    const auto [across, down, middle] = round.bets;
    const auto result = CrissCrossPokerRules::Settle({Cards(round.cross), Cards(round.user)},
                                                     {.ante = 10, .across = across, .down = down, .middle = middle});
    const auto [anteAcross, anteDown, winAcross, winDown, winMiddle] = round.wins;
    EXPECT_EQ(result.anteAcross, anteAcross);
    EXPECT_EQ(result.anteDown, anteDown);
    EXPECT_EQ(result.across, winAcross);
    EXPECT_EQ(result.down, winDown);
    EXPECT_EQ(result.middle, winMiddle);
    EXPECT_EQ(result.credit, round.credit);
  }
}

// ---- Bonus Six

TEST(BonusSixRules, Pays) {
  const auto factor = [](const auto& cards) { return BonusSixRules::Settle(cards, {.ante = 1}).factor; };
  EXPECT_EQ(PaysOf(factor), (Pays{1000, 100, 50, 20, 6, 4, 3, 2, 1, 1, 1, 1, -1, -1}));
}

TEST(BonusSixRules, AntesArePaidAndInsuranceIsNot) {
  const auto five = Cards("7s 7h 4d 3c 5s 7c"), flush = Cards("As 9s 4s 4c Js 2s");
  const BonusSixStakes insured{.ante = 10, .isInsured = true, .streets = 2};
  EXPECT_EQ(insured.Total(), 15);
  EXPECT_EQ(BonusSixRules::Settle(five, insured).credit, 60) << "the sixth card wasn't bought";
  BonusSixStakes bought = insured;
  bought.isSixthBought = true;
  EXPECT_EQ(BonusSixRules::Settle(flush, bought).winMoney, 180);
  EXPECT_EQ(BonusSixRules::Settle(flush, bought).credit, 210);
  EXPECT_EQ(BonusSixRules::Settle(flush, insured).credit, 0);
  EXPECT_EQ(BonusSixRules::Settle(five, {.ante = 10, .streets = 1}).credit, 40) << "left before the fifth card";
}

TEST(BonusSixRules, TheSixthCardIsForInsuredHandsThatLost) {
  const auto won = Cards("7s 7h 4d 3c 5s 7c"), lost = Cards("As 9s 4s 4c Js 2s");
  EXPECT_TRUE(BonusSixRules::CanBuySixCard(lost, {.ante = 10, .isInsured = true}));
  EXPECT_FALSE(BonusSixRules::CanBuySixCard(lost, {.ante = 10}));
  EXPECT_FALSE(BonusSixRules::CanBuySixCard(lost, {.ante = 10, .isInsured = true, .isSixthBought = true}));
  EXPECT_FALSE(BonusSixRules::CanBuySixCard(won, {.ante = 10, .isInsured = true}));
  EXPECT_EQ(BonusSixRules::JackpotHand(lost), PokerJackpotType::None) << "a flush with the sixth card";
}

// ---- Boston 5

TEST(Boston5Rules, Pays) {
  const auto bonus = [](const auto& cards) {
    return Boston5Rules::Showdown({cards, Cards("2c 3h 4h 6h 7c")}, 1).anteBonusFactor;
  };
  EXPECT_EQ(PaysOf(bonus), (Pays{1000, 200, 100, 25, 15, 8, 5, 2, 0, 0, 0, 0, 0, 0}));
  const std::pair<const char*, int> threeCards[] = {
      {"As Ks Qs 2h 2d", 410}, {"2s 3s 4s 2h 2d", 410}, {"3h 3s 3d 2h 2d", 310}, {"Ah 2s 3d 2h 2d", 70},
      {"Ah 2h 9h 2c 2d", 50},  {"Ah As 9h 2c 2d", 20},  {"Ah Ks 9h Ac Ad", 0}};
  for (const auto& [cards, credit] : threeCards) {
    EXPECT_EQ(Boston5Rules::ThreeCardBonus({Cards(cards), {}}, 10).Credit(), credit) << cards;
  }
  EXPECT_EQ(Boston5Rules::ThreeCardBonus({Cards("As Ks Qs 2h 2d"), {}}, 0).Credit(), 0);
}

TEST(Boston5Rules, Showdown) {
  struct Case {
    const char *user, *dealer;
    int credit, bonus;
  };
  const Case cases[] = {{"As Ks Qs Js 10s", "2s 3h 4h 6h 7h", 90, 10000},
                        {"Ah Ks 4d 3c 5s", "Ac Kd 4s 3h 5c", 50, 0},
                        {"2s 2h 4d 4c 5s", "3s 3h 5d 5c 6s", 0, 20},
                        {"3s 3h 4d Kc 5s", "3c 3d 4s Qc 5c", 90, 0}};
  for (const Case& round : cases) {
    const auto result = Boston5Rules::Showdown({Cards(round.user), Cards(round.dealer)}, 10);
    EXPECT_EQ(result.credit, round.credit) << round.user;
    EXPECT_EQ(result.anteBonus, round.bonus) << round.user;
  }
}

// ---- Video Poker

TEST(VideoPokerRules, Pays) {
  const auto win = [](int credits) {
    return [=](const auto& cards) { return VideoPokerRules::GetHandResult(cards, credits).winCredit; };
  };
  EXPECT_EQ(PaysOf(win(1)), (Pays{250, 50, 25, 9, 6, 4, 3, 2, 1, 0, 0, 0, 0, 0}));
  EXPECT_EQ(PaysOf(win(4)), (Pays{1000, 200, 100, 36, 24, 16, 12, 8, 4, 0, 0, 0, 0, 0}));
  EXPECT_EQ(PaysOf(win(5)), (Pays{4000, 250, 125, 45, 30, 20, 15, 10, 5, 0, 0, 0, 0, 0}));
  EXPECT_EQ(VideoPokerRules::GetHandResult(Cards("10s 10h 4d 3c 5s"), 1).handType, PokerHandType::None);
  EXPECT_EQ(VideoPokerRules::GetHandResult(Cards("Js Jh 4d 3c 5s"), 1).handType, PokerHandType::OnePair);
}
