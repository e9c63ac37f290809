// The rules of Kavari, as functions of cards and stakes alone: what a round is worth, whoever plays it and wherever.
// The player bets twice the ante to see the flop, may bet the ante again on the turn and on the river, and then the
// better hand wins. The dealer always plays. The ante itself is only paid for a straight or better.
#pragma once

#include "cards/CardHandComparer.h"
#include "cards/JackpotType.h"
#include "games/holdem/shared/HoldemDeal.h"
#include "games/holdem/shared/HoleCardBonus.h"
#include "table/rules/MainBet.h"
#include "table/rules/PokerSideBets.h"

namespace kavari {

struct KavariStakes {
  Decimal ante{}, bonus{}, sixCard{}, c5{};
  // Bet after the deal. Without a bet for the flop the hand is folded.
  Decimal flop{}, turn{}, river{};

  // What the deal takes.
  Decimal Total() const { return ante + bonus + sixCard + c5; }
};

struct KavariResult {
  CardHandCompareResult outcome = CardHandCompareResult::Lose;  // seen from the player
  CardHand userHand{}, dealerHand{};
  MainBet ante{}, flop{}, turn{}, river{};
  // The side bets stand whatever becomes of the hand.
  HoleCardResult bonus{};
  SixCardBonusResult sixCard{};
  SideBetResult c5{};

  // All that goes back to the player.
  Decimal Credit() const;
};

class KavariRules {
 public:
  static KavariResult Settle(const HoldemDeal& deal, const KavariStakes& stakes, const PokerPayTables& pays);

  // The player's best hand so far. Of equal hands the one found first stays.
  static CardHand FlopHand(const HoldemDeal& deal) { return UserHand(deal, 1); }
  static CardHand TurnHand(const HoldemDeal& deal) { return UserHand(deal, 6); }
  static CardHand RiverHand(const HoldemDeal& deal) { return UserHand(deal, 21); }

  // C5 is a bet on the player's best hand.
  static int GetC5Payout(int handRank);
  // The jackpot counts the player's cards and the flop.
  static PokerJackpotType JackpotHand(const HoldemDeal& deal);

  // Two low cards of two suits are better given up.
  static bool WillFoldThisHand(const std::vector<int>& userCards);

 private:
  static CardHand UserHand(const HoldemDeal& deal, size_t subsets);
};

}  // namespace kavari
