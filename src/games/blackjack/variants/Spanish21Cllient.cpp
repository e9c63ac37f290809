#include "games/blackjack/variants/Spanish21Cllient.h"

#include "app/panels/DialogManager.h"
#include "app/sound/SoundManager.h"
#include "engine/view/Label.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/RaiseResult.h"
#include "stats/records/StatController.h"
#include "table/chips/BaseChipController.h"
#include "table/chips/ChipBetPanelController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/MessagePlate.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"
#include "values/GameSetting.h"

namespace blackjack::variants {

using enum BlackjackVariant;

void Spanish21PayoutTable::ExecuteChangeVariant(BlackjackVariant variant) {
  _acePlus.SetShown(variant == ThreeCardBlackjack);
  _match.SetShown(HasMatchTheDealer(variant));
  _bonus16.SetShown(variant == DoubleUp);
  ScrollToTop();
}

BlackjackStats& Spanish21Cllient::Statistics() const {
  return StatController::Record<BlackjackStats>();
}

// ---- the variant

BlackjackVariant Spanish21Cllient::Variant() const {
  return IsGamePlaying() ? Server()->Variant() : _settingPanel->Variant();
}

std::vector<int> Spanish21Cllient::Antes() const {
  return _settingPanel->Variant() == BlackjackSwitch ? std::vector{1, 2} : std::vector{0};
}

bool Spanish21Cllient::IsBetShown(Spot bet) const {
  const BlackjackVariant variant = _settingPanel->Variant();
  if (bet == Spot::AcePlus) return variant == ThreeCardBlackjack;
  if (bet == Spot::MatchDealerUp || bet == Spot::MatchDealerDown) return HasMatchTheDealer(variant);
  if (bet == Spot::Bonus16) return variant == DoubleUp;
  return bet != Spot::Caribbean21Insurance;
}

void Spanish21Cllient::ExecuteChangeVariant(BlackjackVariant variant) {
  _payoutPanel->ExecuteChangeVariant(variant);
  std::string title = kVariants[static_cast<size_t>(variant)].title;
  std::ranges::transform(title, title.begin(), [](unsigned char letter) { return std::toupper(letter); });
  _motto->SetText(title);
  if (IsGamePlaying()) return;
  _raise->view->SetShown(variant == ThreeCardBlackjack);
  ShowAntes();
  std::vector<ChipSpot*> spots;
  for (const int pot : Antes()) spots.push_back(SpotOf(pot));
  _steps->Change(0, spots);
}

void Spanish21Cllient::CountHand(const BlackjackHandRank& rank) const {
  if (Variant() != ThreeCardBlackjack) HandsTable::CountHand(rank);
}

// ---- the opening

Round::Ids Spanish21Cllient::DealtDealerCards() const {
  const Round::Ids& dealt = Cards().DealtToDealer();
  // There the second card comes when it's turned.
  return Variant() == Caribbean21 ? Round::Ids{dealt.front()} : dealt;
}

Task Spanish21Cllient::LookAtHoleCard() {
  if (Variant() == ThreeCardBlackjack || Variant() == Caribbean21) co_return;
  if (!Cards().Burned().empty()) {
    co_await AnimBurn20();
  } else {
    co_await HandsTable::LookAtHoleCard();
  }
}

Task Spanish21Cllient::AnimBurn20() {
  const std::vector<Round::Ids> starts = Cards().Burned();
  for (size_t i = 0; i < starts.size(); ++i) {
    const bool isFirst = i == 0, isLast = i + 1 == starts.size();
    // Nobody has to look below a low card.
    if (isLast && !BlackjackHandRanker::IsTenCard(starts[i][0]) && starts[i][0] >= 4) {
      _views.dealerLabel->Hide();
      co_return;
    }
    _views.dealerLabel->ShowRawString("Checking for Burn 20");
    const bool isNatural = isLast && GetRound().IsDealerBlackjack();
    co_await _views.cards->CheckBlackjackDealer(isNatural || !isLast);  // what's burned is shown
    if (isLast) {
      _views.dealerLabel->ShowRawString(isNatural ? "Unsuited Blackjack"
                                        : isFirst ? "No 20 or suited Blackjack"
                                                  : "No 20 or Blackjack");
      co_await Seconds(0.9f * _speed);
      _views.dealerLabel->Hide();
      co_return;
    }
    _views.dealerLabel->ShowRawString(isFirst ? "Dealer has 20 or a suited Blackjack" : "Dealer has 20 or a Blackjack");
    co_await Seconds(0.9f * _speed);
    const Round::Ids next = starts[i + 1];
    co_await _views.cards->BurnDealer(next);
  }
}

// ---- decisions

void Spanish21Cllient::AddButtons(std::vector<Button*>& buttons) {
  const ActionSet actions = GetRound().Actions();
  const auto add = [&](BlackjackAction action, Button* button) {
    if (actions.Has(action)) buttons.push_back(ButtonSets::Priced(button, Server()->CostOf(action)));
  };
  add(BlackjackAction::DoubleUp, _doubleUp);
  add(BlackjackAction::Switch, _switch);
  if (Variant() == Caribbean21 && GetRound().Dealer().front() < 4) buttons.push_back(_insuranceButton);
}

void Spanish21Cllient::AskForDecision() {
  if (Variant() == ThreeCardBlackjack) return AskForRaise();
  if (IsHoleCardShown()) _views.dealerLabel->Show(GetRound().DealerRank());
  HandsTable::AskForDecision();
}

void Spanish21Cllient::AskForRaise() {
  _trail->MoveTo(_raise->view);
  _views.cards->HighLight(ThreeCardRules::GetHandRank(GetRound().FirstCards()).listHighestCard);
  _buttons->Show({ButtonSets::Priced(_raiseButton, GetRound().Ante()), _fold});
}

void Spanish21Cllient::OnClickRaise3Card(bool isRaise) {
  if (isRaise && !CanBet(GetRound().Ante())) return;
  Decide();
  Server()->RequestRaise3CardBlackjack(isRaise);
}

Task Spanish21Cllient::AnimEndGameThreeCardBlackjack(ThreeCardResult result) {
  RoundResult round;
  if (result.isRaise) {
    LayBet(_raise, GetRound().Ante());
    co_await Seconds(0.6f * _speed);
    co_await _views.cards->ShowDealerCard();
    co_await Seconds(0.5f * _speed);
    Round::Ids counting = result.dealer.listHighestCard;
    counting.insert(counting.end(), result.user.listHighestCard.begin(), result.user.listHighestCard.end());
    _views.cards->HighLight(counting);
    if (result.isDealerQualified) {
      _views.dealerLabel->Show(result.dealer);
    } else {
      _views.dealerLabel->ShowRawString("Dealer not qualified");
    }
    co_await Seconds(0.9f * _speed);
    BookHand(result.result);
    round = RaiseResult(result, SpotOf(0), _raise);
    co_await AnimResult(round);
  } else {
    LoseMainBets();
    co_await Seconds(0.6f * _speed);
  }
  co_await CleanUp();
}

// ---- the insurance of Caribbean 21

void Spanish21Cllient::OnClickEnterCarb21Insurance() {
  _isInsuring = true;
  ChipSpot* spot = _views.sideBets[Spot::Caribbean21Insurance];
  ShowInsteadOfOthers(spot);
  _trail->MoveTo(spot->view);
  OfferInsurance(true);
  _buttons->Show({spot->total > 0 ? _clearInsurance : nullptr, _finishInsurance});
}

// Chips beyond half of the bets are dim.
void Spanish21Cllient::OfferInsurance(bool willScroll) {
  const Decimal left = Server()->MostCaribbean21Insurance() - _views.sideBets[Spot::Caribbean21Insurance]->total;
  ShowChipPicker(willScroll);
  _chipBetPanel->UpdateChipBetAvailStatus(std::min(MoneyLeft(), left), willScroll);
}

void Spanish21Cllient::ChangeInsurance(const Decimal& money) {
  ChipSpot* spot = _views.sideBets[Spot::Caribbean21Insurance];
  const Decimal more = money - spot->total;
  if (!Server()->RequestCaribbean21Insurance(money)) return;
  if (more > 0) {
    LayBet(spot, more);
  } else {
    TakeBackBet(spot);
  }
  OfferInsurance(false);
  _buttons->Show({money > 0 ? _clearInsurance : nullptr, _finishInsurance});
}

void Spanish21Cllient::OnChipBetClick(const Decimal& chip) {
  if (!_isInsuring) return HandsTable::OnChipBetClick(chip);
  const Decimal money = _views.sideBets[Spot::Caribbean21Insurance]->total + chip;
  if (money > Server()->MostCaribbean21Insurance()) {
    DialogManager::Show("The insurance can't exceed half of your bets.", GameSetting::DEFAULT_TIME_AUTO_HIDE_DIALOG);
  } else if (CanBet(chip)) {
    ChangeInsurance(money);
  }
}

void Spanish21Cllient::OnClickClearCarb21Insurance() {
  ChangeInsurance(0);
}

void Spanish21Cllient::OnClickFinishCarb21Insurance() {
  _isInsuring = false;
  HideChipPicker();
  AskForDecision();
}

// ---- the end

void Spanish21Cllient::MarkPays(const FamilyBetResult& bet) {
  _payoutPanel->ShowHightLightSideBet(bet.phase, bet.winType, bet.WinMoney > 0);
}

std::string Spanish21Cllient::ResultText(const RoundEnd& end) const {
  // By Spanish21BonusType.
  static constexpr const char* kBonus[] = {"",
                                           "21 with 5 cards pays 3 to 2",
                                           "21 with 6 cards pays 2 to 1",
                                           "21 with 7 cards pays 3 to 1",
                                           "6-7-8 of mixed suits pays 3 to 2",
                                           "6-7-8 of one suit pays 2 to 1",
                                           "6-7-8 of spades pays 3 to 1",
                                           "7-7-7 of mixed suits pays 3 to 2",
                                           "7-7-7 of one suit pays 2 to 1",
                                           "7-7-7 of spades pays 3 to 1",
                                           "Three sevens"};
  for (const BlackjackPotResult& pot : end.pots) {
    if (pot.bonus21Type != Spanish21BonusType::None) return kBonus[static_cast<size_t>(pot.bonus21Type)];
    if (pot.isCaribbean21) return "Caribbean 21";
  }
  return HandsTable::ResultText(end);
}

// Three sevens against the dealer's: ten stacks fall beside the hand.
Task Spanish21Cllient::Celebrate(RoundResult& result, const RoundEnd& end) {
  constexpr int kStacks = 10;
  const Decimal bonus = end.pots.front().superBonusMoney;
  if (bonus == 0) co_return;
  Round::Ids sevens = GetRound().FirstCards();
  sevens.insert(sevens.end(), {GetRound().At(0).cards.back(), GetRound().Dealer().front()});
  _views.cards->HighLight(sevens);
  _views.plate->Show({.title = "THREE SEVENS", .detail = "against the dealer's seven", .isGrand = true});
  SoundManager::PlayWinSoundEffect();
  co_await Seconds(1.6f * _speed);
  RoundResult::Bet& bet = result.bets.front();
  bet.win = 0;
  result.stay = 3;
  Run(bet.spot->AddWins(bonus / kStacks, kStacks, BaseChipController::WinRows({560, -234}, 5, 2, {84, 84}), 0.1f));
}

std::string Spanish21Cllient::DealerNotice(const RoundEnd& end) const {
  if (std::ranges::any_of(end.pots, &BlackjackPotResult::isPush22)) return "Dealer pushes on 22";
  if (std::ranges::any_of(end.pots, &BlackjackPotResult::isPush16)) return "Dealer pushes on 16";
  return "";
}

}  // namespace blackjack::variants
