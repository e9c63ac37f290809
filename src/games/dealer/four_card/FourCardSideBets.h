// The side bets on hands of four cards, as functions of cards, stake and pay table alone: Queen Up, Ace Up, Ace Baby
// and Prime. All are decided at the deal.
#pragma once

#include <array>
#include <vector>

#include "table/rules/SideBetResult.h"

namespace dealer {

// Of Queen Up as well. A pair wins from the queens up.
enum class FourCardPokerAceUPWinType {
  FOUR_KIND,
  STRAIGHT_FLUSH,
  THREE_KIND,
  FLUSH,
  STRAIGHT,
  TWO_PAIR,
  PAIR_ACE,
  NONE
};
enum class FourCardPokerAceBabyWinType {
  FOUR_ACE,
  FOUR_2K,
  ROYAL_FLUSH,
  STRAIGHT_FLUSH,
  THREE_ACES,
  THREE_2K,
  FLUSH,
  STRAIGHT,
  TWO_PAIR,
  PAIR_ACE,
  NONE,
};
enum class FourCardPokerPrimeWinType { FIVE_CARD, NONE };

using AceUpResult = SideBetResultOf<FourCardPokerAceUPWinType>;
using AceBabyResult = SideBetResultOf<FourCardPokerAceBabyWinType>;
using PrimeResult = SideBetResultOf<FourCardPokerPrimeWinType>;

class FourCardSideBets {
 public:
  using Ids = std::vector<int>;

  // One list for each table that can be chosen, by the kind of win, to 1.
  static const std::array<std::array<int, 8>, 4> kQueenUpPay;
  static const std::array<std::array<int, 8>, 5> kAceUpPay;
  static const std::array<std::array<int, 11>, 5> kAceBabyPay;
  static constexpr int kDefaultQueenUp = 2, kDefaultAceUp = 4, kDefaultAceBaby = 0;
  static constexpr int kPrimePay = 6;
  // What players call the kinds of win.
  static constexpr const char* kAceUpHands[] = {"Four of a kind", "Straight flush", "Three of a kind", "Flush",
                                                "Straight",       "Two pair",       "Queens or better"};
  static constexpr const char* kAceBabyHands[] = {"Four aces",  "Four of a kind",  "Royal flush", "Straight flush",
                                                  "Three aces", "Three of a kind", "Flush",       "Straight",
                                                  "Two pair",   "Two aces"};

  // `userHand` is the best four of `userCards`.
  static AceUpResult QueenUp(const CardHand& userHand, const Decimal& bet, int table);
  static AceUpResult AceUp(const CardHand& userHand, const Decimal& bet, int table);
  static AceBabyResult AceBaby(const Ids& userCards, const CardHand& userHand, const Decimal& bet, int table);
  // On five cards of one colour.
  static PrimeResult Prime(const Ids& userCards, const Decimal& bet);

  static FourCardPokerAceUPWinType GetAceUpWinType(const CardHand& userHand);
  static FourCardPokerAceBabyWinType GetAceBabyWinType(const Ids& userCards, const CardHand& userHand);
};

}  // namespace dealer
