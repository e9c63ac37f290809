// The rules of the first games, in a pop-up with a tab for each. A mark beside a tab tells which game is being played.
#pragma once

#include "engine/scene/Object.h"
#include "values/GameCatalogue.h"

class LongText;
class Toggle;

class GameRulePanel : public Component {
 public:
  // The panel is made once in a scene.
  static void Show(GameType gameType);

  void Start() override;
  void Init(GameType gameType);
  void AnimShow();
  void AnimHide();
  void OnClickToggles(bool value);

 private:
  struct Tab {
    GameType game;
    Toggle* toggle;
    Object* mark;  // none for some
  };
  void Layout();
  void ShowRules();

  std::vector<Tab> _tabs;
  LongText* _text = nullptr;
};

// Asks the table for the rules.
class GameRulePanelButton : public Component {
 public:
  void OnClickButton();
};
