#include "games/blackjack/trainer/BlackjackTrainerStatPanel.h"

#include "app/sound/SoundManager.h"

namespace trainer {

static constexpr Vec2 kSize{1760, 1020};

BlackjackTrainerStatPanel* BlackjackTrainerStatPanel::Make(Object* canvas,
                                                           const BlackjackTrainerStatsController* stats) {
  auto* panel = TrainerPanel::Make<BlackjackTrainerStatPanel>(canvas, "statistics panel");
  panel->_statController = stats;
  return panel;
}

void BlackjackTrainerStatPanel::Layout() {
  AddPanel("STATISTICS", kSize, [this] {
    Close();
    if (const Action closed = std::exchange(_closed, {})) closed();
  });
  Build::Tabs(_panel, {"CURRENT SESSION", "ALL TIME"}, {0, 352}, 1100, [this](int tab) {
    SoundManager::GetInstance()->PlaySoundTap();
    _isAllTime = tab == 1;
    UpdateData();
  });
  _statResult = BlackjackTrainerStatResult::Make(_panel, 258);
}

void BlackjackTrainerStatPanel::Show(Action closed) {
  _closed = std::move(closed);
  UpdateData();
  Open();
}

void BlackjackTrainerStatPanel::UpdateData() {
  _statResult->ShowResult(_isAllTime ? _statController->GetAllTimeStat() : _statController->GetCurrentSession());
}

void BlackjackTrainerDrillResultPanel::Layout() {
  AddPanel("DRILL RESULT", {kSize.x, 940}, [this] {
    Close();
    _showMenu();
  });
  _statResultPanel = BlackjackTrainerStatResult::Make(_panel, 298);
}

void BlackjackTrainerDrillResultPanel::Show(const BlackjackTrainerStatReporter& stats) {
  _statResultPanel->ShowResult(stats);
  Open();
}

}  // namespace trainer
