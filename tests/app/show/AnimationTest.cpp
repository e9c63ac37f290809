/*
 * Checks the animations of the table: panels that appear and fade, progress callbacks, counting
 * labels and movements along lines and curves. An animation is started on an object and then
 * carried on by the simulated time, so the tests look at it midway and just after its end. Calls
 * counts the callbacks, which shows whether an animation that was replaced, or whose object has
 * gone, still reports.
 */
#include "app/Shell.h"
#include "app/show/Animation.h"
#include "app/show/GameObjectUtilsNewVer.h"
#include "engine/view/Build.h"

using Utils = GameObjectUtilsNewVer;

class AnimationTest : public Shell {
 protected:
  AnimationTest() {
    Start();
    panel = Object::Build(World::Scene(), "panel", [](Object*) {});
  }
  std::function<void()> Called() {
    return [this] { ++calls; };
  }
  Object* panel;
  int calls = 0;
};

// ---- panels

TEST_F(AnimationTest, APanelSpringsUpAndFadesAway) {
  panel->SetActive(false);
  Utility::AnimShow(panel, Called());
  // The panel is made invisible at once, so it does not flash at full strength before the first
  // frame.
  EXPECT_EQ(panel->Alpha(), 0);
  player.Wait(0.65);
  EXPECT_EQ(panel->Scale(), Vec3(1, 1, 1));
  EXPECT_EQ(panel->Alpha(), 1);
  EXPECT_EQ(calls, 1);
  Utility::AnimHide(panel);
  player.Wait(0.55);
  EXPECT_FALSE(panel->Active());
}

TEST_F(AnimationTest, WithACallbackTheRestIsLeftToIt) {
  Utility::AnimHide(panel, Called());
  player.Wait(0.55);
  // With a callback the panel is not switched off: whoever passes one has to do that.
  EXPECT_TRUE(panel->Active());
  EXPECT_EQ(calls, 1);
}

TEST_F(AnimationTest, TheLastOfShowAndHideCounts) {
  Utility::AnimHide(panel);
  player.Wait(0.2);
  // The hiding is broken off after 0.2 seconds. Had it gone on, it would switch the panel off
  // during the wait.
  Utility::AnimShow(panel);
  player.Wait(1);
  EXPECT_TRUE(panel->Active());
  EXPECT_EQ(panel->Alpha(), 1);

  Utility::AnimShow(panel, Called());
  player.Wait(0.2);
  Utility::AnimHide(panel);
  player.Wait(1);
  EXPECT_FALSE(panel->Active());
  // A show that was replaced does not report its end.
  EXPECT_EQ(calls, 0);
}

TEST_F(AnimationTest, ATableBehindAFadingPanelCanBePlayed) {
  Build::Push(World::Scene(), "DEAL", {0, -400}, {340, 108}, Called());
  // The panel must lie above the button, and its mask take the touches, for DEAL to be blocked.
  panel->SetAsLastSibling();
  Build::Mask(panel);
  Utility::AnimShow(panel);
  player.Wait(1);
  EXPECT_FALSE(player.CanTap("DEAL"));
  Utility::AnimHide(panel);
  // No wait in between: touches pass from the moment the fading begins.
  EXPECT_TRUE(player.CanTap("DEAL"));
}

TEST_F(AnimationTest, ProgressFollowsTheSpeedOfTheTable) {
  auto* table = World::Scene()->Get<EmptyTable>();
  EmptyTable::speed = 1.3f;
  std::vector<float> progress;
  const double start = World::RealTime();
  double end = 0;
  table->Run(Utility::AnimUpdate(
      1, [&](float share) { progress.push_back(share); }, [&] { end = World::RealTime(); }));
  player.Wait(2);
  // One second at a speed of 1.3 lasts 1.3 seconds, so a larger number means a slower table.
  EXPECT_NEAR(end - start, 1.3, 0.1);
  EXPECT_EQ(progress.front(), 0);
  EXPECT_EQ(progress.back(), 1);
  EXPECT_TRUE(std::is_sorted(progress.begin(), progress.end()));

  progress.clear();
  table->Run(Utility::AnimUpdate(
      0, [&](float share) { progress.push_back(share); }, Called()));
  // Without a duration the end is reported inside the call, and no progress is told.
  EXPECT_EQ(calls, 1);
  EXPECT_TRUE(progress.empty());
}

TEST_F(AnimationTest, ALabelCountsToAnAmount) {
  Label* label = Build::Text(panel, "", {}, 40);
  label->Run(Utility::RunAnimMoney(label, 0, *Decimal::Parse("20000.4"), "Won ", " chips", 1));
  // The first text stands at once and is already 1000, not the starting value of 0.
  EXPECT_EQ(label->Text(), "Won 1000 chips");
  player.Wait(1.2);
  EXPECT_EQ(label->Text(), "Won 20K chips");
}

// ---- movements at an even pace

TEST_F(AnimationTest, AMovementMayReturn) {
  // The last argument adds the way back. Each way takes a second, and the callback waits for both.
  Utils::LinearMoveTo(panel, {100, 0}, 1, 0, Called(), true);
  player.Wait(0.5);
  EXPECT_NEAR(panel->Position().x, 50, 4);
  player.Wait(0.6);
  EXPECT_EQ(calls, 0);
  player.Wait(1.1);
  EXPECT_EQ(calls, 1);
  EXPECT_EQ(panel->Position(), Vec3());

  Utils::LinearMoveTo(panel, {100, 0}, 0);
  // Even a movement without duration gets a short wait before its result is read.
  player.Wait(0.04);
  EXPECT_EQ(panel->Position(), Vec3(100, 0));
}

TEST_F(AnimationTest, ATurnTakesItsAnglesAsPlainNumbers) {
  Utils::RotateTo(panel, {0, 0, -30}, {0, 0, 30}, 1);
  player.Wait(0.5);
  // -30 is held as 330, and the way to 30 runs down through the plain numbers: (330 + 30) / 2 =
  // 180, not the short turn through 0.
  EXPECT_NEAR(panel->Rotation().z, 180, 12);
  player.Wait(0.6);
  EXPECT_EQ(panel->Rotation().z, 30);
}

TEST_F(AnimationTest, AFadeWithoutTimeKeepsItsStart) {
  // With a duration of 0 the first value, 0.3, stays and the 1 is not reached, yet the callback
  // comes at once.
  Utils::FadeTo(0.3f, 1, panel, 0, 0, Called());
  EXPECT_EQ(panel->Alpha(), 0.3f);
  EXPECT_EQ(calls, 1);
}

TEST_F(AnimationTest, CurvesEndWhereTheyShould) {
  Utils::CurveMoveTo(panel, 120, 1, 2, 0, 1, 0.5f);
  player.Wait(0.6);
  // The four numbers are the factors of a cubic curve in units of 60. At 120 that is x = 2, so 1 +
  // 2*2 + 0*4 + 1*8 = 13 units, or 780.
  EXPECT_EQ(panel->Position(), Vec3(120, (1 + 4 + 8) * 60));

  panel->SetPosition({0, 0});
  Utils::MoveBySin(panel, 100, 0.5f, -1, 30, 400, 0, Called());
  player.Wait(0.7);
  EXPECT_NEAR(panel->Position().x, -30, 0.1f);
  EXPECT_EQ(panel->Position().y, 100);
  EXPECT_EQ(calls, 1);
}

TEST_F(AnimationTest, TheEndlessPathStaysOnItsRoundedRectangle) {
  Utils::MoveCurveRect(panel, {}, 110, 110, 45, 25, 1);
  int turns = 0;
  for (int frame = 0; frame < 600; ++frame) {
    const Vec3 before = panel->Position();
    player.Wait(1 / 60.0);
    const Vec3 now = panel->Position();
    EXPECT_LE(std::max(std::abs(now.x), std::abs(now.y)), 110.5f);
    // Halfway round a corner of radius 45 both coordinates are about 110 - 45 * 0.293 = 96.8. A
    // smaller value means a shortcut.
    EXPECT_GE(std::max(std::abs(now.x), std::abs(now.y)), 96) << "cut a corner";
    // The first frames are left out, because the panel comes from its starting place.
    if (frame > 2) {
      // This cross product is negative for a clockwise step with y pointing up. The 1 allows for
      // rounding.
      EXPECT_LE(before.x * now.y - before.y * now.x, 1) << "not clockwise";
    }
    // Passing from left to right happens at the top, once per turn.
    turns += before.x < 0 && now.x >= 0;
  }
  EXPECT_GE(turns, 5);
}

TEST_F(AnimationTest, NothingCallsBackAfterItsSceneOrObjectHasGone) {
  Utils::LinearMoveTo(panel, {100, 0}, 1, 0, Called());
  Utils::MoveCurveRect(panel, {}, 110, 110, 45, 25, 1);
  // Ends both movements, the endless one included, without a callback.
  panel->Destroy();
  player.Wait(2);
  Utils::DelayInvokeMethod(Called(), 1);
  // The delayed call belongs to the scene in which it was requested and goes with it. A request
  // made in the new scene works again.
  World::LoadScene("Sicbo");
  player.Wait(2);
  EXPECT_EQ(calls, 0);
  Utils::DelayInvokeMethod(Called(), 1);
  player.Wait(1.1);
  EXPECT_EQ(calls, 1);
}
