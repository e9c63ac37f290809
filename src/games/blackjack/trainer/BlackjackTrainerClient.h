// The table of the strategy trainer: a hand, five answers, a clock if the player wants one, and the verdict. It has no
// chips and no bankroll. Panels that lie over it stop the clock.
#pragma once

#include "games/blackjack/trainer/BlackjackTrainerServer.h"
#include "games/blackjack/trainer/TrainerStats.h"
#include "table/scene/BaseGameScene.h"

class Button;

namespace trainer {

class BlackjackTrainerCardController;
class BlackjackTrainerDrillGamePlayPanel;
class BlackjackTrainerDrillResultPanel;
class BlackjackTrainerMenuPanel;
class BlackjackTrainerMiscUiController;
class BlackjackTrainerPracticeSettingPanel;
class BlackjackTrainerSettingPanel;
class BlackjackTrainerStatPanel;

class BlackjackTrainerClient : public BaseGameScene, public DrillView {
 public:
  Task AnimateFirstStart() override;
  void OnDestroy() override;

  // ---- what the player does
  void OnClickAction(BlackjackAction action);
  void OnClickNextHand();
  void OnClickResultButton();
  void OnClickStatistic();
  void OnClickSetting();
  void OnClickStrategyChart();
  void OnClickMenu();

  // ---- what the engine tells
  Task HandleStartDrill(TrainerRules rules, HandKinds kinds, int totalHandCount) override;
  Task HandleStartHand(float timePerRound, Drill::Hand hand) override;
  Task HandleHandResult(HandResult result) override;

  // A drill is one round, from its start to its end; between two of them the menu is open.
  bool TakesNews() override;
  // No money is at stake here.
  void OnUserMoneyChange() override {}
  void OnWatchAdsReceiveMoneyClick() override;
  void OnRequestGetMoneyAfterWatchAds() override {}

  // Wired by the layout.
  BlackjackTrainerServer* _server = nullptr;
  std::array<Button*, 5> _answers{};  // by BlackjackAction
  Button *_nextHandButton = nullptr, *_resultButton = nullptr;
  BlackjackTrainerCardController* _cardController = nullptr;
  BlackjackTrainerMiscUiController* _miscController = nullptr;
  BlackjackTrainerDrillGamePlayPanel* _gamePlayPanel = nullptr;
  BlackjackTrainerStatPanel* _statPanel = nullptr;
  BlackjackTrainerDrillResultPanel* _drillResultPanel = nullptr;
  BlackjackTrainerSettingPanel* _strategyChartPanel = nullptr;
  BlackjackTrainerPracticeSettingPanel* _practiceSettingPanel = nullptr;
  BlackjackTrainerMenuPanel* _menuPanel = nullptr;
  BlackjackTrainerStatsController _statController;

 private:
  // The player looks at something else.
  void Pause();
  void Resume();
  // A finger would reach the answers: no news, message or slot machine lies over them.
  bool CanAnswer() const { return IsReached(_answers[static_cast<size_t>(BlackjackAction::Hit)]); }
  static bool IsReached(const Button* button);

  Drill::Hand _currentCards;
  bool _isAsked = false;  // a hand waits for its answer
  int _panelsOpen = 0;    // over the table
  Running _countdown;
};

}  // namespace trainer
