#include "games/blackjack/ban_luck/BanLuckHandRanker.h"

#include "cards/BlackjackHandRanker.h"

namespace ban_luck {

static BLHandRank PlainRank(int point) {
  if (point > 21) return BLHandRank::Bust;
  if (point > 15) return BLHandRank::License;
  return point == 15 ? BLHandRank::FreeHand : BLHandRank::none;
}

// What the aces of up to three cards count, `rest` being the points of the others.
static int AcePoints(int aces, int rest) {
  if (aces == 3) return 13;
  const int most = aces == 1 ? 11 : 12;
  if (rest + most <= 21) return most;
  return rest + most == 22 ? most - 1 : aces;  // an ace may count 10 to make 21
}

BanLuckHandInfo BanLuckHandRanker::GetHandInfo(const Ids& cards) {
  const int aces = BlackjackHandRanker::CountAce(cards);
  int rest = 0;
  for (const int card : cards)
    if (!BlackjackHandRanker::IsAceCard(card)) rest += BlackjackHandRanker::GetPointOfCard(card);

  BanLuckHandInfo hand{.Cards = cards};
  if (cards.size() == 2 && aces == 2) {
    hand.point = 21;
    hand.HandRank = BLHandRank::BanBan;
    return hand;
  }
  hand.point = rest + (aces > 0 && cards.size() < 4 ? AcePoints(aces, rest) : aces);
  hand.HandRank = PlainRank(hand.point);
  if (cards.size() == 2 && hand.point == 21) hand.HandRank = BLHandRank::BanLuck;
  if (cards.size() == 5 && hand.point <= 21) hand.HandRank = BLHandRank::FiveDragon;
  return hand;
}

BanLuckHandCompareResult BanLuckHandRanker::CompareHand(const BanLuckHandInfo& first, const BanLuckHandInfo& second) {
  using enum BanLuckHandCompareResult;
  if (first.HandRank != second.HandRank) return first.HandRank > second.HandRank ? WIN : LOSE;
  if (first.HandRank == BLHandRank::Bust || first.HandRank == BLHandRank::FiveDragon) return DRAW;
  return first.point > second.point ? WIN : first.point < second.point ? LOSE : DRAW;
}

}  // namespace ban_luck
