#include "app/player/UserController.h"
#include "table/chips/ChipBetPanelController.h"
#include "table/chips/ChipTable.h"
#include "table/chips/SicboChipBetPanel.h"
#include "values/MessengerDefine.h"

class ChipBetPanelControllerTest : public ChipTable {
 protected:
  struct Listener : Component {
    Listener() {
      Listen(MessengerDefine::ChipBetClick, [this](const Decimal& value) { picked.push_back(value); });
    }
    std::vector<Decimal> picked;
  };

  ChipBetPanelControllerTest() {
    UserController::GetInstance().Init();
    UserController::GetInstance().BankRoll(20);
  }
  // How far the row has been scrolled, in chips.
  float Scrolled() const {
    const ScrollView* list = row->Parent()->Get<ScrollView>();
    return (1 - list->Place()) * 8;
  }
  float AlphaOf(const std::string& chip) const { return row->Find("chip " + chip)->Get<ChipBetItem>()->Alpha(); }

  ChipBetPanelController* picker = ChipBetPanelController::Make(World::Scene());
  Object* row = picker->Owner()->Find("content");
  Listener* listener = World::Scene()->Add<Listener>();
};

TEST_F(ChipBetPanelControllerTest, TheIntroTakesNoTapsAndThenTheChipsShowWhatIsAffordable) {
  picker->InitListChipBet(20);
  player.Wait(1.5);
  EXPECT_FALSE(player.CanTap("chip 1"));
  picker->UpdateChipBetAvailStatus(9, true);  // the table takes bets, and keeps something back
  player.Wait(1);
  EXPECT_EQ(AlphaOf("5"), 1);
  EXPECT_EQ(AlphaOf("10"), 0.5f);
  EXPECT_TRUE(player.Tap("chip 100"));  // dimmed, but the table decides
  EXPECT_EQ(listener->picked, std::vector<Decimal>{100});
}

TEST_F(ChipBetPanelControllerTest, APickerThatIsHiddenDuringItsIntroWorksWhenItReturns) {
  picker->InitListChipBet(20);
  player.Wait(0.5);
  picker->Dissmiss();
  player.Wait(0.5);
  picker->Show();
  player.Wait(0.5);
  EXPECT_TRUE(player.Tap("chip 5"));
  EXPECT_TRUE(player.CanTap("chip 1000"));
  EXPECT_EQ(listener->picked, std::vector<Decimal>{5});
}

TEST_F(ChipBetPanelControllerTest, TheRowScrollsToTheChipsThatSuitTheMoney) {
  const std::pair<int64_t, int> cases[] = {{1000, 0},
                                           {1001, 1},
                                           {50'001, 2},
                                           {1'000'001, 3},
                                           {50'000'001, 4},
                                           {1'000'000'001, 5},
                                           {50'000'000'001, 6},
                                           {1'000'000'000'000, 6},
                                           {1'000'000'000'001, 8}};
  for (const auto& [money, chips] : cases) {
    picker->UpdateChipBetAvailStatus(money, true);
    player.Wait(0.5);
    EXPECT_NEAR(Scrolled(), chips, 0.2) << money;
  }
}

TEST_F(ChipBetPanelControllerTest, ARowThatOpensDoesntMoveUnderTheFinger) {
  picker->Dissmiss();
  picker->Show();
  picker->InitListChipBet(2345);
  for (int i = 0; i < 20; ++i) {
    EXPECT_NEAR(Scrolled(), 1, 0.1);
    player.Wait(0.1);
  }
}

TEST_F(ChipBetPanelControllerTest, TheRowStaysUnlessTheLastChipIsTooDear) {
  picker->UpdateChipBetAvailStatus(2'000'000, true);
  player.Wait(0.5);
  Events::Send(MessengerDefine::ChipBetClick, Decimal(100));
  picker->UpdateChipBetAvailStatus(500, false);
  player.Wait(0.5);
  EXPECT_NEAR(Scrolled(), 3, 0.1);
  picker->UpdateChipBetAvailStatus(50, false);
  player.Wait(0.5);
  EXPECT_EQ(Scrolled(), 0);
}

TEST_F(ChipBetPanelControllerTest, AChosenChipStaysInSight) {
  auto* keeping = ChipBetPanelController::Make<SicboChipBetPanel>(World::Scene());
  picker->Owner()->SetActive(false);
  for (const int chip : {1, 1'000'000}) {
    keeping->HighlightItem(chip);
    for (const int64_t money : {100, 2'000'000, INT32_MAX}) {
      keeping->UpdateChipBetAvailStatus(money, true);
      player.Wait(0.5);
      EXPECT_TRUE(player.CanTap("chip " + std::to_string(chip))) << money;
    }
  }
}

TEST_F(ChipBetPanelControllerTest, AFingerScrollsTheRowWithoutPicking) {
  player.Drag({-300, -450}, {-700, -450});
  player.Wait(2);
  EXPECT_GT(Scrolled(), 3);
  EXPECT_TRUE(listener->picked.empty());
}
