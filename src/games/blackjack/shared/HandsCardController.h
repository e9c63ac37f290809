// The cards of the blackjack tables: the dealer's hand and up to four of the player's, which grow, split and make room
// for each other.
#pragma once

#include <array>

#include "games/blackjack/shared/rules/Round.h"
#include "table/cards/BaseCardController.h"
#include "table/cards/CardRow.h"

namespace blackjack {

class HandsCardController : public BaseCardController {
 public:
  HandsCardController() : BaseCardController(Places()) {}
  static HandsCardController* Make(Object* parent) { return parent->AddChild("hands")->Add<HandsCardController>(); }

  void Reset();
  // The opening deal. `dealer` are the cards that the dealer shows then; a second one lies face down, or open.
  Task Deal(const Round& round, Ids dealer, bool isHoleShown);
  Task DealUserCard(int pot, int cardID);
  Task DealDealerCard(int cardID);
  // The two cards of a hand go apart, and each gets one more.
  Task SplitCard(const Round& round, int pot);
  // The second cards of the hands in pots 1 and 2 change places.
  Task SwitchCards();
  // The dealer's cards go back, and others come.
  Task BurnDealer(Ids cards);

  // The dealer looks at the hole card, which ends face up if it makes a natural.
  Task CheckBlackjackDealer(bool isBlackjack);
  Task ShowDealerCard() { return _dealer.Flip(); }
  bool IsDealerShown() const;
  size_t DealerCount() const { return _dealer.Size(); }

  // The hands take the places that belong to their number.
  void Arrange(float seconds);
  const std::vector<int>& Pots() const { return _pots; }

  // ---- light
  void ShowBustedSurrenderCard(int pot);
  // All cards dark but the aces of this hand.
  Task HighLightCard(int pot);
  // Or but these. The dealer's stay as they are while none of them counts.
  void HighLight(const Ids& cards);
  void UnHighLightCard();
  // The hand whose turn it is; -1: none.
  void ShowTurn(int pot);

 private:
  CardRow& Hand(int pot) { return *_hands[static_cast<size_t>(pot)]; }

  static constexpr Place kDealer{0, 335, 0.75f};
  CardRow _dealer{this, kDealer, 110};
  std::array<std::unique_ptr<CardRow>, Round::kPots> _hands = MakeHands();
  std::array<std::unique_ptr<CardRow>, Round::kPots> MakeHands();
  std::vector<int> _pots;  // in the order of play
};

}  // namespace blackjack
