// The news of this version, with the way to its newest game.
#pragma once

#include <string>
#include <vector>

#include "app/panels/BasePopup.h"

class Label;
class ScrollView;

class ChangeLogPanel : public BasePopup<ChangeLogPanel> {
 public:
  void Layout();
  void Show();
  // Shows the notes of these versions instead.
  void Show(const std::vector<std::string>& versions, const std::vector<std::string>& notes);
  void OnClickOK();
  void OnClickCheckoutNewGame();

 private:
  void SetText(const std::string& text);

  ScrollView* _list = nullptr;
  Label* _text = nullptr;
};
