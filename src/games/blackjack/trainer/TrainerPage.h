// A page to read: how to play, what rules do, how to practise. The texts lie in assets/texts/trainer.
#pragma once

#include "app/texts/LongText.h"
#include "games/blackjack/trainer/TrainerPanel.h"

namespace trainer {

class TrainerPage : public TrainerPanel {
 public:
  static TrainerPage* Make(Object* canvas) { return TrainerPanel::Make<TrainerPage>(canvas, "page"); }
  void Layout();
  void Show(const std::string& heading, const std::string& text);

 private:
  Label* _heading = nullptr;
  LongText* _text = nullptr;
};

}  // namespace trainer
