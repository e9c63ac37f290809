#include "table/settings/SpeedPanelController.h"

#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "values/GameCatalogue.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static constexpr Vec2 kPlace{412, 482}, kSize{190, 96};

static std::string Key() {
  return PlayerPrefKey::SpeedPanelCurrentSpeed + Utility::GetGameName();
}

SpeedPanelController* SpeedPanelController::Make(Object* parent, std::function<void()> changed) {
  Object* object = Build::Group(parent, kPlace, "speed");
  object->Add<AtEdge>(Vec2{1, 1});
  object->SetSize(kSize);
  auto* panel = object->Add<SpeedPanelController>();
  panel->_changed = std::move(changed);
  Button* button = Build::MakeButton(object, [panel] { panel->OnClickChangeSpeed(); });
  button->face = Build::Group(object);
  Build::Plate(button->face, {}, {kSize.x, 84}, "ui/plate-round");
  for (int i = 0; i < kMarks; ++i) {
    const float x = (static_cast<float>(i) - 1) * 40;
    panel->_listSpeed.push_back(Build::Picture(button->face, "icons/right", {x, 0}, {56, 56}));
  }
  object->SetActive(false);
  return panel;
}

void SpeedPanelController::Init() {
  _currentSpeedLevel = MyPlayerDataSaver::GetInt(Key(), kDefaultLevel, 0, kMarks);
}

void SpeedPanelController::Show(int speed) {
  Owner()->SetActive(true);
  if (speed >= 0) _currentSpeedLevel = std::min(speed, kMarks);
  for (int i = 0; i < kMarks; ++i) {
    // The slowest level is a level, too: it has one plain mark.
    const Color unlit = i == 0 ? kCream : kCream.WithAlpha(0.25f);
    _listSpeed[static_cast<size_t>(i)]->SetColor(i < _currentSpeedLevel ? kGold : unlit);
  }
}

void SpeedPanelController::Dissmiss() {
  Owner()->SetActive(false);
}

void SpeedPanelController::OnClickChangeSpeed() {
  Show(_currentSpeedLevel < kMarks ? _currentSpeedLevel + 1 : 0);
  MyPlayerDataSaver::SetInt(Key(), _currentSpeedLevel);
  if (_changed) _changed();
}
