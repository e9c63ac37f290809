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

// Nanoseconds for one hand. `rank` takes one of the hands and gives its value.
template <class Hands, class Rank>
static double TimeOfOne(Hands& hands, Rank rank) {
  // Written where the compiler can't see that nobody reads it, so that the work isn't left out.
  [[maybe_unused]] static volatile int sum;
  const double seconds = Best(20, [&] {
    int values = 0;
    for (auto& hand : hands) values ^= rank(hand);
    sum = values;
  });
  return seconds * 1e9 / static_cast<double>(hands.size());
}

void BenchCards() {
  const auto sevens = Deal(20000, 7);
  std::vector<CardHand> fives;
  for (const auto& ids : Deal(20000, 5)) fives.emplace_back(ids);
  const auto rankFive = [](CardHand& hand) { return CardHandRanker::CalculateHandRank(hand).HandRank; };
  const auto findBest = [](const auto& ids) { return CardHandRanker::CalculateHandRankFromListCardID(ids).HandRank; };
  Report("ranking five cards", TimeOfOne(fives, rankFive), 60, "ns");
  Report("best five of seven cards", TimeOfOne(sevens, findBest), 1500, "ns");
}
