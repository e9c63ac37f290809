// What pai gow hands are worth. The deck has a joker that is half wild: it completes a straight, a flush or a straight
// flush, and is an ace everywhere else. It's always one card, id 52, until a hand is ranked; then it plays as the card
// that makes the most of that hand alone.
#pragma once

#include "cards/CardHandComparer.h"

namespace pai_gow {

using Ids = std::vector<int>;

// The value of a hand, quicker to compare than a CardHand.
struct Worth {
  int rank = -1;
  CardTally cards{};

  bool Beats(const Worth& other) const;
};

class PaigowHands {
 public:
  // The card that the joker plays as among these up to seven cards; -1 when there's none.
  static int JokerCard(const Ids& cards);
  // The same cards with the joker turned into it.
  static Ids TransformJoker(const Ids& cards);
  // The best five of them, the joker turned.
  // With `isWheelHigh` the straight from the ace to the five is the second highest, so the joker rather makes that one.
  static CardHand Rank(const Ids& cards, bool isWheelHigh = false);
  static Worth WorthOf(const Ids& cards);
  // Those that make that hand, as they were dealt: the pair, the flush, the highest card.
  static Ids MakingCards(const Ids& cards);

  // A legal setting: the five cards beat the two. A tie is a foul.
  static bool IsQualified(const Worth& back, const Worth& front);
  static bool IsQualified(const Ids& back, const Ids& front) { return IsQualified(WorthOf(back), WorthOf(front)); }
  // All seven cards follow each other in one suit, the joker filling a gap.
  static bool IsSevenCardStraightFlush(const Ids& cards);
};

}  // namespace pai_gow
