#include "games/blackjack/shared/HandsTable.h"

#include "engine/view/Widgets.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandPlaces.h"
#include "games/blackjack/shared/SideBetText.h"
#include "stats/records/StatController.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/MessagePlate.h"
#include "table/panels/PayoutPanelController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"
#include "table/settings/BaseSettingPanel.h"

namespace blackjack {

using Phase = Round::Phase;

// ---- the deal

void HandsTable::Start() {
  BaseGameScene::Start();
  ShowAntes();
}

bool HandsTable::StartRound() {
  Stakes stakes;
  for (size_t i = 0; i < _bets.size(); ++i) stakes[_bets[i]] = (*_steps)[i].amount;
  return _server->RequestDeal(stakes);
}

Task HandsTable::AnimStartGame(std::vector<FamilyBetResult> sideBets) {
  Decimal untold;
  for (const FamilyBetResult& bet : sideBets) untold += bet.Credit();
  BeginRound(untold);
  ResetPays();
  PutMessages();
  // Two antes go beside their hands.
  if (const std::vector<int> antes = Antes(); antes.size() > 1)
    for (const int pot : antes) SpotOf(pot)->LandAtOnce();
  Arrange();
  for (const auto& [bet, spot] : _views.sideBets)
    if (spot->total <= 0) spot->view->SetShown(false);
  const Round::Ids dealer = DealtDealerCards();
  co_await _views.cards->Deal(GetRound(), dealer, IsHoleCardShown());
  if (_server->IsJackpotHandOpen()) co_await AnimWinJackpot();
  _areSideBetsLate = AreSideBetsLate(sideBets);
  if (!_areSideBetsLate) co_await ShowSideBets(sideBets);

  for (const int pot : GetRound().Pots()) ShowRank(pot);
  co_await Seconds(0.3f * _speed);
  if (GetRound().GetPhase() == Phase::Insurance) {
    _views.dealerLabel->ShowRawString("Dealer has an ace!");
    co_await Seconds(0.5f * _speed);
    _buttons->Show({ButtonSets::Priced(_views.insurrance, GetRound().InsurancePrice()), _views.continue_});
    co_return;
  }
  _server->RequestPeek();
  co_await LookAtHoleCard();
  co_await GoOn();
}

Task HandsTable::LookAtHoleCard() {
  const bool isTen = BlackjackHandRanker::IsTenCard(GetRound().Dealer().front());
  if (isTen && !IsHoleCardShown()) co_await Peek(GetRound().IsDealerBlackjack());
}

Task HandsTable::Peek(bool isBlackjack) {
  _views.dealerLabel->ShowRawString("Checking for blackjack");
  co_await _views.cards->CheckBlackjackDealer(isBlackjack);
  if (isBlackjack) {
    _views.dealerLabel->Show(GetRound().DealerRank());
    co_await Seconds(0.75f * _speed);
    co_return;
  }
  _views.dealerLabel->ShowRawString("No Blackjack");
  co_await Seconds(0.6f * _speed);
  _views.dealerLabel->Hide();
}

Task HandsTable::GoOn() {
  if (std::exchange(_areSideBetsLate, false)) co_await ShowSideBets(_server->SettledBets());
  if (GetRound().GetPhase() == Phase::Over) {
    _server->RequestEndGame();
  } else {
    AskForDecision();
  }
}

void HandsTable::OnDeckShuffle() {
  static const std::string kNotice = "The deck was shuffled";
  _views.dealerLabel->ShowRawString(kNotice);
  // The dealer's total may have taken its place.
  After(2.15f * _speed, [this] {
    if (_views.dealerLabel->Text() == kNotice) _views.dealerLabel->Hide();
  });
}

// ---- side bets

Task HandsTable::ShowSideBets(std::vector<FamilyBetResult> bets) {
  for (const FamilyBetResult& bet : bets) co_await ShowSideBet(bet);
}

HandsTable::BetText HandsTable::TextOf(const FamilyBetResult& bet) const {
  const SideBetText text = GetSideBetText(bet.phase, bet.winType);
  return {text.won, text.won.empty() ? text.bet + " win" : text.explained, "No " + text.bet + " win"};
}

Task HandsTable::ShowSideBet(FamilyBetResult bet) {
  const auto spot = _views.sideBets.find(bet.phase);
  if (spot == _views.sideBets.end() || bet.BetMoney <= 0) co_return;
  const BetText text = TextOf(bet);
  MarkPays(bet);
  SideBetShow show{
      .spot = spot->second, .back = bet.Credit(), .hand = text.won, .winText = text.bet, .loseText = text.lost};
  PutMessages(show.spot);
  co_await AnimSideBet(show);
  PutMessages();
}

void HandsTable::ShowInsteadOfOthers(ChipSpot* spot) {
  for (const auto& [bet, other] : _views.sideBets)
    if (other != spot && other->view->Style().at == spot->view->Style().at) other->view->SetShown(false);
  spot->view->SetShown(true);
}

void HandsTable::PutMessages(const ChipSpot* sideBet) {
  constexpr Vec2 kAside{665, 120}, kLower{690, -62}, kBelow{0, -440}, kAboveColumns{0, 184};
  const bool areMany = GetRound().Pots().size() > 2;
  // The last ring of the row reaches below the upper place.
  const bool isLower = sideBet && sideBet->view->Style().at == kRowOfBets[3];
  const Vec2 place = areMany ? kAboveColumns : isLower ? kLower : sideBet ? kAside : kBelow;
  _views.plate->PutNext({place.x, place.y, sideBet || areMany ? 0.76f : 1});
}

// ---- insurance

void HandsTable::OnClickInsurrance() {
  if (!CanBet(GetRound().InsurancePrice())) return;
  _buttons->HideAll();
  _server->RequestInsurranceBet(true);
}

void HandsTable::OnClickIgnoreInsurrance() {
  _buttons->HideAll();
  _server->RequestInsurranceBet(false);
}

Task HandsTable::AnimInsurrance(InsuranceResult insurance) {
  if (insurance.isBet) {
    ShowInsteadOfOthers(_views.insurance);
    LayBet(_views.insurance, insurance.stake);
    co_await Seconds(0.7f * _speed);
  }
  co_await Peek(insurance.isDealerHaveBlackjack);
  SideBetShow show{.spot = _views.insurance, .back = insurance.credit};
  PutMessages(show.spot);
  co_await AnimSideBet(show);
  PutMessages();
  co_await GoOn();
}

// ---- decisions

void HandsTable::AskForDecision() {
  const Round& round = GetRound();
  ShowTurn(round.CurrentPot());
  const ActionSet actions = round.Actions();
  const int doubles = round.At(round.CurrentPot()).doubles;
  std::vector<Button*> buttons;
  const auto add = [&](BlackjackAction action, Button* button, Button* again, Button* free) {
    if (!actions.Has(action)) return;
    if (doubles > 0 && again) button = again;
    if (round.Price(action) == 0 && free) button = free;
    buttons.push_back(ButtonSets::Priced(button, _server->CostOf(action)));
  };
  using enum BlackjackAction;
  add(Hit, _views.hit, nullptr, nullptr);
  add(Stand, _views.stand, nullptr, nullptr);
  add(Surrender, _views.surrender, _views.rescue, nullptr);
  add(Double, _views.double_, _views.redouble, _views.freeDouble);
  if (doubles > 0 && actions.Has(Double)) {
    Label* redouble = _views.redouble->caption;
    redouble->SetText(redouble->Text() + "\n" + std::to_string(doubles) + " of " +
                      std::to_string(round.Rules().redoubleCount));
  }
  add(Split, _views.split, nullptr, _views.freeSplit);
  AddButtons(buttons);
  // What this hand can't do stays printed.
  std::vector<Button*> missing;
  const auto miss = [&](BlackjackAction action, Button* button) {
    if (!actions.Has(action)) missing.push_back(button);
  };
  miss(Hit, _views.hit);
  miss(Double, _views.double_);
  if (round.Pots().size() < 3) miss(Split, _views.split);
  _buttons->Show(buttons, missing);
}

void HandsTable::OnClick(BlackjackAction action) {
  if (!GetRound().Allows(action) || !CanBet(_server->CostOf(action))) return;
  _buttons->HideAll();
  if (!_server->Request(action)) AskForDecision();
}

Task HandsTable::AnimMove(RoundMove move) {
  switch (move.action) {
    case BlackjackAction::Hit:
      co_await AnimHit(move);
      break;
    case BlackjackAction::Double:
    case BlackjackAction::DoubleUp:
      co_await AnimDouble(move);
      break;
    case BlackjackAction::Split:
      co_await AnimSplit(move);
      break;
    case BlackjackAction::Surrender:
      co_await AnimSurrender(move);
      break;
    case BlackjackAction::Switch:
      _views.cards->ShowTurn(-1);
      co_await _views.cards->SwitchCards();
      for (const int pot : GetRound().Pots()) ShowRank(pot);
      co_await Seconds(0.75f * _speed);
      break;
    case BlackjackAction::Stand:
    case BlackjackAction::None:
      break;
  }
  if (!move.isEndGame && move.nextPot != move.pot) co_await Seconds(0.25f * _speed);
  co_await GoOn();
}

Task HandsTable::AnimHit(RoundMove move) {
  co_await _views.cards->DealUserCard(move.pot, move.newCard);
  co_await Seconds(0.35f * _speed);
  ShowRank(move.pot);
  if (move.isSecondChance) {
    co_await Seconds(_speed);
    LabelOf(move.pot)->ShowRawString("Second chance");
  } else if (GetRound().Rank(move.pot).point > 21) {
    TakeBustedBet(move.pot);
  }
  co_await Seconds(0.5f * _speed);
}

Task HandsTable::AnimDouble(RoundMove move) {
  Arrange();  // one more place beside the bet
  _trail->MoveTo(SpotOf(move.pot)->view);
  if (move.money > 0) {
    LayBet(SpotOf(move.pot), move.money);
  } else {
    _views.chips->AddFreeToken(SpotOf(move.pot), SpotOf(move.pot)->view->Style().stacks - 1);
  }
  co_await Seconds(0.75f * _speed);
  if (move.newCard >= 0) co_await AnimHit(move);
}

Task HandsTable::AnimSplit(RoundMove move) {
  const int first = 2 * move.pot + 1;
  LabelOf(move.pot)->Hide();
  _views.cards->ShowTurn(-1);
  _trail->Dissmiss();
  Run(_views.cards->SplitCard(GetRound(), move.pot));
  Arrange();
  SpotOf(first)->TakeOver(SpotOf(move.pot));
  if (move.money > 0) {
    LayBet(SpotOf(first + 1), move.money);
  } else {
    _views.chips->AddFreeToken(SpotOf(first + 1));
  }
  if (move.jackpot > 0) BetJackPot();
  _userMoneyPanel->Inc(-move.jackpot);
  co_await Seconds(2.2f * _speed);
  ShowRank(first);
  ShowRank(first + 1);
  co_await Seconds(0.5f * _speed);
}

Task HandsTable::AnimSurrender(RoundMove move) {
  SurrenderStatistics().ReportRound(1);
  SurrenderStatistics().ReportSurrender();
  _views.cards->ShowBustedSurrenderCard(move.pot);
  LabelOf(move.pot)->ShowRawString(move.isAgain ? "Rescued" : "Surrender");
  ChipSpot* spot = SpotOf(move.pot);
  DropBet(spot->total);
  _views.chips->Divide(spot, move.money);
  _userMoneyPanel->Inc(move.money);
  co_await Seconds(_speed);
}

void HandsTable::ShowRank(int pot) {
  const BlackjackHandRank rank = GetRound().Rank(pot);
  LabelOf(pot)->Show(rank);
  if (rank.point > 21) _views.cards->ShowBustedSurrenderCard(pot);
  CountHand(rank);
}

void HandsTable::CountHand(const BlackjackHandRank& rank) const {
  if (rank.point > 21) Statistics().ReportBusted();
  if (rank.isBlackjack) Statistics().ReportBlackjack();
}

void HandsTable::ShowTurn(int pot) {
  _views.cards->ShowTurn(pot);
  _trail->MoveTo(SpotOf(pot)->view);
  for (const int other : GetRound().Pots())
    other == pot ? LabelOf(other)->ShowActivePot() : LabelOf(other)->ShowInactive();
}

// Each double has a place of its own beside the first stake.
static void PutBetAt(ChipSpot* spot, const HandPlace& place, int stacks, bool isNamed, bool isDoubledUp = false) {
  constexpr float kStep = 100;
  SpotStyle style = spot->view->Style();
  style.step = kStep;
  style.stacks = std::min(stacks, 3);
  style.at = place.ring + Vec2{static_cast<float>(place.side * (style.stacks - 1)) * kStep / 2, 0};
  style.name = isNamed ? "Ante" : "";
  style.mark = isDoubledUp ? "UP" : "";
  const SpotStyle& now = spot->view->Style();
  const bool isSame =
      style.at == now.at && style.stacks == now.stacks && style.name == now.name && style.mark == now.mark;
  if (!isSame) spot->SetStyle(style);
}

void HandsTable::Arrange() {
  const Round& round = GetRound();
  const std::vector<int> pots = round.Pots(), antes = Antes();
  for (int pot = 0; pot < Round::kPots; ++pot) {
    const Hand& hand = round.At(pot);
    SpotOf(pot)->view->SetShown(hand.IsPlayed());
    if (!hand.IsPlayed()) continue;
    const HandPlace place = PlaceOfHand(pot, pots, hand.cards.size());
    LabelOf(pot)->PutAt(place.Label());
    PutBetAt(SpotOf(pot), place, 1 + hand.doubles + hand.isDoubledUp, pots == antes, hand.isDoubledUp);
  }
  _views.cardPlace->SetActive(pots.size() == 1);
  // Where it lies beside a single hand, the second one needs its place.
  const bool isInsuranceInTheWay = pots.size() > 1 && _views.insurance->view->Style().at.y < 0;
  if (isInsuranceInTheWay) _views.insurance->view->SetShown(false);
  if (pots.size() < 3) return;
  _views.dealerLabel->PutAt(kOnDealersCards);
  // Columns need the whole cloth: what's settled above them goes, and the pay table folds up.
  for (const auto& [bet, spot] : _views.sideBets)
    if (spot->view->Style().at.y < kRowOfBetsY + 1) spot->view->SetShown(false);
  if (!std::exchange(_arePaysFolded, true)) _views.pays->Fold(true);
}

void HandsTable::ShowAntes() {
  const std::vector<int> antes = Antes();
  for (int pot = 0; pot < Round::kPots; ++pot) {
    const bool isBet = std::ranges::count(antes, pot) > 0;
    SpotOf(pot)->view->SetShown(isBet);
    if (!isBet) continue;
    HandPlace place = PlaceOfHand(pot, antes, 2);
    // Two of them begin where their hands will lie, apart from the buttons.
    if (antes.size() > 1) place.ring = place.cards.at;
    PutBetAt(SpotOf(pot), place, 1, true);
  }
  for (const ChipSpot* spot : {_views.insurance, _views.natural}) spot->view->SetShown(false);
  for (const auto& [bet, spot] : _views.sideBets) spot->view->SetShown(IsBetShown(bet));
  _views.cardPlace->SetActive(antes.size() == 1);
  _views.dealerLabel->PutAt(kDealerLabel);
  if (std::exchange(_arePaysFolded, false)) _views.pays->Fold(false);
}

// ---- the end

// Its chips don't wait for the others.
void HandsTable::TakeBustedBet(int pot) {
  ChipSpot* spot = SpotOf(pot);
  DropBet(spot->total);
  spot->Settle(0);
  _baseChipController->Run(spot->MoveTo(false, false));
}

Task HandsTable::ShowJackpotHand(const JackpotWin& win) {
  co_await _views.cards->HighLightCard(win.pot);
  co_await Seconds(1.5f * _speed);
}

Task HandsTable::AnimEndGame(RoundEnd end) {
  _trail->Dissmiss();
  _views.cards->ShowTurn(-1);
  for (const BlackjackPotResult& pot : end.pots) LabelOf(pot.pot)->ShowActivePot();
  co_await AnimWinJackpot();
  co_await ShowDealer(end);
  co_await ShowSideBets(end.sideBets);

  BookResults(end);
  for (const BlackjackPotResult& pot : end.pots)
    if (!pot.isSurrender && end.pots.size() > 1) LabelOf(pot.pot)->ShowWinLose(pot.compareResult);
  const bool isGivenUp = std::ranges::all_of(end.pots, &BlackjackPotResult::isSurrender);
  RoundResult result = Summary(end);
  PutMessages();
  for (const BlackjackPotResult& pot : end.pots) {
    _views.chips->TakeFreeTokens(SpotOf(pot.pot));
    const bool isHalfBack = !pot.isSurrender && pot.credit > 0 && pot.credit < pot.potBetMoney;
    if (isHalfBack) _views.chips->LoseSecondStack(SpotOf(pot.pot));
  }
  co_await Celebrate(result, end);
  if (!isGivenUp) co_await AnimResult(result);
  co_await CleanUp();
}

Task HandsTable::CleanUp() {
  for (Spanish21BetInfoPanel* label : _views.labels) label->Hide();
  _views.dealerLabel->Hide();
  co_await _views.cards->AnimMoveAllCardToPot();
  _views.cards->Reset();
  ResetPays();
  ShowAntes();
  co_await FinishRound();
}

Task HandsTable::ShowDealer(const RoundEnd& end) {
  const Round::Ids cards = GetRound().Dealer();
  const bool isUndecided = std::ranges::any_of(end.pots, [](const BlackjackPotResult& pot) {
    return !pot.isSurrender && !pot.isBlackjack && !pot.is21 && (!pot.isBust || pot.isSecondChance);
  });
  // Bets on the dealer's cards want to see them, and so do naturals that the dealer might have equalled.
  const bool isOnDealer =
      std::ranges::any_of(end.sideBets, [](const FamilyBetResult& bet) { return bet.BetMoney > 0; });
  const bool isNatural = std::ranges::any_of(end.pots, &BlackjackPotResult::isBlackjack);
  const bool isCompared = isNatural && (cards.front() < 4 || BlackjackHandRanker::IsTenCard(cards.front()));
  if (!isUndecided && !isOnDealer && !isCompared && !WillAlwaysShowDealerCard()) co_return;

  if (_views.cards->DealerCount() < 2) {
    co_await _views.cards->DealDealerCard(cards[1]);
    co_await Seconds(0.4f * _speed);
  } else if (!_views.cards->IsDealerShown()) {
    co_await _views.cards->ShowDealerCard();
    co_await Seconds(0.4f * _speed);
  }
  const bool hasSecondChance = std::ranges::any_of(end.pots, &BlackjackPotResult::isSecondChance);
  const auto show = [&](size_t count) {
    const Round::Ids shown(cards.begin(), cards.begin() + static_cast<ptrdiff_t>(count));
    _views.dealerLabel->Show(GetRound().DealerRank(shown), hasSecondChance);
  };
  show(2);
  co_await Seconds(0.4f * _speed);
  if (!isUndecided && !isOnDealer) co_return;
  for (size_t i = 2; i < cards.size(); ++i) {
    co_await Seconds(0.3f * _speed);
    co_await _views.cards->DealDealerCard(cards[i]);
    co_await Seconds(0.3f * _speed);
    show(i + 1);
  }
  co_await Seconds(0.4f * _speed);
  const std::string notice = DealerNotice(end);
  if (notice.empty()) co_return;
  _views.dealerLabel->ShowRawString(notice);
  co_await Seconds(_speed);
}

void HandsTable::BookHand(BlackjackResult result) const {
  BlackjackStats& statistics = Statistics();
  statistics.ReportRound(1);
  if (result == BlackjackResult::WIN) statistics.ReportWin(1);
  if (result == BlackjackResult::LOSE) statistics.ReportLose(1);
  if (result == BlackjackResult::DRAW) statistics.ReportDraw(0);
}

void HandsTable::BookHands(const RoundEnd& end) const {
  for (const BlackjackPotResult& pot : end.pots)
    if (!pot.isSurrender) BookHand(pot.compareResult);  // given up, it's counted already
}

Decimal HandsTable::Score(const RoundEnd& end) const {
  const bool isCounted = end.pots.size() == 1 || AreHandsCounted();
  Decimal score;
  for (const BlackjackPotResult& pot : end.pots) {
    if (!isCounted) {
      score += pot.credit - GetRound().At(pot.pot).paid / (pot.isSurrender ? 2 : 1);
    } else if (!pot.isSurrender) {
      score += pot.compareResult == BlackjackResult::WIN ? 1 : pot.compareResult == BlackjackResult::LOSE ? -1 : 0;
    }
  }
  return score;
}

RoundResult HandsTable::Summary(const RoundEnd& end) const {
  RoundResult result;
  for (const BlackjackPotResult& pot : end.pots) {
    if (pot.isSurrender) continue;
    if (pot.isBust && !pot.isSecondChance) continue;
    // The extra chips of a blackjack get a place of their own, where there's room beside the hand.
    const bool isNatural = pot.isBlackjack && pot.pot == 0;
    const Decimal extra = isNatural ? std::max(Decimal(), pot.potWinMoney - pot.potBetMoney) : 0;
    result.bets.push_back({.spot = SpotOf(pot.pot), .win = pot.potWinMoney - extra, .back = pot.credit - extra});
    if (extra == 0) continue;
    _views.natural->view->SetShown(true);
    result.bets.push_back({.spot = _views.natural, .win = extra, .back = extra});
  }
  const Decimal score = Score(end);
  result.outcome = score > 0   ? CardHandCompareResult::Win
                   : score < 0 ? CardHandCompareResult::Lose
                               : CardHandCompareResult::Draw;
  result.text = ResultText(end);
  return result;
}

std::string HandsTable::ResultText(const RoundEnd& end) const {
  if (end.pots.size() > 1) return "";
  if (end.pots[0].isSecondChance && end.pots[0].credit > 0) return "Second chance";
  return end.pots[0].isBlackjack ? "Blackjack" : end.pots[0].isBust ? "BUST" : "";
}

}  // namespace blackjack
