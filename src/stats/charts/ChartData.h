// What the charts over all games show, counted from the games' records: the shares of a ring, and the bars of the
// biggest wins.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Decimal.h"
#include "values/GameCatalogue.h"

enum class WinLosePieType { WIN, LOSE, DRAW, TOTAL };

struct PieCharDataModel {
  std::string name;
  float percent = 0;  // of 1
  int64_t value = 0;
};

struct BarCharDataModel {
  std::string name;
  GameType myGameType{};
  Decimal value{};
  float share = 0;  // of the bar's full length
};

class ChartData {
 public:
  // Over all games.
  static int64_t Total(WinLosePieType type);
  // The games with the most, largest first, at most `slices` with "Other" for all that is left. Equal ones stand in the
  // order of the catalogue's list.
  static std::vector<PieCharDataModel> Shares(WinLosePieType type, size_t slices);
  // "Total hands: 1284"
  static std::string Caption(WinLosePieType type);
  // The largest fills 6/7 of its bar. None without any win.
  static std::vector<BarCharDataModel> BiggestWins(size_t bars);
};
