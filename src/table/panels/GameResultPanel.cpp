#include "table/panels/GameResultPanel.h"

#include "stats/records/StatController.h"

namespace {
// The catalogue tells what each game counts.
void Book(GameType game, const char* GameInfo::Results::*result, const Decimal& winMoney = 0) {
  const std::string_view entries = GameCatalogue::Of(game).results.*result;
  if (entries.empty()) return;
  BaseStatReporter& reporter = Utility::GetStatReporterFromGameType(game);
  for (const char entry : entries) {
    if (entry == 'W') reporter.ReportWin(1);
    if (entry == 'L') reporter.ReportLose(1);
    if (entry == 'D') reporter.ReportDraw(0);
    if (entry == 'R') reporter.ReportRound(1);
    if (entry == 'B') reporter.ReportBiggestWin(winMoney);
  }
}
}  // namespace

bool GameResultPanel::Show(const Message& message) {
  _plate->Show(message);
  return std::exchange(_shown, message.kind) != message.kind;
}

void GameResultPanel::ShowWin(GameType gameType, const Decimal& winMoney, const std::string& detail) {
  const bool isNew = Show({.title = "YOU WIN", .detail = detail, .sum = winMoney, .isGrand = true});
  if (isNew) Book(gameType, &GameInfo::Results::win, winMoney);
}

void GameResultPanel::ShowLose(GameType gameType, const std::string& text) {
  if (Show({.title = text.empty() ? "YOU LOSE" : text, .kind = Message::Lose}))
    Book(gameType, &GameInfo::Results::lose);
}

void GameResultPanel::ShowDraw(GameType gameType) {
  if (Show({.title = "PUSH", .kind = Message::Push})) Book(gameType, &GameInfo::Results::draw);
}

void GameResultPanel::ShowBaccaratTie(GameType gameType, const Decimal& winMoney, bool isTieWin) {
  constexpr float kConfetti = 40;  // a second
  bool isNew = false;
  if (isTieWin) {
    isNew = Show({.title = "YOU WIN", .detail = "Tie", .sum = winMoney, .isGrand = true});
    _plate->Rain(kConfetti);
  } else {
    isNew = Show({.title = "PUSH", .kind = Message::Push});
  }
  if (!isNew || gameType != GameType::BACCARAT) return;
  StatController::Baccarat().ReportDraw(0);
  StatController::Baccarat().ReportRound(1);
}

// Another message may have taken the plate meanwhile.
void GameResultPanel::HideAll() {
  if (std::exchange(_shown, std::nullopt)) _plate->Hide();
}

void GameResultPanel::HideAllImmediately() {
  if (std::exchange(_shown, std::nullopt)) _plate->HideAtOnce();
}
