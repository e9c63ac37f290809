/*
 * Turns card ids into text and back, using the order of two strings as the order of ranks and
 * suits in the ids.
 */
#include "cards/CardText.h"

#include <sstream>
#include <string_view>

static constexpr int kJoker = 52;
static constexpr std::string_view kRanks = "A23456789TJQK", kSuits = "scdh";

std::string CardText(int id) {
  if (id == kJoker) return "Jo";
  if (id < 0 || id > kJoker) return "no card";
  return {kRanks[static_cast<size_t>(id) / 4], kSuits[static_cast<size_t>(id) % 4]};
}

std::optional<std::vector<int>> CardsFromText(const std::string& text) {
  std::vector<int> ids;
  std::istringstream words(text);
  for (std::string word; words >> word;) {
    if (word == "Jo") {
      ids.push_back(kJoker);
      continue;
    }
    if (word.starts_with("10")) word = "T" + word.substr(2);
    // A word that isn't two characters long by now gets no suit and fails below.
    const size_t rank = kRanks.find(word[0]), suit = word.size() == 2 ? kSuits.find(word[1]) : std::string::npos;
    if (rank == std::string::npos || suit == std::string::npos) return std::nullopt;
    // "10h" has become "Th": 9 * 4 + 3 = 39.
    ids.push_back(static_cast<int>(rank * 4 + suit));
  }
  return ids;
}
