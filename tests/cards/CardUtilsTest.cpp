#include <gtest/gtest.h>

#include "Cards.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"
#include "cards/HighCardFlushHandRanker.h"
#include "engine/base/Random.h"
#include "values/Lists.h"

using Ids = std::vector<int>;

static std::vector<Ids> Lists(std::initializer_list<const char*> texts) {
  std::vector<Ids> lists;
  for (const char* text : texts) lists.push_back(Cards(text));
  return lists;
}

TEST(CardUtils, ReadsIds) {
  EXPECT_EQ(CardUtils::GetCardRankNumber(0, true, false), 14);
  EXPECT_EQ(CardUtils::GetCardRankNumber(0, false, false), 1);
  EXPECT_EQ(CardUtils::GetCardRankNumber(51, true, false), 13);
  EXPECT_EQ(CardUtils::GetCardRankNumber(52, true, false), 0);
  EXPECT_EQ(CardUtils::GetCardRankNumber(52, false, true), 14);
  EXPECT_EQ(CardUtils::GetCardRankNumber(999, true, true), 0);
  EXPECT_EQ(CardUtils::GetCardSuit(999), CardSuit::Hearts);
  EXPECT_EQ(CardUtils::GetCardSuit(-1), CardSuit::Spades);
  EXPECT_EQ(CardUtils::GetCardRankValue(51), 10);
  EXPECT_EQ(CardUtils::GetCardRankValue(52), 0);
  EXPECT_EQ(CardUtils::GetCardRankNameAndSuit(52), "Joker_Spades");
  EXPECT_EQ(CardUtils::GetSuitAndRankString(37), "10Club");
  const std::pair<int, const char*> kNames[] = {{0, "Ace"},  {1, ""},       {10, "10"},    {11, "Jack"},
                                                {14, "Ace"}, {52, "Joker"}, {105, "Pair"}, {914, "Royal Flush"},
                                                {1900, ""},  {-5, ""}};
  for (const auto& [rank, name] : kNames) EXPECT_EQ(CardUtils::GetCardNameFromRank(rank), name) << rank;
}

TEST(CardUtils, MakesLists) {
  EXPECT_EQ(CardUtils::GetListCardIdFromName(
                {{14, CardSuit::Hearts}, {2, CardSuit::Clubs}, {13, CardSuit::Hearts}, {52, CardSuit::Clubs}}),
            (Ids{3, 5, 51, 52}));
  const Ids shoe = CardUtils::GenerateRandomDeck(6);
  EXPECT_EQ(shoe.size(), 312u);
  EXPECT_EQ(shoe[104], 0);
  EXPECT_EQ(CardUtils::GenerateListCard(2).size(), 102u);
  EXPECT_TRUE(CardUtils::GenerateRandomDeck(0).empty());
}

TEST(CardUtils, CountsARankHeldTwiceAsAPair) {
  EXPECT_FALSE(CardUtils::HasPair(Cards("Ks Kh Kd")));
  EXPECT_TRUE(CardUtils::HasPair(Cards("Ks Kh Kd 5s 5h")));
  EXPECT_EQ(CardUtils::CountThreeOfKind(Cards("Ks Kh Kd 5s 5h 5d 2c")), 2);
  EXPECT_EQ(CardUtils::FindListPair(Cards("Ks 5h Kd 5s 5d"), false), Lists({"Ks Kd"}));
  EXPECT_EQ(CardUtils::FindListPair(Cards("Ks 5h Kd 5s"), true), Lists({"5h 5s", "Kd Ks"}));
}

TEST(CardUtils, AnswersWithItsOwnValuesWhenThereIsNothing) {
  EXPECT_EQ(CardUtils::GetFirstCardWithRank(Cards("As 2s"), 12), 12);
  EXPECT_EQ(CardUtils::GetLowestCardRank({}), 99);
  EXPECT_EQ(CardUtils::GetMinRank({}), 1999);
  EXPECT_EQ(CardUtils::GetMaxRank({}), 0);
  Ids deck = Cards("4s 9h");
  EXPECT_EQ(CardUtils::GetCardRankFromList(deck, 12), 12);
  EXPECT_EQ(deck, Cards("9h"));
  EXPECT_TRUE(CardUtils::IsCardRankInRange(13, 10, 36));
  EXPECT_FALSE(CardUtils::IsCardRankInRange(13, 10, 0));
}

TEST(CardUtils, FindsTheHighestCards) {
  EXPECT_EQ(CardUtils::FindFirstNCardHighestByRank(Cards("Ks 2h Ad 5s"), 2), Cards("Ks Ad"));
  EXPECT_EQ(CardUtils::FindFirstNCardHighestByRank(Cards("Ks 2h Ad"), 5), Cards("Ks 2h Ad"));
  EXPECT_EQ(CardUtils::FindLastNCardHighestByRank(Cards("Ks 2h Ad 5s"), 2), Cards("2h 5s"));
  const Ids pair = Cards("As Kh 5d 5c 2s");
  EXPECT_EQ(CardUtils::FindFirstNCardHighest(pair, 3), Cards("5c 5d As"));
  EXPECT_EQ(CardUtils::GetCardRankNumber(CardUtils::FindHighestCardId(pair), true, false), 5);
  EXPECT_EQ(CardUtils::FindSecondHighestCardId(pair), 0);
  EXPECT_EQ(CardUtils::FindFirstNCardHighest(Cards("9s 9h 9d 4c 4s Ah 2d"), 3), Cards("9s 9h 9d"));
}

TEST(CardUtils, TakesCardsOut) {
  Ids cards = Cards("Ks 5h Ks 5s 2d"), taken = Cards("Ks 2d");
  CardUtils::RemoveCards(cards, taken);
  EXPECT_EQ(cards, Cards("5h Ks 5s"));
  EXPECT_TRUE(taken.empty());
  CardUtils::RemoveCardWithRank(cards, 5, 1);
  EXPECT_EQ(cards, Cards("Ks 5s"));
}

// ---- Runs

TEST(CardUtils, FindsRuns) {
  const Ids low = Cards("As 2h 3d 4s 5c 6h");
  EXPECT_EQ(CardUtils::FindListStraight(low, true, false), Lists({"2h 3d 4s 5c 6h"}));
  EXPECT_EQ(CardUtils::FindListStraight(low, false, false), Lists({"As 2h 3d 4s 5c 6h"}));
  EXPECT_EQ(CardUtils::FindListStraight(low, false), Lists({"As 2h 3d 4s 5c 6h"}));
  EXPECT_EQ(CardUtils::FindListStraight(Cards("5s 6s 6h 7d"), false), Lists({"5s 6s 7d"}));
  EXPECT_EQ(CardUtils::FindListStraight(Cards("5s 5h 6h"), false), Lists({"5h 6h"}));
  EXPECT_EQ(CardUtils::FindListStraight(Cards("3s 4s 3c 4c 9d 10d Jo"), true), Lists({"3c 4c", "9d 10d", "3s 4s"}));
  EXPECT_EQ(CardUtils::FindListStraight(Cards("2s 3h 7d 9c 10d"), false), Lists({"2s 3h", "9c 10d"}));
}

TEST(CardUtils, FindsTheHighestRun) {
  const std::pair<const char*, const char*> kLists[] = {{"As 2h 3d 4s 5c 9h Kd", "As 2h 3d 4s 5c"},
                                                        {"As 2h 3d 4s 5c 7h 8d 9c 10s Jh", "As 2h 3d 4s 5c"},
                                                        {"As 2h 3d 4s 5c 10s Jh Qd Ks", "10s Jh Qd Ks As"},
                                                        {"2s 5h 9d", ""}};
  for (const auto& [cards, run] : kLists)
    EXPECT_EQ(CardUtils::FindListHighestStraight(Cards(cards), false), Cards(run));
}

TEST(CardUtils, FindsRunsWithAGap) {
  const auto find = [](const char* cards) { return CardUtils::FindListPossibleStraight(Cards(cards), 1, true, false); };
  EXPECT_EQ(find("5s 7h 8d 9s"), Lists({"5s 7h 8d 9s"}));
  EXPECT_EQ(find("5s 7h 7d 8s"), Lists({"5s 7h", "7d 8s"}));
  EXPECT_EQ(find("As 2h 3d 9s"), Lists({"As 2h 3d", "2h 3d"}));
}

TEST(CardUtils, KnowsAStraight) {
  for (const char* straight : {"4s 6h 5d", "As 2h 3d", "Qs Kh Ad"}) {
    Ids cards = Cards(straight);
    EXPECT_TRUE(CardUtils::CheckIsStraight(cards)) << straight;
  }
  for (const char* none : {"5s 5h 6d", "7s 7h 7d", "Ks Ah 2d"}) {
    Ids cards = Cards(none);
    EXPECT_FALSE(CardUtils::CheckIsStraight(cards)) << none;
  }
  Ids cards = Cards("Ks Ah Qd");
  CardUtils::CheckIsStraight(cards);
  EXPECT_EQ(cards, Cards("Ah Qd Ks")) << "left sorted with the ace low";
}

TEST(CardUtils, FindsGaps) {
  Ids cards = Cards("7s 3h");
  EXPECT_EQ(CardUtils::FindStraightGap(cards, true, false), 3);
  EXPECT_EQ(cards, Cards("3h 7s"));
  EXPECT_EQ(Ids{CardUtils::FindGapItem(Cards("9s 5h 3d"))}, Cards("3d"));
  EXPECT_EQ(Ids{CardUtils::FindGapItem(Cards("As 3h 8d"))}, Cards("As"));
  EXPECT_EQ(CardUtils::FindGapItem(Cards("2s 3h 4d")), 5);
  EXPECT_EQ(Ids{CardUtils::FindGapItem(Cards("As 3h Ah 8d"))}, Cards("As")) << "sorted twice";
}

TEST(CardUtils, FindsTheHighestFlush) {
  EXPECT_EQ(CardUtils::FindListHighestFlush(Cards("Kh 4h 2h As 3s 2s")), Cards("As 3s 2s"));
  EXPECT_EQ(CardUtils::FindListHighestFlush(Cards("Ks 3s 2s Kh 4h 2h")), Cards("Kh 4h 2h"));
}

// ---- Cards that would make a better hand

TEST(CardUtils, FindsTheCardsThatMakeABetterHand) {
  const Ids shoe = Cards("Kh 5c 2c 9h 7d 7c Ah");
  EXPECT_EQ(CardUtils::GetListHigherFlush(Cards("3c 4c 8c Jc Kh"), shoe),
            (CardUtils::FlushOuts{{PokerHandType::FlushClub, Cards("5c 2c 7c")}}));
  EXPECT_FALSE(CardUtils::GetListHigherFlush(Cards("3c 4c 8c"), shoe));
  EXPECT_EQ(CardUtils::GetListHigherFullHouse(Cards("Ks Kd 5s 5d 9s"), shoe),
            (RankMap<Ids>{{13, Cards("Kh")}, {5, Cards("5c")}}));
  EXPECT_FALSE(CardUtils::GetListHigherFullHouse(Cards("Js Jd 5s 2d 9s"), shoe));
  EXPECT_EQ(CardUtils::GetListHigherFullHouse(Cards("Js Kd 5s 2d 9s"), shoe), RankMap<Ids>{});
  EXPECT_EQ(CardUtils::GetListHigherFourOfKind(Cards("7s 9s 7h 9d 7d 9c"), shoe), Cards("7d 7c"));
}

TEST(CardUtils, DealsAHandOfAChosenType) {
  Random::Game().Seed(3);
  for (int type = 0; type <= static_cast<int>(PokerHandType::Highcard); ++type) {
    const PokerHandType wanted = static_cast<PokerHandType>(type);
    // Shuffled, for a straight takes the first card of each rank.
    Ids ordered = CardUtils::GenerateRandomDeck(1), deck = Utility::ShuffleList(ordered);
    const Ids hand = CardUtils::GetRandomHand(deck, wanted, 7, 1, PokerHandType::None);
    EXPECT_EQ(hand.size(), 7u);
    EXPECT_EQ(CardHandRanker::FindHandTypeFromHand(CardHandRanker::CalculateHandRankFromListCardID(hand)), wanted);
    if (wanted == PokerHandType::FullHouse) {
      EXPECT_EQ(deck.size(), 45u);
    }
  }
  Ids deck = CardUtils::GenerateRandomDeck(1);
  const Ids better = CardUtils::GetRandomHand(deck, PokerHandType::None, 7, 1, PokerHandType::OnePair);
  EXPECT_GE(CardHandRanker::CalculateHandRankFromListCardID(better).HandRank, 300);
}

// ---- Hands ranked by their longest flush

TEST(HighCardFlushHandRanker, FindsTheHighestFlush) {
  struct {
    const char* cards;
    int color;
    const char* flush;
  } kHands[] = {{"2h 5h 9h Kh As 3s 4s", 0, "2h 5h 9h Kh"},
                {"2h 5h 9h Kh As 3s 4s", 2, "As 3s 4s"},
                {"Ac 9c 4c Ad 10d 2d", 0, "Ad 10d 2d"},
                {"Ac 9c 4c Ad 9d 4d", 0, "Ac 9c 4c"},
                {"As 9c", 1, ""}};
  for (const auto& [cards, color, flush] : kHands) {
    const HighCardFlushCardHand hand =
        HighCardFlushHandRanker::CalculateHandRank(HighCardFlushCardHand(Cards(cards), true), color);
    EXPECT_EQ(CardUtils::GetListCardIdFromCard(hand.HighestFlush), Cards(flush)) << cards;
  }
}

TEST(HighCardFlushHandRanker, ComparingUsesTheListsUp) {
  Ids first = Cards("9s Ks 4s"), second = Cards("Kh 8h 7h");
  EXPECT_EQ(HighCardFlushHandRanker::CompareHand(first, second), CardHandCompareResult::Win);
  EXPECT_EQ(first, Cards("9s 4s"));
  EXPECT_EQ(second, Cards("8h 7h"));
  Ids longer = Cards("2s 3s 4s");
  EXPECT_EQ(HighCardFlushHandRanker::CompareHand(longer, first), CardHandCompareResult::Win);
}

TEST(HighCardFlushHandRanker, FindsTheLongestRun) {
  struct {
    const char* cards;
    bool isMultiDeck;
    const char* run;
  } kLists[] = {{"As Kh Qd 3s 2c", false, "3s 2c As"},
                {"As Kh Qd Js 2c", false, "As Kh Qd Js"},
                {"9s 9h 8d 7s", true, "9h 8d 7s"},
                {"9s 9h 8d 7s", false, "9h 8d 7s"},
                {"9s 8h 8d 7s", true, "9s 8h 7s"},
                {"9s 8h 8d 7s", false, "9s 8h"},
                {"9s 8h", false, ""},
                {"5s 2h 9d", false, ""}};
  for (const auto& [cards, isMultiDeck, run] : kLists)
    EXPECT_EQ(HighCardFlushHandRanker::FindHighestStraight(Cards(cards), isMultiDeck), Cards(run)) << cards;
  EXPECT_EQ(HighCardFlushHandRanker::CalculateStraightFlushHand(Cards("3c 4c 5c 9s 8s 7s")), Cards("9s 8s 7s"));
}
