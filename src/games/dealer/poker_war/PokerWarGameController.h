// The flow of the Poker War table: one card against two, with the choice to stand, to raise, or to trade first.
#pragma once

#include "games/dealer/poker_war/PokerWarServer.h"
#include "table/scene/DealerTable.h"

namespace dealer {

class PokerWarPayoutPanel;

class PokerWarGameController : public DealerTable, public PokerWarView {
 public:
  void OnClickStand();
  void OnClickTrade();

  // ---- what the engine tells
  Task AnimStartGame(PokerWarDeal deal) override;
  Task HandleTrade(int userNewCard) override;
  Task AnimEndGame(PokerWarResult result) override;

  // Wired by the layout. The play bet is the raise.
  PokerWarServer* _server = nullptr;
  PokerWarPayoutPanel* _payoutPanel = nullptr;
  ChipSpot* _trade = nullptr;
  Button *_standButton = nullptr, *_tradeButton = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kPerfectMatch };

 private:
  bool RequestPlay(int) override { return _server->RequestEndGame(PokerWarAction::Raise); }
  bool RequestFold() override { return false; }  // nobody gives up a card here

  void AskForAction();
  Task ShowHighestCard();
};

}  // namespace dealer
