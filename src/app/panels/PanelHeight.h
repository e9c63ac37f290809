// For panels that have less to show at times: they lose height at their lower end, and what lies on them stays.
#pragma once

#include "engine/scene/Object.h"

inline void SetPanelHeight(Object* panel, float whole, float height) {
  panel->SetSize({panel->Size().x, height});
  panel->SetPivot({0.5f, 1 - whole / 2 / height});
}
