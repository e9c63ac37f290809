#include <gtest/gtest.h>

#include "Cards.h"
#include "cards/CardHandComparer.h"
#include "cards/CardHandRanker.h"
#include "cards/CrazyFourPokerHandRanker.h"
#include "cards/HandText.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "engine/base/Random.h"

using enum CardHandCompareResult;

static CardHand Five(const char* cards) {
  return CardHandRanker::CalculateHandRank(CardHand(Cards(cards)));
}
static CardHand Four(const char* cards) {
  return CrazyFourPokerHandRanker::CalculateHandRank4Card(CardHand(Cards(cards)));
}
static CardHand Three(const char* cards, bool isAceAlwaysLow = false) {
  return ThreeCardPokerHandRanker::CalculateHandRank(CardHand(Cards(cards)), isAceAlwaysLow);
}

// ---- Cards and hands

TEST(Card, TellsItsSuitAndRank) {
  const Card ace(0), joker(52), empty(Card::NULL_CARD_ID);
  EXPECT_EQ(std::pair(ace.Rank(), ace.RankNumber()), std::pair(0, 14));
  EXPECT_EQ(std::pair(joker.Rank(), joker.RankNumber()), std::pair(13, 0));
  EXPECT_EQ(std::pair(empty.Suit(), empty.RankNumber()), std::pair(CardSuit::Null, 0));
  EXPECT_GE(empty.Rank(), 19);
  EXPECT_EQ(Card::GetName(0), "0_Ace_Spades");
  EXPECT_EQ(joker.GetRankName(), "none");
}

TEST(Card, EmptyPlacesDontShiftTheDeals) {
  Random::Game().Seed(5);
  const int expected = Random::Game().Range(0, 1000000);
  Random::Game().Seed(5);
  Five("As Ah 5d");
  Card empty(Card::NULL_CARD_ID);
  EXPECT_EQ(Random::Game().Range(0, 1000000), expected);
}

TEST(CardHand, SharesCardsOrCopiesThem) {
  const CardHand hand = Five("As Ks Qs Js 10s");
  EXPECT_EQ(CardHand(hand._listCard)._listCard[0], hand._listCard[0]);
  const CardHand last(hand, 0, 2), middle(hand, 4, 1);
  EXPECT_NE(last._listCard[0], hand._listCard[2]);
  EXPECT_EQ(last.GetListCardID(), Cards("Qs Js 10s"));
  EXPECT_EQ(middle.GetListCardID(), Cards("Ks Qs Js"));
  EXPECT_EQ(middle.HandRank, 900);
  EXPECT_TRUE(hand.IsSameHand(Cards("As Ks")));
  EXPECT_FALSE(hand.IsSameHand(Cards("As As")));
}

// ---- Values

TEST(CardHandRanker, GivesTheValueOfAHand) {
  const std::pair<const char*, int> kHands[] = {{"Ah Kh Qh Jh 10h", 900}, {"Ah 2h 3h 4h 5h", 814},
                                                {"9s 10s Js Qs Ks", 813}, {"2s 3s 4s 5s 6s", 806},
                                                {"Ah 2s 3h 4h 5h", 405},  {"Ah Ks Qh Jh 10h", 414},
                                                {"As Ah 5d", 114},        {"10s Jh Qd Kc Jo", 413},
                                                {"2s 9s 4s Ks Jo", 513},  {"3s 3h 3d Ks Kh", 603},
                                                {"Ks Kh Kd 3s 3h", 613},  {"As Ah Ad Ac Ks", 714},
                                                {"Ks Kh Kd Kc As", 713},  {"As Ah Ks Kh 5d", 214},
                                                {"Ah Ks 9d 7c 5s", 14},   {"As Ah Ad Ac As", 10000},
                                                {"Ks Kh Kd Kc Ks", 713},  {"2s 2s 9s 4s Ks", 513},
                                                {"Qh Ks As 2d 3c", 14},   {"3s 3h 3d 9c 2s", 303},
                                                {"Jo Jo 3d 9c 2s", 100},  {"As", 14},
                                                {"7s 7h", 107},           {"2s 3s 4s", 4}};
  for (const auto& [cards, value] : kHands) {
    const CardHand hand = Five(cards);
    EXPECT_EQ(hand.HandRank, value) << cards;
    EXPECT_EQ(hand.GetListCardID(), Cards(cards)) << "in the order in which they were";
  }
  EXPECT_EQ(CardHandRanker::CalculateHandRankFromListCardID(Cards("As Ks Qs Js 10s 9s 8s 7s")).HandRank, 0);
}

TEST(CardHandRanker, TellsTheTypeOfAValue) {
  const std::tuple<int, PokerHandType, int> kValues[] = {
      {99, PokerHandType::Highcard, 0},         {100, PokerHandType::OnePair, 100},
      {899, PokerHandType::StraightFlush, 800}, {1899, PokerHandType::RoyalFlush, 0},
      {1900, PokerHandType::SuperRoyal, 1900},  {10000, PokerHandType::FiveAce, 0}};
  for (const auto& [value, type, category] : kValues) {
    CardHand hand;
    hand.HandRank = value;
    EXPECT_EQ(CardHandRanker::FindHandTypeFromHand(hand), type) << value;
    EXPECT_EQ(CardHandRank::SimplifiedHandRank(hand), category) << value;
  }
}

TEST(ThreeCardPokerHandRanker, GivesTheValueOfAHand) {
  const std::pair<const char*, int> kHands[] = {
      {"As Ks Qs", 914}, {"Ah 2h 3h", 814}, {"Ks Qs Js", 813}, {"Ah 2c 3d", 505}, {"4h 3c 5d", 505},
      {"Ad Kc Qs", 514}, {"Qs Qh Qd", 712}, {"2s 3s 5s", 405}, {"Ks Kh 5d", 113}, {"2s 4h 7d", 7}};
  for (const auto& [cards, value] : kHands) EXPECT_EQ(Three(cards).HandRank, value) << cards;
  EXPECT_EQ(Three("As Ks Qs", true).HandRank, 414);
  EXPECT_EQ(Three("As Kh Qs", true).HandRank, 14);
  EXPECT_EQ(Three("As 2s 3s", true).HandRank, 814);
}

TEST(CrazyFourPokerHandRanker, GivesTheValueOfAHand) {
  const std::pair<const char*, int> kHands[] = {{"7s 7h 7d 7c", 707},  {"Ah 2h 3h 4h", 614}, {"Ah Kh Qh Jh", 614},
                                                {"Kh Qh Jh 10h", 613}, {"Kh Ks Kd 4h", 513}, {"Ah 9h 3h 4h", 414},
                                                {"Ah 2s 3h 4h", 305},  {"5h 2s 3h 4h", 305}, {"Kh Ks 5h 5d", 213},
                                                {"Qh Qs 7h 3d", 112},  {"Ah Js 8h 4d", 14}};
  for (const auto& [cards, value] : kHands) EXPECT_EQ(Four(cards).HandRank, value) << cards;
}

// ---- Comparing

struct Duel {
  const char* first;
  const char* second;
  CardHandCompareResult result;
};

static CardHandCompareResult Reverse(CardHandCompareResult result) {
  return result == Draw ? Draw : result == Win ? Lose : Win;
}

TEST(CardHandComparer, DecidesByTheOtherCards) {
  const Duel kDuels[] = {{"Ah Kh Qh Jh 10h", "As Ks Qs Js 10s", Draw},
                         {"Ks Kh Ad 7c 4s", "Kd Kc As 7h 3s", Win},
                         {"Ks Kh Ad 7c 4s", "Kd Kc As 7h 4d", Draw},
                         {"As Ah 5d 5c Ks", "Ad Ac 5h 5s Qs", Win},
                         {"As Ah 6d 6c 2s", "Ad Ac 5h 5s Ks", Win},
                         {"3s 3h 3d 9c 2s", "3s 3h 3d 8c 7s", Win},
                         {"Ah 2h 3h 4h 5h", "9s 10s Js Qs Ks", Win},
                         {"As 2h 3h 4h 5h", "6s 2h 3h 4h 5h", Lose},
                         {"As Js 9s 4s 3s", "Ah Jh 9h 4h 2h", Win},
                         {"Ks Kh Kd 3c 3s", "Ks Kh Kd 2c 2s", Win},
                         {"Ks Kh Kd Kc 3s", "Ks Kh Kd Kc 4s", Lose},
                         {"9s 9h Ad Jo 3c", "9d 9c Ah 2s 3h", Lose},
                         {"Ks Kh", "Kd Kc 5s", Lose}};
  for (const Duel& duel : kDuels) {
    CardHand first = Five(duel.first), second = Five(duel.second);
    EXPECT_EQ(CardHandComparer::ComparePokerRank(first, second, false, false), duel.result) << duel.first;
    EXPECT_EQ(CardHandComparer::ComparePokerRank(second, first, false, false), Reverse(duel.result)) << duel.first;
  }
}

TEST(CardHandComparer, CanTakeAceToFiveAsTheSecondHighestStraight) {
  const char *kLow = "As 2h 3h 4h 5h", *kSix = "6s 2h 3h 4h 5h", *kKing = "Ks Qh Jh 10h 9h", *kAce = "As Kh Qh Jh 10h";
  const Duel kDuels[] = {{kLow, kKing, Win}, {kLow, kSix, Win},  {kLow, kAce, Lose},
                         {kLow, kLow, Draw}, {kKing, kSix, Win}, {kAce, kKing, Win}};
  for (const Duel& duel : kDuels) {
    CardHand first = Five(duel.first), second = Five(duel.second);
    EXPECT_EQ(CardHandComparer::ComparePokerRank(first, second, false, true), duel.result) << duel.first << duel.second;
    EXPECT_EQ(CardHandComparer::ComparePokerRank(second, first, false, true), Reverse(duel.result));
  }
  EXPECT_TRUE(CardHandComparer::Is1234SecondHighestStraight(Five(kLow)));
  EXPECT_FALSE(CardHandComparer::Is1234SecondHighestStraight(Five("Ah 2h 3h 4h 5h")));
}

TEST(CardHandComparer, KnowsHandsOfFour) {
  const Duel kDuels[] = {{"Ah 2s 3h 4h", "5h 2s 3h 4h", Win},  {"Ah 2s 3h 4h", "3h 4s 5h 6h", Lose},
                         {"Ah 2h 3h 4h", "Ks Qs Js 10s", Win}, {"Ah 2h 3h 4h", "As Ks Qs Js", Lose},
                         {"Ks Kh 5d 5c", "Kd Kc 9s 9h", Lose}, {"Ks Kh 5d 5c", "Kd Kc 5s 5h", Draw}};
  for (const Duel& duel : kDuels) {
    CardHand first = Four(duel.first), second = Four(duel.second);
    EXPECT_EQ(CardHandComparer::CompareCrazyFourPokerRank(first, second), duel.result) << duel.first << duel.second;
  }
}

TEST(CardHandComparer, SortsEqualHandsButNotPairs) {
  CardHand flush = Five("As 9s Js 4s 3s"), other = Five("Ah 9h Jh 4h 3h"), pair = Five("Ks 9h Kd 4s 3s");
  CardHandComparer::ComparePokerRank(flush, other, false, false);
  EXPECT_EQ(flush.GetListCardID(), Cards("3s 4s 9s Js As"));
  EXPECT_EQ(other.GetListCardID(), Cards("3h 4h 9h Jh Ah"));
  CardHand samePair = pair;
  CardHandComparer::ComparePokerRank(pair, samePair, false, false);
  EXPECT_EQ(pair.GetListCardID(), Cards("Ks 9h Kd 4s 3s"));

  CardHandCompareResult result = Win;
  EXPECT_EQ(&CardHandComparer::GetHigherHand(flush, other, result, false), &flush);
  EXPECT_EQ(result, Draw);
}

// ---- The cards that make a hand

TEST(CardHandRanker, PicksTheCardsThatMakeAHand) {
  struct {
    const char *cards, *ids, *own;  // lowest first; the caller's own cards, the ace first
  } kHands[] = {{"9s As 4d 3c Kh", "As", "As"},
                {"9s As 9d 3c Kh", "9d 9s", "9d 9s"},
                {"As Kh 5d Ac Ks", "Kh Ks Ac As", "As Ac Kh Ks"},
                {"2s 2h 5d 5c 3s", "2s 2h 5c 5d", "2s 2h 5c 5d"},
                {"2s 2h 5d Ac 2d", "2s 2h 2d", "2h 2s 2d"},
                {"2s 2h Ad 2c 2d", "2s 2h 2c 2d", "2h 2s 2c 2d"},
                {"2s 2h 2h 2c 2d", "2s 2h 2h 2c 2d", "2s 2h 2h 2c 2d"},
                {"5s Ah 3d 4c 2d", "2d 3d 4c 5s Ah", "5s Ah 3d 4c 2d"}};
  for (const auto& [text, ids, own] : kHands) {
    const CardHand hand = Five(text);
    EXPECT_EQ(CardHandRanker::GetHighestCards(Cards(text), hand), Cards(ids)) << text;
    const CardList picked = CardHandRanker::GetHighestCards(hand._listCard, hand);
    EXPECT_EQ(CardUtils::GetListCardIdFromCard(picked), Cards(own)) << text;
    for (const CardPtr& card : picked)
      EXPECT_EQ(std::count(hand._listCard.begin(), hand._listCard.end(), card), 1) << "the caller's own card";
  }
  const std::vector<int> seven = Cards("9s 9h Ks 2d 4c 7h Jd");
  EXPECT_EQ(CardHandRanker::GetHighestCards(seven, CardHandRanker::CalculateHandRankFromListCardID(seven)),
            Cards("9h 9s"));
}

TEST(ThreeCardPokerHandRanker, PicksTheCardsThatMakeAHand) {
  const std::pair<const char*, const char*> kHands[] = {
      {"9s As Kd", "As"}, {"9s Kh 9d", "9s 9d"}, {"9s 9h 9d", "9s 9h 9d"}, {"9s 2s Ks", "9s 2s Ks"}};
  for (const auto& [cards, picked] : kHands) {
    const CardHand hand = Three(cards);
    EXPECT_EQ(CardUtils::GetListCardIdFromCard(ThreeCardPokerHandRanker::GetHighestCards(hand._listCard, hand)),
              Cards(picked));
  }
}

// ---- Texts

TEST(HandText, NamesValues) {
  const std::tuple<int, const char*, const char*> kValues[] = {{14, "Ace high", "Ace high"},
                                                               {100, "Pair of Aces", "Pair of Aces"},
                                                               {111, "Pair of Jacks", "Pair of Jacks"},
                                                               {200, "Two pair", "High card"},
                                                               {300, "Three of a kind", "High card"},
                                                               {307, "Three 7s", "High card"},
                                                               {400, "Straight", "Flush"},
                                                               {514, "Flush", "Straight"},
                                                               {613, "Full house", "High card"},
                                                               {700, "Four of a kind", "Three Aces"},
                                                               {713, "Four Kings", "Three Kings"},
                                                               {813, "Straight flush", "Straight flush"},
                                                               {914, "Royal flush", "Mini royal"},
                                                               {1000, "High card", "High card"},
                                                               {1899, "High card", "High card"},
                                                               {1900, "Super royal", "High card"},
                                                               {10000, "Five aces", "High card"}};
  for (const auto& [value, five, three] : kValues) {
    EXPECT_EQ(Utility::GetRankStringFromInt(value, true), five) << value;
    EXPECT_EQ(Utility::GetRankStringFromInt(value, false), three) << value;
  }
}

TEST(HandText, NamesTypes) {
  EXPECT_EQ(Utility::GetHandTypeString(PokerHandType::OnePair, GameType::VIDEO_POKER), "Jacks or better");
  EXPECT_EQ(Utility::GetHandTypeString(PokerHandType::OnePair, GameType::BLACKJACK), "One pair");
  EXPECT_EQ(Utility::GetHandTypeString(PokerHandType::SuperRoyal, GameType::BLACKJACK), "Super royal");
  EXPECT_EQ(Utility::GetHandTypeString(PokerHandType::FiveAce, GameType::BLACKJACK), "High card");
  EXPECT_EQ(Utility::ConvertRankIntToPokerHandType(613), PokerHandType::FullHouse);
  EXPECT_EQ(Utility::ConvertRankIntToPokerHandType(10000), PokerHandType::Highcard);
  EXPECT_EQ(Utility::GetIntFromPokerHandType(PokerHandType::SuperRoyal), 1900);
  EXPECT_EQ(Utility::GetIntFromPokerHandType(PokerHandType::FlushClub), 0);
}
