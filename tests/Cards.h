// Card ids from the way that players write them: Cards("As 10h Kd").
#pragma once

#include <sstream>
#include <string>
#include <vector>

inline std::vector<int> Cards(const std::string& text) {
  static const std::string kRanks = "A234567891JQK", kSuits = "scdh";
  std::vector<int> ids;
  std::istringstream words(text);
  for (std::string card; words >> card;)
    ids.push_back(static_cast<int>(kRanks.find(card.front()) * 4 + kSuits.find(card.back())));
  return ids;
}
