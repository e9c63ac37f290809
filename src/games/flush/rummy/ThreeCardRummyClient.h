// The flow of the Three Card Rummy table: three cards with the bets that they decide, a raise or a fold, and two
// numbers to compare.
#pragma once

#include "games/flush/rummy/ThreeCardRummyServer.h"
#include "table/scene/DealerTable.h"

namespace flush {

class PointsLabel;
class ThreeCardRummyPayoutTable;

class ThreeCardRummyClient : public DealerTable, public ThreeCardRummyView {
 public:
  // ---- what the engine tells
  Task AnimStartGame(ThreeCardRummyStart start) override;
  Task AnimEndGame(ThreeCardRummyEnd end) override;

  // Wired by the layout.
  ThreeCardRummyServer* _server = nullptr;
  ThreeCardRummyPayoutTable* _payoutTable = nullptr;
  PointsLabel *_userPoints = nullptr, *_dealerPoints = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kPairPlus, kBonus, kSixCard };

 private:
  bool RequestPlay(int) override { return _server->RequestRaise(true); }
  bool RequestFold() override { return _server->RequestRaise(false); }

  Task AnimPairPlus(SideBetResult result);
  Task AnimShowdown(ThreeCardRummyResult round);
  Task AnimFold(ThreeCardRummyResult round);
};

}  // namespace flush
