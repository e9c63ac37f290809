// What the games return to their players: `odds GAME [ROUNDS]`. Each file beside this one tells it for one game: first
// by counting every hand that a bet can meet, then by playing. Here stands what they share.
#pragma once

#include <array>
#include <algorithm>
#include <atomic>
#include <cmath>
#include <cstdio>
#include <map>
#include <thread>
#include <vector>

#include "engine/base/Random.h"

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

// What comes back of a stake of 1: the average and the standard deviation.
struct Return {
  double mean, deviation;
};

inline Return ReturnOf(const Counts& counts) {
  double hands = 0, back = 0, squares = 0;
  for (const auto& [pay, count] : counts) {
    const double credit = pay > 0 ? pay + 1 : 0, times = static_cast<double>(count);
    hands += times;
    back += credit * times;
    squares += credit * credit * times;
  }
  const double mean = back / hands;
  return {mean, std::sqrt(squares / hands - mean * mean)};
}

// ---- playing

inline Hand Draw(Random& random, int count) {
  std::array<int, 52> deck;
  for (int card = 0; card < 52; ++card) deck[static_cast<size_t>(card)] = card;
  for (int i = 0; i < count; ++i)
    std::swap(deck[static_cast<size_t>(i)], deck[static_cast<size_t>(random.Range(i, 52))]);
  return Hand(deck.begin(), deck.begin() + count);
}

// Rounds that were played, in units of the first bet.
struct Played {
  double rounds = 0, result = 0, squares = 0, staked = 0;

  void Add(double credit, double stake) {
    const double won = credit - stake;
    ++rounds;
    result += won;
    squares += won * won;
    staked += stake;
  }
  void Add(const Played& other) {
    rounds += other.rounds;
    result += other.result;
    squares += other.squares;
    staked += other.staked;
  }
  void Report(const char* game) const {
    const double mean = result / rounds, deviation = std::sqrt(squares / rounds - mean * mean);
    std::printf("%-36s %.0f rounds of %.3f antes, %.3f %% of them came back; %.4f antes lost a round, error %.4f\n",
                game, rounds, staked / rounds, 100 * (1 + result / staked), -mean, deviation / std::sqrt(rounds));
  }
};

// Plays `rounds` on all cores; `play(random, totals)` plays one. The same rounds each time.
template <class Totals, class Play>
Totals PlayRounds(long rounds, const Play& play) {
  constexpr int kParts = 1000;
  Totals all;
  for (const Totals& part : Spread<Totals>(kParts, [&](Totals&totals, int part) {
         Random random(static_cast<uint64_t>(part));
         for (long i = rounds * part / kParts; i < rounds * (part + 1) / kParts; ++i) play(random, totals);
       }))
    all.Add(part);
  return all;
}

inline void Report(const char* bet, double sum, double deviation, double rounds) {
  std::printf("%-10s return %.4f %%, standard error %.4f\n", bet, 100 * (1 + sum / rounds),
              100 * deviation / std::sqrt(rounds));
}
