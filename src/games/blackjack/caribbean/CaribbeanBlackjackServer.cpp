#include "games/blackjack/caribbean/CaribbeanBlackjackServer.h"

#include "cards/CardHandRanker.h"

namespace blackjack::caribbean {

std::vector<FamilyBetResult> CaribbeanBlackjackServer::SettleAtDeal() const {
  return {CaribbeanRound::PokerBet(_round->FirstCards(), _stakes[Spanish21BetingPhase::Poker])};
}

PokerJackpotType CaribbeanBlackjackServer::GetPokerJackpotType() const {
  if (!_round) return PokerJackpotType::None;
  const CardHand hand = CardHandRanker::CalculateHandRankFromListCardID(_round->FirstCards());
  return HandTypeToPokerJackpotType(CardHandRanker::FindHandTypeFromHand(hand));
}

}  // namespace blackjack::caribbean
