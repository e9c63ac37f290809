#include "app/panels/ChangeLogPanelIsolate.h"

#include "app/RunningTable.h"
#include "app/panels/GameRuleIsolate.h"
#include "app/texts/LongText.h"
#include "engine/view/Build.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {
// A game's latest notice, and where its news are found.
struct Notice {
  enum Place { Rules, Settings, Variant, Nowhere };
  GameType game;
  int version;
  Place place;
  int variant = 0;
  const char* row = "";  // of the settings
};
using enum GameType;
constexpr Notice kNotices[] = {
    {KAVARI, 3, Notice::Rules},
    {CARIBEAN_POKER, 4, Notice::Variant, 1},
    {BLACKJACK, 6, Notice::Settings, 0, "21+3"},
    {TEXAS_HOLDEM, 2, Notice::Settings, 0, "Pause after each hand"},
    {PAI_GOW_POKER, 25, Notice::Settings, 0, "Fortune pays"},
    {THREE_CARD_POKER, 9, Notice::Variant, 2},
    {LET_IT_RIDE, 6, Notice::Settings, 0, "Six Card pays"},
    {MIS_STUD, 9, Notice::Variant, 1},
    {SPANISH21, 28, Notice::Variant, 8},
    {OMAHA_POKER, 2, Notice::Nowhere},
    {ULTIMATE_TEXAS_HOLDEM, 24, Notice::Variant, 5},
    {HIGH_CARD_FLUSH, 12, Notice::Variant, 4},
    {BLACKJACK_TRAINER, 2, Notice::Nowhere},
    {CRAZY_FOUR, 3, Notice::Settings, 0, "Queen Up pays"},
    {RUVELLE, 2, Notice::Nowhere},
    {CRISS_CROSS_POKER, 9, Notice::Settings, 0, "Five Card"},
    {FOUR_CARD_POKER, 4, Notice::Settings, 0, "Ace Up pays"},
    {THREE_CARD_RUMMY, 2, Notice::Settings, 0, "Six Card pays"},
};

const Notice* Find(GameType game) {
  const auto* found =
      std::find_if(std::begin(kNotices), std::end(kNotices), [=](const auto& n) { return n.game == game; });
  return found == std::end(kNotices) ? nullptr : found;
}
}  // namespace

ChangeLogPanelIsolate* ChangeLogPanelIsolate::Make(std::function<void(const std::string&)> showSettings,
                                                   std::function<void(int)> showVariant) {
  auto* made = Build::Group(Utility::FunctionCanvas(), {}, "news")->Add<ChangeLogPanelIsolate>();
  made->_showSettings = std::move(showSettings);
  made->_showVariant = std::move(showVariant);
  return made;
}

void ChangeLogPanelIsolate::CheckAndShow() {
  if (_viewObject) _viewObject->SetActive(false);
  Run(ShowIfNew());
}

int ChangeLogPanelIsolate::GetVersion() const {
  const Notice* notice = Find(_trueGameType);
  return notice ? notice->version : 0;
}

Task ChangeLogPanelIsolate::ShowIfNew() {
  co_await Seconds(5);
  const GameType game = Utility::GetCurrentGameType();
  // These two share an edition.
  _trueGameType = game == NINE_CARD_FORTUNE_FLUSH ? HIGH_CARD_FLUSH : game;
  const std::string key = Utility::GetGameNameFromGameType(_trueGameType) + PlayerPrefKey::AppVersionCode;
  if (MyPlayerDataSaver::GetInt(key, 0) >= GetVersion()) co_return;
  co_await Until(RunningTable::IsFree);
  MyPlayerDataSaver::SetInt(key, GetVersion());
  if (!_viewObject) Layout();
  Owner()->SetAsLastSibling();
  Utility::AnimShow(_viewObject);
}

void ChangeLogPanelIsolate::Layout() {
  _viewObject = Build::Group(Owner(), {}, "view");
  Build::Mask(_viewObject);
  Object* panel = Build::Panel(_viewObject, "WHAT'S NEW", {1100, 640});
  const std::string scene = GameCatalogue::Of(_trueGameType).scene;
  Build::Text(panel, LongText::Read("news/" + scene), {0, 30}, 38, kCream, Align::Center, 960);
  const bool leads = Find(_trueGameType)->place != Notice::Nowhere;
  Build::Push(
      panel, "OK", {leads ? -200.0f : 0, -222}, {340, 108}, [this] { OnClickOK(); }, "grey");
  if (leads) Build::Push(panel, "SHOW ME", {200, -222}, {340, 108}, [this] { OnClickCheckNewVersion(); });
}

void ChangeLogPanelIsolate::OnClickOK() {
  Utility::AnimHide(_viewObject);
}

void ChangeLogPanelIsolate::OnClickCheckNewVersion() {
  Utility::AnimHide(_viewObject);
  const Notice* notice = Find(_trueGameType);
  if (!notice) return;
  // What opens sounds by itself.
  if (notice->place == Notice::Rules) {
    GameRuleIsolate::GetInstance()->ShowRule();
    After(0.1f, [] { GameRuleIsolate::GetInstance()->ScrollToBottom(); });
  } else if (notice->place == Notice::Variant && _showVariant) {
    _showVariant(notice->variant);
  } else if (notice->place != Notice::Nowhere) {
    _showSettings(notice->row);
  }
}
