#include "games/flush/nine_card/NineCardFortuneFlushClient.h"

#include "engine/scene/Tween.h"
#include "games/flush/nine_card/NineCardFortuneFlushPayoutTable.h"
#include "games/flush/nine_card/NineCardFortuneFlushSettingPanel.h"
#include "games/flush/shared/FlushLengthStats.h"
#include "stats/records/StatController.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/Cloth.h"

namespace flush {

// ---- the colour

void NineCardFortuneFlushClient::AskRedBlack() {
  HideChipPicker();
  _trail->Dissmiss();
  LightSides(true, true);
  _buttons->Show({_redButton, _blackButton, _steps->RebetButton()});
}

void NineCardFortuneFlushClient::OnClickRedBlackButton(bool isRed) {
  _isRed = isRed;
  for (size_t bet = kAnte; bet < kBets; ++bet) (*_steps)[bet].spots = {(isRed ? _red : _black).spots[bet]};
  LightSides(isRed, !isRed);
  _steps->OpenFirst();
}

void NineCardFortuneFlushClient::LightSides(bool isRedLit, bool isBlackLit) {
  constexpr float kOut = 0.3f, kSeconds = 0.3f;
  for (const auto& [side, isLit] : {std::pair(&_red, isRedLit), {&_black, isBlackLit}}) {
    const float alpha = isLit ? 1 : kOut;
    Tween::Fade(side->lines, alpha, kSeconds);
    for (const ChipSpot* spot : side->spots) Tween::Fade(spot->view->Owner(), alpha, kSeconds);
  }
}

// ---- the deal

bool NineCardFortuneFlushClient::StartRound() {
  return _server->RequestStartGame({.colour = _isRed ? SuitColour::Red : SuitColour::Black,
                                    .ante = Amount(kAnte),
                                    .first3 = Amount(kFirst3),
                                    .player6 = Amount(kPlayer6),
                                    .bonus9 = Amount(kBonus9)});
}

bool NineCardFortuneFlushClient::IsCounted() const {
  return !_settingPanel->EnableDifferentBet();
}

Task NineCardFortuneFlushClient::AnimStartGame(FlushBetResult first3) {
  BeginRound(first3.Credit());
  ForgetHand();
  LightSides(_isRed, !_isRed);
  const Ids& cards = _server->Cards();
  const Ids first(cards.begin(), cards.begin() + NineCardFortuneFlushRules::kFirst);
  const Ids nobody;
  co_await _cardController->Deal(first, nobody);
  co_await Seconds(0.2f * _speed);
  BetShow show{.spot = SpotOf(kFirst3),
               .row = _payoutTable->GetItemFirst3(Length(first3.making)),
               .hand = NameOf(first3.making, "flush")};
  ShowPays(first3, _payoutTable->GetItemFirst3(3));
  co_await AnimLength(first3, show);
  _cardController->ResetHightLight();
  _userHandRankItem->Dissmiss();
  if (IsCounted()) StatController::Record().ReportRound(1);
  AskForPlay(1);
}

void NineCardFortuneFlushClient::ShowPays(const FlushBetResult& bet, PayoutTableItem* best) {
  if (bet.BetMoney > 0) _payoutTable->ScrollToItem(best);
}

// ---- the end

Task NineCardFortuneFlushClient::AnimEndGame(NineCardEnd end) {
  co_await Seconds(0.2f * _speed);
  if (!end.isRaise) {
    if (IsCounted()) BookFold();
    co_await GiveUp();
  }
  const bool hasSideBets = end.player6.BetMoney > 0 || end.bonus9.BetMoney > 0;
  if (end.isRaise || hasSideBets) co_await DealCommunityCards();
  BetShow player6{.spot = SpotOf(kPlayer6),
                  .row = _payoutTable->GetItemPlayer6(Length(end.player6.making)),
                  .hand = NameOf(end.player6.making, "flush")};
  ShowPays(end.player6, _payoutTable->GetItemPlayer6(4));
  co_await AnimLength(end.player6, player6);
  if (end.isRaise) co_await AnimAnteResult(end);
  BetShow bonus9{.spot = SpotOf(kBonus9),
                 .row = _payoutTable->GetItem9CardBonus(Length(end.bonus9.making)),
                 .hand = NameOf(end.bonus9.making, "flush")};
  ShowPays(end.bonus9, _payoutTable->GetItem9CardBonus(9));
  co_await AnimLength(end.bonus9, bonus9);
  if (!end.isRaise && hasSideBets) co_await LetRead();
  co_await AnimRestart();
}

std::vector<Place> NineCardFortuneFlushClient::LaterCards() {
  return Cloth::Row(6, {0, 270}, 164, 0.86f, {0, 1});
}

Task NineCardFortuneFlushClient::DealCommunityCards() {
  const Ids& cards = _server->Cards();
  const Ids later(cards.begin() + NineCardFortuneFlushRules::kFirst, cards.end());
  co_await _cardController->DealBoard(later, LaterCards());
  co_await _cardController->board.Flip(0.12f);
  co_await Seconds(0.3f * _speed);
}

Task NineCardFortuneFlushClient::AnimAnteResult(NineCardEnd end) {
  const NineCardResult& round = end.round;
  co_await ShowUserHand(round.making, NameOf(round.making, "flush"));
  PayoutTableItem* row = _payoutTable->GetItemAnte(Length(round.making));
  _payoutTable->MarkItem(row, round.factor > 0);
  if (row && round.factor == 0) row->MarkPush();
  co_await Seconds(0.2f * _speed);
  if (IsCounted()) {
    auto& statistics = StatController::Record<FlushLengthStats>();
    statistics.ReportHighFlush(Length(round.making));
    if (round.factor > 0) statistics.ReportWin(1);
    if (round.factor == 0) statistics.ReportDraw(0);
    if (round.factor < 0) statistics.ReportLose(1);
  }
  RoundResult told = Told(round.ante, round.raise, end.bonus9.BetMoney > 0);
  told.text = round.factor > 0 ? "9-card win" : "No 9-card win";
  co_await AnimResult(told);
}

}  // namespace flush
