// What each bet of a round of Criss Cross Poker brought, beside the hands that decided it. It builds up hand by hand
// and stays until the player bets again.
#pragma once

#include "app/cards/CardView.h"
#include "app/show/BaseUiController.h"
#include "engine/view/Label.h"
#include "games/paytable/criss_cross/CrissCrossPokerServer.h"

namespace paytable {

class CrissCrossPokerResultPanel : public BaseUiController {
 public:
  static CrissCrossPokerResultPanel* Make(Object* parent);
  void OnAdd() override;

  Task ShowResult(CrissCrossPokerEnd end);
  void Dismiss();

 private:
  struct Column {
    Object* cards = nullptr;
    std::vector<CardView*> listHand{};
    std::array<Label*, 2> lines{};
  };
  Task ShowHand(Column column, CardHand hand, Decimal winMoney);
  Task ShowLine(Label* line, std::string preFix, Decimal winMoney);

  // Across, Down, and the cross itself.
  std::array<Column, 3> _columns;
  Label* _totalText = nullptr;
};

}  // namespace paytable
