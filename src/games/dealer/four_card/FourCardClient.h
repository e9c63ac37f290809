// The flow of the Crazy Four and the Four Card Poker table: the deal with the bets that it decides, one decision, the
// showdown with its bonus, and the six-card bonus with a card of its own.
#pragma once

#include "games/dealer/four_card/FourCardServer.h"
#include "games/dealer/shared/DealerTable.h"

class BaseSettingPanel;

namespace dealer {

class FourCardPayout;

class FourCardClient : public DealerTable, public FourCardView {
 public:
  void Start() override;
  // False when the engine refuses the deal.
  bool StartRound();

  // ---- what the engine tells
  Task HandleStartGame(FourCardStart start) override;
  Task HandleEndGame(FourCardEnd end) override;

  // Wired by the layout.
  FourCardServer* _server = nullptr;
  BaseSettingPanel* _settingPanel = nullptr;
  FourCardPayout* _payoutPanel = nullptr;
  ChipSpot* _superBonus = nullptr;
  std::function<FourCardGame()> _game;

  // The order in which the bets are asked for. The first side bet is Queen Up at one table and Ace Up at the other.
  enum Bet { kAnte, kAceUp, kAceBaby, kPrime, kSixCard };

 private:
  bool RequestPlay(int antes) override { return _server->RequestRaise(antes); }
  bool RequestFold() override { return _server->RequestFold(); }
  bool IsCrazyFour() const { return _game() == FourCardGame::CrazyFour; }

  Task AnimAceUp(AceUpResult result, std::string name);
  Task AnimAceBaby(AceBabyResult result);
  Task AnimPrime(PrimeResult result);
  Task AnimShowdown(FourCardResult round);
  Task AnimDealerHand(CardHand hand);
  Task AnimSuperBonus(FourCardResult round);
  Task AnimFold();
};

}  // namespace dealer
