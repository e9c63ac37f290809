#include "games/blackjack/trainer/BlackjackTrainerPracticeSettingPanel.h"

#include "app/panels/DialogManager.h"
#include "games/blackjack/trainer/BlackjackTrainerServer.h"
#include "games/blackjack/trainer/TrainerPage.h"
#include "values/MoneyText.h"

namespace trainer {

static constexpr float kLeft = -438, kRight = 438, kWidth = 800, kStep = 0.5f, kMostTime = 10;

void BlackjackTrainerPracticeSettingPanel::Layout() {
  AddPanel("PRACTICE", {1760, 980});
  _picker = RulePicker::Make(_panel, {{&RuleChoice::kDecks, {kLeft, 300}, kWidth},
                                      {&RuleChoice::kSoft17, {kLeft, 184}, kWidth},
                                      {&RuleChoice::kDoubleAfterSplit, {kLeft, 68}, kWidth},
                                      {&RuleChoice::kSurrender, {kLeft, -48}, kWidth},
                                      {&RuleChoice::kPeek, {kLeft, -164}, kWidth}});
  AddHandKind("Hard hands", 300, &HandKinds::hard);
  AddHandKind("Soft hands", 184, &HandKinds::soft);
  AddHandKind("Pairs", 68, &HandKinds::pair);

  Object* time = Build::Plate(_panel, {kRight, -106}, {kWidth, 216}, "ui/row")->Owner();
  Build::Text(time, "Seconds for each hand", {36 - kWidth / 2, 56}, 36, kCream, Align::Left);
  _textTime = Build::Text(time, "", {kWidth / 2 - 36, 56}, 44, kGold, Align::Right);
  _textTime->SetHeavy(true);
  _timeSlider = Build::Slide(time, {0, -44}, 480, 0, kMostTime, [this](float) { UpdateTextTime(); });
  const auto step = [this](float by) { return [this, by] { _timeSlider->Set(_timeSlider->Value() + by); }; };
  Build::IconButton(time, "icons/minus", {-326, -44}, step(-kStep));
  Build::IconButton(time, "icons/plus", {326, -44}, step(kStep));

  constexpr Vec2 kButton{268, 108};
  constexpr float kButtons = -378;
  AddButton(
      "BACK", {-704, kButtons}, kButton,
      [this] {
        Close();
        _menuPanel->Open();
      },
      "grey");
  AddButton(
      "RESET", {-416, kButtons}, kButton, [this] { _picker->SetTable({}); }, "grey");
  AddButton(
      "HELP", {-128, kButtons}, kButton, [this] { _practiceHelpPanel->Show("PRACTICE", "PracticeHelp"); }, "grey");
  AddButton(
      "CHART", {160, kButtons}, kButton, [this] { OnClickViewChart(); }, "blue");
  AddButton("START", {576, kButtons}, {524, 124}, [this] { OnClickStartPractice(); });
}

void BlackjackTrainerPracticeSettingPanel::AddHandKind(const std::string& text, float y, bool HandKinds::*kind) {
  Object* row = Build::Row(_panel, text, {kRight, y}, {kWidth, 100});
  const auto changed = [this, kind](bool isOn) { _kinds.*kind = isOn; };
  Build::Switch(row, {kWidth / 2 - 92, 0}, true, changed)->Owner()->name = text;
}

void BlackjackTrainerPracticeSettingPanel::Show() {
  _picker->SetTable(_settingPanel->Rules());
  _timeSlider->SetSilently(_time);
  UpdateTextTime();
  Open();
}

void BlackjackTrainerPracticeSettingPanel::UpdateTextTime() {
  _time = Utility::GetRoundedValue(_timeSlider->Value(), kStep);
  char text[16];
  std::snprintf(text, sizeof text, "%g", static_cast<double>(_time));
  _textTime->SetText(_time > 0 ? text : "Off");
}

void BlackjackTrainerPracticeSettingPanel::OnClickViewChart() {
  Close();
  _settingPanel->SetRules(_picker->Table());
  _settingPanel->Show([this] { Show(); });
}

void BlackjackTrainerPracticeSettingPanel::OnClickStartPractice() {
  if (!_kinds.Any()) return DialogManager::Show("Please choose at least one kind of hand.", 5);
  const TrainerRules rules = _picker->Table();
  if (!_server->RequestStartDrill(rules, _kinds, _time))
    return DialogManager::Show("There is no chart for these rules.", 5);
  _settingPanel->SetRules(rules);
  Close();
}

}  // namespace trainer
