/*
 * Checks that stacked cards are drawn before those of a deck made earlier, and that each card's
 * text reads back as its id.
 */
#include <gtest/gtest.h>

#include "Cards.h"
#include "cards/CardUtils.h"

TEST(StackShoeTest, StackedCardsComeFirstAndLeaveTheDeck) {
  auto deck = CardUtils::GenerateRandomDeck(1);
  StackShoe("Kh 10d");
  EXPECT_EQ(CardUtils::GetCardFromList(deck), Cards("Kh")[0]);
  EXPECT_EQ(CardUtils::GetCardFromList(deck), Cards("Td")[0]);
  // The third draw goes past the two stacked cards, and three draws leave 49 of 52.
  CardUtils::GetCardFromList(deck);
  EXPECT_EQ(deck.size(), 49u);
  EXPECT_FALSE(CardUtils::ContainCardID(Cards("Kh")[0], deck));
}

TEST(CardTextTest, ReadsWhatItWritesAndRefusesTheRest) {
  for (int id = 0; id <= 52; ++id) EXPECT_EQ(CardsFromText(CardText(id)), std::vector{id}) << CardText(id);
  for (const char* wrong : {"Xs", "10", "Ax", "1s", "Asd", "As, Kd"}) EXPECT_FALSE(CardsFromText(wrong)) << wrong;
}
