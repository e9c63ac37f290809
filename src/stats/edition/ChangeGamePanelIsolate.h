// The menu of a one-game edition: the game's statistics, the maker's other games, and the ways to the people behind it.
#pragma once

#include "engine/scene/Object.h"

class StatPageView;

class ChangeGamePanelIsolate : public Component {
 public:
  static void Show();
  void OnClickHide();
  void OnClickReset();

 private:
  void Layout();
  void LayoutGames();
  void SetData();

  Object* _panel = nullptr;
  StatPageView* _statPanel = nullptr;  // the trainer tells about its makers instead
  float _high = 0;
};
