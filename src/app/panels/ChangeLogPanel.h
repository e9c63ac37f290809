// The news of this version, with the way to its newest game where that's there.
#pragma once

#include <string>
#include <vector>

#include "app/panels/BasePopup.h"

class LongText;

class ChangeLogPanel : public BasePopup<ChangeLogPanel> {
 public:
  void Layout();
  void Show();
  // Shows these notes, one for each version, in place of the news.
  void Show(const std::vector<std::string>& versions, const std::vector<std::string>& notes);
  void OnClickOK();
  void OnClickCheckoutNewGame();

 private:
  LongText* _text = nullptr;
};
