#include "app/panels/LoadingSpinner.h"

#include "engine/view/Build.h"

static constexpr int kAboveAllPanels = 9999;
static constexpr float kTurn = -296;  // degrees a second

void LoadingSpinner::Show() {
  GetInstance()->Owner()->SetActive(true);
}

void LoadingSpinner::Hide() {
  if (Exists()) GetInstance()->Owner()->SetActive(false);
}

void LoadingSpinner::Layout() {
  Owner()->SetOrder(kAboveAllPanels);
  Build::Mask(Owner());
  _spinner = Build::Picture(Owner(), "ui/spinner", {}, {160, 160})->Owner();
}

void LoadingSpinner::Update() {
  _spinner->SetRotation({0, 0, std::fmod(_spinner->Rotation().z + kTurn * World::Delta(), 360.0f)});
}
