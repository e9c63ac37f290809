#include "games/pai_gow/PaiGowPokerStatPanel.h"

#include "app/show/Animation.h"
#include "engine/view/Build.h"
#include "values/MoneyText.h"

namespace pai_gow {

static constexpr Vec2 kSize{1760, 1040};
static constexpr float kPitch = 58, kTop = 284;
static constexpr const char* kTypes[PaiGowPokerStatReporter::kTypes] = {
    "No pair",  "Pair",  "Two pair",   "Three pairs",    "Three of a kind", "Two threes of a kind",
    "Straight", "Flush", "Full house", "Four of a kind", "Straight flush"};

PaiGowPokerStatPanel* PaiGowPokerStatPanel::Make(const PaiGowPokerStatsController* stats) {
  PaiGowPokerStatPanel* panel = nullptr;
  Utility::CreateInstance(
      [&](Object* object) {
        panel = object->Add<PaiGowPokerStatPanel>();
        panel->_statController = stats;
        panel->Layout();
      },
      false);
  return panel;
}

void PaiGowPokerStatPanel::Layout() {
  const auto close = [this] { Utility::AnimHide(Owner()); };
  Build::Mask(Owner(), close);
  Object* panel = Build::Panel(Owner(), "STATISTICS", kSize, close);
  const auto* tabs = Build::Tabs(panel, {"CURRENT SESSION", "ALL TIME"}, {0, 376}, 1100, [this](int tab) {
    _isAllTime = tab == 1;
    UpdateData();
  });
  _isAllTime = _statController->GetCurrentSessionStats().totalHand == 0;
  tabs->Toggles()[_isAllTime]->SetSilently(true);
  _statResult = StatRows::Make(panel, kTop, kPitch, 3 + 2 * std::size(kTypes));
  _moneyLostText = Build::Text(panel, "", {0, kTop - kPitch * 13 - 4}, 34);
}

void PaiGowPokerStatPanel::Show() {
  Owner()->SetAsLastSibling();
  UpdateData();
  Utility::AnimShow(Owner());
}

void PaiGowPokerStatPanel::UpdateData() {
  const PaiGowPokerStatReporter& stats =
      _isAllTime ? _statController->GetAllTimeStats() : _statController->GetCurrentSessionStats();
  std::vector<StatRows::Stat> rows = {{"Hands played: ", stats.totalHand},
                                      {"Accuracy: ", stats.TotalCorrect(), stats.totalHand}};
  for (size_t type = 0; type < std::size(kTypes); ++type) {
    const PaiGowPokerStatReporter::Count& count = stats.types[type];
    rows.push_back({std::string(kTypes[type]) + " hands: ", count.total, stats.totalHand});
    rows.push_back({std::string(kTypes[type]) + " accuracy: ", count.correct, count.total});
  }
  rows.push_back({"Foul hands: ", stats.totalFoulHand, stats.totalHand});
  _statResult->Show(rows);
  _moneyLostText->SetText("Chips lost by not following the house way: <color=#e9c46a>" +
                          Utility::ConvertToKM(stats.chipLostWrongPlay) + "</color>");
}

}  // namespace pai_gow
