#include "games/blackjack/three_card/ThreeCardBlackjackCardController.h"

namespace blackjack::three_card {

Task ThreeCardBlackjackCardController::Deal(Ids userCards, Ids dealerCards) {
  _player.cards.clear();
  _dealer.cards.clear();
  co_await _player.Deal(userCards, 0.1f);
  co_await Seconds(0.1f * _speed);
  co_await _dealer.Deal(dealerCards, 0.1f);
  co_await Seconds(0.2f * _speed);
  co_await _player.Flip();
  _dealer.cards.front()->AnimFlipCard();
}

void ThreeCardBlackjackCardController::AnimAcePlus(ThreeCardBlackjackAcePlusWinType type) {
  const bool areTensLit = type != ThreeCardBlackjackAcePlusWinType::No_Ace;
  Ids lit;
  for (const int card : _player.Ids())
    if (BlackjackHandRanker::IsAceCard(card) || (areTensLit && BlackjackHandRanker::IsTenCard(card)))
      lit.push_back(card);
  ShowHighestCardPlayer(lit);
}

}  // namespace blackjack::three_card
