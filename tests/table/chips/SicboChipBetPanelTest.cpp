#include "app/player/UserController.h"
#include "table/chips/ChipTable.h"
#include "table/chips/SicboChipBetPanel.h"
#include "values/MessengerDefine.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class SicboChipBetPanelTest : public ChipTable {
 protected:
  // The values of the chips that glow.
  std::string Chosen() const {
    std::string chosen;
    panel->Owner()->ForEach<SicboChipBetPanelItem>([&](const SicboChipBetPanelItem* item) {
      if (!item->IsChoosen()) return;
      EXPECT_GT(item->Owner()->Scale().x, 1);
      chosen += item->ItemBetAmount().ToText() + " ";
    });
    return chosen;
  }

  SicboChipBetPanel* panel = ChipBetPanelController::Make<SicboChipBetPanel>(World::Scene());
};

TEST_F(SicboChipBetPanelTest, TheLastChipIsChosenAgain) {
  panel->InitLastBet();
  EXPECT_EQ(Chosen(), "1 ");
  MyPlayerDataSaver::SetInt(PlayerPrefKey::SicboLastBet, 25);
  panel->InitLastBet();
  EXPECT_EQ(Chosen(), "25 ");
  panel->HighlightItem(7);
  EXPECT_EQ(Chosen(), "");
  EXPECT_EQ(panel->GetCurrentSelectedChipBetMoney(), 1) << "without a choice, the first one";
}

TEST_F(SicboChipBetPanelTest, ATapTellsItsValueAndTheTableChooses) {
  Decimal tapped;
  panel->Listen(MessengerDefine::ChipBetClick, [&](const Decimal& chip) { tapped = chip; });
  panel->HighlightItem(5);
  player.Wait(0.5);
  EXPECT_TRUE(player.Tap("chip 10"));
  player.Wait(0.5);
  EXPECT_EQ(tapped, 10);
  EXPECT_EQ(Chosen(), "5 ");
  EXPECT_EQ(panel->GetCurrentSelectedChipBetMoney(), 5);
}

TEST_F(SicboChipBetPanelTest, TheRowOpensWhereTheChosenChipCanBeSeen) {
  const ScrollView* list = panel->Owner()->Find("content")->Parent()->Get<ScrollView>();
  panel->Dissmiss();
  panel->Show();
  panel->InitListChipBet(2345);
  for (int i = 0; i < 20; ++i) {
    EXPECT_EQ(list->Place(), 1) << "the first chip is chosen";
    player.Wait(0.1);
  }
}
