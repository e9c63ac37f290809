// Every hand there is gives the numbers that mathematics fixes, and the search among seven cards finds the same as
// ranking all of their subsets one by one.
#include <gtest/gtest.h>

#include <map>

#include "Cards.h"
#include "cards/CardHandComparer.h"
#include "cards/CardHandRanker.h"
#include "cards/CrazyFourPokerHandRanker.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "engine/base/Random.h"

using Counts = std::map<int, int>;

// Calls `use` with every choice of `left` cards from `first` on.
template <class Use>
static void ForEachHand(const CardTally& cards, int left, int first, const Use& use) {
  if (left == 0) return use(cards);
  for (int id = first; id <= 52 - left; ++id) {
    CardTally more = cards;
    more.Add(id);
    ForEachHand(more, left - 1, id + 1, use);
  }
}

// How many hands of `size` cards each category has.
template <class Rank>
static Counts CountAll(int size, Rank rank) {
  std::vector<int> counts(1000);
  ForEachHand({}, size, 0, [&](const CardTally& cards) { ++counts.at(static_cast<size_t>(rank(cards))); });
  Counts categories;
  for (int value = 0; value < 1000; ++value)
    if (counts[value]) categories[CardUtils::GetBareRank(value)] += counts[value];
  return categories;
}

TEST(Ranking, AllFiveCardHands) {
  EXPECT_EQ(CountAll(5, CardHandRanker::RankCards), (Counts{{CardHandRank::HIGH_CARD_RANK, 1302540},
                                                            {CardHandRank::ONE_PAIR_RANK, 1098240},
                                                            {CardHandRank::TWO_PAIR_RANK, 123552},
                                                            {CardHandRank::THREE_OF_KIND_RANK, 54912},
                                                            {CardHandRank::STRAIGHT_RANK, 10200},
                                                            {CardHandRank::FLUSH_RANK, 5108},
                                                            {CardHandRank::FULL_HOUSE_RANK, 3744},
                                                            {CardHandRank::FOUR_OF_KIND_RANK, 624},
                                                            {CardHandRank::STRAIGHT_FLUSH_RANK, 36},
                                                            {CardHandRank::ROYAL_FLUSH_RANK, 4}}));
}

TEST(Ranking, AllThreeCardHands) {
  const auto rank = [](bool isAceAlwaysLow) {
    return [=](const CardTally& cards) { return ThreeCardPokerHandRanker::RankCards(cards, isAceAlwaysLow); };
  };
  EXPECT_EQ(CountAll(3, rank(false)), (Counts{{ThreeCardHandRank::HIGH_CARD_RANK, 16440},
                                              {ThreeCardHandRank::ONE_PAIR_RANK, 3744},
                                              {ThreeCardHandRank::FLUSH_RANK, 1096},
                                              {ThreeCardHandRank::STRAIGHT_RANK, 720},
                                              {ThreeCardHandRank::THREE_OF_KIND_RANK, 52},
                                              {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, 44},
                                              {ThreeCardHandRank::ROYAL_FLUSH_RANK, 4}}));
  // Ace, king, queen: 60 straights become high cards, four mini royals flushes.
  EXPECT_EQ(CountAll(3, rank(true)), (Counts{{ThreeCardHandRank::HIGH_CARD_RANK, 16500},
                                             {ThreeCardHandRank::ONE_PAIR_RANK, 3744},
                                             {ThreeCardHandRank::FLUSH_RANK, 1100},
                                             {ThreeCardHandRank::STRAIGHT_RANK, 660},
                                             {ThreeCardHandRank::THREE_OF_KIND_RANK, 52},
                                             {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, 44}}));
}

TEST(Ranking, AllFourCardHands) {
  EXPECT_EQ(CountAll(4, CrazyFourPokerHandRanker::RankCards),
            (Counts{{CrazyFourPokerHandRank::HIGH_CARD_RANK, 177408},
                    {CrazyFourPokerHandRank::ONE_PAIR_RANK, 82368},
                    {CrazyFourPokerHandRank::TWO_PAIR_RANK, 2808},
                    {CrazyFourPokerHandRank::STRAIGHT_RANK, 2772},
                    {CrazyFourPokerHandRank::FLUSH_RANK, 2816},
                    {CrazyFourPokerHandRank::THREE_OF_KIND_RANK, 2496},
                    {CrazyFourPokerHandRank::STRAIGHT_FLUSH_RANK, 44},
                    {CrazyFourPokerHandRank::FOUR_OF_KIND, 13}}));
}

// ---- Comparing

// Of hands that differ in more than their suits there are 7462, and no two of them draw.
TEST(Ranking, ComparingTellsAllKindsOfFiveCardHandsApart) {
  std::map<std::pair<CardTally::Ranks, bool>, CardTally> kinds;
  for (const int suit : {0, 1})  // every rank in one suit, or the last card in another
    for (int a = 0; a < 13; ++a)
      for (int b = a; b < 13; ++b)
        for (int c = b; c < 13; ++c)
          for (int d = c; d < 13; ++d)
            for (int e = d; e < 13; ++e) {
              const bool isOneSuit = a < b && b < c && c < d && d < e;
              if (a == e || (suit == 0 && !isOneSuit)) continue;
              CardTally cards;
              for (const int rank : {a, b, c, d}) cards.Add(rank * 4);
              cards.Add(e * 4 + suit);
              kinds[{cards.FromTop(), suit == 0}] = cards;
            }
  ASSERT_EQ(kinds.size(), 7462u);

  std::vector<std::pair<int, CardTally>> hands;
  for (const auto& [key, cards] : kinds) hands.emplace_back(CardHandRanker::RankCards(cards), cards);
  const auto wins = [](const auto& a, const auto& b) {
    if (a.first != b.first) return a.first > b.first;
    return CardHandComparer::CompareSameValue(a.first, a.second, b.second) == CardHandCompareResult::Win;
  };
  std::sort(hands.begin(), hands.end(), wins);
  for (size_t i = 1; i < hands.size(); ++i) ASSERT_TRUE(wins(hands[i - 1], hands[i])) << i;
}

// ---- The best of several subsets

// All choices of `size` places, in the order in which the first of equal hands is preferred.
static std::vector<std::vector<int>> Subsets(const std::vector<int>& ids, size_t size, size_t first = 0) {
  if (size == 0) return {{}};
  std::vector<std::vector<int>> subsets;
  for (size_t i = first; i + size <= ids.size(); ++i)
    for (std::vector<int>& rest : Subsets(ids, size - 1, i + 1)) {
      rest.insert(rest.begin(), ids[i]);
      subsets.push_back(std::move(rest));
    }
  return subsets;
}

// From a deck, from two decks, or from a few ranks of one suit and the joker, where hands are often equal.
static std::vector<int> DealCards(Random& random, int size, int kind) {
  std::vector<int> deck = CardUtils::GenerateRandomDeck(kind == 0 ? 1 : 2);
  if (kind == 2) std::erase_if(deck, [](int id) { return id > 11 && id < 44; });
  deck.push_back(CardRankNumber::Joker);
  std::vector<int> cards;
  for (int i = 0; i < size; ++i) {
    const auto drawn = deck.begin() + random.Range(0, static_cast<int>(deck.size()));
    cards.push_back(*drawn);
    deck.erase(drawn);
  }
  return cards;
}

struct Search {
  const char* name;
  int cards;
  size_t handSize;
  CardHand (*find)(const std::vector<int>&);
  CardHand& (*rank)(CardHand&);
  size_t subsets = 99;  // only the first ones
};

static CardHand& RankThree(CardHand& hand) {
  return ThreeCardPokerHandRanker::CalculateHandRank(hand, false);
}

static const Search kSearches[] = {
    {"seven", 7, 5, CardHandRanker::CalculateHandRankFromListCardID, CardHandRanker::CalculateHandRank},
    {"six", 6, 5, CardHandRanker::CalculateHandRankFromListCardID, CardHandRanker::CalculateHandRank},
    {"seven, own two", 7, 5, CardHandRanker::CalculateHandRankAucklandVariant, CardHandRanker::CalculateHandRank, 10},
    {"six, own two", 6, 5, CardHandRanker::CalculateHandRankAucklandVariant, CardHandRanker::CalculateHandRank, 4},
    {"three of five", 5, 3, ThreeCardPokerHandRanker::CalculateHandRankFromListCardID, RankThree},
    {"three of four", 4, 3, ThreeCardPokerHandRanker::CalculateHandRankFromListCardID, RankThree},
};

// The value, the cards and their order are what ranking and comparing each subset as a hand of its own gives.
TEST(Ranking, TheBestSubsetIsWhatComparingHandsFinds) {
  Random random(11);
  for (const Search& search : kSearches)
    for (int deal = 0; deal < 6000; ++deal) {
      const std::vector<int> cards = DealCards(random, search.cards, deal % 3);
      std::vector<CardHand> hands;
      for (const std::vector<int>& ids : Subsets(cards, search.handSize)) {
        if (hands.size() == search.subsets) break;
        hands.emplace_back(ids);
        search.rank(hands.back());
      }
      const CardHand expected = CardHandRanker::FindHighestHandRankInListHandRank(hands), found = search.find(cards);
      ASSERT_EQ(found.HandRank, expected.HandRank) << search.name << testing::PrintToString(cards);
      ASSERT_EQ(found.GetListCardID(), expected.GetListCardID()) << search.name << testing::PrintToString(cards);
    }
}

TEST(Ranking, NoFiveOfSevenCardsAreBetterThanTheBest) {
  Random random(12);
  for (int deal = 0; deal < 20000; ++deal) {
    const std::vector<int> cards = DealCards(random, 7, 0);
    int highest = 0;
    for (const std::vector<int>& ids : Subsets(cards, 5))
      highest = std::max(highest, CardHandRanker::CalculateHandRank(CardHand(ids)).HandRank);
    ASSERT_EQ(CardHandRanker::CalculateHandRankFromListCardID(cards).HandRank, highest);
  }
}

TEST(Ranking, TheBestFourOfFiveKeepTheirOwnOrder) {
  const auto find = [](const char* cards) {
    const CardHand hand = CrazyFourPokerHandRanker::CalculateHand5Card(Cards(cards));
    return std::pair(hand.HandRank, hand.GetListCardID());
  };
  // The last subset takes the fourth card before the third.
  EXPECT_EQ(find("Ks 2c Kh Kd Kc"), std::pair(713, Cards("Ks Kd Kh Kc")));
  // The nine beats the two, and comparing has sorted the hand.
  EXPECT_EQ(find("Ks 2c Kh Kd 9s"), std::pair(513, Cards("9s Kd Kh Ks")));
  // Both fives make the same straight. The first hand stays, and straights of four aren't sorted.
  EXPECT_EQ(find("8h 5c 7d 6s 5s"), std::pair(308, Cards("8h 5c 7d 6s")));
  // Equal flushes of two decks.
  EXPECT_EQ(find("Ks 2s 9s 4s 4s"), std::pair(413, Cards("4s 4s 9s Ks")));
}
