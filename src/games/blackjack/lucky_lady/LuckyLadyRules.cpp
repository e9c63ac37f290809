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

LuckyLadyResult LuckyLadyRules::Settle(int card0, int card1, bool isDealerBlackjack, const Decimal& bet) {
  LuckyLadyResult result;
  result.WinType = LuckyLadyWinType::NONE;
  if (bet <= 0) return result;
  result.WinType = GetLuckyLadyWinType(card0, card1, isDealerBlackjack);
  result.Settle(bet, kPays[static_cast<size_t>(result.WinType)]);
  return result;
}

}  // namespace blackjack::lucky_lady
