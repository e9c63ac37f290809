#include "app/RunningTable.h"
#include "engine/view/Label.h"
#include "games/holdem/ultimate/UltimateTexasHoldemPayout.h"
#include "table/chips/ChipTable.h"

using namespace ultimate;

using UltimateTexasHoldemPayoutTest = ChipTable;

TEST_F(UltimateTexasHoldemPayoutTest, WhatWasChosenInARoundNeverHidesALaterVariant) {
  struct Table : RunningTable {
    bool IsGamePlaying() const override { return isPlaying; }
    bool isPlaying = true;
  };
  auto* table = World::Scene()->Add<Table>();
  auto* panel = UltimateTexasHoldemPayout::Make(World::Scene());
  player.Wait(0.1);
  const auto trips = [] {
    std::string texts;
    World::Scene()->Find("TRIPS")->ForEach<Label>([&](const Label* label) { texts += label->Text() + " "; });
    return texts;
  };
  const std::string before = trips();
  panel->ShowRules(UltimateTexasHoldemVariant::Standard, UltimatePays(4));
  player.Wait(0.1);
  EXPECT_EQ(trips(), before) << "the running round still pays so";

  // The round ends, and the variant that was chosen meanwhile comes into force.
  table->isPlaying = false;
  panel->ShowRules(UltimateTexasHoldemVariant::Florida, UltimatePays(4, 1, UltimateTexasHoldemVariant::Florida));
  player.Wait(0.1);
  for (const char* pay : {"30 to 1", "10 to 1", "8 to 1", "6 to 1"}) EXPECT_NE(trips().find(pay), std::string::npos);
}
