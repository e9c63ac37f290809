// The chooser of the collection: all games whose tables exist, each always at the same place, in as many rows as they
// need. It leads from any table to any other, and to the people behind the game.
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

  // The games of a shelf whose tables can be opened.
  static std::vector<const GameInfo*> Offered(GameShelf shelf);

 private:
  struct Page;
  static Page PageOfAll(Vec2 room);
  static Page ShelfPage(GameShelf shelf, Vec2 room);

  void Layout();
  void ShowPage();
  void ShowNewGameEffect();

  Vec2 _size;
  Object* _panel = nullptr;
  Object* _page = nullptr;
  ChangeGAmePanelGameIcon* _newest = nullptr;  // none on some pages
  bool _isStanding = false;

  inline static int _currentTab = 0;
  inline static Ref<ChangeGamePanelController> _instance;
};
