// The sound section of every settings panel: the volumes of effects and music, and which of the ten tracks are played.
// It also starts the music, once in a run of the game.
#pragma once

#include <functional>
#include <vector>

#include "app/sound/SoundManager.h"
#include "engine/view/Widgets.h"
#include "table/settings/BackgroundSoundChooserItem.h"
#include "table/settings/SettingPanelToggleItem.h"
#include "values/PlayerPrefKey.h"

class SoundSettingPanel : public Component {
 public:
  static constexpr Vec2 kSize{1220, 660};
  static SoundSettingPanel* Make(Object* parent);
  void OnAdd() override;

  // Reads what is stored and brings it into force.
  void Init();
  // Around every opening of the panel that holds the section. Closing keeps what was changed since, and ends a preview.
  void Show();
  void OnClose();

 private:
  // The slider of one volume, with its steps.
  struct Volume {
    const char* key;
    void (*apply)(float share);
    Slider* slider = nullptr;
    Label* percent = nullptr;
  };
  void LayoutVolume(Volume& volume, const char* text, float y, std::function<void()> changed);
  void ExecuteChange(const Volume& volume);
  void OnSFXSliderValueChange();
  void OnClickBackgroundSoundItemToggle(int track);
  void OnClickPlayPauseBGM(BackgroundSoundChooserItem* bgmItem);
  void StartMusic();
  bool Plays(int track) const;

  Volume _sfx{PlayerPrefKey::SFXVolume, [](float share) { SoundManager::GetInstance()->UpdateSFXVolume(share); }};
  Volume _bgMusic{PlayerPrefKey::BGMusicVolume,
                  [](float share) { SoundManager::GetInstance()->UpdateBgMusicVolume(share); }};
  std::vector<SettingPanelToggleItem*> _listBackgroundItemToggle;
  std::vector<BackgroundSoundChooserItem*> _listBackgroundItemChooser;
  std::vector<int> _listCurrentBGM, _listStartBGM;
  bool _didPlayPauseBgmItem = false;
  double _lastTap = 0;
};
