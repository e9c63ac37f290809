// What the hands pay: a table with a column for each number of credits, or, beside several hands, the column of the
// player's own bet alone.
#pragma once

#include <array>

#include "app/show/BaseUiController.h"
#include "cards/PokerHandType.h"
#include "engine/view/Image.h"
#include "engine/view/Label.h"

namespace paytable {

class VideoPokerPayTable : public BaseUiController {
 public:
  static VideoPokerPayTable* Make(Object* parent);
  void OnAdd() override;

  void UpdatePayTable(int credits);
  // With one hand the large table is there for good; with more it opens over them on request.
  void ShowForHands(int handCount);
  void ToggleSeePays();
  // Until the next round or another bet, that hand's row has the colour of its plates.
  void LightRow(PokerHandType won);

 private:
  void DarkenRows();

  Object *_large = nullptr, *_column = nullptr;
  std::vector<Image*> _lights;                // of the large table's columns
  std::vector<std::array<Object*, 2>> _rows;  // lit behind the texts: in the large table and in the small one
  std::vector<std::vector<Label*>> _figures;  // of its columns, from the top
  std::vector<Label*> _own;                   // of the small one
};

}  // namespace paytable
