// Shows a new player where the other games are.
#pragma once

#include "engine/scene/Object.h"

class MoreGameGuidePanel : public Component {
 public:
  // The button that opens the other games. The table that has one sets it.
  inline static Ref<Object> MoreGamesButton;

  void Layout();
  void OnClickOK();

 private:
  Object* _panelGuide = nullptr;
  Object* _panelMoreGameButton = nullptr;  // a bright copy of the button, at its place
};

namespace Utility {

// Makes a new guide and notes the time, from which UserController::CanShowMoreGameGuide counts.
void ShowMoreGameGuide();

}  // namespace Utility
