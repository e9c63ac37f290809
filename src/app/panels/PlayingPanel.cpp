#include "app/panels/PlayingPanel.h"

#include "engine/view/Build.h"
#include "values/GameCatalogue.h"

PlayingPanel* PlayingPanel::Make(Object* parent, Vec2 place) {
  Label* text = Build::Text(parent, "", place, 30, kCream.WithAlpha(0.85f), Align::Center, 420);
  auto* panel = text->Owner()->Add<PlayingPanel>();
  panel->_playingText = text;
  return panel;
}

void PlayingPanel::SetNewGameName(const std::string& name) {
  _playingText->SetText("You're playing: \n" + name);
  _useDefaultName = false;
}

void PlayingPanel::Start() {
  if (_useDefaultName) SetNewGameName(Utility::GetGameTitle());
}
