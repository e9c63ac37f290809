// Tells the analytics service what the player does: one event each, with a parameter and its value. Names and values
// are what the service knows, so they stay as they are.
//
//   AnalManager::GetInstance().LogRoundStart();
#pragma once

#include <string>

#include "cards/JackpotType.h"
#include "values/GameCatalogue.h"

class AnalManager {
 public:
  static AnalManager& GetInstance();

  // ---- tables: the events bear the name of the running game
  void LogOpenGame(bool isFromStatPanel);
  void LogOpenIsolateGame();
  void LogSessionStart();
  void LogSessionEnd();
  // An empty note becomes "StartGame".
  void LogStartGame(const std::string& note = "");
  void LogRoundStart();
  // The seconds since the round's start. The next round's clock runs from here.
  void LogRoundEnd(GameType type);
  void LogJackPotWin(PokerJackpotType jackpotType);
  void LogJackPotWin(BlackjackJackPot jackpotType);
  void LogScreen() {}

  // ---- the slot machine
  void LogOpenSlotMachine();
  void LogSpinSlotMachine(int winMoney);
  void LogWatchAdsReceiveSpinSlotMachine();

  // ---- statistics
  void LogOpenStatPanel();
  void LogOpenStatPanelOverAll();
  void LogOpenStatPanel(GameType gameType);

  // ---- the shell
  void LogChatRequest();
  void LogShowRatePanel();
  void LogClickRatePanel();
  void LogClickRefuseRatePanel();

  // The service's name for the running game.
  std::string GetNameName() const;

 private:
  // In game time.
  double _startTimePlay = 0;
  double _currentRoundStartTime = 0;
};
