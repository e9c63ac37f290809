// The first scene: shows the name of the house for a moment, then opens the first game. The whole collection begins
// with its flagship, a one-game edition with its only game.
#pragma once

#include <string>

#include "engine/scene/Component.h"
#include "values/GameCatalogue.h"

class EntryScene : public Component {
 public:
  static constexpr const char* kName = "EntryScene";

  void Start() override;
  static void Layout(Object* scene);

 private:
  Task DelayLoad();
};

class EntrySceneIsolate : public Component {
 public:
  static constexpr const char* kName = "EntrySceneIsolate";

  explicit EntrySceneIsolate(GameType game) : _myGameType(game) {}
  void Start() override;
  static void Layout(Object* scene, GameType game);

 private:
  Task DelayLoad();
  const GameType _myGameType;
};
