/*
 * Checks how games, scene names, display names and settings are tied together. The current game
 * follows from the text that Edition::ActiveScene returns, so Enter just replaces that function
 * and no scene is loaded. Edition and PreferenceStore are static state, which the fixture's
 * destructor puts back after each test. Unknown scenes and games must give a fallback, not a
 * failure.
 */
#include <gtest/gtest.h>

#include <set>

#include "engine/base/PreferenceStore.h"
#include "values/GameCatalogue.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"

class GameCatalogueTest : public testing::Test {
 protected:
  ~GameCatalogueTest() override {
    Edition::ActiveScene = nullptr;
    Edition::IsIsolate = false;
    PreferenceStore::Use(nullptr);
  }
  static void Enter(const std::string& scene) {
    Edition::ActiveScene = [scene] { return scene; };
  }
};

TEST_F(GameCatalogueTest, TheSceneTellsTheGame) {
  std::set<std::string> scenes, names;
  for (const GameInfo& game : GameCatalogue::All()) {
    if (!game.HasScene()) {
      EXPECT_EQ(Utility::GetGameSceneNameFromGameType(game.type), "TexasHoldem");
      continue;
    }
    // Two games with one name would share their saved data.
    EXPECT_TRUE(scenes.insert(game.scene).second) << game.scene;
    EXPECT_TRUE(names.insert(game.name).second) << game.name;
    // There and back: the scene derived from a game must lead to the same game.
    Enter(Utility::GetGameSceneNameFromGameType(game.type));
    EXPECT_EQ(Utility::GetCurrentGameType(), game.type);
  }
  EXPECT_GE(scenes.size(), 34u);
  // Upper and lower case count: this isn't the scene Baccarat, and an unknown scene gives the same
  // game as having no scene function at all.
  Enter("baccarat");
  EXPECT_EQ(Utility::GetCurrentGameType(), GameType::CARIBEAN_POKER);
  Edition::ActiveScene = nullptr;
  EXPECT_EQ(Utility::GetCurrentGameType(), GameType::CARIBEAN_POKER);
}

TEST_F(GameCatalogueTest, TheEditionChangesOneName) {
  // A function, as the name is looked up again after IsIsolate changes.
  const auto name = [] { return Utility::GetGameNameFromGameType(GameType::ULTIMATE_TEXAS_HOLDEM); };
  Enter("Baccarat");
  EXPECT_EQ(name(), "Ultimate Poker");
  EXPECT_FALSE(Utility::IsBaccaratIsolate());
  Edition::IsIsolate = true;
  EXPECT_EQ(name(), "Ultimate Texas Holdem");
  EXPECT_EQ(Utility::GetGameTitle(GameType::ULTIMATE_TEXAS_HOLDEM), "Ultimate Texas Hold'em");
  EXPECT_EQ(Utility::GetGameName(), "Baccarat");
  EXPECT_TRUE(Utility::IsBaccaratIsolate());
  Enter("Sicbo");
  EXPECT_FALSE(Utility::IsBaccaratIsolate());
}

TEST_F(GameCatalogueTest, UnknownGamesHaveARow) {
  for (const int type : {-1, static_cast<int>(GameCatalogue::All().size()), INT32_MAX}) {
    EXPECT_EQ(Utility::GetGameNameFromGameType(static_cast<GameType>(type)), "TexasHoldem");
    EXPECT_EQ(GameCatalogue::Of(static_cast<GameType>(type)).reporter, GameType::FOUR_CARD_POKER);
  }
  EXPECT_EQ(GameCatalogue::Of(GameType::FLUSH_RUSH).reporter, GameType::MIS_STUD);
}

TEST_F(GameCatalogueTest, AdvertisementIntervals) {
  Enter("Sicbo");
  EXPECT_EQ(GameSetting::GetShowAdsInterval(), 130);
  // The default of 130 isn't copied to showAdsIntervalConfig; the stored 200 below is.
  EXPECT_EQ(GameSetting::showAdsIntervalConfig, 0);
  MyPlayerDataSaver::SetInt("SicboAdsInterval", 200);
  EXPECT_EQ(GameSetting::GetShowAdsInterval(), 200);
  EXPECT_EQ(GameSetting::showAdsIntervalConfig, 200);
  // The 200 stored under Sicbo's key must not reach another game.
  Enter("RedDog");
  EXPECT_EQ(GameSetting::GetShowAdsInterval(), 145);
}
