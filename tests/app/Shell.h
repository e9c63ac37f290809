// A running game without a window: an empty table for each game, a player whose store is in memory.
#pragma once

#include <gtest/gtest.h>

#include "app/RunningTable.h"
#include "app/Services.h"
#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/start/StartGame.h"
#include "engine/base/MemoryStore.h"
#include "engine/view/Player.h"

// Counts how often it reaches the device.
class CountingStore : public MemoryStore {
 public:
  bool Flush() override { return ++flushes; }
  int flushes = 0;
};

class EmptyTable : public RunningTable {
 public:
  float GetGameSpeed() override { return speed; }
  void AddOutsideMoney(const Decimal& money) override { outsideMoney += money; }

  static inline float speed = 1;
  static inline Decimal outsideMoney;
};

class Shell : public testing::Test {
 protected:
  Shell() {
    PreferenceStore::Use(&store);
    Services::Current() = {};
    EmptyTable::speed = 1;
    EmptyTable::outsideMoney = 0;
    for (const GameInfo& game : GameCatalogue::All()) {
      if (game.HasScene()) World::AddScene(game.scene, [](Object* scene) { scene->Add<EmptyTable>(); });
    }
  }
  ~Shell() override { World::Reset(); }

  // Until the table of the first game is open.
  void Start(const std::string& edition = "") {
    ASSERT_TRUE(StartGame(edition));
    player.Wait(0.5);
  }

  CountingStore store;
  Application application{{.headless = true, .seed = 1}};
  Player player{application};
  UserController& user = UserController::GetInstance();
};
