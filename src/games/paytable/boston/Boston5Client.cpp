#include "games/paytable/boston/Boston5Client.h"

#include "cards/HandText.h"
#include "games/paytable/boston/Boston5PayoutTable.h"
#include "services/AdsManager.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"

namespace paytable {

static constexpr GameType kGame = GameType::BOSTON_5;
static constexpr int kSeen = 3, kAll = 5;  // cards for the antes, and with the raise

// ---- the deal

bool Boston5Client::StartRound() {
  return _server->RequestStartGame(Amount(kAnte), Amount(kThreeCard) > 0);
}

Task Boston5Client::HandleStartGame(Boston5Deal deal, SideBetResult threeCard) {
  BeginRound(threeCard.Credit());
  _payoutTable->ScrollToTop();
  _dealerCards->Run(_dealerCards->Deal(deal.dealerCards, std::vector<int>()));
  co_await _cardController->Deal(deal.userCards, RowCards::Between(0, kSeen));
  co_await Seconds(0.3f * _speed);
  co_await AnimThreeCardBonus(threeCard);
  // One frame around both raises.
  const Vec2 first = _raises[0]->At().at, second = _raises[1]->At().at;
  for (ChipSpot* raise : _raises) raise->view->SetLit(true);
  _trail->ChangeAB(60, 60);
  _trail->MoveToPos((first + second) * 0.5f, (second.x - first.x) / 2);
  _cardController->Frame(RowCards::Between(kSeen, kAll));
  _buttons->Show({ButtonSets::Priced(_raiseButton, Amount(kAnte) * Boston5Rules::kRaises), _foldButton});
}

Task Boston5Client::AnimThreeCardBonus(SideBetResult result) {
  if (Amount(kThreeCard) <= 0) co_return;
  _payoutTable->ShowThreeCard(result.Hand.HandRank);
  co_await AnimHandBet(SpotOf(kThreeCard), result, true);
  _payoutTable->ResetHightLight();
}

// ---- the player's decisions

void Boston5Client::OnClickRaise() {
  if (CanBet(Amount(kAnte) * Boston5Rules::kRaises)) _server->RequestBet();
}

void Boston5Client::OnClickFold() {
  _server->RequestFold();
}

// ---- the showdown

Task Boston5Client::HandleBet(Boston5Result result) {
  Decide();
  for (ChipSpot* raise : _raises) {
    raise->view->SetLit(false);
    LayBet(raise, Amount(kAnte));
  }
  co_await Seconds(0.3f * _speed);
  co_await _cardController->TurnRest();
  co_await Seconds(0.3f * _speed);
  co_await _cardController->LightHand(result.userHand, true);
  _userHandRankItem->ShowPokerHandRank(result.userHand, kGame, true, false);
  co_await Seconds(0.6f * _speed);
  co_await AnimAnteBonus(result);

  co_await _dealerCards->TurnRest();
  co_await Seconds(0.3f * _speed);
  co_await _dealerCards->LightHand(result.dealerHand, false, false);
  _dealerHandRankItem->ShowPokerHandRank(result.dealerHand, kGame, false, false);
  co_await Seconds(0.9f * _speed);

  RoundResult told{.outcome = result.result};
  std::vector<ChipSpot*> spots = (*_steps)[kAnte].spots;
  spots.insert(spots.end(), _raises.begin(), _raises.end());
  for (ChipSpot* spot : spots) {
    // One of the antes only comes back.
    const bool isWon = result.result == CardHandCompareResult::Win && spot != spots[0];
    const bool isLost = result.result == CardHandCompareResult::Lose;
    told.bets.push_back({spot, isWon ? spot->total : 0, isLost ? 0 : spot->total * (1 + isWon)});
  }
  told.won = Amount(kAnte) * Boston5Rules::kWins;
  co_await AnimResult(told);
  co_await GatherCards();
  co_await FinishRound(Ending::Quiet);
  AdsManager::GetInstancce()->CheckAndShowInterstitialAds(false);
}

Task Boston5Client::AnimAnteBonus(Boston5Result result) {
  if (result.anteBonus <= 0) co_return;
  _payoutTable->ShowAnteBonus(result.userHand.HandRank);
  _misController->ShowTextWin(Utility::GetRankStringFromInt(result.userHand.HandRank, true), "Ante bonus",
                              result.anteBonus);
  const ChipList chips = _baseChipController->AddChipWin(result.anteBonus, SpotOf(kAnte)->At());
  co_await Seconds(1.3f * _speed);
  _baseChipController->MoveListChipToUser(chips, true);
  _userMoneyPanel->Inc(result.anteBonus);
  _misController->Hide();
  _payoutTable->ResetHightLight();
}

Task Boston5Client::HandleFold() {
  Decide();
  for (ChipSpot* raise : _raises) raise->view->SetLit(false);
  _cardController->Frame({});
  LoseMainBets();
  co_await Seconds(0.3f * _speed);
  co_await GatherCards();
  co_await FinishRound(Ending::Quiet);
}

Task Boston5Client::GatherCards() {
  _dealerCards->MoveAllCardToPot();
  co_await _cardController->AnimMoveAllCardToPot();
}

}  // namespace paytable
