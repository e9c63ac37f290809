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

static std::vector<int> WithBoard(int card0, int card1, const std::vector<int>& board) {
  std::vector<int> cards = {card0, card1};
  cards.insert(cards.end(), board.begin(), board.end());
  return cards;
}

CardHand KavariRules::UserHand(const Deal& deal, size_t subsets) {
  return BestSubset(WithBoard(deal._userCard0, deal._userCard1, deal._listCommunityCard), kUserHands, subsets,
                    CardHandRanker::RankCards);
}

CardHand KavariRules::DealerHand(const Deal& deal) {
  return CardHandRanker::CalculateHandRankFromListCardID(
      WithBoard(deal._dealeerCard0, deal._dealerCard1, deal._listCommunityCard));
}

PokerKVRGameResultModel KavariRules::Showdown(const Deal& deal, const KavariStakes& stakes) {
  PokerKVRGameResultModel result;
  result._dealerHandRank = DealerHand(deal);
  result._userHandRank = RiverHand(deal);
  result._compareResult =
      CardHandComparer::ComparePokerRank(result._userHandRank, result._dealerHandRank, false, false);

  const Decimal turnBet = stakes.isBetTurn ? stakes.ante : 0, riverBet = stakes.isBetRiver ? stakes.ante : 0;
  const Decimal staked = stakes.ante + stakes.FlopBet() + turnBet + riverBet;
  result._riverBetMoney = riverBet;
  switch (result._compareResult) {
    case CardHandCompareResult::Win: {
      const bool isAntePaid = result._userHandRank.HandRank >= CardHandRank::STRAIGHT_RANK;
      result._listWinMoney = {isAntePaid ? stakes.ante : 0, stakes.FlopBet(), turnBet, riverBet};
      result._mainCredit = staked;
      for (const Decimal& win : result._listWinMoney) result._mainCredit += win;
      break;
    }
    case CardHandCompareResult::Lose:
      result._listWinMoney = {-stakes.ante, -stakes.FlopBet(), -turnBet, -riverBet};
      break;
    case CardHandCompareResult::Draw:
      result._mainCredit = staked;
      break;
  }
  result._bonusBet = BonusBet(deal, stakes.bonus);
  return result;
}

KavariBonusResult KavariRules::BonusBet(const Deal& deal, const Decimal& bet) {
  KavariBonusResult result;
  result.WinType = PokerKVRBonusBetWinType::Loss;
  if (bet <= 0) return result;
  result.WinType = HoleCardBonus::WinType({deal._userCard0, deal._userCard1}, {deal._dealeerCard0, deal._dealerCard1});
  result.Settle(bet, HoleCardBonus::Payout(result.WinType));
  return result;
}

SideBetResult KavariRules::C5Bet(const Deal& deal, const Decimal& bet) {
  SideBetResult result;
  result.Hand = CardHandRanker::CalculateHandRankFromListCardID(
      WithBoard(deal._userCard0, deal._userCard1, deal._listCommunityCard));
  result.Settle(bet, GetC5Payout(result.Hand.HandRank));
  return result;
}

static int RankOf(int card) {
  return CardUtils::GetCardRankNumber(card, true, false);
}

bool KavariRules::WillFoldThisHand(int userCard0, int userCard1) {
  if (CardUtils::GetCardSuit(userCard0) == CardUtils::GetCardSuit(userCard1)) return false;
  const auto [low, high] = std::minmax({RankOf(userCard0), RankOf(userCard1)});
  if (low == CardRankNumber::Two) return high > CardRankNumber::Two && high <= CardRankNumber::Seven;
  return low == CardRankNumber::Three && high == CardRankNumber::Four;
}

int KavariRules::GetC5Payout(int handRank) {
  return AtRank(kC5Pay, handRank);
}

PokerJackpotType KavariRules::JackpotHand(const Deal& deal) {
  return HandTypeToPokerJackpotType(CardHandRanker::FindHandTypeFromHand(FlopHand(deal)));
}

}  // namespace kavari
