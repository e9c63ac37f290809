// The human's low hand while it's played: five small cards above FOLD. It makes way for the shares of the pot.
#pragma once

#include "app/cards/CardView.h"
#include "cards/CardHand.h"

namespace seats::omaha {

class HighLowPanel : public Component {
 public:
  static HighLowPanel* Make(Object* parent);

  // Nothing is shown of a hand without cards.
  void ShowListCardLow(const CardHand& hand);
  void Reset() { ShowListCardLow({}); }
  // While it's covered it isn't seen, and comes back as it was.
  void SetCovered(bool isCovered);

 private:
  Object* _panel = nullptr;
  std::vector<CardView*> _listCardLow;
  bool _isShowing = false, _isCovered = false;
};

}  // namespace seats::omaha
