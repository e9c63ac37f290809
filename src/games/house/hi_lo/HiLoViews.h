// What the Hi-Lo table shows besides its chips: the shown card and the one that waits, and the ladder of pays.
#pragma once

#include "engine/view/Build.h"
#include "games/house/hi_lo/HiLoRules.h"
#include "table/cards/BaseCardController.h"

namespace hi_lo {

class HiLoCardController : public BaseCardController {
 public:
  HiLoCardController() : BaseCardController(WayOut()) {}

  // Cards that aren't guessed on are shown and thrown away; the last one stays. Then the next card comes, face down.
  Task AnimStartGame(Ids listCardFaceUp);
  // The waiting card turns. Cards equal to the shown one are thrown away, until one decides.
  Task AnimDealListCardFaceDown(Ids listCard);
  Task MoveFaceUpCardToTrap();
  Task MoveFaceDownCardToFaceUp();
  Task DealCardFaceDown();
  void LightFaceUpCard();

 private:
  static constexpr float _timeSeeCard = 0.8f;
  static Places WayOut();
  Task Come(CardView** card, int id, Place place);
  Task Discard(CardView** card);
  CardView *_faceUpCard = nullptr, *_faceDownCard = nullptr;
};

// What each card pays in both directions, the queen above: so the lit row shows how much room there is.
class HiLoPayoutTable : public Component {
 public:
  void OnAdd() override;
  // -1 lights none.
  void ShowHightLight(int cardPoint);

 private:
  std::vector<Object*> _lights;  // from the two
};

// "x1.15"
std::string FactorText(float factor);

}  // namespace hi_lo
