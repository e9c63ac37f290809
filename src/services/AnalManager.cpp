#include "services/AnalManager.h"

#include "app/player/UserController.h"
#include "engine/device/Clients.h"
#include "engine/scene/World.h"
#include "values/Utility.h"

static void Send(const std::string& event, const std::string& parameter, const std::string& value = "") {
  Clients::Current().analytics->Log(event, parameter, value);
}

static std::string SecondsSince(double start) {
  return std::to_string(static_cast<int64_t>(World::GameTime() - start));
}

AnalManager& AnalManager::GetInstance() {
  static AnalManager manager;
  return manager;
}

std::string AnalManager::GetNameName() const {
  return GameCatalogue::Current().analyticsName;
}

// ---- tables

void AnalManager::LogOpenGame(bool) {
  Send("Misc", "OpenGame", GetNameName());
}

void AnalManager::LogOpenIsolateGame() {
  Send("Misc", "OpenGameIso", GetNameName());
}

void AnalManager::LogSessionStart() {
  _startTimePlay = World::GameTime();
}

void AnalManager::LogSessionEnd() {
  const std::string bankroll = Utility::ConvertToKM(UserController::GetInstance().BankRoll());
  Send(GetNameName(), "Session", SecondsSince(_startTimePlay) + "-" + bankroll);
}

void AnalManager::LogStartGame(const std::string& note) {
  Send(GetNameName(), "StartGame", note.empty() ? "StartGame" : note);
}

void AnalManager::LogRoundStart() {
  _currentRoundStartTime = World::GameTime();
}

void AnalManager::LogRoundEnd(GameType) {
  const std::string seconds = SecondsSince(_currentRoundStartTime);
  _currentRoundStartTime = World::GameTime();
  Utility::DebugLog("Log Round time: " + GetNameName() + " " + seconds);
  Send(GetNameName(), "RoundTime", seconds);
}

// ---- jackpots

static std::string EditionAndGame() {
  return (Utility::IsAllInOneApp() ? "AIO-" : "Isolate-") + Utility::GetGameName();
}

void AnalManager::LogJackPotWin(PokerJackpotType jackpotType) {
  static constexpr const char* kNames[] = {"Flush",      "FullHouse", "FourOfKind", "StraightFlush",
                                           "RoyalFlush", "None",      "SuperRoyal"};
  Send("PokerJackPot", EditionAndGame(), kNames[static_cast<size_t>(jackpotType)]);
}

void AnalManager::LogJackPotWin(BlackjackJackPot jackpotType) {
  static constexpr const char* kNames[] = {
      "TWO_UNSUITED_A",   "TWO_SUITED_A", "THREE_A_DIFF_SUIT", "FOUR_A_DIFF_SUIT", "THREE_A_SAME_SUIT",
      "FOUR_RED_BLACK_A", "NONE"};
  Send("BlackjackJackPot", EditionAndGame(), kNames[static_cast<size_t>(jackpotType)]);
}

// ---- panels

void AnalManager::LogOpenSlotMachine() {
  Send("Misc", "SlotMachine", "Open");
}
void AnalManager::LogSpinSlotMachine(int winMoney) {
  Send("SlotMachine", "StartGame", std::to_string(winMoney));
}
void AnalManager::LogWatchAdsReceiveSpinSlotMachine() {
  Send("Misc", "SlotMachine", "Watch ads");
}

void AnalManager::LogOpenStatPanel() {
  Send("StatPanel", "Open");
}
void AnalManager::LogOpenStatPanelOverAll() {
  Send("StatPanel", "OverAll");
}
// The service knows the pages of the first games by its own names, and all later ones by those that are shown.
void AnalManager::LogOpenStatPanel(GameType gameType) {
  using enum GameType;
  static constexpr GameType kFirst[] = {KAVARI,   CARIBEAN_POKER,  BLACKJACK,   BAN_LUCK,         STUD5,
                                        SICBO,    TEXAS_HOLDEM,    BACCARAT,    SPANISH21,        MIS_STUD,
                                        HIGH_LOW, HIGH_CARD_FLUSH, LET_IT_RIDE, THREE_CARD_POKER, HORSE_RACE};
  const bool isFirst = std::ranges::count(kFirst, gameType) > 0;
  Send("StatPanel", isFirst ? GameCatalogue::Of(gameType).analyticsName : Utility::GetGameNameFromGameType(gameType));
}

void AnalManager::LogChatRequest() {
  Send("Misc", "Chat request", "StartGame");
}
void AnalManager::LogShowRatePanel() {
  Send("RatePanel", "Show");
}
void AnalManager::LogClickRatePanel() {
  Send("RatePanel", "Click");
}
void AnalManager::LogClickRefuseRatePanel() {
  Send("RatePanel", "Cancel");
}
