#include "games/blackjack/ban_luck/BanLuckSceneController.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/show/AnimatedTextItem.h"
#include "app/sound/SoundManager.h"
#include "games/blackjack/ban_luck/BanLuckCardController.h"
#include "games/blackjack/ban_luck/BanLuckChipController.h"
#include "games/blackjack/ban_luck/BanLuckComTurnTextAnimation.h"
#include "games/blackjack/ban_luck/BanLuckComputerSeat.h"
#include "games/blackjack/ban_luck/BanLuckStats.h"
#include "games/blackjack/ban_luck/BanLuckWager.h"
#include "services/AdsManager.h"
#include "services/AnalManager.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/ButtonSets.h"
#include "values/AudioName.h"
#include "values/GameSetting.h"

namespace ban_luck {

static const Decimal& BankRoll() {
  return UserController::GetInstance().BankRoll();
}

static void Play(const char* sound) {
  SoundManager::GetInstance()->PlaySoundEffect(sound);
}

// ---- between rounds

void BanLuckSceneController::TakeBets() {
  SetAllLit(true);  // what the round brought can be read in peace
  const bool canBank = BankRoll() >= BanLuckServer::kWagersOfBankroll;
  _ok->caption->SetText(canBank ? "OK" : "GET CHIPS");
  _buttons->Show({_ok});
  if (canBank) return _wager->Show(BankRoll() / BanLuckServer::kWagersOfBankroll);
  _wager->Dismiss();
  DialogManager::ShowNotEnoughMoney(BanLuckServer::kWagersOfBankroll);
}

void BanLuckSceneController::OnClickOKSelectWager() {
  if (IsGamePlaying()) return;
  const Decimal wager = _wager->GetCurrentWagerAmount();
  if (!_wager->Owner()->ActiveSelf() || BankRoll() < wager * BanLuckServer::kWagersOfBankroll) return TakeBets();
  _wager->Dismiss();
  for (BanLuckComputerSeat* seat : _seats) seat->Reset();  // they told what the last round brought
  BeginRound();
  _shownMoney = BankRoll() - BaseGameServer::GetBooks().outside;
  _currentWinMoney = 0;
  _server->RequestStartGame(wager);
}

// ---- the deal

Task BanLuckSceneController::HandleStartGame(Results results) {
  AnalManager::GetInstance().LogRoundStart();
  _caption->ShowCustomTextAnim1("Betting round", 2);
  co_await AnimBettingStartGame();
  co_await Seconds(0.1f * _speed);
  co_await _cardController->AnimateStartGame(_server->Round().User().Cards, _server->Round().Seats());
  co_await Seconds(0.1f * _speed);
  co_await AnimComTurnStartGame();

  co_await _cardController->ShowUserCard();
  co_await Seconds(0.3f * _speed);
  _userHandRankItem->ShowCustom(StatController::Record<BanLuckStats>().ReportHand(_server->Round().User()));
  co_await Seconds(0.4f * _speed);
  co_await AnimPlayerSpecialHand(results);
  co_await AnimResults(results);
  co_await NextDecision();
}

Task BanLuckSceneController::AnimBettingStartGame() {
  SetAllLit(false);
  std::vector<BLComHandInfo> waiting = _server->Round().Seats();
  while (!waiting.empty()) {
    co_await Seconds(Random::Aside().Range(0.03f, 0.1f) * _speed);
    const auto seat = waiting.begin() + Random::Aside().Range(0, static_cast<int>(waiting.size()));
    Seat(seat->comID).ShowBet(seat->betMoney);
    Seat(seat->comID).SetLit(true);
    _chipController->AddBet(seat->comID, seat->betMoney);
    _currentBetMoneyPanel->Inc(seat->betMoney);
    waiting.erase(seat);
  }
  _caption->ShowCustomTextAnim1("Players have finished betting", 2);
  co_await Seconds(0.2f * _speed);
}

Task BanLuckSceneController::AnimComTurnStartGame() {
  constexpr float kTimeWaitBetweenComputerCardDeal = 0.18f, kAtOnce = 99;
  SetAllLit(false);
  _computerTextTurnAnim->AnimWaiting();
  for (const BLComHandInfo& seat : _server->Round().Seats()) {
    Seat(seat.comID).SetLit(true);
    const std::string name = GameSetting::LIST_PLAYER_NAME[static_cast<size_t>(seat.comID)];
    _caption->ShowCustomTextAnim1(name + "'s turn", kAtOnce);
    Seat(seat.comID).ShowCards(2);
    co_await Seconds(0.15f * _speed);
    for (size_t card = 2; card < seat.handInfo.Cards.size(); ++card) {
      _cardController->DealCardToComputer(seat.comID, seat.handInfo.Cards[card]);
      Seat(seat.comID).ShowCards(card + 1);
      co_await Seconds(kTimeWaitBetweenComputerCardDeal * _speed);
    }
    Seat(seat.comID).SetLit(false);
  }
  _computerTextTurnAnim->Dismiss();
  _caption->ShowCustomTextAnim1("All players have finished their turns", 2);
  SetAllLit(true);
  co_await Seconds(0.15f * _speed);
}

// ---- the player's turn

void BanLuckSceneController::HideDecisions() {
  _buttons->HideAll();
  _caption->Dissmiss();
  _cardController->LightUserCards(false);
  for (BanLuckComputerSeat* seat : _seats) seat->SetRevealButton(false);
}

Task BanLuckSceneController::NextDecision() {
  if (!_server->IsOpen()) {
    co_await Seconds(0.5f * _speed);
    co_await CleanUpAndShowUIAfterGame();
    co_return;
  }
  _caption->ShowCustomTextAnim1("Your turn", 1.5f);
  for (const BLComHandInfo& seat : _server->Round().Seats()) {
    Seat(seat.comID).SetLit(seat.canBeChecked);
    Seat(seat.comID).SetRevealButton(seat.canBeChecked);
  }
  _cardController->LightUserCards(true);
  _buttons->Show({_revealAll, _hit, _server->CanEscape() ? _freeHand : nullptr});
}

void BanLuckSceneController::OnClickHit() {
  HideDecisions();
  _server->RequestHit();
}

void BanLuckSceneController::OnClickRevealAll() {
  HideDecisions();
  _server->RevealAll();
}

void BanLuckSceneController::OnClickReveal(int seat) {
  HideDecisions();
  _server->RequestReveal(seat);
}

void BanLuckSceneController::OnClickEscape() {
  HideDecisions();
  if (!_server->RequestEscape()) return;
  _currentWinMoney = 0;  // it's no record to run away
  for (const BLComHandInfo& seat : _server->Round().Seats()) _chipController->MoveToSeat(seat.comID);
  Run(CleanUpAndShowUIAfterGame());
}

Task BanLuckSceneController::HandleHit(int card, Results results) {
  co_await _cardController->DealUserCard(card);
  co_await Seconds(0.3f * _speed);
  _userHandRankItem->ShowCustom(StatController::Record<BanLuckStats>().ReportHand(_server->Round().User()));
  co_await Seconds(0.3f * _speed);
  co_await AnimPlayerSpecialHand(results);
  co_await AnimResults(results);
  co_await NextDecision();
}

Task BanLuckSceneController::HandleCheck(BanLuckComResult result) {
  co_await AnimResultOfSeat(result);
  co_await NextDecision();
}

Task BanLuckSceneController::HandleCheckAll(Results results) {
  co_await AnimResults(results);
  co_await NextDecision();
}

// ---- results

Task BanLuckSceneController::AnimPlayerSpecialHand(Results results) {
  const BanLuckHandInfo user = _server->Round().User();
  std::string text;
  if (user.HandRank == BLHandRank::FiveDragon) text = user.point == 21 ? "Five Dragon with 21 points" : "Five Dragon";
  if (user.HandRank == BLHandRank::BanLuck) text = "Ban Luck";
  if (user.HandRank == BLHandRank::BanBan) text = "Ban Ban";
  if (text.empty()) co_return;

  const int factor = BanLuckRound::Multiplier(user);
  _caption->ShowCustomTextAnim1("Dealer has " + text + ".\nAll bets x" + std::to_string(factor), 2);
  co_await Seconds(_speed);
  for (const BanLuckComResult& result : results) {
    const Decimal bet = _server->Round().Seats()[static_cast<size_t>(result.comID)].betMoney;
    Seat(result.comID).ShowBet(bet * factor);
    _currentBetMoneyPanel->Inc(bet * (factor - 1));
    for (int stack = 1; stack < factor; ++stack) _chipController->AddBet(result.comID, bet, stack);
  }
  co_await Seconds(0.5f * _speed);
}

Task BanLuckSceneController::AnimResults(Results results) {
  if (results.empty()) co_return;
  SetAllLit(false);
  for (const BanLuckComResult& result : results) co_await AnimResultOfSeat(result);
}

Task BanLuckSceneController::AnimResultOfSeat(BanLuckComResult result) {
  BanLuckComputerSeat& seat = Seat(result.comID);
  seat.SetLit(true);
  co_await _cardController->ShowComputerCard(result.comID);
  co_await Seconds(0.2f * _speed);
  seat.ShowHandRank(result.handInfo);
  const Decimal& bet = _server->Round().Seats()[static_cast<size_t>(result.comID)].betMoney;
  const int times = BanLuckRound::Multiplier(_server->Round().User());
  if (const Decimal won = result.moneyChanged / (bet * times); won > 1) seat.ShowBet(bet, won.ToInt());
  co_await seat.ShowSpecialHandItem(result.handInfo);

  seat.ShowResult(result.moneyChanged);
  _shownMoney -= result.moneyChanged;
  const bool isWon = result.moneyChanged < 0;
  Play(isWon ? AudioName::WIN : result.moneyChanged > 0 ? AudioName::LOSE : AudioName::DRAW);
  if (isWon) {
    _currentWinMoney -= result.moneyChanged;
    _chipController->MoveToBank(result.comID);
  } else {
    if (result.moneyChanged > 0) {
      _chipController->AddWin(result.comID, result.moneyChanged);
      co_await Seconds(0.25f * _speed);
    }
    _chipController->MoveToSeat(result.comID);
  }
  ShowMoney();
  _currentBetMoneyPanel->Inc(-bet * times);
  co_await Seconds(0.2f * _speed);
  seat.SetLit(false);
  _cardController->DarkenSeat(result.comID);
}

Task BanLuckSceneController::CleanUpAndShowUIAfterGame() {
  AdsManager::GetInstancce()->ShowBannerAds(AdsManager::AdProvider::AUTO);
  _caption->Dissmiss();
  _userHandRankItem->Dissmiss();
  co_await _cardController->AnimMoveAllCardToPot();
  StatController::Record().ReportBiggestWin(_currentWinMoney);
  co_await FinishRound();
  TakeBets();
}

void BanLuckSceneController::SetAllLit(bool isLit) {
  for (BanLuckComputerSeat* seat : _seats) seat->SetLit(isLit);
}

// ---- money

void BanLuckSceneController::ShowMoney() {
  _userMoneyPanel->UpdateMoneyValue(std::max(Decimal(0), _shownMoney + BaseGameServer::GetBooks().outside), false);
}

void BanLuckSceneController::OnUserMoneyChange() {
  if (IsGamePlaying()) return ShowMoney();
  BaseGameScene::OnUserMoneyChange();
  if (_ok->Owner()->Active()) TakeBets();
}

}  // namespace ban_luck
