// The flow of the Ultimate Texas Hold'em table: three decisions, the end of a hand bet by bet, and the next one. It
// answers to the rules engine, which tells it each step. The variant changes names, places and buttons.
#pragma once

#include "games/holdem/ultimate/UltimateTexasHoldemServer.h"
#include "table/scene/BaseGameScene.h"

class Button;
class HoldemCardView;
class Label;

namespace ultimate {

class UltimateTexasHoldemPayout;
class UltimateTexasHoldemSettingPanel;

class UltimateTexasHoldemClient : public BaseGameScene, public UltimateView {
 public:
  // ---- what the player does
  // False when the engine refuses the deal.
  bool StartRound();
  // So many antes, before the flop.
  void OnClickBetFlop(int betCount) { PlaceBet(betCount); }
  // What the later decisions ask for.
  void OnClickBet();
  void OnClickCheck();
  void OnClickFold();
  // The variant or its pays are other ones from the next deal on.
  void ShowRules();

  // ---- what the engine tells
  Task HandleStartGame(UltimateDeal deal) override;
  Task HandleTurnRound(CardHand hand) override;
  Task HandleRiverRound(CardHand hand) override;
  Task HandleEndGame(UltimateResult result) override;

  // Wired by the layout.
  UltimateTexasHoldemServer* _server = nullptr;
  UltimateTexasHoldemSettingPanel* _settingPanel = nullptr;
  HoldemCardView* _cardController = nullptr;
  UltimateTexasHoldemPayout* _payoutPanel = nullptr;
  ChipSpot* _play = nullptr;
  Label* _motto = nullptr;  // names the variant
  Button *_bet = nullptr, *_bigBet = nullptr, *_check = nullptr, *_fold = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kBonus88, kTrips, kBadBeat, kSixCard, kHoleCard, kBets };

 private:
  ChipSpot* SpotOf(Bet bet) const;
  bool Has(Bet bet) const;
  Decimal Ante() const;
  void ShowVariant(UltimateTexasHoldemVariant variant);
  void PlaceBet(int betCount);
  void ShowHint();
  Task ShowUserHand(CardHand hand);
  Task Ask(CardHand hand);

  // ---- the end of a hand
  Task ShowBoard(UltimateResult result);
  Task AnimBonus88(UltimateResult result);
  Task AnimTrips(UltimateResult result);
  Task AnimSixCard(UltimateResult result);
  Task AnimHoleCards(UltimateResult result);
  Task AnimBadBeat(UltimateResult result);
  Task AnimBlind(UltimateResult result);
  Task ShowDealer(UltimateResult result);
  Task AnimMainBets(UltimateResult result);

  UltimateStakes _stakes;  // of the running round
  UltimateDeal _deal;
  UltimateTexasHoldemVariant _variant = UltimateTexasHoldemVariant::Standard;
};

}  // namespace ultimate
