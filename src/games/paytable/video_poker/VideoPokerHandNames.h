// The paying hands of Video Poker, the best first, as the machine names them.
#pragma once

#include "cards/PokerHandType.h"
#include "engine/base/Geometry.h"

namespace paytable {

struct VideoPokerHandName {
  PokerHandType type;
  const char *inPays, *onPlate, *inSummary;
  Color plate;
};

inline constexpr VideoPokerHandName kVideoPokerHands[] = {
    {PokerHandType::RoyalFlush, "Royal flush", "Royal Flush", "Royal Flush: ", Color::Hex(0xc08c2b)},
    {PokerHandType::StraightFlush, "Straight flush", "Straight Flush", "Straight Flush: ", Color::Hex(0xc23845)},
    {PokerHandType::FourOfKind, "Four of a kind", "Four Of Kind", "Four of a Kind: ", Color::Hex(0xd9722c)},
    {PokerHandType::FullHouse, "Full house", "Full House", "Full House: ", Color::Hex(0x7f5ac0)},
    {PokerHandType::Flush, "Flush", "Flush", "Flush: ", Color::Hex(0x2f74c4)},
    {PokerHandType::Straight, "Straight", "Straight", "Straight: ", Color::Hex(0x1d8f93)},
    {PokerHandType::ThreeOfKind, "Three of a kind", "Three Of Kind", "Three of a Kind: ", Color::Hex(0x2a9d5c)},
    {PokerHandType::TwoPair, "Two pair", "Two Pair", "Two Pair: ", Color::Hex(0x7d6a3a)},
    {PokerHandType::OnePair, "Jacks or better", "Jacks or better", "Jacks or Better: ", Color::Hex(0x4f6470)},
};

}  // namespace paytable
