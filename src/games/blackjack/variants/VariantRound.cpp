#include "games/blackjack/variants/VariantRound.h"

#include <algorithm>

#include "games/blackjack/shared/rules/ThreeCardRules.h"

namespace blackjack::variants {

using enum BlackjackVariant;

static bool IsAce(int card) {
  return BlackjackHandRanker::IsAceCard(card);
}
static bool IsTen(int card) {
  return BlackjackHandRanker::IsTenCard(card);
}

// ---- what hands count

BlackjackHandRank VariantRound::DealerRank(const Ids& cards) const {
  return Is(Caribbean21) ? HandRules::CalculateCaribbean21Rank(cards) : HandRules::CalculateRank(cards, false);
}

BlackjackHandRank VariantRound::Rank(int pot) const {
  const Ids& cards = At(pot).cards;
  if (Is(Caribbean21)) return HandRules::CalculateCaribbean21Rank(cards);
  if (Is(ThreeCardBlackjack)) return ThreeCardRules::GetHandRank(cards);
  // The two hands of Blackjack Switch are no split hands until their cards are switched.
  const bool isDealt = pot == 0 || (Is(BlackjackSwitch) && pot <= 2 && !_hasSwitched);
  return HandRules::CalculateRank(cards, !isDealt);
}

// ---- the deal

void VariantRound::DealCards(const Draw& draw) {
  _hasSwitched = _hasMoved = false;
  _burned.clear();
  _dealer.push_back(draw());
  _dealer.push_back(draw());
  const int card0 = draw(), card1 = draw();
  _firstCards = {card0, card1};
  if (Is(ThreeCardBlackjack)) {
    _firstCards.push_back(draw());
    _dealer.push_back(draw());
  }
  if (Is(BlackjackSwitch)) {
    const int second0 = draw(), second1 = draw();
    StartHand(1, {card0, second0});
    StartHand(2, {card1, second1});
    TurnTo(HandRules::CanNotPlayTheseCards(Rank(1)) ? 2 : 1);
    return;
  }
  StartHand(0, _firstCards);
  if (Is(Burn20) && IsTen(_dealer.front()) && !Rank(0).isBlackjack) BurnDealer(draw);
}

// A pair that counts 20 goes back, and so does a blackjack of one suit. Of later pairs every blackjack does.
void VariantRound::BurnDealer(const Draw& draw) {
  const auto isBurned = [this] {
    const int card0 = _dealer[0], card1 = _dealer[1];
    if (_burned.empty()) return IsTen(card1) || (IsAce(card1) && card0 % 4 == card1 % 4);
    return (IsTen(card0) || IsAce(card0)) && (IsTen(card1) || IsAce(card1));
  };
  while (isBurned()) {
    _burned.push_back(_dealer);
    const int card0 = draw(), card1 = draw();
    _dealer = {card0, card1};
  }
  _burned.push_back(_dealer);
}

bool VariantRound::HasDealerPeek() const {
  return !Is(DoubleExposure) && !Is(Caribbean21) && !Is(ThreeCardBlackjack);
}

Round::Phase VariantRound::Opening() const {
  if (Is(ThreeCardBlackjack)) return Phase::Play;
  if (Is(BlackjackSwitch)) {
    if (HandRules::CanNotPlayTheseCards(Rank(1)) && HandRules::CanNotPlayTheseCards(Rank(2))) return Phase::Over;
  } else if (Rank(0).isBlackjack) {
    return Phase::Over;
  }
  // After a burn nothing is left to insure.
  if (HasDealerPeek() && _burned.empty() && IsAce(_dealer.front())) return Phase::Insurance;
  return IsDealerBlackjack() ? Phase::Over : Phase::Play;
}

// ---- decisions

bool VariantRound::CheckCanFreeDouble(const Ids& listCard) {
  if (listCard.size() != 2) return false;
  const int total = BlackjackHandRanker::GetPointOfCard(listCard[0]) + BlackjackHandRanker::GetPointOfCard(listCard[1]);
  return total >= 9 && total <= 11;
}

bool VariantRound::CheckCanFreeSplit(const Ids& listCard) {
  return HandRules::IsPair(listCard, false) && !IsTen(listCard.front());
}

Decimal VariantRound::Price(BlackjackAction action) const {
  if (Is(FreeBetBlackjack)) {
    const Ids& cards = At(CurrentPot()).cards;
    if (action == BlackjackAction::Double && CheckCanFreeDouble(cards)) return 0;
    if (action == BlackjackAction::Split && CheckCanFreeSplit(cards)) return 0;
  }
  return Round::Price(action);
}

Decimal VariantRound::InsurancePrice() const {
  // Both hands are insured.
  return Is(BlackjackSwitch) ? _ante : Round::InsurancePrice();
}

bool VariantRound::IsSwitchable() const {
  return Is(BlackjackSwitch) && !_hasMoved && At(1).cards.size() == 2 && At(2).cards.size() == 2;
}

bool VariantRound::IsAskedAfterDouble() const {
  return !Is(FreeBetBlackjack) && Round::IsAskedAfterDouble();
}

ActionSet VariantRound::ActionsOfHand() const {
  if (Is(ThreeCardBlackjack)) return {};
  const int pot = CurrentPot();
  const Hand& hand = At(pot);
  ActionSet actions = {BlackjackAction::Stand};
  if (hand.doubles > 0) {
    actions.Add(BlackjackAction::Double, CanRedouble());
    actions.Add(BlackjackAction::Surrender, _rules.isDoubleRescue);
    return actions;
  }
  const bool isUntouched = hand.cards.size() == 2;
  actions.Add(BlackjackAction::DoubleUp, Is(DoubleUp) && isUntouched);
  // Split aces get no more cards there.
  if (Is(DoubleUp) && IsSplitAce(pot)) return actions;
  actions.Add(BlackjackAction::Hit, true);
  actions.Add(BlackjackAction::Surrender, _rules.isSurrender);
  const bool isLateDouble = Is(FreeBetBlackjack) && !isUntouched;
  actions.Add(BlackjackAction::Double, !isLateDouble && !(Is(SecondChanceBlackjack) && IsSplitAce(pot)));
  const bool isPair = Is(Caribbean21) ? isUntouched : HandRules::IsPair(hand.cards, _rules.isSplitAny10);
  actions.Add(BlackjackAction::Split, pot <= 2 && isPair);
  actions.Add(BlackjackAction::Switch, IsSwitchable());
  return actions;
}

bool VariantRound::EarnsSecondChance(int pot) const {
  const int up = _dealer.front();
  return Is(SecondChanceBlackjack) && Rank(pot).point > 21 &&
         (IsAce(up) || BlackjackHandRanker::GetPointOfCard(up) >= 7);
}

void VariantRound::AfterMove(BlackjackAction action) {
  using enum BlackjackAction;
  if (action == Hit || action == Double) HandAt(CurrentPot()).isSecondChance = EarnsSecondChance(CurrentPot());
  if (action == Hit || action == Double || action == Stand) _hasMoved = true;
  if (action != Switch) return;
  _hasSwitched = true;
  TurnTo(1);
  if (HandRules::CanNotPlayTheseCards(Rank(1))) TurnToSecond(2);
}

// The first of two hands has 21 already. With both of them so, play goes on behind.
void VariantRound::TurnToSecond(int pot) {
  TurnTo(pot);
  if (HandRules::CanNotPlayTheseCards(Rank(pot))) Advance();
}

void VariantRound::AfterSplit(int firstPot) {
  // There a 21 may still have something to gain.
  if (Is(FreeBetBlackjack) || Is(DoubleUp)) return;
  if (Is(Burn20) && IsSplitAce(firstPot)) {
    TurnTo(firstPot + 1);
    Advance();
  } else if (HandRules::CanNotPlayTheseCards(Rank(firstPot))) {
    TurnToSecond(firstPot + 1);
  }
}

// ---- the end

BlackjackPotResult VariantRound::Result(int pot) const {
  const Hand& hand = At(pot);
  const BlackjackHandRank rank = Rank(pot), dealer = DealerRank();
  BlackjackPotResult result{.potBetMoney = hand.stake, .isSurrender = hand.isSurrendered};
  result.isSecondChance = hand.isSecondChance;
  if (hand.isSurrendered) {
    result.Draw(0);
    return result;
  }
  if (rank.isBlackjack) {
    // In Spanish 21 the player's comes first.
    if (dealer.isBlackjack && !Is(Standard)) {
      result.Draw(hand.stake);
    } else {
      WinNatural(hand, result);
    }
    return result;
  }
  if (dealer.isBlackjack) return result;
  if (Is(Standard) && rank.point == 21) {
    Win21(hand, pot, result);
    return result;
  }

  result.isBust = rank.point > 21;
  BlackjackResult compared = BlackjackHandRanker::CompareHand(rank, dealer);
  if (result.isBust) compared = hand.isSecondChance && dealer.point > 22 ? BlackjackResult::WIN : BlackjackResult::LOSE;
  if (!result.isBust) {
    result.isPush22 = _rules.Variant().isPush22 && dealer.point == 22;
    result.isPush16 = Is(DoubleUp) && dealer.point == 16 && rank.point != 21;
    if (result.isPush22 || result.isPush16) compared = BlackjackResult::DRAW;
  }
  if (compared == BlackjackResult::DRAW) Push(hand, result);
  if (compared == BlackjackResult::WIN) Win(hand, pot == 0 && rank.isCaribbean21, result);
  return result;
}

// 3 to 2, and one more when the stake is odd.
static Decimal NaturalPay(const Decimal& stake, bool isEvenMoney) {
  const Decimal win = isEvenMoney ? stake : stake * 3 / 2;
  return stake % 2 == 0 ? win : win + 1;
}

void VariantRound::WinNatural(const Hand& hand, BlackjackPotResult& result) const {
  result.isBlackjack = true;
  result.Win(NaturalPay(hand.stake, Is(DoubleExposure) || Is(BlackjackSwitch)), hand.stake);
}

void VariantRound::Win21(const Hand& hand, int pot, BlackjackPotResult& result) const {
  result.is21 = true;
  if (hand.doubles > 0) {
    result.Win(hand.stake, hand.stake);
    return;
  }
  const Bonus21 bonus = GetMultiFactorOf21(hand.cards);
  result.bonus21Type = bonus.type;
  result.Win(hand.stake * bonus.factor, hand.stake);
  if (pot == 0) result.superBonusMoney = GetSuperBonus(hand.stake, hand.cards, _dealer.front());
  if (result.superBonusMoney == 0) return;
  result.bonus21Type = Spanish21BonusType::Suited777Dealer7;
  result.Win(result.superBonusMoney, hand.stake);
}

void VariantRound::Push(const Hand& hand, BlackjackPotResult& result) const {
  const bool isEqualPoint = !result.isPush16 && !result.isPush22;
  if (isEqualPoint && (Is(DoubleExposure) || Is(Caribbean21))) return;
  if (hand.isFreeSplit) {
    result.Draw(hand.doubles > 0 ? hand.stake : 0);
  } else {
    // Against an equal hand the doubled-up stake is lost.
    result.Draw(hand.isDoubledUp && isEqualPoint ? hand.stake / 2 : hand.stake);
  }
}

void VariantRound::Win(const Hand& hand, bool isCaribbean21, BlackjackPotResult& result) const {
  if (hand.isFreeDouble || (hand.isFreeSplit && hand.doubles > 0)) {
    result.Win(hand.stake * 2, hand.stake);
  } else if (hand.isFreeSplit) {
    result.potBetMoney = 0;
    result.Win(hand.stake, 0);
  } else {
    result.isCaribbean21 = isCaribbean21;
    result.Win(isCaribbean21 ? NaturalPay(hand.stake, false) : hand.stake, hand.stake);
  }
}

// ---- the bonuses of Spanish 21

static bool IsRanks(const Round::Ids& cards, std::array<int, 3> ranks) {
  std::array own = {cards[0] / 4 + 1, cards[1] / 4 + 1, cards[2] / 4 + 1};
  std::sort(own.begin(), own.end());
  return own == ranks;
}

VariantRound::Bonus21 VariantRound::GetMultiFactorOf21(const Ids& listCard) {
  using enum Spanish21BonusType;
  static const Decimal kThreeToTwo = Decimal(3) / 2;
  switch (listCard.size()) {
    case 0:
    case 1:
    case 2:
    case 4:
      return {};
    case 5:
      return {kThreeToTwo, FiveCard21};
    case 6:
      return {2, SixCard21};
    case 3:
      break;
    default:
      return {3, SevenCard21};
  }
  const bool is678 = IsRanks(listCard, {6, 7, 8});
  if (!is678 && !IsRanks(listCard, {7, 7, 7})) return {};
  const int suit = listCard[0] % 4;
  const bool isSuited = listCard[1] % 4 == suit && listCard[2] % 4 == suit;
  if (!isSuited) return {kThreeToTwo, is678 ? MixedSuit678 : MixedSuit777};
  if (suit == 0) return {3, is678 ? Spades678 : Spades777};
  return {2, is678 ? SameSuit678 : SameSuit777};
}

Decimal VariantRound::GetSuperBonus(const Decimal& betMoney, const Ids& listCard, int dealerUpCard) {
  constexpr int kSeven = 6;
  if (listCard.size() != 3 || !IsRanks(listCard, {7, 7, 7}) || dealerUpCard / 4 != kSeven) return 0;
  return std::max(betMoney * 200, Decimal(1000));
}

}  // namespace blackjack::variants
