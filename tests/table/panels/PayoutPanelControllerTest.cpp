#include "table/panels/PayPanelTest.h"
#include "table/panels/ThreeCardBonusPayoutTable.h"

namespace {
int PayOf(int handRank) {
  return handRank >= 301 ? handRank / 100 : 0;
}
CardHand Worth(int handRank) {
  CardHand hand;
  hand.HandRank = handRank;
  return hand;
}
}  // namespace

using PayoutPanelControllerTest = PayPanelTest;

TEST_F(PayoutPanelControllerTest, FindsTheRowOfEveryHand) {
  auto* panel = PayoutPanelController::Make<ThreeCardBonusPayoutTable>(World::Scene(), "MAIN BET", PayOf);
  const struct {
    int hand, least;
    const char* row;
  } standard[] = {
      {914, 300, "Royal flush"}, {813, 300, "Straight flush"}, {302, 300, "Three of a kind"}, {250, 300, "Lower hands"},
      {150, 0, "none"},          {-1, -5, "Lower hands"}};
  for (const auto& [hand, least, row] : standard) EXPECT_EQ(NameOf(panel->GetItemStandardPoker(hand, least)), row);

  const std::pair<int, const char*> sixCard[] = {
      {1900, "Super royal"}, {914, "Royal flush"}, {400, "Straight"}, {299, "Lower hands"}, {0, "Lower hands"}};
  for (const auto& [hand, row] : sixCard) EXPECT_EQ(NameOf(panel->GetItemSixCard(hand)), row) << hand;

  const std::pair<int, const char*> threeCard[] = {
      {914, "Mini royal"}, {700, "Three of a kind"}, {514, "Straight"}, {414, "Flush"}, {102, "Pair"}, {14, "none"}};
  for (const auto& [hand, row] : threeCard) EXPECT_EQ(NameOf(panel->GetItemThreeCard(hand)), row) << hand;
}

TEST_F(PayoutPanelControllerTest, MarksWhatWasWonOrLostAndBringsItIntoView) {
  auto* panel = PayoutPanelController::Make<ThreeCardBonusPayoutTable>(World::Scene(), "MAIN BET", PayOf);
  player.Wait(0.1);
  EXPECT_FALSE(IsInView(panel->GetItemSixCard(300)));
  panel->HightLightSixCard(Worth(302), true);
  player.Wait(0.6);
  EXPECT_TRUE(IsInView(panel->GetItemSixCard(300)));
  panel->HightLightThreeCard(Worth(12));
  player.Wait(0.6);
  EXPECT_TRUE(IsInView(panel->GetItemThreeCard(900)));
  EXPECT_EQ(Marks(), "+Three of a kind -No pair ");

  panel->HightlightItem(panel->GetItemStandardPoker(914, 0), true, true);
  EXPECT_EQ(Marks(), "+Royal flush ");
  EXPECT_TRUE(IsInView(panel->GetItemStandardPoker(914, 0)));
  panel->HightlightItem(nullptr, true, false);
  panel->ResetHightLight();
  EXPECT_EQ(Marks(), "");
}

TEST_F(PayoutPanelControllerTest, ShowsThePayTableThatIsInForce) {
  auto* panel = PayoutPanelController::Make<ThreeCardBonusPayoutTable>(World::Scene(), "MAIN BET", PayOf);
  panel->UpdatePayoutSixCard({{1900, 20000}, {300, 7}});
  panel->UpdatePayOutThreeCard({{100, 1}});
  const auto payOf = [](const PayoutTableItem* item) { return item->Owner()->Child(1)->Get<Label>()->Text(); };
  EXPECT_EQ(payOf(panel->GetItemStandardPoker(501, 0)), "5 to 1");
  EXPECT_EQ(payOf(panel->GetItemSixCard(1900)), "20000 to 1");
  EXPECT_EQ(payOf(panel->GetItemSixCard(300)), "7 to 1");
  EXPECT_EQ(payOf(panel->GetItemThreeCard(100)), "1 to 1");
}

TEST_F(PayoutPanelControllerTest, ABetThatTheVariantDoesNotOfferLeavesNoGap) {
  struct Panel : PayoutPanelController {
    PayoutGroup odds{this, "ODDS", {{"Flush", 500, 6}, {"Straight", 400, 4}}};
    PayoutGroup pairs{this, "PAIRS", {{"Pair", 100, 1}}};
  };
  auto* panel = PayoutPanelController::Make<Panel>(World::Scene());
  player.Wait(0.1);
  const float first = panel->odds.At(500)->Owner()->WorldPosition().y;
  panel->odds.SetShown(false);
  player.Wait(0.1);
  EXPECT_EQ(panel->pairs.At(100)->Owner()->WorldPosition().y, first);
  panel->odds.SetShown(true);
  player.Wait(0.1);
  EXPECT_EQ(panel->odds.At(500)->Owner()->WorldPosition().y, first);
}

TEST_F(PayoutPanelControllerTest, SlidesAwayAndBack) {
  PayoutPanelController::Make<PayoutPanelController>(World::Scene());
  player.Wait(0.1);
  EXPECT_FALSE(player.CanTap("PAYS"));
  const Object* knob = World::Scene()->Find("icons/up");
  const Vec2 open = knob->WorldPosition();
  EXPECT_TRUE(player.Tap("icons/up"));
  player.Wait(0.3);
  EXPECT_FALSE(player.CanTap("icons/up"));
  EXPECT_GT(knob->WorldPosition().y, 410 + 30);
  EXPECT_TRUE(player.Tap("PAYS"));
  player.Wait(0.3);
  EXPECT_EQ(knob->WorldPosition(), open);
}

TEST_F(PayoutPanelControllerTest, ALostBetShowsItsLastRow) {
  auto* panel = PayoutPanelController::Make<SixCardBonusPayoutPanel>(World::Scene(), "MAIN BET", PayOf);
  player.Wait(0.1);
  panel->HightLightSixCard(Worth(150), false);
  player.Wait(0.7);
  EXPECT_TRUE(IsInView(panel->GetItemSixCard(0)));
  EXPECT_TRUE(player.Sees("SIX CARD"));
}
