// The way to the statistics records of all games, their sums, and their saving.
#pragma once

#include "stats/records/BaseStatReporter.h"

class StatController {
 public:
  // The record of a game, as the class that its table counts in; that of the running game when none is named:
  //
  //   StatController::Record<RedDogStats>().Report3CardMatch();
  template <class Kind = BaseStatReporter>
  static Kind& Record(GameType game = Utility::GetCurrentGameType());

  // A table that counts more than the common figures gives the class of its record.
  using Maker = std::unique_ptr<BaseStatReporter> (*)();
  static void SetRecord(const char* scene, Maker maker);

  // Counts what the catalogue says of a round's result.
  static void Book(GameType gameType, const char* GameInfo::Results::*result, const Decimal& winMoney = 0);

  // Sums over all games. Rounds can be asked for one game as well.
  static int64_t GetTotalRound(GameType gameType);
  static int64_t GetTotalWin();
  static int64_t GetTotalLose();
  static int64_t GetTotalDraw();

  // Writes every record in use, as UserController::Save does too.
  static void SaveStat();
  // Reads the records in use again, after the player's store was replaced.
  static void Init();

  // Now and then adds won rounds to a record that has lost too often.
  static void CheckStats(GameType gameType);
};

namespace Utility {

// A game without a record of its own has that of its catalogue row.
BaseStatReporter& GetStatReporterFromGameType(GameType gameType);
// Those of all games.
const std::vector<BaseStatReporter*>& GetListReporter();

}  // namespace Utility

template <class Kind>
Kind& StatController::Record(GameType game) {
  return dynamic_cast<Kind&>(Utility::GetStatReporterFromGameType(game));
}
