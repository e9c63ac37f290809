// The flow of the Kavari table: three decisions, the showdown or the fold, the side bets, and the next round. It
// answers to the rules engine, which tells it each step.
#pragma once

#include "games/holdem/kavari/PokerKVRServer.h"
#include "table/scene/BaseGameScene.h"

class Button;
class HoldemCardView;

namespace kavari {

class PokerKVRPayoutTable;
class PokerKVRSettingPanel;

class KvrSceneController : public BaseGameScene, public PokerKVRView {
 public:
  void Start() override;
  void TakeBets() override;

  // ---- what the player does
  // False when the engine refuses the deal.
  bool StartRound();
  void OnBetButtonClick();
  void OnCheckButtonClick();
  void OnFoldButtonClick();

  // ---- what the engine tells
  void InitStartGame() override;
  Task StartGameResponse(PokerKVRStartGameModel deal) override;
  Task FlopRoundResponse(CardHand flopHand) override;
  Task AnimTurnRound(CardHand turnHand) override;
  Task RiverRoundResponse(Decimal riverBetMoney, CardHand userHand, PokerKVRGameResultModel result) override;
  Task AnimFoldAndRestart(KavariBonusResult bonusBet) override;

  // Wired by the layout.
  PokerKVRServer* _server = nullptr;
  HoldemCardView* _cardController = nullptr;
  PokerKVRSettingPanel* _settingPanel = nullptr;
  PokerKVRPayoutTable* _payoutPanel = nullptr;
  ChipSpot *_flop = nullptr, *_turn = nullptr, *_river = nullptr;
  Button *_bet = nullptr, *_check = nullptr, *_fold = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kBonus, kSixCard, kC5 };

 private:
  ChipSpot* SpotOf(Bet bet) const;
  Decimal Ante() const;
  void ShowUserHand(const CardHand& hand, bool isFinal);
  // The player's next bet would go to this spot.
  void AskForBet(ChipSpot* spot);

  Task AnimGameResult(PokerKVRGameResultModel result);
  Task AnimBonusBet(KavariBonusResult result);
  Task AnimSixCardBet();
  Task AnimC5Bet(bool isShowBoard);
  // Shows the hand that a side bet looks at.
  Task AnimSideBetHand(CardHand hand);
};

}  // namespace kavari
