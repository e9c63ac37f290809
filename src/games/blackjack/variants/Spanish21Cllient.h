// The flow of the table with nine variants: that of the family, with what some of them add: a second ante, a doubled-up
// bet, an insurance that is placed while the hands are played, a dealer who begins anew, and three cards against three.
#pragma once

#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandsTable.h"
#include "games/blackjack/shared/Spanish21SettingPanel.h"
#include "games/blackjack/variants/Spanish21PayoutTable.h"
#include "games/blackjack/variants/Spanish21Server.h"

class MessagePlate;

namespace blackjack::variants {

class Spanish21Cllient : public HandsTable, public Spanish21RaiseView {
 public:
  void OnChipBetClick(const Decimal& chip) override;
  void ExecuteChangeVariant(BlackjackVariant variant);

  void OnClickRaise3Card(bool isRaise);
  // The insurance of Caribbean 21.
  void OnClickEnterCarb21Insurance();
  void OnClickClearCarb21Insurance();
  void OnClickFinishCarb21Insurance();

  Task AnimEndGameThreeCardBlackjack(ThreeCardResult result) override;

  // Wired by the layout.
  Spanish21SettingPanel* _settingPanel = nullptr;
  Spanish21PayoutTable* _payoutPanel = nullptr;
  ChipSpot* _raise = nullptr;
  Label* _motto = nullptr;
  Button *_doubleUp = nullptr, *_switch = nullptr, *_insuranceButton = nullptr, *_raiseButton = nullptr,
         *_fold = nullptr, *_clearInsurance = nullptr, *_finishInsurance = nullptr;

 protected:
  BlackjackStats& Statistics() const override;
  void CountHand(const BlackjackHandRank& rank) const override;
  bool WillAlwaysShowDealerCard() const override { return _settingPanel->EnableAlwayShowDealerCard(); }
  void MarkPays(const FamilyBetResult& bet) override;
  void ResetPays() override { _payoutPanel->ResetHightLight(); }
  bool IsHoleCardShown() const override { return Variant() == BlackjackVariant::DoubleExposure; }
  Round::Ids DealtDealerCards() const override;
  Task LookAtHoleCard() override;
  void AddButtons(std::vector<Button*>& buttons) override;
  void AskForDecision() override;
  void BookResults(const RoundEnd& end) override { BookHands(end); }
  std::vector<int> Antes() const override;
  bool IsBetShown(Spot bet) const override;
  std::string ResultText(const RoundEnd& end) const override;
  std::string DealerNotice(const RoundEnd& end) const override;
  Task Celebrate(RoundResult& result, const RoundEnd& end) override;

 private:
  Spanish21Server* Server() const { return static_cast<Spanish21Server*>(_server); }
  // Of the running round, and between rounds of the next one.
  BlackjackVariant Variant() const;
  const VariantRound& Cards() const { return Server()->GetVariantRound(); }
  Task AnimBurn20();
  void AskForRaise();
  void OfferInsurance(bool willScroll);
  void ChangeInsurance(const Decimal& money);

  bool _isInsuring = false;
};

}  // namespace blackjack::variants
