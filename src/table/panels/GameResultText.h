// The result of a round as a plain word, for places too small for a banner. It stands on an object with a Label.
#pragma once

#include "engine/scene/Object.h"
#include "engine/view/Label.h"

class GameResultText : public Component {
 public:
  void ShowWin() { Show("Win"); }
  void ShowLose() { Show("Lose"); }
  void ShowDraw() { Owner()->SetActive(true); }  // with the text that it has
  void Dissmiss() { Owner()->SetActive(false); }

 private:
  void Show(const std::string& text) {
    Owner()->SetActive(true);
    Owner()->Get<Label>()->SetText(text);
  }
};
