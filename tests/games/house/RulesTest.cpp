// The rules of the house games, by cases and by counting.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/house/baccarat/BaccaratRules.h"
#include "games/house/hi_lo/HiLoRules.h"
#include "games/house/horse_race/HorseRaceRules.h"
#include "games/house/red_dog/RedDogRules.h"
#include "games/house/roulette_poker/RuvelleRules.h"
#include "games/house/sic_bo/SicboRules.h"

using namespace baccarat;
using namespace sic_bo;
using roulette_poker::RuvelleBetSlot;
using roulette_poker::RuvelleRules;

TEST(RedDogRulesTest, PaysByTheGap) {
  const struct {
    const char* cards;
    int factor, credit;  // for an ante of 100 and as much again
  } cases[] = {{"As 2h 3d", 1, 400},  {"Qs Ah Kd", 5, 1200}, {"Qs Ah Qd", 0, 0}, {"3s 8h 5d", 1, 400},
               {"5s 8h 6d", 4, 1000}, {"5s 9h 8d", 2, 600},  {"5s 9h Td", 0, 0}, {"8s 5h 2d", 0, 0}};
  for (const auto& one : cases) {
    const auto cards = Cards(one.cards);
    const auto result = red_dog::RedDogRules::ThirdCard(cards[0], cards[1], cards[2], 100, 100);
    EXPECT_EQ(result.factor, one.factor) << one.cards;
    EXPECT_EQ(result.credit, one.credit) << one.cards;
  }
}

TEST(BaccaratRulesTest, TheBankerDrawsByThePlayersThirdCard) {
  // By the banker's points, the third cards on which it draws.
  static constexpr const char* kDraws[] = {"0123456789", "0123456789", "0123456789", "012345679",
                                           "234567",     "4567",       "67",         ""};
  for (int banker = 0; banker <= 7; ++banker) {
    std::string draws;
    for (int third = 0; third <= 9; ++third) {
      const int card = third == 0 ? 36 : (third - 1) * 4;
      if (BaccaratRules::DoesBankerDraw(5, banker, card)) draws += std::to_string(third);
    }
    EXPECT_EQ(draws, kDraws[banker]) << banker;
  }
  EXPECT_TRUE(BaccaratRules::DoesBankerDraw(7, 6, -1)) << "this table's banker draws on 6";
  EXPECT_FALSE(BaccaratRules::DoesBankerDraw(7, 7, -1));
  EXPECT_FALSE(BaccaratRules::DoesBankerDraw(8, 0, -1));
  EXPECT_FALSE(BaccaratRules::DoesUserDraw(5, 8));
}

TEST(HiLoRulesTest, LongRowsPayInSinglePrecision) {
  float stake = 33;
  std::vector<Decimal> wins;
  for (int i = 0; i < 3; ++i) {
    const float next = hi_lo::HiLoRules::GetPayOutHigh(3) * stake;
    wins.push_back(hi_lo::HiLoRules::Whole(next - stake));
    stake = next;
  }
  EXPECT_EQ(wins, (std::vector<Decimal>{4, 5, 6}));
  EXPECT_EQ(hi_lo::HiLoRules::Whole(stake), 50);
  EXPECT_EQ(hi_lo::HiLoRules::GetPayOutLow(2), 10.7f);
  EXPECT_EQ(hi_lo::HiLoRules::GetPayOutLow(11), 1.15f);
}

TEST(SicboRulesTest, EachThrowWinsItsBets) {
  using enum SicboBetSlotType;
  const auto at = [](SicboBetSlotType first, int more) {
    return static_cast<SicboBetSlotType>(static_cast<int>(first) + more);
  };
  const struct {
    Dice dice;
    std::vector<SicboBetSlotType> wins;
  } cases[] = {
      {{1, 1, 1}, {ODD, TRIPLE_1, TRIPLE_ANY, DOUBLE_1, DICE_1}},
      {{6, 6, 6}, {EVEN, TRIPLE_6, TRIPLE_ANY, DOUBLE_6, DICE_6}},
      {{4, 4, 4}, {BIG, EVEN, at(TRIPLE_1, 3), TRIPLE_ANY, at(DOUBLE_1, 3), at(TOTAL_4, 8), at(DICE_1, 3)}},
      {{3, 5, 3}, {BIG, ODD, at(DOUBLE_1, 2), at(TOTAL_4, 7), at(COMB_1_2, 10), at(DICE_1, 2), at(DICE_1, 4)}},
  };
  for (const auto& one : cases) EXPECT_EQ(SicboRules::GetListBetSlotWinFromDices(one.dice), one.wins);
  EXPECT_EQ(SicboRules::GetWinFactor(at(DICE_1, 3), {4, 4, 4}), 12);
  EXPECT_EQ(SicboRules::GetWinFactor(at(DICE_1, 3), {4, 1, 4}), 2);
}

TEST(SicboRulesTest, AllThrowsTogether) {
  // How many of 216 throws win each kind of bet.
  const struct {
    SicboBetSlotType slot;
    int throws, credit;
  } cases[] = {{SicboBetSlotType::BIG, 107, 214},     {SicboBetSlotType::ODD, 108, 216},
               {SicboBetSlotType::TRIPLE_1, 1, 181},  {SicboBetSlotType::TRIPLE_ANY, 6, 192},
               {SicboBetSlotType::DOUBLE_1, 16, 192}, {SicboBetSlotType::TOTAL_4, 3, 189},
               {SicboBetSlotType::COMB_1_2, 30, 210}, {SicboBetSlotType::DICE_1, 91, 208}};
  for (const auto& one : cases) {
    int throws = 0, credit = 0;
    for (int i = 0; i < 216; ++i) {
      const int factor = SicboRules::GetWinFactor(one.slot, {i / 36 + 1, i / 6 % 6 + 1, i % 6 + 1});
      throws += factor > 0;
      credit += factor > 0 ? factor + 1 : 0;
    }
    EXPECT_EQ(throws, one.throws) << static_cast<int>(one.slot);
    EXPECT_EQ(credit, one.credit) << static_cast<int>(one.slot);
  }
}

TEST(HorseRaceRulesTest, OddsWithTooManyOfASuitAreDrawnAnew) {
  // Five spades among the first seven; then a race of hearts.
  std::vector<int> draws = Cards("2s 3s 4s 5s 6s 2h 3h 2s 2c 2d 3c 3d 4c 4d 2h 3h 4h 5h 6h 7h 8h 9h");
  int renewed = 0;
  const auto race = horse_race::HorseRaceRules::Draw([&] { ++renewed; },
                                                     [&] {
                                                       const int card = draws.front();
                                                       draws.erase(draws.begin());
                                                       return card;
                                                     });
  EXPECT_EQ(renewed, 2);
  EXPECT_EQ(race.winner, CardSuit::Hearts);
  EXPECT_EQ(race.cards.size(), 8u);
  EXPECT_EQ(race.CountOf(CardSuit::Clubs), 3);
  EXPECT_EQ(horse_race::HorseRaceRules::Credit(race, {{CardSuit::Clubs, 50}, {CardSuit::Hearts, 100}}), 200);
}

TEST(RuvelleRulesTest, EveryFieldHasItsHands) {
  // What a stake of 1 on each field wins, in the order of the fields.
  const std::pair<const char*, std::vector<int>> cases[] = {
      {"2s 5s 7s 9s Ks", {50, 0, 0, 0, 0, 0, 0, 0, 50}},   {"2s 5s 5h 9h Kh", {1, 0, 0, 2, 0, 1, 0, 0, 0}},
      {"7s 7c 7d 7h 7s", {1, 0, 0, 0, 0, 0, 0, 0, 300}},   {"As Ac Ad Ah As", {1, 0, 0, 0, 0, 0, 0, 0, 300}},
      {"Ks Ks 2h 5c 9d", {1, 0, 0, 0, 0, 1, 0, 0, 0}},     {"As 2c 3d 4h 5s", {1, 0, 0, 0, 0, 0, 0, 0, 25}},
      {"7s 7c 9d 9h 2s", {1, 0, 0, 0, 0, 0, 13, 0, 0}},    {"7s 7c 7d 9h 2c", {0, 1, 0, 0, 0, 0, 0, 20, 0}},
      {"10s Js Qs Ks As", {50, 0, 0, 0, 0, 0, 0, 0, 500}}, {"7s 7c 7d 9h 9c", {0, 1, 0, 0, 0, 0, 0, 0, 100}},
      {"2s 4c 6d 8h 10c", {0, 1, 0, 0, 1, 0, 0, 0, 0}}};
  for (const auto& [cards, wins] : cases) {
    for (size_t i = 0; i < wins.size(); ++i) {
      EXPECT_EQ(RuvelleRules::GetPayout(static_cast<RuvelleBetSlot>(i), Cards(cards)), wins[i]) << cards << ", " << i;
    }
  }
}
