/*
 * Builds one pop-up with a column of tabs and a text beside it, and fills the text from the tab
 * that is on. Show makes the panel through Layout, which records the tabs; Start needs them to
 * mark the current game, pick its tab and show the first text. After that a change of tab goes
 * through OnClickToggles to ShowRules, which asks the toggles themselves, as no chosen game is
 * stored.
 */
#include "stats/panel/GameRulePanel.h"

#include "app/show/Animation.h"
#include "app/texts/LongText.h"
#include "engine/view/Build.h"
#include "services/AnalManager.h"
#include "values/MessengerDefine.h"

using enum GameType;

namespace {
// Tabs and joined rules follow this order. Start falls back to the first entry for a game that
// isn't listed here, so that entry has to suit any game.
constexpr GameType kGames[] = {ALL_IN_ONE,   KAVARI, BLACKJACK, BAN_LUCK,    CARIBEAN_POKER, STUD5,
                               TEXAS_HOLDEM, SICBO,  BACCARAT,  LET_IT_RIDE, PAI_GOW_POKER};

std::string NameOf(GameType game) {
  return game == ALL_IN_ONE ? "All games" : GameCatalogue::Of(game).shortName;
}

// Those of all games follow each other.
std::string TextOf(GameType game) {
  if (game != ALL_IN_ONE) return LongText::RulesOf(game);
  std::string all;
  for (const GameType one : kGames) {
    if (one == ALL_IN_ONE) continue;
    all += "<color=#e9c46a><size=48>" + NameOf(one) + "</size></color>\n\n";
    all += LongText::RulesOf(one) + "\n\n";
  }
  return all;
}
}  // namespace

void GameRulePanel::Show(GameType) {
  static Ref<GameRulePanel> instance;
  // A panel is built only while the reference is empty; otherwise the same one is shown again.
  if (!instance) {
    const auto layout = [](Object* root) { root->Add<GameRulePanel>()->Layout(); };
    instance = Utility::CreateInstance(layout, true)->Get<GameRulePanel>();
  }
  Utility::AnimShow(instance->Owner());
}

void GameRulePanel::Layout() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "RULES", {1800, 1040}, [this] { AnimHide(); });
  auto* group = Build::Group(panel, {-640, -40}, "games")->Add<ToggleGroup>();
  float y = 400;
  for (const GameType game : kGames) {
    Toggle* toggle = Build::Tab(group->Owner(), NameOf(game), {0, y}, {440, 72}, group);
    Object* mark = nullptr;
    // Two entries get no mark, so their pointer stays null and has to be tested before use.
    if (game != ALL_IN_ONE && game != PAI_GOW_POKER) {
      mark = Build::Picture(toggle->Owner(), "icons/cards", {-190, 0}, {40, 40})->Owner();
      mark->name = "playing " + NameOf(game);
      mark->SetActive(false);
    }
    _tabs.push_back({game, toggle, mark});
    y -= 80;
  }
  _text = LongText::Make(panel, {235, -40}, {1240, 880});
}

void GameRulePanel::Start() {
  const GameType current = Utility::GetCurrentGameType();
  Init(current);
  const auto own = std::ranges::find(_tabs, current, &Tab::game);
  (own == _tabs.end() ? _tabs.front() : *own).toggle->SetSilently(true);
  ShowRules();
  // Listening begins last, so the choice made above can't reach OnClickToggles.
  for (const Tab& tab : _tabs) tab.toggle->OnChange([this](bool value) { OnClickToggles(value); });
}

void GameRulePanel::Init(GameType gameType) {
  for (const Tab& tab : _tabs) {
    if (tab.mark) tab.mark->SetActive(tab.game == gameType);
  }
}

void GameRulePanel::AnimShow() {
  AnalManager::GetInstance().LogOpenStatPanel();
  Utility::AnimShow(Owner());
}

void GameRulePanel::AnimHide() {
  Utility::AnimHide(Owner());
}

void GameRulePanel::OnClickToggles(bool value) {
  // A tab that goes off reports too. Only the one that goes on counts, so the text is set once for
  // a switch.
  if (!value) return;
  const auto on = std::ranges::find_if(_tabs, [](const Tab& tab) { return tab.toggle->IsOn(); });
  if (on != _tabs.end() && on->mark) on->mark->SetActive(true);
  ShowRules();
}

void GameRulePanel::ShowRules() {
  for (const Tab& tab : _tabs) {
    if (tab.toggle->IsOn()) return _text->SetText(TextOf(tab.game));
  }
}

void GameRulePanelButton::OnClickButton() {
  Events::Send(MessengerDefine::OnClickGameRulePanel);
}
