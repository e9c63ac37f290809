// The widgets of the house, played with as a player would.
#include <gtest/gtest.h>

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "engine/view/Player.h"

namespace {

class BuildTest : public testing::Test {
 protected:
  Application application{{.headless = true, .seed = 1}};
  Player player{application};
  Object* scene = World::Scene();
};

}  // namespace

TEST_F(BuildTest, APanelClosesBesideItNotOnIt) {
  int taps = 0;
  Build::Push(scene, "BEHIND", {}, {300, 112}, [&] { ++taps; });
  Object* mask = nullptr;
  mask = Build::Mask(scene, [&] { mask->Destroy(); });
  Object* panel = Build::Panel(mask, "SETTINGS", {800, 600}, [&] { taps += 10; });
  player.Wait(1);
  player.TapAt({0, 0});
  player.TapAt({338, 242});  // the cross
  EXPECT_EQ(taps, 10);
  EXPECT_TRUE(panel->Active());
  player.TapAt({600, 0});
  player.Wait(0.1);
  EXPECT_TRUE(player.Tap("BEHIND"));
  EXPECT_EQ(taps, 11);
}

TEST_F(BuildTest, APanelMayHaveAnOpeningOfItsOwn) {
  bool done = false;
  Object* panel = Build::Panel(scene, "SETTINGS", {800, 600});
  panel->SetScale(0);
  Tween::Scale(panel, 0.5f, 0.3f).Then([&] { done = true; });
  player.Wait(1);
  EXPECT_TRUE(done);
  EXPECT_EQ(panel->Scale().x, 0.5f);
}

TEST_F(BuildTest, ADropDownOffersItsChoices) {
  std::vector<int> heard;
  Object* panel = Build::Group(scene);
  std::vector<std::string> decks;
  for (int i = 1; i <= 20; ++i) decks.push_back(std::to_string(i) + " decks");
  const auto choice = Build::Choice(panel, decks, 15, {0, 100}, {400, 84}, [&](int index) { heard.push_back(index); });
  player.Wait(0.1);
  player.Tap("16 decks");
  player.Wait(0.5);
  EXPECT_TRUE(player.Tap("17 decks"));
  player.Wait(0.1);
  EXPECT_FALSE(player.Sees("16 decks"));
  choice.choose(1);
  EXPECT_TRUE(player.Sees("2 decks"));
  EXPECT_EQ(heard, std::vector<int>{16});

  player.Tap("2 decks");
  player.Wait(0.5);
  EXPECT_TRUE(player.Sees("3 decks"));
  panel->SetActive(false);  // the list doesn't wait for the panel to come back
  player.Wait(0.1);
  panel->SetActive(true);
  player.Wait(0.1);
  EXPECT_FALSE(player.Sees("3 decks"));
}

TEST_F(BuildTest, TypingGoesToTheFieldThatWasTouched) {
  TextInput* name = Build::Field(scene, "Name", {0, 200}, {500, 84});
  TextInput* code = Build::Field(scene, "Code", {0, 0}, {500, 84}, TextInput::Kind::Password);
  player.Wait(0.1);
  player.TapAt({0, 200});
  TextInput::Type("<b>Zoë</b>");
  EXPECT_TRUE(player.Sees("<b>Zoë</b>"));
  player.TapAt({0, 0});
  TextInput::Type("abc");
  EXPECT_EQ(name->Text() + code->Text(), "<b>Zoë</b>abc");
  EXPECT_FALSE(player.Sees("abc"));
  player.TapAt({0, -400});
  EXPECT_EQ(TextInput::WithKeys(), nullptr);
}
