// Rounds of Three Card Hold'em as a player sees them.
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "values/MoneyText.h"

class ThreeCardHoldemSceneTest : public TableTest {
 protected:
  void ExpectTableOpen() {
    WaitFor("REBET");
    player->Wait(1.5);
    EXPECT_EQ(player->TextOf("BANKROLL"), Utility::ConvertMoneyNormal(user.BankRoll()));
    EXPECT_EQ(player->TextOf("BET"), "0");
  }
};

// Ante 10 and, where it's made, 10 on a pair. The cards are the player's, the dealer's and the board's.
TEST_F(ThreeCardHoldemSceneTest, EveryEndingPaysToTheLastChip) {
  const struct {
    const char *name, *cards;
    bool isPairBet;
    std::vector<std::string> taps;
    const char* told;
    int change;  // with the jackpot's 2
  } cases[] = {
      {"win", "As Ah 4s 4h 9c 7d 2h", false, {"BET 10", "BET 10"}, "YOU WIN", 28},
      {"the dealer has too little", "As Ah 3s 3h 9c 7d 2h", false, {"BET 10", "BET 10"}, "below a pair of 4s", 18},
      {"win after a check", "As Ah 4s 4h 9c 7d 2h", false, {"BET 10", "CHECK"}, "YOU WIN", 18},
      {"loss", "Ks Qh 4s 4h 9c 7d 2h", false, {"BET 10", "BET 10"}, "YOU LOSE", -32},
      {"draw", "Ks Qh Kd Qc 9c 7d 2h", false, {"BET 10", "BET 10"}, "PUSH", -2},
      {"fold", "7s 2h Kd Qc 9c 7d 2h", false, {"FOLD"}, "LOST", -12},
      {"ace and king pay 30", "As Ks 4s 4h 9c 7d 2h", true, {"BET 10", "CHECK"}, "A-K suited", 278},
      {"no pair, folded", "As Kh 4s 4h 9c 7d 2h", true, {"FOLD"}, "No Pair Suited win", -22},
  };
  Open("ThreeCardHoldem", {.money = 2000});
  for (const auto& one : cases) {
    SCOPED_TRACE(one.name);
    const Decimal before = user.BankRoll();
    Tap({"chip 10", "OK"});
    if (one.isPairBet) Tap({"PAIR SUITED BET", "chip 10"});
    const std::string last = one.isPairBet ? "DEAL" : "NO PAIR SUITED";
    WaitFor(last);
    StackShoe(one.cards);
    Tap({last});
    if (HasFatalFailure()) return;
    bool isTold = false;
    auto tap = one.taps.begin();
    for (int i = 0; i < 600 && !player->CanTap("REBET"); ++i) {
      if (tap != one.taps.end() && player->CanTap(*tap)) player->Tap(*tap++);
      isTold |= player->Sees(one.told);
      player->Wait(0.1);
      Look();
    }
    ExpectSeen(FirstCards(2, one.cards));
    EXPECT_TRUE(isTold) << one.told;
    ExpectTableOpen();
    EXPECT_EQ(user.BankRoll() - before, one.change);
  }
  EXPECT_EQ(StatController::Record(GameType::THREE_CARD_HOLDEM).GetRound(), static_cast<int>(std::size(cases)));
}
