// The game's log over the running table, for developers: a row for each message but warnings, and a tap on one shows
// where it was written. It can let touches through, to play on beneath it.
#pragma once

#include "app/developer/LogInbox.h"
#include "engine/view/Widgets.h"

class MyConsoleLog : public Component {
 public:
  // Lives across scenes.
  static MyConsoleLog* Make();
  void Update() override;

  void OnClickClearLog();
  void OnToggleShow() { _view->SetActive(!_view->ActiveSelf()); }
  void ShowFullView() { _backgroundImage->SetActive(!_backgroundImage->ActiveSelf()); }
  // A size that is no whole number changes nothing.
  void OnTextSizeChange();
  void ToggleRayCast();

 private:
  struct Item {
    Button* button;
    Label* text;
    LogMessage message;
  };
  void Layout();
  void GetItem(const LogMessage& message);
  void Fit(Item& item) const;
  void ShowDetailLog(const std::string& message);

  LogInbox _inbox;
  std::vector<std::unique_ptr<Item>> _listItem;
  int _textSize = 32;
  bool _isRayCast = false;

  Object* _view = nullptr;
  Object* _backgroundImage = nullptr;
  Object* _detailItem = nullptr;
  ScrollView* _list = nullptr;
  Label* _detailText = nullptr;
  Label* _rayCastText = nullptr;
  TextInput* _textSizeInputField = nullptr;
};
