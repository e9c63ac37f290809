// The flow of the Caribbean Stud table: the deal with the six-card bonus, in Oasis the switch of cards, the bet or the
// fold, and Power Play at the end.
#pragma once

#include "games/dealer/caribbean_stud/PokerStudServer.h"
#include "table/scene/DealerTable.h"

namespace dealer {

class PokerStudPayoutTable;
class PokerStudSwitchCardPanel;

class PokerStudController : public DealerTable, public PokerStudView {
 public:
  // ---- the switch
  void OnClickSwitchCard();
  void OnClickDoneSwitchCard(bool willSwitch);
  // Another card was marked: the button tells the new price.
  void ShowSwitchPrice();

  // ---- what the engine tells
  Task AnimDealCard(PokerStudDeal deal, CardHand userHand, SixCardBonusResult sixCard) override;
  Task AnimSwitchCard(std::vector<int> out, std::vector<int> in, CardHand userHand, Decimal fee) override;
  Task AnimateResult(PokerStudResultResponse result) override;
  Task AnimFoldAndRestart(CardHand dealerHand) override;

  // Wired by the layout.
  PokerStudServer* _server = nullptr;
  PokerStudPayoutTable* _payoutTable = nullptr;
  PokerStudSwitchCardPanel* _switchCardPanel = nullptr;
  // Opens the switch, gives it up, and confirms it.
  Button *_switch = nullptr, *_cancel = nullptr, *_confirm = nullptr;
  // Takes the fee's chips, which are no bet.
  std::unique_ptr<ChipSpot> _fee;
  std::vector<Place> _feePlaces;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kSixCard, kPowerPlay };

 private:
  int LowestBet() const override { return 2; }
  bool RequestPlay(int) override { return _server->RequestBet(); }
  bool RequestFold() override { return _server->RequestFold(); }

  void AskForBet();
  // Lights what makes the hand, and names it; `isNew` counts it in the statistics.
  void ShowUserHand(const CardHand& hand, bool isNew);
  Task AnimFee(Decimal fee);
  Task AnimDealerHand(CardHand hand);

  CardHand _userHand;
};

}  // namespace dealer
