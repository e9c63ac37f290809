// An empty table for cards, whose tasks can be timed.
#pragma once

#include <gtest/gtest.h>

#include "app/player/UserController.h"
#include "engine/base/MemoryStore.h"
#include "engine/view/Application.h"

class CardTable : public testing::Test {
 protected:
  CardTable() {
    PreferenceStore::Use(&store);
    UserController::GetInstance().Init();
    World::Reset();
  }
  ~CardTable() override {
    World::Reset();
    PreferenceStore::Use(nullptr);
  }

  // The seconds that a task of a component takes.
  double Measure(Component* owner, Task task) {
    const double start = World::GameTime();
    const Running running = owner->Run(std::move(task));
    for (int i = 0; i < 1000 && running.Active(); ++i) application.Step(0.01, 0.01f);
    return World::GameTime() - start;
  }

  MemoryStore store;
  Application application{{.headless = true, .seed = 1}};
};
