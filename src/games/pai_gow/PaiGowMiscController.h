// Names the four hands and shows how they meet: the table goes dark, the dealer's hand comes down its column to the one
// that it must beat, first the two cards and then the five, and each verdict stays.
#pragma once

#include "games/pai_gow/PaiGowPokerCardController.h"
#include "games/pai_gow/PaigowPokerCardPanel.h"

struct TableFrame;

namespace pai_gow {

class PaiGowMiscController : public BaseUiController {
 public:
  static PaiGowMiscController* Make(const TableFrame& frame, PaiGowPokerCardController* cards);

  // With the straight from the ace to the five as the second-highest, that one is called The Wheel.
  void ShowUserHand(const CardHand& low, const CardHand& high, bool isQualified, bool isWheelHigh);
  void DismissHands(bool isUser);
  // Above the cards, where they lie open before the showdown.
  void ShowDealerHand(const CardHand& low, const CardHand& high, bool isWheelHigh);

  Task AnimShowdown(PaiGowResult round, bool isWheelHigh);
  // Nothing is written any more.
  void Dismiss(bool anim);

 private:
  Task Compare(HandSide side, CardHandCompareResult result, CardHand dealerHand, bool isWheelHigh);
  Task ShowTieBreak(PaiGowResult round);
  void ShowDarkness(bool isShown);
  PaigowPokerCardPanel* PanelOf(HandSide side, bool isUser) const { return _panels[isUser][side == HandSide::High]; }

  PaiGowPokerCardController* _cards = nullptr;
  PaigowPokerCardPanel* _panels[2][2] = {};  // the dealer's and the player's: low, high
  Object *_showdownMask = nullptr, *_tieBreakItem = nullptr;
};

}  // namespace pai_gow
