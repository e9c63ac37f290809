// Card ids from the way that players write them: Cards("As 10h Jo"). A word that is no card ends the test program.
#pragma once

#include <cstdio>
#include <cstdlib>

#include "cards/CardText.h"
#include "cards/StackShoe.h"

inline std::vector<int> Cards(const std::string& text) {
  const auto ids = CardsFromText(text);
  if (!ids) {
    std::fprintf(stderr, "These are not all cards: %s\n", text.c_str());
    std::abort();
  }
  return *ids;
}

// Only the first ones of them.
inline std::vector<int> FirstCards(size_t count, const std::string& text) {
  std::vector<int> ids = Cards(text);
  ids.resize(std::min(count, ids.size()));
  return ids;
}

// The next draws of the table give these cards.
inline void StackShoe(const std::string& cards) {
  StackShoe(Cards(cards));
}
