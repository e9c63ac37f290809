// The table of the strategy trainer, with all its panels.
#include "app/panels/TopBarController.h"
#include "engine/view/Build.h"
#include "games/blackjack/trainer/BlackjackTrainerCardController.h"
#include "games/blackjack/trainer/BlackjackTrainerClient.h"
#include "games/blackjack/trainer/BlackjackTrainerDrillGamePlayPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerHouseEdgeCalculatorPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerMenuPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerMiscUiController.h"
#include "games/blackjack/trainer/BlackjackTrainerPracticeSettingPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerStatPanel.h"
#include "games/blackjack/trainer/TrainerPage.h"
#include "table/scene/ButtonSets.h"
#include "table/scene/GameTable.h"
#include "table/settings/SpeedPanelController.h"

namespace trainer {

static void AddButtons(BlackjackTrainerClient* table, Object* controls) {
  struct Answer {
    BlackjackAction action;
    const char* caption;
    float x;
    const char* color;
  };
  static constexpr Answer kAnswers[] = {{BlackjackAction::Stand, "STAND", -805, "red"},
                                        {BlackjackAction::Hit, "HIT", -525, "green"},
                                        {BlackjackAction::Surrender, "SURRENDER", 0, "grey"},
                                        {BlackjackAction::Split, "SPLIT", 525, "blue"},
                                        {BlackjackAction::Double, "DOUBLE", 805, "gold"}};
  auto* buttons = table->_buttons = controls->AddChild("buttons")->Add<ButtonSets>();
  for (const Answer& answer : kAnswers)
    table->_answers[static_cast<size_t>(answer.action)] =
        buttons->AddButton(answer.caption, {{answer.x, -458}, {262, 112}}, answer.color,
                           [=, action = answer.action] { table->OnClickAction(action); });
  // Above the answers: a second tap there answers nothing.
  static constexpr ButtonPlace kGoOn{{760, -310}, {332, 112}};
  table->_nextHandButton = buttons->AddButton("NEXT HAND", kGoOn, "green", [=] { table->OnClickNextHand(); });
  table->_resultButton = buttons->AddButton("RESULT", kGoOn, "green", [=] { table->OnClickResultButton(); });
}

static void AddPanels(BlackjackTrainerClient* table, Object* scene) {
  Object* canvas = Build::Group(scene, {}, "panels");
  BlackjackTrainerServer* server = table->_server;
  auto* menu = table->_menuPanel = BlackjackTrainerMenuPanel::Make(canvas);
  auto* practice = table->_practiceSettingPanel = BlackjackTrainerPracticeSettingPanel::Make(canvas);
  auto* calculator = menu->_houseEdgeCalculator = BlackjackTrainerHouseEdgeCalculatorPanel::Make(canvas);
  auto* chart = table->_strategyChartPanel = BlackjackTrainerSettingPanel::Make(canvas, &server->Tables());
  table->_statPanel = BlackjackTrainerStatPanel::Make(canvas, &table->_statController);
  table->_drillResultPanel = BlackjackTrainerDrillResultPanel::Make(canvas);
  table->_drillResultPanel->_showMenu = [=] { menu->Show(); };

  menu->_page = practice->_practiceHelpPanel = TrainerPage::Make(canvas);
  menu->_soundSettingObject = TrainerSoundPanel::Make(canvas);
  menu->_practicePanel = practice;
  menu->_statPanel = table->_statPanel;
  menu->_chart = practice->_settingPanel = calculator->_settingPanel = chart;
  practice->_menuPanel = calculator->_menuPanel = menu;
  practice->_server = menu->_server = server;
}

static void LayoutTrainer(Object* scene) {
  Build::Picture(scene, "table/felt-navy", {})->SetCoversScreen(true);
  auto* table = scene->Add<BlackjackTrainerClient>();
  table->_server = scene->Add<BlackjackTrainerServer>();
  table->_server->_view = table;
  table->_gamePlayPanel = BlackjackTrainerDrillGamePlayPanel::Make(scene);
  table->_cardController = BlackjackTrainerCardController::Make(scene);
  table->_miscController = BlackjackTrainerMiscUiController::Make(scene);
  AddButtons(table, scene);

  Object* besideIcons = Build::Group(scene, {-46, 0});  // this bar has one more than others
  table->_speedPanel = SpeedPanelController::Make(besideIcons, [=] { table->OnSpeedPanelValueChanged(); });
  TopBarController* bar = TopBarController::Make(scene);
  bar->AddIcon("menu", [=] { table->OnClickMenu(); });
  bar->AddIcon("settings", [=] { table->OnClickSetting(); });
  bar->AddIcon("paytable", [=] { table->OnClickStrategyChart(); });
  bar->AddIcon("stats", [=] { table->OnClickStatistic(); });
  AddPanels(table, scene);
}

static const GameTable kTable("BlackjackTrainer", LayoutTrainer, GameTable::Counts<TrainerRecord>);

}  // namespace trainer
