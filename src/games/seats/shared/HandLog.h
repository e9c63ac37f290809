// Tells developers how a hand at a table against computers goes: who plays how and holds what, what everybody does, and
// who wins. The player's build writes nothing.
#pragma once

#include "games/seats/shared/SeatsTable.h"

namespace seats::HandLog {

void Deal(const SeatsTable& table);
void Action(const SeatsTable::Response& action);
void Results(const std::vector<PotResult>& results);

}  // namespace seats::HandLog
