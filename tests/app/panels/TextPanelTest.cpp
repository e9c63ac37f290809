/*
 * Checks two panels that divide long texts by tabs. One shows a single text at a time and keeps
 * sets of tabs, each with its own position; the other scrolls through all sections and marks the
 * one in view. Both are driven by taps on the names of the tabs.
 */
#include "app/Shell.h"
#include "app/panels/RulePanelWithTabToggleGroupItem.h"
#include "app/panels/TextPanelWithToggleTabItem.h"
#include "engine/view/Build.h"

class TextPanelTest : public Shell {
 protected:
  TextPanelTest() { Start(); }
  void Tap(const char* name) {
    EXPECT_TRUE(player.Tap(name));
    player.Wait(0.3);
  }
};

TEST_F(TextPanelTest, EachSetRemembersItsTab) {
  auto* panel = Build::Group(World::Scene())->Add<TextPanelWithToggleTabItem>();
  panel->Layout("GAMES", {{"Poker", {{"Draw", "Draw text"}, {"Stud", "Stud text"}}},
                          {"Dice", {{"Craps", "Craps text"}, {"Sic Bo", "Sic Bo text"}}}});
  std::vector<int> told;
  // The added 100 tells the two callbacks apart in one list: 101 before 1 means that this one is
  // called first.
  panel->UpdateTextPanel = [&](int tab) { told.push_back(tab + 100); };
  // Opens tab 1 of set 0, which is Stud. The other set begins at its first tab.
  panel->Init(
      1, [&](int tab) { told.push_back(tab); }, 0);
  panel->Show();
  player.Wait(1);
  EXPECT_EQ(told, (std::vector{101, 1}));
  EXPECT_TRUE(player.Sees("Stud text"));
  Tap("Dice");
  EXPECT_TRUE(player.Sees("Craps text"));
  EXPECT_FALSE(player.CanTap("Stud"));
  Tap("Sic Bo");
  Tap("Poker");
  EXPECT_TRUE(player.Sees("Stud text"));
  Tap("Dice");
  EXPECT_TRUE(player.Sees("Sic Bo text"));
  EXPECT_EQ(panel->CurrentGameIndex(), 1);
  EXPECT_EQ(panel->CurrentIndex(), 1);
}

TEST_F(TextPanelTest, TheMarkFollowsTheSectionInView) {
  std::string text;
  for (int i = 0; i < 200; ++i) text += "words ";
  // The last section is short, so it may be unable to scroll to the top and has to be marked
  // nevertheless.
  auto* rules = RulePanelWithTabToggleGroupItem::Make(World::Scene(), {{"A", text}, {"B", text}, {"C", "short"}}, {},
                                                      {1200, 600});
  // Joins the names of all tabs that are on, so comparing with one name also proves that no other
  // is marked.
  const auto marked = [&] {
    std::string names;
    rules->Owner()->ForEach<Toggle>([&](Toggle* tab) { names += tab->IsOn() ? tab->Owner()->name : ""; });
    return names;
  };
  player.Wait(0.1);
  EXPECT_EQ(marked(), "A");
  // B comes twice, because a second tap on a marked tab must not switch it off.
  for (const char* section : {"C", "B", "B", "A", "C"}) {
    Tap(section);
    EXPECT_EQ(marked(), section);
  }
  // Pulls far beyond the end of the text. The mark must stay on the last section.
  player.Drag({200, -200}, {200, 3000}, 1);
  player.Wait(1);
  EXPECT_EQ(marked(), "C");
}
