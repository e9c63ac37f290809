// What the bets of pai gow poker bring: each kind of win, and each way for the ante to end.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/pai_gow/PaiGowRules.h"

using namespace pai_gow;
using Variant = PaiGowPokerVariant;

namespace {

struct Round {
  const char* what;
  Variant variant;
  const char *user, *dealer;  // the player's hands as set: the front, then the back
  int credit;                 // for an ante of 50, with wagers of 10 on each hand in Hi-Lo
  const char* extra = "";
};

PaigowAi SetByHouse(const Ids& cards) {
  return PaigowAi(PaiGowAiType::Canterbury, {cards[0], cards[1]}, Ids(cards.begin() + 2, cards.end()));
}

PaiGowResult Settle(const Round& round, PaiGowStakes stakes) {
  const Ids user = Cards(round.user), extra = Cards(round.extra);
  PaiGowDeal deal{.user = user, .dealer = Cards(round.dealer)};
  if (!extra.empty()) {
    deal.userNoPushCard = extra[0];
    deal.dealerNoPushCard = extra[1];
  }
  stakes.variant = round.variant;
  return PaiGowRules::Settle(deal, stakes, SetByHouse(deal.dealer), {user[0], user[1]},
                             Ids(user.begin() + 2, user.end()));
}

}  // namespace

TEST(PaiGowRules, Ante) {
  const char *kKings = "Ks Kh 8s 8h 8d 3c Jd", *kQueens = "Qs Qd 5h 5c 2s Jc 9d", *kAces = "As Ac Ah 9s 9c 4d 2h";
  const char* kLowKings = "Ac Qs Ks Kd 6h 4d 2s";
  const char *kFoul = "8s 8h Ks Jh 7d 3c 2d", *kAceHigh = "As Qd 9h 7c 5s 3d 2h", *kNineHigh = "9s 8d 7h 5c 4s 3d 2h";
  const Round kRounds[] = {
      {"both hands won", Variant::Standard, kKings, kQueens, 50 + 48},
      {"both lost", Variant::Standard, "Qs Jh 8s 8h 7d 3c 2d", kAces, 0},
      {"one of them won", Variant::Standard, kLowKings, kQueens, 50},
      {"a tie is the dealer's", Variant::Standard, "As Kh 7s 7h 8d 3c 2d", "Ad Kc 7d 7c 8s 3h 2h", 0},
      {"a foul loses", Variant::Standard, kFoul, kQueens, 0},
      {"without commission", Variant::NoPush, kKings, kQueens, 100, "2s 3s"},
      {"the higher extra card", Variant::NoPush, kLowKings, kQueens, 100, "Jo Kh"},
      {"equal extra cards are the dealer's", Variant::NoPush, kLowKings, kQueens, 0, "Kh Ks"},
      {"the dealer's ace high", Variant::FaceUp, kKings, kAceHigh, 50},
      {"returns even a foul", Variant::FaceUp, kFoul, kAceHigh, 50},
      {"the dealer's nine high", Variant::ComissionFree, kKings, kNineHigh, 50},
      {"which is no push elsewhere", Variant::FaceUp, kKings, kNineHigh, 100},
      {"nor is ace high", Variant::Standard, kKings, kAceHigh, 98},
      {"Hi-Lo, both won", Variant::HiLo, kKings, kQueens, 98 + 20 + 20},
      {"Hi-Lo, one won", Variant::HiLo, kLowKings, kQueens, 50 + 20},
      {"Hi-Lo, a foul", Variant::HiLo, kFoul, kQueens, 0},
  };
  for (const Round& round : kRounds) {
    const int wager = round.variant == Variant::HiLo ? 10 : 0;
    EXPECT_EQ(Settle(round, {.ante = 50, .lowHand = wager, .highHand = wager}).Credit(), round.credit) << round.what;
  }
}

TEST(PaiGowRules, TheCommissionIsRoundedToTheEvenUnit) {
  const Round won{"", Variant::Standard, "Ks Kh 8s 8h 8d 3c Jd", "Qs Qd 5h 5c 2s Jc 9d", 0};
  const struct {
    int ante, commission, win;
  } kWins[] = {{10, 5, 10}, {30, 5, 28}, {50, 5, 48}, {100, 5, 95}, {100, 0, 100}};
  for (const auto& [ante, commission, win] : kWins) {
    EXPECT_EQ(Settle(won, {.commission = commission, .ante = ante}).ante.win, win) << ante;
  }
}

TEST(PaiGowRules, TheWheelIsHighWhereThePlayerWantsThat) {
  Round wheel{"", Variant::FaceUp, "Ks Qh As 2h 3d 4c 5d", "9s 10d 5h 6c 7s 8c 9d", 0};
  using enum CardHandCompareResult;
  EXPECT_EQ(Settle(wheel, {.isWheelSecondHighest = true, .ante = 50}).high, Win);
  EXPECT_EQ(Settle(wheel, {.isWheelSecondHighest = false, .ante = 50}).high, Lose);
  wheel.variant = Variant::Standard;
  EXPECT_EQ(Settle(wheel, {.isWheelSecondHighest = true, .ante = 50}).high, Lose);
  Round joker{"", Variant::FaceUp, "Ks Qh Jo 2h 3d 4c 5d", "9s 10d 5h 6c 7s 8c 9d", 0};
  EXPECT_EQ(Settle(joker, {.isWheelSecondHighest = true, .ante = 50}).high, Win) << "the joker is the ace";
}

TEST(PaigowSideBets, PayByTheSevenCards) {
  struct Pays {
    const char* cards;
    int emperor, lucky8s, insurance, jokolo, fortune;
  };
  for (const Pays& hand : std::initializer_list<Pays>{
           {"As Ah Ad Ac Jo 2s 3h", 500, 400, 0, 5, 250},
           {"3h 4h 5h 6h 7h 8h 9h", 5000, 8888, 0, 10, 2500},
           {"Ah 2h 3h 4h 5h 6h Jo", 1000, 1000, 0, 30, 750},
           {"3h 4h 5h 7h 8h 9h Jo", 1000, 1000, 0, 30, 750},
           {"10h Jh Qh Kh Ah Ks Qs", 150, 150, 0, 0, 1000},
           {"10h Jh Qh Kh Ah Ks Qd", 150, 150, 0, 0, 125},
           {"5h 6h 7h 8h 9h Ks 2s", 50, 50, 0, 0, 50},
           {"8s 8h 8d 8c Jo 2s 3h", 25, 888, 0, 5, 25},
           {"8s 8h 8d 8c Ks 2s 3h", 25, 400, 0, 0, 25},
           {"9s 9h 9d 9c Ks 2s 3h", 25, 25, 0, 0, 25},
           {"9s 9h 9d 4c 4s 2s 3h", 5, 4, 0, 0, 5},
           {"2h 5h 7h 9h Kh 3s 4s", 4, 5, 0, 0, 4},
           {"9s 9h 9d 4c Ks 2s 7h", 3, 1, 0, 0, 3},
           {"5s 6h 7d 8c 9s Kh 2d", 2, 0, 0, 0, 2},
           {"Ks Kh 7d 7c 9s Qh 2d", 0, 0, 0, 0, 0},
           {"2s 3h 4d 5c 7s 8h 9d", 40, 0, 100, 0, 0},
           {"2s 3h 4d 5c 7s 8h 10d", 5, 0, 25, 0, 0},
           {"2s 3h 4d 5c 7s 8h Jd", 2, 0, 15, 0, 0},
           {"2s 3h 4d 5c 7s 8h Qd", 0, 0, 7, 0, 0},
           {"2s 3h 4d 5c 7s 8h Kd", 0, 0, 5, 0, 0},
           {"2s 4h 6d 8c 10s Jh Ad", 0, 0, 3, 0, 0},
           {"2s 4s 6c 8c 10s Jc Jo", 0, 0, 3, 30, 0},
           {"2s 4s 6d 8d 10h Jh Ah", 0, 0, 3, 0, 0},
           // The best hand counts, though three of a kind beside it would pay more.
           {"5s 6h 7d 8c 9s 9h 9d", 2, 0, 0, 0, 2},
           // Only the joker makes this straight.
           {"2s 3h 5d 7c 8s 9h Jo", 2, 0, 0, 5, 2},
       }) {
    SCOPED_TRACE(hand.cards);
    const Ids cards = Cards(hand.cards);
    EXPECT_EQ(PaigowSideBets::EmperorChallenge(cards, 10).WinMoney, hand.emperor * 10);
    EXPECT_EQ(PaigowSideBets::Lucky8s(cards, 10).WinMoney, hand.lucky8s * 10);
    EXPECT_EQ(PaigowSideBets::Insurrance(cards, 10).WinMoney, hand.insurance * 10);
    EXPECT_EQ(PaigowSideBets::Jokolo(cards, 10).WinMoney, hand.jokolo * 10);
    EXPECT_EQ(PaigowSideBets::Fortune(cards, 10, PaigowSideBets::kDefaultFortune).WinMoney, hand.fortune * 10);
  }
}

TEST(PaigowSideBets, PushAceHigh) {
  const char *kAceHigh = "As Qd 9h 7c 5s 3d 2h", *kJoker = "Jo Qd 9h 7c 5s 3d 2h", *kPair = "Ks Kd 9c 7s 5d 3h 2c";
  const auto pay = [](const char* user, const char* dealer) {
    return PaigowSideBets::PushAceHigh(Cards(user), Cards(dealer), 10).Payout;
  };
  EXPECT_EQ(pay("Ad Jd 9c 7s 5d 3h 2c", kAceHigh), 40);
  EXPECT_EQ(pay("Ad Jd 9c 7s 5d 3h 2c", kJoker), 40);
  EXPECT_EQ(pay(kPair, kJoker), 15);
  EXPECT_EQ(pay(kPair, kAceHigh), 5);
  EXPECT_EQ(pay(kAceHigh, kPair), 0);
}
