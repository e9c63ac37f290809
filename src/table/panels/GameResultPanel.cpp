#include "table/panels/GameResultPanel.h"

#include "stats/records/StatController.h"

bool GameResultPanel::Show(const Message& message) {
  _plate->Show(message);
  return std::exchange(_shown, message.kind) != message.kind;
}

void GameResultPanel::ShowWin(GameType gameType, const Decimal& winMoney, const std::string& detail) {
  const bool isNew = Show({.title = "YOU WIN", .detail = detail, .sum = winMoney, .isGrand = true});
  if (isNew) StatController::Book(gameType, &GameInfo::Results::win, winMoney);
}

void GameResultPanel::ShowLose(GameType gameType, const std::string& text) {
  if (Show({.title = text.empty() ? "YOU LOSE" : text, .kind = Message::Lose}))
    StatController::Book(gameType, &GameInfo::Results::lose);
}

void GameResultPanel::ShowDraw(GameType gameType) {
  if (Show({.title = "PUSH", .kind = Message::Push})) StatController::Book(gameType, &GameInfo::Results::draw);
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
  if (isNew) StatController::Book(gameType, &GameInfo::Results::draw);
}

// Another message may have taken the plate meanwhile.
void GameResultPanel::HideAll() {
  if (std::exchange(_shown, std::nullopt)) _plate->Hide();
}

void GameResultPanel::HideAllImmediately() {
  if (std::exchange(_shown, std::nullopt)) _plate->HideAtOnce();
}
