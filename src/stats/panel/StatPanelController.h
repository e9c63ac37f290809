// Statistics and rules of all games, in the collection: a list of the games at the left, and what is known of the
// chosen one beside it. "All Game" has charts instead of rows.
#pragma once

#include "engine/scene/Object.h"
#include "values/GameCatalogue.h"

class Label;
class LongText;
class StatPageView;

class StatPanelController : public Component {
 public:
  // Opens on the game that is being played, at its rules or its statistics.
  static void ShowRules() { Open(true); }
  static void ShowPanel() { Open(false); }

  void OnClickCloseButton();
  void OnClickPlayNow();

 private:
  static void Open(bool isRules);
  void Layout(bool isRules);
  void LayoutList();
  void Choose(GameType game);
  void ShowPage();

  GameType _currentGameType = GameType::ALL_IN_ONE;
  bool _isRules = false;
  float _high = 0;
  Object *_panel = nullptr, *_page = nullptr;
  Label* _title = nullptr;
  std::vector<std::pair<GameType, Object*>> _entries;
};
