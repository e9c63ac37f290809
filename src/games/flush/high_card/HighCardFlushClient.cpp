#include "games/flush/high_card/HighCardFlushClient.h"

#include "games/flush/high_card/HighCardFlushPayoutTable.h"
#include "games/flush/shared/FlushLengthStats.h"
#include "stats/records/StatController.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/ButtonSets.h"
#include "table/settings/BaseSettingPanel.h"

namespace flush {

using enum HighCardflushVariant;

static constexpr size_t kSeenOfRush[] = {4, 6, 7};  // after so many raises

// ---- the deal

Task HighCardFlushClient::AnimStartGame(HighCardFlushStart start) {
  BeginRound(start.Credit());
  ForgetHand();
  StatController::Record().ReportRound(1);
  const Ids dealer = Plays(FLUSH_RUSH) ? Ids{} : start.deal.dealer;
  co_await _cardController->Deal(start.deal.user, dealer, start.deal.community,
                                 Plays(FLUSH_RUSH) ? kSeenOfRush[0] : SIZE_MAX);
  co_await Seconds(0.1f * _speed);
  if (Plays(FLUSH_RUSH)) {
    co_await AnimAllOrNothingResult(start.allOrNothing);
    co_await ShowFlushRushSoFar(kSeenOfRush[0]);
  } else {
    co_await ShowUserHandSoFar(0);
    co_await AnimStraightFlushResut(start.straightFlush);
    co_await ShowUserHandSoFar(0);
    if (Plays(HIGH_CARD_FLUSH))
      StatController::Record<FlushLengthStats>().ReportHighFlush(Length(HighestFlush(start.deal.user)));
    co_await AnimFlushResult(start.flush);
  }
  AskForRaise();
}

Task HighCardFlushClient::ShowUserHandSoFar(size_t openCards) {
  if (Plays(KEEP_IT_STRAIGHT)) {
    const Ids run = CardUtils::FindListHighestStraight(_server->Cards().user, false);
    return ShowUserHand(run, NameOf(run, "straight"));
  }
  const Ids suit = HighestFlush(HighCardFlushRules::UserCards(_server->Cards(), _server->Stakes().variant, openCards));
  return ShowUserHand(suit, NameOf(suit, "flush"));
}

Task HighCardFlushClient::ShowFlushRushSoFar(size_t openCards) {
  const Ids& cards = _server->Cards().user;
  const auto rating = FlushRush::CalculateFlushRushHand({cards.begin(), cards.begin() + static_cast<long>(openCards)});
  const bool isStraight = rating.winType <= MisStudFlushRushWinType::StraightFlush3;
  return ShowUserHand(rating.listHighestCardId,
                      NameOf(rating.listHighestCardId, isStraight ? "straight flush" : "flush"));
}

// ---- the player's decisions

void HighCardFlushClient::AskForRaise() {
  const int allowed = _server->AllowedRaise();
  const int places = Plays(HIGH_CARD_FLUSH) || Plays(CHASE_THE_FLUSH) ? 3 : 1;
  const bool canFold = !Plays(CHASE_THE_FLUSH) || allowed == 1;
  _trail->MoveTo(_play->view);
  _play->view->LightPlaces(allowed);
  ButtonSets::Set buttons = {canFold ? _fold : _check}, missing = {canFold ? nullptr : _fold};
  for (int antes = 1; antes <= places; ++antes) {
    // Whoever chases raises by one price alone.
    const bool isOffered = Plays(CHASE_THE_FLUSH) ? antes == allowed : antes <= allowed;
    _buttons->PrintPrice(_playButtons[antes - 1], Ante() * antes);
    (isOffered ? buttons : missing).push_back(ButtonSets::Priced(_playButtons[antes - 1], Ante() * antes));
  }
  _buttons->Show(buttons, missing);
}

void HighCardFlushClient::OnClickCheckChaseFlush() {
  Decide();
  _server->RequestCheck();
}

Task HighCardFlushClient::AnimBetStreetFlushRush() {
  co_await Seconds(0.3f * _speed);
  const auto& cards = _cardController->user.cards;
  const std::vector<CardView*> next(cards.begin() + kSeenOfRush[0], cards.begin() + kSeenOfRush[1]);
  co_await _cardController->FlipCards(next, 0.25f);
  co_await Seconds(0.2f * _speed);
  co_await ShowFlushRushSoFar(kSeenOfRush[1]);
  AskForRaise();
}

Task HighCardFlushClient::AnmCheckChaseFlush(int checks, HighCardFlushLateBets bets) {
  const size_t open = 2 * static_cast<size_t>(checks);
  const auto& board = _cardController->board.cards;
  const std::vector<CardView*> next = {board[open - 2], board[open - 1]};
  co_await _cardController->FlipCards(next, 0.2f);
  co_await Seconds(0.3f * _speed);
  co_await ShowUserHandSoFar(open);
  co_await AnimSameSuitResult(bets.sameSuit);
  co_await ShowUserHandSoFar(open);
  co_await AnimFlushResult(bets.flush);
  AskForRaise();
}

// ---- side bets

Task HighCardFlushClient::AnimAllOrNothingResult(MisStudFlushRushAllOrNothingResult result) {
  using enum MisStudAllOrNothingWinType;
  const Ids& cards = _server->Cards().user;
  const Ids four(cards.begin(), cards.begin() + kSeenOfRush[0]);
  if (Amount(kAllOrNothing) > 0 && result.winType != Lose)
    co_await _cardController->ShowUserHand(four, _cardController->user.cards);
  BetShow show{.spot = SpotOf(kAllOrNothing),
               .row = _payoutTable->GetItem(result.winType),
               .hand = result.winType == All ? "All of one suit" : "Four suits"};
  co_await AnimBet(result.credit, show);
}

Task HighCardFlushClient::AnimFlushResult(FlushBetResult result) {
  return AnimLength(result, {.spot = SpotOf(kFlush),
                             .row = _payoutTable->GetItemHighCardFlush(Length(result.making)),
                             .hand = NameOf(result.making, "flush")});
}

Task HighCardFlushClient::AnimStraightFlushResut(FlushBetResult result) {
  return AnimLength(result, {.spot = SpotOf(kStraightFlush),
                             .row = _payoutTable->GetItemStraightFlush(Length(result.making)),
                             .hand = NameOf(result.making, "straight flush")});
}

Task HighCardFlushClient::AnimSameSuitResult(FlushBetResult result) {
  const bool isStraight = result.winType <= MisStudFlushRushWinType::StraightFlush3;
  return AnimLength(result, {.spot = SpotOf(kSameSuit),
                             .row = _payoutTable->GetItemSameSuit(result.winType),
                             .hand = NameOf(result.making, isStraight ? "straight flush" : "flush")});
}

Task HighCardFlushClient::AnimSecondChanceResut(FlushBetResult result) {
  if (result.BetMoney <= 0) co_return;
  _cardController->ResetHightLight();
  co_await _cardController->board.Flip();
  co_await Seconds(0.5f * _speed);
  BetShow show{.spot = SpotOf(kSecondChance),
               .row = _payoutTable->GetItemSecondChance(Length(result.making)),
               .hand = NameOf(result.making, "straight flush")};
  co_await AnimLength(result, show);
  if (result.Credit() <= 0) co_await LetRead();
}

// ---- the end

Task HighCardFlushClient::AnimEndGame(HighCardFlushEnd end) {
  if (Plays(FLUSH_RUSH)) {
    co_await AnimFlushRushResult(end);
  } else if (end.raiseCount > 0) {
    co_await AnimShowdown(end);
  } else {
    co_await AnimFold(end.round);
  }
  co_await AnimSecondChanceResut(end.bets.secondChance);
  co_await AnimRestart();
}

Task HighCardFlushClient::AnimShowdown(HighCardFlushEnd end) {
  co_await Seconds(0.3f * _speed);
  if (Plays(CHASE_THE_FLUSH) && end.raiseCount > 1) {
    co_await _cardController->board.Flip(0.12f);
    co_await Seconds(0.2f * _speed);
    co_await ShowUserHandSoFar(SIZE_MAX);
    co_await AnimSameSuitResult(end.bets.sameSuit);
    co_await AnimFlushResult(end.bets.flush);
    _userHandRankItem->ShowCustom(NameOf(end.round.userMaking, "flush"));
  }
  co_await ShowDealerHand(end.round);
  // Hands of one length: time to see what decides.
  if (end.round.userMaking.size() == end.round.dealerMaking.size()) co_await Seconds(0.7f * _speed);
  // The shared cards can make both hands.
  if (Plays(CHASE_THE_FLUSH) && end.round.compare == CardHandCompareResult::Win)
    co_await ShowUserHand(end.round.userMaking, NameOf(end.round.userMaking, "flush"));
  RoundResult told = Told(end.round.ante, end.round.raise, end.bets.secondChance.BetMoney > 0);
  told.Add(_xtra, end.round.xtra);
  if (!end.round.isDealerQualified) {
    told.text = "Dealer not qualified";
    told.won = end.round.ante.win + end.round.raise.win;  // one of the two only comes back
  }
  if (end.round.xtra.win > 0) {
    told.text = "With the X-tra";
    _payoutTable->MarkItem(_payoutTable->GetItemXtra(Length(end.round.userMaking)), true);
  }
  co_await AnimResult(told);
}

Task HighCardFlushClient::ShowDealerHand(HighCardFlushResult round) {
  const DealerCards& cards = *_cardController;
  co_await _cardController->dealer.Flip(0.12f);
  co_await Seconds(0.3f * _speed);
  const bool isChase = Plays(CHASE_THE_FLUSH);
  if (isChase) _cardController->ResetHightLight();
  std::vector<CardView*> among = cards.dealer.cards;
  if (isChase) among = DealerCards::Join(cards.dealer, cards.board);
  co_await _cardController->ShowDealerHand(round.dealerMaking, among);
  ForgetHand();
  _dealerHandRankItem->ShowCustom(NameOf(round.dealerMaking, Plays(KEEP_IT_STRAIGHT) ? "straight" : "flush"));
  co_await Seconds(0.8f * _speed);
}

Task HighCardFlushClient::AnimFold(HighCardFlushResult round) {
  BookFold();
  co_await GiveUp();
  if (!_settings->EnableShowCardAfterFold()) co_return;
  co_await ShowDealerHand(round);
  co_await Seconds(0.4f * _speed);
}

// The other cards are shown after a fold when the player wants that, or when a bet waits for them.
Task HighCardFlushClient::AnimFlushRushResult(HighCardFlushEnd end) {
  const bool isFolded = end.raiseCount == 0;
  const Decimal won = end.round.Credit() + end.bets.flush.Credit() + end.bets.straightFlush.WinMoney;
  StatController::Record().ReportBiggestWin(won);
  if (isFolded) BookFold();
  co_await Seconds(0.3f * _speed);
  const bool hasSideBet = Amount(kFlush) > 0 || Amount(kStraightFlush) > 0;
  if (!isFolded || hasSideBet || _settings->EnableShowCardAfterFold()) {
    co_await _cardController->user.Flip(0.4f);
    co_await Seconds(0.3f * _speed);
    co_await ShowFlushRushSoFar(kSeenOfRush[2]);
  }
  if (!isFolded)
    _payoutTable->MarkItem(_payoutTable->GetItemFlushRush(end.round.flushRush.winType), end.round.Credit() > 0);
  co_await Seconds(0.5f * _speed);
  RoundResult told = Told(end.round.ante, end.round.raise, hasSideBet);
  // This game counts with its twin at the Mississippi table.
  told.countsFor = GameType::MIS_STUD;
  if (isFolded) {
    told.text = "FOLDED";
    if (_play->total > 0) told.bets.push_back({_play});  // the first raise is lost, too
  }
  co_await AnimResult(told);
  co_await AnimStraightFlushResut(end.bets.straightFlush);
  if (end.bets.flush.BetMoney > 0)
    StatController::Record<FlushLengthStats>().ReportHighFlush(Length(end.bets.flush.making));
  co_await AnimFlushResult(end.bets.flush);
}

}  // namespace flush
