// The categories of hand values. A value is a category plus the rank number that decides between hands of it:
// 713 is four kings on the five-card scale. Each scale has its own order, so 400 is a straight here and a flush there.
#pragma once

class CardHand;

// Five cards.
struct CardHandRank {
  static constexpr int HIGH_CARD_RANK = 0;
  static constexpr int ONE_PAIR_RANK = 100;
  static constexpr int TWO_PAIR_RANK = 200;
  static constexpr int THREE_OF_KIND_RANK = 300;
  static constexpr int STRAIGHT_RANK = 400;
  static constexpr int FLUSH_RANK = 500;
  static constexpr int FULL_HOUSE_RANK = 600;
  static constexpr int FOUR_OF_KIND_RANK = 700;
  static constexpr int STRAIGHT_FLUSH_RANK = 800;
  static constexpr int ROYAL_FLUSH_RANK = 900;
  // Given by the six-card bonus to a straight flush from nine to ace; no ranker returns it.
  static constexpr int SUPER_ROYAL_FLUSH_RANK = 1900;
  static constexpr int FIVE_ACES_RANK = 10000;

  // The hand's category, five aces counted as a high card.
  static int SimplifiedHandRank(const CardHand& hand);
};

// Three cards: a straight beats a flush, three of a kind beats both.
struct ThreeCardHandRank {
  static constexpr int HIGH_CARD_RANK = 0;
  static constexpr int ONE_PAIR_RANK = 100;
  static constexpr int FLUSH_RANK = 400;
  static constexpr int STRAIGHT_RANK = 500;
  static constexpr int THREE_OF_KIND_RANK = 700;
  static constexpr int STRAIGHT_FLUSH_RANK = 800;
  static constexpr int ROYAL_FLUSH_RANK = 900;
};

// Four cards: three of a kind beats a flush, four of a kind beats all.
struct CrazyFourPokerHandRank {
  static constexpr int HIGH_CARD_RANK = 0;
  static constexpr int ONE_PAIR_RANK = 100;
  static constexpr int TWO_PAIR_RANK = 200;
  static constexpr int STRAIGHT_RANK = 300;
  static constexpr int FLUSH_RANK = 400;
  static constexpr int THREE_OF_KIND_RANK = 500;
  static constexpr int STRAIGHT_FLUSH_RANK = 600;
  static constexpr int FOUR_OF_KIND = 700;
};
