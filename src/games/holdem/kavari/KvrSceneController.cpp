#include "games/holdem/kavari/KvrSceneController.h"

#include "app/panels/MoreGameGuidePanel.h"
#include "app/player/UserController.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "games/holdem/kavari/PokerKVRSettingPanel.h"
#include "services/AdsManager.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/scene/BettingSteps.h"

namespace kavari {

static constexpr GameType kGame = GameType::KAVARI;

// New players of the collection begin at this table. Those who know no other one are shown the way, once there is one.
static void ShowOtherGames() {
  const UserController& user = UserController::GetInstance();
  const bool hasWay = Utility::IsAllInOneApp() && MoreGameGuidePanel::MoreGamesButton && RunningTable::IsFree();
  if (hasWay && !user.DidPlayOtherGame() && user.CanShowMoreGameGuide()) Utility::ShowMoreGameGuide();
}

void KvrSceneController::Start() {
  BaseGameScene::Start();
  if (Utility::IsAllInOneApp()) AdsManager::SetAdsId(GameType::ALL_IN_ONE);
}

// ---- the deal

bool KvrSceneController::StartRound() {
  return _server->RequestStartGame(
      {.ante = Ante(), .bonus = Amount(kBonus), .sixCard = Amount(kSixCard), .c5 = Amount(kC5)});
}

Task KvrSceneController::StartGameResponse(HoldemDeal deal) {
  BeginRound();
  ShowPays();
  co_await _cardController->Deal(deal.user, deal.dealer, deal.board);
  AskForBet(_flop);
  ShowHint();
}

void KvrSceneController::ShowPays() const {
  for (const Bet bet : {kBonus, kSixCard, kC5}) {
    if (Amount(bet) > 0) return (*_steps)[bet].showPays();
  }
}

// ---- the player's decisions

void KvrSceneController::ShowHint() {
  if (_server->GetCurrentRount() != KavariRound::Flop) return;
  const bool isOn = _settingPanel->EnableTrainMode() && !Utility::IsAllInOneApp();
  const bool isFold = KavariRules::WillFoldThisHand(_server->Deal().user);
  _buttons->ShowHint({!isOn ? nullptr : isFold ? _fold : _playButtons[0]});
}

void KvrSceneController::OnCheckButtonClick() {
  Decide();
  _server->RequestCheck();
}

void KvrSceneController::AskForBet(ChipSpot* spot) {
  const bool isFirst = spot == _flop;
  _play = spot;
  AskForPlay(1, isFirst ? nullptr : _check, isFirst);
}

Task KvrSceneController::OpenBoard(size_t cards, CardHand hand) {
  co_await _cardController->board.Flip(0.2f, cards);
  co_await Seconds(0.3f * _speed);
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, kGame);
  if (NamesHands() || cards == 5) _userHandRankItem->ShowPokerHandRank(hand, kGame, true, false);
  _cardController->LightUserHand(DealerCards::Making(hand));
}

Task KvrSceneController::FlopRoundResponse(CardHand hand) {
  co_await OpenBoard(3, hand);
  co_await AnimWinJackpotPoker();
  AskForBet(_turn);
}

Task KvrSceneController::AnimTurnRound(CardHand hand) {
  co_await OpenBoard(4, hand);
  AskForBet(_river);
}

// ---- the end

Task KvrSceneController::RiverRoundResponse(KavariResult result) {
  co_await OpenBoard(5, result.userHand);
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.4f * _speed);
  co_await AnimBonusBet(result.bonus);

  _dealerHandRankItem->ShowPokerHandRank(result.dealerHand, kGame, false, false);
  co_await _cardController->ShowDealerHand(result.dealerHand);
  co_await Seconds(0.8f * _speed);
  co_await ShowWhatDecides(result.userHand, result.dealerHand);

  RoundResult told{.outcome = result.outcome};
  told.Add(SpotOf(kAnte), result.ante);
  told.Add(_flop, result.flop);
  told.Add(_turn, result.turn);
  told.Add(_river, result.river);
  co_await AnimResult(told);
  co_await AnimHandBets(result);
  co_await AnimRestart();
  ShowOtherGames();
}

Task KvrSceneController::AnimFoldAndRestart(KavariResult result) {
  BookFold();
  co_await GiveUp();
  const bool isAllShown = Amount(kBonus) > 0 || Amount(kSixCard) > 0 || _settings->EnableShowCardAfterFold();
  if (isAllShown || Amount(kC5) > 0) {
    co_await _cardController->board.Flip();
    if (isAllShown) co_await _cardController->dealer.Flip();
    co_await Seconds(0.8f * _speed);
  }
  co_await AnimBonusBet(result.bonus);
  co_await AnimHandBets(result);
  co_await AnimRestart(Ending::Waiting);
  ShowOtherGames();
}

// ---- the side bets

Task KvrSceneController::AnimBonusBet(HoleCardResult result) {
  BetShow bonus{.spot = SpotOf(kBonus),
                .row = _payoutPanel->GetItem(result.WinType),
                .hand = HoleCardBonus::Text(result.WinType, _server->Deal().user)};
  co_await AnimOwnCardsBet(result.Credit(), bonus, KavariRules::RiverHand(_server->Deal()));
}

Task KvrSceneController::AnimHandBets(KavariResult result) {
  const CardRow &own = _cardController->user, &board = _cardController->board;
  BetShow sixCard{.spot = SpotOf(kSixCard), .row = _payoutPanel->GetItemSixCard(result.sixCard.Hand.HandRank)};
  co_await AnimHandBet(result.sixCard, DealerCards::Join(own, board, 4), sixCard);
  BetShow c5{.spot = SpotOf(kC5), .row = _payoutPanel->GetItemC5(result.c5.Hand.HandRank)};
  co_await AnimHandBet(result.c5, DealerCards::Join(own, board), c5);
}

}  // namespace kavari
