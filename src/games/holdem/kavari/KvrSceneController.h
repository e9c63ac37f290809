// The flow of the Kavari table: bets on the spots, three decisions, the showdown or the fold, the side bets, and the
// next round. It answers to the rules engine, which tells it each step.
#pragma once

#include "games/holdem/kavari/CardViewController.h"
#include "games/holdem/kavari/ChipController.h"
#include "games/holdem/kavari/PokerKVRServer.h"
#include "table/scene/BaseGameScene.h"
#include "table/scene/BettingSteps.h"

class GameResultPanel;
class HandRankItem;
class KavariJackpotController;

namespace kavari {

class ButtonManager;
class PokerKVRPayoutTable;
class PokerKVRSettingPanel;
class PokerKVRTrail;

class KvrSceneController : public BaseGameScene, public PokerKVRClient {
 public:
  void Start() override;
  void OnDestroy() override;

  // ---- what the player does
  void OnChipBetClick(const Decimal& chip) override { _steps->OnChip(chip); }
  void OnBetButtonClick();
  void OnCheckButtonClick();
  void OnFoldButtonClick();

  Decimal GetTotalBet() override { return _steps->Total() + _currentRaiseMoney; }

  // ---- what the engine tells
  void InitStartGame() override { _steps->Begin(); }
  Task StartGameResponse(PokerKVRStartGameModel deal) override;
  Task FlopRoundResponse(CardHand flopHand) override;
  Task AnimTurnRound(CardHand turnHand) override;
  Task RiverRoundResponse(Decimal riverBetMoney, CardHand userHand, PokerKVRGameResultModel result) override;
  Task AnimFoldAndRestart(KavariBonusResult bonusBet) override;

  // Wired by the layout.
  PokerKVRServer* _server = nullptr;
  BettingSteps* _steps = nullptr;
  ButtonManager* _buttonController = nullptr;
  ChipController* _chipController = nullptr;
  CardViewController* _cardController = nullptr;
  HandRankItem *_userHandRankItem = nullptr, *_dealerHandRankItem = nullptr;
  GameResultPanel* _gameResultPanel = nullptr;
  PokerKVRSettingPanel* _settingPanel = nullptr;
  PokerKVRTrail* _trail = nullptr;
  KavariJackpotController* _jackPotPanel = nullptr;
  PokerKVRPayoutTable* _payoutPanel = nullptr;

  // The order in which the bets are asked for.
  enum Spot { kAnte, kBonus, kSixCard, kC5 };

 private:
  BettingSteps::Spot& At(Spot spot) { return (*_steps)[spot]; }

  void StartRound(bool isDeal);
  // Takes part in the jackpot where that's on, and shows the speed.
  void OpenRound();
  void ShowUserHand(const CardHand& hand, bool isFinal);

  Task AnimGameResult(PokerKVRGameResultModel result);
  // Returns how much the main bets bring back.
  Decimal ShowResult(const PokerKVRGameResultModel& result);
  Task AnimBonusBet(KavariBonusResult result);
  Task AnimSixCardBet();
  Task AnimC5Bet(bool isShowBoard);
  // Shows the hand that a side bet looks at.
  Task AnimSideBetHand(CardHand hand);
  // An empty table that takes the next bets.
  void EndRound();

  Decimal _currentRaiseMoney;  // the bets of the running round
};

}  // namespace kavari
