#include "games/blackjack/shared/BlackjackPayoutPanelController.h"

namespace blackjack {

using Rows = std::vector<PayoutGroup::Row>;

const Rows BlackjackPayoutPanelController::kBonus16Rows = {
    {"16 in 2 cards", 2, 3},  {"16 in 3 cards", 3, 5},     {"16 in 4 cards", 4, 10},
    {"16 in 5 cards", 5, 50}, {"16 in 6 or more", 6, 100}, {"Any other total", 1, "lose"},
};
const Rows BlackjackPayoutPanelController::kHot3Rows = {
    {"Three sevens", BlackjackHot3WinType::ThreeSevens, 100},
    {"21 suited", BlackjackHot3WinType::Suited21, 20},
    {"21", BlackjackHot3WinType::Point21, 4},
    {"20", BlackjackHot3WinType::Point20, 2},
    {"19", BlackjackHot3WinType::Point19, 1},
    {"Other totals", BlackjackHot3WinType::Loss, "lose"},
};
const Rows BlackjackPayoutPanelController::kMatchRows = {
    {"2 suited", BlackjackMatchTheDealerKind::DOUBLE_SUITED, 18},
    {"1 suited, 1 not", BlackjackMatchTheDealerKind::SUITED_NON_SUITED, 13},
    {"1 suited", BlackjackMatchTheDealerKind::SUITED, 9},
    {"2 not suited", BlackjackMatchTheDealerKind::DOUBLE_NON_SUITED, 8},
    {"1 not suited", BlackjackMatchTheDealerKind::NON_SUITED, 4},
    {"No match", BlackjackMatchTheDealerKind::NONE, "lose"},
};
const Rows BlackjackPayoutPanelController::k213Rows = {
    {"Straight flush", Blackjack213WinType::StraightFlush, 30},
    {"Three of a kind", Blackjack213WinType::ThreeOfKind, 20},
    {"Straight", Blackjack213WinType::Straight, 10},
    {"Flush", Blackjack213WinType::Flush, 5},
    {"Other cards", Blackjack213WinType::Loss, "lose"},
};
const Rows BlackjackPayoutPanelController::kAnyPairRows = {
    {"Suited pair", BlackjackAnyPairWinType::SuitedPair, 12},
    {"Pair", BlackjackAnyPairWinType::NonSuitedPair, 10},
    {"No pair", BlackjackAnyPairWinType::Loss, "lose"},
};

PayoutTableItem* BlackjackPayoutPanelController::ItemOf(Spanish21BetingPhase bettingPhase, int winType) const {
  switch (bettingPhase) {
    case Spanish21BetingPhase::MatchDealerUp:
    case Spanish21BetingPhase::MatchDealerDown:
      return _match.Of(winType);
    case Spanish21BetingPhase::SideBet213:
      return _213.Of(winType);
    case Spanish21BetingPhase::SideBetAnyPair:
      return _anyPair.Of(winType);
    case Spanish21BetingPhase::Hot3:
      return _hot3.Of(winType);
    case Spanish21BetingPhase::Bonus16:
      return GetItemBonus16(winType);
    default:
      return GetItemOtherSideBet(bettingPhase, winType);
  }
}

void BlackjackPayoutPanelController::ShowHightLightSideBet(Spanish21BetingPhase bettingPhase, int winType, bool isWin) {
  MarkItem(ItemOf(bettingPhase, winType), isWin);
}

// By the kinds of wins; what pays nothing keeps its text.
template <size_t N>
static std::map<int, int> Payouts(const std::array<int, N>& pays) {
  std::map<int, int> payouts;
  for (size_t kind = 0; kind < N; ++kind)
    if (pays[kind] > 0) payouts[static_cast<int>(kind)] = pays[kind];
  return payouts;
}

void BlackjackPayoutPanelController::ShowPays(const PayTableChoice& chosen) {
  _match.UpdatePayouts(Payouts(kMatchDealerPays[static_cast<size_t>(chosen.matchDealer)]));
  _anyPair.UpdatePayouts(Payouts(kAnyPairPays[static_cast<size_t>(chosen.anyPair)]));
  _bonus16.UpdatePayouts(Payouts(kBonus16Pays[static_cast<size_t>(chosen.bonus16)]));
}

}  // namespace blackjack
