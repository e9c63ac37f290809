// The cards of a poker table: besides those dealt, the player may get a sixth card for a side bet, and one more for a
// better hand. Shows which cards make a hand. Tables against a dealer stand on DealerCards instead.
#pragma once

#include "table/cards/BaseCardController.h"
#include "values/GameCatalogue.h"

class BaseCardControllerPoker : public BaseCardController {
 public:
  struct ExtraPlaces {
    Place sixCardPos, higherHandCardPos;
  };
  BaseCardControllerPoker(const Places& places, const ExtraPlaces& extraPlaces)
      : BaseCardController(places), extraPlaces(extraPlaces) {}
  const ExtraPlaces extraPlaces;

  // The dealer's cards are cleared away, the player's make room within `durationMove` seconds, and the new card joins
  // them face up. The list is one of the table's own.
  Task AnimSixCard(Cards listDealerCard, Cards* listUserCard, int sixCardID, float durationMove);
  Task MoveSixCardToPot();
  // The same without a look at the dealer's cards.
  Task AnimAddHigherHandRankCard(Cards* listUserCard, int newCardID, float durationMove);

  // Darkens all cards, then lights those that make the hand. It may be the player's best one in this game.
  Task AnimShowHighestCardStandardPoker(CardHand handRank, bool isWin, Cards listCard, GameType gameType);
  // With the sixth card, which joins a list of up to five.
  Task ShowHighestCardSixCard(CardHand playerHand, bool isWin, Cards* listCard);
  // Three of the cards make a hand; all others stay dark.
  Task AnimShowHighestThreeCard(CardHand threeCardHand, bool isWin, Cards listAllCard, Cards listThreeCard);

 protected:
  CardView* _currentSixCard = nullptr;

 private:
  Task AddCard(Cards* listUserCard, int id, Place pos, float durationMove);
  Task Darken(Cards listCard);
};
