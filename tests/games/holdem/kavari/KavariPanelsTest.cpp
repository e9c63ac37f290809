#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "table/chips/ChipTable.h"

TEST_F(ChipTable, EachResultOfKavariHasItsRow) {
  const auto* pays = kavari::PokerKVRPayoutTable::Make(World::Scene());
  const auto name = [](const PayoutTableItem* item) { return item->Owner()->name; };
  EXPECT_EQ(name(pays->GetItem(HoleCardWinType::AkSuited)), "A-K suited");
  EXPECT_EQ(name(pays->GetItem(HoleCardWinType::Loss)), "Other cards");
  EXPECT_EQ(name(pays->GetItemC5(514)), "Flush");
  EXPECT_EQ(name(pays->GetItemC5(214)), "Lower hands");
}
