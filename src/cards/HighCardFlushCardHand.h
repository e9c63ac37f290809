// A hand of the flush games: a CardHand of up to seven cards and, once ranked, its longest group of one suit.
#pragma once

#include <vector>

#include "cards/CardHand.h"

class HighCardFlushCardHand : public CardHand {
 public:
  static constexpr int HAND_LIMIT = 7;

  HighCardFlushCardHand() = default;
  // Shares the first seven cards.
  explicit HighCardFlushCardHand(const CardList& cards);
  // All cards, or the first seven with `checkHandLimit`.
  HighCardFlushCardHand(const std::vector<int>& cardsID, bool checkHandLimit);
  HighCardFlushCardHand(const CardHand& copy, int cardCount, int startIndex) : CardHand(copy, cardCount, startIndex) {}

  const CardPtr& GetCarFlushdAtIndex(int index) const { return HighestFlush.at(static_cast<size_t>(index)); }

  CardList HighestFlush;
};
