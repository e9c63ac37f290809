/*
 * Runs a round from deal to payment, while derived classes supply the dealing, the opening and the
 * results. Deal comes first, then AnswerInsurance if the opening asks for it, then Play for each
 * move until the phase is Over, and Settle at the end. The hands form a small tree in which
 * splitting pot p fills pots 2p + 1 and 2p + 2, and _currentPot walks through it.
 */
#include "games/blackjack/shared/rules/Round.h"

#include <algorithm>

namespace blackjack {

// The tree from left to right: pots 3 and 4 come from pot 1, so they stand before pot 2 and its
// own pair, 5 and 6.
static constexpr std::array kOrder = {0, 1, 3, 4, 2, 5, 6};
// Whose turn it is after each hand. Behind 0, 2 and 6 the round has no more.
static constexpr std::array kNextPot = {0, 2, 2, 4, 2, 6, 6};

void BlackjackPotResult::Win(const Decimal& win, const Decimal& stakeBack) {
  compareResult = BlackjackResult::WIN;
  potWinMoney = win;
  credit = win + stakeBack;
}

void BlackjackPotResult::Draw(const Decimal& stakeBack) {
  compareResult = BlackjackResult::DRAW;
  credit = stakeBack;
}

void Round::Deal(const Decimal& ante, const Draw& draw) {
  _ante = ante;
  _dealer.clear();
  for (Hand& hand : _hands) {
    hand.cards.clear();
    // Resets all other fields, but hands the emptied vector back so that its memory can be used
    // again.
    hand = Hand{.cards = std::move(hand.cards)};
  }
  _currentPot = 0;
  DealCards(draw);
  _phase = Opening();
}

void Round::StartHand(int pot, Ids cards) {
  Hand& hand = HandAt(pot);
  hand.cards = std::move(cards);
  // The two start equal and part when the house pays: wins go by the stake, while `paid` is what
  // the player has put in.
  hand.stake = hand.paid = _ante;
}

std::vector<int> Round::Pots() const {
  std::vector<int> pots;
  std::copy_if(kOrder.begin(), kOrder.end(), std::back_inserter(pots), [this](int pot) { return At(pot).IsPlayed(); });
  return pots;
}

bool Round::IsEndedByDealer() const {
  const std::vector<int> pots = Pots();
  // With a dealer's blackjack, a lone hand of 21 still gives false; some hand must have fewer
  // points.
  return _phase == Phase::Over && IsDealerBlackjack() &&
         std::any_of(pots.begin(), pots.end(), [this](int pot) { return Rank(pot).point < 21; });
}

Decimal Round::Price(BlackjackAction action) const {
  const bool isPaid =
      action == BlackjackAction::Double || action == BlackjackAction::Split || action == BlackjackAction::DoubleUp;
  return isPaid ? At(_currentPot).stake : Decimal();
}

RoundMove Round::Play(BlackjackAction action, const Draw& draw) {
  // Price and pot are taken before the move, which may raise the stake and pass the turn on.
  RoundMove move{.action = action, .pot = _currentPot, .money = Price(action)};
  Hand& hand = HandAt(_currentPot);
  move.isAgain = hand.doubles > 0;
  switch (action) {
    case BlackjackAction::Hit:
      hand.cards.push_back(move.newCard = draw());
      break;
    case BlackjackAction::Double:
      ++hand.doubles;
      // A double that costs nothing was paid by the house, and the mark stays even if a later
      // double is paid for.
      hand.isFreeDouble |= move.money == 0;
      hand.paid += move.money;
      // What the house gives is added to the win, not to the stake.
      if (!hand.isFreeSplit) hand.stake += move.money;
      hand.cards.push_back(move.newCard = draw());
      break;
    case BlackjackAction::DoubleUp:
      hand.isDoubledUp = true;
      hand.paid += move.money;
      hand.stake += move.money;
      break;
    case BlackjackAction::Surrender:
      hand.isSurrendered = true;
      // Half of what the player put in: after an ante of 10 and a paid double of 10, that is 10.
      move.money = hand.paid / 2;
      break;
    case BlackjackAction::Split:
      Split(draw);
      break;
    case BlackjackAction::Switch:
      // Needs two cards in each of pots 1 and 2.
      std::swap(HandAt(1).cards[1], HandAt(2).cards[1]);
      break;
    case BlackjackAction::Stand:
    case BlackjackAction::None:
      break;
  }
  // Runs before the check for the hand's end, so what a derived class changes here still counts in
  // it.
  AfterMove(action);
  if (EndsHand(action)) Advance();
  // Asked of the pot that moved, as _currentPot may be another one by now.
  move.isSecondChance = At(move.pot).isSecondChance;
  move.nextPot = _currentPot;
  move.isEndGame = _phase == Phase::Over;
  return move;
}

bool Round::EndsHand(BlackjackAction action) const {
  switch (action) {
    // Split has already picked the next hand to play, and advancing again would skip it.
    case BlackjackAction::Split:
    case BlackjackAction::Switch:
      return false;
    case BlackjackAction::Hit:
      return HandRules::CanNotPlayTheseCards(Rank(_currentPot));
    case BlackjackAction::Double:
      return HandRules::CanNotPlayTheseCards(Rank(_currentPot)) || !IsAskedAfterDouble();
    default:
      return true;
  }
}

void Round::Advance() {
  const int next = kNextPot[static_cast<size_t>(_currentPot)];
  // A pot that leads to itself is the last one. If pot 1 ends and pot 2 is passed over, the second
  // call finds 2 after 2 and ends the round.
  if (next == _currentPot) {
    _phase = Phase::Over;
    return;
  }
  _currentPot = next;
  if (IsPassedOver(next)) Advance();
}

void Round::Split(const Draw& draw) {
  const int pot = _currentPot, first = 2 * pot + 1;
  Hand& split = HandAt(pot);
  const Decimal price = Price(BlackjackAction::Split);
  const bool isFree = price == 0;
  for (const int i : {0, 1}) {
    Hand& hand = HandAt(first + i);
    hand.cards = {split.cards[static_cast<size_t>(i)], draw()};
    // Both hands carry the full stake even if the house paid for the split: with a stake of 10, a
    // free second hand has a stake of 10 and 0 paid.
    hand.stake = split.stake;
    // The first of them takes over what the split hand was.
    hand.paid = i == 0 ? split.paid : price;
    hand.isFreeSplit = i == 0 ? split.isFreeSplit : isFree;
  }
  split.cards.clear();
  // Set before AfterSplit, because Advance goes on from the current pot.
  _currentPot = first;
  AfterSplit(first);
}

void Round::AfterSplit(int firstPot) {
  if (IsPassedOver(firstPot)) Advance();
}

InsuranceResult Round::AnswerInsurance(bool isBet) {
  InsuranceResult result{.isBet = isBet, .isDealerHaveBlackjack = IsDealerBlackjack()};
  if (isBet) {
    result.stake = InsurancePrice();
    // With a stake of 5, a dealer's blackjack wins 10 and credits 15, stake included; otherwise
    // the 5 are lost. Declining also moves the round on, just without money.
    result.winMoney = result.isDealerHaveBlackjack ? result.stake * 2 : -result.stake;
    if (result.isDealerHaveBlackjack) result.credit = result.stake * 3;
  }
  _phase = result.isDealerHaveBlackjack ? Phase::Over : Phase::Play;
  return result;
}

void Round::DrawDealer(const Draw& draw) {
  BlackjackHandRank rank = DealerRank();
  const auto drawCard = [&] {
    _dealer.push_back(draw());
    rank = DealerRank();
  };
  while (rank.point < DealerStandsOn()) drawCard();
  // A soft 17 takes at least one more card. An ace and a 6 with a ten make a hard 17, which
  // stands; with a 5 they make 12, and drawing goes on. One pass is enough, since a hand can't
  // come back to a soft 17.
  if (!_rules.isHit17 || !BlackjackHandRanker::IsSoft17(_dealer)) return;
  do drawCard();
  while (rank.point < DealerStandsOn());
}

BlackjackPotResult Round::ResultOf(int pot) const {
  BlackjackPotResult result = Result(pot);
  result.pot = pot;
  return result;
}

std::vector<BlackjackPotResult> Round::Settle(const Draw& draw) {
  // The dealer's cards must be complete before any hand is compared with them.
  if (DoesDealerPlay()) DrawDealer(draw);
  std::vector<BlackjackPotResult> results;
  for (const int pot : kOrder)
    if (At(pot).IsPlayed()) results.push_back(ResultOf(pot));
  _phase = Phase::None;
  return results;
}

Decimal Round::WonByNaturals() const {
  Decimal won;
  const std::vector<int> pots = Pots();
  // Nonzero only while several hands are in play. A blackjack with a stake of 10 that credits 25
  // adds 15, as the 10 paid were the player's own.
  if (_phase != Phase::Play || pots.size() < 2) return won;
  for (const int pot : pots)
    if (Rank(pot).isBlackjack) won += Result(pot).credit - At(pot).paid;
  return won;
}

}  // namespace blackjack
