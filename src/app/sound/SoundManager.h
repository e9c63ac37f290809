// All sound: effects, a shuffled list of music, the player's three switches and two volumes. Lives across scenes.
//
//   SoundManager::PlayWinSoundEffect();
//   SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_DEAL, 0.5f);
#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/base/Decimal.h"
#include "engine/device/Audio.h"
#include "engine/scene/Component.h"

class SoundManager : public Component {
 public:
  static SoundManager* GetInstance();

  // ---- effects
  // Volumes go from 0 to 1. Wins and coins have a volume of their own. Of two results only the later one is heard to
  // its end.
  Audio::Voice PlaySoundEffect(const std::string& audioName, float amplifier = 1);
  void StopSoundEffect(Audio::Voice voice);
  // `count` times, `interval` seconds apart.
  void PlaySoundEffectLoop(const std::string& audioName, float interval, int count, float amplifier = 1);
  // Once a frame, however many ask for it. Silent during the first seconds of the game, when the first scenes open.
  void PlaySoundTap();
  void PlayChipMove();

  static void PlayButtonTapSound() { GetInstance()->PlaySoundTap(); }
  static void PlayWinSoundEffect();
  static void PlayLostSound();
  static void PlayDrawSound();
  // Of what a round has brought in all: a win, a loss, or a push.
  static void PlayResultSound(const Decimal& change);
  // More than a win.
  static void PlayJackpotSound();
  static void PlayRoyalFlushSound();
  static void PlayDingSound();
  static void PlayStartGameSound();
  static void PlayKachingSound();
  static void PlayMyTurnSound();
  static void PlayCashSound();

  // ---- music: tracks 0 to kTracks - 1
  static constexpr int kTracks = 10;
  void SetListBackgroundMusic(const std::vector<int>& tracks);
  // Plays the list in random order until stopped. Started with Run.
  Task LoopBackgroundSound();
  // Plays one track once and returns its length in seconds.
  float PlayBackgroundMusic(int index);
  // Ends the music, and repeated effects with it.
  void StopBackgroundMusic();
  void ChangeBackgroundTrack();

  // ---- switches, kept in the player's store
  bool IsSoundPlaying() const { return _isSoundPlaying; }
  bool IsBackgroundSoundPlaying() const { return _isBackgroundSoundPlaying; }
  bool IsOverallSoundPlaying() const { return _isOverallSoundPlaying; }
  void SetSoundPlaying(bool on);
  void SetBackgroundSoundPlaying(bool on);
  void OnToggleAudioOnOff() { SetSoundPlaying(!_isSoundPlaying); }
  void MuteSound() { SetSoundPlaying(false); }
  void UnMuteSound() { SetSoundPlaying(true); }
  void MuteBackgroundSound() { SetBackgroundSoundPlaying(false); }
  void UnMuteBackgroundSound() { SetBackgroundSoundPlaying(true); }
  // The master switch: sets the other two as well.
  void SetOverallSoundPlaying(bool on);

  // ---- volumes, 0 to 1
  void UpdateSFXVolume(float value);
  void UpdateBgMusicVolume(float value);

  void Awake() override;

 private:
  float DetermineVolumnAmplifierForEachSound(const std::string& audioName, float amplifier) const;
  Task Repeat(std::string audioName, float interval, int count, float amplifier);
  float MusicVolume() const;
  void UpdateAudioSetting() const;

  bool _isSoundPlaying = true, _isBackgroundSoundPlaying = true, _isOverallSoundPlaying = true;
  float _bgMusicVolume = 0.5f, _sfxVolume = 1;
  bool _isNewVer = false;  // the volumes have been set by sliders
  std::vector<int> _listBackgroundMusic;
  std::map<std::string, double> _lastStarts;  // of each effect
  Audio::Voice _lastResult = 0;
  double _lastTimePlayCash = -1;
  long _lastTap = -1;  // the frame
};
