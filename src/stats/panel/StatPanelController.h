// Statistics and rules of all games, in the collection: a list of the games at the left, and what is known of the
// chosen one beside it. "All games" has charts instead of rows.
#pragma once

#include "engine/scene/Object.h"
#include "values/GameCatalogue.h"

class Label;
class ScrollView;
class StatPageView;

class StatPanelController : public Component {
 public:
  // Opens on the game that is being played: on its statistics, or on its rules when those were open last.
  static void ShowPanel();

  void OnClickCloseButton();
  void OnClickPlayNow();
  static void OnClickLearnToPlay();

 private:
  void Layout();
  void LayoutList();
  void Choose(GameType game);
  void RevealChosen();  // in the list
  void ShowPage();
  void ShowRules();
  // The newest game is marked until it has been played.
  static bool HasNewGame();
#ifdef DEVELOPER_BUILD
  // A spot on the title that nothing points at: the eighth tap brings advertisements and the question for a rating.
  void OnClickCheat();
  int _cheatCount = 0;
#endif

  GameType _currentGameType = GameType::ALL_IN_ONE;
  static inline bool _isRules = false;
  float _high = 0;
  Object *_panel = nullptr, *_page = nullptr;
  ScrollView* _list = nullptr;
  Label* _title = nullptr;
  std::vector<std::pair<GameType, Object*>> _entries;
};
