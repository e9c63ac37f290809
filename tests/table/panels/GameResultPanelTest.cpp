#include "stats/records/StatController.h"
#include "table/chips/ChipTable.h"
#include "table/panels/GameResultPanel.h"

class GameResultPanelTest : public ChipTable {
 protected:
  GameResultPanelTest() { StatController::Init(); }
  // Rounds, wins, losses, draws and the biggest win.
  static std::string Record(GameType game) {
    const BaseStatReporter& record = Utility::GetStatReporterFromGameType(game);
    std::string text;
    for (const int count : {record.GetRound(), record.GetWin(), record.GetLose(), record.GetDraw()}) {
      text += std::to_string(count) + " ";
    }
    return text + record.GetBiggestWin().ToText();
  }

  GameResultPanel* panel = GameResultPanel::Make(MessagePlate::Make(World::Scene(), {}, World::Scene()));
};

TEST_F(GameResultPanelTest, BooksWhatEachGameCounts) {
  const struct {
    GameType game;
    const char *win, *lose, *draw;
  } cases[] = {
      {GameType::RED_DOG, "1 1 0 0 150", "2 1 1 0 150", "3 1 1 1 150"},
      {GameType::HIGH_LOW, "0 0 0 0 150", "1 0 1 0 150", "1 0 1 0 150"},
      {GameType::FOUR_CARD_POKER, "0 0 0 0 0", "1 0 1 0 0", "2 0 1 1 0"},
      {GameType::HIGH_CARD_FLUSH, "0 1 0 0 150", "0 1 1 0 150", "0 1 1 1 150"},
      {GameType::WAR, "1 1 0 0 0", "2 1 1 0 0", "2 1 1 0 0"},
      {GameType::SICBO, "0 0 0 0 0", "0 0 0 0 0", "0 0 0 0 0"},
  };
  for (const auto& [game, win, lose, draw] : cases) {
    panel->ShowWin(game, 150);
    EXPECT_EQ(Record(game), win) << GameCatalogue::Of(game).name;
    panel->ShowLose(game);
    EXPECT_EQ(Record(game), lose) << GameCatalogue::Of(game).name;
    panel->ShowDraw(game);
    EXPECT_EQ(Record(game), draw) << GameCatalogue::Of(game).name;
  }
}

TEST_F(GameResultPanelTest, ABaccaratTieIsOneDrawWhetherTheBetWonOrNot) {
  panel->ShowBaccaratTie(GameType::BACCARAT, 80, true);
  panel->HideAll();
  panel->ShowBaccaratTie(GameType::BACCARAT, 0, false);
  EXPECT_EQ(Record(GameType::BACCARAT), "2 0 0 2 0");
}

TEST_F(GameResultPanelTest, AResultThatIsShownAgainCountsOnce) {
  panel->ShowWin(GameType::KAVARI, 50);
  panel->ShowWin(GameType::KAVARI, 50);
  EXPECT_EQ(Record(GameType::KAVARI), "1 1 0 0 50");
  panel->HideAll();
  panel->ShowWin(GameType::KAVARI, 50);
  EXPECT_EQ(Record(GameType::KAVARI), "2 2 0 0 50");
}

TEST_F(GameResultPanelTest, BannerAndSumComeAndGoAsOne) {
  panel->ShowWin(GameType::KAVARI, 123, "Flush");
  player.Wait(1);
  EXPECT_EQ(player.Texts(), (std::vector<std::string>{"YOU WIN", "Flush", "+123"}));
  panel->HideAll();
  player.Wait(0.4);
  EXPECT_TRUE(player.Texts().empty());

  // A later result takes the place of one that is still moving.
  for (int i = 0; i < 10; ++i) {
    panel->ShowWin(GameType::KAVARI, 5);
    player.Wait(0.3 * i);
  }
  panel->HideAll();
  panel->ShowLose(GameType::KAVARI, "Dealer wins");
  player.Wait(5);
  EXPECT_EQ(player.Texts(), std::vector<std::string>{"Dealer wins"});
}
