#include <gtest/gtest.h>

#include "Cards.h"
#include "cards/BlackjackHandRanker.h"

using enum BJHandRank;

TEST(BlackjackHandRanker, ValuesHands) {
  struct {
    const char* cards;
    int point;
    BJHandRank rank;
    bool isBlackjack = false, isBanLuck = false, isForceAceOnePoint = false;
  } kHands[] = {{"", 0, none},
                {"As Kh", 21, License, true},
                {"As 10h", 21, License, true, false, true},
                {"As Ah", 12, License},
                {"As Ah", 2, License, false, false, true},
                {"As Ah", 21, License, true, true},
                {"As Ah 9s", 21, License},
                {"As Ah Ad 8s", 21, License},
                {"As 5h 5d Ks", 21, License},
                {"As 9h 5d", 15, none},
                {"As 7h 8d", 16, License},
                {"As 5h", 16, License},
                {"As 4h", 15, none},
                {"As 5h", 6, none, false, false, true},
                {"As", 11, none},
                {"As", 1, none, false, false, true},
                {"As 2h 3h", 6, none, false, false, true},
                {"Ks Qh 2d", 22, Burst},
                {"9s 6h", 15, none}};
  for (const auto& hand : kHands) {
    const BlackjackHandRank found =
        BlackjackHandRanker::GetHandInfo(Cards(hand.cards), hand.isBanLuck, hand.isForceAceOnePoint);
    EXPECT_EQ(found.point, hand.point) << hand.cards;
    EXPECT_EQ(found.HandRank, hand.rank) << hand.cards;
    EXPECT_EQ(found.isBlackjack, hand.isBlackjack) << hand.cards;
  }
}

TEST(BlackjackHandRanker, KnowsASoftSeventeen) {
  for (const char* soft : {"As 6h", "As Ah 5d", "As 2h 4d"}) EXPECT_TRUE(BlackjackHandRanker::IsSoft17(Cards(soft)));
  for (const char* hard : {"10s 6h As", "9s 8h", "As 7h"}) EXPECT_FALSE(BlackjackHandRanker::IsSoft17(Cards(hard)));
}

TEST(BlackjackHandRanker, ComparesHands) {
  const auto hand = [](const char* cards, bool isCaribbean = false) {
    BlackjackHandRank found = BlackjackHandRanker::GetHandInfo(Cards(cards), false, isCaribbean);
    if (isCaribbean) found.SelfCheckCaribbean21();
    return found;
  };
  // From the best down; no two draw.
  const BlackjackHandRank kOrder[] = {hand("As Kh"), hand("As 10h Kd", true), hand("7s 7h 7d", true),
                                      hand("Ks Qh"), hand("2s 3h"),           hand("Ks Qh 5d")};
  for (size_t i = 0; i < std::size(kOrder); ++i)
    for (size_t j = 0; j < std::size(kOrder); ++j)
      EXPECT_EQ(BlackjackHandRanker::CompareHand(kOrder[i], kOrder[j]), i == j  ? BlackjackResult::DRAW
                                                                        : i < j ? BlackjackResult::WIN
                                                                                : BlackjackResult::LOSE)
          << i << " " << j;
  EXPECT_EQ(BlackjackHandRanker::CompareHand(hand("Ks Qh 5d"), hand("Ks Qh 2d")), BlackjackResult::DRAW);
}
