// The player that tests use must not see or reach more than a real one.
#include <gtest/gtest.h>

#include "engine/view/Build.h"
#include "engine/view/Player.h"

// Five buttons, of which a finger could reach two: OFF takes no taps, HIDDEN has an inactive
// owner, and OUTSIDE stands 3000 units from the centre.
TEST(PlayerTest, ReachesOnlyWhatAFingerCould) {
  Application application({.headless = true, .seed = 1});
  Player player(application);
  Object* scene = World::Scene();
  std::string tapped;
  const auto button = [&](const std::string& caption, Vec2 place) {
    return Build::Push(scene, caption, place, {300, 112}, [&tapped, caption] { tapped += caption + " "; });
  };
  button("DEAL", {0, 0});
  button("OFF", {400, 0})->SetInteractable(false);
  button("HIDDEN", {0, 200})->Owner()->SetActive(false);
  button("OUTSIDE", {3000, 0});
  button("<b>BET</b> 5", {-400, 0})->Owner()->name = "bet";
  application.Step(0.1);

  EXPECT_EQ(player.Tappable(), (std::vector<std::string>{"DEAL", "BET 5"}));
  EXPECT_TRUE(player.Tap("DEAL"));
  EXPECT_TRUE(player.Tap("BET 5"));
  // A tap finds its button by caption without markup, by the object's name or by a place as "x,y".
  // "0,0" is where DEAL stands, so the log ends with DEAL, while the handlers write captions with
  // their tags.
  EXPECT_TRUE(player.Tap("bet"));
  EXPECT_TRUE(player.Tap("0,0"));
  EXPECT_FALSE(player.Tap("OFF"));
  EXPECT_FALSE(player.Tap("HIDDEN"));
  EXPECT_EQ(tapped, "DEAL <b>BET</b> 5 <b>BET</b> 5 DEAL ");
  EXPECT_EQ(player.TextOf("bet"), "BET 5");
  EXPECT_TRUE(player.Sees("BET"));
  EXPECT_FALSE(player.Sees("HIDDEN"));

  Build::Mask(scene);
  application.Step(0.5);
  // DEAL is still active under the mask; being covered is enough to lose it.
  EXPECT_FALSE(player.CanTap("DEAL"));
}
