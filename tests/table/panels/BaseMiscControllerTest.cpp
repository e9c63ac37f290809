#include "table/chips/ChipTable.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/BaseTrailController.h"

TEST_F(ChipTable, ALaterMessageTakesThePlaceOfTheLastOne) {
  auto* says = BaseMiscController::Make(MessagePlate::Make(World::Scene(), {}, World::Scene()));
  CardHand hand;
  hand.HandRank = 1900;
  says->ShowPokerHand(hand, true, false);
  player.Wait(0.1);
  EXPECT_EQ(player.Texts(), std::vector<std::string>{"Super royal"});
  hand.HandRank = 114;
  says->ShowPokerHand(hand, false, true);
  says->Hide();
  says->ShowTextWin("Ante bonus", "Straight", 50);
  player.Wait(1);
  EXPECT_EQ(player.Texts(), (std::vector<std::string>{"Ante bonus", "Straight", "+50"}));
  says->ShowPushObject("Ante push");
  says->Reset();
  player.Wait(1);
  EXPECT_TRUE(player.Texts().empty());
}

TEST_F(ChipTable, TheLightKeepsItsAngleAndItsPaceAtAnyFrameRate) {
  auto* trail = BaseTrailController::Make(World::Scene());
  const Object* light = trail->Owner();
  trail->MoveToPos({100, 50});
  application.Step(0.5, 1 / 120.0f);
  const Vec3 at = light->Position() - Vec3(100, 50);
  const float angle = 0.09f * 60 * 0.5f;
  EXPECT_NEAR(at.x, 76 * std::cos(angle), 2);
  EXPECT_NEAR(at.y, 76 * std::sin(angle), 2);
  trail->MoveToPos({-300, 0});
  EXPECT_EQ(light->Position(), at + Vec3(-300, 0));
  trail->Dissmiss();
  EXPECT_FALSE(light->Active());
}

TEST_F(ChipTable, TheLightStaysWithItsSpotWhileItRests) {
  auto* trail = BaseTrailController::Make(World::Scene());
  auto* spot = SpotView::Make(World::Scene(), World::Scene(), {});
  trail->MoveTo(spot);
  player.Wait(11);
  const Vec3 at = trail->Owner()->Position();
  spot->SetStyle({.at = {200, 0}});
  player.Wait(1);
  EXPECT_EQ(trail->Owner()->Position(), at + Vec3(200, 0));
}
