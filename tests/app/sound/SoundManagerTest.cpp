#include "app/Shell.h"
#include "app/sound/SoundManager.h"
#include "engine/device/Clients.h"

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
