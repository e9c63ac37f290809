#include "app/Shell.h"
#include "app/start/MySceneManager.h"
#include "app/start/StartGame.h"
#include "engine/device/Clients.h"
#include "values/MyPlayerDataSaver.h"

class StartGameTest : public Shell {};

TEST_F(StartGameTest, TheCollectionOpensItsFlagship) {
  std::string sceneAtLog;
  double cloudOpened = -1;
  Services::Current().logOpenGame = [&] { sceneAtLog = MySceneManager::GetCurrentSceneName(); };
  Services::Current().openCloud = [&] { cloudOpened = World::RealTime(); };
  ASSERT_TRUE(StartGame(""));
  player.Wait(0.15);
  EXPECT_EQ(sceneAtLog, "EntryScene");
  EXPECT_EQ(MySceneManager::GetCurrentSceneName(), "Kavari");
  EXPECT_TRUE(Utility::IsAllInOneApp());
  EXPECT_NEAR(cloudOpened, 0.1, 0.025);
}

TEST_F(StartGameTest, EveryGameHasAnEditionOfItsOwn) {
  for (const GameInfo& game : GameCatalogue::All()) {
    if (!game.HasScene()) continue;
    World::Reset();
    GameType ads = GameType::ALL_IN_ONE;
    Services::Current().setAdsId = [&](GameType type) { ads = type; };
    ASSERT_TRUE(StartGame(game.scene));
    player.Wait(0.4);
    EXPECT_EQ(Utility::GetCurrentGameType(), game.type);
    EXPECT_EQ(ads, game.type);
    EXPECT_FALSE(Utility::IsAllInOneApp());
  }
}

TEST_F(StartGameTest, AnUnknownEditionIsRefused) {
  EXPECT_FALSE(StartGame("Checkers"));
}

TEST_F(StartGameTest, ChangesReachTheDeviceWithinSeconds) {
  Start();
  player.Wait(8);
  const int before = store.flushes;
  player.Wait(60);
  EXPECT_EQ(store.flushes, before) << "nothing had changed";

  user.BankRoll(500);
  player.Wait(0.1);
  EXPECT_EQ(store.flushes, before + 1);
  user.BankRoll(600);
  player.Wait(7);
  EXPECT_EQ(store.flushes, before + 1);
  player.Wait(1);
  EXPECT_EQ(store.flushes, before + 2);
}

TEST_F(StartGameTest, ADeviceThatCantSaveIsToldOnce) {
  struct Full : MemoryStore {
    bool Flush() override { return false; }
  } full;
  PreferenceStore::Use(&full);
  Start();
  user.BankRoll(500);
  player.Wait(9);
  EXPECT_TRUE(player.Sees("Your device can't save the game"));
  player.Tap("OK");
  player.Wait(30);
  EXPECT_FALSE(player.Sees("Your device can't save the game"));
  World::Reset();
  PreferenceStore::Use(&store);
}

TEST_F(StartGameTest, TheBackgroundAndTheEndSaveAtOnce) {
  int savedStatistics = 0;
  user.saveStat = [&] { ++savedStatistics; };
  Start();
  user.BankRoll(500);
  const int before = store.flushes;
  Clients::Current().device->SetForeground(false);
  EXPECT_EQ(store.flushes, before + 1);
  Clients::Current().device->SetForeground(true);
  EXPECT_EQ(store.flushes, before + 1);
  World::Reset();
  EXPECT_EQ(store.flushes, before + 2);
  EXPECT_EQ(savedStatistics, 2);
  user.saveStat = nullptr;
}

TEST_F(StartGameTest, WhatATableSettlesAtTheEndIsSaved) {
  struct Settlement : Component {
    void OnDestroy() override { UserController::GetInstance().BankRoll(700); }
  };
  Start();
  World::Scene()->Add<Settlement>();
  player.Wait(0.1);
  Decimal saved;
  user.saveStat = [&] { saved = user.BankRoll(); };
  World::Reset();
  user.saveStat = nullptr;
  EXPECT_EQ(saved, 700);
}
