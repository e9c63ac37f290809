#include "games/blackjack/trainer/BlackjackTrainerSettingPanel.h"

#include "app/panels/DialogManager.h"

namespace trainer {

BlackjackTrainerSettingPanel* BlackjackTrainerSettingPanel::Make(Object* canvas,
                                                                 BlackjackTrainerCorrectActionHolder* tables) {
  auto* panel = TrainerPanel::Make<BlackjackTrainerSettingPanel>(canvas, "chart panel");
  panel->_tables = tables;
  panel->_rules = TrainerRules::Load();
  return panel;
}

void BlackjackTrainerSettingPanel::Layout() {
  AddPanel("STRATEGY CHART", {1900, 1060}, [this] { Dismiss(); });
  _actionTable = BlackjackTrainerActionTable::Make(_panel);
  constexpr float kWidth = 596, kLeft = 14, kRight = 627;
  _picker = RulePicker::Make(_panel,
                             {{&RuleChoice::kDecks, {kLeft, -196}, kWidth},
                              {&RuleChoice::kDoubleAfterSplit, {kLeft, -308}, kWidth},
                              {&RuleChoice::kPeek, {kLeft, -420}, kWidth},
                              {&RuleChoice::kSoft17, {kRight, -196}, kWidth},
                              {&RuleChoice::kSurrender, {kRight, -308}, kWidth}},
                             [this] { Draw(); });
  Build::Text(_panel, "H hit   S stand   P split   D double   R surrender\nSmall letter: what to do if you can't",
              {kRight, -420}, 28, kCream.WithAlpha(0.85f), Align::Center, kWidth);
}

void BlackjackTrainerSettingPanel::Show(Action closed) {
  _isForPractice = true;
  ShowChart(_rules, std::move(closed));
}

void BlackjackTrainerSettingPanel::ShowOnly(const TrainerRules& rules, Action closed) {
  _isForPractice = false;
  ShowChart(rules.ForStrategy(), std::move(closed));
}

void BlackjackTrainerSettingPanel::ShowChart(const TrainerRules& rules, Action closed) {
  _closed = std::move(closed);
  _picker->SetTable(rules);
  Draw();
  Open();
}

void BlackjackTrainerSettingPanel::SetRules(const TrainerRules& rules) {
  _rules = rules;
  _rules.Save();
}

void BlackjackTrainerSettingPanel::Draw() {
  if (_isForPractice) SetRules(_picker->Table());
  if (const BlackjackTrainerCorrectAction* table = _tables->GetTable(_picker->Table())) {
    _actionTable->UpdateTable(*table);
  } else {
    DialogManager::Show("There is no chart for these rules.", 5);
  }
}

void BlackjackTrainerSettingPanel::Dismiss() {
  Close();
  if (const Action closed = std::exchange(_closed, {})) closed();
}

}  // namespace trainer
