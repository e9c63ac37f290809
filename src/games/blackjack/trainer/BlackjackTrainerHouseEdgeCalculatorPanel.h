// What the house keeps at a table with the chosen rules.
#pragma once

#include "games/blackjack/trainer/BlackjackTrainerSettingPanel.h"

namespace trainer {

class BlackjackTrainerHouseEdgeCalculatorPanel : public TrainerPanel {
 public:
  static BlackjackTrainerHouseEdgeCalculatorPanel* Make(Object* canvas) {
    return TrainerPanel::Make<BlackjackTrainerHouseEdgeCalculatorPanel>(canvas, "calculator panel");
  }
  void Layout();
  void Show();

  // Wired by the layout.
  BlackjackTrainerSettingPanel* _settingPanel = nullptr;
  TrainerPanel* _menuPanel = nullptr;

 private:
  void CalculateHouseEdge();
  // Pays, and splits of aces, aren't among the drop-downs.
  HouseEdgeRules Rules() const;

  RulePicker* _picker = nullptr;
  Toggle* _canResplitAceToggle = nullptr;
  int _blackjackPayOutRule = 0;
  Label* _houseEdgeText = nullptr;
};

}  // namespace trainer
