// The flow of the Three Card Poker table in all its variants: the deal with the bets that it decides, one decision or
// in hold'em two, the showdown, and the side bets on all cards.
#pragma once

#include "games/dealer/three_card/ThreeCardPokerServer.h"
#include "table/scene/DealerTable.h"

namespace dealer {

class ThreeCardPokerPayoutTable;

class ThreeCardPokerClient : public DealerTable, public ThreeCardPokerView {
 public:
  // Hold'em: no second raise.
  void OnClickCheck3CardHoldem();

  // ---- what the engine tells
  Task AnimStartGame(ThreeCardPokerStart start) override;
  Task AnimFirstRaise(CardHand userHand) override;
  Task AnimEndGame(ThreeCardPokerEnd end) override;

  // Wired by the layout.
  ThreeCardPokerServer* _server = nullptr;
  ThreeCardPokerPayoutTable* _payoutTable = nullptr;
  ChipSpot* _blind = nullptr;
  Button* _check = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kPairPlus, kPairSuited, kStraightUp, kSixCard };

 private:
  bool RequestPlay(int antes) override { return _server->RequestPlay(antes); }
  bool RequestFold() override { return _server->RequestFold(); }
  bool IsHoldem() const { return _server->Stakes().variant == ThreeCardPokerVariant::Holdem3Card; }
  // What the deal has decided.
  Task AnimDealBets(ThreeCardPokerStart start);
  Task AnimShowdown(ThreeCardPokerEnd end);
  Task AnimDealerHand(ThreeCardPokerResult round);
  Task AnimFold();
  // The side bets on all cards.
  Task AnimLastBets(ThreeCardPokerEnd end);
};

}  // namespace dealer
