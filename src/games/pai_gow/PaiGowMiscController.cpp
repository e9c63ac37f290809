#include "games/pai_gow/PaiGowMiscController.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "table/scene/TableFrame.h"

namespace pai_gow {

namespace {
constexpr float kUserName = -352, kUserVerdict = -440, kDealerName = 14, kDealerVerdict = 262;
constexpr float kDarkness = 0.47f;
using Cards = PaiGowPokerCardController;
}  // namespace

PaiGowMiscController* PaiGowMiscController::Make(const TableFrame& frame, PaiGowPokerCardController* cards) {
  auto* hands = Build::Group(frame.messages, {}, "hands")->Add<PaiGowMiscController>();
  hands->_cards = cards;
  // Above the cloth and the panels, below chips and cards.
  Image* mask = Build::Picture(frame.panels, "ui/white", {}, {1920, 1080});
  mask->SetCoversScreen(true);
  mask->SetColor(Color::Hex(0).WithAlpha(kDarkness));
  hands->_showdownMask = mask->Owner();
  hands->_showdownMask->SetActive(false);
  for (const HandSide side : {HandSide::Low, HandSide::High}) {
    const float x = Cards::ColumnOf(side);
    hands->_panels[true][side == HandSide::High] = PaigowPokerCardPanel::Make(hands->Owner(), {x, kUserName}, true);
    hands->_panels[false][side == HandSide::High] = PaigowPokerCardPanel::Make(hands->Owner(), {x, kDealerName}, false);
  }
  Image* tieBreak = Build::Plate(hands->Owner(), {0, 20}, {360, 88}, "ui/label-gold");
  Build::Text(tieBreak->Owner(), "TIE BREAK", {}, 56)->SetHeavy(true);
  hands->_tieBreakItem = tieBreak->Owner();
  hands->_tieBreakItem->SetActive(false);
  return hands;
}

// ---- names

static void ShowName(PaigowPokerCardPanel* panel, const CardHand& hand, bool isQualified, bool isWheelHigh) {
  if (isWheelHigh && CardHandComparer::Is1234SecondHighestStraight(hand))
    return panel->ShowName("The Wheel", isQualified);
  panel->ShowHandRank(hand, isQualified);
}

void PaiGowMiscController::ShowUserHand(const CardHand& low, const CardHand& high, bool isQualified, bool isWheelHigh) {
  for (PaigowPokerCardPanel* panel : _panels[true]) panel->PutName();
  ShowName(PanelOf(HandSide::Low, true), low, isQualified, isWheelHigh);
  ShowName(PanelOf(HandSide::High, true), high, isQualified, isWheelHigh);
}

void PaiGowMiscController::ShowDealerHand(const CardHand& low, const CardHand& high, bool isWheelHigh) {
  for (const HandSide side : {HandSide::Low, HandSide::High}) {
    PaigowPokerCardPanel* panel = PanelOf(side, false);
    panel->PutName(Vec2{Cards::ColumnOf(side), kDealerVerdict});
    ShowName(panel, side == HandSide::Low ? low : high, true, isWheelHigh);
  }
}

void PaiGowMiscController::DismissHands(bool isUser) {
  for (PaigowPokerCardPanel* panel : _panels[isUser]) panel->DismissHandRank();
}

// ---- the showdown

void PaiGowMiscController::ShowDarkness(bool isShown) {
  constexpr float kSeconds = 0.5f;
  if (isShown) {
    _showdownMask->SetActive(true);
    _showdownMask->SetAlpha(0);
    Tween::Fade(_showdownMask, 1, kSeconds * _speed);
  } else {
    Tween::Fade(_showdownMask, 0, kSeconds * _speed).Then([mask = _showdownMask] { mask->SetActive(false); });
  }
}

Task PaiGowMiscController::AnimShowdown(PaiGowResult round, bool isWheelHigh) {
  ShowDarkness(true);
  Cards::Darken(_cards->user);
  Cards::Darken(_cards->dealer);
  co_await Seconds(0.2f * _speed);
  co_await Compare(HandSide::Low, round.low, round.dealer2, isWheelHigh);
  co_await Compare(HandSide::High, round.high, round.dealer5, isWheelHigh);
  if (round.useTieBreak) co_await ShowTieBreak(round);
  for (PaigowPokerCardPanel* panel : _panels[true]) panel->MoveResultToName();
  ShowDarkness(false);
  co_await Seconds(0.3f * _speed);
}

// A push darkens both, as it wins for the dealer.
static void ShowWinner(const Cards::Cards& user, const Cards::Cards& dealer, CardHandCompareResult result) {
  if (result != CardHandCompareResult::Win) Cards::Darken(user);
  if (result != CardHandCompareResult::Lose) Cards::Darken(dealer);
}

Task PaiGowMiscController::Compare(HandSide side, CardHandCompareResult result, CardHand dealerHand, bool isWheelHigh) {
  const Cards::Cards user = Cards::HandOf(_cards->user, side), dealer = Cards::HandOf(_cards->dealer, side);
  PaigowPokerCardPanel *userPanel = PanelOf(side, true), *dealerPanel = PanelOf(side, false);
  const float x = Cards::ColumnOf(side);
  Cards::Undarken(user);
  Cards::Undarken(dealer);
  _cards->MoveDealerHand(side, true);
  co_await Seconds(0.35f * _speed);
  dealerPanel->PutName();
  ShowName(dealerPanel, dealerHand, true, isWheelHigh);
  co_await Seconds(0.4f * _speed);

  ShowWinner(user, dealer, result);
  userPanel->ShowResult(result, {x, kUserVerdict});
  dealerPanel->ShowResult(result, {x, kDealerName});
  dealerPanel->MoveResultToName();
  co_await Seconds(0.55f * _speed);

  dealerPanel->DismissHandRank();
  dealerPanel->MoveResult({x, kDealerVerdict});
  _cards->MoveDealerHand(side, false);
  co_await Seconds(0.3f * _speed);
}

// The own extra card lies down on the high hand, so all others are dark meanwhile.
Task PaiGowMiscController::ShowTieBreak(PaiGowResult round) {
  _tieBreakItem->SetActive(true);
  _tieBreakItem->SetAlpha(0);
  Tween::Fade(_tieBreakItem, 1, 0.35f * _speed);
  co_await Seconds(0.9f * _speed);
  Tween::Fade(_tieBreakItem, 0, 0.35f * _speed).Then([item = _tieBreakItem] { item->SetActive(false); });
  co_await Seconds(0.35f * _speed);
  Cards::Darken(_cards->user);
  Cards::Darken(_cards->dealer);
  Cards::Undarken({_cards->userExtra, _cards->dealerExtra});
  _cards->MoveExtraCards(true);
  co_await Seconds(0.5f * _speed);
  if (_cards->dealerExtra->IsCardBack()) _cards->dealerExtra->AnimFlipCard();
  co_await Seconds(0.7f * _speed);
  ShowWinner({_cards->userExtra}, {_cards->dealerExtra}, round.Outcome());
  co_await Seconds(0.9f * _speed);
  _cards->MoveExtraCards(false);
  for (const auto& [side, result] : {std::pair(HandSide::Low, round.low), std::pair(HandSide::High, round.high)}) {
    Cards::Undarken(Cards::HandOf(result == CardHandCompareResult::Win ? _cards->user : _cards->dealer, side));
  }
  co_await Seconds(0.4f * _speed);
}

void PaiGowMiscController::Dismiss(bool anim) {
  for (const auto& side : _panels) {
    for (PaigowPokerCardPanel* panel : side) panel->Reset(anim);
  }
}

}  // namespace pai_gow
