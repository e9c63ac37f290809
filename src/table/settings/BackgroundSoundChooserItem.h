// Plays a track of the music for the player to listen to, and shows how far it is.
#pragma once

#include <functional>

#include "engine/view/Image.h"

class BackgroundSoundChooserItem : public Component {
 public:
  static BackgroundSoundChooserItem* Make(Object* parent, Vec2 place, int track,
                                          std::function<void(BackgroundSoundChooserItem*)> clicked);

  void OnClickPlayPause();
  void StopPlaying();
  void Update() override;

 private:
  void ShowPlaying(bool isPlaying);

  int _index = 0;
  Image* _icon = nullptr;
  Image* _progress = nullptr;
  bool _isPlaying = false;
  double _start = 0;
  float _length = 0;
};
