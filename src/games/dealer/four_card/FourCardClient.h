// The flow of the Crazy Four and the Four Card Poker table: the deal with the bets that it decides, one decision, the
// showdown with its bonus, and the six-card bonus with a card of its own.
#pragma once

#include "games/dealer/four_card/FourCardServer.h"
#include "table/scene/DealerTable.h"

namespace dealer {

class FourCardPayout;

class FourCardClient : public DealerTable, public FourCardView {
 public:
  // ---- what the engine tells
  Task HandleStartGame(FourCardStart start) override;
  Task HandleEndGame(FourCardEnd end) override;

  // Wired by the layout.
  FourCardServer* _server = nullptr;
  FourCardPayout* _payoutPanel = nullptr;
  ChipSpot* _superBonus = nullptr;

  // The order in which the bets are asked for. The first side bet is Queen Up at one table and Ace Up at the other.
  enum Bet { kAnte, kAceUp, kAceBaby, kPrime, kSixCard };

 private:
  bool RequestPlay(int antes) override { return _server->RequestRaise(antes); }
  bool RequestFold() override { return _server->RequestFold(); }
  bool IsCrazyFour() const { return _server->Stakes().game == FourCardGame::CrazyFour; }

  // What the deal has decided.
  Task AnimDealBets(FourCardStart start);
  Task AnimShowdown(FourCardResult round);
  Task AnimDealerHand(CardHand hand);
  Task AnimFold();
  // The six-card bonus makes the round a candidate for the biggest win once more.
  void BookAllWins(const FourCardEnd& end) const;

  Decimal _queenUpWin;
};

}  // namespace dealer
