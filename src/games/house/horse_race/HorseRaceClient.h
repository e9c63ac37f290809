// The flow of the horse race: the odds, the bets on them, the race card by card, and the winner.
#pragma once

#include "games/house/horse_race/HorseRaceServer.h"
#include "table/scene/BaseGameScene.h"

class Button;

namespace horse_race {

class HorseRaceBetPanel;
class HorseRaceCardController;

class HorseRaceClient : public BaseGameScene, public HorseRaceView {
 public:
  void Start() override;
  void TakeBets() override;
  Decimal GetTotalBet() override;
  // More money came while the player was betting.
  void OnUserMoneyChange() override;

  // ---- what the player does
  void OnClickDeal();
  void OnClickSkipIconAnimate();
  void OnClickStartBet();
  void OnClickOkBet();
  void OnClickCloseBet();
  void OnClickPause(bool isPause);
  void OnClickSkipRace();

  // ---- what the engine tells
  Task AnimStartGame(HorseRaceRules::Race race) override;
  Task AnimEndGame(std::vector<HorseRaceResult> results) override;

  // Wired by the layout.
  HorseRaceServer* _server = nullptr;
  HorseRaceCardController* _cardController = nullptr;
  HorseRaceBetPanel* _chooseHorsePanel = nullptr;
  std::array<ChipSpot*, std::size(HorseRaceRules::kHorses)> _spots{};
  Button *_deal = nullptr, *_skipOdds = nullptr, *_startBet = nullptr;
  Button *_pause = nullptr, *_resume = nullptr, *_skipRace = nullptr;

 private:
  ChipSpot* SpotOf(CardSuit suit) { return _spots[static_cast<size_t>(suit)]; }
  void HideSpots();
  void LayStake(CardSuit suit, const Decimal& stake);
  Task AnimRace();
  Task AnimWin(HorseRaceResult result);
  Task Restart();

  HorseRaceRules::Race _race;
  Running _odds;
  bool _isPaused = false;  // between two cards: panels still open
};

}  // namespace horse_race
