// The flow of a hand at a table against computer players, from the set-up to the next one. It asks the engine for one
// step after the other and shows each before it asks for the next. A game adds what it shows in its own way.
#pragma once

#include "games/seats/shared/ButtonController.h"
#include "games/seats/shared/CardController.h"
#include "games/seats/shared/GameSettingPanel.h"
#include "games/seats/shared/PotController.h"
#include "games/seats/shared/SetupPanel.h"
#include "table/scene/BaseGameScene.h"

namespace seats {

class GameController : public BaseGameScene {
 public:
  void Start() override;
  void TakeBets() override;
  float GetGameSpeed() override;

  // START, or the next hand by itself.
  void OnStartGameClick();
  // NEW HAND: what the human has put in is lost.
  void OnClickRestartNow();
  void OnRequestGetMoneyAfterWatchAds() override;
  bool HoldsBankroll() const override { return IsGamePlaying(); }

  // What the player has chosen for the next hand.
  virtual SeatsSetup ReadSetup() const = 0;

  // Wired by the layout.
  SeatsServer* _server = nullptr;
  GameSettingPanel* _settingPanel = nullptr;
  SetupPanel* _setup = nullptr;
  PotController* _pot = nullptr;
  ButtonController* _actions = nullptr;
  Object* _mask = nullptr;  // darkens the table behind who has won
  // The human's seat, then the computers', for a small and for a large table. An odd number of computers has one of
  // them opposite the human, where the small table has two.
  std::vector<Seat*> _smallTable, _largeTable;
  Seat* _opposite = nullptr;
  CardController* _cards = nullptr;

 protected:
  bool Hurries() const override { return false; }
  virtual float TurnDuration() const = 0;

  // Cards and first bets of a hand.
  virtual Task AnimStartGame();
  // The next street's cards.
  virtual Task AnimDealCards();
  // What the human holds so far.
  virtual void ShowOwnHand();
  // Names it, and keeps it in the records.
  void TellOwnHand(const CardHand& hand);
  // The human has won this.
  virtual void CountWin(const PotResult& result);
  // The hand is over, for the human or for all.
  virtual void ClearOwnHand() {}
  // For the analytics service.
  virtual std::string NoteOfHand() const { return ""; }

  const SeatsTable& Table() const { return _server->Table(); }
  Seat* GetSeat(int id) const { return _seats[static_cast<size_t>(id)]; }
  Seconds Wait(float seconds) const { return Seconds(seconds * _speed); }
  // So many cards each, from a point of the canvas.
  Task DealToAll(int cards, Vec2 from);
  Task ShowBets(std::vector<std::pair<int, Stud5Action>> bets);
  void UpdateMoney();
  void UpdatePot();
  bool IsOwnHandShown() const { return Table().GetPlayer(0).IsPlaying(); }

 private:
  std::vector<Seat*> SeatsFor(int players) const;
  Task PlayHand();
  Task PlayStreet();
  void ShowTurn(int seat);
  Task AnimActionResponse(SeatsTable::Response action);
  Task AnimConcludeRound();
  Task LayOpen();
  Task AnimShowdown();
  Task AnimEndGame(bool isAllFold);
  Task AnimWinner(PotResult result);
  void ResetWinPlayer();
  Task ClearTable();

  std::vector<Seat*> _seats;  // of this hand, by player
  Running _hand;
  // In the statistics, once a hand each.
  bool _isCounted = false, _isRoyalFlushCounted = false;
};

}  // namespace seats
