// The flow of Three Card Blackjack: the deal, the Ace Plus bet, one decision, and the dealer's hand.
#pragma once

#include "games/blackjack/three_card/ThreeCardBlackjackServer.h"
#include "table/scene/BaseGameScene.h"

class Button;

namespace blackjack::three_card {

class ThreeCardBlackjackCardController;
class ThreeCardBlackjackPayoutTable;

class ThreeCardBlackjackClient : public BaseGameScene, public ThreeCardBlackjackView {
 public:
  // False when the engine refuses the deal.
  bool StartRound();
  void OnClickPlay();
  void OnClickFold();

  Task AnimStartGame(ThreeCardBlackjackHandRank userHand, FamilyBetResult acePlus) override;
  Task AnimEndGame(ThreeCardResult result) override;

  // Wired by the layout.
  ThreeCardBlackjackServer* _server = nullptr;
  ThreeCardBlackjackCardController* _cardController = nullptr;
  ThreeCardBlackjackPayoutTable* _payoutTable = nullptr;
  ChipSpot *_ante = nullptr, *_acePlus = nullptr, *_play = nullptr;
  Button *_playButton = nullptr, *_fold = nullptr;

 private:
  Task AnimAcePlus(FamilyBetResult bet);
};

}  // namespace blackjack::three_card
