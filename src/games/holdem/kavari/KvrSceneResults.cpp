// How a round of Kavari ends: the showdown or the fold, and the side bets after either.
#include "app/panels/MoreGameGuidePanel.h"
#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "games/holdem/kavari/BonusText.h"
#include "games/holdem/kavari/KvrSceneController.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "games/holdem/kavari/PokerKVRSettingPanel.h"
#include "games/holdem/kavari/PokerKVRTrail.h"
#include "services/AdsManager.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/UserMoneyPanel.h"
#include "values/AudioName.h"

namespace kavari {

static constexpr GameType kGame = GameType::KAVARI;

// New players of the collection begin at this table. Those who know no other one are shown the way, once there is one.
static void ShowOtherGames() {
  const UserController& user = UserController::GetInstance();
  const bool hasWay = Utility::IsAllInOneApp() && MoreGameGuidePanel::MoreGamesButton;
  if (hasWay && !user.DidPlayOtherGame() && user.CanShowMoreGameGuide()) Utility::ShowMoreGameGuide();
}

// ---- the showdown

Task KvrSceneController::AnimGameResult(PokerKVRGameResultModel result) {
  const bool isLost = result._compareResult == CardHandCompareResult::Lose;
  _trail->Dissmiss();
  co_await Seconds(0.75f * _speed);
  _cardController->ShowDealerCard();
  co_await Seconds(1.5f * _speed);
  co_await AnimBonusBet(result._bonusBet);

  _cardController->ShowHighestCardDealer(result._dealerHandRank);
  co_await Seconds(0.5f * _speed);
  _dealerHandRankItem->ShowPokerHandRank(result._dealerHandRank, kGame, false, false);
  co_await Seconds(2 * _speed);
  // Hands of one name: time to see what decides.
  if (result._dealerHandRank.HandRank == result._userHandRank.HandRank) co_await Seconds(1.35f * _speed);

  const Decimal returned = ShowResult(result);
  co_await Seconds(2 * _speed);
  _userHandRankItem->Dissmiss();
  _dealerHandRankItem->Dissmiss();
  _currentBetMoneyPanel->Inc(-At(kAnte).amount - _currentRaiseMoney);
  if (!isLost) {
    _chipController->MoveAllChipToUserExceptSideBetChip(result._compareResult == CardHandCompareResult::Win);
    _userMoneyPanel->Inc(returned);
    if (At(kC5).amount > 0 || At(kSixCard).amount > 0) co_await Seconds(2.95f * _speed);
  }
  _gameResultPanel->HideAll();
  co_await AnimSixCardBet();
  co_await AnimC5Bet(false);
  _cardController->MoveAllCardToPot();
  _userMoneyPanel->UpdateMoneyValue(UserController::GetInstance().BankRoll(), false);
  co_await Seconds(1.5f * _speed);

  AdsManager::GetInstancce()->HideBannerAds(AdsManager::AdProvider::AUTO);
  At(kAnte).last = At(kAnte).amount;
  EndRound();
  ShowAds();
  co_await _steps->BeginNext(1);
  ShowOtherGames();
}

Decimal KvrSceneController::ShowResult(const PokerKVRGameResultModel& result) {
  const Decimal ante = At(kAnte).amount;
  Decimal total;
  for (const Decimal& win : result._listWinMoney) total += win;
  SoundManager* sounds = SoundManager::GetInstance();
  if (result._compareResult == CardHandCompareResult::Win) {
    _cardController->ShowHighestCardPlayer(result._userHandRank, true);
    // Every bet that won comes back with its win, and the ante in any case.
    const Decimal returned = total * 2 + (result._listWinMoney[0] > 0 ? 0 : ante);
    _gameResultPanel->ShowWin(kGame, returned, 2.5f);
    _chipController->AddChipWin(result._listWinMoney);
    sounds->PlaySoundEffect(AudioName::WIN);
    return returned;
  }
  if (result._compareResult == CardHandCompareResult::Lose) {
    sounds->PlaySoundEffect(AudioName::LOSE);
    _gameResultPanel->ShowLose(kGame, total, "");
    _chipController->MoveAllChipToDealerExceptSideBetChip();
    return 0;
  }
  sounds->PlaySoundEffect(AudioName::DRAW);
  _gameResultPanel->ShowDraw(kGame);
  return ante + _currentRaiseMoney;
}

void KvrSceneController::EndRound() {
  _steps->Reset();
  _currentRaiseMoney = 0;
  _chipController->ResetBet();
  BaseGameScene::EndRound();
}

// ---- the fold

Task KvrSceneController::AnimFoldAndRestart(KavariBonusResult bonusBet) {
  auto& statistics = StatController::PokerKVR();
  statistics.ReportFold(0);
  statistics.ReportLose(1);
  statistics.ReportRound(1);

  if (At(kBonus).amount > 0 || At(kSixCard).amount > 0 || _settingPanel->EnableShowCardAfterFold()) {
    co_await _cardController->ShowCardOnFold();
    co_await Seconds(1.75f * _speed);
    co_await AnimBonusBet(bonusBet);
    co_await AnimSixCardBet();
    co_await AnimC5Bet(false);
  } else {
    co_await AnimC5Bet(true);
  }
  _userHandRankItem->Dissmiss();
  _chipController->MoveAllChipToDealer();
  EndRound();
  _userMoneyPanel->UpdateMoneyValue(UserController::GetInstance().BankRoll(), false);
  co_await _cardController->AnimMoveAllCardToPot();
  _steps->Begin();
  ShowOtherGames();
}

// ---- the side bets

Task KvrSceneController::AnimBonusBet(KavariBonusResult result) {
  if (At(kBonus).amount < 1) co_return;
  if (result.WinMoney > 0) _payoutPanel->ShowHightLightBonusBet(result.WinType);
  SideBetShow show;
  show.bet = At(kBonus).amount;
  show.win = result.WinMoney;
  show.winText = BonusText(result.WinType, _server->GetListUserCard());
  show.loseText = "No Bonus Win";
  show.addChips = [=, this] { return _chipController->AddChipWinBonus(result.WinMoney, result.Payout); };
  show.moveChips = [this](bool isUser) { return _chipController->MoveBonusChipTo(isUser); };
  co_await AnimSideBet(show);
  _payoutPanel->ResetHightLight();
}

Task KvrSceneController::AnimSideBetHand(CardHand hand) {
  co_await Seconds(0.75f * _speed);
  _userHandRankItem->ShowPokerHandRank(hand, kGame, true, false);
  co_await Seconds(1.25f * _speed);
}

Task KvrSceneController::AnimSixCardBet() {
  const Decimal bet = At(kSixCard).amount;
  if (bet < 1) co_return;
  const SixCardBonusResult result = _server->RequestSixCardResult();
  _cardController->ShowHighestSixCardPlayer(result.Hand, result.WinMoney > 0);
  co_await AnimSideBetHand(result.Hand);
  _payoutPanel->HightLightSixCard(result.Hand, result.Payout > 0);
  SideBetShow show;
  show.bet = bet;
  show.win = result.Credit();
  show.winText = "Six Card Win";
  show.loseText = "No Six Card Win";
  show.addChips = [=, this] { return _chipController->AddChipWinSixCard(result.WinMoney, bet); };
  show.moveChips = [this](bool isUser) { return _chipController->MoveChipSixCardBonusTo(isUser, isUser); };
  co_await AnimSideBet(show);
  _userHandRankItem->Dissmiss();
  _payoutPanel->ResetHightLight();
}

static constexpr SideBetCue kC5Won[] = {{SideBetCue::Text, 1.5f},     {SideBetCue::HideText},
                                        {SideBetCue::WinChips, 0.5f}, {SideBetCue::WinPanel, 2.25f},
                                        {SideBetCue::Home},           {SideBetCue::HideWinPanel, 1.5f},
                                        {SideBetCue::Money}};

Task KvrSceneController::AnimC5Bet(bool isShowBoard) {
  co_await Seconds(0.125f * _speed);
  const SideBetResult result = _server->RequestC5Result();
  if (At(kC5).amount < 1) co_return;
  _misController->Reset();
  if (isShowBoard) {
    co_await _cardController->ShowCommunityCard();
    co_await Seconds(1.5f * _speed);
  }
  _cardController->ShowHighestCardPlayer(result.Hand, result.WinMoney > 0);
  co_await AnimSideBetHand(result.Hand);
  _payoutPanel->ShowHightLightC5Bet(result.Hand, result.WinMoney > 0);
  SideBetShow show;
  show.bet = At(kC5).amount;
  show.win = result.WinMoney;
  show.winText = "C5 Win";
  show.loseText = "No C5 Win";
  show.addChips = [=, this] { return _chipController->AddChipWinC5(result.WinMoney, result.Payout); };
  show.moveChips = [this](bool isUser) { return _chipController->MoveC5ChipTo(isUser); };
  show.won = kC5Won;
  co_await AnimSideBet(show);
  _userHandRankItem->Dissmiss();
  _payoutPanel->ResetHightLight();
}

}  // namespace kavari
