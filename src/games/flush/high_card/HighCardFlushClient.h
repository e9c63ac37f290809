// The flow of the High Card Flush table in all its variants: the deal with the bets that it decides, the raise or the
// steps towards it, the showdown, and the bets that waited for more cards.
#pragma once

#include "games/flush/high_card/HighCardFlushServer.h"
#include "games/flush/shared/FlushTable.h"

namespace flush {

class HighCardFlushPayoutTable;

class HighCardFlushClient : public FlushTable, public HighCardFlushView {
 public:
  // Chase The Flush: the raise waits.
  void OnClickCheckChaseFlush();

  // ---- what the engine tells
  Task AnimStartGame(HighCardFlushStart start) override;
  Task AnimBetStreetFlushRush() override;
  Task AnmCheckChaseFlush(int checks, HighCardFlushLateBets bets) override;
  Task AnimEndGame(HighCardFlushEnd end) override;

  // Wired by the layout.
  HighCardFlushServer* _server = nullptr;
  HighCardFlushPayoutTable* _payoutTable = nullptr;
  ChipSpot* _xtra = nullptr;
  Button* _check = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kAllOrNothing, kSecondChance, kFlush, kStraightFlush, kSameSuit };

 private:
  bool RequestPlay(int antes) override { return _server->RequestRaise(antes); }
  bool RequestFold() override { return _server->RequestFold(); }
  bool Plays(HighCardflushVariant variant) const { return _server->Stakes().variant == variant; }

  void AskForRaise();
  // What the player's longest suit or run is now, with so many of the shared cards.
  Task ShowUserHandSoFar(size_t openCards);
  Task ShowFlushRushSoFar(size_t openCards);
  Task ShowDealerHand(HighCardFlushResult round);

  Task AnimAllOrNothingResult(MisStudFlushRushAllOrNothingResult result);
  Task AnimFlushResult(FlushBetResult result);
  Task AnimStraightFlushResut(FlushBetResult result);
  Task AnimSameSuitResult(FlushBetResult result);
  Task AnimSecondChanceResut(FlushBetResult result);

  Task AnimShowdown(HighCardFlushEnd end);
  Task AnimFold(HighCardFlushResult round);
  Task AnimFlushRushResult(HighCardFlushEnd end);
};

}  // namespace flush
