#include "games/blackjack/shared/BaseChipControllerBlackjack.h"
#include "games/blackjack/shared/BlackjackPayoutPanelController.h"
#include "table/chips/ChipTable.h"

using namespace blackjack;

TEST_F(ChipTable, AFreeBetLiesOnItsSpot) {
  auto* table = World::Scene()->Add<BaseChipControllerBlackjack>();
  ChipSpot spot(table, {50, 50});
  table->AddFreeToken(&spot);
  player.Wait(1.1);
  EXPECT_EQ(Stack({50, 50}), "0");
}

class BlackjackPaysTest : public ChipTable {
 protected:
  // The rows with a mark, with + or - for won and lost.
  static std::string Marks() {
    std::string marks;
    World::Scene()->ForEach<PayoutTableItem>([&](const PayoutTableItem* item) {
      const Image* mark = item->Owner()->Child(0)->Get<Image>();
      if (!mark->Owner()->ActiveSelf()) return;
      marks += (mark->GetColor() == kGreen ? "+" : "-") + item->Owner()->name + " ";
    });
    return marks;
  }
  static std::string NameOf(const PayoutTableItem* item) { return item ? item->Owner()->name : "none"; }
  // Whether the row lies wholly within the list's window.
  static bool IsInView(const PayoutTableItem* item) {
    const Object* window = World::Scene()->Find("list");
    const float half = PayoutTableItem::kHeight / 2 - 1, y = item->Owner()->WorldPosition().y;
    const float middle = window->WorldPosition().y, room = window->Size().y / 2;
    return y + half <= middle + room && y - half >= middle - room;
  }
};

TEST_F(BlackjackPaysTest, ASideBetOfBlackjackIsFoundByItsPhaseAndItsKindOfWin) {
  auto* panel = PayoutPanelController::Make<BlackjackPayoutPanelController>(World::Scene());
  const std::pair<int, const char*> bonus16[] = {
      {0, "Dealer below 16"}, {1, "Dealer below 16"}, {2, "2 cards"}, {5, "5 cards"}, {9, "6 cards or more"}};
  for (const auto& [count, row] : bonus16) EXPECT_EQ(NameOf(panel->GetItemBonus16(count)), row) << count;

  using enum Spanish21BetingPhase;
  const struct {
    Spanish21BetingPhase phase;
    int kind;
    const char* row;
  } cases[] = {{MatchDealerUp, 1, "2 not suited"},
               {MatchDealerDown, 5, "No match"},
               {SideBet213, 1, "Three of a kind"},
               {SideBetAnyPair, 0, "Suited pair"},
               {Hot3, 3, "20"},
               {Bonus16, 4, "4 cards"},
               {AcePlus, 0, ""}};
  for (const auto& [phase, kind, row] : cases) {
    panel->ResetHightLight();
    panel->ShowHightLightSideBet(phase, kind, true);
    EXPECT_EQ(Marks(), *row ? "+" + std::string(row) + " " : "");
  }
}
