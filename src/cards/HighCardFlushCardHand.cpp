#include "cards/HighCardFlushCardHand.h"

HighCardFlushCardHand::HighCardFlushCardHand(const CardList& cards) : CardHand(cards) {
  if (_listCard.size() > HAND_LIMIT) _listCard.resize(HAND_LIMIT);
}

HighCardFlushCardHand::HighCardFlushCardHand(const std::vector<int>& cardsID, bool checkHandLimit) : CardHand(cardsID) {
  if (checkHandLimit && _listCard.size() > HAND_LIMIT) _listCard.resize(HAND_LIMIT);
}
