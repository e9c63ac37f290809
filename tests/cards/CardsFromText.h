// Cards for tests: Cards("As 10h Kc") are the ids of the ace of spades, the ten of hearts and the king of clubs.
// "Jo" is the joker.
#pragma once

#include <sstream>
#include <string>
#include <vector>

inline std::vector<int> Cards(const std::string& text) {
  static const std::string kRanks = "A234567891JQK", kSuits = "scdh";
  std::vector<int> ids;
  std::istringstream words(text);
  for (std::string word; words >> word;)
    ids.push_back(word == "Jo" ? 52 : static_cast<int>(kRanks.find(word[0]) * 4 + kSuits.find(word.back())));
  return ids;
}
