// The one way in which cards are sorted: every place is compared with each later one, and the two are swapped when the
// later entry comes `before` the earlier. The order that this leaves among equal cards shows on the tables.
#pragma once

#include <cstddef>
#include <utility>
#include <vector>

template <class Entry, class Before>
void ExchangeSort(std::vector<Entry>& entries, size_t count, Before before) {
  for (size_t i = 0; i < count; ++i)
    for (size_t j = i + 1; j < count; ++j)
      if (before(entries[j], entries[i])) std::swap(entries[i], entries[j]);
}
