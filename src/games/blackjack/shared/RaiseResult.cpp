#include "games/blackjack/shared/RaiseResult.h"

#include "table/chips/ChipSpot.h"

namespace blackjack {

RoundResult RaiseResult(const ThreeCardResult& result, ChipSpot* ante, ChipSpot* play) {
  RoundResult round;
  const bool isLost = result.result == BlackjackResult::LOSE;
  round.outcome = isLost                                  ? CardHandCompareResult::Lose
                  : result.result == BlackjackResult::WIN ? CardHandCompareResult::Win
                                                          : CardHandCompareResult::Draw;
  const auto add = [&](ChipSpot* spot, const Decimal& win) {
    round.bets.push_back({.spot = spot, .win = win, .back = isLost ? 0 : spot->total + win});
  };
  add(ante, result.anteWinMoney);
  add(play, result.playWinMoney);
  if (result.user.isBlackjack) round.text = "Blackjack";
  return round;
}

}  // namespace blackjack
