#include "games/holdem/kavari/KavariRules.h"

#include "cards/BestSubset.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"
#include "table/rules/PayLadder.h"

namespace kavari {

// The player's cards and the board, by place: 0 and 1 the player's own, 2 to 4 the flop, 5 the turn, 6 the river.
// The first hand is that of the flop, the next five add the turn and the others the river.
static constexpr std::array<Places<5>, 21> kUserHands = {
    {{0, 1, 2, 3, 4}, {0, 1, 2, 3, 5}, {0, 1, 3, 4, 5}, {0, 1, 2, 4, 5}, {0, 2, 3, 4, 5}, {1, 2, 3, 4, 5},
     {0, 1, 2, 3, 6}, {0, 1, 2, 4, 6}, {0, 1, 2, 5, 6}, {0, 1, 3, 4, 6}, {0, 1, 3, 5, 6}, {0, 1, 4, 5, 6},
     {0, 2, 3, 4, 6}, {0, 2, 3, 5, 6}, {0, 2, 4, 5, 6}, {0, 3, 4, 5, 6}, {1, 2, 3, 4, 6}, {1, 2, 3, 5, 6},
     {1, 2, 4, 5, 6}, {1, 3, 4, 5, 6}, {2, 3, 4, 5, 6}}};

static constexpr PayStep kC5Pay[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 100}, {CardHandRank::STRAIGHT_FLUSH_RANK, 60},
    {CardHandRank::FOUR_OF_KIND_RANK, 40}, {CardHandRank::FULL_HOUSE_RANK, 8},
    {CardHandRank::FLUSH_RANK, 6},         {CardHandRank::STRAIGHT_RANK, 4},
    {CardHandRank::THREE_OF_KIND_RANK, 2},
};

static std::vector<int> WithBoard(std::vector<int> cards, const std::vector<int>& board) {
  cards.insert(cards.end(), board.begin(), board.end());
  return cards;
}

CardHand KavariRules::UserHand(const HoldemDeal& deal, size_t subsets) {
  return BestSubset(WithBoard(deal.user, deal.board), kUserHands, subsets, CardHandRanker::RankCards);
}

Decimal KavariResult::Credit() const {
  return ante.Credit() + flop.Credit() + turn.Credit() + river.Credit() + bonus.Credit() + sixCard.Credit() +
         c5.Credit();
}

KavariResult KavariRules::Settle(const HoldemDeal& deal, const KavariStakes& stakes, const PokerPayTables& pays) {
  using enum CardHandCompareResult;
  KavariResult round;
  round.userHand = RiverHand(deal);
  round.dealerHand = CardHandRanker::CalculateHandRankFromListCardID(WithBoard(deal.dealer, deal.board));
  if (stakes.flop > 0) {
    round.outcome = CardHandComparer::ComparePokerRank(round.userHand, round.dealerHand, false, false);
  }
  const int factor = round.outcome == Win ? 1 : round.outcome == Draw ? 0 : -1;
  const bool isAntePaid = round.userHand.HandRank >= CardHandRank::STRAIGHT_RANK;
  round.ante = MainBet::Settled(stakes.ante, isAntePaid ? factor : std::min(factor, 0));
  round.flop = MainBet::Settled(stakes.flop, factor);
  round.turn = MainBet::Settled(stakes.turn, factor);
  round.river = MainBet::Settled(stakes.river, factor);

  round.bonus = HoleCardBonus::Settle(deal.user, deal.dealer, stakes.bonus);
  const std::vector<int> openAtTurn(deal.board.begin(), deal.board.begin() + 4);
  round.sixCard = PokerSideBets::SixCard(WithBoard(deal.user, openAtTurn), stakes.sixCard, pays);
  round.c5.Hand = round.userHand;
  round.c5.Settle(stakes.c5, GetC5Payout(round.userHand.HandRank));
  return round;
}

static int RankOf(int card) {
  return CardUtils::GetCardRankNumber(card, true, false);
}

bool KavariRules::WillFoldThisHand(const std::vector<int>& userCards) {
  if (CardUtils::IsSameSuit(userCards)) return false;
  const auto [low, high] = std::minmax({RankOf(userCards[0]), RankOf(userCards[1])});
  if (low == CardRankNumber::Two) return high > CardRankNumber::Two && high <= CardRankNumber::Seven;
  return low == CardRankNumber::Three && high == CardRankNumber::Four;
}

int KavariRules::GetC5Payout(int handRank) {
  return AtRank(kC5Pay, handRank);
}

PokerJackpotType KavariRules::JackpotHand(const HoldemDeal& deal) {
  return HandTypeToPokerJackpotType(CardHandRanker::FindHandTypeFromHand(FlopHand(deal)));
}

}  // namespace kavari
