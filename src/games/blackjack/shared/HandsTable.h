// The flow of the blackjack tables that deal hands to play: the deal, the side bets on it, the dealer's look at the
// hole card, one decision after the other, and the end. It answers to the rules engine, which has decided each step
// already. A table derives from it and says what it tells in its own way.
#pragma once

#include <map>

#include "games/blackjack/shared/BaseChipControllerBlackjack.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandsCardController.h"
#include "games/blackjack/shared/HandsServer.h"
#include "games/blackjack/shared/Spanish21BetInfoPanel.h"
#include "table/scene/BaseGameScene.h"

class Button;
class MessagePlate;
class PayoutPanelController;
class ChipSpot;
class BlackjackStats;

namespace blackjack {

// What the cloth and the buttons offer; the layout makes them.
struct HandsViews {
  HandsCardController* cards = nullptr;
  BaseChipControllerBlackjack* chips = nullptr;
  // By the number of the hand.
  std::array<ChipSpot*, Round::kPots> pots{};
  std::array<Spanish21BetInfoPanel*, Round::kPots> labels{};
  Spanish21BetInfoPanel* dealerLabel = nullptr;
  std::map<Spanish21BetingPhase, ChipSpot*> sideBets{};
  ChipSpot* insurance = nullptr;
  ChipSpot* natural = nullptr;  // takes what a blackjack wins beyond its stake
  MessagePlate* plate = nullptr;
  PayoutPanelController* pays = nullptr;
  Object* cardPlace = nullptr;  // of a hand that lies alone

  Button *hit = nullptr, *stand = nullptr, *double_ = nullptr, *split = nullptr, *surrender = nullptr;
  Button *freeDouble = nullptr, *freeSplit = nullptr, *redouble = nullptr, *rescue = nullptr;
  Button *insurrance = nullptr, *continue_ = nullptr;
};

class HandsTable : public BaseGameScene, public HandsView {
 public:
  using Spot = Spanish21BetingPhase;
  void Start() override;

  // ---- what the player does
  // False when the engine refuses the deal.
  virtual bool StartRound();
  void OnClick(BlackjackAction action);
  void OnClickInsurrance();
  void OnClickIgnoreInsurrance();

  // ---- what the engine tells
  Task AnimStartGame(std::vector<FamilyBetResult> sideBets) override;
  Task AnimInsurrance(InsuranceResult insurance) override;
  Task AnimMove(RoundMove move) override;
  Task AnimEndGame(RoundEnd end) override;
  void OnDeckShuffle() override;

  Task ShowJackpotHand(const JackpotWin& win) override;
  void HideJackpotHand() override { _views.cards->UnHighLightCard(); }

  // Wired by the layout.
  HandsServer* _server = nullptr;
  HandsViews _views;
  // The spots of the betting steps, in their order.
  std::vector<Spot> _bets;

 protected:
  // ---- what differs between the tables
  virtual BlackjackStats& Statistics() const = 0;
  virtual BlackjackStats& SurrenderStatistics() const { return Statistics(); }
  // The name of what a side bet won, and of the bet.
  struct BetText {
    std::string won, bet, lost;
  };
  virtual BetText TextOf(const FamilyBetResult& bet) const;
  virtual void MarkPays(const FamilyBetResult&) {}
  virtual void ResetPays() {}
  // The dealer's hand is looked at before these are told.
  virtual bool AreSideBetsLate(const std::vector<FamilyBetResult>&) const { return false; }
  virtual bool WillAlwaysShowDealerCard() const { return false; }
  virtual bool IsHoleCardShown() const { return false; }
  virtual Round::Ids DealtDealerCards() const { return GetRound().Dealer(); }
  // Under a ten the dealer looks at the hole card at once.
  virtual Task LookAtHoleCard();
  virtual Task ShowSideBet(FamilyBetResult bet);
  // More buttons than all tables have.
  virtual void AddButtons(std::vector<Button*>&) {}
  // Blackjacks and busts, when they are shown.
  virtual void CountHand(const BlackjackHandRank& rank) const;
  virtual void BookResults(const RoundEnd&) {}
  // For tables that count every hand, where others count the round.
  void BookHands(const RoundEnd& end) const;
  void BookHand(BlackjackResult result) const;
  // Of several hands the money tells who won, unless one counts as much as the other.
  virtual bool AreHandsCounted() const { return false; }
  // What won, or why nothing did.
  virtual std::string ResultText(const RoundEnd& end) const;
  // A win that is rare enough for a moment of its own, before the result.
  virtual Task Celebrate(RoundResult&, const RoundEnd&) { co_return; }
  // What the dealer's hand changes for all others; empty: nothing.
  virtual std::string DealerNotice(const RoundEnd&) const { return ""; }

  const Round& GetRound() const { return _server->GetRound(); }
  Task Peek(bool isBlackjack);
  Task ShowSideBets(std::vector<FamilyBetResult> bets);
  // The next decision, or the end of the round.
  Task GoOn();
  virtual void AskForDecision();
  // The cards and bets of the round go, and the next one begins.
  Task CleanUp();
  void ShowRank(int pot);
  Spanish21BetInfoPanel* LabelOf(int pot) const { return _views.labels[static_cast<size_t>(pot)]; }
  ChipSpot* SpotOf(int pot) const { return _views.pots[static_cast<size_t>(pot)]; }
  // Hands, bets and totals go to the places that belong to the number of hands.
  void Arrange();
  // The rings for the next antes.
  void ShowAntes();
  // Whether the table offers the bet now.
  virtual bool IsBetShown(Spot) const { return true; }
  // Of bets that share a place.
  void ShowInsteadOfOthers(ChipSpot* spot);
  // The hands that get one.
  virtual std::vector<int> Antes() const { return {0}; }

 private:
  void ShowTurn(int pot);
  Task AnimHit(RoundMove move);
  Task AnimDouble(RoundMove move);
  Task AnimSplit(RoundMove move);
  Task AnimSurrender(RoundMove move);
  void TakeBustedBet(int pot);
  // The message plate makes room for the rings while a side bet is told.
  void PutMessages(const ChipSpot* sideBet = nullptr);
  Task ShowDealer(const RoundEnd& end);
  // Above 0 the round was won, below it was lost.
  Decimal Score(const RoundEnd& end) const;
  RoundResult Summary(const RoundEnd& end) const;

  bool _arePaysFolded = false;
  bool _areSideBetsLate = false;  // they are told after the dealer's look at the hole card
};

}  // namespace blackjack
