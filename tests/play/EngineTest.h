// A test of a rules engine on its own: a player with 100, a store in memory, and a table that only listens.
//
//   auto* server = Make<PokerWarServer>(&table);
#pragma once

#include <gtest/gtest.h>

#include "Cards.h"
#include "app/player/UserController.h"
#include "engine/base/MemoryStore.h"
#include "engine/scene/Object.h"

class EngineTest : public testing::Test {
 protected:
  EngineTest() {
    World::Reset();
    PreferenceStore::Use(&store);
    user.Init();
    user.BankRoll(100);
  }
  ~EngineTest() override {
    World::Reset();
    PreferenceStore::Use(nullptr);
    user.Init();
  }

  template <class Server, class Table>
  Server* Make(Table* table) {
    auto* server = World::Scene()->AddChild("server")->Add<Server>();
    server->_view = table;
    World::Step(0.02f);
    return server;
  }

  MemoryStore store;
  UserController& user = UserController::GetInstance();
};
