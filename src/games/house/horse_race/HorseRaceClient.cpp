#include "games/house/horse_race/HorseRaceClient.h"

#include "app/panels/DialogManager.h"
#include "app/sound/SoundManager.h"
#include "engine/base/Random.h"
#include "games/house/horse_race/HorseRaceBetPanel.h"
#include "games/house/horse_race/HorseRaceCardController.h"
#include "stats/records/StatController.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/ButtonSets.h"
#include "values/AudioName.h"
#include "values/GameSetting.h"

namespace horse_race {

void HorseRaceClient::Start() {
  BaseGameScene::Start();
  HideSpots();
}

void HorseRaceClient::TakeBets() {
  _cardController->ShowHorses();
  _buttons->Show({_deal});
}

// Where a bet will lie, the odds are written before.
void HorseRaceClient::HideSpots() {
  for (const ChipSpot* spot : _spots) spot->view->SetShown(false);
}

Decimal HorseRaceClient::GetTotalBet() {
  Decimal total;
  for (const ChipSpot* spot : _spots) total += spot->total;
  return total;
}

void HorseRaceClient::OnUserMoneyChange() {
  BaseGameScene::OnUserMoneyChange();
  _chooseHorsePanel->Limit();
}

// ---- the odds

void HorseRaceClient::OnClickDeal() {
  _buttons->HideAll();
  IsGamePlaying(true);
  _server->RequestStartGame();
}

Task HorseRaceClient::AnimStartGame(HorseRaceRules::Race race) {
  _race = race;
  co_await _cardController->DealOdds(race.odds);
  _buttons->Show({_skipOdds});
  _odds = _cardController->Run(_cardController->CountOdds());
  co_await Until([this] { return !_odds.Active(); });
  if (_skipOdds->Owner()->ActiveSelf()) _buttons->Show({_startBet});
}

void HorseRaceClient::OnClickSkipIconAnimate() {
  _buttons->HideAll();
  _odds.Stop();
  _cardController->ShowPays(_race);
  _buttons->Show({_startBet});
}

// ---- the bets

void HorseRaceClient::OnClickStartBet() {
  _buttons->HideAll();
  _chooseHorsePanel->Show(_race);
}

void HorseRaceClient::OnClickOkBet() {
  const Bets bets = _chooseHorsePanel->GetListBet();
  if (bets.empty()) {
    return DialogManager::Show("Please place your bet!", GameSetting::DEFAULT_TIME_AUTO_HIDE_DIALOG);
  }
  Decimal total;
  for (const auto& [suit, stake] : bets) total += stake;
  if (!CanBet(total) || !_server->RequestBet(bets)) return;
  _chooseHorsePanel->Hide();
  for (const auto& [suit, stake] : bets) {
    LayStake(suit, stake);
    _cardController->MarkBacked(suit);
  }
  BeginRound();
  Run(AnimRace());
}

// On three of the lane's six places; a stake of 1 or 2 lies on one.
void HorseRaceClient::LayStake(CardSuit suit, const Decimal& stake) {
  const float y = HorseRaceCardController::LaneY(suit);
  std::vector<Place> places;
  for (const float row : {46.0f, -14.0f})
    for (const float x : {-886.0f, -812.0f, -738.0f}) places.emplace_back(x, y + row, 0.82f);
  const size_t stacks = stake < 3 ? 1 : 3;
  if (stacks == 1) places.pop_back();
  while (places.size() > stacks)
    places.erase(places.begin() + Random::Aside().Range(0, static_cast<int>(places.size())));

  ChipSpot* spot = SpotOf(suit);
  spot->total = stake;
  spot->view->SetShown(true);
  spot->view->ShowSum(stake);
  for (const Place& place : places) spot->AddStack(place, (stake / static_cast<int>(stacks)).Truncate());
}

// Back to the odds. Whoever has seen them bets on them, except without any money.
void HorseRaceClient::OnClickCloseBet() {
  _chooseHorsePanel->Hide();
  if (BaseGameServer::CanCover(1)) return _buttons->Show({_startBet});
  _server->RequestCancel();
  Run(Restart());
}

// ---- the race

void HorseRaceClient::OnClickPause(bool isPause) {
  _isPaused = isPause;
  _buttons->Show({isPause ? _resume : _pause, _skipRace});
}

void HorseRaceClient::OnClickSkipRace() {
  OnClickPause(false);
  _buttons->Show({_pause}, {_skipRace});
  _cardController->Skip();
}

Task HorseRaceClient::AnimRace() {
  _isPaused = false;
  _cardController->MovePaysToGoal(_race);
  co_await Seconds(0.6f * _speed);
  co_await _cardController->ClearOdds();
  _buttons->Show({_pause, _skipRace});
  for (size_t i = 0; i < _race.cards.size(); ++i) {
    co_await Until([this] { return !_isPaused; });
    co_await _cardController->Advance(_race.cards[i], i + 1 == _race.cards.size());
  }
  _server->RequestResult();
}

// ---- the winner

// The chips of the horses that lost go first; what the winner brought is told and taken alone.
Task HorseRaceClient::AnimEndGame(std::vector<HorseRaceResult> results) {
  _buttons->HideAll();
  _cardController->ShowWinLose(_race.winner);
  const auto won = std::ranges::find_if(results, &HorseRaceResult::payoutRate);
  if (won == results.end()) SoundManager::PlayLostSound();
  co_await Seconds(1.2f * _speed);
  StatController::Record().ReportRound(1);
  for (const HorseRaceResult& result : results) {
    if (result.payoutRate > 0) continue;
    ChipSpot* spot = SpotOf(result.suitCard);
    spot->Settle(0);
    co_await spot->MoveTo(false, false);
    StatController::Record().ReportLose(1);
    co_await Seconds(0.5f * _speed);
  }
  if (won != results.end()) co_await AnimWin(*won);
  co_await Seconds(0.8f * _speed);
  co_await Restart();
}

// A stack for each time that the stake is paid, on the steps that the horse has run.
Task HorseRaceClient::AnimWin(HorseRaceResult result) {
  std::vector<Place> steps;
  for (int i = 0; i < result.payoutRate; ++i) {
    const float x = HorseRaceCardController::kFirstStep + HorseRaceCardController::kStep * static_cast<float>(i);
    steps.emplace_back(x, HorseRaceCardController::LaneY(result.suitCard), 0.82f);
  }
  ChipSpot* spot = SpotOf(result.suitCard);
  const Decimal credit = result.winMoney + spot->total;
  spot->Settle(credit);
  SoundManager::PlayWinSoundEffect();
  co_await spot->AddWins(spot->total, result.payoutRate, steps, 0.25f);
  SetPace(1);
  _gameResultPanel->ShowWin(GameType::HORSE_RACE, result.winMoney);
  co_await Seconds(2.3f * _speed);
  _gameResultPanel->HideAll();
  _userMoneyPanel->Inc(credit);
  co_await spot->MoveTo(true, true);
}

Task HorseRaceClient::Restart() {
  HideSpots();
  _cardController->HidePays();
  co_await _cardController->AnimEndGame();
  co_await FinishRound();
  _buttons->Show({_deal});
}

}  // namespace horse_race
