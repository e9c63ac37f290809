// The flow of the Ultimate Texas Hold'em table: three decisions, the end of a hand bet by bet, and the next one. It
// answers to the rules engine, which tells it each step. The variant changes names, places and buttons.
#pragma once

#include "games/holdem/ultimate/UltimateTexasHoldemServer.h"
#include "table/scene/DealerTable.h"

class Label;

namespace ultimate {

class UltimateTexasHoldemPayout;
class UltimateTexasHoldemSettingPanel;

class UltimateTexasHoldemClient : public DealerTable, public UltimateView {
 public:
  // ---- what the player does, besides what he can do at every table against a dealer
  bool StartRound();
  void OnClickCheck();
  // Follows the player's settings while a decision waits.
  void ShowHint();
  // The variant or its pays are other ones from the next deal on.
  void ShowRules();

  // ---- what the engine tells
  Task HandleStartGame(HoldemDeal deal) override;
  Task HandleTurnRound(CardHand hand) override;
  Task HandleRiverRound(CardHand hand) override;
  Task HandleEndGame(UltimateResult result) override;

  // Wired by the layout.
  UltimateTexasHoldemServer* _server = nullptr;
  UltimateTexasHoldemSettingPanel* _settingPanel = nullptr;
  UltimateTexasHoldemPayout* _payoutPanel = nullptr;
  Label* _motto = nullptr;  // names the variant
  Button* _check = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kBonus88, kTrips, kBadBeat, kSixCard, kHoleCard };

 private:
  int LowestBet() const override { return _server->Bets().front(); }
  bool RequestPlay(int antes) override { return _server->RequestBet(antes); }
  bool RequestFold() override { return _server->RequestFold(); }

  void ShowVariant(UltimateTexasHoldemVariant variant);
  // So many cards of the board are open, and the player's hand is named.
  Task OpenBoard(size_t cards, CardHand hand);
  void ShowUserHand(const CardHand& hand);
  void Ask();

  // ---- the end of a hand
  Task AnimBonus88(UltimateBonus88Result result);
  Task AnimTrips(SideBetResult result);
  Task AnimSixCard(SixCardBonusResult result);
  Task AnimHoleCards(HoleCardResult result, CardHand hand);
  Task AnimBadBeat(SideBetResult result);
  Task ShowDealer(CardHand hand);
  Task AnimMainBets(UltimateResult result);
  Task AnimBlind(UltimateResult result);

  UltimateTexasHoldemVariant _variant = UltimateTexasHoldemVariant::Standard;  // of the next deal
};

}  // namespace ultimate
