// The rules of Caribbean Stud and Oasis Poker, as functions of cards and stakes alone. The player sees five cards and
// one of the dealer's, and folds or bets twice the ante; in Oasis cards may be switched once before, for a fee. The
// dealer qualifies with ace and king. A strong hand multiplies the bet, never the ante.
#pragma once

#include "cards/CardHandComparer.h"
#include "cards/JackpotType.h"
#include "table/rules/MainBet.h"

namespace dealer {

enum class PokerStudGameVariant { Standard, Oasis };

struct PokerStudStakes {
  Decimal ante{}, sixCard{}, powerPlay{};

  Decimal Bet() const { return ante * 2; }
  // What the deal takes.
  Decimal Total() const { return ante + sixCard + powerPlay; }
};

struct PokerStudDeal {
  std::vector<int> user, dealer;
};

struct PokerStudResultResponse {
  CardHand userHand, dealerHand;
  // Seen from the player, who wins against a dealer that doesn't qualify.
  CardHandCompareResult compare = CardHandCompareResult::Draw;
  bool isQualified = true;
  // Power Play is on beating a dealer with a pair or better.
  MainBet ante, bet, powerPlay;

  Decimal Credit() const { return ante.Credit() + bet.Credit() + powerPlay.Credit(); }
};

class PokerStudRules {
 public:
  static constexpr int kPowerPlayPay = 6;
  // A switch of so many cards is a bet, too.
  static constexpr size_t kSwitchThatBets = 3;

  static PokerStudResultResponse Showdown(const PokerStudDeal& deal, const PokerStudStakes& stakes);
  static bool IsNotQualified(const CardHand& dealerHand);
  static int GetWinMoneyFactorOfFlop(int handRank);
  // In antes. All five cards cost as little as one.
  static int GetSwitchFee(size_t cards);
  // The player's cards and the dealer's open one.
  static std::vector<int> SixCards(const PokerStudDeal& deal);
  static PokerJackpotType JackpotHand(const PokerStudDeal& deal);
};

}  // namespace dealer
