// What the tables call a hand.
#pragma once

#include <string>

#include "cards/CardHandRanker.h"
#include "values/GameCatalogue.h"

namespace Utility {

// "Pair of Aces" for 114. Three-card values have texts of their own: give `is5Card` false.
std::string GetRankStringFromInt(int rank, bool is5Card);
// "Pair of Kings" when two cards are one, else nothing.
std::string NameOfPair(const std::vector<int>& twoCards);
// The category alone: "One pair".
std::string ConvertRankIntToString(int rank);
std::string ConverThreeCardtRankIntToString(int rank);
// "One pair"; video poker says "Jacks or better".
std::string GetHandTypeString(PokerHandType handType, GameType gameType);

PokerHandType ConvertRankIntToPokerHandType(int rank);
int GetIntFromPokerHandType(PokerHandType handType);

// The ace first.
inline void SortHandRank(CardHand& hand) {
  CardHandRanker::SortHandRank(hand, false);
}

// A line with the names of cards for the developers' log.
void DebugListCardName(const std::vector<int>& listCardID, bool isLogError = false);

}  // namespace Utility
