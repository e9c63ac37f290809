#include "games/paytable/mississippi/MisStudPayoutTable.h"

#include "cards/CardHandRank.h"
#include "table/panels/FlushRushRows.h"

namespace paytable {

MisStudPayoutTable::MisStudPayoutTable()
    : ThreeCardBonusPayoutTable("ALL BETS", MisStudRules::GetPayOutMisStud,
                                {{"J-J or better", 111, 1}, {"6-6 to 10-10", 106, "push"}}),
      _flushRush(this, "FLUSH RUSH", FlushRushAnteRows(), true),
      _allOrNothing(this, "ALL OR NOTHING", AllOrNothingRows()) {}

void MisStudPayoutTable::ExecuteChangeVariant(MisStudGameVariant variant) {
  const bool isFlushRush = variant == MisStudGameVariant::FlushRush;
  _standard.SetShown(!isFlushRush);
  _flushRush.SetShown(isFlushRush);
  _allOrNothing.SetShown(isFlushRush);
  // This game's three-card bonus has a table of its own.
  std::map<int, int> threeCard;
  for (const auto& row : PokerPayTables::kThreeCardPay) {
    threeCard[row.category] = MisStudRules::GetPayOutThreeCard(row.category);
  }
  UpdatePayOutThreeCard(threeCard);
}

void MisStudPayoutTable::HightLight(const MisStudResult& result) {
  PayoutTableItem* row = result.hand._listCard.empty() ? _flushRush.Of(result.flushRush.winType)
                                                       : GetItemStandardPoker(result.hand.HandRank, 106);
  MarkItem(row, result.factor > 0);
  if (row && result.factor == 0) row->MarkPush();
}

void MisStudPayoutTable::ShowHightLightAllOrNothing(MisStudAllOrNothingWinType winType) {
  MarkItem(_allOrNothing.Of(winType), winType != MisStudAllOrNothingWinType::Lose);
}

}  // namespace paytable
