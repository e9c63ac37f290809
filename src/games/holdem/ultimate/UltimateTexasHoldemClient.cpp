#include "games/holdem/ultimate/UltimateTexasHoldemClient.h"

#include "app/player/UserController.h"
#include "cards/HandText.h"
#include "engine/view/Label.h"
#include "games/holdem/ultimate/UltimateStats.h"
#include "games/holdem/ultimate/UltimateTexasHoldemPayout.h"
#include "games/holdem/ultimate/UltimateTexasHoldemSettingPanel.h"
#include "stats/records/StatController.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseMiscController.h"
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
                                            "HEADS UP HOLD'EM",       "JACKPOT HOLD'EM", "HOLD'EM 88"};
  _motto->SetText(kMottos[static_cast<size_t>(variant)]);
  const bool is88 = variant == Variant::Holdem88, isJackpot = variant == Variant::JackPotHoldem;
  const char* trips = is88 ? "7-Card Bonus" : isJackpot ? "Player Bonus" : "Trips";
  const char* blind = variant == Variant::HeadUp ? "Odds" : isJackpot ? "X-tra" : "Blind";
  const char* const lines[] = {"Bonus 88", trips, "Bad Beat", "Six Card", "Hole Cards"};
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
  const UltimateStakes stakes{.ante = Ante(),
                              .trips = Amount(kTrips),
                              .badBeat = Amount(kBadBeat),
                              .sixCard = Amount(kSixCard),
                              .holeCard = Amount(kHoleCard),
                              .bonus88 = Amount(kBonus88),
                              .variant = _variant};
  return _server->RequestStartGame(stakes, _settingPanel->Pays());
}

Task UltimateTexasHoldemClient::HandleStartGame(HoldemDeal deal) {
  BeginRound();
  co_await _cardController->Deal(deal.user, deal.dealer, deal.board);
  if (_variant == Variant::JackPotHoldem) co_await _cardController->board.Flip(0.2f, 1);
  Ask();
}

// ---- the player's decisions

void UltimateTexasHoldemClient::Ask() {
  const bool isLast = _server->CurrentPhase() == Phase::River;
  AskForPlay(static_cast<int>(_server->Bets().size()), isLast ? nullptr : _check, isLast);
  ShowHint();
}

void UltimateTexasHoldemClient::ShowHint() {
  if (_server->Bets().empty()) return;
  if (!_settingPanel->EnableTrainMode()) return _buttons->ShowHint({});
  const UltimateTexasHoldemAction hint = _server->Hint();
  if (hint == UltimateTexasHoldemAction::Check) return _buttons->ShowHint({_check});
  if (hint == UltimateTexasHoldemAction::Fold) return _buttons->ShowHint({_fold});
  _buttons->ShowHint({_playButtons[0], _playButtons[1]});
}

void UltimateTexasHoldemClient::OnClickCheck() {
  Decide();
  _server->RequestCheck();
}

Task UltimateTexasHoldemClient::OpenBoard(size_t cards, CardHand hand) {
  co_await _cardController->board.Flip(0.2f, cards);
  co_await Seconds(0.3f * _speed);
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, kGame);
  ShowUserHand(hand);
}

void UltimateTexasHoldemClient::ShowUserHand(const CardHand& hand) {
  if (!NamesHands()) return;
  _userHandRankItem->ShowPokerHandRank(hand, kGame, false, false);  // Report counts it
  _cardController->LightUserHand(DealerCards::Making(hand));
}

Task UltimateTexasHoldemClient::HandleTurnRound(CardHand hand) {
  co_await OpenBoard(3, hand);
  Ask();
}

Task UltimateTexasHoldemClient::HandleRiverRound(CardHand hand) {
  co_await OpenBoard(5, hand);
  Ask();
}

// ---- the end of a hand

// By the category of the player's last hand.
static void Report(const CardHand& hand) {
  using Record = UltimateStats;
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
  AtRank(kCounts, hand.HandRank)(StatController::Record<UltimateStats>());
}

Task UltimateTexasHoldemClient::HandleEndGame(UltimateResult result) {
  const bool isFlorida = _variant == Variant::Florida;
  if (result.isFold) {
    BookFold();
    co_await GiveUp();
  } else if (_cardController->board.cards.back()->IsCardBack()) {
    co_await OpenBoard(5, result.userHand);
  }
  co_await AnimBonus88(result.bonus88);
  if (!isFlorida) co_await AnimTrips(result.trips);
  co_await AnimSixCard(result.sixCard);
  // The six cards have made a hand of their own.
  if (!result.isFold && !_userHandRankItem->Owner()->ActiveSelf()) ShowUserHand(result.userHand);
  co_await AnimWinJackpotPoker();
  const bool isDealerNeeded = Amount(kHoleCard) > 0 || (isFlorida && Amount(kTrips) > 0);
  if (!result.isFold || isDealerNeeded || _settings->EnableShowCardAfterFold()) co_await ShowDealer(result.dealerHand);
  co_await AnimHoleCards(result.holeCard, result.userHand);
  // The bet has lit the player's hand.
  if (result.holeCard.Credit() > 0 && NamesHands()) co_await _cardController->ShowDealerHand(result.dealerHand);
  if (isFlorida) co_await AnimTrips(result.trips);
  co_await AnimBadBeat(result.badBeat);
  if (!result.isFold) co_await AnimMainBets(result);
  Report(result.userHand);
  co_await AnimRestart();
}

Task UltimateTexasHoldemClient::ShowDealer(CardHand hand) {
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.3f * _speed);
  if (!NamesHands()) co_return;
  _dealerHandRankItem->ShowPokerHandRank(hand, kGame, false, false);
  _cardController->Run(_cardController->ShowDealerHand(hand));
  co_await Seconds(0.6f * _speed);
}

Task UltimateTexasHoldemClient::AnimBonus88(UltimateBonus88Result result) {
  BetShow show{.spot = SpotOf(kBonus88), .row = _payoutPanel->Bonus88(result.WinType)};
  co_await AnimBet(result.Credit(), show);
}

Task UltimateTexasHoldemClient::AnimTrips(SideBetResult result) {
  BetShow show{.spot = SpotOf(kTrips), .row = _payoutPanel->Trips(result), .hand = NameOf(result.Hand)};
  co_await AnimBet(result.Credit(), show);
}

Task UltimateTexasHoldemClient::AnimSixCard(SixCardBonusResult result) {
  BetShow show{.spot = SpotOf(kSixCard), .row = _payoutPanel->GetItemSixCard(result.Hand.HandRank)};
  co_await AnimHandBet(result, DealerCards::Join(_cardController->user, _cardController->board, 4), show);
}

Task UltimateTexasHoldemClient::AnimHoleCards(HoleCardResult result, CardHand hand) {
  BetShow show{.spot = SpotOf(kHoleCard),
               .row = _payoutPanel->HoleCards(result.WinType),
               .hand = HoleCardBonus::Text(result.WinType, _server->Deal().user)};
  co_await AnimOwnCardsBet(result.Credit(), show, hand);
}

Task UltimateTexasHoldemClient::AnimBadBeat(SideBetResult result) {
  BetShow show{.spot = SpotOf(kBadBeat), .row = _payoutPanel->BadBeat(result), .hand = NameOf(result.Hand)};
  co_await AnimBet(result.Credit(), show);
}

// A blind that wins is told like a side bet: it pays by the hand.
Task UltimateTexasHoldemClient::AnimBlind(UltimateResult result) {
  const bool isWon = result.outcome == CardHandCompareResult::Win;
  BetShow show{.spot = (*_steps)[kAnte].spots[1],
               .row = _payoutPanel->Blind(result.userHand, isWon, true),
               .hand = NameOf(result.userHand)};
  co_await AnimBet(result.blind.Credit(), show);
}

Task UltimateTexasHoldemClient::AnimMainBets(UltimateResult result) {
  if (!result.isDealerQualified) {
    const bool isDraw = result.outcome == CardHandCompareResult::Draw;
    _misController->ShowPushObject("Dealer not qualified", isDraw ? "" : "Ante push");
    co_await Seconds(1.1f * _speed);
    _misController->Hide();
  }
  co_await ShowWhatDecides(result.userHand, result.dealerHand);
  const bool isBlindPaid = result.blind.win > 0;
  if (isBlindPaid) co_await AnimBlind(result);
  const bool hadOdds = _variant == Variant::HeadUp && result.isDealerQualified;
  const bool isLost = result.outcome == CardHandCompareResult::Lose;
  if (hadOdds && isLost && !isBlindPaid) _pays->MarkItem(_payoutPanel->Blind(result.userHand, false, false), false);

  RoundResult told{.outcome = result.outcome};
  told.Add(SpotOf(kAnte), result.ante);
  if (!isBlindPaid) told.Add((*_steps)[kAnte].spots[1], result.blind);
  told.Add(_play, result.play);
  told.won = result.ante.Credit() + result.play.Credit();  // a blind that comes back is no win
  co_await AnimResult(told);
}

}  // namespace ultimate
