// What Kavari returns to its players: `odds [ROUNDS]`.
// First it counts every hand that a side bet can meet, compares the counts with those of mathematics, and gives each
// bet's exact return. Then it plays, ten million rounds if nothing else is said, and must come to the same returns
// within the error of chance. For the round itself it plays plainly: it folds two low cards of two suits, as the hint
// says, and on turn and river bets with a pair or better that the board doesn't hold by itself.
// Ends with 1 when a count differs.
#include <atomic>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <map>
#include <thread>

#include "cards/CardHandRanker.h"
#include "engine/base/Random.h"
#include "games/kavari/rules/KavariRules.h"
#include "table/rules/PokerSideBets.h"

using Hand = std::vector<int>;
using Counts = std::map<int, long>;  // how many hands have each payout

// Runs `work(result, part)` for the parts 0 to `parts` on all cores; each thread adds to a result of its own.
template <class Result, class Work>
static std::vector<Result> Spread(int parts, Work work) {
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
static void CountFrom(int card, size_t size, Hand& hand, Counts& counts, const Payout& payout) {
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
static Counts CountAll(size_t size, const Payout& payout) {
  Counts all;
  for (const Counts& part : Spread<Counts>(52 * 52, [&](Counts&counts, int part) {
         Hand hand = {part / 52, part % 52};
         if (hand[0] < hand[1]) CountFrom(hand[1] + 1, size, hand, counts, payout);
       }))
    for (const auto& [pay, count] : part) all[pay] += count;
  return all;
}

// The share of the stake that comes back on average.
static double Return(const Counts& counts) {
  double back = 0, hands = 0;
  for (const auto& [pay, count] : counts) {
    back += pay > 0 ? (pay + 1.0) * static_cast<double>(count) : 0;
    hands += static_cast<double>(count);
  }
  return back / hands;
}

static bool Report(const char* bet, const Counts& counts, const Counts& known) {
  const bool isRight = counts == known;
  std::printf("%-10s exact return %.4f %%, counts %s\n", bet, 100 * Return(counts), isRight ? "agree" : "DIFFER");
  if (!isRight)
    for (const auto& [pay, count] : counts) std::printf("  %d to 1: %ld hands\n", pay, count);
  return isRight;
}

// The bonus bet sees two hands of two cards: each four cards are dealt in every order that matters.
static Counts CountBonus() {
  Counts all;
  for (int a = 0; a < 52; ++a)
    for (int b = 0; b < a; ++b)
      for (int c = 0; c < 52; ++c)
        for (int d = 0; d < c; ++d)
          if (c != a && c != b && d != a && d != b)
            ++all[KavariRules::GetBonusBetPayout(KavariRules::GetBonusBetWinType(a, b, c, d))];
  return all;
}

static int C5Payout(const Hand& hand) {
  return KavariRules::C5Bet({hand[0], hand[1], 0, 0, Hand(hand.begin() + 2, hand.end())}, 1).payout;
}

static int SixCardPayout(const Hand& hand) {
  return PokerSideBets::SixCard(hand, 1, PokerPayTables()).Payout;
}

static int ThreeCardPayout(const Hand& hand) {
  return PokerSideBets::ThreeCard(hand, 1, PokerPayTables()).Payout;
}

static bool CheckCounts() {
  constexpr int kDealer = 50 * 49 / 2;
  bool isRight = Report("bonus", CountBonus(),
                        {{1000, 6},
                         {30, 6 * (kDealer - 1)},
                         {25, 4 * kDealer},
                         {20, 8 * kDealer},
                         {15, 12 * kDealer},
                         {10, 18 * kDealer},
                         {5, 24 * kDealer},
                         {3, 54 * kDealer},
                         {0, 1200 * kDealer}});
  isRight &= Report(
      "C5", CountAll(7, C5Payout),
      {{100, 4324}, {60, 37260}, {40, 224848}, {8, 3473184}, {6, 4047644}, {4, 6180020}, {2, 6461620}, {0, 113355660}});
  isRight &= Report("six card", CountAll(6, SixCardPayout),
                    {{20000, 4},
                     {1000, 184},
                     {200, 1656},
                     {50, 14664},
                     {25, 165984},
                     {15, 205792},
                     {10, 361620},
                     {5, 732160},
                     {0, 18876456}});
  isRight &= Report("three card", CountAll(3, ThreeCardPayout),
                    {{50, 4}, {40, 44}, {25, 52}, {5, 720}, {4, 1096}, {1, 3744}, {0, 16440}});
  return isRight;
}

// ---- playing

struct Sum {
  double sum = 0, squares = 0;

  void Add(const Decimal& value) {
    const double number = value.ToDouble();
    sum += number;
    squares += number * number;
  }
  void Add(const Sum& other) {
    sum += other.sum;
    squares += other.squares;
  }
};

struct Totals {
  Sum main, bonus, c5, sixCard;  // what came back, less the stake, for bets of 1
  double staked = 0;             // in the round itself
};

static Hand Draw(Random& random, int count) {
  std::array<int, 52> deck;
  for (int card = 0; card < 52; ++card) deck[static_cast<size_t>(card)] = card;
  for (int i = 0; i < count; ++i)
    std::swap(deck[static_cast<size_t>(i)], deck[static_cast<size_t>(random.Range(i, 52))]);
  return Hand(deck.begin(), deck.begin() + count);
}

// The player's cards make a pair or better that the first `cards` of the board don't make alone.
static bool IsWorthABet(const CardHand& hand, const Hand& board, int cards) {
  if (hand.HandRank < CardHandRank::ONE_PAIR_RANK) return false;
  return hand.HandRank >
         CardHandRanker::CalculateHandRankFromListCardID(Hand(board.begin(), board.begin() + cards)).HandRank;
}

static void Play(Random& random, Totals& totals) {
  const Hand cards = Draw(random, 9);
  const Hand board(cards.begin() + 4, cards.end());
  const PokerKVRStartGameModel deal{cards[0], cards[1], cards[2], cards[3], board};

  KavariStakes stakes{.ante = 1};
  if (KavariRules::WillFoldThisHand(cards[0], cards[1])) {
    totals.main.Add(-1);
    totals.staked += 1;
  } else {
    stakes.isBetTurn = IsWorthABet(KavariRules::FlopHand(deal), board, 3);
    stakes.isBetRiver = IsWorthABet(KavariRules::TurnHand(deal), board, 4);
    const int staked = 3 + stakes.isBetTurn + stakes.isBetRiver;
    totals.main.Add(KavariRules::Showdown(deal, stakes)._mainCredit - staked);
    totals.staked += staked;
  }
  totals.bonus.Add(KavariRules::BonusBet(deal, 1)._bonusBetCredit - 1);
  totals.c5.Add(KavariRules::C5Bet(deal, 1).credit - 1);
  const Hand six = {cards[0], cards[1], board[0], board[1], board[2], board[3]};
  totals.sixCard.Add(PokerSideBets::SixCard(six, 1, PokerPayTables()).Credit() - 1);
}

static void Report(const char* bet, const Sum& sum, double rounds) {
  const double mean = sum.sum / rounds;
  const double error = std::sqrt((sum.squares / rounds - mean * mean) / rounds);
  std::printf("%-10s return %.4f %% of the stake, standard error %.4f\n", bet, 100 * (1 + mean), 100 * error);
}

static void PlayRounds(long rounds) {
  constexpr int kParts = 1000;
  Totals all;
  for (const Totals& part : Spread<Totals>(kParts, [&](Totals&totals, int part) {
         Random random(static_cast<uint64_t>(part));
         for (long i = rounds * part / kParts; i < rounds * (part + 1) / kParts; ++i) Play(random, totals);
       })) {
    all.main.Add(part.main);
    all.bonus.Add(part.bonus);
    all.c5.Add(part.c5);
    all.sixCard.Add(part.sixCard);
    all.staked += part.staked;
  }
  const auto count = static_cast<double>(rounds);
  std::printf("%ld rounds played\n", rounds);
  Report("round", all.main, count);
  std::printf("%-10s %.4f %% of all bets come back, %.3f antes a round\n", "", 100 * (1 + all.main.sum / all.staked),
              all.staked / count);
  Report("bonus", all.bonus, count);
  Report("C5", all.c5, count);
  Report("six card", all.sixCard, count);
}

int main(int argc, char** argv) {
  const bool isRight = CheckCounts();
  const long rounds = argc > 1 ? std::atol(argv[1]) : 10'000'000;
  if (rounds > 0) PlayRounds(rounds);
  return isRight ? 0 : 1;
}
