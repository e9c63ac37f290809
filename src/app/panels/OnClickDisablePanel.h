// Closes the panel on which it sits.
#pragma once

#include "app/show/Animation.h"

class OnClickDisablePanel : public Component {
 public:
  void OnClick() { Utility::AnimHide(Owner()); }
};
