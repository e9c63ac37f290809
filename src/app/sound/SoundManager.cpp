#include "app/sound/SoundManager.h"

#include <span>

#include "engine/base/Random.h"
#include "engine/device/Clients.h"
#include "engine/scene/Object.h"
#include "values/AudioName.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static constexpr float kMusicVolume = 0.4f;  // until the player sets another
static constexpr float kFullMusic = 1.6f;    // a slider at its end is still quieter than the effects
static constexpr float kBetweenTracks = 5;   // seconds
static constexpr double kSameSound = 0.06;   // seconds
static constexpr double kQuietStart = 10;    // seconds without taps

static constexpr std::array kResults = {AudioName::WIN, AudioName::LOSE, AudioName::DRAW, AudioName::KID_WIN,
                                        AudioName::NO_NAME_WIN};
// What is heard again and again lies there in several takes, the later ones with a number behind their name.
static constexpr std::array kWithTakes = {AudioName::CHIP_MOVE, AudioName::COIN, AudioName::RECEIVE_GOLD,
                                          AudioName::CARD_DEAL};
static constexpr int kTakes = 3;

static bool IsOneOf(const std::string& audioName, std::span<const char* const> names) {
  return std::ranges::find(names, audioName) != names.end();
}

static Audio& Device() {
  return *Clients::Current().audio;
}

static std::string Track(int index) {
  return "Sounds\\music\\track" + std::to_string(index);
}

SoundManager* SoundManager::GetInstance() {
  static Ref<SoundManager> instance;
  if (!instance) {
    const auto layout = [](Object* object) { object->Add<SoundManager>(); };
    instance = Object::Build(World::Persistent(), "AudioManager", layout)->Get<SoundManager>();
  }
  return instance.Get();
}

void SoundManager::Awake() {
  _isSoundPlaying = MyPlayerDataSaver::GetInt(PlayerPrefKey::IsSoundPlaying, 1) == 1;
  _isBackgroundSoundPlaying = MyPlayerDataSaver::GetInt(PlayerPrefKey::IsBackgroundSoundPlaying, 1) == 1;
  _isOverallSoundPlaying = MyPlayerDataSaver::GetInt(PlayerPrefKey::IsOverallSoundPlaying, 1) == 1;
  // Applied when it's on, it would undo the other two.
  if (!_isOverallSoundPlaying) SetOverallSoundPlaying(false);
}

// ---- effects

float SoundManager::DetermineVolumnAmplifierForEachSound(const std::string& audioName, float amplifier) const {
  const bool isLoud = audioName == AudioName::WIN || audioName == AudioName::COIN;
  return _sfxVolume * (isLoud ? 0.75f : amplifier);
}

Audio::Voice SoundManager::PlaySoundEffect(const std::string& audioName, float amplifier) {
  // The same sound twice at once is only twice as loud.
  double& lastStart = _lastStarts.try_emplace(audioName, -1).first->second;
  if (!_isSoundPlaying || World::RealTime() - lastStart < kSameSound) return 0;
  lastStart = World::RealTime();
  const bool isResult = IsOneOf(audioName, kResults);
  if (isResult) Device().Stop(_lastResult);
  const int take = IsOneOf(audioName, kWithTakes) ? Random::Aside().Range(0, kTakes) : 0;
  const Audio::Voice voice = Device().Play(audioName + (take ? std::to_string(take + 1) : ""),
                                           DetermineVolumnAmplifierForEachSound(audioName, amplifier));
  if (isResult) _lastResult = voice;
  return voice;
}

void SoundManager::StopSoundEffect(Audio::Voice voice) {
  Device().Stop(voice);
}

void SoundManager::PlaySoundEffectLoop(const std::string& audioName, float interval, int count, float amplifier) {
  if (_isSoundPlaying) Run(Repeat(audioName, interval, count, amplifier));
}

Task SoundManager::Repeat(std::string audioName, float interval, int count, float amplifier) {
  for (int i = 0; i < count; ++i) {
    PlaySoundEffect(audioName, amplifier);
    co_await Seconds(interval);
  }
}

void SoundManager::PlaySoundTap() {
  if (std::exchange(_lastTap, World::Frame()) == World::Frame()) return;
  if (World::RealTime() > kQuietStart) PlaySoundEffect(AudioName::BUTTON_TAP, 0.35f);
}

void SoundManager::PlayChipMove() {
  PlaySoundEffect(AudioName::CHIP_MOVE);
}

void SoundManager::PlayWinSoundEffect() {
  GetInstance()->PlaySoundEffect(AudioName::WIN);
}
void SoundManager::PlayLostSound() {
  GetInstance()->PlaySoundEffect(AudioName::LOSE);
}
void SoundManager::PlayDrawSound() {
  GetInstance()->PlaySoundEffect(AudioName::DRAW);
}
void SoundManager::PlayResultSound(const Decimal& change) {
  change > 0 ? PlayWinSoundEffect() : change < 0 ? PlayLostSound() : PlayDrawSound();
}
void SoundManager::PlayJackpotSound() {
  GetInstance()->PlaySoundEffect(AudioName::NO_NAME_WIN);
}
void SoundManager::PlayRoyalFlushSound() {
  GetInstance()->PlaySoundEffect(AudioName::KID_WIN);
}
void SoundManager::PlayDingSound() {
  GetInstance()->PlaySoundEffect(AudioName::DING);
}
void SoundManager::PlayStartGameSound() {
  GetInstance()->PlaySoundEffect(AudioName::START_GAME, 0.25f);
}
void SoundManager::PlayKachingSound() {
  GetInstance()->PlaySoundEffect(AudioName::KA_CHING, 0.75f);
}
void SoundManager::PlayMyTurnSound() {
  GetInstance()->PlaySoundEffect(AudioName::MY_TURN);
}

// Coins arrive in dozens; they don't all ring.
void SoundManager::PlayCashSound() {
  SoundManager* manager = GetInstance();
  if (World::GameTime() - manager->_lastTimePlayCash <= 0.02) return;
  manager->_lastTimePlayCash = World::GameTime();
  manager->PlaySoundEffect(AudioName::RECEIVE_GOLD, 0.1f);
}

// ---- music

void SoundManager::SetListBackgroundMusic(const std::vector<int>& tracks) {
  _listBackgroundMusic.clear();
  for (const int track : tracks) {
    if (track >= 0 && track < kTracks) _listBackgroundMusic.push_back(track);
  }
}

Task SoundManager::LoopBackgroundSound() {
  int last = -1;
  while (!_listBackgroundMusic.empty()) {
    const int count = static_cast<int>(_listBackgroundMusic.size());
    int next = Random::Aside().Range(0, count);
    while (count > 4 && next == last) next = Random::Aside().Range(0, count);
    last = next;
    const std::string track = Track(_listBackgroundMusic[static_cast<size_t>(next)]);
    Device().PlayMusic(track);
    Device().SetMusicVolume(MusicVolume());
    co_await Seconds(static_cast<float>(Device().Length(track)) + kBetweenTracks);
  }
}

float SoundManager::MusicVolume() const {
  if (!_isBackgroundSoundPlaying) return 0;
  if (_isNewVer) return _bgMusicVolume;
  const bool isWanted = MyPlayerDataSaver::GetInt(PlayerPrefKey::BackGroundSound, 1) == 1;
  return isWanted && _isOverallSoundPlaying ? kMusicVolume : 0;
}

float SoundManager::PlayBackgroundMusic(int index) {
  Device().PlayMusic(Track(index));
  return static_cast<float>(Device().Length(Track(index)));
}

void SoundManager::StopBackgroundMusic() {
  Device().StopMusic();
  StopTasks();
}

void SoundManager::ChangeBackgroundTrack() {
  StopBackgroundMusic();
  Run(LoopBackgroundSound());
}

// ---- switches

void SoundManager::UpdateAudioSetting() const {
  MyPlayerDataSaver::SetInt(PlayerPrefKey::IsSoundPlaying, _isSoundPlaying);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::IsBackgroundSoundPlaying, _isBackgroundSoundPlaying);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::IsOverallSoundPlaying, _isOverallSoundPlaying);
}

void SoundManager::SetSoundPlaying(bool on) {
  _isSoundPlaying = on;
  UpdateAudioSetting();
}

void SoundManager::SetBackgroundSoundPlaying(bool on) {
  _isBackgroundSoundPlaying = on;
  Device().SetMusicVolume(on && !_isNewVer ? kMusicVolume : MusicVolume());
  UpdateAudioSetting();
}

void SoundManager::SetOverallSoundPlaying(bool on) {
  _isOverallSoundPlaying = on;
  SetSoundPlaying(on);
  SetBackgroundSoundPlaying(on);
}

// ---- volumes. Each table sets them when it opens, so they leave alone what the master switch has silenced.

void SoundManager::UpdateSFXVolume(float value) {
  _isNewVer = true;
  _sfxVolume = value;
  if (value > 0 && _isOverallSoundPlaying) _isSoundPlaying = true;
}

void SoundManager::UpdateBgMusicVolume(float value) {
  _isNewVer = true;
  _bgMusicVolume = value / kFullMusic;
  _isBackgroundSoundPlaying = value > 0 && _isOverallSoundPlaying;
  Device().SetMusicVolume(MusicVolume());
}
