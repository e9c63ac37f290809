// A table with nothing on it, to open settings at: of any game, in a round or between two.
#pragma once

#include <gtest/gtest.h>

#include "app/RunningTable.h"
#include "engine/base/MemoryStore.h"
#include "engine/scene/Object.h"
#include "engine/view/Player.h"
#include "values/GameCatalogue.h"
#include "values/MyPlayerDataSaver.h"

class OpenTable : public testing::Test {
 protected:
  struct Table : RunningTable {
    bool IsGamePlaying() const override { return isPlaying; }
    static inline bool isPlaying = false;
  };

  OpenTable() {
    PreferenceStore::Use(&store);
    for (const GameInfo& game : GameCatalogue::All()) {
      if (game.HasScene()) World::AddScene(game.scene, [](Object* scene) { scene->Add<Table>(); });
    }
    Edition::ActiveScene = World::SceneName;
    Open(GameType::KAVARI);
  }
  ~OpenTable() override {
    Table::isPlaying = Edition::IsIsolate = false;
    World::Reset();
  }

  void Open(GameType game) {
    World::LoadScene(GameCatalogue::Of(game).scene);
    player.Wait(0.1);
  }
  // A new panel, as a table that has just been opened shows it.
  template <class Panel>
  Panel* NewPanel() {
    auto* panel = World::Scene()->AddChild()->Add<Panel>();
    panel->Reset();
    return panel;
  }
  void Tap(std::initializer_list<const char*> names) {
    for (const char* name : names) {
      EXPECT_TRUE(player.Tap(name));
      player.Wait(0.7);
    }
  }

  MemoryStore store;
  Application application{{.headless = true, .seed = 1}};
  Player player{application};
};
