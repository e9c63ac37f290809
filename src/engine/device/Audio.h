// Plays sounds, up to 24 at once, and one piece of music beside them. Clips are named by their resource path and
// loaded when they are first played; a missing one is silent. Without a sound device everything goes on as if it
// played: lengths and ends follow the clock.
#pragma once

#include <array>
#include <map>
#include <memory>
#include <string>

#include "engine/device/MainThread.h"
#include "engine/device/Resources.h"

class Audio {
 public:
  // One playing of a clip. 0 when nothing plays.
  using Voice = int;

  Audio(std::shared_ptr<Resources> resources, Clock clock, bool useDevice);
  ~Audio();

  // Volumes go from 0 to 1. When too much is heard at once, the oldest sound gives way.
  Voice Play(const std::string& clip, float volume);
  // Sounds and music that end early fade away in a moment.
  void Stop(Voice voice);
  bool IsPlaying(Voice voice) const;

  // In seconds; 0 for a missing clip.
  double Length(const std::string& clip);

  // Plays a clip once as the music, from its start, in place of any other music. Its volume stays as it was set.
  void PlayMusic(const std::string& clip);
  void PauseMusic();
  void ResumeMusic();
  void StopMusic();
  void SetMusicVolume(float volume);
  bool IsMusicPlaying() const;

  // Once a frame: closes the sound device when nothing has been heard for a while.
  void Update();
  // In the background nothing is heard, and the music waits.
  void SetForeground(bool isForeground);

 private:
  class Output;
  struct Channel {
    Voice voice = 0;
    double end = 0;
    bool isFading = false;
  };

  void FadeOut(Channel& channel);
  // Brings what is heard of the music in line with what should be.
  void ApplyMusic();

  const std::shared_ptr<Resources> _resources;
  const Clock _clock;
  std::unique_ptr<Output> _output;  // none when silent
  std::map<std::string, double> _lengths;
  std::array<Channel, 32> _channels;  // more than are heard, so that those that fade have a place
  Voice _lastVoice = 0;
  std::string _music;
  double _musicEnd = 0;
  double _musicLeft = 0;  // what remains of paused music
  float _musicVolume = 1;
  bool _isMusicHeard = false;
  double _lastHeard = 0;
};
