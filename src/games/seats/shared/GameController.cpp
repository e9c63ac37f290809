#include "games/seats/shared/GameController.h"

#include <map>

#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "cards/CardHandRank.h"
#include "cards/HandText.h"
#include "services/AnalManager.h"
#include "stats/records/StatController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"
#include "table/settings/SpeedPanelController.h"
#include "values/AudioName.h"
#include "values/MoneyText.h"

namespace seats {

using enum Stud5Action;

// Seconds, at normal speed.
static constexpr float kFade = 0.25f, kCardMove = 0.29f, kCardTurn = 0.29f, kBetweenCards = 0.1f, kToPot = 0.36f;
static constexpr float kEmoticon = 2;

static BaseStatReporterPoker& Stats() {
  return dynamic_cast<BaseStatReporterPoker&>(Utility::GetStatReporterFromGameType(Utility::GetCurrentGameType()));
}

// ---- between hands

void GameController::Start() {
  BaseGameScene::Start();
  _actions->Dismiss();
  _actions->DismissRestartButton();
  _mask->SetActive(false);
  for (const auto& table : {_smallTable, _largeTable, {_opposite}}) {
    for (Seat* seat : table) seat->Hide();
  }
  _setup->onStart = [this] { OnStartGameClick(); };
  _setup->getMoney = [this] { return UserController::GetInstance().BankRoll() + Table().HumansStake(); };
  _setup->getPrice = [this](int stake) { return SeatsTable::LeastMoney(Table().Rules(), {.stake = stake}); };
}

void GameController::TakeBets() {
  _setup->Show();
}

// Half as fast again below the middle, a quarter faster above it.
float GameController::GetGameSpeed() {
  const int faster = _speedPanel ? _speedPanel->GetCurrentSpeed() - 2 : 0;
  return 1 - static_cast<float>(faster) * (faster < 0 ? 0.5f : 0.25f);
}

void GameController::OnStartGameClick() {
  if (IsGamePlaying()) return;
  const SeatsSetup setup = ReadSetup();
  if (!_server->RequestStartGame(setup)) {
    // A set-up that opens anew looks for a stake that fits.
    return _setup->IsShown() ? _setup->OfferMoney() : _setup->Show();
  }
  _setup->Dismiss();
  _server->SetTurnDuration(TurnDuration());
  _seats = SeatsFor(setup.playerCount);
  _cards->SetSeats(_seats);
  _pot->StandAside(setup.playerCount % 2 == 0);
  _isCounted = _isRoyalFlushCounted = false;
  BeginRound(0, NoteOfHand());
  Stats().ReportRound(1);
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::START_GAME, 0.6f);
  _hand = Run(PlayHand());
}

std::vector<Seat*> GameController::SeatsFor(int players) const {
  const std::vector<Seat*>&small = _smallTable, &large = _largeTable;
  switch (players) {
    case 2:
      return {small[0], _opposite};
    case 3:
      return {small[0], small[2], small[3]};
    case 4:
      return {small[0], small[1], _opposite, small[4]};
    case 5:
      return small;
    case 6:
      return {large[0], large[1], large[2], _opposite, large[5], large[6]};
    default:
      return large;
  }
}

void GameController::OnRequestGetMoneyAfterWatchAds() {
  BaseGameScene::OnRequestGetMoneyAfterWatchAds();
  if (!IsGamePlaying()) _setup->Show();
}

void GameController::OnClickRestartNow() {
  if (!IsGamePlaying()) return;
  _hand.Stop();
  _server->RequestStopGame();
  if (!std::exchange(_isCounted, true)) Stats().ReportLose(1);
  _actions->Dismiss();
  _hand = Run(ClearTable());
}

// ---- a hand

Task GameController::PlayHand() {
  using Next = SeatsTable::Next;
  co_await AnimStartGame();
  Next next = Next::Street;
  bool isOpen = false;
  while (next == Next::Street || next == Next::RunOut) {
    if (next == Next::Street) co_await PlayStreet();
    next = _server->RequestNextRound();
    if (next != Next::Street && next != Next::RunOut) break;
    if (next == Next::RunOut && !std::exchange(isOpen, true)) co_await LayOpen();
    co_await AnimDealCards();
    ShowOwnHand();
    if (isOpen) co_await Wait(0.6f);  // for the thrill
  }
  if (next == Next::Showdown) co_await AnimShowdown();
  co_await AnimEndGame(next == Next::AllFold);
  if (_settingPanel->PauseBetweenHands()) {
    _actions->ShowReStartGameButton();
    co_return;
  }
  co_await ClearTable();
}

Task GameController::PlayStreet() {
  for (int seat; (seat = _server->HandleNextTurn()) >= 0;) {
    ShowTurn(seat);
    _server->SetSpeed(_speed);
    co_await _server->WaitForAction();
    co_await AnimActionResponse(_server->LastAction());
  }
  co_await AnimConcludeRound();
}

Task GameController::AnimStartGame() {
  for (const Stud5Player& player : Table().Players()) {
    GetSeat(player.id)->SetData(player);
    GetSeat(player.id)->UpdateStackLeft(player.moneyLeft + Table().BetOf(player.id));
  }
  co_await Wait(0.5f);
  GetSeat(Table().DealerSeat())->ShowDealer(true);
  co_await DealToAll(Table().Rules().traits.handCards, GetSeat(Table().DealerSeat())->MoneyPlace());
  std::vector<std::pair<int, Stud5Action>> blinds{{Table().SmallBlindSeat(), SMALL_BLIND},
                                                  {Table().BigBlindSeat(), BIG_BLIND}};
  co_await ShowBets(blinds);
  UpdatePot();
}

Task GameController::DealToAll(int cards, Vec2 from) {
  for (int i = 0; i < cards; ++i) {
    for (const Stud5Player& player : Table().Players()) {
      _cards->DealCardToSeat(player.id, player.cards[static_cast<size_t>(i)], cards, from, player.id == 0);
      co_await Wait(kBetweenCards);
    }
  }
  co_await Wait(kCardMove);
}

Task GameController::ShowBets(std::vector<std::pair<int, Stud5Action>> bets) {
  for (const auto& [seat, action] : bets) {
    GetSeat(seat)->ShowAction(action, Table().BetOf(seat));
    GetSeat(seat)->UpdateStackLeft(Table().GetPlayer(seat).moneyLeft);
    co_await Wait(2 * kFade);
  }
}

void GameController::ShowTurn(int seat) {
  for (Seat* each : _seats) each->DismissTimeline();
  GetSeat(seat)->ShowTimeline(_server->Clock());
  if (seat == 0) {
    SoundManager::GetInstance()->PlaySoundEffect(AudioName::MY_TURN);
    _actions->ShowButton();
  } else if (_settingPanel->ShowSticker()) {
    GetSeat(seat)->ShowEmoticon(EmoticonType::COM_PRE_ACTION, kEmoticon * _speed);
  }
}

Task GameController::AnimActionResponse(SeatsTable::Response action) {
  const int id = action.seat;
  Seat* seat = GetSeat(id);
  _actions->Dismiss();
  seat->DismissTimeline();
  seat->UpdateStackLeft(Table().GetPlayer(id).moneyLeft);
  seat->ShowAction(action.action, action.stackAmount);
  if (id == 0) {
    UpdateMoney();
    if (action.action == FOLD) {
      BookFold();
      ClearOwnHand();
      _actions->ShowReStartGameButton();
    }
  }
  if (_settingPanel->ShowSticker()) {
    if (id != 0) seat->ShowEmoticon(GetEmoTypeOfAction(action.action), kEmoticon * _speed);
    for (const Stud5Player& player : Table().Players()) {
      if (id == 0 && player.id != 0)
        GetSeat(player.id)->ShowEmoticon(GetEmoTypePostActionComForPlayer(action.action), kEmoticon * _speed);
    }
  }
  // Whoever checks or calls changes little.
  co_await Wait(action.action == CHECK || action.action == CALL ? kFade : 2.3f * kFade);
  if (action.action == FOLD) {
    _cards->FoldCardAtSeat(id, _pot->MoneyPlace());
    seat->ShowFoldEffect();
    co_await Wait(kToPot);
  }
  UpdatePot();
}

Task GameController::AnimConcludeRound() {
  const Stud5PotPlayer returned = _server->ConcludeRound();
  co_await Wait(0.4f);
  if (returned.id >= 0) {
    Seat* seat = GetSeat(returned.id);
    seat->UpdateStackLeft(Table().GetPlayer(returned.id).moneyLeft);
    seat->TakeBack(returned.stack);
    UpdateMoney();
    UpdatePot();
    co_await Wait(0.6f);
  }
  for (const Stud5Player& player : Table().Players())
    GetSeat(player.id)->MoveActionItemToPot(_pot->MoneyPlace(), kToPot * _speed);
  co_await Wait(kToPot);
  UpdatePot();
  for (const Stud5Player& player : Table().Players()) {
    if (player.IsPlaying() && player.moneyLeft < 1) GetSeat(player.id)->StayAllIn();
  }
  co_await Wait(0.5f);
}

Task GameController::AnimDealCards() {
  const Ids board = Table().OpenBoard();
  const Vec2 from = GetSeat(Table().DealerSeat())->MoneyPlace();
  for (size_t i = _cards->CountOnBoard(); i < board.size(); ++i) {
    _cards->DealCommunityCard(board[i], from);
    co_await Wait(kCardMove / 2);
  }
  co_await Wait(kCardMove + kCardTurn);
}

void GameController::ShowOwnHand() {
  if (!IsOwnHandShown()) return;
  TellOwnHand(Table().Rules().HighHand(Table().GetPlayer(0).cards, Table().OpenBoard()));
}

void GameController::TellOwnHand(const CardHand& hand) {
  GetSeat(0)->ShowHandRank(Utility::GetRankStringFromInt(hand.HandRank, true));
  if (hand._listCard.size() < 5) return;
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, Utility::GetCurrentGameType());
  if (hand.HandRank >= CardHandRank::ROYAL_FLUSH_RANK && !std::exchange(_isRoyalFlushCounted, true))
    Stats().ReportRoyalFlush();
}

// ---- the end of a hand

// Nobody can bet any more: everybody sees what the last cards decide.
Task GameController::LayOpen() {
  for (const Stud5Player& player : Table().Players()) {
    if (!player.IsPlaying()) continue;
    _cards->Spread(player.id);
    _cards->Turn(player.id);
  }
  co_await Wait(kCardTurn + 0.7f);
}

// The cards that make a hand, without those that only break ties.
static Ids Counting(const CardHand& hand) {
  return CardHandRanker::GetHighestCards(hand.GetListCardID(), hand);
}

Task GameController::AnimShowdown() {
  ClearOwnHand();
  const bool isWholeHandOpen = Table().Rules().traits.boardCards == 0;
  for (const Stud5Player& player : Table().Players()) {
    if (!player.IsPlaying()) continue;
    GetSeat(player.id)->ClearAction();
    _cards->Spread(player.id);
    _cards->Turn(player.id);
    co_await Wait(kCardTurn);
    if (isWholeHandOpen) _cards->Run(_cards->ShowHighestCardPlayer(player.id, Counting(player.hand)));
    GetSeat(player.id)->ShowHandRank(Utility::GetRankStringFromInt(player.hand.HandRank, true));
    co_await Wait(0.25f);
  }
  co_await Wait(0.7f);
}

Task GameController::AnimEndGame(bool isAllFold) {
  const std::vector<PotResult> results = _server->HandleEndGame();
  const bool hasLow =
      std::any_of(results.begin(), results.end(), [](const PotResult& result) { return result.isLowHand; });
  bool hasWon = false;
  std::map<int, Decimal> untold;  // what players have got already, but don't know of yet
  for (const PotResult& result : results) untold[result.winPlayerID] += result.money;
  for (const PotResult& result : results) {
    Seat* seat = GetSeat(result.winPlayerID);
    if (!isAllFold) co_await AnimWinner(result);
    const std::string part = hasLow ? (result.isLowHand ? "LOW" : "HIGH") : "";
    seat->ShowWon((part.empty() ? "" : part + " ") + "+" + Utility::ConvertSum(result.money));
    if (result.winPlayerID == 0) {
      if (!std::exchange(hasWon, true)) SoundManager::PlayWinSoundEffect();
      if (!isAllFold && Table().GetPlayer(0).hand.HandRank >= CardHandRank::ROYAL_FLUSH_RANK)
        SoundManager::PlayRoyalFlushSound();
      CountWin(result);
    }
    co_await Wait(0.3f);
    _pot->MoveMoneyFromPotToSeat(result.money, seat->MoneyPlace(), _speed);
    co_await Wait(0.8f);
    seat->AnimEatMoneyWin();
    Decimal& rest = untold[result.winPlayerID];
    rest -= result.money;
    seat->UpdateStackLeft(Table().GetPlayer(result.winPlayerID).moneyLeft - rest);
    if (result.winPlayerID == 0) _userMoneyPanel->Inc(result.money);
    co_await Wait(0.2f);
  }
  if (!hasWon && Table().GetPlayer(0).IsPlaying()) SoundManager::PlayLostSound();
  if (!std::exchange(_isCounted, true)) hasWon ? Stats().ReportWin(1) : Stats().ReportLose(1);
  co_await Wait(1.6f);
}

void GameController::CountWin(const PotResult& result) {
  Stats().ReportBiggestWin(result.money);
}

// The table goes dark, but for the board and who has won; then the cards that count light up.
Task GameController::AnimWinner(PotResult result) {
  const Stud5Player& player = Table().GetPlayer(result.winPlayerID);
  ResetWinPlayer();
  if (!_mask->ActiveSelf()) {
    _mask->SetActive(true);
    _mask->SetAlpha(0);
    Tween::Fade(_mask, 1, 0.5f * _speed);
  }
  GetSeat(player.id)->StandOut(true);
  _cards->Grow(player.id, true);
  co_await Wait(0.3f);
  const CardHand& hand = result.isLowHand ? player.lowHand : player.hand;
  const Ids cards = result.isLowHand ? hand.GetListCardID() : Counting(hand);
  co_await _cards->ShowHighestCardPlayer(player.id, cards);
  const std::string name = result.isLowHand ? "Low hand " + std::to_string(hand.HandRankLow)
                                            : Utility::GetRankStringFromInt(hand.HandRank, true);
  GetSeat(player.id)->ShowHandRank(name, true);
  co_await Wait(0.3f);
}

void GameController::ResetWinPlayer() {
  for (const Stud5Player& player : Table().Players()) {
    GetSeat(player.id)->StandOut(false);
    _cards->Grow(player.id, false);
  }
}

Task GameController::ClearTable() {
  _actions->DismissRestartButton();
  ResetWinPlayer();
  ClearOwnHand();
  Tween::Fade(_mask, 0, 0.3f * _speed).Then([this] { _mask->SetActive(false); });
  const float seconds = _cards->MoveAllCardToPot({0, 460});
  for (const Stud5Player& player : Table().Players()) GetSeat(player.id)->Clear();
  _pot->Dismiss();
  co_await Seconds(seconds);
  _cards->Dismiss();
  for (Seat* seat : _seats) seat->Hide();
  co_await FinishRound();
  co_await BettingSteps::WaitForRebet(0.5f);
  BettingSteps::IsAutomatic() ? OnStartGameClick() : _setup->Show();
}

// ---- money

void GameController::UpdateMoney() {
  _userMoneyPanel->UpdateMoneyValue(UserController::GetInstance().BankRoll(), false);
}

// The bets of this street belong to the last pot.
void GameController::UpdatePot() {
  std::vector<Decimal> parts = Table().MainAndSidePots();
  if (!parts.empty()) parts.back() += Table().BetsOfRound();
  _pot->UpdateMoney(Table().GetCurrentPotMoney(), parts);
}

}  // namespace seats
