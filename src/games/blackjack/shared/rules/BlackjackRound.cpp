/*
 * Fills in the steps that Round leaves open: how the cards are dealt, how play opens, what a hand
 * may do and what it brings. Pot 0 is the hand as dealt, and a split moves it to pots 1 and 2,
 * which can't be split again.
 */
#include "games/blackjack/shared/rules/BlackjackRound.h"

namespace blackjack {

static constexpr size_t kMostCards = 5;

void BlackjackRound::DealCards(const Draw& draw) {
  const int card0 = draw(), card1 = draw();
  _firstCards = {card0, card1};
  StartHand(0, _firstCards);
  _dealer.push_back(draw());
  _dealer.push_back(draw());
}

// The player's blackjack is checked first, so it ends the round without an offer of insurance,
// even against an ace.
Round::Phase BlackjackRound::Opening() const {
  if (Rank(0).isBlackjack) return Phase::Over;
  if (BlackjackHandRanker::IsAceCard(_dealer.front())) return Phase::Insurance;
  // Under a ten the dealer looks at once.
  return IsDealerBlackjack() ? Phase::Over : Phase::Play;
}

Decimal BlackjackRound::Price(BlackjackAction action) const {
  // The ante, not the stake: with an ante of 10 a second double costs 10 again, though the stake
  // is 20 by then.
  return action == BlackjackAction::Double || action == BlackjackAction::Split ? _ante : Decimal();
}

ActionSet BlackjackRound::ActionsOfHand() const {
  const int pot = CurrentPot();
  const Hand& hand = At(pot);
  ActionSet actions = {BlackjackAction::Stand};
  // Once doubled, a hand can only stand or double again; there is no way back to hitting.
  if (hand.doubles > 0) {
    actions.Add(BlackjackAction::Double, CanRedouble());
    return actions;
  }
  actions.Add(BlackjackAction::Hit, true);
  actions.Add(BlackjackAction::Double, pot == 0 || _rules.isDoubleAfterSplit);
  actions.Add(BlackjackAction::Split, pot == 0 && HandRules::IsPair(hand.cards, _rules.isSplitAny10));
  actions.Add(BlackjackAction::Surrender, pot == 0 && hand.cards.size() == 2);
  return actions;
}

bool BlackjackRound::EndsHand(BlackjackAction action) const {
  // A 21 may go on, but nobody gets a sixth card by hitting.
  if (action == BlackjackAction::Hit)
    return Rank(CurrentPot()).point > 21 || At(CurrentPot()).cards.size() >= kMostCards;
  return Round::EndsHand(action);
}

void BlackjackRound::AfterSplit(int firstPot) {
  // Split aces get one card each.
  if (IsSplitAce(firstPot)) _phase = Phase::Over;
}

// The dealer needs no cards when every hand is bust, surrendered or a blackjack, as none of these
// waits for the dealer's total.
bool BlackjackRound::DoesDealerPlay() const {
  for (const int pot : {0, 1, 2}) {
    if (!At(pot).IsPlayed() || At(pot).isSurrendered) continue;
    const BlackjackHandRank rank = Rank(pot);
    if (rank.point <= 21 && !rank.isBlackjack) return true;
  }
  return false;
}

BlackjackPotResult BlackjackRound::Result(int pot) const {
  const Hand& hand = At(pot);
  const BlackjackHandRank rank = Rank(pot);
  BlackjackPotResult result{.potBetMoney = hand.stake, .isSurrender = hand.isSurrendered};
  if (hand.isSurrendered) {
    // Nothing is credited here, since the half that comes back is already in the money of the
    // surrender move.
    result.Draw(0);
    return result;
  }
  // Checked before any comparison, so a hand over 21 loses even if the dealer goes over too.
  if (rank.point > 21) {
    result.isBust = true;
    return result;
  }
  result.compareResult = BlackjackHandRanker::CompareHand(rank, DealerRank());
  result.isBlackjack = rank.isBlackjack;
  // With a stake of 10 a draw credits 10, a plain win 20, and a blackjack 25: the win of 15 and
  // the stake.
  if (result.compareResult == BlackjackResult::DRAW) result.Draw(hand.stake);
  if (result.compareResult == BlackjackResult::WIN) {
    // 3 to 2, and one more when the stake is odd.
    const Decimal win = rank.isBlackjack ? hand.stake * 3 / 2 + (hand.stake % 2 == 0 ? 0 : 1) : hand.stake;
    result.Win(win, hand.stake);
  }
  return result;
}

}  // namespace blackjack
