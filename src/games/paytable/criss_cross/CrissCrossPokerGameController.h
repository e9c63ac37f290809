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
  // Bets of a round that is over are still to be seen.
  Decimal GetTotalBet() override { return _isWaiting ? 0 : RowScene::GetTotalBet(); }
  // The settings may offer other bets meanwhile.
  void Update() override;

  // ---- what the player does
  // False when the engine refuses the deal.
  bool StartRound();
  void OnClickBetStreet(int antes);
  void OnClickFold();
  // With the last round still on the table.
  void OnClickLastBet();
  void OnClickRebet();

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
  Button *_lastBetButton = nullptr, *_rebetButton = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kFiveCard };

 private:
  void AskForBet();
  Task SettleChips(CrissCrossPokerEnd end);
  // The table takes the next bets: first `then`, if that's given.
  Task ResetStartGame(std::function<void()> then);

  bool _isWaiting = false;
};

}  // namespace paytable
