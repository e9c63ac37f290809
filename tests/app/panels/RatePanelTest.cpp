/*
 * Checks when the game asks for a rating: after enough rounds, and after enough time since it last
 * asked. Time comes from a clock that the test moves by hand, while the simulated seconds of the
 * player only let the panel appear. The count of rounds lives as long as the run; the day of the
 * last question and a given rating are stored and survive a restart.
 */
#include "app/Shell.h"
#include "app/panels/RatePanel.h"
#include "engine/device/Clients.h"
#include "engine/device/LocalDevice.h"
#include "values/Clock.h"
#include "values/PlayerPrefKey.h"

class RatePanelTest : public Shell {
 protected:
  RatePanelTest() {
    // Set before the start, so that no real time gets in. The function reads the fixture's own
    // now, which is why the destructor has to take it away.
    Utility::SetUtcClock([this] { return now; });
    Start();
  }
  ~RatePanelTest() override { Utility::SetUtcClock({}); }

  // Whether the panel shows after so many rounds. It is put away then.
  bool AsksAfter(int rounds) {
    for (int i = 0; i < rounds; ++i) RatePanel::IncreaseCounter();
    RatePanel::RequestShow();
    player.Wait(1);
    if (!player.CanTap("LATER")) return false;
    player.Tap("LATER");
    player.Wait(1);
    return true;
  }
  const std::vector<std::string>& Links() { return dynamic_cast<LocalDevice&>(*Clients::Current().device).openedLinks; }

  std::chrono::system_clock::time_point now{std::chrono::days(20'000)};
};

TEST_F(RatePanelTest, AsksAfter51RoundsAndTwoDays) {
  EXPECT_FALSE(AsksAfter(50));
  EXPECT_TRUE(AsksAfter(1));
  // Exactly two days are not enough, one second more is. The 51 rounds played meanwhile remain
  // counted, so no further round is needed.
  now += std::chrono::days(2);
  EXPECT_FALSE(AsksAfter(51));
  now += std::chrono::seconds(1);
  EXPECT_TRUE(AsksAfter(0));
  now += std::chrono::days(3);
  // Being shown has set the count back to zero, so 50 rounds are too few again.
  EXPECT_FALSE(AsksAfter(50));
}

TEST_F(RatePanelTest, AnotherRunForgetsTheRoundsButNotTheDay) {
  EXPECT_TRUE(AsksAfter(51));
  EXPECT_FALSE(AsksAfter(40));
  World::Reset();
  Start();
  now += std::chrono::days(3);
  // Had the 40 rounds survived, 90 would be counted here and the panel would show.
  EXPECT_FALSE(AsksAfter(50));
  EXPECT_TRUE(AsksAfter(1));
}

TEST_F(RatePanelTest, WhoRatesIsNeverAskedAgain) {
  // Opens the panel without any rounds played.
  RatePanel::ForceShow();
  player.Wait(1);
  player.Tap("RATE");
  player.Wait(1);
  EXPECT_EQ(Links().size(), 1u);
  now += std::chrono::days(30);
  EXPECT_FALSE(AsksAfter(100));
  World::Reset();
  Start();
  EXPECT_FALSE(AsksAfter(100));
}
