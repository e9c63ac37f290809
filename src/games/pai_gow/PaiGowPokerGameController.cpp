#include "games/pai_gow/PaiGowPokerGameController.h"

#include "app/panels/DialogManager.h"
#include "engine/view/Build.h"
#include "games/pai_gow/PaiGowMiscController.h"
#include "games/pai_gow/PaiGowPokerStatPanel.h"
#include "games/pai_gow/PaiGowSidebetPanel.h"
#include "games/pai_gow/PaiGowStats.h"
#include "games/pai_gow/PaiGowTrainModeCardSubmitPanel.h"
#include "games/pai_gow/PaigowSettingPanel.h"
#include "stats/records/StatController.h"
#include "table/cards/CardExchange.h"
#include "table/scene/BettingSteps.h"
#include "values/GameSetting.h"

namespace pai_gow {

namespace {
constexpr float kAutoHide = GameSetting::DEFAULT_TIME_AUTO_HIDE_DIALOG;

// Wins lie beside their bets here, as the player's cards need the room.
constexpr SideBetCue kWon[] = {
    {SideBetCue::Text, 1.0f}, {SideBetCue::Home}, {SideBetCue::Money, 0.7f}, {SideBetCue::HideText, 0.1f}};
}  // namespace

void PaiGowPokerGameController::Start() {
  BaseGameScene::Start();
  _statController.Init();
}

bool PaiGowPokerGameController::StartRound() {
  PaiGowStakes stakes = _settingPanel->Rules();
  stakes.ante = Amount(kAnte);
  stakes.fortune = Amount(kFortune);
  stakes.pushAceHigh = Amount(kPushAceHigh);
  stakes.lowHand = Amount(kLowHand);
  stakes.highHand = Amount(kHighHand);
  stakes.emperorChallenge = Amount(kEmperorChallenge);
  stakes.insurrance = Amount(kInsurrance);
  stakes.lucky8s = Amount(kLucky8s);
  stakes.jokolo = Amount(kJokolo);
  return _server->RequestStartGame(stakes);
}

// ---- the deal

Task PaiGowPokerGameController::AnimStartGame(PaiGowStart start) {
  _isTraining = _settingPanel->EnableTrainMode() && !IsForced();
  _dealt = start.deal.user;
  BeginRound(start.Credit());
  while (_cardController->IsClearing()) co_await NextFrame();

  const bool isFaceUp = _server->Stakes().variant == PaiGowPokerVariant::FaceUp;
  co_await _cardController->AnimStartGame(start.deal, isFaceUp);
  if (isFaceUp) co_await _cardController->AnimDealerCard(start.dealer.ListMove());
  co_await AnimOtherSideBets(start);
  if (isFaceUp) {
    const bool isWheelHigh = _server->Stakes().isWheelSecondHighest;
    _hands->ShowDealerHand(PaigowHands::Rank(start.dealer.List2Card()),
                           PaigowHands::Rank(start.dealer.List5Card(), isWheelHigh), isWheelHigh);
  }
  ToggleShowSideBet(false);
  co_await BeginSetting();
}

Task PaiGowPokerGameController::AnimOtherSideBets(PaiGowStart start) {
  static constexpr Bet kOrder[] = {kEmperorChallenge, kInsurrance, kLucky8s, kJokolo};
  static constexpr std::array<const char*, 4> kRows = {"Emperor", "Insurance", "Lucky 8s", "Jokolo"};
  static constexpr const char* kNames[] = {"Emperor's Challenge", "Insurance", "Lucky 8s", "Jokolo"};
  static constexpr const char* kLosses[] = {"No Emperor's Challenge win", "No Insurance win", "No Lucky 8s win",
                                            "No Jokolo win"};
  const PaigowBetResult results[] = {start.emperorChallenge, start.insurrance, start.lucky8s, start.jokolo};
  std::array<Decimal, 4> stakes;
  for (size_t i = 0; i < stakes.size(); ++i) stakes[i] = Amount(kOrder[i]);
  const auto bets = std::ranges::count_if(stakes, [](const Decimal& stake) { return stake > 0; });
  if (bets == 0) co_return;

  _sideBetPanel->Show(kRows, stakes);
  for (size_t i = 0; i < stakes.size(); ++i) {
    if (stakes[i] <= 0) continue;
    _sideBetPanel->ShowResult(i, results[i].WinMoney);
    co_await AnimBetOnCards(kOrder[i], results[i], kNames[i], kLosses[i], false, bets > 1);
  }
  constexpr float kStays = 5;  // seconds of real time; the player sets the hand meanwhile
  After(kStays, [this] { _sideBetPanel->Dismiss(false); });
}

Task PaiGowPokerGameController::AnimBetOnCards(Bet bet, PaigowBetResult result, std::string name, std::string loss,
                                               bool isOnBoth, bool isAmongSeveral) {
  if (Amount(bet) <= 0) co_return;
  BaseCardController::Cards cards = _cardController->user;
  if (isOnBoth) cards.insert(cards.end(), _cardController->dealer.begin(), _cardController->dealer.end());
  const bool isWon = result.WinMoney > 0;
  if (isWon) {
    StatController::Record().ReportBiggestWin(result.WinMoney);
    BaseCardController::ShowHighestCards(result.cards, true, cards);
    SpotOf(bet)->AddWin(result.WinMoney);
  } else if (bet == kFortune) {
    BaseCardController::ShowHighestCards(PaigowHands::MakingCards(_dealt), false, cards);  // the best that there is
  } else {
    PaiGowPokerCardController::Darken(cards);
  }
  SideBetShow show{.spot = SpotOf(bet),
                   .back = result.Credit(),
                   .hand = result.name,
                   .winText = name,
                   .loseText = loss,
                   .won = kWon};
  if (isAmongSeveral) show.lost = SideBetShow::kLostAmongSeveral;
  co_await AnimSideBet(show);
  PaiGowPokerCardController::Undarken(cards);
}

void PaiGowPokerGameController::ToggleShowSideBet(bool isShown) {
  const float seconds = 0.4f * _speed;
  for (const Bet bet : {kEmperorChallenge, kInsurrance, kLucky8s, kJokolo}) {
    SpotOf(bet)->view->SetShown(isShown, seconds);
  }
  Tween::Fade(_handNames, isShown ? 0 : 1, seconds);
}

// ---- setting the hand

Ids PaiGowPokerGameController::FrontCards() const {
  Ids cards;
  for (size_t slot = 0; slot < 2; ++slot) cards.push_back(_exchange->Order()[slot]->ID());
  return cards;
}

Ids PaiGowPokerGameController::BackCards() const {
  Ids cards;
  for (size_t slot = 2; slot < 7; ++slot) cards.push_back(_exchange->Order()[slot]->ID());
  return cards;
}

Task PaiGowPokerGameController::BeginSetting() {
  _isSetting = true;
  _exchange->Begin(_cardController->user, PaiGowPokerCardController::UserPlaces());
  OnPaigowCardChangePosition();
  ShowHouseWay();
  ShowInGameButtons();
  if (!IsForced()) co_return;

  _exchange->End();
  co_await Tell(
      "Your bets on the low hand and the high hand are not equal, so your cards are set by the house way.\nThis hand "
      "doesn't count as training.");
  co_await AnimUseHouseWay(_server->Stakes().houseWay);
  FinishHand();
}

void PaiGowPokerGameController::ShowInGameButtons() {
  if (IsForced()) return _buttons->HideAll();
  const bool hasTips = _settingPanel->EnableHouseWayTips() && !_isTraining;
  if (!hasTips) return _buttons->Show({_finish});
  _buttons->Show({_previousWay, _houseWay, _nextWay, _finish});
}

// In training nobody helps.
void PaiGowPokerGameController::OnPaigowCardChangePosition() {
  if (_isTraining || !_isSetting) return;
  const Ids front = FrontCards(), back = BackCards();
  const bool isQualified = PaigowHands::IsQualified(back, front);
  if (_settingPanel->EnableShowHandRank()) {
    const bool isWheelHigh = _server->Stakes().isWheelSecondHighest;
    _hands->ShowUserHand(PaigowHands::Rank(front), PaigowHands::Rank(back, isWheelHigh), isQualified, isWheelHigh);
  } else {
    _hands->DismissHands(true);
  }
  _exchange->SetDark(!isQualified);
  _finish->face->SetAlpha(isQualified ? 1 : 0.5f);
}

void PaiGowPokerGameController::ShowHouseWay() {
  const bool isShown = IsForced() || (_settingPanel->EnableHouseWayTips() && !_isTraining);
  if (!isShown) return _houseWayPanel->Dismiss(false);
  const PaiGowAiType type = IsForced() ? _server->Stakes().houseWay : _settingPanel->GetHouseWay();
  const PaigowAi way(type, {_dealt[0], _dealt[1]}, Ids(_dealt.begin() + 2, _dealt.end()));
  _houseWayPanel->UpdateInfo(way, _settingPanel->GetHouseWayName(type), false);
}

void PaiGowPokerGameController::OnChangeHouseWay() {
  if (!_isSetting || IsForced()) return;
  OnPaigowCardChangePosition();
  ShowHouseWay();
  ShowInGameButtons();
}

void PaiGowPokerGameController::OnClickHouseWay() {
  if (_isSetting && !IsForced()) Run(AnimUseHouseWay(_settingPanel->GetHouseWay()));
}

Task PaiGowPokerGameController::AnimUseHouseWay(PaiGowAiType type) {
  const PaigowAi way(type, FrontCards(), BackCards());
  if (way.ListMove().empty()) {
    if (!IsForced()) DialogManager::Show("Your hand is already set the house way.", kAutoHide);
    co_return;
  }
  PauseSetting();
  co_await AnimMoves(way);
  if (!IsForced()) ResumeSetting();
}

void PaiGowPokerGameController::OnClickStepHouseWay(int step) {
  if (!_isSetting || IsForced()) return;
  _settingPanel->StepHouseWay(step);
  PauseSetting();
  Run(AnimStepHouseWay());
}

Task PaiGowPokerGameController::AnimStepHouseWay() {
  co_await _exchange->Shuffle();
  const PaigowAi way(_settingPanel->GetHouseWay(), FrontCards(), BackCards());
  co_await AnimMoves(way);
  ResumeSetting();
}

Task PaiGowPokerGameController::AnimMoves(PaigowAi way) {
  for (const PaiGowMove& move : way.ListMove()) {
    const auto slotOf = [this](int id) {
      return static_cast<size_t>(std::ranges::find(_exchange->Order(), id, &CardView::ID) - _exchange->Order().begin());
    };
    co_await _exchange->Swap(slotOf(move.originCard), slotOf(move.destinationCard));
  }
  _exchange->SetDark(false);  // no way sets a foul hand
  co_await Seconds(0.25f * _speed);
}

// Until the cards lie there.
void PaiGowPokerGameController::PauseSetting() {
  _isSetting = false;
  _buttons->HideAll();
  _exchange->End();
}

void PaiGowPokerGameController::ResumeSetting() {
  _isSetting = true;
  _exchange->Begin(_exchange->Order(), PaiGowPokerCardController::UserPlaces());
  OnPaigowCardChangePosition();
  ShowInGameButtons();
}

void PaiGowPokerGameController::OnClickFinish() {
  if (!_isSetting) return;
  // A card may still be on its way.
  if (!_isTraining && !PaigowHands::IsQualified(BackCards(), FrontCards())) {
    return DialogManager::Show("Your high hand must beat your low hand!", kAutoHide);
  }
  FinishHand();
}

void PaiGowPokerGameController::FinishHand() {
  _exchange->End();
  _isSetting = false;
  _buttons->HideAll();
  _cardController->user = _exchange->Order();
  _server->RequestEndGame(FrontCards(), BackCards());
}

// ---- the end

static void BookFortune(const PaigowBetResult& fortune) {
  auto& record = StatController::Record<PaiGowStats>();
  switch (static_cast<PaigowFortuneWinType>(fortune.WinType)) {
    case PaigowFortuneWinType::NaturalSF:
      return record.ReportNaturalSF();
    case PaigowFortuneWinType::RoyalRM:
      return record.ReportRoyalFlushRM();
    case PaigowFortuneWinType::WildSF:
      return record.ReportWildSF();
    case PaigowFortuneWinType::FiveAce:
      return record.ReportFiveAces();
    case PaigowFortuneWinType::RoyalFlush:
      return record.ReportRoyalFlush();
    default:
      return;
  }
}

Task PaiGowPokerGameController::AnimEndGame(PaiGowEnd end) {
  _houseWayPanel->Dismiss(false);
  _sideBetPanel->Dismiss(false);
  _hands->DismissHands(false);  // their place is that of the messages
  const bool isWheelHigh = _server->Stakes().isWheelSecondHighest;
  if (Amount(kFortune) > 0) {
    BookFortune(end.fortune);
    co_await AnimBetOnCards(kFortune, end.fortune, "Fortune", "No Fortune win");
  }
  _hands->ShowUserHand(end.round.user2, end.round.user5, end.round.isQualified, isWheelHigh);
  const PaigowAi& dealer = _server->DealerAi();
  if (_server->Stakes().variant != PaiGowPokerVariant::FaceUp) {
    co_await _cardController->AnimateShowDealerCard();
    co_await _cardController->AnimDealerCard(dealer.ListMove());
  }
  co_await AnimBetOnCards(kPushAceHigh, end.pushAceHigh, "Push Ace High", "No Push Ace High", true);
  co_await AnimShowdown(end);

  RoundResult told{.outcome = end.round.Outcome(),
                   .bets = {{SpotOf(kAnte), std::max(Decimal(0), end.round.ante.win), end.round.ante.Credit()}}};
  if (!end.round.isQualified && told.outcome == CardHandCompareResult::Lose) told.text = "Foul hand";
  co_await AnimResult(told);
  if (_isTraining) {
    GradeHand(end);
  } else {
    _houseWayPanel->UpdateInfo(dealer, _settingPanel->GetHouseWayName(dealer.AiType()), true);
  }
  co_await EndTable();
}

Task PaiGowPokerGameController::AnimShowdown(PaiGowEnd end) {
  if (end.round.isDealerPush) {
    const bool isAce = end.round.dealer5.HandRank == CardRankNumber::Ace;
    co_await Seconds(0.5f * _speed);
    co_await Tell(std::string("The dealer has just ") + (isAce ? "an ace" : "a nine") + " high!\nThe round is a push.");
  } else if (end.round.isQualified) {
    co_await _hands->AnimShowdown(end.round, _server->Stakes().isWheelSecondHighest);
  }
  co_await AnimWager(kLowHand, end.round.lowHand, "Low Hand");
  co_await AnimWager(kHighHand, end.round.highHand, "High Hand");
}

Task PaiGowPokerGameController::AnimWager(Bet bet, MainBet wager, std::string name) {
  if (Amount(bet) <= 0) co_return;
  if (wager.win > 0) SpotOf(bet)->AddWin(wager.win);
  SideBetShow show{
      .spot = SpotOf(bet), .back = wager.Credit(), .winText = name + " won", .loseText = name + " lost", .won = kWon};
  co_await AnimSideBet(show);
}

static int StepsOf(CardHandCompareResult result) {
  return result == CardHandCompareResult::Win ? 2 : result == CardHandCompareResult::Draw ? 1 : 0;
}

// A setting that is as strong in both hands as that of the house is right.
void PaiGowPokerGameController::GradeHand(const PaiGowEnd& end) {
  const PaiGowAiType type = _settingPanel->GetHouseWayTrainMode();
  const PaigowAi played(type, FrontCards(), BackCards());
  const PaigowAi houseWay(type, {_dealt[0], _dealt[1]}, Ids(_dealt.begin() + 2, _dealt.end()));
  const bool isCorrect = end.round.isQualified && played.ListMove().empty();
  _statController.Report(_dealt, isCorrect, !end.round.isQualified);
  _hands->Dismiss(true);
  _trainModeCardSubmitPanel->Show(houseWay, _settingPanel->GetHouseWayName(type), played.List7CardOrigin(), isCorrect,
                                  !end.round.isQualified);
  // In antes: what the house way of the table would have brought more.
  const int lost = StepsOf(end.byHouseWay) - StepsOf(end.round.Outcome());
  if (lost <= 0) return;
  _statController.ReportChipLostWrongPlay(end.round.ante.stake * lost);
  _trainModeCardSubmitPanel->UpdateSupposedData(end.byHouseWay);
}

void PaiGowPokerGameController::ShowStatistics() {
  if (!_statPanel) _statPanel = PaiGowPokerStatPanel::Make(&_statController);
  _statPanel->Show();
}

// The cards and what was won stay, and the next bets can be placed.
Task PaiGowPokerGameController::EndTable() {
  _steps->ResetAtNextBet([this] { LeaveLastRound(); });
  return BeginNextRound();
}

void PaiGowPokerGameController::LeaveLastRound() {
  _steps->Reset();
  _hands->Dismiss(true);
  _houseWayPanel->Dismiss(false);
  _trainModeCardSubmitPanel->Dismiss(false);
  _cardController->AnimMoveCardToPot();
  ToggleShowSideBet(true);
}

// ---- variants

void PaiGowPokerGameController::ExecuteChangeVariant(PaiGowPokerVariant variant) {
  using enum PaiGowPokerVariant;
  _steps->Change(kAnte, (*_steps)[kAnte].spots);  // what isn't offered any more goes back
  SpotOf(kFortune)->view->SetShown(variant != HiLo);
  SpotOf(kPushAceHigh)->view->SetShown(variant == FaceUp);
  SpotOf(kLowHand)->view->SetShown(variant == HiLo);
  SpotOf(kHighHand)->view->SetShown(variant == HiLo);
}

}  // namespace pai_gow
