#include "games/dealer/three_card/ThreeCardPokerClient.h"

#include "app/sound/SoundManager.h"
#include "cards/HandText.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "games/dealer/shared/DealerCards.h"
#include "games/dealer/three_card/ThreeCardPokerPayoutTable.h"
#include "games/dealer/three_card/ThreeCardPokerSettingPanel.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BettingSteps.h"

namespace dealer {

static constexpr GameType kGame = GameType::THREE_CARD_POKER;

static std::string NameOf(const CardHand& hand) {
  return Utility::GetRankStringFromInt(hand.HandRank, false);
}

static std::vector<int> MakingCards(const CardHand& hand) {
  return CardUtils::GetListIdFromListCard(ThreeCardPokerHandRanker::GetHighestCards(hand._listCard, hand));
}

void ThreeCardPokerClient::Start() {
  BaseGameScene::Start();
  Run(AnimateFirstStart(_settingPanel, [this] { _steps->Begin(); }));
}

bool ThreeCardPokerClient::StartRound() {
  return _server->RequestStartGame({.variant = _settingPanel->Variant(),
                                    .ante = Amount(kAnte),
                                    .pairPlus = Amount(kPairPlus),
                                    .sixCard = Amount(kSixCard),
                                    .pairSuited = Amount(kPairSuited),
                                    .straightUp = Amount(kStraightUp)});
}

// ---- the deal

Task ThreeCardPokerClient::AnimStartGame(ThreeCardPokerStart start) {
  BeginRound(start.Credit());
  co_await _cardController->Deal(start.deal.user, start.deal.dealer, start.deal.community);
  if (IsHoldem()) _cardController->board.cards[0]->AnimFlipCard();
  if (_server->Stakes().variant == ThreeCardPokerVariant::FaceUp) _cardController->dealer.cards[0]->AnimFlipCard();
  co_await Seconds(0.7f * _speed);
  co_await ShowUserHand(start.userHand, 1);
  if (NamesHands()) _userHandRankItem->ShowPokerHandRank(start.userHand, kGame, true, true);
  co_await Seconds(0.5f * _speed);
  co_await AnimPairPlus(start.pairPlus);
  co_await AnimPairSuited(start.pairSuited);
  co_await AnimAnteBonus(start);

  if (!IsHoldem()) {
    AskForPlay(start.allowedPlay);
    co_return;
  }
  _trail->MoveTo(_play->view);
  _buttons->Show({ButtonSets::Priced(_raise, Ante()), _fold});
}

Task ThreeCardPokerClient::ShowUserHand(CardHand hand, size_t openCards) {
  return _cardController->ShowUserHand(MakingCards(hand),
                                       DealerCards::Join(_cardController->user, _cardController->board, openCards));
}

Task ThreeCardPokerClient::AnimPairPlus(ThreeCardBetResult result) {
  if (Amount(kPairPlus) <= 0) co_return;
  _payoutTable->HightLightThreeCard(result.Hand);
  SideBetShow show{.spot = SpotOf(kPairPlus),
                   .back = result.Credit(),
                   .hand = NameOf(result.Hand),
                   .winText = "Pair Plus win",
                   .loseText = "Pair Plus lose"};
  co_await AnimSideBet(show);
}

Task ThreeCardPokerClient::AnimPairSuited(PairSuitedBetResult result) {
  static constexpr const char* kHands[] = {"Ace King Suited", "Ace + Ace",     "King + King",
                                           "Pair 22 -> QQ",   "2 Card Suited", ""};
  if (Amount(kPairSuited) <= 0) co_return;
  _payoutTable->MarkItem(_payoutTable->GetItem(result.WinType), result.Payout > 0);
  SideBetShow show{.spot = SpotOf(kPairSuited),
                   .back = result.Credit(),
                   .hand = kHands[static_cast<size_t>(result.WinType)],
                   .winText = "Pair/Suited win",
                   .loseText = "Pair/Suited lose"};
  co_await AnimSideBet(show);
}

Task ThreeCardPokerClient::AnimAnteBonus(ThreeCardPokerStart start) {
  if (start.anteBonus <= 0) co_return;
  _payoutTable->MarkItem(_payoutTable->GetItemThreeCardAnteBonus(start.userHand), true);
  co_await AnimBonus(start.anteBonus, NameOf(start.userHand), "Ante Bonus Win");
}

// ---- the player's decisions

void ThreeCardPokerClient::OnClickCheck3CardHoldem() {
  SoundManager::PlayButtonTapSound();
  _buttons->HideAll();
  _trail->Dissmiss();
  _server->RequestCheck();
}

Task ThreeCardPokerClient::AnimFirstRaise(CardHand userHand) {
  co_await Seconds(0.5f * _speed);
  _cardController->board.cards[1]->AnimFlipCard();
  co_await Seconds(0.7f * _speed);
  co_await ShowUserHand(userHand, 2);
  if (NamesHands()) _userHandRankItem->ShowPokerHandRank(userHand, kGame, false, true);
  co_await Seconds(0.5f * _speed);
  _trail->MoveTo(_play->view);
  _buttons->Show({ButtonSets::Priced(_raise, Ante()), _check}, {_fold});
}

// ---- the end

Task ThreeCardPokerClient::AnimEndGame(ThreeCardPokerEnd end) {
  if (end.playCount > 0) {
    co_await AnimShowdown(end);
  } else {
    co_await AnimFold();
  }
  const DealerCards& cards = *_cardController;
  SixCardShow sixCard{.bet = kSixCard,
                      .cards = DealerCards::Join(cards.user, cards.board),
                      .pays = _payoutTable,
                      .winText = "Six Card win",
                      .loseText = "Six Card lose"};
  sixCard.cards.insert(sixCard.cards.end(), cards.dealer.cards.begin(), cards.dealer.cards.end());
  co_await AnimSixCard(end.sixCard, sixCard);
  co_await AnimStraightUp(end.straightUp);
  co_await AnimRestart(_payoutTable);
}

Task ThreeCardPokerClient::AnimShowdown(ThreeCardPokerEnd end) {
  co_await Seconds(0.6f * _speed);
  if (IsHoldem()) {
    co_await _cardController->board.Flip();
    co_await Seconds(0.7f * _speed);
    co_await ShowUserHand(end.round.userHand, 3);
  }
  const bool isNew = IsHoldem() || !NamesHands();
  if (isNew) _userHandRankItem->ShowPokerHandRank(end.round.userHand, kGame, !NamesHands(), true);
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.8f * _speed);
  co_await AnimWinJackpotPoker();
  co_await AnimDealerHand(end.round);

  // The board can make both hands.
  if (IsHoldem() && end.round.compare == CardHandCompareResult::Win) co_await ShowUserHand(end.round.userHand, 3);
  RoundResult told = Told(end.round.ante, end.round.play);
  if (!end.round.isDealerQualified) told.text = "Dealer not qualified";
  co_await AnimResult(told);
  co_await AnimBlind(end.round);
}

Task ThreeCardPokerClient::AnimDealerHand(ThreeCardPokerResult round) {
  if (IsHoldem()) _cardController->ResetHightLight();
  co_await _cardController->ShowDealerHand(MakingCards(round.dealerHand),
                                           DealerCards::Join(_cardController->dealer, _cardController->board));
  const bool isSilent = !round.isDealerQualified && !IsHoldem();
  if (isSilent) {
    _dealerHandRankItem->ShowCustom("Dealer not qualified");
    co_await Seconds(1.3f * _speed);
  }
  if (!isSilent || _server->Stakes().variant == ThreeCardPokerVariant::FaceUp) {
    _dealerHandRankItem->ShowPokerHandRank(round.dealerHand, kGame, false, true);
    co_await Seconds(1.3f * _speed);
  }
  // Hands of one name: time to see what decides.
  if (round.dealerHand.HandRank == round.userHand.HandRank) co_await Seconds(1.35f * _speed);
}

Task ThreeCardPokerClient::AnimBlind(ThreeCardPokerResult round) {
  if (round.blind.stake <= 0) co_return;
  _payoutTable->MarkItem(_payoutTable->GetItemUltimateblind(round.userHand), round.blind.win > 0);
  ApartShow show{.spot = _blind,
                 .hand = NameOf(round.userHand),
                 .winText = "Blind Win",
                 .pushText = "Blind push",
                 .loseText = "No Blind Win"};
  co_await AnimApart(round.blind, show);
}

Task ThreeCardPokerClient::AnimFold() {
  StatController::ThreeCardPoker().ReportFold(0);
  _cardController->DarkenUserCards();
  LoseMainBets(_blind);
  co_await Seconds(0.6f * _speed);
  const bool areCardsNeeded =
      Amount(kSixCard) > 0 || Amount(kStraightUp) > 0 || _server->GetPokerJackpotType() != PokerJackpotType::None;
  if (!areCardsNeeded && !_settingPanel->EnableShowCardAfterFold()) co_return;
  co_await _cardController->board.Flip();
  co_await _cardController->dealer.Flip();
  co_await Seconds(1.2f * _speed);
  co_await AnimWinJackpotPoker();
}

Task ThreeCardPokerClient::AnimStraightUp(StraightUpBetResult result) {
  if (Amount(kStraightUp) <= 0) co_return;
  _cardController->ResetHightLight();
  co_await ShowUserHand(result.Hand, 3);
  _userHandRankItem->ShowPokerHandRank(result.Hand, kGame, false, true);
  _payoutTable->MarkItem(_payoutTable->GetItem(result.WinType), result.Payout > 0);
  SideBetShow show{
      .spot = SpotOf(kStraightUp),
      .back = result.Credit(),
      .hand = result.WinType == StraightUpWinType::AkqSuitedPlusPair ? "Mini Royal + Pair" : NameOf(result.Hand),
      .winText = "Straight/Up win",
      .loseText = "Straight/Up lose"};
  co_await AnimSideBet(show);
}

}  // namespace dealer
