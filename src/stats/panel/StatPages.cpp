/*
 * Turns a game's record into the rows of its page, in the order in which they are added.
 * OfCollection and OfEdition share the results in the middle and the game's own rows at the end,
 * and differ in what they put around the results. The catalogue entry decides which optional rows
 * appear.
 */
#include "stats/panel/StatPages.h"

#include "stats/charts/ChartData.h"
#include "stats/records/StatController.h"

// The rows in the middle, which all games have if they have such results.
static void AddResults(StatPage& page, const GameInfo& game, const BaseStatReporter& record) {
  // Set only now: OfCollection adds its row of rounds while the base is still the total from
  // ChartData.
  page.base = record.GetRound();
  page.Share("Wins: ", record.GetWin());
  page.Share("Losses: ", record.GetLose());
  const std::string push = game.page.push;
  // The text is both the row's name and the switch for it: when empty, draws are left out.
  if (!push.empty()) page.Share(push + ": ", record.GetDraw());
  if (*game.results.fold && game.page.hasFolds) page.Share("Folds: ", record.GetFold());
}

static void AddOwn(StatPage& page, const GameInfo& game, const BaseStatReporter& record) {
  record.AddRows(page);
  page.hasBestHand = game.page.hasBestHand;
}

StatPage StatPages::OfCollection(GameType game) {
  const GameInfo& info = GameCatalogue::Of(game);
  const BaseStatReporter& record = Utility::GetStatReporterFromGameType(game);
  StatPage page{.base = ChartData::Total(WinLosePieType::TOTAL)};
  // A game with no word for its rounds gets its own rows alone, and the base stays the total.
  if (!*info.page.rounds) {
    AddOwn(page, info, record);
    return page;
  }
  page.Share(info.page.rounds + std::string(": "), record.GetRound());
  AddResults(page, info, record);
  page.Money("Biggest win: ", record.GetBiggestWin());
  AddOwn(page, info, record);
  return page;
}

StatPage StatPages::OfEdition(GameType game) {
  // Has to come before the record is read, as it may change the figures shown below.
  StatController::CheckStats(game);
  const GameInfo& info = GameCatalogue::Of(game);
  const BaseStatReporter& record = Utility::GetStatReporterFromGameType(game);
  StatPage page{.isEdition = true};
  page.Number(info.page.rounds + std::string(": "), record.GetRound());
  AddResults(page, info, record);
  page.Money("Biggest win: ", record.GetBiggestWin());
  page.Money("Biggest loss: ", record.GetBiggestLose());
  AddOwn(page, info, record);
  return page;
}
