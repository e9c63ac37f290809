// The flow of the Ban Luck table: the player chooses a wager and deals; the seats bet and play; then the player draws,
// and settles with one seat after the other or with all. The engine has moved the money before anything is shown.
#pragma once

#include "games/blackjack/ban_luck/BanLuckServer.h"
#include "table/scene/BaseGameScene.h"

class AnimatedTextItem;
class Button;

namespace ban_luck {

class BanLuckCardController;
class BanLuckComTurnTextAnimation;
class BanLuckChipController;
class BanLuckComputerSeat;
class BanLuckWager;

class BanLuckSceneController : public BaseGameScene, public BanLuckView {
 public:
  // Asks for a wager, or offers money to who can't bank.
  void TakeBets() override;

  // ---- what the player does
  void OnClickOKSelectWager();
  void OnClickHit();
  void OnClickRevealAll();
  void OnClickReveal(int seat);
  void OnClickEscape();

  // ---- what the engine tells
  Task HandleStartGame(Results results) override;
  Task HandleHit(int card, Results results) override;
  Task HandleCheck(BanLuckComResult result) override;
  Task HandleCheckAll(Results results) override;

  // The seats may win up to the whole of it.
  bool HoldsBankroll() const override { return IsGamePlaying(); }
  void OnUserMoneyChange() override;

  // Wired by the layout.
  BanLuckServer* _server = nullptr;
  BanLuckCardController* _cardController = nullptr;
  BanLuckChipController* _chipController = nullptr;
  BanLuckWager* _wager = nullptr;
  std::vector<BanLuckComputerSeat*> _seats;
  Button *_ok = nullptr, *_hit = nullptr, *_revealAll = nullptr, *_freeHand = nullptr;
  AnimatedTextItem* _caption = nullptr;
  BanLuckComTurnTextAnimation* _computerTextTurnAnim = nullptr;

 private:
  bool AsksForRatingAfterLoss() const override { return true; }
  void HideDecisions();
  // The player's turn, or the end of the round when every seat is settled.
  Task NextDecision();

  Task AnimBettingStartGame();
  Task AnimComTurnStartGame();
  // "Dealer has Ban Ban. All bets x3", and the stakes that this takes.
  Task AnimPlayerSpecialHand(Results results);
  Task AnimResults(Results results);
  Task AnimResultOfSeat(BanLuckComResult result);
  Task CleanUpAndShowUIAfterGame();

  void SetAllLit(bool isLit);
  void ShowMoney();
  BanLuckComputerSeat& Seat(int seat) { return *_seats[static_cast<size_t>(seat)]; }

  // The bankroll as far as the results were shown, without money from outside. The seats may have won more than it
  // holds.
  Decimal _shownMoney;
  Decimal _currentWinMoney;  // won from seats in this round
};

}  // namespace ban_luck
