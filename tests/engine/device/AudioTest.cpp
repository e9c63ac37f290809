#include <gtest/gtest.h>

#include "engine/device/Audio.h"
#include "engine/device/Surroundings.h"

namespace {
// beep.ogg lasts half a second.
std::shared_ptr<Resources> Beep() {
  return std::make_shared<Resources>("tests/engine/device");
}

size_t Threads() {
  return std::distance(std::filesystem::directory_iterator("/proc/self/task"), std::filesystem::directory_iterator());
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
  for (int i = 0; i < 16; ++i) audio.Play("beep", 1);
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
  const size_t resting = Threads();
  const auto sounds = [&] { return Threads() > resting; };
  const auto rest = [&] {
    now += 60;
    audio.Update();
    return !sounds();
  };
  EXPECT_FALSE(sounds());
  for (int round = 0; round < 2; ++round) {
    audio.Play("beep", 0.5f);
    EXPECT_TRUE(sounds());
    EXPECT_TRUE(rest());
    audio.PlayMusic("beep");
    now += 0.1;
    audio.Update();
    EXPECT_TRUE(sounds());
    audio.PauseMusic();
    EXPECT_TRUE(rest());
    audio.ResumeMusic();
    EXPECT_TRUE(sounds());
    EXPECT_TRUE(rest());
  }
  audio.SetMusicVolume(0);
  audio.PlayMusic("beep");
  EXPECT_FALSE(sounds());
  audio.SetMusicVolume(1);
  EXPECT_TRUE(sounds());
  EXPECT_TRUE(log.lines.empty());
}
