// Tells the players of a one-game edition that there is a new game of the house, with the way to the store.
#pragma once

#include <string>

#include "app/panels/BasePopup.h"

class Label;

class IsolateChangeLog : public BasePopup<IsolateChangeLog> {
 public:
  static void Show(const std::string& gameName, const std::string& storeUrl);

  void Layout();
  void OnClickOK();
  void OnClickCancel();

 private:
  Label* _text = nullptr;
  std::string _storeUrl;
};
