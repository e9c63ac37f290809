// The cards of Criss Cross Poker: five in a cross, and the player's two, in line with its arms.
#pragma once

#include "games/paytable/criss_cross/CrissCrossPokerServer.h"
#include "table/cards/BaseCardController.h"

namespace paytable {

class CrissCrossPokerCardController : public BaseCardController {
 public:
  CrissCrossPokerCardController() : BaseCardController(Places()) {}

  // By community card: above, middle, below, left, right.
  static const std::vector<Place> kCross, kOwn;

  Task AnimStartGame(CrissCrossPokerDeal deal);
  // The cards that a bet on this line turns.
  Task Show(CrissCrossPokerLine line);
  void Frame(CrissCrossPokerLine line);
  // Those still face down.
  Task ShowRest();
  // The result repeats the player's cards.
  void DarkenOwn();
  Task AnimShowHighestCArd(CardHand handRank, bool isWin);

 private:
  Cards CardsOf(CrissCrossPokerLine line) const;
};

}  // namespace paytable
