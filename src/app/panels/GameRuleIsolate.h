// The rules of the game that is running.
//
//   GameRuleIsolate::GetInstance()->ShowRule();
#pragma once

#include "app/panels/BasePopup.h"

class Label;
class LongText;

class GameRuleIsolate : public BasePopup<GameRuleIsolate> {
 public:
  // Hidden when it's new.
  static GameRuleIsolate* GetInstance() { return BasePopup::GetInstance(false); }

  void Layout();
  void ShowRule();
  void ScrollToBottom();
  void OnClickOK();

 private:
  Label* _title = nullptr;
  LongText* _ruleContentText = nullptr;
};
