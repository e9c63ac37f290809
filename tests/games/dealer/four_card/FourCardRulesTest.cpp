// What a round of Crazy Four Poker and Four Card Poker is worth.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/dealer/four_card/FourCardRules.h"
#include "games/dealer/four_card/FourCardSideBets.h"

using namespace dealer;

using enum FourCardGame;

namespace {

FourCardDeal Deal(const char* user, const char* dealer) {
  return {Cards(user), Cards(dealer)};
}

const char *kKingHigh = "Ks 9h 7c 4d 2s", *kQueenHigh = "Qs 9h 7c 4d 2s", *kPairOfNines = "9s 9h 7c 4d 2s";
const char *kTwoPair = "8s 8h 3c 3d Js", *kStraight = "5s 6h 7d 8c Js", *kFlush = "2h 5h 7h 9h Js";
const char *kThree = "6s 6h 6c 4d 2s", *kStraightFlush = "5h 6h 7h 8h Js", *kFour = "Ks Kh Kc Kd 2s";

}  // namespace

TEST(FourCardRules, CrazyFour) {
  struct Case {
    const char* what;
    const char *user, *dealer;
    int playCount, ante, play, superBonus;  // won or lost with an ante of 10
    int credit;
  };
  const Case cases[] = {
      {"won with two pair: the Super Bonus comes back", kTwoPair, kPairOfNines, 1, 10, 10, 0, 50},
      {"lost with two pair", kTwoPair, kFlush, 1, -10, -10, -10, 0},
      {"a tie returns all", "Ks 9d 7d 4c 2h", kKingHigh, 1, 0, 0, 0, 30},
      {"a queen doesn't qualify, however it ends", "Js 9d 7d 4c 2h", kQueenHigh, 1, 0, 10, 0, 40},
      {"a straight is paid though it loses", kStraight, kFlush, 1, -10, -10, 10, 20},
      {"a flush is paid one and a half", kFlush, kThree, 1, -10, -10, 15, 25},
      {"three of a kind", kThree, kPairOfNines, 1, 10, 10, 20, 70},
      {"a straight flush", kStraightFlush, kPairOfNines, 1, 10, 10, 150, 200},
      {"four of a kind, three antes", kFour, kPairOfNines, 3, 10, 30, 300, 390},
      {"four aces", "As Ah Ac Ad 2s", kPairOfNines, 3, 10, 30, 2000, 2090},
      {"a fold gives the Super Bonus away", kThree, kPairOfNines, 0, -10, 0, -10, 0},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.what);
    const auto result =
        FourCardRules::Showdown(Deal(round.user, round.dealer), {.game = CrazyFour, .ante = 10}, round.playCount);
    EXPECT_EQ(result.ante.win, round.ante);
    EXPECT_EQ(result.play.win, round.play);
    EXPECT_EQ(result.superBonus.win, round.superBonus);
    EXPECT_EQ(result.Credit(), round.credit);
  }
}

TEST(FourCardRules, FourCardPoker) {
  struct Case {
    const char* what;
    FourCardGame game;
    const char *user, *dealer;
    int playCount, ante, play;
    FourCardBonus bonus;
    int bonusWin, credit;
  };
  using enum FourCardBonus;
  const char *kDealerPair = "9s 9h 7c 4d 2s Qh", *kDealerQuads = "Ac Ah As Ad 2s Qh";
  const Case cases[] = {
      {"won", FourCard, kTwoPair, kDealerPair, 3, 10, 30, None, 0, 80},
      {"a tie wins", FourCard, "9c 9d 7s 4c Qs", kDealerPair, 1, 10, 10, None, 0, 40},
      {"three of a kind are paid though they lose", FourCard, kThree, kDealerQuads, 1, -10, -10, Bonus, 20, 20},
      {"four of a kind", FourCard, kFour, kDealerPair, 3, 10, 30, Bonus, 250, 330},
      {"folded", FourCard, kFour, kDealerPair, 0, -10, 0, None, 0, 0},
      {"Prime, a strong hand beaten", Prime, kStraightFlush, kDealerQuads, 1, 0, -10, BadBeat, 200, 210},
      {"Prime, a flush isn't strong", Prime, kFlush, kDealerQuads, 1, -10, -10, None, 0, 0},
      {"Prime, won with a strong hand", Prime, kThree, kDealerPair, 1, 10, 10, Copy, 20, 60},
      {"Prime, a tie brings no bonus", Prime, "6c 6d 6h 4s Qs", "6c 6d 6h 4s Qs 2d", 1, 10, 10, None, 0, 40},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.what);
    const auto result =
        FourCardRules::Showdown(Deal(round.user, round.dealer), {.game = round.game, .ante = 10}, round.playCount);
    EXPECT_EQ(result.ante.win, round.ante);
    EXPECT_EQ(result.play.win, round.play);
    EXPECT_EQ(result.bonus, round.bonus);
    EXPECT_EQ(result.bonusWin, round.bonusWin);
    EXPECT_EQ(result.Credit(), round.credit);
  }
}

TEST(FourCardRules, TheDealersSixthCardCounts) {
  EXPECT_EQ(FourCardRules::BestHand(Cards("9s 2h 7c 9d Ks 9h")).HandRank, 509);
  EXPECT_EQ(FourCardRules::BestHand(Cards("9s 2h 7c 9d Ks 3h")).HandRank, 109);
}

TEST(FourCardRules, ThreeAntesNeedAPairOfAces) {
  const auto allowed = [](const char* cards, FourCardGame game) {
    return FourCardRules::AllowedPlay(FourCardRules::BestHand(Cards(cards)), game);
  };
  EXPECT_EQ(allowed("As Ah 3d 5c 7s", CrazyFour), 3);
  EXPECT_EQ(allowed("Ks Kh 3d 5c 7s", CrazyFour), 1);
  EXPECT_EQ(allowed("Ks Jh 3d 5c 7s", FourCard), 3);
}

TEST(FourCardRules, SideBets) {
  struct Case {
    const char* cards;
    int queenUp, aceUp, aceBaby;  // under the default tables
  };
  const Case cases[] = {
      {"As Ah Ac Ad 2s", 50, 50, 500}, {"Ks Kh Kc Kd As", 50, 50, 100}, {"As Ks Qs Js 2d", 30, 40, 50},
      {"Ks Qs Js 10s Ad", 30, 40, 30}, {"As 2s 3s 4s Kd", 30, 40, 30},  {"As Ah Ac 5d 2s", 8, 7, 20},
      {"9s 9h 9c 5d 2s", 8, 7, 10},    {"2s 5s 7s 9s Ad", 4, 5, 5},     {"5s 6h 7d 8c Ad", 3, 4, 4},
      {"As Ah 3d 3c 7s", 2, 3, 2},     {"As Ah 3d 5c 7s", 1, 1, 1},     {"Qs Qh 3d 5c 7s", 1, 1, 0},
      {"Js Jh 3d 5c 7s", 0, 0, 0},     {"As Kh 3d 5c 7s", 0, 0, 0},
  };
  for (const Case& hand : cases) {
    SCOPED_TRACE(hand.cards);
    const std::vector<int> cards = Cards(hand.cards);
    const CardHand best = FourCardRules::BestHand(cards);
    EXPECT_EQ(FourCardSideBets::QueenUp(best, 1, FourCardSideBets::kDefaultQueenUp).Payout, hand.queenUp);
    EXPECT_EQ(FourCardSideBets::AceUp(best, 1, FourCardSideBets::kDefaultAceUp).Payout, hand.aceUp);
    EXPECT_EQ(FourCardSideBets::AceBaby(cards, best, 1, FourCardSideBets::kDefaultAceBaby).Payout, hand.aceBaby);
  }
}

TEST(FourCardRules, PrimeIsForOneColour) {
  EXPECT_EQ(FourCardSideBets::Prime(Cards("2h 5h 9h Kd Qd"), 10).Credit(), 70);
  EXPECT_EQ(FourCardSideBets::Prime(Cards("2s 5c 9c Ks Qs"), 10).Credit(), 70);
  EXPECT_EQ(FourCardSideBets::Prime(Cards("2h 5h 9h Kd Qs"), 10).Credit(), 0);
}
