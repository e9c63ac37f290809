// The hands that win the progressive jackpot.
#pragma once

#include "cards/PokerHandType.h"

enum class PokerJackpotType { Flush, FullHouse, FourOfKind, StraightFlush, RoyalFlush, None, SuperRoyal };

enum class BlackjackJackPot {
  TWO_UNSUITED_A,
  TWO_SUITED_A,
  THREE_A_DIFF_SUIT,
  FOUR_A_DIFF_SUIT,
  THREE_A_SAME_SUIT,
  FOUR_RED_BLACK_A,
  NONE,
};

constexpr PokerJackpotType HandTypeToPokerJackpotType(PokerHandType hand) {
  switch (hand) {
    case PokerHandType::RoyalFlush:
      return PokerJackpotType::RoyalFlush;
    case PokerHandType::StraightFlush:
      return PokerJackpotType::StraightFlush;
    case PokerHandType::FourOfKind:
      return PokerJackpotType::FourOfKind;
    case PokerHandType::FullHouse:
      return PokerJackpotType::FullHouse;
    case PokerHandType::Flush:
      return PokerJackpotType::Flush;
    case PokerHandType::SuperRoyal:
      return PokerJackpotType::SuperRoyal;
    default:
      return PokerJackpotType::None;
  }
}
