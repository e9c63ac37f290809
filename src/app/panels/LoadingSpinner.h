// Turns above everything else while the player has to wait, and takes all touches meanwhile.
#pragma once

#include "app/panels/BasePopup.h"

class LoadingSpinner : public BasePopup<LoadingSpinner> {
 public:
  static void Show();
  static void Hide();

  void Layout();
  void Update() override;

 private:
  Object* _spinner = nullptr;
};
