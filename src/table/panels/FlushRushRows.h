// The rows of two bets that several flush games offer, for their pay tables.
#pragma once

#include "cards/FlushRush.h"
#include "table/panels/PayoutGroup.h"

// By MisStudFlushRushWinType. Three-card straight flushes are left out where they don't count.
std::vector<PayoutGroup::Row> FlushRushRows(const FlushRushPays& pays = FlushRush::kPays, bool hasThree = false);
// Of the game itself, where the table pays the ante alone.
std::vector<PayoutGroup::Row> FlushRushAnteRows();
// By MisStudAllOrNothingWinType.
std::vector<PayoutGroup::Row> AllOrNothingRows();
