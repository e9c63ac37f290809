// The flow of the Three Card Hold'em table: the bet on a pair, two decisions, the showdown or the fold, and the next
// round. It answers to the rules engine, which tells it each step.
#pragma once

#include "games/holdem/three_card/ThreeCardHoldemServer.h"
#include "table/scene/DealerTable.h"

namespace three_card {

class ThreeCardHoldemPayoutTable;

class ThreeCardHoldemSceneController : public DealerTable, public ThreeCardHoldemView {
 public:
  void OnCheckButtonClick();

  // ---- what the engine tells
  Task FlopRoundResponse(ThreeCardHoldemRules::Deal deal, CardHand userHand, int pairFactor) override;
  Task RiverRoundResponse(CardHand userHand) override;
  Task GameResultResponse(ThreeCardHoldemResult result) override;
  Task FoldResponse() override;

  // Wired by the layout.
  ThreeCardHoldemServer* _server = nullptr;
  ThreeCardHoldemPayoutTable* _payoutTable = nullptr;
  Button* _check = nullptr;

  enum Bet { kAnte, kPair };

 private:
  bool RequestPlay(int) override { return _server->RequestBet(); }
  bool RequestFold() override { return _server->RequestFold(); }
  Task AnimPairBet(int factor);
  // The next card of the board, and what it makes of the player's hand.
  Task Open(size_t card, CardHand hand);

  Decimal _pairWin;  // of the running round
};

}  // namespace three_card
