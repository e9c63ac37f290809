// The cards of the Kavari table: two for the player, two for the dealer and five between them. They are dealt at once,
// face down but for the player's, and turned as the round goes on.
#pragma once

#include "table/cards/BaseCardController.h"

namespace kavari {

class CardViewController : public BaseCardController {
 public:
  struct Spots {
    Place dealerCard0, dealerCard1, userCard0, userCard1;
    std::vector<Place> community;  // five
  };
  CardViewController(const Spots& spots, const Places& places) : BaseCardController(places), _spots(spots) {}
  static CardViewController* Make(Object* parent, const Spots& spots, const Places& places = {}) {
    return parent->AddChild("cards")->Add<CardViewController>(spots, places);
  }

  void AnimateStartGame(int userCard0, int userCard1, int dealerCard0, int dealerCard1, const Ids& listCommunityCard);

  // ---- cards turn
  Task AnimFlopRound();
  void ShowTurnCard() { _listCommunityCard.at(3)->AnimFlipCard(); }
  void ShowRiverCard() { _listCommunityCard.at(4)->AnimFlipCard(); }
  void ShowDealerCard() { Run(AnimShowDealerCard()); }
  Task AnimShowDealerCard();
  // All that was to come, and the dealer's cards.
  Task ShowCardOnFold();
  Task ShowCommunityCard() { return FlipCards(_listCommunityCard, 0.3f); }

  // ---- cards light up: those that make the hand; the others get dark
  void ShowHighestCardPlayer(const CardHand& hand, bool isWin);
  void ShowHighestCardDealer(const CardHand& hand);
  // For the side bet on six cards, which is no record.
  void ShowHighestSixCardPlayer(const CardHand& hand, bool isWin);

  Task AnimMoveAllCardToPot() override;

 private:
  Task AnimMoveCardStartGame();

  const Spots _spots;
  Cards _listCommunityCard;
};

}  // namespace kavari
