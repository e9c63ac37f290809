// What five cards are worth, worked out the long way and without the game's own rankers, to check those by.
#pragma once

#include <algorithm>
#include <vector>

namespace seats {

// The larger list is the better hand: the category first, then the ranks that decide, the most frequent ones first.
inline std::vector<int> HandValue(const std::vector<int>& cards) {
  std::vector<std::pair<int, int>> groups;  // how many of a rank, and the rank
  for (int rank = 14; rank >= 2; --rank) {
    const auto count =
        std::count_if(cards.begin(), cards.end(), [&](int id) { return (id / 4 ? id / 4 + 1 : 14) == rank; });
    if (count) groups.push_back({static_cast<int>(count), rank});
  }
  std::stable_sort(groups.begin(), groups.end(), [](auto a, auto b) { return a.first > b.first; });
  const bool isFlush = std::all_of(cards.begin(), cards.end(), [&](int id) { return id % 4 == cards[0] % 4; });
  const bool isWheel = groups.size() == 5 && groups[0].second == 14 && groups[1].second == 5;
  const bool isStraight = isWheel || (groups.size() == 5 && groups[0].second - groups[4].second == 4);

  int category = isStraight && isFlush ? 8 : isFlush ? 5 : isStraight ? 4 : 0;
  if (groups[0].first == 4) category = 7;
  if (groups[0].first == 3) category = groups[1].first == 2 ? 6 : 3;
  if (groups[0].first == 2) category = groups[1].first == 2 ? 2 : 1;
  // In this game the lowest straight flush comes right below the royal one.
  if (isWheel) return category == 8 ? std::vector{8, 13, 14} : std::vector{category, 5};
  std::vector<int> value{category};
  for (const auto& [count, rank] : groups) value.push_back(rank);
  return value;
}

// Calls `use` with every choice of `count` cards.
template <class Use>
void EachChoice(const std::vector<int>& cards, size_t count, Use use, std::vector<int> chosen = {}, size_t from = 0) {
  if (chosen.size() == count) return use(chosen);
  for (size_t i = from; i < cards.size(); ++i) {
    chosen.push_back(cards[i]);
    EachChoice(cards, count, use, chosen, i + 1);
    chosen.pop_back();
  }
}

}  // namespace seats
