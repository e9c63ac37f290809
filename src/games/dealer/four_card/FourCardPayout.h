// The pay table of the tables with hands of four cards, with the bets of the game that is played.
#pragma once

#include "cards/CardHandRank.h"
#include "games/dealer/four_card/FourCardServer.h"
#include "table/panels/SixCardBonusPayoutPanel.h"

namespace dealer {

class FourCardPayout : public SixCardBonusPayoutPanel {
 public:
  FourCardPayout() : SixCardBonusPayoutPanel("", nullptr) {}
  static FourCardPayout* Make(Object* parent) { return PayoutPanelController::Make<FourCardPayout>(parent); }

  void ChangeGame(FourCardGame game);
  // Writes what the tables in force give.
  void UpdatePays(FourCardGame game, const FourCardPayTables& tables);

  PayoutTableItem* GetItem(CrazyFourPokerSuperBonusWinType type) const { return _superBonus.Of(type); }
  // Of Queen Up as well.
  PayoutTableItem* GetItem(FourCardPokerAceUPWinType type) const { return _aceUp.Of(type); }
  PayoutTableItem* GetItem(FourCardPokerAceBabyWinType type) const { return _aceBaby.Of(type); }
  PayoutTableItem* GetItem(FourCardPokerPrimeWinType type) const { return _prime.Of(type); }
  PayoutTableItem* GetItemBonus(const CardHand& hand) const { return _bonus.At(hand.HandRank); }

 private:
  using Rows = std::vector<PayoutGroup::Row>;
  // By the kind of win, with a last one for lost bets. What they pay is written later.
  template <size_t kHands>
  static Rows HandRows(const char* const (&hands)[kHands]) {
    Rows rows;
    for (size_t i = 0; i < kHands; ++i) rows.emplace_back(hands[i], i);
    rows.emplace_back("Lower hands", kHands, "lose");
    return rows;
  }
  using SuperBonus = CrazyFourPokerSuperBonusWinType;
  using Hand = CrazyFourPokerHandRank;

  // The last one comes first.
  PayoutGroup _prime{this,
                     "PRIME",
                     {{"All of one colour", FourCardPokerPrimeWinType::FIVE_CARD, FourCardSideBets::kPrimePay},
                      {"Other cards", FourCardPokerPrimeWinType::NONE, "lose"}},
                     true};
  PayoutGroup _aceBaby{this, "ACE BABY", HandRows(FourCardSideBets::kAceBabyHands), true};
  PayoutGroup _aceUp{this, "ACE UP", HandRows(FourCardSideBets::kAceUpHands), true};
  PayoutGroup _bonus{this, "BONUS",
                     PayoutGroup::Priced({{"Four of a kind", Hand::FOUR_OF_KIND},
                                          {"Straight flush", Hand::STRAIGHT_FLUSH_RANK},
                                          {"Three of a kind", Hand::THREE_OF_KIND_RANK}},
                                         FourCardRules::GetBonusWinFactor),
                     true};
  PayoutGroup _superBonus{this, "SUPER BONUS",
                          PayoutGroup::Priced({{"Four aces", SuperBonus::FOUR_ACE},
                                               {"Four of a kind", SuperBonus::FOUR_2K},
                                               {"Straight flush", SuperBonus::STRAIGHT_FLUSH},
                                               {"Three of a kind", SuperBonus::THREE_KIND},
                                               {"Flush", SuperBonus::FLUSH, "3 to 2"},
                                               {"Straight", SuperBonus::STRAIGHT},
                                               {"Not beaten", SuperBonus::PUSH, "push"},
                                               {"Lower hands", SuperBonus::NONE, "lose"}},
                                              FourCardRules::GetSuperBonusWinFactor),
                          true};
};

}  // namespace dealer
