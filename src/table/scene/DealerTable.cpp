#include "table/scene/DealerTable.h"

#include "app/player/UserController.h"
#include "cards/CardHandRanker.h"
#include "cards/HandText.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/PayoutPanelController.h"
#include "table/panels/PayoutTableItem.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

void DealerTable::AddSideBet(TableFrame& frame, const SpotStyle& line, PayoutTableItem* row,
                             std::function<bool()> isOffered) const {
  const auto showPays = [=, this] { _pays->ScrollToItem(row); };
  frame.steps->Add({.spots = {frame.AddSpot(line)},
                    .isOffered = std::move(isOffered),
                    .showPays = row ? showPays : std::function<void()>()});
}

void DealerTable::AddPlayBet(TableFrame& frame, const SpotStyle& style, const std::string& caption) {
  _play = frame.AddSpot(style);
  _bonus = std::make_unique<ChipSpot>(frame.chipView, frame.chipView->places.wins[0], ChipSpot::SideBet);
  const ButtonPlace places[] = {ButtonPlace::Bet, ButtonPlace::Bet2, ButtonPlace::Bet3};
  for (int i = 0; i < 3; ++i)
    _playButtons[i] = frame.buttons->AddButton(caption, places[i], "green", [=, this] { OnClickPlay(i + 1); });
  _fold = frame.buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [this] { OnClickFold(); });
}

void DealerTable::BeginRound(const Decimal& untold) {
  if (_pays) _pays->ScrollToTop();
  BaseGameScene::BeginRound(untold);
}

Task DealerTable::GiveUp(ChipSpot* sideBet) {
  _isGivenUp = true;
  _cardController->DarkenUserCards();
  LoseMainBets();
  if (sideBet && sideBet->total > 0) {
    DropBet(sideBet->total);
    sideBet->Settle(0);
    _baseChipController->Run(sideBet->MoveTo(false, false));
  }
  co_await Seconds(0.4f * _speed);
}

void DealerTable::AskForPlay(int bets, Button* free, bool canFold) {
  _trail->MoveTo(_play->view);
  ButtonSets::Set buttons = {free, canFold ? _fold : nullptr};
  for (int i = 1; i <= bets; ++i)
    buttons.push_back(ButtonSets::Priced(_playButtons[i - 1], Ante() * (LowestBet() + i - 1)));
  _buttons->Show(buttons, {canFold ? nullptr : _fold});
}

void DealerTable::OnClickPlay(int button) {
  const int antes = LowestBet() + button - 1;
  if (!CanBet(Ante() * antes)) return;
  Decide();
  if (RequestPlay(antes)) LayBet(_play, Ante() * antes, antes);
}

void DealerTable::OnClickFold() {
  Decide();
  _play->view->LightPlaces(0);
  RequestFold();
}

bool DealerTable::NamesHands() const {
  return _settings->EnableShowHandRank();
}

CardHandCompareResult DealerTable::OutcomeOf(const Decimal& win) {
  using enum CardHandCompareResult;
  return win > 0 ? Win : win < 0 ? Lose : Draw;
}

RoundResult DealerTable::Told(const MainBet& ante, const MainBet& play, bool hasMore) const {
  constexpr float kInPassing = 0.9f;
  RoundResult told{.outcome = OutcomeOf(ante.win + play.win)};
  if (hasMore) told.stay = kInPassing;
  told.Add(SpotOf(0), ante);
  told.Add(_play, play);
  return told;
}

Task DealerTable::ShowWhatDecides(CardHand user, CardHand dealer) {
  DealerCards& cards = *_cardController;
  if (user.HandRank != dealer.HandRank) {
    const bool isRelit = user.HandRank > dealer.HandRank && cards.board.Size() > 0;
    if (isRelit) cards.Run(cards.ShowUserHand(user));
    co_return;
  }
  DealerCards::ShowHighestCards(user.GetListCardID(), true, cards.user.cards);
  DealerCards::ShowHighestCards(dealer.GetListCardID(), false, DealerCards::Join(cards.dealer, cards.board));
  co_await Seconds(_speed);
}

// The player's cards, then the board's or the dealer's: the first five count.
Task DealerTable::ShowJackpotHand(const JackpotWin&) {
  const DealerCards& table = *_cardController;
  DealerCards::Cards cards = DealerCards::Join(table.user, table.board);
  cards.insert(cards.end(), table.dealer.cards.begin(), table.dealer.cards.end());
  DealerCards::Ids five;
  for (size_t i = 0; i < 5; ++i) five.push_back(cards[i]->ID());
  std::erase_if(cards, std::mem_fn(&CardView::IsCardBack));
  _litBefore.clear();
  for (CardView* card : cards) _litBefore.push_back({card, card->IsDark(), card->IsInUserFrame()});

  const CardHand hand = CardHandRanker::CalculateHandRankFromListCardID(five);
  _namedBefore = _userHandRankItem->Name();
  const std::string name = Utility::GetRankStringFromInt(hand.HandRank, true);
  if (!_namedBefore.empty() && name != _namedBefore) _userHandRankItem->ShowCustom(name);
  co_await _cardController->ShowUserHand(DealerCards::Making(hand), cards);
}

void DealerTable::HideJackpotHand() {
  for (const auto& [card, isDark, isInFrame] : _litBefore) {
    if (isDark) {
      card->DoBlackoutEffect(true);
    } else {
      isInFrame ? card->DoHightLightEffect(true) : card->DoNormalEffect(true);
    }
  }
  if (_userHandRankItem->Name() != _namedBefore) _userHandRankItem->ShowCustom(_namedBefore);
}

Task DealerTable::AnimBet(Decimal back, BetShow show) {
  // A bet that came back has no chips to wait for.
  static constexpr SideBetCue kPushed[] = {
      {SideBetCue::Text, 0.6f}, {SideBetCue::Home, 0.3f}, {SideBetCue::Money, 0.2f}, {SideBetCue::HideText, 0.1f}};
  const Decimal stake = show.spot->total;
  if (stake <= 0) co_return;
  if (_pays) _pays->MarkItem(show.row, back > 0);
  SideBetShow told{
      .spot = show.spot, .back = back, .hand = show.hand.empty() && show.row ? show.row->Hand() : show.hand};
  if (back == stake) {
    told.hand.clear();
    told.winText = show.spot->view->Style().name + " push";
    told.won = kPushed;
    if (show.row) show.row->MarkPush();
  }
  co_await AnimSideBet(told);
}

Task DealerTable::AnimOwnCardsBet(Decimal back, BetShow show, CardHand hand) {
  if (back > 0) _cardController->LightUserHand(_cardController->user.Ids());
  co_await AnimBet(back, show);
  if (back > 0) _cardController->LightUserHand(DealerCards::Making(hand));
}

Task DealerTable::AnimRestart(Ending ending) {
  // After a fold there's no result that leaves time to read the dealer's hand.
  const CardRow& dealer = _cardController->dealer;
  const bool isRead = std::exchange(_isGivenUp, false) && dealer.Size() > 0 && !dealer.cards.back()->IsCardBack();
  co_await Seconds((isRead ? 1 : 0.1f) * _speed);
  _userHandRankItem->Dissmiss();
  _dealerHandRankItem->Dissmiss();
  co_await _cardController->AnimMoveAllCardToPot();
  if (_pays) _pays->ResetHightLight();
  co_await FinishRound(ending);
}

Task DealerTable::AnimBonus(Decimal win, std::string hand, std::string text) {
  if (win <= 0) co_return;
  _misController->ShowTextWin(hand, text, win);
  co_await Seconds(0.3f * _speed);
  co_await _bonus->AddChipWinSidebet(win, Ante(), 0.5f);
  co_await Seconds(0.4f * _speed);
  co_await _bonus->MoveTo(true, true);
  _userMoneyPanel->Inc(win);
  co_await Seconds(0.6f * _speed);
  _misController->Hide();
}

Task DealerTable::AnimHandBet(SideBetResult result, std::vector<CardView*> cards, BetShow show) {
  if (show.spot->total <= 0) co_return;
  UserController::GetInstance().LogHighestHand(result.Hand._listCard, result.Hand.HandRank,
                                               Utility::GetCurrentGameType());
  const bool isHurried = HasSeveralSideBets();
  // What lost has no hand to show where others are waiting.
  if (isHurried && result.Payout <= 0) {
    co_await AnimBet(0, show);
    co_return;
  }
  _userHandRankItem->Dissmiss();
  _dealerHandRankItem->Dissmiss();
  show.hand = Utility::GetRankStringFromInt(result.Hand.HandRank, true);
  _userHandRankItem->ShowCustom(show.hand);
  _cardController->Run(_cardController->ShowUserHand(DealerCards::Making(result.Hand), cards));
  if (!isHurried) co_await Seconds(0.6f * _speed);
  co_await AnimBet(result.Credit(), show);
  _userHandRankItem->Dissmiss();
}
