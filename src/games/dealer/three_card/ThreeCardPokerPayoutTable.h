// The pay table of Three Card Poker, with the bets of the variant that is played.
#pragma once

#include "games/dealer/three_card/ThreeCardPokerRules.h"
#include "table/panels/ThreeCardBonusPayoutTable.h"

namespace dealer {

class ThreeCardPokerPayoutTable : public ThreeCardBonusPayoutTable {
 public:
  ThreeCardPokerPayoutTable() : ThreeCardBonusPayoutTable("", nullptr) {}
  static ThreeCardPokerPayoutTable* Make(Object* parent) {
    return PayoutPanelController::Make<ThreeCardPokerPayoutTable>(parent);
  }
  void OnAdd() override;

  void ChangeVariant(ThreeCardPokerVariant variant);

  PayoutTableItem* GetItemPairPlus(const CardHand& hand) const {
    PayoutTableItem* item = GetItemThreeCard(hand.HandRank);
    return item ? item : _threeCard.Last();
  }
  PayoutTableItem* GetItemThreeCardAnteBonus(const CardHand& hand) const { return _anteBonus.At(hand.HandRank); }
  PayoutTableItem* GetItemUltimateblind(const CardHand& hand) const { return _blind.At(hand.HandRank); }
  PayoutTableItem* GetItem(PairSuitedWinType winType) const { return _pairSuited.Of(winType); }
  PayoutTableItem* GetItem(StraightUpWinType winType) const { return _straightUp.Of(winType); }

 private:
  using Rows = std::vector<PayoutGroup::Row>;
  static Rows HandRows(int (*payOf)(int handRank), const std::string& rest);
  static Rows PairSuitedRows();
  static Rows StraightUpRows();

  // The last one comes first.
  PayoutGroup _straightUp{this, "STRAIGHT UP", StraightUpRows(), true};
  PayoutGroup _pairSuited{this, "PAIR SUITED", PairSuitedRows(), true};
  PayoutGroup _blind{this, "BLIND", HandRows(ThreeCardPokerRules::GetBlindPayout, "push"), true};
  PayoutGroup _anteBonus{this, "ANTE BONUS", HandRows(ThreeCardPokerRules::GetAnteBonusPayout, ""), true};
};

}  // namespace dealer
