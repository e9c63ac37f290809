#include <chrono>
#include <cstdio>
#include <vector>

#include "bench/Bench.h"
#include "cards/CardHandRanker.h"
#include "engine/base/Random.h"

// Random hands of `size` different cards.
static std::vector<std::vector<int>> Deal(int count, int size) {
  Random random(1);
  std::vector<std::vector<int>> hands(static_cast<size_t>(count));
  for (std::vector<int>& hand : hands) {
    std::vector<int> deck = CardUtils::GenerateRandomDeck(1);
    for (int i = 0; i < size; ++i) {
      const auto drawn = deck.begin() + random.Range(0, static_cast<int>(deck.size()));
      hand.push_back(*drawn);
      deck.erase(drawn);
    }
  }
  return hands;
}

// `rank` takes one of the hands and gives its value.
template <class Hands, class Rank>
static void Measure(const char* what, Hands& hands, Rank rank) {
  constexpr int kRounds = 20;
  long long sum = 0;
  const auto start = std::chrono::steady_clock::now();
  for (int round = 0; round < kRounds; ++round)
    for (auto& hand : hands) sum += rank(hand);
  const std::chrono::duration<double, std::nano> time = std::chrono::steady_clock::now() - start;
  // The sum keeps the compiler from leaving the work out.
  std::printf("%-28s %7.0f ns  (check sum %lld)\n", what, time.count() / kRounds / static_cast<double>(hands.size()),
              sum);
}

void BenchCards() {
  const auto sevens = Deal(20000, 7);
  std::vector<CardHand> fives;
  for (const auto& ids : Deal(20000, 5)) fives.emplace_back(ids);
  Measure("Ranking five cards", fives, [](CardHand& hand) { return CardHandRanker::CalculateHandRank(hand).HandRank; });
  Measure("Best five of seven cards", sevens,
          [](const auto& ids) { return CardHandRanker::CalculateHandRankFromListCardID(ids).HandRank; });
}
