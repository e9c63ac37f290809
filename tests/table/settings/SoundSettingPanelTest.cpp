/*
 * Exercises the sound settings on a bare table: the delayed start of the music, the stored track
 * list, the volumes and the master switch. A section is initialised and shown, then driven by taps
 * and simulated time. SoundManager is one shared instance, so the music is stopped by hand before
 * a check whether something starts it again.
 */
#include "engine/device/Clients.h"
#include "table/settings/OpenTable.h"
#include "table/settings/SettingPanel.h"
#include "table/settings/SoundSettingPanel.h"

using Saver = MyPlayerDataSaver;

class SoundSettingPanelTest : public OpenTable {
 protected:
  static SoundSettingPanel* NewSection() {
    auto* section = SoundSettingPanel::Make(World::Scene());
    section->Init();
    section->Show();
    return section;
  }
  static bool IsMusicPlaying() { return Clients::Current().audio->IsMusicPlaying(); }
};

TEST_F(SoundSettingPanelTest, TheMusicStartsOnceInARunOfTheGame) {
  NewSection();
  player.Wait(4.8);
  EXPECT_FALSE(IsMusicPlaying());
  // The start comes about five seconds after Show: silent at 4.8, playing at 5.2.
  player.Wait(0.4);
  EXPECT_TRUE(IsMusicPlaying());
  SoundManager::GetInstance()->StopBackgroundMusic();
  Open(GameType::BLACKJACK);
  NewSection();
  player.Wait(10);
  EXPECT_FALSE(IsMusicPlaying());
}

TEST_F(SoundSettingPanelTest, ThePlaylistIsWhatIsStored) {
  const struct {
    const char *stored, *toggled, *then;
  } cases[] = {
      {"2,5", "Last call", "2,5,9"},         // added at its end
      {"2,5", "Gold leaf", "5"},             // taken out
      {"5", "Paper lanterns", "0"},          // one always stays
      {"7,x,12,,-1,7,3", "Blue neon", "3"},  // what is no track is left out
      {"nonsense", "Velvet hour", "1,2,3,4,5,6,7,8,9"},
  };
  // In the fourth row x, 12, the empty entry and -1 are dropped; the tap takes out both sevens and
  // leaves 3.
  for (const auto& one : cases) {
    Saver::SetString("BgmList", one.stored);
    SoundSettingPanel* section = NewSection();
    Tap({one.toggled});
    section->OnClose();
    EXPECT_EQ(Saver::GetString("BgmList", ""), one.then) << one.stored;
    // Otherwise the next row's tap could find the track in the old section, as both would be in
    // one scene.
    section->Owner()->Destroy();
  }
}

TEST_F(SoundSettingPanelTest, ClosingRestartsTheMusicOnlyAfterAChange) {
  SoundSettingPanel* section = NewSection();
  player.Wait(6);
  SoundManager::GetInstance()->StopBackgroundMusic();
  // Off and on again changes the order but not the set of tracks, so nothing is stored either.
  Tap({"Late train", "Late train"});
  section->OnClose();
  EXPECT_FALSE(IsMusicPlaying()) << "the same tracks in another order";
  EXPECT_EQ(Saver::GetString("BgmList", "none"), "none");

  section->Show();
  Tap({"icons/play", "icons/play"});
  EXPECT_FALSE(IsMusicPlaying());
  Tap({"icons/play"});
  EXPECT_TRUE(IsMusicPlaying());
  player.Wait(300);
  EXPECT_FALSE(IsMusicPlaying()) << "the playlist waits until the panel closes";
  section->OnClose();
  EXPECT_TRUE(IsMusicPlaying());
  SoundManager::GetInstance()->StopBackgroundMusic();
  section->OnClose();
  EXPECT_FALSE(IsMusicPlaying()) << "nothing since";
}

TEST_F(SoundSettingPanelTest, VolumesAreKeptAndStayInTheirRange) {
  Saver::SetInt("SFXVolume", 400);
  NewSection();
  EXPECT_EQ(Saver::GetInt("SFXVolume", 0), 100);
  // The plus ends at the limit of 100 and the minus takes 5 off.
  Tap({"icons/plus", "icons/minus"});  // the topmost ones are those of the music
  EXPECT_EQ(Saver::GetInt("BGMusicVolume", 0), 95);
  EXPECT_TRUE(player.Sees("95%"));
  player.TapAt({50, SoundSettingPanel::kSize.y / 2 - 42});
  EXPECT_EQ(Saver::GetInt("SFXVolume", 0), 50);
}

TEST_F(SoundSettingPanelTest, OneSwitchSilencesAll) {
  SettingPanel::Make(World::Scene(), {1220, 84});
  // Sound starts switched on, so the first tap gives false and the second true, for both kinds.
  for (const bool isOn : {false, true}) {
    Tap({"All sound"});
    EXPECT_EQ(SoundManager::GetInstance()->IsSoundPlaying(), isOn);
    EXPECT_EQ(SoundManager::GetInstance()->IsBackgroundSoundPlaying(), isOn);
  }
}
