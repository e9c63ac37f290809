#include "cards/CardHand.h"

#include <algorithm>

CardHand::CardHand(const std::vector<int>& cardsID) {
  _listCard.reserve(cardsID.size());
  for (const int id : cardsID) _listCard.push_back(std::make_shared<Card>(id));
}

CardHand::CardHand(const CardHand& copy, int cardCount, int startIndex) : HandRank(copy.HandRank) {
  const int size = static_cast<int>(copy._listCard.size());
  const int end = cardCount == 0 ? size : std::min(size, cardCount);
  for (int i = startIndex; i < end; ++i) _listCard.push_back(std::make_shared<Card>(copy._listCard[i]->ID()));
}

bool CardHand::HaveCard(int cardID) const {
  return std::any_of(_listCard.begin(), _listCard.end(), [&](const CardPtr& card) { return card->ID() == cardID; });
}

std::vector<int> CardHand::GetListCardID() const {
  std::vector<int> ids;
  ids.reserve(_listCard.size());
  for (const CardPtr& card : _listCard) ids.push_back(card->ID());
  return ids;
}

bool CardHand::IsSameHand(const std::vector<int>& listCard) const {
  std::vector<int> left = listCard;
  for (const CardPtr& card : _listCard) {
    const auto found = std::find(left.begin(), left.end(), card->ID());
    if (found != left.end()) left.erase(found);
  }
  return left.empty();
}
