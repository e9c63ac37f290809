// The rules of Video Poker, Jacks or Better, as functions of cards alone: what a hand pays, in credits.
#pragma once

#include "cards/CardHand.h"
#include "cards/PokerHandType.h"

namespace paytable {

struct VideoPokerHandResult {
  // Credits for each credit staked, 0 for a hand that lost.
  int payoutRate = 0;
  int winCredit = 0;
  CardHand hand{};
  PokerHandType handType = PokerHandType::None;
};

class VideoPokerRules {
 public:
  static constexpr int kCards = 5, kMostCredits = 5;

  // `betCredit` credits lie on the hand.
  static VideoPokerHandResult GetHandResult(const std::vector<int>& listHandCard, int betCredit);
  // A royal flush pays more for the largest bet.
  static int GetPayoutRate(PokerHandType handType, int betCredit);
  // None for a hand that pays nothing.
  static PokerHandType GetHandType(int handRank);
};

}  // namespace paytable
