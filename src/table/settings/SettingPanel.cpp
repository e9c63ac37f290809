#include "table/settings/SettingPanel.h"

#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"
#include "table/settings/CardCustomPanel.h"
#include "table/settings/SettingLink.h"

SettingPanel* SettingPanel::Make(Object* parent, Vec2 size) {
  Object* row = Build::Group(parent, {}, "shared settings");
  row->SetSize(size);
  auto* panel = row->Add<SettingPanel>();
  const Vec2 half{(size.x - 12) / 2, size.y};
  const float x = (size.x - half.x) / 2;
  panel->_overallSoundItem =
      SettingPanelToggleItem::Make(row, "All sound", {-x, 0}, half, [panel] { panel->OnOverallSoundToggleClick(); });
  SettingLink::Make(row, "Card back", {x, 0}, half, [panel] { panel->OnClickCustomMizeCard(); });
  return panel;
}

void SettingPanel::OnClickShow() {
  _overallSoundItem->DoChoosen(SoundManager::GetInstance()->IsOverallSoundPlaying());
}

void SettingPanel::OnOverallSoundToggleClick() {
  SoundManager::GetInstance()->SetOverallSoundPlaying(_overallSoundItem->IsChoosen());
  SoundManager::PlayButtonTapSound();
}

void SettingPanel::OnClickCustomMizeCard() {
  CardCustomPanel::GetInstance(false)->OnClickShowPanel();
}
