#include "cards/Card.h"

#include "cards/CardUtils.h"
#include "engine/base/Random.h"

void Card::SetID(int id) {
  _cardID = id;
  if (id == NULL_CARD_ID) {
    _suit = CardSuit::Null;
    // Not from the game's own source: padding a hand must not change the cards that are dealt next.
    _rank = Random::Aside().Range(19, 9999999);
    return;
  }
  if (id % 4 >= 0) _suit = CardUtils::GetCardSuit(id);
  _rank = id / 4;
  if (_rank >= 0 && _rank < 13) _rankNumber = CardUtils::GetCardRankNumber(id, true, false);
}

std::string Card::GetRankName() const {
  if (_rank < 0 || _rank > 12) return "none";
  return _rank == 0 ? "Ace" : CardUtils::GetCardRankName(_rank * 4);
}

std::string Card::GetName(int id) {
  static constexpr const char* kSuits[] = {"Spades", "Clubs", "Diamonds", "Hearts", "NULL"};
  const Card card(id);
  return std::to_string(id) + "_" + card.GetRankName() + "_" + kSuits[static_cast<int>(card.Suit())];
}
