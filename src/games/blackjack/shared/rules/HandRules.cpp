/*
 * Judges hands from card ids alone, without any state. Four ids in a row make one rank, and the
 * aces are 0 to 3.
 */
#include "games/blackjack/shared/rules/HandRules.h"

#include <algorithm>
#include <iterator>

namespace blackjack {

BlackjackHandRank HandRules::CalculateRank(const Ids& listCard, bool isSplitCard) {
  BlackjackHandRank hand = BlackjackHandRanker::GetHandInfo(listCard, false, false);
  // Only the flag goes; the points stay at 21.
  if (isSplitCard) hand.isBlackjack = false;
  return hand;
}

BlackjackHandRank HandRules::CalculateCaribbean21Rank(const Ids& listCard) {
  BlackjackHandRank hand = BlackjackHandRanker::GetHandInfo(listCard, false, true);
  // An ace and a ten-value card come back as a blackjack, but with the ace as 1 they are worth 11.
  if (hand.isBlackjack) {
    hand.isBlackjack = false;
    hand.point = 11;
  }
  hand.SelfCheckCaribbean21();
  return hand;
}

bool HandRules::IsPair(const Ids& listCard, bool isAny10) {
  if (listCard.size() != 2) return false;
  // Ids 5 and 6 both give 1, so they are a pair; 3 and 4 give 0 and 1.
  if (listCard[0] / 4 == listCard[1] / 4) return true;
  return isAny10 && BlackjackHandRanker::IsTenCard(listCard[0]) && BlackjackHandRanker::IsTenCard(listCard[1]);
}

BlackjackJackPot HandRules::GetJackpotType(const Ids& listCard) {
  using enum BlackjackJackPot;
  Ids aces;
  std::copy_if(listCard.begin(), listCard.end(), std::back_inserter(aces), BlackjackHandRanker::IsAceCard);
  if (aces.size() < 3) return NONE;
  // Equal ids mean the same suit, which takes more than one deck.
  if (aces.size() == 3) return aces[0] == aces[1] && aces[1] == aces[2] ? THREE_A_SAME_SUIT : THREE_A_DIFF_SUIT;
  // Spades and clubs are the first two suits.
  const auto black = std::count_if(aces.begin(), aces.begin() + 4, [](int ace) { return ace < 2; });
  // Past the checks above there are at least four aces, and only the first four count. 0, 1, 1, 0
  // are all black; 0, 1, 2, 2 are mixed.
  return black == 0 || black == 4 ? FOUR_RED_BLACK_A : FOUR_A_DIFF_SUIT;
}

}  // namespace blackjack
