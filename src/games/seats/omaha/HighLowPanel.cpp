/*
 * Draws the player's low hand as five small cards on a plate. The plate is seen only with a full
 * hand to show and nothing covering it, two flags kept apart, so hands can change while it's
 * covered.
 */
#include "games/seats/omaha/HighLowPanel.h"

#include "cards/CardHandRanker.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"

namespace seats::omaha {

HighLowPanel* HighLowPanel::Make(Object* parent) {
  Object* plate = Build::Plate(parent, {-608, -300}, {610, 176})->Owner();
  plate->Add<AtEdge>(Vec2{-1, -1});
  Build::Text(plate, "Low", {-246, 0}, 36, kGold);
  auto* panel = parent->AddChild("low hand")->Add<HighLowPanel>();
  panel->_panel = plate;
  for (int i = 0; i < 5; ++i) {
    panel->_listCardLow.push_back(CardView::Make(plate, {-142 + 98.0f * static_cast<float>(i), 0, 0.53f}));
  }
  plate->SetActive(false);
  return panel;
}

// The ace first.
void HighLowPanel::ShowListCardLow(const CardHand& hand) {
  std::vector<int> ids = hand.GetListCardID();
  CardHandRanker::SortHandRank(ids, false);
  // Any count but five, none included, leaves the old pictures alone and just hides the plate.
  _isShowing = ids.size() == _listCardLow.size();
  for (size_t i = 0; _isShowing && i < ids.size(); ++i) {
    _listCardLow[i]->SetID(ids[i]);
    _listCardLow[i]->ShowNoAnim();
  }
  SetCovered(_isCovered);
}

void HighLowPanel::SetCovered(bool isCovered) {
  _isCovered = isCovered;
  _panel->SetActive(_isShowing && !isCovered);
}

}  // namespace seats::omaha
