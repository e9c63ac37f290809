// A caption that names the game being played.
#pragma once

#include <string>

#include "engine/view/Label.h"

class PlayingPanel : public Component {
 public:
  static PlayingPanel* Make(Object* parent, Vec2 place);

  // For a game with variants. Without a call it's the name of the running game.
  void SetNewGameName(const std::string& name);
  void Start() override;

 private:
  Label* _playingText = nullptr;
  bool _useDefaultName = true;
};
