// The house ways to read and to choose from. The tabs above pick a type of hand, those at the left a house; the text
// says how that house sets such hands.
#pragma once

#include "app/panels/TextPanelWithToggleTabItem.h"
#include "games/pai_gow/HouseWayNames.h"

namespace pai_gow {

class PaigowPokerHouseWaySelectionPanel : public TextPanelWithToggleTabItem {
 public:
  using Chosen = std::function<void(PaiGowAiType)>;

  // Made when it's first needed; the names are those of that moment.
  static PaigowPokerHouseWaySelectionPanel* Make(const HouseWayNames* names);

  // OK tells what was chosen.
  void Choose(PaiGowAiType current, Chosen chosen);
  // Another type of hand keeps the house.
  void UpdateTextInfo(int index) override;

 private:
  static std::string TextOf(PaiGowAiType type, size_t hand);

  Chosen _chosen;
  int _shownSet = 0, _way = 0;
};

}  // namespace pai_gow
