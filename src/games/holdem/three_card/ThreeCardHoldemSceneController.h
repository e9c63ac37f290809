// The flow of the Three Card Hold'em table: the bet on a pair, two decisions, the showdown or the fold, and the next
// round. It answers to the rules engine, which tells it each step.
#pragma once

#include "games/holdem/three_card/ThreeCardHoldemServer.h"
#include "table/scene/BaseGameScene.h"

class BaseSettingPanel;
class Button;
class HoldemCardView;

namespace three_card {

class ThreeCardHoldemPayoutTable;

class ThreeCardHoldemSceneController : public BaseGameScene, public ThreeCardHoldemClient {
 public:
  void Start() override;

  // ---- what the player does
  void OnBetButtonClick();
  void OnCheckButtonClick();
  void OnFoldButtonClick();

  // ---- what the engine tells
  Task FlopRoundResponse(ThreeCardHoldemRules::Deal deal, CardHand userHand, int pairFactor) override;
  Task RiverRoundResponse(CardHand userHand) override;
  Task GameResultResponse(ThreeCardHoldemResult result) override;
  Task FoldResponse() override;

  // Wired by the layout.
  ThreeCardHoldemServer* _server = nullptr;
  BaseSettingPanel* _settingPanel = nullptr;
  HoldemCardView* _cardController = nullptr;
  ThreeCardHoldemPayoutTable* _payoutTable = nullptr;
  ChipSpot *_ante = nullptr, *_pair = nullptr, *_raise = nullptr;
  Button *_bet = nullptr, *_check = nullptr, *_fold = nullptr;

 private:
  Task AnimPairBet(int factor);
  void ShowUserHand(const CardHand& hand);

  Decimal _pairWin;  // of the running round
};

}  // namespace three_card
