#include "games/dealer/four_card/FourCardClient.h"

#include "games/dealer/four_card/FourCardPayout.h"
#include "stats/records/StatController.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/settings/BaseSettingPanel.h"

namespace dealer {

// ---- the deal

Task FourCardClient::HandleStartGame(FourCardStart start) {
  BeginRound(start.Credit());
  _queenUpWin = start.queenUp.WinMoney;
  co_await _cardController->Deal(start.deal.user, start.deal.dealer);
  if (!IsCrazyFour()) _cardController->dealer.cards[0]->AnimFlipCard();
  co_await Seconds(0.3f * _speed);
  co_await _cardController->ShowUserHand(start.userHand.GetListCardID(), _cardController->user.cards);
  if (NamesHands()) _userHandRankItem->ShowCrazyFourPokerRank(start.userHand);
  co_await Seconds(0.2f * _speed);
  co_await AnimWinJackpotPoker();
  co_await AnimDealBets(start);
  AskForPlay(start.allowedPlay);
}

Task FourCardClient::AnimDealBets(FourCardStart start) {
  const AceUpResult& pairs = IsCrazyFour() ? start.queenUp : start.aceUp;
  BetShow aceUp{.spot = SpotOf(kAceUp), .row = _payoutPanel->GetItem(pairs.WinType)};
  co_await AnimBet(pairs.Credit(), aceUp);
  BetShow aceBaby{.spot = SpotOf(kAceBaby), .row = _payoutPanel->GetItem(start.aceBaby.WinType)};
  co_await AnimBet(start.aceBaby.Credit(), aceBaby);
  BetShow prime{.spot = SpotOf(kPrime), .row = _payoutPanel->GetItem(start.prime.WinType)};
  co_await AnimBet(start.prime.Credit(), prime);
}

// ---- the end

Task FourCardClient::HandleEndGame(FourCardEnd end) {
  if (end.playCount > 0) {
    co_await AnimShowdown(end.round);
  } else {
    co_await AnimFold();
  }
  if (Amount(kSixCard) > 0) {
    _userHandRankItem->Dissmiss();
    _dealerHandRankItem->Dissmiss();
    co_await _cardController->AddSixthCard(end.sixCard.SixCardId);
    co_await Seconds(0.2f * _speed);
    BetShow sixCard{.spot = SpotOf(kSixCard), .row = _payoutPanel->GetItemSixCard(end.sixCard.Hand.HandRank)};
    co_await AnimHandBet(end.sixCard, _cardController->user.cards, sixCard);
    if (end.sixCard.Payout <= 0) co_await LetRead();
    if (IsCrazyFour() && end.sixCard.WinMoney > 0) BookAllWins(end);
  }
  co_await AnimRestart();
}

// Main bets that have won count with their stakes, as on the banner.
void FourCardClient::BookAllWins(const FourCardEnd& end) const {
  const FourCardResult& round = end.round;
  const Decimal superBonus = std::max(Decimal(0), round.superBonus.win);
  const Decimal main = round.ante.win + round.play.win > 0 ? round.ante.Credit() + round.play.Credit() : 0;
  StatController::Record().ReportBiggestWin(main + superBonus + _queenUpWin + end.sixCard.WinMoney);
}

Task FourCardClient::AnimDealerHand(CardHand hand) {
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.3f * _speed);
  co_await _cardController->ShowDealerHand(hand.GetListCardID(), _cardController->dealer.cards);
  _dealerHandRankItem->ShowCrazyFourPokerRank(hand);
  co_await Seconds(0.7f * _speed);
}

Task FourCardClient::AnimShowdown(FourCardResult round) {
  co_await Seconds(0.3f * _speed);
  if (!NamesHands()) _userHandRankItem->ShowCrazyFourPokerRank(round.userHand);
  co_await AnimDealerHand(round.dealerHand);
  co_await ShowWhatDecides(round.userHand, round.dealerHand);
  if (_superBonus) {
    BetShow superBonus{.spot = _superBonus, .row = _payoutPanel->GetItem(round.superBonusType)};
    co_await AnimBet(round.superBonus.Credit(), superBonus);
  }

  RoundResult told = Told(round.ante, round.play, Amount(kSixCard) > 0 || round.bonusWin > 0);
  if (!round.isDealerQualified) told.text = "Dealer not qualified";
  if (!IsCrazyFour() && round.compare == CardHandCompareResult::Draw) told.text = "Ties go to you";
  if (!IsCrazyFour() && told.outcome == CardHandCompareResult::Win) {
    // Its banner counts no wins: a tie wins here, and counts as what it is.
    BaseStatReporter& record = StatController::Record();
    round.compare == CardHandCompareResult::Draw ? record.ReportDraw(0) : record.ReportWin(1);
    record.ReportRound(1);
  }
  co_await AnimResult(told);

  static constexpr const char* kBonuses[] = {"", "Bonus win", "Bad beat bonus win", "Copy bonus win"};
  if (round.bonusWin <= 0) co_return;
  _payoutPanel->MarkItem(_payoutPanel->GetItemBonus(round.userHand), true);
  co_await AnimBonus(round.bonusWin, _payoutPanel->GetItemBonus(round.userHand)->Hand(),
                     kBonuses[static_cast<size_t>(round.bonus)]);
}

Task FourCardClient::AnimFold() {
  BookFold();
  co_await GiveUp(_superBonus);
  if (!_settings->EnableShowCardAfterFold()) co_return;
  co_await AnimDealerHand(_server->DealerHand());
  if (Amount(kSixCard) > 0) co_await Seconds(_speed);  // it's read before the sixth card takes its place
}

}  // namespace dealer
