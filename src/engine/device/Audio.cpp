#include "engine/device/Audio.h"

#include <SDL_mixer.h>

#include <algorithm>
#include <cstring>

#include "engine/base/Log.h"

namespace {
constexpr double kSecondsToSleep = 30;
constexpr int kMostHeard = 24;
constexpr int kFade = 40, kMusicFade = 100;  // milliseconds
constexpr int kBlock = 512;                  // samples; a fade has one step for each of them

template <class T>
T NumberAt(const std::string& bytes, size_t place) {
  T number{};
  if (place + sizeof number <= bytes.size()) std::memcpy(&number, bytes.data() + place, sizeof number);
  return number;
}

// The length of an Ogg Vorbis file in seconds: its last page tells the number of the last sample, its first the rate.
double LengthOf(const std::string& bytes) {
  const size_t header = bytes.find("\x01vorbis"), lastPage = bytes.rfind("OggS");
  if (header == std::string::npos || lastPage == std::string::npos) return 0;
  const auto rate = NumberAt<uint32_t>(bytes, header + 12);
  const auto samples = NumberAt<int64_t>(bytes, lastPage + 6);
  return rate && samples > 0 ? static_cast<double>(samples) / rate : 0;
}

int MixVolume(float volume) {
  return static_cast<int>(std::lround(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME));
}
}  // namespace

// The device and the clips in its format. It opens with the first sound.
class Audio::Output {
 public:
  explicit Output(const Resources& resources) : _resources(resources) {}
  ~Output() {
    FreeMusic();
    for (const auto& [path, clip] : _clips) Mix_FreeChunk(clip);
    Close();
  }

  void Play(int channel, const std::string& path, float volume) {
    if (!Open()) return;
    auto [found, isNew] = _clips.try_emplace(path);
    if (isNew) found->second = Mix_LoadWAV(_resources.Find(path).c_str());
    if (!found->second) return;
    Mix_Volume(channel, MixVolume(volume));
    Mix_PlayChannel(channel, found->second, 0);
  }
  void FadeOut(int channel) {
    if (_isOpen) Mix_FadeOutChannel(channel, kFade);
  }

  void PlayMusic(const std::string& path, double from, float volume) {
    FreeMusic();
    if (!Open()) return;
    _music = Mix_LoadMUS(_resources.Find(path).c_str());
    if (!_music) return;
    SetMusicVolume(volume);
    Mix_FadeInMusicPos(_music, 1, kMusicFade, from);
  }
  void SetMusicVolume(float volume) {
    if (_isOpen) Mix_VolumeMusic(MixVolume(volume));
  }
  // It's freed when the next one begins: until the fade is over, that would make the game wait.
  void FadeOutMusic() {
    if (_isOpen) Mix_FadeOutMusic(kMusicFade);
  }
  bool IsMusicFadingOut() const { return _isOpen && Mix_FadingMusic() == MIX_FADING_OUT; }

  // Its thread is gone until the next sound. Clips stay as they are, since it opens with the same format again.
  void Close() {
    FreeMusic();
    if (_isOpen) Mix_CloseAudio();
    _isOpen = false;
  }

 private:
  void FreeMusic() {
    if (_isOpen) Mix_HaltMusic();
    if (_music) Mix_FreeMusic(_music);
    _music = nullptr;
  }

  bool Open() {
    if (_isOpen || _isMissing) return _isOpen;
    _isOpen = Mix_OpenAudioDevice(44100, AUDIO_S16SYS, 2, kBlock, nullptr, 0) == 0;
    _isMissing = !_isOpen;
    if (_isMissing) Log::Warning(std::string("There's no sound: ") + Mix_GetError());
    if (_isOpen) Mix_AllocateChannels(std::tuple_size_v<decltype(Audio::_channels)>);
    return _isOpen;
  }

  const Resources& _resources;
  std::map<std::string, Mix_Chunk*> _clips;
  Mix_Music* _music = nullptr;
  bool _isOpen = false;
  bool _isMissing = false;
};

Audio::Audio(std::shared_ptr<Resources> resources, Clock clock, bool useDevice)
    : _resources(std::move(resources)), _clock(std::move(clock)) {
  if (useDevice) _output = std::make_unique<Output>(*_resources);
}

Audio::~Audio() = default;

double Audio::Length(const std::string& clip) {
  const auto [found, isNew] = _lengths.try_emplace(clip);
  if (isNew) {
    const auto bytes = _resources->Read(clip);
    if (bytes) found->second = LengthOf(*bytes);
    if (found->second == 0) Log::Warning("The sound " + clip + " can't be read");
  }
  return found->second;
}

Audio::Voice Audio::Play(const std::string& clip, float volume) {
  const double length = Length(clip);
  if (length == 0) return 0;
  const double now = _clock();
  const auto isHeard = [now](const Channel& channel) { return channel.end > now && !channel.isFading; };
  if (std::ranges::count_if(_channels, isHeard) >= kMostHeard) {
    FadeOut(*std::ranges::min_element(_channels, {}, [&](const Channel& channel) {
      return isHeard(channel) ? channel.voice : std::numeric_limits<Voice>::max();
    }));
  }
  const auto channel = std::ranges::min_element(_channels, {}, &Channel::end);
  *channel = {++_lastVoice, now + length};
  if (_output && volume > 0) _output->Play(static_cast<int>(channel - _channels.begin()), clip, volume);
  return _lastVoice;
}

void Audio::FadeOut(Channel& channel) {
  channel.end = std::min(channel.end, _clock() + kFade / 1000.0);
  channel.isFading = true;
  if (_output) _output->FadeOut(static_cast<int>(&channel - _channels.data()));
}

void Audio::Stop(Voice voice) {
  for (Channel& channel : _channels) {
    if (channel.voice == voice && voice != 0) FadeOut(channel);
  }
}

bool Audio::IsPlaying(Voice voice) const {
  return voice != 0 && std::any_of(_channels.begin(), _channels.end(), [&](const Channel& channel) {
           return channel.voice == voice && !channel.isFading && channel.end > _clock();
         });
}

void Audio::PlayMusic(const std::string& clip) {
  StopMusic();
  _music = clip;
  _musicEnd = _clock() + Length(clip);
  ApplyMusic();
}

void Audio::PauseMusic() {
  if (!IsMusicPlaying()) return;
  _musicLeft = _musicEnd - _clock();
  _musicEnd = 0;
  ApplyMusic();
}

void Audio::ResumeMusic() {
  if (_musicLeft == 0) return;
  _musicEnd = _clock() + _musicLeft;
  _musicLeft = 0;
  ApplyMusic();
}

void Audio::StopMusic() {
  _musicEnd = _musicLeft = 0;
  ApplyMusic();
}

void Audio::SetMusicVolume(float volume) {
  _musicVolume = volume;
  if (_output && volume > 0) _output->SetMusicVolume(volume);
  ApplyMusic();
}

bool Audio::IsMusicPlaying() const {
  return _musicEnd > _clock();
}

// Muted music isn't decoded; it comes back at the place it would have reached.
void Audio::ApplyMusic() {
  const bool isHeard = IsMusicPlaying() && _musicVolume > 0;
  if (!_output || isHeard == _isMusicHeard || _output->IsMusicFadingOut()) return;
  _isMusicHeard = isHeard;
  if (isHeard) {
    _output->PlayMusic(_music, Length(_music) - (_musicEnd - _clock()), _musicVolume);
  } else {
    _output->FadeOutMusic();
  }
}

void Audio::Update() {
  if (!_output) return;
  ApplyMusic();
  const double now = _clock();
  if (_isMusicHeard) _lastHeard = now;
  for (const Channel& channel : _channels) _lastHeard = std::max(_lastHeard, std::min(channel.end, now));
  if (now - _lastHeard > kSecondsToSleep) _output->Close();
}

void Audio::SetForeground(bool isForeground) {
  if (isForeground) return ResumeMusic();
  PauseMusic();
  if (_output) _output->Close();
}
