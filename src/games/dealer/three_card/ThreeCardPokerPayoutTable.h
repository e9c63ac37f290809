// The pay table of Three Card Poker, with the bets of the variant that is played.
#pragma once

#include "cards/CardHandRank.h"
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
  using Rules = ThreeCardPokerRules;
  using Hand = ThreeCardHandRank;

  // The last one comes first.
  PayoutGroup _straightUp{this, "STRAIGHT UP",
                          PayoutGroup::Priced({{"Mini royal + pair", StraightUpWinType::AkqSuitedPlusPair},
                                               {"Mini royal", StraightUpWinType::AkqSuited},
                                               {"Straight flush", StraightUpWinType::StraightFlush},
                                               {"Three of a kind", StraightUpWinType::ThreeOfKind},
                                               {"Straight", StraightUpWinType::Straight},
                                               {"Other cards", StraightUpWinType::None, "lose"}},
                                              Rules::GetStraightUpPayout),
                          true};
  PayoutGroup _pairSuited{this, "PAIR SUITED",
                          PayoutGroup::Priced({{"A-K suited", PairSuitedWinType::AkSuited},
                                               {"A-A", PairSuitedWinType::AA},
                                               {"K-K", PairSuitedWinType::KK},
                                               {"2-2 to Q-Q", PairSuitedWinType::QQ22},
                                               {"Two suited", PairSuitedWinType::Suited2Card},
                                               {"Other cards", PairSuitedWinType::None, "lose"}},
                                              Rules::GetPairSuitedPayout),
                          true};
  PayoutGroup _blind{this, "BLIND",
                     PayoutGroup::Priced({{"Mini royal", Hand::ROYAL_FLUSH_RANK},
                                          {"Straight flush", Hand::STRAIGHT_FLUSH_RANK},
                                          {"Three of a kind", Hand::THREE_OF_KIND_RANK},
                                          {"Straight", Hand::STRAIGHT_RANK},
                                          {"Flush", Hand::FLUSH_RANK},
                                          {"Lower hands", 0, "push"}},
                                         Rules::GetBlindPayout),
                     true};
  PayoutGroup _anteBonus{this, "ANTE BONUS",
                         PayoutGroup::Priced({{"Straight flush", Hand::STRAIGHT_FLUSH_RANK},
                                              {"Three of a kind", Hand::THREE_OF_KIND_RANK},
                                              {"Straight", Hand::STRAIGHT_RANK}},
                                             Rules::GetAnteBonusPayout),
                         true};
};

}  // namespace dealer
