#include "Cards.h"
#include "table/panels/HigherHandRankPanel.h"
#include "table/scene/SmallTable.h"

using HigherHandRankPanelTest = SmallTable;

TEST_F(HigherHandRankPanelTest, TellsEachBetterHandAndItsChance) {
  struct Server : BaseGameServer {
    Decimal CreditIfPlayedOn(const Draw&) const override { return 0; }
    void GetHigherHandRankWinMoney(Decimal& win, Decimal& lose) override { win = 80, lose = 20; }
  };
  table->SetController(World::Scene()->Add<Server>(), chips, nullptr);
  player.Wait(0.1);
  const std::vector<int> hand = Cards("9s 9h Kc Kd 2h");
  std::vector<int> left;
  for (int card = 0; card < 52; ++card) {
    if (!std::ranges::count(hand, card)) left.push_back(card);
  }
  table->Run(table->ShowCanHaveHigherHandPanel(hand, left));
  player.Wait(1);
  EXPECT_TRUE(player.Sees("+80"));
  EXPECT_TRUE(player.Sees("Full house"));
  EXPECT_TRUE(player.Sees("8.5"));
  EXPECT_FALSE(player.Sees("Four Of Kind"));
  EXPECT_FALSE(player.Sees("Four Of Kind"));
  Tap({"YES"});
  player.Wait(1);
  EXPECT_FALSE(player.Sees("Full house"));
  EXPECT_EQ(HigherHandRankPanel::GetHIghestHand(PokerHandType::FullHouse, hand), Cards("9s 9h Kc Kd"));
}
