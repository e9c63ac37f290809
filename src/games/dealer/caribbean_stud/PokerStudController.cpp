#include "games/dealer/caribbean_stud/PokerStudController.h"

#include "app/player/UserController.h"
#include "cards/HandText.h"
#include "games/dealer/caribbean_stud/PokerStudPayoutTable.h"
#include "games/dealer/caribbean_stud/PokerStudSwitchCardPanel.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/ButtonSets.h"
#include "table/settings/BaseSettingPanel.h"

namespace dealer {

static constexpr GameType kGame = GameType::CARIBEAN_POKER;

// ---- the deal

Task PokerStudController::AnimDealCard(PokerStudDeal deal, CardHand userHand, SixCardBonusResult sixCard) {
  BeginRound(sixCard.Credit());
  co_await _cardController->Deal(deal.user, deal.dealer);
  _cardController->dealer.cards[0]->AnimFlipCard();
  co_await Seconds(0.3f * _speed);
  BetShow show{.spot = SpotOf(kSixCard), .row = _payoutTable->GetItemSixCard(sixCard.Hand.HandRank)};
  co_await AnimHandBet(sixCard, DealerCards::Join(_cardController->user, _cardController->dealer, 1), show);
  if (Amount(kSixCard) > 0) _cardController->ResetHightLight();
  ShowUserHand(userHand, true);
  co_await AnimWinJackpotPoker();
  AskForBet();
}

void PokerStudController::ShowUserHand(const CardHand& hand, bool isNew) {
  _userHand = hand;
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, kGame);
  _cardController->LightUserHand(DealerCards::Making(hand));
  if (NamesHands()) _userHandRankItem->ShowPokerHandRank(hand, kGame, isNew, false);
}

void PokerStudController::AskForBet() {
  AskForPlay(1, _server->CanSwitch() ? _switch : nullptr);
}

// ---- the switch

void PokerStudController::OnClickSwitchCard() {
  _userHandRankItem->Dissmiss();
  ShowSwitchPrice();
  _switchCardPanel->Show(_cardController->user.cards, {_cardController->dealer.cards[0]->Owner(), _buttons->Owner()});
}

void PokerStudController::ShowSwitchPrice() {
  const size_t cards = _switchCardPanel->GetListSwitchCardID().size();
  ButtonSets::Priced(_confirm, _server->SwitchPrice(cards));
  cards > 0 ? _buttons->Show({_cancel, _confirm}) : _buttons->Show({_cancel}, {_confirm});
}

void PokerStudController::OnClickDoneSwitchCard(bool willSwitch) {
  const std::vector<int> cards = _switchCardPanel->GetListSwitchCardID();
  if (willSwitch) {
    // The bet that follows must be covered, too.
    if (cards.empty() || !CanBet(_server->SwitchFee(cards.size()) + _server->Stakes().Bet())) return;
    _buttons->HideAll();
  }
  _switchCardPanel->Dismiss();
  if (willSwitch) {
    _server->RequestSwitchCard(cards);
    return;
  }
  ShowUserHand(_userHand, false);
  AskForBet();
}

Task PokerStudController::AnimSwitchCard(std::vector<int> out, std::vector<int> in, CardHand userHand, Decimal fee) {
  co_await AnimFee(fee);
  co_await _cardController->SwitchCards(out, in);
  co_await Seconds(0.5f * _speed);
  ShowUserHand(userHand, true);
  co_await Seconds(0.5f * _speed);
  // The bankroll may have been made smaller meanwhile: then the player is asked.
  const bool betsByItself =
      out.size() == PokerStudRules::kSwitchThatBets && BaseGameServer::CanCover(_server->Stakes().Bet());
  betsByItself ? OnClickPlay(1) : AskForBet();
}

Task PokerStudController::AnimFee(Decimal fee) {
  for (int i = 0; Ante() * i < fee; ++i) {
    _fee->AddStack(_feePlaces[static_cast<size_t>(i)], Ante());
    _userMoneyPanel->Inc(-Ante());
    co_await Seconds(0.3f * _speed);
  }
  co_await Seconds(0.5f * _speed);
  co_await _fee->MoveTo(false, false);
  co_await Seconds(0.4f * _speed);
}

// ---- the end

Task PokerStudController::AnimDealerHand(CardHand hand) {
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.5f * _speed);
  co_await _cardController->ShowDealerHand(hand);
  _dealerHandRankItem->ShowPokerHandRank(hand, kGame, false, false);
  co_await Seconds(0.9f * _speed);
}

Task PokerStudController::AnimateResult(PokerStudResultResponse result) {
  co_await Seconds(0.3f * _speed);
  if (!NamesHands()) _userHandRankItem->ShowPokerHandRank(result.userHand, kGame, true, false);
  co_await AnimDealerHand(result.dealerHand);
  co_await ShowWhatDecides(result.userHand, result.dealerHand);

  RoundResult told = Told(result.ante, result.bet);
  if (!result.isQualified) {
    told.text = "Dealer not qualified";
  } else if (told.outcome == CardHandCompareResult::Win) {
    _payoutTable->MarkItem(_payoutTable->GetItemBet(result.userHand), true);
    told.text = Utility::GetRankStringFromInt(result.userHand.HandRank, true);
  }
  co_await AnimResult(told);
  BetShow powerPlay{.spot = SpotOf(kPowerPlay), .row = _payoutTable->GetItemPowerPlay(result.powerPlay)};
  co_await AnimBet(result.powerPlay.Credit(), powerPlay);
  co_await AnimRestart();
}

Task PokerStudController::AnimFoldAndRestart(CardHand dealerHand) {
  BookFold();
  co_await GiveUp(SpotOf(kPowerPlay));
  if (_settings->EnableShowCardAfterFold()) co_await AnimDealerHand(dealerHand);
  RequestShowRatePanel(false);
  co_await AnimRestart(Ending::Waiting);
}

}  // namespace dealer
