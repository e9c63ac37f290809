// A hand of cards and what it is worth. A hand made from cards shares them; one made from ids, or as a part of
// another hand, gets cards of its own. Copying a CardHand shares the cards and copies their order.
#pragma once

#include <vector>

#include "cards/Card.h"

class CardHand {
 public:
  // The size to which the five-card ranker fills a hand up, and the cards that the three-card ranker looks at.
  static constexpr int HAND_LIMIT = 5;
  static constexpr int THREE_CARD_HAND_LIMIT = 3;

  CardHand() = default;
  explicit CardHand(CardList cards) : _listCard(std::move(cards)) {}
  explicit CardHand(const std::vector<int>& cardsID);
  // New cards for the places from `startIndex` up to, but without, `cardCount`, which is an end and not a count;
  // 0 means all. Takes HandRank over, but not HandRankLow.
  CardHand(const CardHand& copy, int cardCount, int startIndex);

  const CardPtr& GetCardAtIndex(int index) const { return _listCard.at(static_cast<size_t>(index)); }
  void SetCardAtIndex(int index, CardPtr card) { _listCard.at(static_cast<size_t>(index)) = std::move(card); }
  bool HaveCard(int cardID) const;
  std::vector<int> GetListCardID() const;
  // Every id of the list has a card of its own in this hand, which may hold more.
  bool IsSameHand(const std::vector<int>& listCard) const;

  // Read and replaced by callers.
  CardList _listCard;
  // Category x 100 + the rank number that decides within it; 0 until ranked. See CardHandRank.h.
  int HandRank = 0;
  // The low value of Omaha high-low.
  int HandRankLow = 0;
};
