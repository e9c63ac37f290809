// Nobody waits long for the next bet, no matter how many bets have won.
#include "cards/StackShoe.h"
#include "engine/scene/World.h"
#include "play/TableTest.h"

namespace {

struct Round {
  const char* scene;
  std::vector<int> draws;
  std::vector<std::string> taps;  // to the last decision
};

void PrintTo(const Round& round, std::ostream* out) {
  *out << round.scene;
}

class PaceTest : public TableTest, public testing::WithParamInterface<Round> {};

}  // namespace

TEST_P(PaceTest, SeveralWinsAreToldInTenSeconds) {
  const Round& round = GetParam();
  Open(round.scene, {.money = 10'000});
  WaitFor(round.taps.front());
  StackShoe(round.draws);
  Tap(round.taps);
  const double decided = World::GameTime();
  player->Wait(1);
  WaitFor("LAST BET");
  EXPECT_LE(World::GameTime() - decided, 10);
}

INSTANTIATE_TEST_SUITE_P(
    Tables, PaceTest,
    testing::Values(Round{"LetItRide", Cards("10s 10d 9h 9c 2d 10h"), {"REBET", "CONTINUE", "CONTINUE"}},
                    Round{"MisStud", Cards("10s 9d 8h 7c 6d 3h"), {"REBET", "BET 132", "BET 132", "BET 132"}},
                    Round{"RedDog", Cards("5s 5h 5d"), {"REBET"}},
                    Round{"Ruvelle", Cards("4s 4h Kd 9s 9c"), {"HIGH CARD", "PAIR", "TWO PAIR", "DEAL"}},
                    Round{"Sicbo", {4, 4, 4}, {"BIG", "EVEN", "12", "ANY TRIPLE", "START"}}),
    [](const auto& test) { return std::string(test.param.scene); });

// Every side bet of the deal has won, one of them a hundred times its stake.
TEST_F(TableTest, TheFirstDecisionDoesNotWaitForManyChips) {
  Open("BlackJack", {.money = 10'000});
  WaitFor("REBET");
  StackShoe(Cards("7s 7h 7d 10c"));
  Tap({"REBET"});
  const double dealt = World::GameTime();
  WaitFor("STAND");
  EXPECT_LE(World::GameTime() - dealt, 10);
}
