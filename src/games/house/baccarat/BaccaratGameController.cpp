#include "games/house/baccarat/BaccaratGameController.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "games/house/baccarat/CardSqueeze.h"
#include "stats/records/StatController.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/ButtonSets.h"
#include "table/settings/CustomSlider.h"
#include "values/AudioName.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace baccarat {

static constexpr int kLeastMoney = 6, kShareOfBankroll = 12;

BaseCardController::Places BaccaratCardController::Hole() {
  Places places;
  places.holePos = {540, -218, 0.6f, 12};
  return places;
}

// ---- between rounds

void BaccaratGameController::TakeBets() {
  _drawOption = GetStoredDrawOption();
  OpenWager();
  if (!BaseGameServer::CanCover(kLeastMoney)) DialogManager::ShowNotEnoughMoney(kLeastMoney);
}

int BaccaratGameController::GetStoredDrawOption() {
  return MyPlayerDataSaver::GetInt(PlayerPrefKey::BaccaratDrawOption, kThirdCards, kEveryCard, kNoCard);
}

void BaccaratGameController::OnClickChangeDrawOption(int drawOption) {
  _drawOption = drawOption;
  MyPlayerDataSaver::SetInt(PlayerPrefKey::BaccaratDrawOption, _drawOption);
}

static Decimal MostWager() {
  return std::max(Decimal(1), (UserController::GetInstance().BankRoll() / kShareOfBankroll).Truncate());
}

// The wager keeps the share of its range that the player has chosen, but begins in the middle at least.
void BaccaratGameController::OpenWager() {
  const Decimal most = MostWager();
  _betweenRounds->SetActive(true);
  _wager->InitThenShow(1, most, std::max((most + 1) / 2, (_wagerShare * most).Round()));
  _buttons->Show({_dealButton});
}

void BaccaratGameController::OnWagerChange() {
  _wagerShare = _wager->GetCurrentValue() / MostWager();
}

void BaccaratGameController::OnUserMoneyChange() {
  BaseGameScene::OnUserMoneyChange();
  if (_betweenRounds->ActiveSelf()) OpenWager();
}

Decimal BaccaratGameController::Cost() const {
  return _wager->GetCurrentValue() * (_tieBet->IsOn() ? 2 : 1);
}

void BaccaratGameController::Update() {
  BaseGameScene::Update();
  if (_betweenRounds->ActiveSelf()) ButtonSets::Priced(_dealButton, Cost());
}

void BaccaratGameController::OnClickDeal() {
  const Decimal wager = _wager->GetCurrentValue();
  if (!CanBet(Cost())) return;
  _staked = Cost();
  _server->RequestStartGame(wager, _tieBet->IsOn());
}

// ---- the deal

void BaccaratGameController::OnClickDraw() {
  ++_drawCommandCount;
}

// Its plate lies there as long as there's something to read on it.
void BaccaratGameController::ShowPoint(Label* label, const std::string& point) {
  label->SetText(point);
  label->SetColor(kCream);
  label->Owner()->Parent()->SetActive(!point.empty());
  if (point.empty()) return;
  label->Owner()->SetScale(1.25f);
  Tween::Scale(label->Owner(), 1, 0.25f, Ease::OutBack);
}

Task BaccaratGameController::AnimDealCard(CardRow* row, int cardID, Label* label, int point) {
  const bool isDrawn = _drawCommandCount <= 0;
  if (isDrawn) {
    _buttons->Show({_drawButton});
    co_await Until([this] { return _drawCommandCount > 0; });
  }
  _buttons->HideAll();
  --_drawCommandCount;
  co_await row->Add(cardID, !isDrawn);
  if (isDrawn) {
    co_await _squeeze->Turn(row->cards.back());
  } else {
    co_await Seconds(0.45f * _speed);
  }
  ShowPoint(label, std::to_string(point));
  co_await Seconds(0.35f * _speed);
}

Task BaccaratGameController::AnimStartGame(Decimal betMoney, BaccaratHands hands) {
  BeginRound();
  _betweenRounds->SetActive(false);
  const bool isTieBet = _staked > betMoney;
  _ante->Bet(betMoney);
  if (isTieBet) _tie->Bet(betMoney);
  co_await Seconds(0.5f * _speed);

  static constexpr int kCardsAtOnce[] = {1, 4, 6};
  _drawCommandCount = kCardsAtOnce[_drawOption];
  const auto pointOf = [](const std::vector<int>& hand, size_t cards) {
    return BaccaratRules::GetPointOfHand({hand.begin(), hand.begin() + static_cast<ptrdiff_t>(cards)});
  };
  for (size_t i = 0; i < 3; ++i) {
    if (i < hands.user.size())
      co_await AnimDealCard(&_cardController->player, hands.user[i], _userPoint, pointOf(hands.user, i + 1));
    if (i < hands.banker.size())
      co_await AnimDealCard(&_cardController->banker, hands.banker[i], _bankerPoint, pointOf(hands.banker, i + 1));
  }
  _buttons->HideAll();
  co_await Seconds(_speed);
  _server->RequestEndgame();
}

// ---- the result

// A tie sounds like a win with a bet on it or without. The bet brings nine stacks of its size, in a line from side to
// side.
Task BaccaratGameController::AnimTie(BaccaratResult result) {
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::WIN);
  _gameResultPanel->ShowBaccaratTie(GameType::BACCARAT, result.win, result.isTieWin);
  const Decimal bet = _ante->total;
  _ante->Settle(bet);
  if (result.isTieWin) {
    StatController::Record().ReportBiggestWin(result.win);
    _tie->Settle(result.credit - bet);
    _tie->AddWin(bet);
    co_await _tie->AddWins(bet, static_cast<int>(_listTiePos.size()), _listTiePos);
  }
  co_await Seconds((result.isTieWin ? 1.5f : 1.2f) * _speed);
  _currentBetMoneyPanel->Inc(-_staked);
  _baseChipController->MoveAllChipToUser(result.isTieWin);
  _userMoneyPanel->Inc(result.credit);
  if (result.isTieWin) co_await Seconds(_speed);
  _gameResultPanel->HideAll();
}

Task BaccaratGameController::AnimEndGame(BaccaratResult result) {
  if (result.isTie || result.win > 0) _userPoint->SetColor(kGold);
  if (result.isTie || result.win <= 0) _bankerPoint->SetColor(kGold);
  if (result.isTie) {
    co_await AnimTie(result);
  } else {
    if (_tie->total > 0) {  // no tie, no matter who won
      _tie->Settle(0);
      co_await _tie->MoveTo(false, false);
      _currentBetMoneyPanel->Inc(-_tie->total);
      co_await Seconds(0.5f * _speed);
    }
    const bool isWon = result.win > 0;
    RoundResult told{.outcome = isWon ? CardHandCompareResult::Win : CardHandCompareResult::Lose};
    told.bets.push_back({_ante, isWon ? result.win : 0, result.credit});
    if (isWon) told.won = result.win;
    co_await AnimResult(told);
  }
  co_await _cardController->AnimMoveAllCardToPot();
  ShowPoint(_userPoint, "");
  ShowPoint(_bankerPoint, "");
  co_await FinishRound();
  OpenWager();
}

}  // namespace baccarat
