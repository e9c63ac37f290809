#include "table/chips/ChipTable.h"
#include "table/panels/BaseMiscController.h"

class BaseMiscControllerTest : public ChipTable {
 protected:
  BaseMiscController* misc = BaseMiscController::Make(World::Scene());
  Object* winPanel = misc->Owner()->Find("WIN");
};

TEST_F(BaseMiscControllerTest, TheSumOfWinsStaysUntilItIsHiddenAndThenBeginsAnew) {
  misc->ShowWinPanel();
  misc->UpdateWinPanelMoney(50);
  player.Wait(1);
  misc->ShowWinPanel();
  EXPECT_EQ(winPanel->Alpha(), 1);
  EXPECT_EQ(player.TextOf("WIN"), "50");

  // Called back while it fades.
  misc->HideWinPanel();
  player.Wait(0.1);
  misc->ShowWinPanel();
  misc->UpdateWinPanelMoney(70);
  player.Wait(1);
  EXPECT_EQ(winPanel->Alpha(), 1);
  EXPECT_EQ(player.TextOf("WIN"), "70");

  misc->HideWinPanel();
  player.Wait(1);
  EXPECT_FALSE(winPanel->Active());
}

TEST_F(BaseMiscControllerTest, MessagesComeAndGoAndAResetTakesThemAll) {
  CardHand hand;
  hand.HandRank = 1900;
  misc->ShowPokerHand(hand, true, false);
  hand.HandRank = 114;
  misc->ShowPokerHand(hand, false, true);
  player.Wait(0.1);
  EXPECT_TRUE(player.Sees("Pair of Ace"));
  misc->HideNoWinObject();
  misc->ShowPushObject("Ante push", true);
  player.Wait(0.6);
  EXPECT_EQ(player.Texts(), (std::vector<std::string>{"Super Royal Flush", "Ante push"}));

  misc->ShowNoWinObject("No Bonus Win", true);
  misc->ShowTempWinObject(20);
  misc->Reset();
  player.Wait(3);
  EXPECT_TRUE(player.Texts().empty());
}

TEST_F(BaseMiscControllerTest, AFlyingAmountStaysForItsOwnTimeOnly) {
  misc->SetSpeed(0.7f);
  misc->ShowTempWinObject(20);
  player.Wait(1);
  misc->ShowTempWinObject(30);
  player.Wait(1.45);
  EXPECT_EQ(player.Texts(), std::vector<std::string>{"30"});
  player.Wait(0.3);
  EXPECT_TRUE(player.Texts().empty());
}

TEST_F(BaseMiscControllerTest, TheLightKeepsItsAngleAndItsPaceAtAnyFrameRate) {
  misc->_trail = BaseTrailController::Make(World::Scene());
  const Object* light = misc->_trail->Owner();
  misc->MoveTrailTo({100, 50});
  application.Step(0.5, 1 / 120.0f);
  const Vec3 at = light->Position() - Vec3(100, 50);
  const float angle = 0.09f * 60 * 0.5f;
  EXPECT_NEAR(at.x, 76 * std::cos(angle), 2);
  EXPECT_NEAR(at.y, 76 * std::sin(angle), 2);
  misc->MoveTrailTo({-300, 0});
  EXPECT_EQ(light->Position(), at + Vec3(-300, 0));
  misc->DismissTrail();
  EXPECT_FALSE(light->Active());
}
