// An empty table whose chips can be seen by a test.
#pragma once

#include <gtest/gtest.h>

#include "engine/base/MemoryStore.h"
#include "engine/view/Player.h"
#include "table/chips/BaseChipController.h"

class ChipTable : public testing::Test {
 protected:
  ChipTable() { PreferenceStore::Use(&store); }
  ~ChipTable() override {
    World::Reset();
    PreferenceStore::Use(nullptr);
  }

  // The values of the chips stacked at a place, from the lowest: "25 10 1 1".
  static std::string Stack(const Place& place) {
    std::map<float, std::string> found;
    World::Scene()->ForEach<ChipItem>([&](const ChipItem* chip) {
      const Vec3 at = chip->Owner()->Position();
      const float height = at.y - place.at.y;
      if (chip->Owner()->Active() && std::abs(at.x - place.at.x) < 1 && height > -1 && height < 80) {
        found[height] += (found[height].empty() ? "" : "+") + chip->GetMoney().ToText();
      }
    });
    std::string stack;
    for (const auto& [height, value] : found) stack += (stack.empty() ? "" : " ") + value;
    return stack;
  }
  static int Shown() {
    int count = 0;
    World::Scene()->ForEach<ChipItem>([&](const ChipItem* chip) { count += chip->Owner()->Active(); });
    return count;
  }

  MemoryStore store;
  Application application{{.headless = true, .seed = 1}};
  Player player{application};
};
