// A game without a table, online with the local stand-ins, stepped by hand.
#pragma once

#include <gtest/gtest.h>

#include "app/Services.h"
#include "app/player/UserController.h"
#include "engine/base/MemoryStore.h"
#include "engine/device/Clients.h"
#include "engine/device/StandIn.h"
#include "engine/scene/Object.h"
#include "services/AdsManagerIsolate.h"
#include "services/ServerDataManager.h"
#include "values/Utility.h"

class Online : public testing::Test {
 protected:
  Online() {
    PreferenceStore::Use(&store);
    Begin();
  }
  ~Online() override {
    World::Reset();
    Clients::Current() = Clients::Local({});
    PreferenceStore::Use(nullptr);
    Services::Current() = {};
    AdsManagerIsolate::EditionGame = GameType::ALL_IN_ONE;
    Edition::IsIsolate = false;
    Edition::ActiveScene = nullptr;
  }

  // A new run of the game: only what was stored is still there.
  void Begin(const std::string& dataFolder = "") {
    World::Reset();
    Clients::Options options;
    options.clock = [this] { return time; };
    options.dataFolder = dataFolder;
    options.assetsFolder = "assets";
    Clients::Current() = Clients::Local(options);
    Clients::Current().placeholder->view = [this](PlaceholderKind kind, const std::string&, Placeholder::Done done) {
      shown.push_back(kind);
      done(accepts);
    };
    Edition::ActiveScene = World::SceneName;
    UserController::GetInstance().Init();
    ServerDataManager::Init(false);
  }

  void Open(GameType game) {
    const std::string scene = Utility::GetGameSceneNameFromGameType(game);
    World::AddScene(scene, [](Object*) {});
    World::LoadScene(scene);
    Step(0);
  }

  void Step(float seconds) {
    constexpr float kFrame = 0.05f;
    for (float left = seconds; left > -kFrame / 2; left -= kFrame) {
      time += static_cast<double>(kFrame);
      Clients::Current().mainThread->Run();
      World::Step(kFrame);
    }
  }

  // Runs a task for as long as it takes; false when that's more than half a minute.
  bool Finish(Task task) {
    struct Runner : Component {};
    const Running running = World::Persistent()->AddChild()->Add<Runner>()->Run(std::move(task));
    for (int i = 0; running.Active() && i < 600; ++i) Step(0);
    return !running.Active();
  }

  CloudValue Stored(const ServerDataManager::Path& path) {
    const int64_t id = ServerDataManager::RequestGetData(path);
    while (!ServerDataManager::IsFinish(id)) Step(0);
    return ServerDataManager::GetObject(id, true);
  }

  static StandIn& Cloud() { return StandIn::Of(Clients::Current().cloud); }

  double time = 0;
  MemoryStore store;
  std::vector<PlaceholderKind> shown;  // advertisements, payments and consent forms so far
  bool accepts = true;                 // what the player answers to them
};
