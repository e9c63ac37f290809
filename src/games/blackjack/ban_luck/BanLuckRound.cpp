#include "games/blackjack/ban_luck/BanLuckRound.h"

#include "cards/BlackjackHandRanker.h"
#include "values/GameSetting.h"

namespace ban_luck {

static bool IsBlackjack(const BanLuckHandInfo& hand) {
  return hand.HandRank == BLHandRank::BanLuck || hand.HandRank == BLHandRank::BanBan;
}

// A seat draws up to 16 points. With 15 it draws if one of them is an ace, and otherwise every second time.
static BanLuckHandInfo PlaySeat(const BanLuckRound::Draw& draw, Random& random) {
  std::vector<int> cards;
  while (true) {
    cards.push_back(draw());
    const BanLuckHandInfo hand = BanLuckHandRanker::GetHandInfo(cards);
    if (hand.point >= 16 || cards.size() == 5) return hand;
    if (hand.HandRank == BLHandRank::FreeHand && !BlackjackHandRanker::IsHaveAce(cards) && random.Range(0, 2) == 0)
      return hand;
  }
}

BanLuckRound::Results BanLuckRound::Deal(const Decimal& wager, const Draw& draw, Random& random) {
  _seats.clear();
  for (int seat = 0; seat < GameSetting::BAN_LUCK_MAX_COM; ++seat) {
    const Decimal bet = (wager * Decimal(random.Range(1.0f, 2.0f))).Round();
    _seats.push_back({.comID = seat, .betMoney = bet, .handInfo = PlaySeat(draw, random)});
  }
  const int first = draw();
  _user = BanLuckHandRanker::GetHandInfo({first, draw()});
  if (IsBlackjack(_user)) return RevealAll();

  Results results;
  for (BLComHandInfo& seat : _seats)
    if (IsBlackjack(seat.handInfo) || seat.handInfo.HandRank == BLHandRank::FreeHand)
      results.push_back(Settle(seat, Moment::Start));
  return results;
}

BanLuckRound::Results BanLuckRound::Hit(const Draw& draw) {
  std::vector<int> cards = _user.Cards;
  cards.push_back(draw());
  _user = BanLuckHandRanker::GetHandInfo(cards);
  return _user.point > 21 || cards.size() >= 5 ? RevealAll() : Results();
}

std::optional<BanLuckComResult> BanLuckRound::Reveal(int seat) {
  for (BLComHandInfo& each : _seats)
    if (each.comID == seat && each.canBeChecked) return Settle(each, Moment::Later);
  return std::nullopt;
}

BanLuckRound::Results BanLuckRound::RevealAll() {
  Results results;
  for (BLComHandInfo& seat : _seats)
    if (seat.canBeChecked) results.push_back(Settle(seat, Moment::Later));
  return results;
}

bool BanLuckRound::IsOpen() const {
  return std::any_of(_seats.begin(), _seats.end(), [](const BLComHandInfo& seat) { return seat.canBeChecked; });
}

int BanLuckRound::Multiplier(const BanLuckHandInfo& hand) {
  switch (hand.HandRank) {
    case BLHandRank::BanBan:
      return 3;
    case BLHandRank::BanLuck:
      return 2;
    case BLHandRank::FiveDragon:
      return hand.point == 21 ? 3 : 2;
    default:
      return 1;
  }
}

BanLuckComResult BanLuckRound::Settle(BLComHandInfo& seat, Moment moment) const {
  seat.canBeChecked = false;
  BanLuckComResult result{.comID = seat.comID, .handInfo = seat.handInfo};
  const BanLuckHandCompareResult compared = BanLuckHandRanker::CompareHand(_user, seat.handInfo);
  // A seat with 15 points leaves for free.
  if (compared == BanLuckHandCompareResult::DRAW || seat.handInfo.HandRank == BLHandRank::FreeHand) return result;

  const bool seatWins = compared == BanLuckHandCompareResult::LOSE;
  const bool bySeat = moment == Moment::Start || (seatWins && seat.handInfo.HandRank == BLHandRank::FiveDragon);
  const Decimal money = seat.betMoney * Multiplier(bySeat ? seat.handInfo : _user);
  result.moneyChanged = seatWins ? money : -money;
  return result;
}

}  // namespace ban_luck
