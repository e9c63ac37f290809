// What the bet on the first two cards pays, for the pay table of a game that offers it.
#pragma once

#include "games/holdem/shared/HoleCardBonus.h"
#include "table/panels/PayoutGroup.h"

inline std::vector<PayoutGroup::Row> HoleCardRows() {
  using enum HoleCardWinType;
  return PayoutGroup::Priced({{"Both have A-A", PlayerAA_DealerAA},
                              {"A-A", AA},
                              {"A-K suited", AkSuited},
                              {"A-Q, A-J suited", AqAjSuited},
                              {"A-K unsuited", AkUnsuited},
                              {"K-K, Q-Q, J-J", KKQQJJ},
                              {"A-Q, A-J unsuited", AqAjUnsuited},
                              {"2-2 to 10-10", Pair221010},
                              {"Other cards", Loss, "lose"}},
                             HoleCardBonus::Payout);
}
