/*
 * Keeps a hand's cards as ids in a fixed array and answers what rankers ask of them. IsRun
 * compares neighbours only, so it expects a row that Sorted has put in order.
 */
#include "cards/CardRow.h"

#include <algorithm>

// Shorter than std::sort for so few entries, and several times as fast.
template <class Before>
static void InsertionSort(int* entries, int count, Before before) {
  for (int i = 1; i < count; ++i) {
    const int entry = entries[i];
    int place = i;
    // Entries that belong behind `entry` move up one place until its own place is free.
    for (; place > 0 && before(entry, entries[place - 1]); --place) entries[place] = entries[place - 1];
    entries[place] = entry;
  }
}

CardRow::CardRow(const CardHand& hand) {
  for (const CardPtr& card : hand._listCard) Add(card->ID());
}

CardRow CardRow::Sorted(int size) const {
  CardRow row = *this;
  // Cutting comes before sorting, so the first cards of the hand stay, not the lowest.
  row._count = std::min(_count, size);
  while (row._count < size) row.Add(Card::NULL_CARD_ID);
  // Ids lie in the order of their ranks.
  InsertionSort(row._ids.data(), size, std::less<>());
  return row;
}

CardRow CardRow::Without(int number) const {
  CardRow row;
  // Empty places are added anew to get ids for their new places. An id of 1016 from place 2,
  // copied to place 1, would equal that of the next empty place at 2.
  for (int i = 0; i < _count; ++i)
    if (Number(i) != number) row.Add(_ids[i] >= kEmpty ? Card::NULL_CARD_ID : _ids[i]);
  return row;
}

bool CardRow::HasRank(int rankIndex) const {
  for (int i = 0; i < _count; ++i)
    if (Rank(i) == rankIndex) return true;
  return false;
}

bool CardRow::IsRun() const {
  for (int i = 1; i < _count; ++i)
    if (Rank(i) != Rank(i - 1) + 1) return false;
  return true;
}

bool CardRow::IsOneSuit(int cards) const {
  for (int i = 1; i < cards; ++i)
    if (Suit(i) != Suit(0)) return false;
  return true;
}

int CardRow::HighestNumber() const {
  int highest = 0;
  for (int i = 0; i < _count; ++i) highest = std::max(highest, Number(i));
  return highest;
}

int CardRow::PairNumber() const {
  for (int i = 0; i < _count; ++i)
    for (int j = i + 1; j < _count; ++j)
      if (Rank(i) == Rank(j)) return Number(i);
  return 0;
}

std::array<int, CardRow::kMost> CardRow::NumbersFromTop() const {
  std::array<int, kMost> numbers{};
  for (int i = 0; i < _count; ++i) numbers[i] = Number(i);
  InsertionSort(numbers.data(), _count, std::greater<>());
  return numbers;
}
