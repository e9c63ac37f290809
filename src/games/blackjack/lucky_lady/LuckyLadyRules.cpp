#include "games/blackjack/lucky_lady/LuckyLadyRules.h"

#include "cards/BlackjackHandRanker.h"

namespace blackjack::lucky_lady {

static constexpr int kQueenOfHearts = 11 * 4 + 3;

LuckyLadyWinType LuckyLadyRules::GetLuckyLadyWinType(int card0, int card1, bool isDealerBlackjack) {
  using enum LuckyLadyWinType;
  if (!BlackjackHandRanker::IsTenCard(card0) || !BlackjackHandRanker::IsTenCard(card1)) return NONE;
  if (card0 == card1) {
    if (card0 != kQueenOfHearts) return MATCH_20;
    return isDealerBlackjack ? Q_HEART_DEALER_BJ : Q_HEART;
  }
  return card0 % 4 == card1 % 4 ? SUITED_20 : UNSUITED_20;
}

FamilyBetResult LuckyLadyRules::Settle(int card0, int card1, bool isDealerBlackjack, const Decimal& bet) {
  FamilyBetResult result;
  result.phase = Spanish21BetingPhase::LuckyLady;
  result.winType = static_cast<int>(LuckyLadyWinType::NONE);
  if (bet <= 0) return result;
  result.winType = static_cast<int>(GetLuckyLadyWinType(card0, card1, isDealerBlackjack));
  result.Settle(bet, kPays[static_cast<size_t>(result.winType)]);
  return result;
}

}  // namespace blackjack::lucky_lady
