#include "games/dealer/four_card/FourCardClient.h"

#include "games/dealer/four_card/FourCardPayout.h"
#include "games/dealer/shared/DealerCards.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/scene/BettingSteps.h"
#include "table/settings/BaseSettingPanel.h"

namespace dealer {

void FourCardClient::Start() {
  BaseGameScene::Start();
  Run(AnimateFirstStart(_settingPanel, [this] { _steps->Begin(); }));
}

bool FourCardClient::StartRound() {
  return _server->RequestStartGame({.game = _game(),
                                    .ante = Amount(kAnte),
                                    .sixCard = Amount(kSixCard),
                                    .queenUp = IsCrazyFour() ? Amount(kAceUp) : 0,
                                    .aceUp = IsCrazyFour() ? 0 : Amount(kAceUp),
                                    .aceBaby = Amount(kAceBaby),
                                    .prime = Amount(kPrime)});
}

// ---- the deal

Task FourCardClient::HandleStartGame(FourCardStart start) {
  BeginRound(start.Credit());
  co_await _cardController->Deal(start.deal.user, start.deal.dealer);
  if (!IsCrazyFour()) _cardController->dealer.cards[0]->AnimFlipCard();
  co_await Seconds(0.7f * _speed);
  co_await _cardController->ShowUserHand(start.userHand.GetListCardID(), _cardController->user.cards);
  if (NamesHands()) _userHandRankItem->ShowCrazyFourPokerRank(start.userHand);
  co_await Seconds(0.5f * _speed);
  co_await AnimWinJackpotPoker();
  co_await AnimAceUp(IsCrazyFour() ? start.queenUp : start.aceUp, IsCrazyFour() ? "Queen Up" : "Ace Up");
  co_await AnimAceBaby(start.aceBaby);
  co_await AnimPrime(start.prime);
  AskForPlay(start.allowedPlay);
}

Task FourCardClient::AnimAceUp(AceUpResult result, std::string name) {
  if (Amount(kAceUp) <= 0) co_return;
  _payoutPanel->MarkItem(_payoutPanel->GetItem(result.WinType), result.Payout > 0);
  SideBetShow show{.spot = SpotOf(kAceUp), .back = result.Credit(), .winText = name + " Win"};
  if (result.Payout > 0) show.hand = FourCardSideBets::kAceUpHands[static_cast<size_t>(result.WinType)];
  show.loseText = "No " + name + " Win";
  co_await AnimSideBet(show);
}

Task FourCardClient::AnimAceBaby(AceBabyResult result) {
  if (Amount(kAceBaby) <= 0) co_return;
  _payoutPanel->MarkItem(_payoutPanel->GetItem(result.WinType), result.Payout > 0);
  SideBetShow show{.spot = SpotOf(kAceBaby), .back = result.Credit(), .winText = "Ace Baby Win"};
  if (result.Payout > 0) show.hand = FourCardSideBets::kAceBabyHands[static_cast<size_t>(result.WinType)];
  show.loseText = "No Ace Baby Bonus Win";
  co_await AnimSideBet(show);
}

Task FourCardClient::AnimPrime(PrimeResult result) {
  if (Amount(kPrime) <= 0) co_return;
  _payoutPanel->MarkItem(_payoutPanel->GetItem(result.WinType), result.Payout > 0);
  SideBetShow show{.spot = SpotOf(kPrime),
                   .back = result.Credit(),
                   .hand = "All of one colour",
                   .winText = "Prime Bonus Win",
                   .loseText = "No Prime Win"};
  co_await AnimSideBet(show);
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
    co_await _cardController->AddSixthCard(end.sixCard.SixCardId);
    co_await Seconds(0.6f * _speed);
    SixCardShow sixCard{.bet = kSixCard,
                        .cards = _cardController->user.cards,
                        .pays = _payoutPanel,
                        .winText = "Six Card Bonus Win",
                        .loseText = "No Six Card Bonus Win"};
    co_await AnimSixCard(end.sixCard, sixCard);
  }
  co_await AnimRestart(_payoutPanel);
}

Task FourCardClient::AnimDealerHand(CardHand hand) {
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.7f * _speed);
  co_await _cardController->ShowDealerHand(hand.GetListCardID(), _cardController->dealer.cards);
  _dealerHandRankItem->ShowCrazyFourPokerRank(hand);
  co_await Seconds(1.2f * _speed);
}

Task FourCardClient::AnimShowdown(FourCardResult round) {
  co_await Seconds(0.6f * _speed);
  if (!NamesHands()) _userHandRankItem->ShowCrazyFourPokerRank(round.userHand);
  co_await AnimDealerHand(round.dealerHand);
  // Hands of one name: time to see what decides.
  if (round.dealerHand.HandRank == round.userHand.HandRank) co_await Seconds(1.35f * _speed);
  co_await AnimSuperBonus(round);

  RoundResult told = Told(round.ante, round.play);
  if (!round.isDealerQualified) told.text = "Dealer not qualified";
  if (!IsCrazyFour() && told.outcome == CardHandCompareResult::Win) {
    // Its banner counts no wins: a tie wins here, and counts as what it is.
    BaseStatReporter& record = StatController::FourCardPoker();
    round.compare == CardHandCompareResult::Draw ? record.ReportDraw(0) : record.ReportWin(1);
    record.ReportRound(1);
  }
  co_await AnimResult(told);

  static constexpr const char* kBonuses[] = {"", "Bonus Win", "Bad Beat Bonus", "Copy bonus Win"};
  if (round.bonusWin <= 0) co_return;
  _payoutPanel->MarkItem(_payoutPanel->GetItemBonus(round.userHand), true);
  co_await AnimBonus(
      round.bonusWin,
      FourCardSideBets::kAceUpHands[static_cast<size_t>(FourCardSideBets::GetAceUpWinType(round.userHand))],
      kBonuses[static_cast<size_t>(round.bonus)]);
}

Task FourCardClient::AnimSuperBonus(FourCardResult round) {
  if (round.superBonus.stake <= 0) co_return;
  PayoutTableItem* row = _payoutPanel->GetItem(round.superBonusType);
  _payoutPanel->MarkItem(row, round.superBonus.win >= 0);
  ApartShow show{.spot = _superBonus,
                 .winText = "Super Bonus Win",
                 .pushText = "Super Bonus push",
                 .loseText = "No Super Bonus Win"};
  co_await AnimApart(round.superBonus, show);
}

Task FourCardClient::AnimFold() {
  BaseStatReporter& record = Utility::GetStatReporterFromGameType(Utility::GetCurrentGameType());
  record.ReportRound(1);
  record.ReportFold(0);
  if (IsCrazyFour()) record.ReportLose(1);
  _cardController->DarkenUserCards();
  LoseMainBets(_superBonus);
  co_await Seconds(0.6f * _speed);
  if (_settingPanel->EnableShowCardAfterFold()) co_await AnimDealerHand(_server->DealerHand());
}

}  // namespace dealer
