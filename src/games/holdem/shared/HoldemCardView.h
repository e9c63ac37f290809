// The cards of a hold'em table against the dealer: two for each side and the board between them. They are dealt at
// once, face down but for the player's, and turned as the round goes on.
#pragma once

#include "table/cards/BaseCardController.h"

class HoldemCardView : public BaseCardController {
 public:
  struct Spots {
    std::vector<Place> user, dealer, board;
  };
  explicit HoldemCardView(const Spots& spots) : BaseCardController(Places()), _spots(spots) {}
  static HoldemCardView* Make(Object* parent, const Spots& spots) {
    return parent->AddChild("cards")->Add<HoldemCardView>(spots);
  }

  // Ends with the player's cards open.
  Task Deal(Ids user, Ids dealer, Ids board);
  // Turns the cards of the board from this one on, one after the other; those that are open stay.
  Task OpenBoard(size_t from, size_t count);
  bool IsBoardOpen() const;
  Task OpenDealer();

  // Lights the cards that make the hand, in gold for the player's, and darkens all others.
  void LightHand(const CardHand& hand, bool isGold, bool isThreeCard = false);
  // All cards look alike again.
  void LightNone();

 private:
  const Spots _spots;
  Cards _listCommunityCard;
};
