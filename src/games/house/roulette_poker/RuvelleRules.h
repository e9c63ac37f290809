// The rules of Roulette Poker: five cards from six decks, and bets on how many of a suit come and on the hand they
// make.
#pragma once

#include <vector>

#include "cards/CardHand.h"
#include "cards/JackpotType.h"
#include "engine/base/Decimal.h"

namespace roulette_poker {

// The suits have the numbers of CardSuit. All of them are part of the player's stored bets.
enum class RuvelleBetSlot { Spades, Clubs, Diamond, Heart, High_Card, Pair, TwoPair, ThreeOfKind, StraightUp };
constexpr int kSlots = 9;

struct RuvelleRules {
  // What a hand pays to 1 on "straight or better", the lowest first. Five of a kind is only possible with several
  // decks.
  struct Pay {
    const char* name;
    int handRank, pay;
  };
  static constexpr int kFiveOfKind = 750;
  static constexpr Pay kHighHands[] = {{"Straight", 400, 25},        {"Flush", 500, 50},
                                       {"Full house", 600, 100},     {"Four of a kind", 700, 150},
                                       {"Five of a kind", 750, 300}, {"Straight flush", 800, 400},
                                       {"Royal flush", 900, 500}};
  static constexpr int kSuitPays[] = {0, 0, 1, 2, 5, 50};  // by how many cards of the suit

  // The win for each chip staked; 0 when the bet loses.
  static int GetPayout(RuvelleBetSlot slot, const std::vector<int>& cards);
  static Decimal Credit(const std::vector<Decimal>& stakes, const std::vector<int>& cards);
  static CardHand Hand(const std::vector<int>& cards);
  static bool IsFiveOfKind(const std::vector<int>& cards);
  // Five of a kind counts as four.
  static PokerJackpotType JackpotHand(const std::vector<int>& cards);
};

}  // namespace roulette_poker
