// Closes the panel on which it sits.
#pragma once

#include "app/show/Animation.h"
#include "app/sound/SoundManager.h"

class OnClickDisablePanel : public Component {
 public:
  void OnClick() {
    SoundManager::PlayButtonTapSound();
    Utility::AnimHide(Owner());
  }
};
