#include "table/cards/DealerCards.h"
#include "table/chips/ChipTable.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/DealerTable.h"
#include "table/scene/TableFrame.h"

namespace {

struct PlainTable : DealerTable {
  void Start() override {}
  bool RequestPlay(int) override { return true; }
  bool RequestFold() override { return true; }
  Task Play() {
    const std::vector<int> user = {0, 5}, dealer = {10, 15};
    BeginRound();
    co_await _cardController->Deal(user, dealer);
    BetShow pair{.spot = SpotOf(1), .row = nullptr};
    co_await AnimBet(30, pair);
    co_await AnimRestart(Ending::Quiet);
  }
};

}  // namespace

TEST_F(ChipTable, ATableAgainstTheDealerNeedsNoPayTable) {
  TableFrame frame(World::Scene(), {});
  auto* table = World::Scene()->Add<PlainTable>();
  frame.steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  table->AddSideBet(frame, Cloth::SideBet("Pair", 0), nullptr, {});
  table->AddPlayBet(frame, Cloth::Play("Play", 1), "PLAY");
  table->_cardController = DealerCards::Make(frame.cards);
  frame.Connect(table, nullptr, nullptr);
  (*frame.steps)[1].spots[0]->Add(10, 10);
  player.Wait(0.1);
  table->Run(table->Play());
  player.Wait(1.5);
  EXPECT_TRUE(player.Sees("Pair win"));
  player.Wait(5);
  EXPECT_FALSE(RunningTable::IsRoundRunning());
}
