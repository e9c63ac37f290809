#include "stats/developer/ChartScene.h"

#ifdef DEVELOPER_BUILD

#include "engine/base/Random.h"
#include "engine/view/Build.h"
#include "stats/charts/Charts.h"
#include "stats/panel/GameRulePanel.h"
#include "stats/records/StatController.h"

template <class T, class... Args>
void ChartScene::Refresh(Args... args) {
  if (_chart) _chart->Destroy();
  _chart = Build::Plate(Owner(), {0, -80}, {Chart::kWide, Chart::kHigh}, "ui/panel")->Owner();
  Chart* chart = _chart->Add<T>(args...);
  if (chart->HasData()) chart->Run(chart->Play());
}

void ChartScene::TestBarChart() {
  const std::vector<BaseStatReporter*>& records = Utility::GetListReporter();
  for (size_t i = 0; i < 10; ++i) {
    records[i]->_biggestWin.Set(0);
    records[i]->ReportBiggestWin(Random::Aside().Range(100, 99'999'999));
  }
  Refresh<BarChartUiController>();
}

// The limit is drawn anew before each loss, so small counts are the most frequent.
void ChartScene::TestPieChart() {
  const std::vector<BaseStatReporter*>& records = Utility::GetListReporter();
  for (size_t i = 0; i < 11; ++i) {
    for (int losses = 0; losses < Random::Aside().Range(10, 200); ++losses) records[i]->ReportLose(1);
  }
  Refresh<PieChartController>(WinLosePieType::LOSE, std::string("icons/down"));
}

void AddChartScene() {
  World::AddScene("TestCharts", [](Object* scene) {
    Build::Picture(scene, "table/felt-green", {})->SetCoversScreen(true);
    auto* tests = scene->Add<ChartScene>();
    Build::Push(scene, "BAR CHART", {-600, 400}, {560, 110}, [tests] { tests->TestBarChart(); });
    Build::Push(scene, "PIE CHART", {0, 400}, {560, 110}, [tests] { tests->TestPieChart(); });
    Build::Push(scene, "GAME RULES", {600, 400}, {560, 110}, [] { GameRulePanel::Show(GameType::ALL_IN_ONE); });
  });
}

#endif
