#include "stats/charts/ChartData.h"

#include <algorithm>

#include "stats/records/StatController.h"

static int CountOf(const BaseStatReporter& record, WinLosePieType type) {
  switch (type) {
    case WinLosePieType::WIN:
      return record.GetWin();
    case WinLosePieType::LOSE:
      return record.GetLose();
    case WinLosePieType::DRAW:
      return record.GetDraw();
    default:
      return record.GetRound();
  }
}

int64_t ChartData::Total(WinLosePieType type) {
  switch (type) {
    case WinLosePieType::WIN:
      return StatController::GetTotalWin();
    case WinLosePieType::LOSE:
      return StatController::GetTotalLose();
    case WinLosePieType::DRAW:
      return StatController::GetTotalDraw();
    default:
      return StatController::GetTotalRound(GameType::ALL_IN_ONE);
  }
}

std::vector<PieCharDataModel> ChartData::Shares(WinLosePieType type, size_t slices) {
  std::vector<PieCharDataModel> shares;
  for (const BaseStatReporter* record : Utility::GetListReporter()) {
    const int count = CountOf(*record, type);
    if (count > 0) shares.push_back({.name = Utility::GetGameTitle(record->ReporterType), .value = count});
  }
  std::ranges::stable_sort(shares, std::greater(), &PieCharDataModel::value);
  const int64_t total = Total(type);
  if (shares.size() >= slices) shares.resize(slices - 1);
  int64_t other = total;
  for (const PieCharDataModel& share : shares) other -= share.value;
  if (other > 0) shares.push_back({.name = "Other", .value = other});
  for (PieCharDataModel& share : shares) share.percent = static_cast<float>(share.value) / static_cast<float>(total);
  return shares;
}

std::string ChartData::Caption(WinLosePieType type) {
  static constexpr const char* kCaptions[] = {"Total wins: ", "Total losses: ", "Total draws: ", "Total hands: "};
  return kCaptions[static_cast<size_t>(type)] + std::to_string(Total(type));
}

std::vector<BarCharDataModel> ChartData::BiggestWins(size_t bars) {
  std::vector<BarCharDataModel> wins;
  for (const BaseStatReporter* record : Utility::GetListReporter()) {
    const GameType game = record->ReporterType;
    wins.push_back({Utility::GetGameTitle(game), game, record->GetBiggestWin()});
  }
  std::ranges::stable_sort(wins, std::greater(), &BarCharDataModel::value);
  if (wins.empty() || wins.front().value <= 0) return {};
  const Decimal largest = wins.front().value;
  if (wins.size() > bars) wins.resize(bars);
  for (BarCharDataModel& win : wins) win.share = static_cast<float>((win.value / largest).ToDouble()) * 6 / 7;
  return wins;
}
