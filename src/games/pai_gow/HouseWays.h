// The house ways: how each casino sets seven cards into two and five, as tables of rules. In every list the first row
// that fits decides. A row has the text that explains it to players; PaigowAi reads the tables.
//
// Ranks are rank numbers, the joker counting as an ace.
#pragma once

#include <span>
#include <string>

#include "cards/PokerHandType.h"

namespace pai_gow {

enum class PaiGowAiType {
  Canterbury,
  Foxwoods,
  BritishColumbia,
  GreatBritain,
  SantaAna,
  TrumpPlaza,
  FourQueens,
  GoldenNugget,
  MgmGrand,
  FlamingoHilton,
  SimpleStrategy,
};
inline constexpr int kHouseWays = 11;

// What all ways have in common.
struct SharedRule {
  const char *name, *text;

  static const SharedRule kHighCard, kOnePair, kThreeOfKind, kThreePairs, kTwoThrees, kFiveAces, kFiveAcesOrKings;
  static constexpr const char* kBestFront =
      "Play the highest cards in the low hand that leave a complete hand in the high hand.";
};

// The cards beside the pairs, the four or the full house, from the highest down.
struct Others {
  int high = 0, middle = 0, low = 0;
  int four = 0;  // the rank of the four of a kind that they lie beside
};

struct Ranks {
  int from = 2, to = 14;
  constexpr bool Has(int rank) const { return rank >= from && rank <= to; }
};

struct TwoPairRow {
  Ranks higher, lower;
  // Both pairs stay in the back, with the two highest of the others in front; otherwise the lower pair goes there.
  bool (*keeps)(const Others&);
  const char* text;
  bool (*fits)(const Others&) = nullptr;  // none: always
};

struct FourOfKindRow {
  Ranks four;
  // The four stay in the back; otherwise two of them go in front. Without this they count as two pairs.
  bool (*keeps)(const Others&);
  const char* text;
  bool (*fits)(const Others&) = nullptr;
  const char* name = "Four of a kind";
  bool playsHighest = false;  // beside the four that stay: the two highest, even when there's a pair
};

struct FullHouseRule {
  const char *withAnotherPair, *withoutOne;
  bool playsLowestPair = false;
  // With a pair of twos and such cards beside it the full house stays in the back.
  bool (*keeps)(const Others&) = nullptr;
  const char* kept = nullptr;  // its text; none: withoutOne
};

// Seven cards that hold a straight, a flush or both, and what else they hold.
struct SevenCards {
  int pairs = 0, higher = 0, lower = 0;  // exact pairs, and the two biggest
  bool hasThree = false;
  int aces = 0;
  int playedAces = 0;  // without a joker that completes the hand
  Others others{};     // beside the two biggest pairs
  // The best front that leaves a complete hand behind, and the next best one; nothing without a choice.
  int frontHigh = 0, frontLow = 0;
  int nextHigh = 0, nextLow = 0;
};

struct CompleteHandRow {
  enum Then {
    BestFront,    // the highest front that leaves a complete hand behind
    TwoPairs,     // as two pairs
    ThreePairs,   // as three pairs
    FullHouse,    // as a full house
    Split,        // the lower pair in front
    PairsInBack,  // the two highest others in front
  };
  unsigned types;  // of the hands that it's for, as bits
  bool (*fits)(const SevenCards&);
  Then then;
  const char* text;
};

struct HouseWay {
  std::span<const TwoPairRow> twoPairs;
  std::span<const FourOfKindRow> fours;
  FullHouseRule fullHouse;
  std::span<const CompleteHandRow> completeHands;
  bool alwaysSplitsFiveAces = false;  // even beside two kings
  bool isJokerNoAce = false;          // beside two pairs it's the card that it completes a hand with

  static const HouseWay& Of(PaiGowAiType type);
  // All that it says of one type of hand, for players to read.
  static std::string Describe(PaiGowAiType type, PokerHandType hand);
};

}  // namespace pai_gow
