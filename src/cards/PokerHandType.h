// The kinds of poker hand. The flushes named by suit stand for cards that would complete them; no ranker returns them.
#pragma once

enum class PokerHandType {
  RoyalFlush,
  StraightFlush,
  FourOfKind,
  FullHouse,
  Flush,
  Straight,
  ThreeOfKind,
  TwoPair,
  OnePair,
  Highcard,
  None,
  FlushDiamond,
  FlushSpade,
  FlushClub,
  FlushHeart,
  FiveAce,
  SuperRoyal,
};
