#include "games/blackjack/trainer/BlackjackTrainerCardController.h"

namespace trainer {

static constexpr int kHoleCard = 2;  // nobody ever sees it

BlackjackTrainerCardController* BlackjackTrainerCardController::Make(Object* parent) {
  return parent->AddChild("cards")->Add<BlackjackTrainerCardController>(Places());
}

Task BlackjackTrainerCardController::Deal(Drill::Hand hand) {
  constexpr float kInterval = 0.09f;
  const Ids player(hand.begin(), hand.begin() + 2), dealer = {hand[2], kHoleCard};
  co_await _player.Deal(player, kInterval);
  co_await _dealer.Deal(dealer, kInterval);
  co_await Seconds(TimeCardMove() - kInterval * _speed);
}

Task BlackjackTrainerCardController::ShowHand() {
  for (CardView* card : {_player.cards[0], _player.cards[1], _dealer.cards[0]}) card->AnimFlipCard();
  co_await Seconds(0.5f * _speed);
  for (CardView* card : _player.cards) card->DoHightLightEffect(true);
}

void BlackjackTrainerCardController::Reset() {
  _dealer.Dismiss();
  _player.Dismiss();
}

}  // namespace trainer
