#include "games/blackjack/trainer/BlackjackTrainerMenuPanel.h"

#include "app/panels/DialogManager.h"
#include "app/start/MySceneManager.h"
#include "engine/device/Clients.h"
#include "games/blackjack/trainer/BlackjackTrainerHouseEdgeCalculatorPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerPracticeSettingPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerServer.h"
#include "games/blackjack/trainer/BlackjackTrainerStatPanel.h"
#include "games/blackjack/trainer/TrainerPage.h"
#include "stats/chooser/ChangeGamePanelController.h"
#include "stats/edition/ChangeGamePanelIsolate.h"
#include "table/settings/SoundSettingPanel.h"
#include "values/UrlDefine.h"

namespace trainer {

// A page to read, by its text; the last one is still to come.
struct PageInfo {
  const char *icon, *heading, *text;
};
static constexpr PageInfo kPages[] = {
    {"icons/cards", "How to play", "HowToPlay"},
    {"icons/rules", "Basic strategy", "BasicStrategy"},
    {"icons/shuffle", "Rule variants", "RuleVariants"},
    {"icons/bulb", "Simple strategy", "SimpleStrategy"},
    {"icons/home", "House edge", "HouseEdge"},
    {"icons/eye", "Card counting", "CardCounting"},
    {"icons/info", "Appendix", "Appendix"},
    {"icons/clock", "Counting practice", nullptr},
};

static std::string Capitals(std::string text) {
  for (char& letter : text) letter = static_cast<char>(std::toupper(static_cast<unsigned char>(letter)));
  return text;
}

void BlackjackTrainerMenuPanel::Layout() {
  AddPanel("BLACKJACK TRAINER", {1760, 1000});
  constexpr float kLeft = -544;
  constexpr Vec2 kLarge{592, 168}, kButton{592, 120};
  _startPracticeButton = AddButton("START PRACTICE", {kLeft, 262}, kLarge, [this] { OnClickStartPractice(); });
  _resumeButton = AddButton("RESUME", {kLeft, 262}, kLarge, [this] {
    Close();
    if (const Action resume = std::exchange(_resume, {})) resume();
  });
  AddButton(
      "STRATEGY CHARTS", {kLeft, 92}, kButton, [this] { OnClickCharts(); }, "blue");
  AddButton(
      "HOUSE EDGE CALCULATOR", {kLeft, -54}, kButton, [this] { OnClickHouseEdgeCalculator(); }, "blue");
  AddButton(
      "STATISTICS", {kLeft, -200}, kButton, [this] { _statPanel->Show(); }, "blue");

  for (size_t page = 0; page < std::size(kPages); ++page) AddPage(page);

  constexpr Vec2 kSmall{532, 100};
  constexpr float kLowest = -370;
  // The collection has these tables itself.
  const auto play = [](GameType game, const char* store) {
    return [=] {
      if (Utility::IsAllInOneApp()) return MySceneManager::LoadSceneFromGameType(game);
      Clients::Current().device->OpenLink(store);
    };
  };
  AddButton(
      "SOUND", {-574, kLowest}, kSmall, [this] { _soundSettingObject->Show(); }, "grey");
  AddButton("PLAY BLACKJACK", {0, kLowest}, kSmall, play(GameType::BLACKJACK, UrlDefine::ISOLATE_BLACKJACK), "grey");
  AddButton("PLAY SPANISH 21", {574, kLowest}, kSmall, play(GameType::SPANISH21, UrlDefine::ISOLATE_SPANISH21), "grey");
  const auto showGames = Utility::IsAllInOneApp() ? ChangeGamePanelController::Show : ChangeGamePanelIsolate::Show;
  Build::IconButton(_panel, "icons/more-games", {800, 442}, showGames, 92);
}

void BlackjackTrainerMenuPanel::AddPage(size_t index) {
  constexpr Vec2 kRow{518, 132};
  const PageInfo& page = kPages[index];
  const Vec2 place{index % 2 == 0 ? 37.0f : 581.0f, 280 - 158 * static_cast<float>(index / 2)};
  Object* row = Build::Plate(_panel, place, kRow, "ui/row")->Owner();
  row->name = page.heading;
  Build::Picture(row, page.icon, {60 - kRow.x / 2, 0}, {56, 56})->SetColor(kGold);
  Build::Text(row, page.heading, {112 - kRow.x / 2, 0}, 38, kCream, Align::Left);
  Build::MakeButton(row, [this, page] {
    if (!page.text) return DialogManager::Show("This feature is under development, please wait!", 5);
    _page->Show(Capitals(page.heading), page.text);
  });
}

void BlackjackTrainerMenuPanel::Show() {
  _startPracticeButton->Owner()->SetActive(true);
  _resumeButton->Owner()->SetActive(false);
  Open();
}

void BlackjackTrainerMenuPanel::ShowFromGamePlay(Action resume) {
  LeadBackTo(std::move(resume));
  Open();
}

void BlackjackTrainerMenuPanel::LeadBackTo(Action resume) {
  _resume = std::move(resume);
  _startPracticeButton->Owner()->SetActive(false);
  _resumeButton->Owner()->SetActive(true);
}

void BlackjackTrainerMenuPanel::OnClickStartPractice() {
  Close();
  _practicePanel->Show();
}

void BlackjackTrainerMenuPanel::OnClickCharts() {
  const bool isInDrill = _resumeButton->Owner()->ActiveSelf();
  isInDrill ? _chart->ShowOnly(_server->Rules()) : _chart->Show();
}

void BlackjackTrainerMenuPanel::OnClickHouseEdgeCalculator() {
  Close();
  _houseEdgeCalculator->Show();
}

void TrainerSoundPanel::Layout() {
  const Vec2 size = SoundSettingPanel::kSize;
  AddPanel("SOUND", {size.x + 80, size.y + 300});
  _soundSettingPanel = SoundSettingPanel::Make(_panel);
  AddButton("OK", {0, -size.y / 2 - 70}, {340, 108}, [this] {
    _soundSettingPanel->OnClose();
    Close();
  });
}

void TrainerSoundPanel::Init() {
  _soundSettingPanel->Init();
}

void TrainerSoundPanel::Show() {
  _soundSettingPanel->Show();
  Open();
}

}  // namespace trainer
