/*
 * Runs a panel where a list of games at the left decides the page beside it. Layout makes the
 * title, the tabs and the list, then calls Choose for the current game, which needs all three. A
 * click on a game goes through Choose and a change of tab straight to ShowPage, which throws the
 * page away and builds it anew from _currentGameType and _isRules. The latter is static, so the
 * open tab is remembered although closing destroys the panel.
 */
#include "stats/panel/StatPanelController.h"

#include "app/net/Links.h"
#include "app/panels/DialogManager.h"
#include "app/panels/RatePanel.h"
#include "app/show/Animation.h"
#include "app/start/MySceneManager.h"
#include "app/texts/LongText.h"
#include "engine/device/Clients.h"
#include "engine/view/Application.h"
#include "engine/view/Build.h"
#include "services/AdsManager.h"
#include "services/AnalManager.h"
#include "stats/charts/Charts.h"
#include "stats/chooser/ChangeGAmePanelGameIcon.h"
#include "stats/chooser/ChangeGamePanelController.h"
#include "stats/panel/StatPageView.h"
#include "stats/records/StatController.h"
#include "values/UrlDefine.h"

using enum GameType;

namespace {
constexpr Vec2 kEntry{238, 141};
constexpr Color kQuiet = Color::Hex(0x000000, 60);
}  // namespace

void StatPanelController::ShowPanel() {
  AnalManager::GetInstance().LogOpenStatPanel();
  const auto layout = [](Object* root) { root->Add<StatPanelController>()->Layout(); };
  Utility::AnimShow(Utility::CreateInstance(layout, true));
}

void StatPanelController::Layout() {
  const Application::Area area = Application::SafeArea();
  // Takes the safe height less 24, but at least 1056: an area of 1200 gives 1176, and one of 1000
  // still gives 1056.
  _high = std::max(area.top - area.bottom - 24, 1056.0f);
  // Opaque, so that the table behind needn't be drawn while the charts move.
  Build::Mask(Owner())->Get<Image>()->SetColor(Color::Hex(0x040a08));
  _panel = Build::Panel(Owner(), "", {1896, _high}, [this] { OnClickCloseButton(); });
  const float top = _high / 2 - 60;
  _title = Build::Text(_panel, "", {-400, top}, 48, kGold, Align::Left);
  _title->SetHeavy(true);
  _title->SetShrinks(true);
  _title->Owner()->SetSize({700, 80});
#ifdef DEVELOPER_BUILD
  Build::MakeButton(_title->Owner(), [this] { OnClickCheat(); });
#endif
  ToggleGroup* tabs = Build::Tabs(_panel, {"STATS", "RULES"}, {588, top}, 460, [this](int tab) {
    _isRules = tab == 1;
    ShowPage();
  });
  // Only the tabs are marked here; the first page comes from Choose below, once the list exists.
  tabs->Toggles()[0]->SetSilently(!_isRules);
  tabs->Toggles()[1]->SetSilently(_isRules);
  LayoutList();
  Choose(Utility::GetCurrentGameType());
  RevealChosen();
}

// The games stand as in the chooser.
void StatPanelController::LayoutList() {
  _list = Build::List(_panel, {-684, 0}, {500, _high - 28});
  const auto add = [&](GameType game, const std::string& name, const std::string& text) {
    // Read before the entry is added, so it is the entry's own index. Even ones stand left, odd
    // ones right: index 5 is at x 118 and y -75 - 147 * 2 = -369.
    const size_t place = _entries.size();
    const Vec2 at{place % 2 ? 118.0f : -126.0f, -75 - 147 * static_cast<float>(place / 2)};
    Object* plate = Build::Plate(_list->content, at, kEntry, "ui/white")->Owner();
    plate->name = "of " + name;
    // Copies the game, since the click comes long after this function and its arguments are gone.
    Build::MakeButton(plate, [=, this] { Choose(game); });
    Image* picture = game == ALL_IN_ONE ? Build::Picture(plate, "icons/stats", {-74, 0}, {64, 64})
                                        : Build::Picture(plate, PictureOf("games/", game), {-74, 0}, {80, 80});
    if (game == ALL_IN_ONE) picture->SetColor(kGold);
    Label* label = Build::Text(plate, text, {-28, 0}, 28, kCream, Align::Left);
    label->SetWraps(true);
    label->SetShrinks(true);
    label->Owner()->SetSize({142, 100});
    if (game == GameCatalogue::kNewest && HasNewGame()) Build::Picture(plate, "ui/new", {-74, 48});
    _entries.emplace_back(game, plate);
  };
  add(ALL_IN_ONE, "all games", "All games");
  for (const GameShelf shelf : {GameShelf::Poker, GameShelf::Blackjack, GameShelf::Other}) {
    for (const GameInfo* game : ChangeGamePanelController::Offered(shelf))
      add(game->type, game->scene, game->shortName);
  }
  // Half a line counts as a whole one: 15 entries take 8 lines, 147 * 8 + 4 = 1180 high.
  _list->content->SetSize({490, 147 * std::ceil(static_cast<float>(_entries.size()) / 2) + 4});
}

void StatPanelController::RevealChosen() {
  const auto chosen = std::ranges::find(_entries, _currentGameType, &std::pair<GameType, Object*>::first);
  // A game that isn't offered has no entry; the list then stays where it is, while its page is
  // still shown.
  if (chosen != _entries.end()) _list->Reveal(chosen->second);
}

void StatPanelController::Choose(GameType game) {
  _currentGameType = game;
  // Every entry is coloured anew, which also takes the highlight off the one chosen before.
  for (const auto& [entry, plate] : _entries) {
    const bool isChosen = entry == game;
    plate->Get<Image>()->SetColor(isChosen ? kGold : kQuiet);
    plate->ForEach<Label>([=](Label* name) { name->SetColor(isChosen ? kInk : kCream); });
    // Child 0 is the picture, which LayoutList puts on the plate before the label. That order has
    // to stay. The pictures of games keep their own colours.
    if (entry == ALL_IN_ONE) plate->Child(0)->Get<Image>()->SetColor(isChosen ? kInk : kGold);
  }
  ShowPage();
}

void StatPanelController::ShowPage() {
  const bool isAll = _currentGameType == ALL_IN_ONE;
  // Whatever belongs to one page must hang on _page, or it would remain when another is shown. The
  // title is kept and only gets a new text.
  if (_page) _page->Destroy();
  _page = Build::Group(_panel, {}, "page");
  _title->SetText(isAll ? "All games" : Utility::GetGameTitle(_currentGameType));
  AnalManager& analytics = AnalManager::GetInstance();
  if (isAll) {
    Build::IconButton(_page, "icons/message", {-108, _high / 2 - 60}, Utility::MessageRequest);
    Build::IconButton(_page, "icons/star", {-8, _high / 2 - 60}, Utility::RequestRate);
    if (HasNewGame()) {
      const auto show = [this] {
        Choose(GameCatalogue::kNewest);
        RevealChosen();
      };
      Build::Push(_page, "NEW GAME", {196, _high / 2 - 60}, {260, 96}, show);
    }
  }
  // Stands after the title and the buttons, so both tabs share them, and before the logging, so
  // that reading rules isn't counted as opening statistics.
  if (_isRules) return ShowRules();
  if (isAll) {
    analytics.LogOpenStatPanelOverAll();
    StatPanelVisualStatController::Make(_page, _high);
    return;
  }
  analytics.LogOpenStatPanel(_currentGameType);
  StatPageView::Make(_page, _high)->Show(StatPages::OfCollection(_currentGameType), _currentGameType);
  const float low = 82 - _high / 2;
  // Offered only for a game other than the current one, and only when its scene is there to be
  // loaded.
  if (_currentGameType != Utility::GetCurrentGameType() && World::HasScene(GameCatalogue::Of(_currentGameType).scene)) {
    Build::Push(_page, "PLAY NOW", {756, low}, {336, 116}, [this] { OnClickPlayNow(); });
  }
}

void StatPanelController::ShowRules() {
  const bool isAll = _currentGameType == ALL_IN_ONE;
  // Keeps 132 free for the button. At a height of 1056 the text shrinks from 906 to 774 and its
  // middle rises from -40 to 26, so the upper edge stays at 413.
  const float foot = isAll ? 0 : 132;
  LongText* text = LongText::Make(_page, {258, foot / 2 - 40}, {1332, _high - 150 - foot});
  text->SetText(isAll ? LongText::Read("rules/AllGames") : LongText::RulesOf(_currentGameType));
  if (!isAll) Build::Push(_page, "LEARN TO PLAY", {756, 82 - _high / 2}, {336, 116}, OnClickLearnToPlay);
}

bool StatPanelController::HasNewGame() {
  const GameInfo& game = GameCatalogue::Of(GameCatalogue::kNewest);
  // The scene has to exist and the record must have no round yet, so the first recorded round ends
  // the mark.
  return World::HasScene(game.scene) && StatController::Record(game.type).GetRound() == 0;
}

void StatPanelController::OnClickLearnToPlay() {
  Clients::Current().device->OpenLink(UrlDefine::LEARN_TO_PLAY);
}

#ifdef DEVELOPER_BUILD
void StatPanelController::OnClickCheat() {
  // Pauses and other clicks don't reset the count; it starts again after the eighth tap.
  if (++_cheatCount < 8) return;
  _cheatCount = 0;
  AdsManager::GetInstancce()->_forceShowAds = true;
  DialogManager::Show("force show ads", 5);
  RatePanel::ForceShow();
}
#endif

void StatPanelController::OnClickPlayNow() {
  // The game is copied into the callback, so the loading doesn't depend on the panel's members.
  Utility::AnimHide(Owner(), [game = _currentGameType] { MySceneManager::LoadSceneFromGameType(game); });
}

void StatPanelController::OnClickCloseButton() {
  // The panel is destroyed in the callback and not at once, so that it is still there to be
  // animated. ShowPanel makes a new one each time.
  Utility::AnimHide(Owner(), [owner = Owner()] { owner->Destroy(); });
}
