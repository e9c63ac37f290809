#include "games/holdem/kavari/KvrSceneController.h"

#include "app/panels/MoreGameGuidePanel.h"
#include "app/player/UserController.h"
#include "app/show/MoreGameEffect.h"
#include "cards/HandText.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "games/holdem/kavari/PokerKVRSettingPanel.h"
#include "games/holdem/shared/HoldemCardView.h"
#include "services/AdsManager.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BettingSteps.h"

namespace kavari {

static constexpr GameType kGame = GameType::KAVARI;

// New players of the collection begin at this table. Those who know no other one are shown the way, once there is one.
static void ShowOtherGames() {
  const UserController& user = UserController::GetInstance();
  const bool hasWay = Utility::IsAllInOneApp() && MoreGameGuidePanel::MoreGamesButton && RunningTable::IsFree();
  if (hasWay && !user.DidPlayOtherGame() && user.CanShowMoreGameGuide()) Utility::ShowMoreGameGuide();
}

ChipSpot* KvrSceneController::SpotOf(Bet bet) const {
  return (*_steps)[bet].spots[0];
}

Decimal KvrSceneController::Ante() const {
  return (*_steps)[kAnte].amount;
}

// ---- the deal

void KvrSceneController::Start() {
  BaseGameScene::Start();
  if (Utility::IsAllInOneApp()) AdsManager::SetAdsId(GameType::ALL_IN_ONE);
}

void KvrSceneController::TakeBets() {
  _server->InitStartGame();
}

void KvrSceneController::InitStartGame() {
  _steps->Begin();
}

bool KvrSceneController::StartRound() {
  const auto bet = [this](Bet spot) { return (*_steps)[spot].amount; };
  return _server->RequestStartGame(bet(kAnte), bet(kBonus), bet(kC5), bet(kSixCard));
}

Task KvrSceneController::StartGameResponse(PokerKVRStartGameModel deal) {
  BeginRound();
  const std::vector<int> user = {deal._userCard0, deal._userCard1};
  const std::vector<int> dealer = {deal._dealeerCard0, deal._dealerCard1};
  co_await _cardController->Deal(user, dealer, deal._listCommunityCard);
  _trail->MoveTo(_flop->view);
  _buttons->Show({ButtonSets::Priced(_bet, Ante() * 2), _fold});
  if (_settingPanel->EnableTrainMode() && !Utility::IsAllInOneApp()) {
    _buttons->ShowHint({deal._isHintFold ? _fold : _bet});
  }
}

// ---- the player's decisions

void KvrSceneController::OnBetButtonClick() {
  const KavariRound round = _server->GetCurrentRount();
  const int antes = round == KavariRound::Flop ? 2 : 1;
  if (!CanBet(Ante() * antes)) return;
  _buttons->HideAll();
  if (!_server->RequestBet()) return;
  LayBet(round == KavariRound::Flop ? _flop : round == KavariRound::Turn ? _turn : _river, Ante() * antes, antes);
}

void KvrSceneController::OnCheckButtonClick() {
  Decide();
  _server->RequestCheck();
}

void KvrSceneController::OnFoldButtonClick() {
  Decide();
  _server->RequestFold();
}

// ---- the cards between the hands

void KvrSceneController::ShowUserHand(const CardHand& hand, bool isFinal) {
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, kGame);
  _cardController->LightHand(hand, true);
  if (_settingPanel->EnableShowHandRank() || isFinal) {
    _userHandRankItem->ShowPokerHandRank(hand, kGame, isFinal, false);
  }
}

void KvrSceneController::AskForBet(ChipSpot* spot) {
  _trail->MoveTo(spot->view);
  _buttons->Show({ButtonSets::Priced(_bet, Ante()), _check}, {_fold});
}

Task KvrSceneController::FlopRoundResponse(CardHand flopHand) {
  _trail->Dissmiss();
  co_await _cardController->OpenBoard(0, 3);
  co_await Seconds(0.5f * _speed);
  co_await AnimWinJackpotPoker();
  ShowUserHand(flopHand, false);
  AskForBet(_turn);
}

Task KvrSceneController::AnimTurnRound(CardHand turnHand) {
  _trail->Dissmiss();
  co_await _cardController->OpenBoard(3, 1);
  co_await Seconds(0.5f * _speed);
  ShowUserHand(turnHand, false);
  AskForBet(_river);
}

Task KvrSceneController::RiverRoundResponse(Decimal, CardHand userHand, PokerKVRGameResultModel result) {
  _trail->Dissmiss();
  co_await _cardController->OpenBoard(4, 1);
  co_await Seconds(0.5f * _speed);
  ShowUserHand(userHand, true);
  co_await AnimGameResult(result);
}

// ---- the showdown

Task KvrSceneController::AnimGameResult(PokerKVRGameResultModel result) {
  co_await Seconds(0.3f * _speed);
  co_await _cardController->OpenDealer();
  co_await Seconds(0.4f * _speed);
  co_await AnimBonusBet(result._bonusBet);

  _cardController->LightHand(result._dealerHandRank, false);
  co_await Seconds(0.2f * _speed);
  _dealerHandRankItem->ShowPokerHandRank(result._dealerHandRank, kGame, false, false);
  co_await Seconds(0.8f * _speed);
  // Hands of one name: time to see what decides.
  if (result._dealerHandRank.HandRank == result._userHandRank.HandRank) co_await Seconds(_speed);

  const bool isWon = result._compareResult == CardHandCompareResult::Win;
  if (isWon) _cardController->LightHand(result._userHandRank, true);
  RoundResult told{.outcome = result._compareResult};
  ChipSpot* const spots[] = {SpotOf(kAnte), _flop, _turn, _river};
  for (size_t i = 0; i < std::size(spots); ++i) {
    if (spots[i]->total <= 0) continue;
    // Every bet that won comes back with its win, and the ante in any case.
    const Decimal win = isWon ? result._listWinMoney[i] : 0;
    const bool isLost = result._compareResult == CardHandCompareResult::Lose;
    told.bets.push_back({.spot = spots[i], .win = win, .back = isLost ? 0 : spots[i]->total + win});
  }
  co_await AnimResult(told);
  co_await AnimSixCardBet();
  co_await AnimC5Bet(false);
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
  ShowOtherGames();
}

// ---- the fold

Task KvrSceneController::AnimFoldAndRestart(KavariBonusResult bonusBet) {
  BookFold();
  const bool isBoardShown = SpotOf(kBonus)->total > 0 || SpotOf(kSixCard)->total > 0;
  _baseChipController->LoseMainBets();
  if (isBoardShown || _settingPanel->EnableShowCardAfterFold()) {
    co_await _cardController->OpenBoard(0, 5);
    co_await _cardController->OpenDealer();
    co_await Seconds(1.0f * _speed);
    co_await AnimBonusBet(bonusBet);
    co_await AnimSixCardBet();
    co_await AnimC5Bet(false);
  } else {
    co_await AnimC5Bet(true);
  }
  _userHandRankItem->Dissmiss();
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound(true);
  ShowOtherGames();
}

// ---- the side bets

Task KvrSceneController::AnimBonusBet(KavariBonusResult result) {
  if (SpotOf(kBonus)->total <= 0) co_return;
  if (result.WinMoney > 0) _payoutPanel->ShowHightLightBonusBet(result.WinType);
  SideBetShow show{.spot = SpotOf(kBonus),
                   .back = result.Credit(),
                   .hand = HoleCardBonus::Text(result.WinType, _server->GetListUserCard()),
                   .winText = "Bonus win",
                   .loseText = "No Bonus Win"};
  co_await AnimSideBet(show);
  _payoutPanel->ResetHightLight();
}

Task KvrSceneController::AnimSideBetHand(CardHand hand) {
  co_await Seconds(0.2f * _speed);
  _userHandRankItem->ShowPokerHandRank(hand, kGame, true, false);
  co_await Seconds(0.3f * _speed);
}

Task KvrSceneController::AnimSixCardBet() {
  if (SpotOf(kSixCard)->total <= 0) co_return;
  const SixCardBonusResult result = _server->RequestSixCardResult();
  _cardController->LightHand(result.Hand, result.WinMoney > 0);
  co_await AnimSideBetHand(result.Hand);
  _payoutPanel->HightLightSixCard(result.Hand, result.Payout > 0);
  SideBetShow show{.spot = SpotOf(kSixCard),
                   .back = result.Credit(),
                   .hand = Utility::GetRankStringFromInt(result.Hand.HandRank, true),
                   .winText = "Six Card Win",
                   .loseText = "No Six Card Win"};
  co_await AnimSideBet(show);
  _userHandRankItem->Dissmiss();
  _payoutPanel->ResetHightLight();
}

Task KvrSceneController::AnimC5Bet(bool isShowBoard) {
  const SideBetResult result = _server->RequestC5Result();
  if (SpotOf(kC5)->total <= 0) co_return;
  if (isShowBoard) {
    co_await _cardController->OpenBoard(0, 5);
    co_await Seconds(1.0f * _speed);
  }
  UserController::GetInstance().LogHighestHand(result.Hand._listCard, result.Hand.HandRank, kGame);
  _cardController->LightHand(result.Hand, result.WinMoney > 0);
  co_await AnimSideBetHand(result.Hand);
  _payoutPanel->ShowHightLightC5Bet(result.Hand, result.WinMoney > 0);
  SideBetShow show{.spot = SpotOf(kC5),
                   .back = result.Credit(),
                   .hand = Utility::GetRankStringFromInt(result.Hand.HandRank, true),
                   .winText = "C5 Win",
                   .loseText = "No C5 Win"};
  co_await AnimSideBet(show);
  _userHandRankItem->Dissmiss();
  _payoutPanel->ResetHightLight();
}

}  // namespace kavari
