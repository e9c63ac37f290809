// What a round of Three Card Poker is worth, variant by variant.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/dealer/three_card/ThreeCardPokerRules.h"

using namespace dealer;

using enum ThreeCardPokerVariant;

namespace {

// "player, dealer", three cards each; in hold'em two each and then the board.
ThreeCardPokerDeal Deal(const std::string& cards, bool isHoldem = false) {
  const std::vector<int> ids = Cards(cards);
  const long hand = isHoldem ? 2 : 3;
  return {{ids.begin(), ids.begin() + hand},
          {ids.begin() + hand, ids.begin() + 2 * hand},
          {ids.begin() + 2 * hand, ids.end()}};
}

}  // namespace

TEST(ThreeCardPokerRules, Showdown) {
  struct Case {
    const char* what;
    ThreeCardPokerVariant variant;
    const char* cards;
    int playCount;
    int ante, play, blind;  // won or lost with an ante of 10
    int credit;
  };
  const char *kQueenWins = "Ks 9h 4c  Qs 8h 2d", *kQueenLoses = "Qs 8h 2d  Ks 9h 4c",
             *kQueenTies = "Qs 8h 2d  Qh 8c 2s";
  const char *kJackWins = "Ks 9h 4c  Js 8h 2d", *kJackLoses = "10s 9h 4c  Js 8h 2d", *kJackTies = "Js 8d 2h  Jh 8h 2d";
  const Case cases[] = {
      {"won", Standard, kQueenWins, 1, 10, 10, 0, 40},
      {"lost", Standard, kQueenLoses, 1, -10, -10, 0, 0},
      {"tied", Standard, kQueenTies, 1, 0, 0, 0, 20},
      {"folded", Standard, kQueenWins, 0, -10, 0, 0, 0},
      {"a jack doesn't qualify, won", Standard, kJackWins, 1, 10, 0, 0, 30},
      {"a jack doesn't qualify, lost", Standard, kJackLoses, 1, 10, 0, 0, 30},
      {"Face Up, won", FaceUp, kQueenWins, 1, 10, 10, 0, 40},
      {"Face Up against a jack, won", FaceUp, kJackWins, 1, 10, 0, 0, 30},
      {"Face Up against a jack, lost", FaceUp, kJackLoses, 1, 0, 0, 0, 20},
      {"Ultimate, a king returns the blind", Ultimate, kQueenWins, 1, 10, 10, 0, 50},
      {"Ultimate, lost", Ultimate, kQueenLoses, 1, -10, -10, -10, 0},
      {"Ultimate, a tie loses the blind", Ultimate, kQueenTies, 1, 0, 0, -10, 20},
      {"Ultimate, folded", Ultimate, kQueenWins, 0, -10, 0, -10, 0},
      {"Ultimate against a jack, lost", Ultimate, kJackLoses, 1, 0, -10, -10, 10},
      {"Ultimate against a jack, tied", Ultimate, kJackTies, 1, 0, 0, -10, 20},
      {"Ultimate, three antes on a flush", Ultimate, "Ks 9s 4s  Js 8h 2d", 3, 0, 30, 10, 90},
      {"Ultimate, a straight", Ultimate, "Ks Qs Jh  Qd 8h 2d", 3, 10, 30, 20, 110},
      {"Ultimate, three of a kind", Ultimate, "Ks Kd Kh  Qd 8h 2d", 3, 10, 30, 100, 190},
      {"Ultimate, a straight flush", Ultimate, "Ks Qs Js  Qd 8h 2d", 3, 10, 30, 200, 290},
      {"Ultimate, ace, king, queen", Ultimate, "Ks Qs As  Qd 8h 2d", 3, 10, 30, 1000, 1090},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.what);
    const auto result =
        ThreeCardPokerRules::Showdown(Deal(round.cards), {.variant = round.variant, .ante = 10}, round.playCount);
    EXPECT_EQ(result.ante.win, round.ante);
    EXPECT_EQ(result.play.win, round.play);
    EXPECT_EQ(result.blind.win, round.blind);
    EXPECT_EQ(result.Credit(), round.credit);
  }
}

TEST(ThreeCardPokerRules, HoldemShowdown) {
  struct Case {
    const char* what;
    const char* cards;
    int playCount, ante, play, credit;
  };
  const Case cases[] = {
      {"fours qualify", "9s 9h  4c 4d  2s Kh 7c", 2, 10, 20, 60},
      {"threes don't", "9s 9h  3c 3d  2s Kh 7c", 2, 0, 20, 50},
      {"checked", "9s 9h  4c 4d  2s Kh 7c", 1, 10, 10, 40},
      {"lost, though the dealer has threes", "Qs 9h  3c 3d  2s Kh 7c", 2, -10, -20, 0},
      {"the board plays for both", "2s 3h  2c 3d  As Ah Ac", 2, 0, 0, 30},
      {"folded", "9s 9h  4c 4d  2s Kh 7c", 0, -10, 0, 0},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.what);
    const auto result =
        ThreeCardPokerRules::Showdown(Deal(round.cards, true), {.variant = Holdem3Card, .ante = 10}, round.playCount);
    EXPECT_EQ(result.ante.win, round.ante);
    EXPECT_EQ(result.play.win, round.play);
    EXPECT_EQ(result.Credit(), round.credit);
  }
}

TEST(ThreeCardPokerRules, AnteBonus) {
  const std::pair<const char*, int> cases[] = {{"2s 3s 4s 2d 3d 4d", 50}, {"As Ks Qs 2d 3d 4d", 50},
                                               {"7s 7h 7d 2d 3d 4d", 40}, {"As 2h 3d 2d 3c 4d", 10},
                                               {"As 9s 3s 2d 3d 4d", 0},  {"As Ah 3s 2d 3d 4d", 0}};
  for (const auto& [cards, bonus] : cases) {
    const CardHand hand = ThreeCardPokerRules::UserHand(Deal(cards));
    EXPECT_EQ(ThreeCardPokerRules::AnteBonus(hand, {.ante = 10}), bonus) << cards;
    EXPECT_EQ(ThreeCardPokerRules::AnteBonus(hand, {.variant = Ultimate, .ante = 10}), 0) << cards;
  }
}

TEST(ThreeCardPokerRules, WhatTheDealTakes) {
  const std::pair<int, int> fees[] = {{50, 0}, {150, 2}, {250, 2}, {1000, 10}};
  for (const auto& [ante, fee] : fees) {
    EXPECT_EQ((ThreeCardPokerStakes{.variant = FaceUp, .ante = ante}.Total()), ante + fee);
    EXPECT_EQ((ThreeCardPokerStakes{.variant = Ultimate, .ante = ante}.Total()), 2 * ante);
    EXPECT_EQ((ThreeCardPokerStakes{.ante = ante, .pairPlus = 5, .sixCard = 2}.Total()), ante + 7);
  }
}

TEST(ThreeCardPokerRules, ThreeAntesNeedAPair) {
  const auto allowed = [](const char* cards, ThreeCardPokerVariant variant) {
    return ThreeCardPokerRules::AllowedPlay(ThreeCardPokerRules::UserHand(Deal(cards)), variant);
  };
  EXPECT_EQ(allowed("2s 2h 3d 2d 3c 4d", Ultimate), 3);
  EXPECT_EQ(allowed("As Kh Jd 2d 3c 4d", Ultimate), 1);
  EXPECT_EQ(allowed("As Ah Ad 2d 3c 4d", Standard), 1);
}

TEST(ThreeCardPokerRules, PairSuited) {
  const std::pair<const char*, int> cases[] = {{"As Ks", 30}, {"Ks Kh", 10}, {"As Ah", 20}, {"7s 7h", 4},
                                               {"9d 4d", 1},  {"As Qs", 1},  {"Ks 7h", 0},  {"As Kh", 0}};
  for (const auto& [cards, payout] : cases) {
    const auto result = ThreeCardPokerRules::PairSuited({Cards(cards), {}, {}}, 5);
    EXPECT_EQ(result.Payout, payout) << cards;
    EXPECT_EQ(result.Credit(), payout ? 5 + 5 * payout : 0) << cards;
  }
  EXPECT_EQ(ThreeCardPokerRules::PairSuited({Cards("As Ks"), {}, {}}, 0).Payout, 0) << "no bet was made";
}

TEST(ThreeCardPokerRules, StraightUp) {
  const std::pair<const char*, int> cases[] = {
      {"Ah Kh 2c 2d  Qh 7s 7c", 100}, {"Ah Kh 2c 2d  Qh Qs Qc", 100}, {"Ah Kh 2c 2d  Qh 7s 8c", 40},
      {"4h 7s 2c 2d  2h 3h 7c", 10},  {"7h 7s 2c 2d  7d 3h Qc", 9},   {"7h 8s 2c 2d  9d 3h Qc", 1},
      {"7h 2h 2c 2d  9h 3h Jh", 0},
  };
  for (const auto& [cards, payout] : cases)
    EXPECT_EQ(ThreeCardPokerRules::StraightUp(Deal(cards, true), 5).Credit(), payout ? 5 + 5 * payout : 0) << cards;
}

TEST(ThreeCardPokerRules, JackpotHand) {
  EXPECT_EQ(ThreeCardPokerRules::JackpotHand(Deal("As Ks Qs  Js 10s 2d")), PokerJackpotType::RoyalFlush);
  EXPECT_EQ(ThreeCardPokerRules::JackpotHand(Deal("As Ks Qs  Js 2d 10s")), PokerJackpotType::None)
      << "the dealer's third card doesn't count";
  EXPECT_EQ(ThreeCardPokerRules::JackpotHand(Deal("As Ks 2d 3d  Qs Js 10s", true)), PokerJackpotType::RoyalFlush);
}
