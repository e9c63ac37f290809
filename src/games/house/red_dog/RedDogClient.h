// The flow of the Red Dog table: an ante, two cards, a raise on the gap between them, and the third card.
#pragma once

#include "games/house/red_dog/RedDogServer.h"
#include "table/cards/BaseCardController.h"
#include "table/panels/PayoutPanelController.h"
#include "table/scene/BaseGameScene.h"

class Button;
class CustomSlider;

namespace red_dog {

class RedDogCardController : public BaseCardController {
 public:
  RedDogCardController() : BaseCardController({}) {}
  // The row makes room for each card.
  Task DealUserCard(int id) { return _row.Add(id); }

 private:
  CardRow _row{this, {0, 70, 1.6f}, 300};
};

class RedDogPayoutTable : public PayoutPanelController {
 public:
  void ShowHightLight(int spread);

 private:
  PayoutGroup _spreads{this,
                       "SPREAD PAYS",
                       {{"4 cards or more", RedDogRules::kWidest, RedDogRules::GetFactor(4)},
                        {"3 cards", 3, RedDogRules::GetFactor(3)},
                        {"2 cards", 2, RedDogRules::GetFactor(2)},
                        {"1 card", 1, RedDogRules::GetFactor(1)},
                        {"Three of a kind", PayoutGroup::kLost, RedDogRules::kThreeOfKind}}};
};

class RedDogClient : public BaseGameScene, public RedDogView {
 public:
  // The price on the button follows the finger.
  void Update() override;

  // ---- what the player does
  bool OnClickDeal();
  void OnClickRaise();
  void OnClickDontRaise();

  // ---- what the engine tells
  Task HandleStartGame(int card0, int card1) override;
  Task HandleConsecutiveCard(int card, RedDogResult result, int spread) override;
  Task HandleDuplicate(int card, RedDogResult result) override;
  Task HandlePush() override;

  // Wired by the layout.
  RedDogServer* _server = nullptr;
  RedDogCardController* _cardController = nullptr;
  RedDogPayoutTable* _payoutTable = nullptr;
  CustomSlider* _wager = nullptr;
  ChipSpot *_ante = nullptr, *_raise = nullptr;
  Button *_raiseButton = nullptr, *_noRaiseButton = nullptr;

 private:
  void CloseRaise();
  Task AnimWin(RedDogResult result);
  Task Finish();
};

}  // namespace red_dog
