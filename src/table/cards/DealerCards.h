// The cards of a poker table against the dealer: the player's hand, the dealer's, and at some tables a board between
// them. All come face down and turn over as the round goes on.
#pragma once

#include "table/cards/BaseCardController.h"

class DealerCards : public BaseCardController {
 public:
  DealerCards();
  static DealerCards* Make(Object* parent) { return parent->AddChild("cards")->Add<DealerCards>(); }

  // Each hand lies where such hands lie on all tables; then the player's turns over, or so many cards of it.
  Task Deal(Ids userCards, Ids dealerCards, Ids boardCards = {}, size_t openCards = SIZE_MAX);

  // More cards between the hands, face down.
  Task DealBoard(Ids cards, std::vector<Place> places);

  // ---- cards light up: those that make the hand, one by one, in its owner's colour; the others among these get dark
  // A poker hand of three or five cards, among its owner's and those of the board that are open.
  Task ShowUserHand(const CardHand& hand) { return ShowUserHand(Making(hand), WithBoard(user)); }
  Task ShowDealerHand(const CardHand& hand) { return ShowDealerHand(Making(hand), WithBoard(dealer)); }
  static Ids Making(const CardHand& hand);
  Task ShowUserHand(Ids making, Cards among) { return ShowHand(std::move(making), true, std::move(among)); }
  Task ShowDealerHand(Ids making, Cards among) { return ShowHand(std::move(making), false, std::move(among)); }
  // The player's at once.
  void LightUserHand(const Ids& making);
  // The player has given up.
  void DarkenUserCards();

  // The dealer's cards are cleared away, and the player's make room for one more, face up.
  Task AddSixthCard(int id);

  // The player's cards `out` fly away, and `in` takes their places.
  Task SwitchCards(Ids out, Ids in);

  // Both hands together, or a hand and the open part of the board.
  static Cards Join(const CardRow& one, const CardRow& other, size_t count = SIZE_MAX);

  CardRow user, dealer, board;
  // Where the player's cards lie; none: as on all tables.
  std::vector<Place> userPlaces;

 private:
  Task ShowHand(Ids making, bool isUser, Cards among);
  Cards WithBoard(const CardRow& own) const;
};
