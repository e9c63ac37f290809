// The slot machine's engine: a spin costs a ticket, never money, and what it wins is in the bankroll at once.
#pragma once

#include <optional>

#include "table/slot/SlotMachineRules.h"

class SlotMachineServer {
 public:
  static constexpr int kBet = 100;
  // None without a ticket.
  static std::optional<SlotMachineRules::Spin> RequestStartGame(int betMoney = kBet);
};
