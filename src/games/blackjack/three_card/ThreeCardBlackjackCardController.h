// The cards of Three Card Blackjack: three for each side, of which those that count are lit.
#pragma once

#include "cards/BlackjackHandRanker.h"
#include "table/cards/BaseCardController.h"
#include "table/scene/Cloth.h"

namespace blackjack::three_card {

class ThreeCardBlackjackCardController : public BaseCardController {
 public:
  ThreeCardBlackjackCardController() : BaseCardController(Places()) {}
  static ThreeCardBlackjackCardController* Make(Object* parent) {
    return parent->AddChild("hands")->Add<ThreeCardBlackjackCardController>();
  }

  Task Deal(Ids userCards, Ids dealerCards);
  // The two that lie face down.
  void ShowDealerCard() { Run(_dealer.Flip()); }
  // Aces, and tens beside them.
  void AnimAcePlus(ThreeCardBlackjackAcePlusWinType type);
  void ShowHighestCardPlayer(const Ids& cards) { ShowHighestCards(cards, true, _player.cards); }
  void ShowHighestCardDealer(const Ids& cards) { ShowHighestCards(cards, false, _dealer.cards); }
  void FadeOutUserCard() { ShowHighestCards({}, true, _player.cards); }

 private:
  CardRow _player{this, Cloth::OwnCards(3)[1], 208}, _dealer{this, Cloth::DealerCards(3)[1], 166};
};

}  // namespace blackjack::three_card
