#include "games/dealer/three_card/ThreeCardPokerClient.h"

#include "cards/HandText.h"
#include "games/dealer/three_card/ThreeCardPokerPayoutTable.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseTrailController.h"
#include "table/settings/BaseSettingPanel.h"

namespace dealer {

static constexpr GameType kGame = GameType::THREE_CARD_POKER;

static std::string NameOf(const CardHand& hand) {
  return Utility::GetRankStringFromInt(hand.HandRank, false);
}

// ---- the deal

Task ThreeCardPokerClient::AnimStartGame(ThreeCardPokerStart start) {
  BeginRound(start.Credit());
  DropBet(_server->Stakes().Fee());
  co_await _cardController->Deal(start.deal.user, start.deal.dealer, start.deal.community);
  if (IsHoldem()) _cardController->board.cards[0]->AnimFlipCard();
  if (_server->Stakes().variant == ThreeCardPokerVariant::FaceUp) _cardController->dealer.cards[0]->AnimFlipCard();
  co_await Seconds(0.4f * _speed);
  co_await _cardController->ShowUserHand(start.userHand);
  if (NamesHands()) _userHandRankItem->ShowPokerHandRank(start.userHand, kGame, true, true);
  co_await Seconds(0.3f * _speed);
  co_await AnimDealBets(start);
  AskForPlay(start.allowedPlay);
}

Task ThreeCardPokerClient::AnimDealBets(ThreeCardPokerStart start) {
  BetShow pairPlus{.spot = SpotOf(kPairPlus),
                   .row = _payoutTable->GetItemPairPlus(start.pairPlus.Hand),
                   .hand = NameOf(start.pairPlus.Hand)};
  co_await AnimBet(start.pairPlus.Credit(), pairPlus);
  BetShow pairSuited{.spot = SpotOf(kPairSuited),
                     .row = _payoutTable->GetItem(start.pairSuited.WinType),
                     .hand = Utility::NameOfPair(start.deal.user)};
  co_await AnimOwnCardsBet(start.pairSuited.Credit(), pairSuited, start.userHand);
  if (start.anteBonus <= 0) co_return;
  _payoutTable->MarkItem(_payoutTable->GetItemThreeCardAnteBonus(start.userHand), true);
  co_await AnimBonus(start.anteBonus, NameOf(start.userHand), "Ante bonus win");
}

// ---- the player's decisions

void ThreeCardPokerClient::OnClickCheck3CardHoldem() {
  Decide();
  _server->RequestCheck();
}

Task ThreeCardPokerClient::AnimFirstRaise(CardHand userHand) {
  co_await Seconds(0.3f * _speed);
  _cardController->board.cards[1]->AnimFlipCard();
  co_await Seconds(0.4f * _speed);
  co_await _cardController->ShowUserHand(userHand);
  if (NamesHands()) _userHandRankItem->ShowPokerHandRank(userHand, kGame, false, true);
  co_await Seconds(0.3f * _speed);
  AskForPlay(1, _check, false);
}

// ---- the end

Task ThreeCardPokerClient::AnimEndGame(ThreeCardPokerEnd end) {
  if (end.playCount > 0) {
    co_await AnimShowdown(end);
  } else {
    co_await AnimFold();
  }
  co_await AnimLastBets(end);
  co_await AnimRestart();
}

Task ThreeCardPokerClient::AnimShowdown(ThreeCardPokerEnd end) {
  co_await Seconds(0.3f * _speed);
  if (IsHoldem()) {
    co_await _cardController->board.Flip();
    co_await Seconds(0.4f * _speed);
    co_await _cardController->ShowUserHand(end.round.userHand);
  }
  const bool isNew = IsHoldem() || !NamesHands();
  if (isNew) _userHandRankItem->ShowPokerHandRank(end.round.userHand, kGame, !NamesHands(), true);
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.3f * _speed);
  co_await AnimWinJackpotPoker();
  co_await AnimDealerHand(end.round);

  const bool hasMore = end.round.blind.stake > 0 || Amount(kSixCard) > 0 || Amount(kStraightUp) > 0;
  RoundResult told = Told(end.round.ante, end.round.play, hasMore);
  // It's no reason to lose.
  if (!end.round.isDealerQualified && told.outcome == CardHandCompareResult::Win) told.text = "Dealer not qualified";
  co_await AnimResult(told);
  const Decimal back = end.round.blind.Credit();
  BetShow blind{.spot = _blind,
                .row = back > 0 ? _payoutTable->GetItemUltimateblind(end.round.userHand) : nullptr,
                .hand = NameOf(end.round.userHand)};
  co_await AnimBet(back, blind);
}

Task ThreeCardPokerClient::AnimDealerHand(ThreeCardPokerResult round) {
  if (IsHoldem()) _cardController->ResetHightLight();
  co_await _cardController->ShowDealerHand(round.dealerHand);
  const bool isSilent = !round.isDealerQualified && !IsHoldem();
  if (isSilent) {
    _dealerHandRankItem->ShowCustom("Dealer not qualified");
    co_await Seconds(0.9f * _speed);
  }
  if (!isSilent || _server->Stakes().variant == ThreeCardPokerVariant::FaceUp) {
    _dealerHandRankItem->ShowPokerHandRank(round.dealerHand, kGame, false, true);
    co_await Seconds(0.7f * _speed);
  }
  co_await ShowWhatDecides(round.userHand, round.dealerHand);
}

Task ThreeCardPokerClient::AnimFold() {
  BookFold();
  co_await GiveUp(_blind);
  const bool isJackpot = _server->GetPokerJackpotType() != PokerJackpotType::None;
  // With a board, the jackpot's hand needs no dealer.
  const bool isDealerShown = _settings->EnableShowCardAfterFold() || Amount(kSixCard) > 0 || (isJackpot && !IsHoldem());
  if (!isDealerShown && !isJackpot && Amount(kStraightUp) <= 0) co_return;
  if (IsHoldem()) _userHandRankItem->Dissmiss();  // with the rest of the board it's another hand
  co_await _cardController->board.Flip();
  if (isDealerShown) co_await _cardController->dealer.Flip();
  co_await Seconds(0.8f * _speed);
  co_await AnimWinJackpotPoker();
}

// The cards of this hand, and those of which there are two or more.
static std::vector<int> WithPair(const CardHand& hand, const std::vector<CardView*>& all) {
  std::vector<int> ids = hand.GetListCardID();
  for (const CardView* card : all) {
    const bool isPaired = std::ranges::count(all, card->RankNumber(), &CardView::RankNumber) > 1;
    if (isPaired && !CardUtils::HasCardID(card->ID(), ids)) ids.push_back(card->ID());
  }
  return ids;
}

Task ThreeCardPokerClient::AnimLastBets(ThreeCardPokerEnd end) {
  const DealerCards& cards = *_cardController;
  std::vector<CardView*> all = DealerCards::Join(cards.user, cards.board);
  all.insert(all.end(), cards.dealer.cards.begin(), cards.dealer.cards.end());
  BetShow sixCard{.spot = SpotOf(kSixCard), .row = _payoutTable->GetItemSixCard(end.sixCard.Hand.HandRank)};
  co_await AnimHandBet(end.sixCard, all, sixCard);
  if (Amount(kStraightUp) <= 0) co_return;

  const StraightUpBetResult& result = end.straightUp;
  const bool hasPair = result.WinType == StraightUpWinType::AkqSuitedPlusPair;
  _cardController->ResetHightLight();
  co_await _cardController->ShowUserHand(result.Hand);
  if (hasPair) _cardController->LightUserHand(WithPair(result.Hand, DealerCards::Join(cards.user, cards.board)));
  BetShow straightUp{.spot = SpotOf(kStraightUp),
                     .row = _payoutTable->GetItem(result.WinType),
                     .hand = hasPair ? "Mini royal + pair" : NameOf(result.Hand)};
  _userHandRankItem->ShowCustom(NameOf(result.Hand));
  co_await AnimBet(result.Credit(), straightUp);
}

}  // namespace dealer
