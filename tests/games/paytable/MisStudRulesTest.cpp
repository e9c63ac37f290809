// Mississippi Stud by its cards and stakes alone.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/paytable/mississippi/MisStudRules.h"

using namespace paytable;

using enum MisStudGameVariant;

TEST(MisStudRules, Standard) {
  struct Case {
    const char* cards;
    std::array<int, 3> streets;
    int factor, credit;  // for an ante of 10
  };
  const Case cases[] = {
      {"As Ks Qs Js 10s", {3, 3, 3}, 500, 50100}, {"9s Ks Qs Js 10s", {1, 1, 1}, 100, 4040},
      {"9s 9c 9h 9d 10s", {1, 1, 1}, 40, 1640},   {"9s 9c 9h 10d 10s", {1, 1, 1}, 10, 440},
      {"2s 9s 5s 10s Js", {1, 1, 1}, 6, 280},     {"As 2h 3d 4c 5s", {1, 1, 1}, 4, 200},
      {"2s 2h 2d 4c 5s", {1, 1, 1}, 3, 160},      {"2s 2h 4d 4c 5s", {1, 1, 1}, 2, 120},
      {"Js Jh 4d 3c 5s", {3, 1, 1}, 1, 120},      {"10s 10h 4d 3c 5s", {1, 1, 1}, 0, 40},
      {"6s 6h 4d 3c 5s", {3, 2, 1}, 0, 70},       {"5s 5h 4d 3c As", {1, 1, 1}, -1, 0},
      {"Ks Qh 4d 3c As", {1, 1, 1}, -1, 0},       {"Js Jh 4d 3c 5s", {3, 0, 0}, 1, 80},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.cards);
    const auto result = MisStudRules::Settle(Standard, Cards(round.cards), {.ante = 10, .streets = round.streets});
    EXPECT_EQ(result.factor, round.factor);
    EXPECT_EQ(result.credit, round.credit);
  }
}

TEST(MisStudRules, FlushRushPaysTheAnteByTheTableAndRaisesEvenMoney) {
  const auto credit = [](const char* cards, int raises) {
    return MisStudRules::Settle(FlushRush, Cards(cards), {.ante = 10, .streets = {raises > 0, raises > 1}}).credit;
  };
  EXPECT_EQ(credit("2h 9h Jh Kh 3s 4s 5c", 2), 90);
  EXPECT_EQ(credit("2h 3h 4h 5h 6h 7h 8h", 2), 10050);
  EXPECT_EQ(credit("2h 9h Jh Ks 3s 4s 5c", 2), 0);
  EXPECT_EQ(credit("2h 9h Jh Kh 3s 4s 5c", 1), 70);
}

TEST(MisStudRules, ThreeCardBonusIsOnTheLastThreeCards) {
  const std::pair<const char*, int> cases[] = {
      {"2d 3d Qs Ks As", 510}, {"2d 3d 3s 4s 5s", 410}, {"2d 3d 4s 4h 4c", 310}, {"9d 9h As 2h 3c", 70},
      {"2d 3d 4s 9s Ks", 40},  {"2d 3d 4s 4h Kc", 20},  {"9d 9h 4s 5h Kc", 0},   {"9d 9h 9s 9c 2h 3d Qs Ks As", 510}};
  for (const auto& [cards, credit] : cases) {
    EXPECT_EQ(MisStudRules::ThreeCard(Cards(cards), 10).Credit(), credit) << cards;
  }
  EXPECT_EQ(MisStudRules::ThreeCard(Cards("2d 3d Qs Ks As"), 0).Credit(), 0);
}

TEST(MisStudRules, SixCardsAndJackpot) {
  const auto seven = Cards("2h 3h 4h 5h 6h 7h 8h");
  EXPECT_EQ(MisStudRules::SixCards(FlushRush, seven, -1), Cards("2h 3h 4h 5h 6h 7h"));
  EXPECT_EQ(MisStudRules::SixCards(Standard, Cards("2h 3h 4h 5h 6h"), 50), Cards("2h 3h 4h 5h 6h Kd"));
  EXPECT_EQ(MisStudRules::JackpotHand(Cards("2h 2s 10h Jh Qh Kh Ah")), PokerJackpotType::RoyalFlush);
  EXPECT_EQ(MisStudRules::JackpotHand(Cards("2h 2s 2d 3h 4h")), PokerJackpotType::None);
}

TEST(MisStudRules, Hints) {
  using enum MisStudAction;
  struct Case {
    const char* seen;
    MisStudAction action;
    std::array<int, 3> streets{};
  };
  const Case cases[] = {
      {"2s 2h", Raise3X},
      {"10s 2h", Raise},
      {"9s 2h", Fold},
      {"9s 6h", Raise},
      {"5s 7s", Raise},
      {"7s 5s", Fold},
      {"4s 7s", Fold},
      // the third card is seen
      {"6s 6h 2c", Raise3X},
      {"5s 6s 7s", Raise3X},
      {"2s 3s 4s", Raise},
      {"4s 5s 6s", Raise},
      {"Qs Ks As", Raise3X},
      {"9s Js Qs", Raise3X},
      {"8s 9s Js", Raise3X},
      {"7s 8s 10s", Raise},
      {"9s Js Ks", Raise3X},
      {"8s Js Ks", Raise},
      {"As 2s 3s", Raise},
      {"5s 5h 2c", Raise},
      {"10s 6h 2c", Raise},
      {"10s 3h 2c", Fold},
      {"4s 5h 6c", Raise},
      {"3s 4h 5c", Fold},
      {"5s 6h 8c", Raise},
      {"4s 5h 7c", Fold},
      // the fourth
      {"6s 6h 2c 3c", Raise3X},
      {"2s 5s 9s Ks", Raise3X},
      {"8s 9h 10c Jd", Raise3X},
      {"4s 5h 6c 7d", Raise},
      {"As 2h 3c 4d", Raise},
      {"3s 3h 4c 9d", Raise},
      {"Ks Jh 2c 4d", Raise},
      {"Ks 7h 2c 4d", Fold, {1, 2}},
      {"Ks 7h 2c 4d", Raise, {3, 1}},
      {"Ks 7h 2c 4d", Raise, {1, 3}},
      {"Ks 3h 2c 5d", Fold, {3, 3}},
  };
  for (const Case& hand : cases) {
    const auto cards = Cards(hand.seen);
    EXPECT_EQ(MisStudRules::GetHint(Standard, cards, {.streets = hand.streets}, static_cast<int>(cards.size()) - 2),
              hand.action)
        << hand.seen;
  }
  EXPECT_EQ(MisStudRules::GetHint(FlushRush, Cards("2s 3h 4c 5d 6d 7d 8d"), {}, 0), Fold);
  EXPECT_EQ(MisStudRules::GetHint(FlushRush, Cards("2s 3h 4c 5c 6d 7d 8d"), {}, 0), Raise);
  EXPECT_EQ(MisStudRules::GetHint(FlushRush, Cards("2s 3h 4c 5s 6h 7c 8c"), {}, 1), Fold);
  EXPECT_EQ(MisStudRules::GetHint(FlushRush, Cards("2s 3h 4c 5s 6h 7h 8c"), {}, 1), Raise);
}
