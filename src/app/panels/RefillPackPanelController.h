// Sells the refill pack for real money. The pack is credited by the time its purchase is announced here.
#pragma once

#include <functional>

#include "engine/scene/Component.h"

class RefillPackPanelController : public Component {
 public:
  void Layout();
  void OnClickBuyRefillPack();
  void OnClickClose();

  // Tells the player that a pack has arrived.
  static void ShowReceived(std::function<void()> confirmed = {});
};
