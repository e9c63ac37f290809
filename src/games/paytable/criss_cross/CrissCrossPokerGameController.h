// The flow of the Criss Cross Poker table: a bet on each line before its cards are turned, or a fold, then all bets are
// told side by side. It answers to the rules engine, which tells it each step.
#pragma once

#include "games/paytable/criss_cross/CrissCrossPokerServer.h"
#include "games/paytable/shared/AnteButtons.h"
#include "games/paytable/shared/RowScene.h"

namespace paytable {

class CrissCrossPokerPayoutTable;
class CrissCrossPokerResultPanel;
class CrissCrossPokerSettingPanel;

class CrissCrossPokerGameController : public RowScene, public CrissCrossPokerView {
 public:
  // ---- what the player does
  // False when the engine refuses the deal.
  bool StartRound();
  void OnClickBetStreet(int antes);
  void OnClickFold();

  // ---- what the engine tells
  Task AnimStartGame(CrissCrossPokerDeal deal) override;
  Task AnimBetStreet(CrissCrossPokerLine line, int antes) override;
  Task AnimEndGame(CrissCrossPokerEnd end) override;
  Task AnimFold(SideBetResult fiveCard) override;

  // Wired by the layout.
  CrissCrossPokerServer* _server = nullptr;
  CrissCrossPokerPayoutTable* _payoutTable = nullptr;
  CrissCrossPokerResultPanel* _resultPanel = nullptr;
  CrissCrossPokerSettingPanel* _settingPanel = nullptr;
  std::array<ChipSpot*, 3> _lines{};  // Across, Down, Middle
  AnteButtons _anteButtons;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kFiveCard };

 private:
  void AskForBet();
  Task SettleChips(CrissCrossPokerEnd end);
  // The result can be read until the player bets again.
  void LeaveLastRound();

  Running _clearing;  // its cards, which are on their way out
};

}  // namespace paytable
