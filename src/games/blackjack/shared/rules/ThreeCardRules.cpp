#include "games/blackjack/shared/rules/ThreeCardRules.h"

namespace blackjack {

static constexpr int kQualifies = 17;

ThreeCardBlackjackHandRank ThreeCardRules::GetHandRank(const Ids& listCard) {
  const int card0 = listCard.at(0), card1 = listCard.at(1), card2 = listCard.at(2);
  const auto value = [](const Ids& cards) { return BlackjackHandRanker::GetHandInfo(cards, false, false); };
  BlackjackHandRank best = value({card0, card1});
  const BlackjackHandRank second = value({card0, card2});
  // Of the first two pairs the second one stays when they are equal.
  if (BlackjackHandRanker::CompareHand(best, second) != BlackjackResult::WIN) best = second;
  for (const Ids& cards : {Ids{card1, card2}, listCard}) {
    const BlackjackHandRank other = value(cards);
    if (BlackjackHandRanker::CompareHand(best, other) == BlackjackResult::LOSE) best = other;
  }
  ThreeCardBlackjackHandRank hand(best);
  hand.listHighestCard = best.Cards;
  return hand;
}

ThreeCardResult ThreeCardRules::Settle(const Ids& userCards, const Ids& dealerCards, const Decimal& ante,
                                       bool isRaise) {
  ThreeCardResult round{.user = GetHandRank(userCards), .dealer = GetHandRank(dealerCards), .isRaise = isRaise};
  round.isDealerQualified = round.dealer.isBlackjack || round.dealer.point >= kQualifies;
  if (!isRaise) return round;
  const bool isUserBlackjack = round.user.isBlackjack;
  round.result =
      round.isDealerQualified ? BlackjackHandRanker::CompareHand(round.user, round.dealer) : BlackjackResult::DRAW;
  // A blackjack never ends in a draw.
  if (round.result == BlackjackResult::DRAW && isUserBlackjack) round.result = BlackjackResult::WIN;
  if (round.result == BlackjackResult::LOSE) return round;
  if (round.result == BlackjackResult::WIN) {
    round.anteWinMoney = ante;
    if (round.isDealerQualified) round.playWinMoney = ante;
  }
  round.credit = ante * 2 + round.anteWinMoney + round.playWinMoney;
  return round;
}

}  // namespace blackjack
