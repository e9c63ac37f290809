/*
 * Checks two views of the blackjack family without playing a round. A free token put on a chip
 * spot must leave a stack that reads zero. The payout panel must turn a count of cards, or a
 * betting phase with its kind of win, into the right row. The highlight is then read back as text,
 * after a reset for each case so that no earlier mark is left in it.
 */
#include "games/blackjack/shared/BaseChipControllerBlackjack.h"
#include "games/blackjack/shared/BlackjackPayoutPanelController.h"
#include "table/panels/PayPanelTest.h"

using namespace blackjack;

TEST_F(ChipTable, AFreeBetLiesOnItsSpot) {
  auto* table = World::Scene()->Add<BaseChipControllerBlackjack>();
  ChipSpot spot(table, {50, 50});
  table->AddFreeToken(&spot);
  player.Wait(1.1);
  EXPECT_EQ(Stack({50, 50}), "0");
}

using BlackjackPaysTest = PayPanelTest;

TEST_F(BlackjackPaysTest, ASideBetOfBlackjackIsFoundByItsPhaseAndItsKindOfWin) {
  auto* panel = PayoutPanelController::Make<BlackjackPayoutPanelController>(World::Scene());
  const std::pair<int, const char*> bonus16[] = {{0, "Any other total"},
                                                 {1, "Any other total"},
                                                 {2, "16 in 2 cards"},
                                                 {5, "16 in 5 cards"},
                                                 {9, "16 in 6 or more"}};
  // Counts below 2 fall to the row for other totals, and 9 shares the last row with 6.
  for (const auto& [count, row] : bonus16) EXPECT_EQ(NameOf(panel->GetItemBonus16(count)), row) << count;

  using enum Spanish21BetingPhase;
  const struct {
    Spanish21BetingPhase phase;
    // Its meaning hangs on the phase: 1 is "2 not suited" for one bet and "Three of a kind" for
    // another, while for Bonus16 it is the number of cards.
    int kind;
    // Empty where the panel must mark nothing.
    const char* row;
  } cases[] = {{MatchDealerUp, 1, "2 not suited"},
               {MatchDealerDown, 5, "No match"},
               {SideBet213, 1, "Three of a kind"},
               {SideBetAnyPair, 0, "Suited pair"},
               {Hot3, 3, "20"},
               {Bonus16, 4, "16 in 4 cards"},
               {AcePlus, 0, ""}};
  for (const auto& [phase, kind, row] : cases) {
    panel->ResetHightLight();
    panel->ShowHightLightSideBet(phase, kind, true);
    EXPECT_EQ(Marks(), *row ? "+" + std::string(row) + " " : "");
  }
}
