// The cards of the pai gow table: seven of the player, seven of the dealer, and one more each where ties are broken.
// A slot is a place of a hand: 0 and 1 are its low hand of two, 2 to 6 its high hand of five. Each hand of the player
// lies in the column of the dealer's that it will meet.
#pragma once

#include "games/pai_gow/PaiGowRules.h"
#include "games/pai_gow/PaigowAi.h"
#include "table/cards/BaseCardController.h"

namespace pai_gow {

enum class HandSide { Low, High };

class PaiGowPokerCardController : public BaseCardController {
 public:
  PaiGowPokerCardController() : BaseCardController(Places{}) {}

  // The middles of the two columns.
  static constexpr float ColumnOf(HandSide side) { return side == HandSide::Low ? -525 : 228; }
  // By slot.
  static std::vector<Place> UserPlaces();
  static std::vector<Place> DealerPlaces();
  // The own one is small: on long screens the buttons lie right below it.
  static constexpr Place kUserExtra{-832, -337, 0.48f}, kDealerExtra{-832, 338, 0.58f};

  Cards user, dealer;                                     // by slot
  CardView *userExtra = nullptr, *dealerExtra = nullptr;  // null without a tie break

  // ---- a round
  Task AnimStartGame(PaiGowDeal deal, bool willShowDealerCard);
  Task AnimateShowDealerCard();
  // The dealer's cards change places as his house way says.
  Task AnimDealerCard(std::vector<PaiGowMove> moves);
  // All that lies there flies to the pile.
  void AnimMoveCardToPot();
  bool IsClearing() const { return _isClearing; }

  // ---- the showdown
  static Cards HandOf(const Cards& cards, HandSide side);
  // The dealer's hand comes down to the player's, as large as that one, or goes back.
  void MoveDealerHand(HandSide side, bool isDown);
  // The same with both extra cards.
  void MoveExtraCards(bool isDown);
  static void Darken(const Cards& cards);
  static void Undarken(const Cards& cards);

 private:
  void Fly(CardView* card, const Place& place);
  Task Clear(Cards cards);

  bool _isClearing = false;
};

}  // namespace pai_gow
