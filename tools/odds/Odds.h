// What the games return to their players: `odds GAME [ROUNDS]`. Each file beside this one tells it for one game: first
// by counting every hand that a bet can meet, then by playing. Here stands what they share.
#pragma once

#include <atomic>
#include <cmath>
#include <cstdio>
#include <map>
#include <thread>
#include <vector>

// A game that can be asked for. `run` answers whether its counts are those of mathematics.
//   static const Odds kWar("CasinoWar", [](long rounds) { ...; return true; });
struct Odds {
  using Run = bool (*)(long rounds);
  Odds(const char* game, Run run) { All()[game] = run; }
  static std::map<std::string, Run>& All() {
    static std::map<std::string, Run> all;
    return all;
  }
};

using Hand = std::vector<int>;
using Counts = std::map<int, long>;  // how many hands have each payout

// Runs `work(result, part)` for the parts 0 to `parts` on all cores; each thread adds to a result of its own.
template <class Result, class Work>
std::vector<Result> Spread(int parts, Work work) {
  const size_t cores = std::max(1u, std::thread::hardware_concurrency());
  std::vector<Result> results(cores);
  std::vector<std::thread> threads;
  std::atomic<int> next = 0;
  for (Result& result : results)
    threads.emplace_back([&] {
      for (int part; (part = next++) < parts;) work(result, part);
    });
  for (std::thread& thread : threads) thread.join();
  return results;
}

// ---- counting

template <class Payout>
void CountFrom(int card, size_t size, Hand& hand, Counts& counts, const Payout& payout) {
  if (hand.size() == size) {
    ++counts[payout(hand)];
    return;
  }
  for (; card < 52; ++card) {
    hand.push_back(card);
    CountFrom(card + 1, size, hand, counts, payout);
    hand.pop_back();
  }
}

// Every hand of `size` cards.
template <class Payout>
Counts CountAll(size_t size, const Payout& payout) {
  Counts all;
  for (const Counts& part : Spread<Counts>(52 * 52, [&](Counts&counts, int part) {
         Hand hand = {part / 52, part % 52};
         if (hand[0] < hand[1]) CountFrom(hand[1] + 1, size, hand, counts, payout);
       }))
    for (const auto& [pay, count] : part) all[pay] += count;
  return all;
}

inline void Report(const char* bet, double sum, double deviation, double rounds) {
  std::printf("%-10s return %.4f %%, standard error %.4f\n", bet, 100 * (1 + sum / rounds),
              100 * deviation / std::sqrt(rounds));
}
