#include "games/paytable/mississippi/MisStudPayoutTable.h"

#include "cards/CardHandRank.h"

namespace paytable {

static std::vector<PayoutGroup::Row> FlushRushRows() {
  using enum MisStudFlushRushWinType;
  const auto& [straight, flush] = FlushRush::kPays;
  return {{"Straight flush 7", StraightFlush7, straight[0]},
          {"Straight flush 6", StraightFlush6, straight[1]},
          {"Flush 7", Flush7, flush[0]},
          {"Straight flush 5", StraightFlush5, straight[2]},
          {"Flush 6", Flush6, flush[1]},
          {"Straight flush 4", StraightFlush4, straight[3]},
          {"Flush 5", Flush5, flush[2]},
          {"Flush 4", Flush4, flush[3]},
          {"Fewer cards", Lose, "lose"}};
}

static std::vector<PayoutGroup::Row> AllOrNothingRows() {
  using enum MisStudAllOrNothingWinType;
  return {{"All of one suit", All, FlushRush::kAllPay},
          {"Four suits", Nothing, FlushRush::kNothingPay},
          {"Any other", Lose, "lose"}};
}

MisStudPayoutTable::MisStudPayoutTable()
    : ThreeCardBonusPayoutTable("ALL BETS", MisStudRules::GetPayOutMisStud,
                                {{"J-J or better", 111, 1}, {"6-6 to 10-10", 106, "push"}}),
      _flushRush(this, "FLUSH RUSH", FlushRushRows(), true),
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
  const bool isWin = result.factor >= 0;
  MarkItem(result.hand._listCard.empty() ? _flushRush.Of(result.flushRush.winType)
                                         : GetItemStandardPoker(result.hand.HandRank, 106),
           isWin);
}

void MisStudPayoutTable::ShowHightLightAllOrNothing(MisStudAllOrNothingWinType winType) {
  MarkItem(_allOrNothing.Of(winType), winType != MisStudAllOrNothingWinType::Lose);
}

}  // namespace paytable
