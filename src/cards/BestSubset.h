// Finds the best hand that some of a list's cards make. Only the hand that is returned is ever built.
// Each subset names places of the list, the last place in it being the highest; subsets beyond the list are left out.
// Of subsets that draw, the first counts.
#pragma once

#include <array>
#include <vector>

#include "cards/CardHandComparer.h"
#include "cards/CardHandRanker.h"

template <size_t kSize>
using Places = std::array<unsigned char, kSize>;

// `rank` gives the value of a CardTally.
template <size_t kSize, size_t kSubsets, class Rank>
CardHand BestSubset(const std::vector<int>& ids, const std::array<Places<kSize>, kSubsets>& subsets, size_t subsetCount,
                    Rank rank) {
  const Places<kSize>* best = nullptr;
  CardTally bestCards;
  int bestRank = 0;
  // What CardHandComparer would have done to a hand that met an equal one.
  bool isSorted = false;
  for (size_t i = 0; i < subsetCount; ++i) {
    const Places<kSize>& places = subsets[i];
    if (places.back() >= ids.size()) continue;
    CardTally cards;
    for (const int place : places) cards.Add(ids[place]);
    const int handRank = rank(cards);
    if (best && handRank < bestRank) continue;
    if (best && handRank == bestRank) {
      if (CardHandComparer::IsRoyal(handRank)) continue;
      isSorted = CardHandComparer::WillSort(handRank);
      if (CardHandComparer::CompareSameValue(handRank, cards, bestCards) != CardHandCompareResult::Win) continue;
    } else {
      isSorted = false;
    }
    best = &places;
    bestCards = cards;
    bestRank = handRank;
  }

  CardHand hand;
  if (!best) return hand;
  hand._listCard.reserve(kSize);
  for (const int place : *best) hand._listCard.push_back(std::make_shared<Card>(ids[place]));
  hand.HandRank = bestRank;
  if (isSorted) CardHandRanker::SortHandRank(hand, true);
  return hand;
}
