/*
 * Tests four small controls of the settings: the speed button, the amount slider, a drop-down and
 * the choice of a card back. Each is created in the open scene and worked by simulated taps or
 * drags. Its state is then compared with what it shows, reports to a callback or stores.
 */
#include "app/player/UserController.h"
#include "table/settings/CardCustomPanel.h"
#include "table/settings/CustomSlider.h"
#include "table/settings/DropDownPanelController.h"
#include "table/settings/OpenTable.h"
#include "table/settings/SpeedPanelController.h"

class WidgetsTest : public OpenTable {};

TEST_F(WidgetsTest, TheSpeedGoesRoundAndIsKeptForTheGame) {
  int changes = 0;
  auto* panel = SpeedPanelController::Make(World::Scene(), [&] { ++changes; });
  panel->Init();
  EXPECT_FALSE(player.CanTap("speed")) << "hidden between rounds";
  panel->Show();
  // Without a stored level the speed starts at 2, so the first tap gives 3 and the next wraps to
  // 0.
  for (const int level : {3, 0, 1, 2, 3}) {
    Tap({"speed"});
    EXPECT_EQ(panel->GetCurrentSpeed(), level);
    EXPECT_EQ(MyPlayerDataSaver::GetInt("SpeedPanelCurrentSpeedTexas Hold'em Bonus", -1), level);
  }
  EXPECT_EQ(changes, 5);
  panel->Show(1);
  EXPECT_EQ(panel->GetCurrentSpeed(), 1);
  panel->Init();
  EXPECT_EQ(panel->GetCurrentSpeed(), 3) << "a level that was only shown isn't stored";
  for (const int stored : {-1, 4}) {
    MyPlayerDataSaver::SetInt("SpeedPanelCurrentSpeedTexas Hold'em Bonus", stored);
    panel->Init();
    EXPECT_EQ(panel->GetCurrentSpeed(), 2);
  }
}

TEST_F(WidgetsTest, AnAmountIsExactAndStaysInItsRange) {
  auto* slider = CustomSlider::Make(World::Scene(), {0, 0}, 1000);
  // A start of 0 lies below this range and gives its middle: (100 + 1000) / 2 = 550.
  slider->InitThenShow(100, 1000, 0);
  EXPECT_EQ(slider->GetCurrentValue(), 550);
  Tap({"icons/plus"});
  EXPECT_EQ(slider->GetCurrentValue(), 600);
  player.Drag({0, 0}, {900, 0});
  EXPECT_EQ(slider->GetCurrentValue(), 1000);
  Tap({"icons/plus"});
  EXPECT_EQ(slider->GetCurrentValue(), 1000);

  slider->InitThenShow(1, 8, 4);
  Tap({"icons/plus", "icons/plus", "icons/minus"});
  EXPECT_EQ(slider->GetCurrentValue(), 5) << "a short range has steps, too";

  // A double holds some 16 of these 28 digits, so coming within 1 of the end needs Decimal all the
  // way.
  const Decimal huge = *Decimal::Parse("2640938750475477919784798344.5");
  slider->InitThenShow(1, huge, 7);
  EXPECT_EQ(slider->GetCurrentValue(), 7);
  player.Drag({0, 0}, {900, 0});
  EXPECT_LE(slider->GetCurrentValue(), huge);
  EXPECT_GT(slider->GetCurrentValue(), huge - 1);
  // When the maximum is below the minimum, the minimum holds, even against a tap on minus.
  slider->InitThenShow(5, 3, 0);
  EXPECT_EQ(slider->GetCurrentValue(), 5);
  Tap({"icons/minus"});
  EXPECT_EQ(slider->GetCurrentValue(), 5);
}

TEST_F(WidgetsTest, AGreyChoiceOnlyTellsItsOwner) {
  auto* choices = DropDownPanelController::Make(World::Scene(), {"one", "two", "three"}, {0, 200}, {400, 84});
  std::vector<bool> told;
  choices->SetCallBack([&](bool isEnabled) { told.push_back(isEnabled); });
  // This greys the entry at index 2: a tap on three calls back with false and the index stays 0,
  // while two calls back with true and closes the list.
  choices->SetActiveIndex(2);
  Tap({"drop-down", "three"});
  EXPECT_EQ(choices->GetCurrentIndex(), 0);
  EXPECT_TRUE(player.Sees("two")) << "the list stays open";
  Tap({"two"});
  EXPECT_EQ(choices->GetCurrentIndex(), 1);
  EXPECT_FALSE(player.Sees("three"));
  EXPECT_EQ(told, (std::vector{false, true}));
}

TEST_F(WidgetsTest, ACardBackIsChosenByATap) {
  CardCustomPanel::GetInstance(false)->OnClickShowPanel();
  player.Wait(1);
  Tap({"cards/back3"});
  EXPECT_EQ(UserController::GetInstance().CustomCardBackName(), "back3");
  EXPECT_EQ(MyPlayerDataSaver::GetString("CustomCardBackName", ""), "back3");
  UserController::GetInstance().Init();
}
