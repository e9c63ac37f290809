// How many cards of each rank a hand has, and which suits: all that ranking needs, in two numbers.
// The order of the cards doesn't matter, and empty places aren't counted. A CardHand turns into a tally by itself.
#pragma once

#include <bit>
#include <cstdint>

#include "cards/CardHand.h"
#include "cards/CardUtils.h"

class CardTally {
 public:
  // Four bits for each rank number, so 0xF is the place of the jokers and 0xF << 56 that of the aces.
  using Ranks = uint64_t;

  CardTally() = default;
  CardTally(const CardHand& hand) : CardTally(hand, hand._listCard.size()) {}
  // The first `most` cards.
  CardTally(const CardHand& hand, size_t most) {
    for (size_t i = 0; i < hand._listCard.size() && i < most; ++i) Add(hand._listCard[i]->ID());
  }

  void Add(int id) {
    if (id < 0 || id > CardRankNumber::Joker) return;
    _ranks += Ranks(1) << 4 * CardUtils::GetCardRankNumber(id, true, false);
    _suits |= 1u << id % 4;
    ++_cards;
  }
  CardTally Without(int number) const {
    CardTally rest = *this;
    rest._cards -= static_cast<int>(_ranks >> 4 * number & 0xF);
    rest._ranks &= ~(Ranks(0xF) << 4 * number);
    return rest;
  }

  int Cards() const { return _cards; }
  bool IsOneSuit() const { return std::has_single_bit(_suits); }
  bool Has(int number) const { return _ranks >> 4 * number & 0xF; }
  // The ranks held at least `times` times, the highest bit of each set.
  Ranks Held(int times) const { return (_ranks + kEach * static_cast<Ranks>(8 - times)) & kEach * 8; }
  // The highest rank number among them; 0 for none.
  static int Highest(Ranks ranks) { return ranks ? (std::bit_width(ranks) - 1) / 4 : 0; }
  int Highest() const { return Highest(_ranks); }
  // Of two tallies, the one whose highest card, or the next that differs, is better has the larger number.
  Ranks FromTop() const { return _ranks & ~Ranks(0xF); }

 private:
  static constexpr Ranks kEach = 0x1111'1111'1111'1111;

  Ranks _ranks = 0;
  unsigned _suits = 0;
  int _cards = 0;
};
