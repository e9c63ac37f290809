// Sells the refill pack for real money. The pack is credited by the time its purchase is announced here.
#pragma once

#include "engine/scene/Component.h"
#include "values/GameCatalogue.h"

class RefillPackPanelController : public Component {
 public:
  void Layout();
  // The game whose pack is sold at the running table: the flush games share one.
  static GameType SoldGame();

  void OnClickBuyRefillPack();
  void OnSuccessPurchaseRefill();
  void OnClickClose();
};
