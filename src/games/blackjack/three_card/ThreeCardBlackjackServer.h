// The rules engine of Three Card Blackjack: it deals three cards to each side from a new deck, and pays what
// ThreeCardRules says. Requests that don't fit the round, or that the bankroll doesn't cover, answer false.
#pragma once

#include "engine/scene/Task.h"
#include "games/blackjack/shared/rules/ThreeCardRules.h"
#include "table/rules/BaseGameServer.h"

namespace blackjack::three_card {

class ThreeCardBlackjackView {
 public:
  virtual ~ThreeCardBlackjackView() = default;
  virtual Task AnimStartGame(ThreeCardBlackjackHandRank userHand, FamilyBetResult acePlus) = 0;
  virtual Task AnimEndGame(ThreeCardResult result) = 0;
};

class ThreeCardBlackjackServer : public BaseGameServer {
 public:
  ThreeCardBlackjackView* _view = nullptr;

  bool RequestStartGame(const Decimal& betMoney, const Decimal& acePlusBet);
  // Or the fold.
  bool RequestRaise(bool isRaise);

  const Ids& UserCards() const { return _listUserCard; }
  const Ids& DealerCards() const { return _listDealerCard; }

 private:
  Ids _listUserCard, _listDealerCard;
  Decimal _ante;
  bool _isPlaying = false;
};

}  // namespace blackjack::three_card
