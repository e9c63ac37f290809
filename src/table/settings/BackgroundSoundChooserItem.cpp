#include "table/settings/BackgroundSoundChooserItem.h"

#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"

static constexpr float kSize = 72;

BackgroundSoundChooserItem* BackgroundSoundChooserItem::Make(Object* parent, Vec2 place, int track,
                                                             std::function<void(BackgroundSoundChooserItem*)> clicked) {
  Button* button = Build::IconButton(parent, "icons/play", place, nullptr, kSize);
  auto* item = button->Owner()->Add<BackgroundSoundChooserItem>();
  button->OnClick([item, clicked = std::move(clicked)] { clicked(item); });
  item->_index = track;
  item->_icon = button->picture;
  item->_progress = Build::Picture(button->face, "ui/ring", {}, {kSize + 6, kSize + 6});
  item->_progress->SetColor(kGold);
  item->ShowPlaying(false);
  return item;
}

void BackgroundSoundChooserItem::ShowPlaying(bool isPlaying) {
  _isPlaying = isPlaying;
  _icon->SetPicture(isPlaying ? "icons/pause" : "icons/play");
  _progress->SetFill(Image::Fill::Radial, 0);
}

void BackgroundSoundChooserItem::OnClickPlayPause() {
  if (_isPlaying) return StopPlaying();
  ShowPlaying(true);
  _start = World::RealTime();
  _length = SoundManager::GetInstance()->PlayBackgroundMusic(_index);
}

void BackgroundSoundChooserItem::StopPlaying() {
  ShowPlaying(false);
  SoundManager::GetInstance()->StopBackgroundMusic();
}

void BackgroundSoundChooserItem::Update() {
  if (!_isPlaying || _length <= 0) return;
  _progress->SetFill(Image::Fill::Radial, static_cast<float>(World::RealTime() - _start) / _length);
}
