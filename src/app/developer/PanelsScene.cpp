/*
 * Shows a button for each entry of one table, and a tap runs that entry's function. Most entries
 * go straight to a panel's own way of opening; the functions above BuildPanels serve panels that
 * first need content or handlers. To try out another panel, add a line to the table, as the places
 * of the buttons follow from its order.
 */
#include "app/developer/PanelsScene.h"

#ifdef DEVELOPER_BUILD

#include "app/developer/Console.h"
#include "app/developer/MyConsoleLog.h"
#include "app/panels/BankrollSettingPanel.h"
#include "app/panels/ChangeLogManager.h"
#include "app/panels/ChangeLogPanel.h"
#include "app/panels/ChangeLogPanelIsolate.h"
#include "app/panels/DialogManager.h"
#include "app/panels/GameRuleIsolate.h"
#include "app/panels/IsolateChangeLog.h"
#include "app/panels/LoadingSpinner.h"
#include "app/panels/MoreGameGuidePanel.h"
#include "app/panels/PlayingPanel.h"
#include "app/panels/RatePanel.h"
#include "app/panels/RulePanelWithTabToggleGroupItem.h"
#include "app/panels/TextPanelWithToggleTabItem.h"
#include "app/panels/TopBarController.h"
#include "app/texts/LongText.h"
#include "engine/view/Build.h"

static void ShowFirstVersions() {
  ChangeLogManager::Init();
  std::vector<std::string> versions, notes;
  for (const auto& [number, version] : ChangeLogManager::listAppVersion) {
    versions.push_back(version);
    // Both lists grow together, so a version and its note share the same index.
    notes.push_back(ChangeLogManager::listNoticeOfVersion[number]);
  }
  ChangeLogPanel::GetInstance()->Show(versions, notes);
}

// The rules of all games: the text panel's hardest case, in one set or two.
static void ShowTexts(bool inSets) {
  std::vector<TextPanelWithToggleTabItem::Set> sets(inSets ? 2 : 1);
  for (const GameInfo& game : GameCatalogue::All()) {
    if (!game.HasScene()) continue;
    // Games with a jackpotKey that isn't empty go into the second set. Without sets all go into
    // the first, the only one there is then.
    const size_t set = inSets && GameCatalogue::Of(game.type).jackpotKey[0] ? 1 : 0;
    sets[set].tabs.push_back({game.name, LongText::RulesOf(game.type)});
  }
  sets[0].caption = "WITHOUT JACKPOT";
  if (inSets) sets[1].caption = "WITH A JACKPOT";
  // It borrows sets by reference, so it may run only while this function does. The Get on the next
  // line already needs the component that it adds.
  const auto layout = [&](Object* panel) { panel->Add<TextPanelWithToggleTabItem>()->Layout("RULES", sets); };
  auto* panel = Utility::CreateInstance(layout, false)->Get<TextPanelWithToggleTabItem>();
  // A single set is asked for by kSingleSet, not by its index 0.
  panel->Init(0, {}, inSets ? 0 : TextPanelWithToggleTabItem::kSingleSet);
  panel->Show();
}

static void ShowSections() {
  Utility::CreateInstance(
      [](Object* root) {
        // A tap beside the panel destroys the root, and the mask and the panel with it.
        Build::Mask(root, [root] { root->Destroy(); });
        Object* panel = Build::Panel(root, "SECTIONS", {1400, 900});
        std::vector<TabText> sections;
        for (const GameType game : {GameType::KAVARI, GameType::BLACKJACK, GameType::BACCARAT}) {
          sections.push_back({Utility::GetGameTitle(game), LongText::RulesOf(game)});
        }
        RulePanelWithTabToggleGroupItem::Make(panel, sections, {0, -40}, {1320, 740});
      },
      true);
}

static void ShowNews() {
  // Both handlers only show what they were given, so one can see which row or variant was chosen.
  ChangeLogPanelIsolate::Make([](const std::string& row) { DialogManager::Show("The settings: " + row); },
                              [](int variant) { DialogManager::Show("Variant " + std::to_string(variant)); })
      ->CheckAndShow();
}

static void BuildPanels(Object* scene) {
  // The type of the functions returns nothing, so those that return an object, such as
  // Console::Make, fit in too and their result is dropped.
  static const std::vector<std::pair<const char*, std::function<void()>>> kPanels = {
      {"Bankroll", [] { BankrollSettingPanel::GetInstance()->Show(true, false); }},
      {"Bankroll at the start", [] { BankrollSettingPanel::GetInstance()->Show(false, true); }},
      {"Rate", RatePanel::ForceShow},
      {"Rules", [] { GameRuleIsolate::GetInstance()->ShowRule(); }},
      {"Guide", Utility::ShowMoreGameGuide},
      {"Change log", ChangeLogManager::ForceShow},
      {"First versions", ShowFirstVersions},
      {"News of one game", ShowNews},
      {"New game", [] { IsolateChangeLog::Show("Spanish 21", "https://example.com/store/spanish21"); }},
      {"Texts", [] { ShowTexts(false); }},
      {"Texts in sets", [] { ShowTexts(true); }},
      {"Sections", ShowSections},
      {"Spinner", LoadingSpinner::Show},
      {"Console", Console::Make},
      {"Console log", MyConsoleLog::Make},
      {"Write to the log", [] { Log::Info("A message"), Log::Warning("A warning"), Log::Error("An error"); }},
  };
  Build::Picture(scene, "table/felt-green", {})->SetCoversScreen(true);
  PlayingPanel::Make(scene, {-700, 470});
  TopBarController::Make(scene)->AddIcon("rules", [] { GameRuleIsolate::GetInstance()->ShowRule(); });
  int place = 0;
  for (const auto& [caption, show] : kPanels) {
    // Three to a row, with whole-number division for the row: place 4 is in the middle column of
    // the second row, at (0, 170). The 16 entries fill six rows, the last at -350.
    const Vec2 position(static_cast<float>(place % 3 - 1) * 600, 300 - static_cast<float>(place / 3) * 130);
    Build::Push(scene, caption, position, {560, 108}, show);
    ++place;
  }
}

void AddPanelsScene() {
  World::AddScene("Panels", BuildPanels);
}

#endif
