#include "games/holdem/ultimate/UltimateTexasHoldemClient.h"

#include "app/player/UserController.h"
#include "cards/HandText.h"
#include "engine/view/Label.h"
#include "games/holdem/shared/HoldemCardView.h"
#include "games/holdem/ultimate/UltimateTexasHoldemPayout.h"
#include "games/holdem/ultimate/UltimateTexasHoldemSettingPanel.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/BaseTrailController.h"
#include "table/rules/PayLadder.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/Cloth.h"

namespace ultimate {

static constexpr GameType kGame = GameType::ULTIMATE_TEXAS_HOLDEM;
using Variant = UltimateTexasHoldemVariant;
using Phase = UltimateTexasHoldemPhase;

static std::string NameOf(const CardHand& hand) {
  return Utility::GetRankStringFromInt(hand.HandRank, true);
}

ChipSpot* UltimateTexasHoldemClient::SpotOf(Bet bet) const {
  return (*_steps)[bet].spots[0];
}
bool UltimateTexasHoldemClient::Has(Bet bet) const {
  return SpotOf(bet)->total > 0;
}
Decimal UltimateTexasHoldemClient::Ante() const {
  return _stakes.ante;
}

// ---- variants

// The bets of a variant: their names on the cloth and on the buttons, and their lines, which stand closer with the
// bonus on eights.
void UltimateTexasHoldemClient::ShowRules() {
  const Variant variant = _settingPanel->Variant();
  _payoutPanel->ShowRules(variant, _settingPanel->Pays());
  if (variant != _variant) _steps->Restart([=, this] { ShowVariant(variant); });
}

void UltimateTexasHoldemClient::ShowVariant(Variant variant) {
  _variant = variant;
  static constexpr const char* kMottos[] = {"ULTIMATE TEXAS HOLD'EM", "AUCKLAND RULE",   "FLORIDA VARIANT",
                                            "HEADS UP HOLD 'EM",      "JACKPOT HOLD'EM", "HOLD'EM 88"};
  _motto->SetText(kMottos[static_cast<size_t>(variant)]);
  const bool is88 = variant == Variant::Holdem88, isJackpot = variant == Variant::JackPotHoldem;
  const char* trips = is88 ? "7 card bonus" : isJackpot ? "Player bonus" : "Trips";
  const char* blind = variant == Variant::HeadUp ? "Odds" : isJackpot ? "X-tra" : "Blind";
  const char* const lines[] = {"Bonus 88", trips, "Bad beat", "Six Card", "Hole cards"};
  const int first = is88 ? 0 : 1, count = is88 ? 5 : 4;
  for (int line = first; line < 5; ++line) {
    SpotOf(static_cast<Bet>(kBonus88 + line))->view->SetStyle(Cloth::SideBet(lines[line], line - first, count));
  }
  SpotOf(kBonus88)->view->SetShown(is88);
  (*_steps)[kAnte].spots[1]->view->SetStyle(Cloth::RightAnte(blind));
  _play->view->SetStyle(Cloth::Play("Play", UltimateRules::FirstBets(variant).back()));
  _steps->Rename(kTrips, is88 ? "7 CARD" : isJackpot ? "PLAYER" : "TRIPS");
}

// ---- the deal

bool UltimateTexasHoldemClient::StartRound() {
  const auto bet = [this](Bet spot) { return (*_steps)[spot].amount; };
  _stakes = {.ante = bet(kAnte),
             .trips = bet(kTrips),
             .badBeat = bet(kBadBeat),
             .sixCard = bet(kSixCard),
             .holeCard = bet(kHoleCard),
             .bonus88 = bet(kBonus88),
             .variant = _settingPanel->Variant()};
  return _server->RequestStartGame(_stakes, _settingPanel->Pays());
}

Task UltimateTexasHoldemClient::HandleStartGame(UltimateDeal deal) {
  _deal = deal;
  BeginRound();
  co_await _cardController->Deal(deal.user, deal.dealer, deal.board);
  if (_stakes.variant == Variant::JackPotHoldem) co_await _cardController->OpenBoard(0, 1);
  const bool isOneSize = UltimateRules::FirstBets(_stakes.variant).size() == 1;
  _trail->MoveTo(_play->view);
  _buttons->Show(
      {ButtonSets::Priced(_bet, Ante() * 3), isOneSize ? nullptr : ButtonSets::Priced(_bigBet, Ante() * 4), _check},
      {_fold});
  ShowHint();
}

// ---- the player's decisions

void UltimateTexasHoldemClient::ShowHint() {
  if (!_settingPanel->EnableTrainMode()) return;
  const UltimateTexasHoldemAction hint = _server->Hint();
  if (hint == UltimateTexasHoldemAction::Check) return _buttons->ShowHint({_check});
  if (hint == UltimateTexasHoldemAction::Fold) return _buttons->ShowHint({_fold});
  _buttons->ShowHint({_bet, _bigBet});
}

void UltimateTexasHoldemClient::PlaceBet(int betCount) {
  if (!CanBet(Ante() * betCount)) return;
  Decide();
  if (_server->RequestBet(betCount)) LayBet(_play, Ante() * betCount, betCount);
}

void UltimateTexasHoldemClient::OnClickBet() {
  const Phase phase = _server->CurrentPhase();
  PlaceBet(phase == Phase::Flop ? 3 : phase == Phase::Turn ? 2 : 1);
}

void UltimateTexasHoldemClient::OnClickCheck() {
  Decide();
  _server->RequestCheck();
}

void UltimateTexasHoldemClient::OnClickFold() {
  Decide();
  _server->RequestFold();
}

Task UltimateTexasHoldemClient::ShowUserHand(CardHand hand) {
  if (!_settingPanel->EnableShowHandRank()) co_return;
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, kGame);
  _cardController->LightHand(hand, true);
  co_await Seconds(0.2f * _speed);
  _userHandRankItem->ShowPokerHandRank(hand, kGame, false, false);  // Report counts it
}

Task UltimateTexasHoldemClient::HandleTurnRound(CardHand hand) {
  co_await _cardController->OpenBoard(0, 3);
  co_await Ask(hand);
}

Task UltimateTexasHoldemClient::HandleRiverRound(CardHand hand) {
  co_await _cardController->OpenBoard(3, 2);
  co_await Ask(hand);
}

Task UltimateTexasHoldemClient::Ask(CardHand hand) {
  co_await Seconds(0.3f * _speed);
  co_await ShowUserHand(hand);
  _trail->MoveTo(_play->view);
  if (_server->CurrentPhase() == Phase::Turn) {
    _buttons->Show({ButtonSets::Priced(_bet, Ante() * 2), _check}, {_fold});
  } else {
    _buttons->Show({ButtonSets::Priced(_bet, Ante()), _fold});
  }
  ShowHint();
}

// ---- the end of a hand

// By the category of the player's last hand.
static void Report(const CardHand& hand) {
  using Record = StatReportUltimateTexasHoldem;
  static constexpr RankStep<void (*)(Record&)> kCounts[] = {
      {CardHandRank::ROYAL_FLUSH_RANK, [](Record& record) { record.ReportRoyalFlush(); }},
      {CardHandRank::STRAIGHT_FLUSH_RANK, [](Record& record) { record.ReportStraightFlush(); }},
      {CardHandRank::FOUR_OF_KIND_RANK, [](Record& record) { record.ReportFourOfKind(); }},
      {CardHandRank::FULL_HOUSE_RANK, [](Record& record) { record.ReportFullHouse(); }},
      {CardHandRank::FLUSH_RANK, [](Record& record) { record.ReportFlush(); }},
      {CardHandRank::STRAIGHT_RANK, [](Record& record) { record.ReportStraight(); }},
      {CardHandRank::THREE_OF_KIND_RANK, [](Record& record) { record.ReportThreeOfKind(); }},
      {CardHandRank::TWO_PAIR_RANK, [](Record& record) { record.ReportTwoPair(); }},
      {CardHandRank::ONE_PAIR_RANK, [](Record& record) { record.ReportOnePair(); }},
      {CardHandRank::HIGH_CARD_RANK, [](Record& record) { record.ReportHighCard(); }},
  };
  AtRank(kCounts, hand.HandRank)(StatController::UltimateTexasHoldem());
}

Task UltimateTexasHoldemClient::HandleEndGame(UltimateResult result) {
  co_await Seconds(0.2f * _speed);
  if (result.isFold) _baseChipController->LoseMainBets();
  const bool isFlorida = _stakes.variant == Variant::Florida;
  co_await ShowBoard(result);
  co_await AnimBonus88(result);
  if (!isFlorida) co_await AnimTrips(result);
  co_await AnimSixCard(result);
  co_await AnimWinJackpotPoker();
  const bool needsDealer = Has(kHoleCard) || (isFlorida && Has(kTrips));
  if (!result.isFold || needsDealer || _settingPanel->EnableShowCardAfterFold()) co_await ShowDealer(result);
  co_await AnimHoleCards(result);
  if (isFlorida) co_await AnimTrips(result);
  co_await AnimBadBeat(result);
  if (result.isFold) {
    BookFold();
  } else {
    co_await AnimMainBets(result);
  }
  Report(result.userHand);
  co_await _cardController->AnimMoveAllCardToPot();
  _payoutPanel->ResetHightLight();
  co_await FinishRound();
}

Task UltimateTexasHoldemClient::ShowBoard(UltimateResult result) {
  if (_cardController->IsBoardOpen()) co_return;  // and the hand was named with the last decision
  co_await _cardController->OpenBoard(0, 5);
  co_await Seconds(0.4f * _speed);
  co_await ShowUserHand(result.userHand);
  co_await Seconds(0.4f * _speed);
}

Task UltimateTexasHoldemClient::AnimBonus88(UltimateResult result) {
  static constexpr const char* kTexts[] = {"Four 8's & pocket 8's", "Four 8's", "Pocket 8's", "Three of 8", "Two of 8",
                                           "One 8 in hole",         ""};
  if (!Has(kBonus88)) co_return;
  _payoutPanel->ShowBonus88(result.bonus88.WinType);
  SideBetShow show{.spot = SpotOf(kBonus88),
                   .back = result.bonus88.Credit(),
                   .hand = kTexts[static_cast<size_t>(result.bonus88.WinType)],
                   .winText = "88 Bonus win",
                   .loseText = "Lose 88 Bonus"};
  co_await AnimSideBet(show);
}

Task UltimateTexasHoldemClient::AnimTrips(UltimateResult result) {
  if (!Has(kTrips)) co_return;
  const bool isJackpot = _stakes.variant == Variant::JackPotHoldem, is88 = _stakes.variant == Variant::Holdem88;
  _payoutPanel->ShowTrip(result.userHand, result.trips.Payout > 0);
  SideBetShow show{.spot = SpotOf(kTrips),
                   .back = result.trips.Credit(),
                   .hand = NameOf(result.userHand),
                   .winText = isJackpot ? "Player Bonus Win" : "Trips Win",
                   .loseText = isJackpot ? "Lose Player Bonus"
                               : is88    ? "Lose 7 card bonus"
                                         : "Lose Trips bet"};
  co_await AnimSideBet(show);
}

Task UltimateTexasHoldemClient::AnimSixCard(UltimateResult result) {
  if (!Has(kSixCard)) co_return;
  const SixCardBonusResult& sixCard = result.sixCard;
  _userHandRankItem->Dissmiss();
  UserController::GetInstance().LogHighestHand(sixCard.Hand._listCard, sixCard.Hand.HandRank, kGame);
  _cardController->LightHand(sixCard.Hand, sixCard.Payout > 0);
  co_await Seconds(0.3f * _speed);
  _payoutPanel->HightLightSixCard(sixCard.Hand, sixCard.Payout > 0);
  SideBetShow show{.spot = SpotOf(kSixCard),
                   .back = sixCard.Credit(),
                   .hand = NameOf(sixCard.Hand),
                   .winText = "Six Card win",
                   .loseText = "No six card bonus win"};
  co_await AnimSideBet(show);
  _cardController->LightNone();
  if (!result.isFold) co_await ShowUserHand(result.userHand);
}

Task UltimateTexasHoldemClient::AnimHoleCards(UltimateResult result) {
  if (!Has(kHoleCard)) co_return;
  _payoutPanel->ShowHoleCardBonus(result.holeCard.WinType);
  SideBetShow show{.spot = SpotOf(kHoleCard),
                   .back = result.holeCard.Credit(),
                   .hand = HoleCardBonus::Text(result.holeCard.WinType, _deal.user),
                   .winText = "Hole Card Bonus win",
                   .loseText = "Lose Hole Card Bonus"};
  co_await AnimSideBet(show);
}

Task UltimateTexasHoldemClient::AnimBadBeat(UltimateResult result) {
  if (!Has(kBadBeat)) co_return;
  _payoutPanel->ShowBadBeat(result.badBeat.Hand, result.badBeat.Payout > 0);
  SideBetShow show{.spot = SpotOf(kBadBeat),
                   .back = result.badBeat.Credit(),
                   .hand = NameOf(result.badBeat.Hand),
                   .winText = "Bad Beat Win",
                   .loseText = "Lose Bad Beat"};
  co_await AnimSideBet(show);
}

Task UltimateTexasHoldemClient::ShowDealer(UltimateResult result) {
  co_await _cardController->OpenDealer();
  co_await Seconds(0.4f * _speed);
  if (!_settingPanel->EnableShowHandRank()) co_return;
  _cardController->LightHand(result.dealerHand, false);
  _dealerHandRankItem->ShowPokerHandRank(result.dealerHand, kGame, false, false);
  co_await Seconds(0.8f * _speed);
}

// A blind that wins is told like a side bet: it pays by the hand.
Task UltimateTexasHoldemClient::AnimBlind(UltimateResult result) {
  const bool isWon = result.outcome == CardHandCompareResult::Win;
  _payoutPanel->ShowBlind(result.userHand, isWon, true);
  SideBetShow show{.spot = (*_steps)[kAnte].spots[1],
                   .back = result.blind.back,
                   .hand = NameOf(result.userHand),
                   .winText = _stakes.variant == Variant::HeadUp          ? "Odds Win"
                              : _stakes.variant == Variant::JackPotHoldem ? "X-tra Win"
                                                                          : "Blind Win"};
  co_await AnimSideBet(show);
}

Task UltimateTexasHoldemClient::AnimMainBets(UltimateResult result) {
  const bool isWon = result.outcome == CardHandCompareResult::Win;
  if (!result.isDealerQualified) {
    _misController->ShowPushObject("Dealer not qualified");
    co_await Seconds(0.9f * _speed);
    if (result.outcome != CardHandCompareResult::Draw) {
      _misController->ShowPushObject("Ante push");
      co_await Seconds(0.8f * _speed);
    }
    _misController->Hide();
  }
  // Hands of one name: time to see what decides.
  if (result.userHand.HandRank == result.dealerHand.HandRank) co_await Seconds(_speed);
  if (isWon) _cardController->LightHand(result.userHand, true);
  const bool isBlindPaid = result.blind.win > 0;
  if (isBlindPaid) co_await AnimBlind(result);
  const bool hadOdds = _stakes.variant == Variant::HeadUp && result.isDealerQualified;
  if (hadOdds && result.blind.back <= 0) _payoutPanel->ShowBlind(result.userHand, false, false);

  const std::vector<ChipSpot*>& ante = (*_steps)[kAnte].spots;
  RoundResult told{.outcome = result.outcome};
  told.bets.push_back({.spot = ante[0], .win = result.ante.win, .back = result.ante.back});
  if (!isBlindPaid) told.bets.push_back({.spot = ante[1], .win = 0, .back = result.blind.back});
  told.bets.push_back({.spot = _play, .win = result.play.win, .back = result.play.back});
  co_await AnimResult(told);
}

}  // namespace ultimate
