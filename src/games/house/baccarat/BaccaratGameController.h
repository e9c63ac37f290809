// The flow of the baccarat table: a wager, the two hands card by card at the player's pace, and the result.
#pragma once

#include "games/house/baccarat/BaccaratServer.h"
#include "table/cards/BaseCardController.h"
#include "table/scene/BaseGameScene.h"

class Button;
class Label;
class CustomSlider;
class Toggle;

namespace baccarat {

class CardSqueeze;

class BaccaratCardController : public BaseCardController {
 public:
  BaccaratCardController() : BaseCardController(Hole()) {}
  CardRow player{this, {-540, 110, 1.28f}, 236}, banker{this, {540, 110, 1.28f}, 236};

 private:
  static Places Hole();  // the shoe stands on the table
};

class BaccaratGameController : public BaseGameScene, public BaccaratView {
 public:
  void TakeBets() override;
  // The price of the deal follows the finger.
  void Update() override;
  Decimal GetTotalBet() override { return IsGamePlaying() ? _staked : 0; }

  // ---- what the player does
  void OnWagerChange();
  void OnClickDeal();
  // One more card.
  void OnClickDraw();
  // Which cards wait for that: every one, the third ones, or none.
  void OnClickChangeDrawOption(int drawOption);
  static int GetStoredDrawOption();
  // The wager goes by the bankroll.
  void OnUserMoneyChange() override;

  // ---- what the engine tells
  Task AnimStartGame(Decimal betMoney, BaccaratHands hands) override;
  Task AnimEndGame(BaccaratResult result) override;

  // Wired by the layout.
  BaccaratServer* _server = nullptr;
  BaccaratCardController* _cardController = nullptr;
  ChipSpot *_ante = nullptr, *_tie = nullptr;
  std::vector<Place> _listTiePos;  // of the further stacks of a won tie
  Label *_userPoint = nullptr, *_bankerPoint = nullptr;
  CardSqueeze* _squeeze = nullptr;
  Button *_dealButton = nullptr, *_drawButton = nullptr;
  CustomSlider* _wager = nullptr;
  Toggle* _tieBet = nullptr;
  Object* _betweenRounds = nullptr;  // holds what is chosen before a deal

 private:
  enum DrawOption { kEveryCard, kThirdCards, kNoCard };
  Decimal Cost() const;
  void OpenWager();
  void ShowPoint(Label* label, const std::string& point);
  Task AnimDealCard(CardRow* row, int cardID, Label* label, int point);
  Task AnimTie(BaccaratResult result);

  int _drawOption = kThirdCards, _drawCommandCount = 0;
  Decimal _staked;
  Decimal _wagerShare;  // of the most that it could be
};

}  // namespace baccarat
