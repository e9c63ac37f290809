// The flow of the Hi-Lo table: a bet, and then one guess after the other, until the player takes the money or is wrong.
#pragma once

#include "games/house/hi_lo/HiLoServer.h"
#include "table/scene/BaseGameScene.h"

class Button;
class Label;

namespace hi_lo {

class HiLoCardController;
class HiLoPayoutTable;

class HiLoGameController : public BaseGameScene, public HiLoView {
 public:
  void Start() override;
  // In a run, the stake as it has grown.
  Decimal GetTotalBet() override;

  // ---- what the player does
  bool OnClickDeal();
  void OnClickHiLo(bool isHigh);
  void OnClickCollect();

  // ---- what the engine tells
  void HandleStartGame(const Ids& listFaceUpCard) override { Run(AnimStartGame(listFaceUpCard)); }
  void HandleWinBet(Decimal winMoney, const Ids& listDealCard, const Ids& listDealCardAfterAK, bool isHigh) override;
  void HandleLoseGame(const Ids& listDealCard, bool isHigh) override { Run(AnimLoseGame(listDealCard, isHigh)); }
  void HandleCollect(Decimal money) override { Run(AnimCollect(money)); }

  // Wired by the layout.
  HiLoServer* _server = nullptr;
  HiLoCardController* _cardController = nullptr;
  HiLoPayoutTable* _payoutTable = nullptr;
  ChipSpot *_ante = nullptr, *_won = nullptr;
  Button *_highButton = nullptr, *_lowButton = nullptr, *_collectButton = nullptr;
  Label *_highFactor = nullptr, *_lowFactor = nullptr;  // what they multiply the stake by
  Label *_streak = nullptr, *_best = nullptr;
  HandRankItem *_highText = nullptr, *_lowText = nullptr;

 private:
  Task AnimStartGame(Ids listFaceUpCard);
  Task AnimWinBet(Ids listDealCard, Ids listDealCardAfterAK, bool isHigh);
  Task AnimLoseGame(Ids listDealCard, bool isHigh);
  Task AnimCollect(Decimal money);
  Task AnimEndGame();
  // The next card lies there: what it pays, and what may be tapped.
  void AskForGuess();
  void SetInGameButtonActive(bool isActive);
  void ShowFigures();

  int _currentStreak = 0;
};

}  // namespace hi_lo
