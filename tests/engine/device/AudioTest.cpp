#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/device/Audio.h"
#include "engine/device/Surroundings.h"

namespace {
// beep.ogg lasts half a second.
std::shared_ptr<Resources> Beep() {
  return std::make_shared<Resources>("tests/engine/device");
}

bool HasSoundThread() {
  for (const auto& thread : std::filesystem::directory_iterator("/proc/self/task")) {
    std::string name;
    std::ifstream(thread.path() / "comm") >> name;
    if (name.starts_with("SDLAudio")) return true;
  }
  return false;
}

// A thread takes a moment to get its name and to leave the list.
bool IsDeviceAwake(bool expected) {
  for (int i = 0; i < 200 && HasSoundThread() != expected; ++i) usleep(10000);
  return HasSoundThread();
}
}  // namespace

TEST(Audio, FollowsTheClockWithoutADevice) {
  double now = 0;
  Audio audio(
      Beep(), [&] { return now; }, false);
  EXPECT_NEAR(audio.Length("BEEP"), 0.5, 0.001);
  EXPECT_EQ(audio.Length("none"), 0);
  EXPECT_EQ(audio.Play("none", 1), 0);
  const Audio::Voice first = audio.Play("beep", 1);
  now = 0.3;
  EXPECT_TRUE(audio.IsPlaying(first));
  for (int i = 0; i < 24; ++i) audio.Play("beep", 1);
  EXPECT_FALSE(audio.IsPlaying(first));  // it gave way
  const Audio::Voice last = audio.Play("beep", 1);
  now = 0.9;
  EXPECT_FALSE(audio.IsPlaying(last));

  audio.PlayMusic("beep");
  now += 0.3;
  audio.PauseMusic();
  now += 10;
  EXPECT_FALSE(audio.IsMusicPlaying());
  audio.ResumeMusic();
  now += 0.1;
  EXPECT_TRUE(audio.IsMusicPlaying());
  now += 0.2;
  EXPECT_FALSE(audio.IsMusicPlaying());
}

TEST(Audio, ItsDeviceWakesWithASoundAndSleepsWhenNothingIsHeard) {
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  double now = 0;
  const LogLines log;
  Audio audio(
      Beep(), [&] { return now; }, true);
  const std::pair<const char*, std::function<void()>> sounds[] = {
      {"effect", [&] { audio.Play("beep", 0.5f); }},
      {"music", [&] { audio.PlayMusic("beep"); }},
      {"resumed music",
       [&] {
         audio.PlayMusic("beep");
         audio.SetForeground(false);
         EXPECT_FALSE(IsDeviceAwake(false));
         audio.SetForeground(true);
       }},
      {"music that was silent",
       [&] {
         audio.SetMusicVolume(0);
         audio.PlayMusic("beep");
         EXPECT_FALSE(IsDeviceAwake(false));
         audio.SetMusicVolume(1);
       }},
  };
  for (const auto& [name, play] : sounds) {
    EXPECT_FALSE(IsDeviceAwake(false)) << name;
    play();
    audio.Update();
    EXPECT_TRUE(IsDeviceAwake(true)) << name;
    now += 60;
    audio.Update();
  }
  EXPECT_FALSE(IsDeviceAwake(false));
  EXPECT_TRUE(log.lines.empty());
}
