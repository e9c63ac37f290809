// The pay table of Boston 5: the bonus on three cards and the ante bonus.
#pragma once

#include "games/paytable/boston/Boston5Rules.h"
#include "table/panels/PokerPayOutPanelController.h"

namespace paytable {

class Boston5PayoutTable : public PokerPayOutPanelController {
 public:
  Boston5PayoutTable() : PokerPayOutPanelController("ANTE BONUS", Boston5Rules::GetPayOutAnteBonus) {}
  static Boston5PayoutTable* Make(Object* parent) { return PayoutPanelController::Make<Boston5PayoutTable>(parent); }

  void ShowThreeCard(int threeCardRank) {
    PayoutTableItem* item = _threeCard.At(threeCardRank);
    MarkItem(item ? item : _threeCard.Last(), item);
  }
  void ShowAnteBonus(int handRank) { MarkItem(_standard.At(handRank), true); }

 private:
  static std::vector<PayoutGroup::Row> ThreeCardRows() {
    static constexpr std::pair<const char*, int> kHands[] = {
        {"Straight flush", 800}, {"Three of a kind", 700}, {"Straight", 500}, {"Flush", 400}, {"Pair", 100}};
    std::vector<PayoutGroup::Row> rows;
    for (const auto& [name, rank] : kHands) rows.emplace_back(name, rank, Boston5Rules::GetPayOutThreeCard(rank));
    rows.emplace_back("No pair", PayoutGroup::kLost, "lose");
    return rows;
  }
  PayoutGroup _threeCard{this, "THREE CARD", ThreeCardRows(), true};
};

}  // namespace paytable
