// The cards of one hand side by side, for the rankers: it lies in place, so ranking takes no memory.
// Holds up to kMost cards and leaves out the rest. A CardHand turns into a row by itself, its order kept.
#pragma once

#include <array>

#include "cards/CardHand.h"
#include "cards/CardUtils.h"

class CardRow {
 public:
  static constexpr int kMost = 7;

  CardRow() = default;
  CardRow(const CardHand& hand);

  // Empty places get ids that match no other card, each other included.
  void Add(int id) {
    if (_count < kMost) _ids[_count] = id == Card::NULL_CARD_ID ? kEmpty + kApart * _count : id, ++_count;
  }
  // The first `size` cards from the ace to the king, and then empty places up to `size`.
  CardRow Sorted(int size) const;
  // The row without the cards of a rank number.
  CardRow Without(int number) const;

  int Count() const { return _count; }
  // As in Card.
  int Rank(int index) const { return _ids[index] / 4; }
  int Number(int index) const { return CardUtils::GetCardRankNumber(_ids[index], true, false); }
  CardSuit Suit(int index) const {
    return _ids[index] >= kEmpty ? CardSuit::Null : CardUtils::GetCardSuit(_ids[index]);
  }

  bool HasRank(int rankIndex) const;
  // Every card's rank index is one more than that of the card before.
  bool IsRun() const;
  // The first `cards` cards share one suit.
  bool IsOneSuit(int cards) const;
  // 0 when there is no real card.
  int HighestNumber() const;
  // The rank number of the first card that has a partner behind it; 0 when none has.
  int PairNumber() const;
  // All rank numbers, highest first, and zeros behind them.
  std::array<int, kMost> NumbersFromTop() const;

 private:
  static constexpr int kEmpty = 1000;
  static constexpr int kApart = 8;

  int _count = 0;
  std::array<int, kMost> _ids{};
};
