#include "games/paytable/mississippi/MisStudGameController.h"

#include "games/paytable/mississippi/MisStudPayoutTable.h"
#include "games/paytable/mississippi/MisStudSettingPanel.h"
#include "games/paytable/shared/RowCloth.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"

namespace paytable {

static constexpr GameType kGame = GameType::MIS_STUD;

// ---- the variant

void MisStudGameController::ExecuteChangeVariant(MisStudGameVariant variant) {
  _steps->Restart([=, this] { ShowVariant(variant); });
}

void MisStudGameController::ShowVariant(MisStudGameVariant variant) {
  const auto [first, second, third] = _streets;
  _variant = variant;
  _payoutTable->ExecuteChangeVariant(variant);
  _payoutTable->ScrollToTop();
  _motto->SetText(IsFlushRush() ? "FLUSH RUSH" : "MISSISSIPPI STUD");
  for (const auto kind : {MisStudGameVariant::Standard, MisStudGameVariant::FlushRush}) {
    _places[static_cast<size_t>(kind)]->SetActive(kind == variant);
  }
  _sixthPlace->SetActive(!IsFlushRush());
  third->view->SetShown(!IsFlushRush());
  SpotOf(kAllOrNothing)->view->SetShown(IsFlushRush());
  SpotOf(kThreeCard)->view->SetStyle(Cloth::SideBet("Three Card", IsFlushRush()));
  SpotOf(kSixCard)->view->SetStyle(Cloth::SideBet("Six Card", 1 + IsFlushRush()));
  if (IsFlushRush()) {
    _cardController->row = RowCloth::SevenCards();
    SpotOf(kAnte)->view->SetStyle(RowCloth::BetAt("Ante", -114));
    first->view->SetStyle(RowCloth::BetAt("1st Raise", 464));
    second->view->SetStyle(RowCloth::BetAt("2nd Raise", 754));
  } else {
    _cardController->row = RowCloth::Cards(6);
    SpotOf(kAnte)->view->SetStyle(RowCloth::Bet("Ante", 0.5f));
    first->view->SetStyle(RowCloth::Bet("3rd Street", 2, 3));
    second->view->SetStyle(RowCloth::Bet("4th Street", 3, 3));
  }
  // The hand's name stays below the middle of the five or seven cards that it tells of.
  const Vec2 name{_cardController->row[IsFlushRush() ? 3 : 2].at.x, RowCloth::kHandY};
  _userHandRankItem->SetPlace(name, name);
}

// ---- the deal

bool MisStudGameController::StartRound() {
  const MisStudStakes stakes{.ante = Amount(kAnte),
                             .threeCard = Amount(kThreeCard),
                             .sixCard = Amount(kSixCard),
                             .allOrNothing = Amount(kAllOrNothing)};
  return _server->RequestStartGame(_variant, stakes);
}

Task MisStudGameController::HandleStartGame(MisStudFlushRushAllOrNothingResult allOrNothing) {
  BeginRound(allOrNothing.credit);
  _payoutTable->ScrollToTop();
  co_await _cardController->Deal(_server->GetListCurrentCard(), RowCards::Between(0, _server->SeenCards()));
  co_await Seconds(0.3f * _speed);
  if (IsFlushRush()) {
    co_await AnimAllOrNothingResult(allOrNothing);
    co_await ShowFlushSoFar();
  }
  AskForBet();
}

Task MisStudGameController::AnimAllOrNothingResult(MisStudFlushRushAllOrNothingResult result) {
  using enum MisStudAllOrNothingWinType;
  if (Amount(kAllOrNothing) <= 0) co_return;
  const auto& cards = _server->GetListCurrentCard();
  if (result.winType != Lose) co_await _cardController->Light({cards.begin(), cards.begin() + 4}, true);
  _payoutTable->ShowHightLightAllOrNothing(result.winType);
  SideBetShow show{.spot = SpotOf(kAllOrNothing),
                   .back = result.credit,
                   .hand = result.winType == All ? "All of one suit" : "Four suits"};
  co_await AnimSideBet(show);
  _payoutTable->ResetHightLight();
}

// ---- the player's decisions

void MisStudGameController::AskForBet() {
  const int seen = _server->SeenCards();
  _trail->MoveTo(_streets[static_cast<size_t>(_server->Bets())]->view);
  _cardController->Frame(RowCards::Between(seen, MisStudRules::SeenCards(_variant, _server->Bets() + 1)));
  if (IsFlushRush()) {
    _buttons->Show({ButtonSets::Priced(_raise, Amount(kAnte)), _anteButtons.fold});
  } else {
    _anteButtons.Show(Amount(kAnte));
  }
  ShowHint();
}

void MisStudGameController::ShowHint() {
  if (!_server->IsAsking() || !_settingPanel->EnableTrainMode()) return _buttons->ShowHint({});
  Button* fold = _anteButtons.fold;
  const auto [one, two, three] = _anteButtons.bets;
  switch (_server->GetHintAction()) {
    case MisStudAction::Fold:
      return _buttons->ShowHint({fold});
    case MisStudAction::Raise:
      return _buttons->ShowHint({IsFlushRush() ? _raise : one});
    default:
      return _buttons->ShowHint({two, three});
  }
}

void MisStudGameController::OnClickBetStreet(int antes) {
  if (CanBet(Amount(kAnte) * antes)) _server->RequestBetStreet(antes);
}

void MisStudGameController::OnClickFold() {
  _server->RequestEndGameFold();
}

Task MisStudGameController::AnimBetStreet(int bet, int antes) {
  Decide();
  LayBet(_streets[static_cast<size_t>(bet)], Amount(kAnte) * antes, antes);
  co_await Seconds(0.2f * _speed);
  co_await _cardController->Turn(RowCards::Between(MisStudRules::SeenCards(_variant, bet), _server->SeenCards()));
  co_await Seconds(0.1f * _speed);
  if (IsFlushRush()) co_await ShowFlushSoFar();
  if (!_server->RequestEndGame()) AskForBet();
}

Task MisStudGameController::ShowFlushSoFar() {
  const auto& cards = _server->GetListCurrentCard();
  const auto result = FlushRush::CalculateFlushRushHand({cards.begin(), cards.begin() + _server->SeenCards()});
  const bool isLast = _server->Bets() == MisStudRules::BetCount(_variant);
  if (isLast) {
    co_await _cardController->Light(result.listHighestCardId, result.payOutRate > 0);
  } else {
    _cardController->Darken(result.listHighestCardId);
  }
  _userHandRankItem->ShowFlushRushRank(result.winType, static_cast<int>(result.listHighestCardId.size()));
  co_await Seconds(0.2f * _speed);
}

// ---- the end

Task MisStudGameController::AnimEndGame(MisStudEnd end) {
  Decide();
  if (end.isFolded) {
    _userHandRankItem->Dissmiss();  // cards that are turned now may make it another hand
    StatController::Record().ReportBiggestWin(end.threeCard.Credit());
    co_await ShowFoldedCards(end.main);
  } else {
    StatController::Record().ReportBiggestWin(end.main.credit + end.threeCard.Credit() + end.sixCard.WinMoney);
    co_await AnimWinJackpotPoker();
    co_await AnimResultOf(end.main);
  }
  _userHandRankItem->Dissmiss();
  _payoutTable->ResetHightLight();
  co_await AnimThreeCardResult(SpotOf(kThreeCard), end.threeCard, _payoutTable);
  co_await AnimSixCardResult(SpotOf(kSixCard), end.sixCard, _payoutTable, !IsFlushRush());
  co_await Seconds(0.1f * _speed);
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
}

Task MisStudGameController::AnimResultOf(MisStudResult result) {
  if (!IsFlushRush()) {
    co_await _cardController->LightHand(result.hand, result.factor > 0);
    _userHandRankItem->ShowPokerHandRank(result.hand, kGame, true, false);
  }
  _payoutTable->HightLight(result);
  co_await Seconds(0.4f * _speed);

  RoundResult told = Paid({SpotOf(kAnte)}, result.factor);
  // Raises in the flush variant win as much as they are.
  const RoundResult streets =
      Paid({_streets.begin(), _streets.end()}, IsFlushRush() ? std::min(result.factor, 1) : result.factor);
  told.bets.insert(told.bets.end(), streets.bets.begin(), streets.bets.end());
  co_await AnimResult(told);
}

Task MisStudGameController::ShowFoldedCards(MisStudResult result) {
  BookFold();
  _cardController->Frame({});
  LoseMainBets();
  const bool hasSideBet = Amount(kThreeCard) > 0 || Amount(kSixCard) > 0;
  if (hasSideBet || _settingPanel->EnableShowCardAfterFold()) {
    co_await Seconds(0.3f * _speed);
    co_await _cardController->TurnRest();
    co_await Seconds(0.3f * _speed);
    if (IsFlushRush()) {
      co_await _cardController->Light(result.flushRush.listHighestCardId, false);
    } else {
      co_await _cardController->LightHand(result.hand, false);
    }
    co_await Seconds(0.9f * _speed);
  }
  co_await AnimWinJackpotPoker();
}

}  // namespace paytable
