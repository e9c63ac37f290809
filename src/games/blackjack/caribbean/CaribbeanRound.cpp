#include "games/blackjack/caribbean/CaribbeanRound.h"

#include "cards/CardHandRank.h"
#include "cards/CardHandRanker.h"
#include "table/rules/PayLadder.h"

namespace blackjack::caribbean {

static constexpr int kPush = -1;
static constexpr PayStep kPokerPay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 250}, {CardHandRank::STRAIGHT_FLUSH_RANK, 150},
    {CardHandRank::FOUR_OF_KIND_RANK, 50}, {CardHandRank::FULL_HOUSE_RANK, 25},
    {CardHandRank::FLUSH_RANK, 7},         {CardHandRank::STRAIGHT_RANK, 4},
    {CardHandRank::THREE_OF_KIND_RANK, 3}, {CardHandRank::TWO_PAIR_RANK, 2},
    {CardHandRank::ONE_PAIR_RANK + 10, 1}, {CardHandRank::ONE_PAIR_RANK + 1, kPush},
};

void CaribbeanRound::DealCards(const Draw& draw) {
  _dealer.push_back(draw());
  _dealer.push_back(draw());
  const int first1 = draw(), first2 = draw(), second1 = draw(), second2 = draw();
  StartHand(1, {first1, second1});
  StartHand(2, {first2, second2});
  _firstCards = {first1, second1, first2, second2, _dealer.front()};
  TurnTo(IsPassedOver(1) ? 2 : 1);
}

Round::Phase CaribbeanRound::Opening() const {
  if (IsPassedOver(1) && IsPassedOver(2)) return Phase::Over;
  if (BlackjackHandRanker::IsAceCard(_dealer.front())) return Phase::Insurance;
  return IsDealerBlackjack() ? Phase::Over : Phase::Play;
}

bool CaribbeanRound::IsPassedOver(int pot) const {
  // Split aces keep the card they got.
  return HandRules::CanNotPlayTheseCards(Rank(pot)) || (pot > 2 && IsSplitAce(pot));
}

ActionSet CaribbeanRound::ActionsOfHand() const {
  const int pot = CurrentPot();
  const Ids& cards = At(pot).cards;
  ActionSet actions = {BlackjackAction::Hit, BlackjackAction::Stand};
  actions.Add(BlackjackAction::Double, pot <= 2 && cards.size() < 3);
  actions.Add(BlackjackAction::Split, pot <= 2 && HandRules::IsPair(cards, false));
  return actions;
}

BlackjackPotResult CaribbeanRound::Result(int pot) const {
  const Hand& hand = At(pot);
  const BlackjackHandRank rank = Rank(pot);
  BlackjackPotResult result{.potBetMoney = hand.stake};
  if (rank.point > 21) {
    result.isBust = true;
    return result;
  }
  result.compareResult = BlackjackHandRanker::CompareHand(rank, DealerRank());
  if (result.compareResult == BlackjackResult::DRAW) result.Draw(hand.stake);
  if (result.compareResult == BlackjackResult::WIN)
    result.Win(rank.isBlackjack ? hand.stake * 6 / 5 : hand.stake, hand.stake);
  return result;
}

FamilyBetResult CaribbeanRound::PokerBet(const Ids& pokerCards, const Decimal& bet) {
  FamilyBetResult result;
  result.phase = Spanish21BetingPhase::Poker;
  if (bet <= 0) return result;
  result.Hand = CardHandRanker::CalculateHandRankFromListCardID(pokerCards);
  const int payout = AtRank(kPokerPay, result.Hand.HandRank);
  result.Settle(bet, payout);
  if (payout == kPush) result.LoseMoney = bet;
  return result;
}

}  // namespace blackjack::caribbean
