// The flow of the Kavari table: three decisions, the showdown or the fold, the side bets, and the next round. It
// answers to the rules engine, which tells it each step.
#pragma once

#include "games/holdem/kavari/PokerKVRServer.h"
#include "table/scene/DealerTable.h"

namespace kavari {

class PokerKVRPayoutTable;
class PokerKVRSettingPanel;

class KvrSceneController : public DealerTable, public PokerKVRView {
 public:
  void Start() override;

  // ---- what the player does, besides what he can do at every table against a dealer
  bool StartRound();
  void OnCheckButtonClick();
  // Follows the player's settings while a decision waits.
  void ShowHint();

  // ---- what the engine tells
  Task StartGameResponse(HoldemDeal deal) override;
  Task FlopRoundResponse(CardHand hand) override;
  Task AnimTurnRound(CardHand hand) override;
  Task RiverRoundResponse(KavariResult result) override;
  Task AnimFoldAndRestart(KavariResult result) override;

  // Wired by the layout.
  PokerKVRServer* _server = nullptr;
  PokerKVRSettingPanel* _settingPanel = nullptr;
  PokerKVRPayoutTable* _payoutPanel = nullptr;
  ChipSpot *_flop = nullptr, *_turn = nullptr, *_river = nullptr;
  Button* _check = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kBonus, kSixCard, kC5 };

 private:
  int LowestBet() const override { return _server->BetCount(); }
  bool RequestPlay(int) override { return _server->RequestBet(); }
  bool RequestFold() override { return _server->RequestFold(); }

  // So many cards of the board are open, and the player's hand is named.
  Task OpenBoard(size_t cards, CardHand hand);
  // The next bet goes to this spot.
  void AskForBet(ChipSpot* spot);
  // The main bets have no pays of their own, so the table shows those of the first side bet that was made.
  void ShowPays() const;
  Task AnimBonusBet(HoleCardResult result);
  Task AnimHandBets(KavariResult result);
};

}  // namespace kavari
