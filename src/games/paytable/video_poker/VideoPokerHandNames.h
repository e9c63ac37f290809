// The paying hands of Video Poker, the best first, as the machine names them.
#pragma once

#include "cards/PokerHandType.h"
#include "engine/base/Geometry.h"

namespace paytable {

struct VideoPokerHandName {
  PokerHandType type;
  const char* name;
  Color plate;
};

inline constexpr VideoPokerHandName kVideoPokerHands[] = {
    {PokerHandType::RoyalFlush, "Royal flush", Color::Hex(0xc08c2b)},
    {PokerHandType::StraightFlush, "Straight flush", Color::Hex(0xc23845)},
    {PokerHandType::FourOfKind, "Four of a kind", Color::Hex(0xd9722c)},
    {PokerHandType::FullHouse, "Full house", Color::Hex(0x7f5ac0)},
    {PokerHandType::Flush, "Flush", Color::Hex(0x2f74c4)},
    {PokerHandType::Straight, "Straight", Color::Hex(0x1d8f93)},
    {PokerHandType::ThreeOfKind, "Three of a kind", Color::Hex(0x2a9d5c)},
    {PokerHandType::TwoPair, "Two pair", Color::Hex(0x7d6a3a)},
    {PokerHandType::OnePair, "Jacks or better", Color::Hex(0x4f6470)},
};

}  // namespace paytable
