#include "app/Shell.h"
#include "app/sound/SoundManager.h"
#include "engine/device/Clients.h"
#include "values/AudioName.h"

class SoundManagerTest : public Shell {
 protected:
  SoundManagerTest() { Start(); }
  // The manager of a new run of the game.
  SoundManager& Restarted() {
    World::Reset();
    return *SoundManager::GetInstance();
  }
};

TEST_F(SoundManagerTest, TheSwitchesAreKept) {
  EXPECT_TRUE(SoundManager::GetInstance()->IsSoundPlaying());
  SoundManager::GetInstance()->MuteSound();
  EXPECT_FALSE(Restarted().IsSoundPlaying());
  EXPECT_TRUE(Restarted().IsBackgroundSoundPlaying());
  EXPECT_TRUE(Restarted().IsOverallSoundPlaying());
}

TEST_F(SoundManagerTest, TheMasterSwitchSilencesWhateverATableSets) {
  SoundManager::GetInstance()->SetOverallSoundPlaying(false);
  SoundManager& manager = Restarted();
  manager.UpdateSFXVolume(1);
  manager.UpdateBgMusicVolume(1);
  EXPECT_FALSE(manager.IsSoundPlaying());
  EXPECT_FALSE(manager.IsBackgroundSoundPlaying());

  manager.SetOverallSoundPlaying(true);
  EXPECT_TRUE(manager.IsSoundPlaying());
  EXPECT_TRUE(manager.IsBackgroundSoundPlaying());
  manager.UpdateSFXVolume(0);
  manager.UpdateBgMusicVolume(0);
  EXPECT_TRUE(manager.IsSoundPlaying());
  EXPECT_FALSE(manager.IsBackgroundSoundPlaying());
}

TEST_F(SoundManagerTest, WhatIsMutedIsSilent) {
  Audio& audio = *Clients::Current().audio;
  const Audio::Voice before = audio.Play(AudioName::WIN, 0);
  SoundManager::GetInstance()->MuteSound();
  SoundManager::PlayWinSoundEffect();
  EXPECT_EQ(audio.Play(AudioName::WIN, 0), before + 1);
}

TEST_F(SoundManagerTest, WhenTooMuchIsHeardTheOldestSoundGivesWay) {
  Audio& audio = *Clients::Current().audio;
  const Audio::Voice oldest = audio.Play(AudioName::WIN, 0);
  for (int i = 0; i < 22; ++i) audio.Play(AudioName::WIN, 0);
  const Audio::Voice brief = audio.Play(AudioName::BUTTON_TAP, 0);
  audio.Play(AudioName::WIN, 0);
  EXPECT_TRUE(audio.IsPlaying(brief));
  EXPECT_FALSE(audio.IsPlaying(oldest));
}

TEST_F(SoundManagerTest, OfTwoResultsTheLaterOneIsHeard) {
  Audio& audio = *Clients::Current().audio;
  const Audio::Voice before = audio.Play(AudioName::DING, 0);
  SoundManager::PlayWinSoundEffect();
  SoundManager::PlayLostSound();
  EXPECT_TRUE(audio.IsPlaying(before));
  EXPECT_FALSE(audio.IsPlaying(before + 1));
  EXPECT_TRUE(audio.IsPlaying(before + 2));
}

// What tells the length of a sound file: its rate of 1 a second, and so many samples.
static std::string Clip(char seconds) {
  const std::string zeros(7, 0);
  return "\1vorbis" + zeros.substr(2) + '\1' + zeros + "OggS" + zeros.substr(5) + seconds + zeros;
}

TEST_F(SoundManagerTest, ADozenChipsAtOnceAreAsLoudAsOne) {
  Audio& audio = *Clients::Current().audio;
  ASSERT_GT(audio.Length(AudioName::CHIP_MOVE), 0);
  for (int frame = 0; frame < 2; ++frame) {
    const Audio::Voice before = audio.Play(AudioName::CHIP_MOVE, 0);
    for (int chip = 0; chip < 12; ++chip) SoundManager::GetInstance()->PlayChipMove();
    EXPECT_EQ(audio.Play(AudioName::CHIP_MOVE, 0), before + 2);
    player.Wait(0.1);
  }
}

TEST_F(SoundManagerTest, TheMusicGoesOnWithAnotherTrackUntilItIsStopped) {
  // Track n lasts n + 1 seconds, so its length tells which one was played.
  const std::filesystem::path folder = testing::TempDir() + "/sounds" + std::to_string(getpid());
  for (char track = 0; track < 5; ++track) {
    Files::WriteWhole(folder / ("Sounds/music/track" + std::to_string(track) + ".ogg"),
                      Clip(static_cast<char>(track + 1)));
  }
  Clients::Current().audio = std::make_shared<Audio>(std::make_shared<Resources>(folder), World::RealTime, false);
  const auto isPlaying = [] { return Clients::Current().audio->IsMusicPlaying(); };

  SoundManager& manager = *SoundManager::GetInstance();
  manager.SetListBackgroundMusic({0, 1, 2, 3, 4, 99});
  manager.ChangeBackgroundTrack();
  std::vector<int> lengths;
  for (int tenth = 0, begin = 0; tenth < 3000; ++tenth) {
    const bool before = isPlaying();
    player.Wait(0.1);
    if (isPlaying() && !before) begin = tenth;
    if (!isPlaying() && before) lengths.push_back((tenth - begin + 5) / 10);
  }
  EXPECT_GT(lengths.size(), 30u);
  EXPECT_EQ(std::adjacent_find(lengths.begin(), lengths.end()), lengths.end()) << "twice in a row";
  EXPECT_EQ(std::set<int>(lengths.begin(), lengths.end()).size(), 5u);

  manager.StopBackgroundMusic();
  for (int second = 0; second < 20; ++second) {
    EXPECT_FALSE(isPlaying());
    player.Wait(1);
  }
  std::filesystem::remove_all(folder);
}
