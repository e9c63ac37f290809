#include "table/panels/GameResultPanel.h"

#include "stats/records/StatController.h"

// ---- statistics
namespace {
// What a result adds to the record of its game, in this order: W a win, L a loss, D a draw, R a round, B the biggest
// win if it is one. Games that aren't listed count elsewhere.
struct Booking {
  GameType game;
  const char *win, *lose, *draw;
};
using enum GameType;
constexpr Booking kBookings[] = {
    {KAVARI, "WRB", "LR", "DR"},
    {CARIBEAN_POKER, "WRB", "LR", "RD"},
    {BLACKJACK, "WRB", "LR", "RD"},
    {BAN_LUCK, "WRB", "LR", ""},
    {BACCARAT, "WRB", "LR", ""},
    {PAI_GOW_POKER, "WRB", "LR", "DR"},
    {THREE_CARD_POKER, "WRB", "LR", "RD"},
    {THREE_CARD_HOLDEM, "WRB", "LR", "RD"},
    {HIGH_LOW, "B", "LR", ""},
    {HORSE_RACE, "WRB", "", ""},
    {LET_IT_RIDE, "WRB", "LR", ""},
    {WAR, "WR", "LR", ""},
    {MIS_STUD, "WRB", "LR", "RD"},
    {BONUS_SIX, "WRB", "LR", ""},
    {RED_DOG, "WRB", "LR", "RD"},
    {ULTIMATE_TEXAS_HOLDEM, "WRB", "LR", "RD"},
    {HIGH_CARD_FLUSH, "WB", "L", "D"},
    {LUCKY_LADY_BLACKJACK, "WBR", "LR", "RD"},
    {THREE_CARD_BLACKJACK, "WBR", "LR", "RD"},
    {CRAZY_FOUR, "WBR", "LR", "RD"},
    {POKER_WAR, "WR", "LR", "RD"},
    {FOUR_CARD_POKER, "", "LR", "RD"},
    {THREE_CARD_RUMMY, "W", "L", "D"},
};

void Book(GameType game, const char* Booking::*result, const Decimal& winMoney = 0) {
  const Booking* booking = std::ranges::find(kBookings, game, &Booking::game);
  if (booking == std::end(kBookings)) return;
  BaseStatReporter& reporter = Utility::GetStatReporterFromGameType(game);
  for (const char entry : std::string_view(booking->*result)) {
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
  if (isNew) Book(gameType, &Booking::win, winMoney);
}

void GameResultPanel::ShowLose(GameType gameType, const std::string& text) {
  if (Show({.title = text.empty() ? "YOU LOSE" : text, .kind = Message::Lose})) Book(gameType, &Booking::lose);
}

void GameResultPanel::ShowDraw(GameType gameType) {
  if (Show({.title = "PUSH", .kind = Message::Push})) Book(gameType, &Booking::draw);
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
