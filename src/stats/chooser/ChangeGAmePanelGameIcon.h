// A game in the chooser: a tile of its felt that opens it. The game being played is golden and does nothing.
#pragma once

#include <string>

#include "engine/scene/Object.h"
#include "values/GameCatalogue.h"

class ChangeGAmePanelGameIcon : public Component {
 public:
  static ChangeGAmePanelGameIcon* Make(Object* parent, const GameInfo& game, Vec2 place, Vec2 size);

  void OnClick();
  // A spark runs round the tile, for as long as it's shown.
  void ShowNewGameEffect();

 private:
  GameType _myGameType{};
};

// The picture of a game: "tiles/" and "games/" hold one each.
std::string PictureOf(const std::string& folder, GameType game);
