#include "app/Shell.h"
#include "stats/panel/GameRulePanel.h"

class GameRulePanelTest : public Shell {
 protected:
  GameRulePanelTest() {
    Start();
    World::LoadScene("Sicbo");
    player.Wait(0.5);
  }
  // The games that are marked as being played.
  static std::string Marked() {
    std::string marked;
    World::Scene()->ForEach<Image>([&](const Image* image) {
      const std::string& name = image->Owner()->name;
      if (name.starts_with("playing ") && image->Owner()->Active()) marked += name.substr(8) + ". ";
    });
    return marked;
  }
};

TEST_F(GameRulePanelTest, ItOpensOnTheRunningGameAndMarksWhatIsChosen) {
  for (int times = 0; times < 2; ++times) GameRulePanel::Show(GameType::ALL_IN_ONE);
  player.Wait(1);
  EXPECT_EQ(Marked(), "Sic Bo. ") << "one panel, however often it's opened";
  EXPECT_TRUE(player.Sees("three dice"));
  player.Tap("Blackjack");
  player.Tap("Pai Gow Poker");
  EXPECT_EQ(Marked(), "Blackjack. Sic Bo. ");
  EXPECT_FALSE(player.Sees("three dice"));
  player.Tap("icons/close");
  player.Wait(1);
  EXPECT_FALSE(player.CanTap("Blackjack"));

  World::LoadScene("Kavari");
  player.Wait(0.5);
  GameRulePanel::Show(GameType::ALL_IN_ONE);
  player.Wait(1);
  EXPECT_EQ(Marked(), "Hold'em Bonus. ") << "another table has a panel of its own";
}
