#include "games/holdem/kavari/ChipController.h"
#include "table/chips/ChipTable.h"

using namespace kavari;

class ChipControllerTest : public ChipTable {
 protected:
  static constexpr Place kBeside(const Place& place) { return {place.at.x - 20, place.at.y + 40}; }

  const ChipController::Spots spots{{-430, -160}, {275, -160},  {360, -160},  {500, -160},
                                    {640, -160},  {-270, -160}, {-110, -160}, {50, -160}};
  ChipController* chips = ChipController::Make(World::Scene(), spots);
};

TEST_F(ChipControllerTest, TheAnteIsOneStackUntilItIsCleared) {
  chips->AddChipAnte(25);
  chips->AddChipAnte(100);
  player.Wait(1);
  EXPECT_EQ(Stack(spots.ante), "100 25");
  chips->CleatBet(KavariBettingPhase::Ante);
  chips->AddChipAnte(5);
  player.Wait(1);
  EXPECT_EQ(Stack(spots.ante), "5");
  EXPECT_EQ(Shown(), 1);
}

TEST_F(ChipControllerTest, EachSpotGetsItsChipsAndGivesThemBack) {
  chips->AddChipBonusBet(5, 5);
  chips->AddChipC5Bet(10, 10);
  chips->AddChipSixCard(25, 25);
  player.Wait(1);
  EXPECT_EQ(Stack(spots.bonus) + "," + Stack(spots.c5) + "," + Stack(spots.sixCard), "5,10,25");
  chips->CleatBet(KavariBettingPhase::C5);
  player.Wait(1);
  EXPECT_EQ(Stack(spots.bonus) + "," + Stack(spots.c5) + "," + Stack(spots.sixCard), "5,,25");
}

TEST_F(ChipControllerTest, TheFlopIsBetAndPaidOnTwoSpots) {
  chips->AddChipFlop(50);
  player.Wait(1);
  EXPECT_EQ(Stack(spots.flop0) + "," + Stack(spots.flop1), "25,25");
  chips->AddChipWin({10, 20, 0, 0});
  player.Wait(2);
  EXPECT_EQ(Stack(kBeside(spots.ante)), "10");
  EXPECT_EQ(Stack(kBeside(spots.flop0)) + "," + Stack(kBeside(spots.flop1)), "10,10");
  EXPECT_EQ(Shown(), 5);
}

TEST_F(ChipControllerTest, AFoldTakesEverythingIn600MillisecondsAtAnySpeed) {
  chips->SetSpeed(1.6f);
  chips->AddChipFlop(50);
  chips->AddChipBonusBet(5, 5);
  player.Wait(2);
  chips->MoveAllChipToDealer();
  player.Wait(0.55);
  EXPECT_EQ(Shown(), 3);
  player.Wait(0.1);
  EXPECT_EQ(Shown(), 0);
}
