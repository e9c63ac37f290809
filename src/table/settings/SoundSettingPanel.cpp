#include "table/settings/SoundSettingPanel.h"

#include <sstream>

#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"
#include "services/AdsManager.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static constexpr int kTracks = SoundManager::kTracks;
static constexpr std::array<const char*, kTracks> kTrackNames = {
    "Velvet hour",    "Late train",   "Gold leaf", "Palm terrace",   "Slow river",
    "Paper lanterns", "Corner table", "Blue neon", "Harbour lights", "Last call"};
static constexpr const char* kAllTracks = "0,1,2,3,4,5,6,7,8,9";

static constexpr float kPitch = 96, kStep = 5;
static constexpr Vec2 kRow{SoundSettingPanel::kSize.x, 84}, kTrack{(kRow.x - 12) / 2, 84};
static constexpr float kFirstMusic = 5;                       // seconds after the first table opens
static constexpr double kQuietStart = 9, kBetweenTaps = 0.1;  // seconds

// ---- the playlist as it's stored: "0,3,7". What is no track is left out; without any, all are played.

static std::vector<int> ReadTracks(const std::string& text) {
  std::vector<int> tracks;
  std::stringstream parts(text);
  for (std::string part; std::getline(parts, part, ',');) {
    const bool isTrack = part.size() == 1 && part[0] >= '0' && part[0] <= '9';
    if (isTrack && std::ranges::find(tracks, part[0] - '0') == tracks.end()) tracks.push_back(part[0] - '0');
  }
  return tracks.empty() ? ReadTracks(kAllTracks) : tracks;
}

static std::string TextOf(const std::vector<int>& tracks) {
  std::string text;
  for (const int track : tracks) text += (text.empty() ? "" : ",") + std::to_string(track);
  return text;
}

// ---- how it looks

SoundSettingPanel* SoundSettingPanel::Make(Object* parent) {
  Object* object = Build::Group(parent, {}, "sound");
  object->SetSize(kSize);
  return object->Add<SoundSettingPanel>();
}

void SoundSettingPanel::OnAdd() {
  float y = (kSize.y - kRow.y) / 2;
  LayoutVolume(_sfx, "Effects", y, [this] { OnSFXSliderValueChange(); });
  LayoutVolume(_bgMusic, "Music", y -= kPitch, [this] { ExecuteChange(_bgMusic); });
  for (int track = 0; track < kTracks; ++track) {
    const float x = (kRow.x - kTrack.x) / 2 * (track % 2 ? 1.0f : -1.0f);
    if (track % 2 == 0) y -= kPitch;
    auto* toggle = SettingPanelToggleItem::Make(Owner(), kTrackNames[static_cast<size_t>(track)], {x, y}, kTrack,
                                                [this, track] { OnClickBackgroundSoundItemToggle(track); });
    _listBackgroundItemToggle.push_back(toggle);
    _listBackgroundItemChooser.push_back(
        BackgroundSoundChooserItem::Make(toggle->Owner(), {kTrack.x / 2 - 206, 0}, track,
                                         [this](BackgroundSoundChooserItem* item) { OnClickPlayPauseBGM(item); }));
  }
}

void SoundSettingPanel::LayoutVolume(Volume& volume, const char* text, float y, std::function<void()> changed) {
  Object* row = Build::Row(Owner(), text, {0, y}, kRow);
  volume.slider = Build::Slide(row, {50, 0}, 540, 0, 100, [changed = std::move(changed)](float) { changed(); });
  volume.slider->SetWhole(true);
  Slider* slider = volume.slider;
  Build::IconButton(
      row, "icons/minus", {-300, 0}, [slider] { slider->Set(slider->Value() - kStep); }, 72);
  Build::IconButton(
      row, "icons/plus", {420, 0}, [slider] { slider->Set(slider->Value() + kStep); }, 72);
  volume.percent = Build::Text(row, "", {kRow.x / 2 - 36, 0}, 36, kCream, Align::Right);
  volume.percent->SetHeavy(true);
}

// ---- opened and closed

void SoundSettingPanel::Init() {
  for (const Volume* volume : {&_sfx, &_bgMusic}) {
    volume->slider->SetSilently(static_cast<float>(MyPlayerDataSaver::GetInt(volume->key, 100, 0, 100)));
    ExecuteChange(*volume);
  }
  _listCurrentBGM = ReadTracks(MyPlayerDataSaver::GetString(PlayerPrefKey::BgmList, kAllTracks));
  Show();
  for (int track = 0; track < kTracks; ++track) {
    _listBackgroundItemToggle[static_cast<size_t>(track)]->DoChoosen(Plays(track));
  }
  SoundManager::GetInstance()->SetListBackgroundMusic(_listCurrentBGM);
  StartMusic();
}

void SoundSettingPanel::StartMusic() {
  static Ref<SoundManager> started;
  SoundManager* manager = SoundManager::GetInstance();
  if (started == manager) return;
  started = manager;
  manager->StopBackgroundMusic();
  manager->After(kFirstMusic, [manager] { manager->ChangeBackgroundTrack(); });
}

void SoundSettingPanel::Show() {
  _listStartBGM = _listCurrentBGM;
}

void SoundSettingPanel::OnClose() {
  const bool isChanged = !std::ranges::is_permutation(_listCurrentBGM, _listStartBGM);
  if (isChanged) {
    SoundManager::GetInstance()->SetListBackgroundMusic(_listCurrentBGM);
    MyPlayerDataSaver::SetString(PlayerPrefKey::BgmList, TextOf(_listCurrentBGM));
    Show();
  }
  if (!std::exchange(_didPlayPauseBgmItem, false) && !isChanged) return;
  for (BackgroundSoundChooserItem* item : _listBackgroundItemChooser) item->StopPlaying();
  SoundManager::GetInstance()->ChangeBackgroundTrack();
}

// ---- volumes

void SoundSettingPanel::ExecuteChange(const Volume& volume) {
  const auto value = static_cast<int>(volume.slider->Value());
  volume.percent->SetText(std::to_string(value) + "%");
  MyPlayerDataSaver::SetInt(volume.key, value);
  volume.apply(volume.slider->Value() / 100);
  AdsManager::GetInstancce()->SetAdsVolume(_sfx.slider->Value() / 100, _bgMusic.slider->Value() / 100);
}

// A tap lets the player hear how loud it is. A finger on the slider gives a few of them a second.
void SoundSettingPanel::OnSFXSliderValueChange() {
  ExecuteChange(_sfx);
  const double now = World::RealTime();
  if (now < kQuietStart || now < _lastTap + kBetweenTaps) return;
  _lastTap = now;
  SoundManager::PlayButtonTapSound();
}

// ---- tracks

bool SoundSettingPanel::Plays(int track) const {
  return std::ranges::find(_listCurrentBGM, track) != _listCurrentBGM.end();
}

// One track always stays.
void SoundSettingPanel::OnClickBackgroundSoundItemToggle(int track) {
  if (_listBackgroundItemToggle[static_cast<size_t>(track)]->IsChoosen()) {
    _listCurrentBGM.push_back(track);
  } else {
    std::erase(_listCurrentBGM, track);
  }
  if (!_listCurrentBGM.empty()) return;
  _listCurrentBGM = {0};
  _listBackgroundItemToggle[0]->DoChoosen(true);
}

void SoundSettingPanel::OnClickPlayPauseBGM(BackgroundSoundChooserItem* bgmItem) {
  _didPlayPauseBgmItem = true;
  for (BackgroundSoundChooserItem* item : _listBackgroundItemChooser) {
    if (item != bgmItem) item->StopPlaying();
  }
  bgmItem->OnClickPlayPause();
}
