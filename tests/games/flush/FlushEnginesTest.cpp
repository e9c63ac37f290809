// The engines of the flush tables refuse what doesn't fit the round or isn't covered, and then change nothing.
#include "games/flush/high_card/HighCardFlushServer.h"
#include "games/flush/nine_card/NineCardFortuneFlushServer.h"
#include "games/flush/rummy/ThreeCardRummyServer.h"
#include "play/EngineTest.h"

using namespace flush;
using enum HighCardflushVariant;

namespace {

// Tables that only listen.
struct Silent : HighCardFlushView, NineCardFortuneFlushView, ThreeCardRummyView {
  Task AnimStartGame(HighCardFlushStart) override { co_return; }
  Task AnimBetStreetFlushRush() override { co_return; }
  Task AnmCheckChaseFlush(int, HighCardFlushLateBets) override { co_return; }
  Task AnimEndGame(HighCardFlushEnd) override { co_return; }
  Task AnimStartGame(FlushBetResult) override { co_return; }
  Task AnimEndGame(NineCardEnd) override { co_return; }
  Task AnimStartGame(ThreeCardRummyStart) override { co_return; }
  Task AnimEndGame(ThreeCardRummyEnd) override { co_return; }
};

class FlushEnginesTest : public EngineTest {
 protected:
  Silent table;
};

}  // namespace

TEST_F(FlushEnginesTest, HighCardFlush) {
  auto* server = Make<HighCardFlushServer>(&table);
  EXPECT_FALSE(server->RequestRaise(1) || server->RequestFold() || server->RequestCheck()) << "no round";
  EXPECT_FALSE(server->RequestStartGame({.variant = CHASE_THE_FLUSH, .ante = 51})) << "the X-tra isn't covered";
  EXPECT_EQ(user.BankRoll(), 100);

  StackShoe("As Kh 9s 2d 7s 4c 5s 6h 3d 7c Kd 8d 2h 10h");
  ASSERT_TRUE(server->RequestStartGame({.ante = 60}));
  EXPECT_FALSE(server->RequestStartGame({.ante = 10})) << "one is running";
  EXPECT_FALSE(server->RequestCheck());
  EXPECT_FALSE(server->RequestRaise(2)) << "four cards of a suit";
  EXPECT_FALSE(server->RequestRaise(1)) << "not covered";
  EXPECT_EQ(user.BankRoll(), 40);
  EXPECT_TRUE(server->RequestFold());
  EXPECT_FALSE(server->RequestFold());
}

TEST_F(FlushEnginesTest, ChaseTheFlushRaisesOnce) {
  auto* server = Make<HighCardFlushServer>(&table);
  ASSERT_TRUE(server->RequestStartGame({.variant = CHASE_THE_FLUSH, .ante = 10}));
  EXPECT_EQ(user.BankRoll(), 80);
  EXPECT_FALSE(server->RequestFold() || server->RequestRaise(2) || server->RequestRaise(1));
  ASSERT_TRUE(server->RequestCheck());
  EXPECT_FALSE(server->RequestFold() || server->RequestRaise(3));
  ASSERT_TRUE(server->RequestCheck());
  EXPECT_FALSE(server->RequestCheck() || server->RequestRaise(2));
  EXPECT_TRUE(server->RequestRaise(1));
  EXPECT_FALSE(server->RequestRaise(1) || server->RequestFold());
}

TEST_F(FlushEnginesTest, NineCardAndRummyRaiseOnce) {
  auto* nine = Make<NineCardFortuneFlushServer>(&table);
  EXPECT_FALSE(nine->RequestEndGame(true) || nine->RequestStartGame({.ante = 90, .bonus9 = 20}));
  ASSERT_TRUE(nine->RequestStartGame({.ante = 60}));
  EXPECT_FALSE(nine->RequestEndGame(true)) << "not covered";
  EXPECT_TRUE(nine->RequestEndGame(false));
  EXPECT_FALSE(nine->RequestEndGame(false));
  EXPECT_EQ(user.BankRoll(), 40);

  auto* rummy = Make<ThreeCardRummyServer>(&table);
  EXPECT_FALSE(rummy->RequestRaise(true) || rummy->RequestStartGame({.ante = 30, .sixCard = 20}));
  ASSERT_TRUE(rummy->RequestStartGame({.ante = 30}));
  EXPECT_FALSE(rummy->RequestRaise(true) || rummy->RequestStartGame({.ante = 5}));
  EXPECT_TRUE(rummy->RequestRaise(false));
  EXPECT_EQ(user.BankRoll(), 10);
}
