// The chooser of the collection: all games whose tables exist, each always at the same place. It leads from any table
// to any other, and to the people behind the game.
#pragma once

#include <vector>

#include "engine/scene/Object.h"
#include "values/GameCatalogue.h"

class ChangeGAmePanelGameIcon;

class ChangeGamePanelController : public Component {
 public:
  // The open chooser, if there is one.
  static ChangeGamePanelController* Instance() { return _instance.Get(); }

  static void Show();
  void Hide();
  // 0 all, 1 poker, 2 blackjack, 3 the others; anything else shows all. It's kept for the next opening.
  void OnClickTabItems(int index);
  // Leaves for another game's table; nothing where that's being played.
  void Open(GameType game);

 private:
  struct Room;  // places and sizes on this screen
  struct Tile;
  static std::vector<Tile> TilesOf(int tab, const Room& room);

  void Layout();
  void ShowPage();
  void ShowNewGameEffect();

  Object* _panel = nullptr;
  Object* _page = nullptr;
  ChangeGAmePanelGameIcon* _newest = nullptr;  // none on some pages
  bool _isStanding = false;

  inline static int _currentTab = 0;
  inline static Ref<ChangeGamePanelController> _instance;
};
