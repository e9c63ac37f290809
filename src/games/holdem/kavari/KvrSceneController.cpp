#include "games/holdem/kavari/KvrSceneController.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "games/holdem/kavari/ButtonManager.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "games/holdem/kavari/PokerKVRSettingPanel.h"
#include "games/holdem/kavari/PokerKVRTrail.h"
#include "services/AdsManager.h"
#include "services/AnalManager.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/ChipBetPanelController.h"
#include "table/panels/KavariJackpotController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/settings/SpeedPanelController.h"

namespace kavari {

static constexpr GameType kGame = GameType::KAVARI;

static UserController& User() {
  return UserController::GetInstance();
}

// ---- the table opens

void KvrSceneController::Start() {
  SetController(_server, _chipController, _jackPotPanel);
  BaseGameScene::Start();
  if (Utility::IsAllInOneApp()) AdsManager::SetAdsId(GameType::ALL_IN_ONE);
  _steps->start = [this](bool isDeal) { StartRound(isDeal); };
  // The six-card bet isn't kept.
  At(kAnte).last = User().LastBet(0);
  At(kBonus).last = User().LastBet(1);
  At(kC5).last = User().LastBet(2);
  Run(AnimateFirstStart(_settingPanel, [this] { _server->InitStartGame(); }));
}

void KvrSceneController::OnDestroy() {
  BaseGameScene::OnDestroy();
  if (At(kAnte).last > 0) User().LastBet(0, At(kAnte).last);
}

// ---- the deal

void KvrSceneController::StartRound(bool isDeal) {
  if (isDeal) {
    At(kAnte).last = At(kAnte).amount;
    At(kBonus).last = At(kBonus).amount > 0 ? At(kBonus).amount : At(kAnte).amount;
    for (const Spot spot : {kC5, kSixCard}) {
      if (At(spot).amount > 0) At(spot).last = At(spot).amount;
    }
  } else {
    OpenRound();
  }
  _server->RequestStartGame(At(kAnte).amount, At(kBonus).amount, At(kC5).amount, At(kSixCard).amount);
  if (isDeal) {
    OpenRound();
    AnalManager::GetInstance().LogStartGame();
  }
}

void KvrSceneController::OpenRound() {
  BetJackPot();
  _speedPanel->Show();
}

Task KvrSceneController::StartGameResponse(PokerKVRStartGameModel deal) {
  IsGamePlaying(true);
  BaseGameScene::InitStartGame({At(kAnte).amount, At(kBonus).amount, At(kC5).amount});
  _chipBetPanel->Dissmiss();
  _userMoneyPanel->UpdateMoneyValue(User().BankRoll(), false);
  _cardController->AnimateStartGame(deal._userCard0, deal._userCard1, deal._dealeerCard0, deal._dealerCard1,
                                    deal._listCommunityCard);
  _buttonController->HideAll();
  _trail->MoveToFlop();
  co_await Seconds(3.05f * _speed);
  _buttonController->ShowFlopButton(At(kAnte).amount * 2);
  if (_settingPanel->EnableTrainMode()) _buttonController->ShowHint(deal._isHintFold);
}

// ---- the player's decisions

void KvrSceneController::OnBetButtonClick() {
  SoundManager::PlayButtonTapSound();
  const KavariRound round = _server->GetCurrentRount();
  const Decimal bet = At(kAnte).amount * (round == KavariRound::Flop ? 2 : 1);
  if (!BaseGameServer::CanCover(bet)) return DialogManager::ShowNotEnoughMoney(bet);
  _buttonController->HideAll();
  if (!_server->RequestBet()) return;
  if (round == KavariRound::Flop) _chipController->AddChipFlop(bet);
  if (round == KavariRound::Turn) _chipController->AddChipTurn(bet);
  if (round == KavariRound::River) _chipController->AddChipRiver(bet);
  _currentRaiseMoney += bet;
  _userMoneyPanel->UpdateMoneyValue(User().BankRoll() - bet, false);
}

void KvrSceneController::OnCheckButtonClick() {
  SoundManager::PlayButtonTapSound();
  _buttonController->HideAll();
  _server->RequestCheck();
}

void KvrSceneController::OnFoldButtonClick() {
  SoundManager::PlayButtonTapSound();
  _buttonController->HideAll();
  _trail->Dissmiss();
  _server->RequestFold();
}

// ---- the cards between the hands

void KvrSceneController::ShowUserHand(const CardHand& hand, bool isFinal) {
  _cardController->ShowHighestCardPlayer(hand, true);
  if (_settingPanel->EnableShowHandRank() || isFinal) {
    _userHandRankItem->ShowPokerHandRank(hand, kGame, isFinal, false);
  }
}

Task KvrSceneController::FlopRoundResponse(CardHand flopHand) {
  _userMoneyPanel->UpdateMoneyValue(User().BankRoll(), false);
  _currentBetMoneyPanel->UpdateMoneyValue(GetTotalBet(), false);
  _trail->MoveToTurn();
  co_await _cardController->AnimFlopRound();
  co_await Seconds(0.75f * _speed);
  co_await AnimWinJackpotPoker();
  _buttonController->ShowTurnButton(At(kAnte).amount);
  ShowUserHand(flopHand, false);
}

Task KvrSceneController::AnimTurnRound(CardHand turnHand) {
  _currentBetMoneyPanel->UpdateMoneyValue(GetTotalBet(), false);
  _trail->MoveToRiver();
  _cardController->ShowTurnCard();
  co_await Seconds(_speed);
  _buttonController->ShowRiverButton(At(kAnte).amount);
  ShowUserHand(turnHand, false);
}

Task KvrSceneController::RiverRoundResponse(Decimal riverBetMoney, CardHand userHand, PokerKVRGameResultModel result) {
  if (riverBetMoney > 0) _currentBetMoneyPanel->UpdateMoneyValue(GetTotalBet(), false);
  _cardController->ShowRiverCard();
  co_await Seconds(_speed);
  ShowUserHand(userHand, true);
  co_await AnimGameResult(result);
}

}  // namespace kavari
