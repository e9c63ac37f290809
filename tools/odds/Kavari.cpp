// What Kavari returns to its players. First it counts every hand that a side bet can meet, compares the counts with
// those of mathematics, and gives each bet's exact return. Then it plays, ten million rounds if nothing else is said,
// and must come to the same returns within the error of chance. For the round itself it plays plainly: it folds two low
// cards of two suits, as the hint says, and on turn and river bets with a pair or better that the board doesn't hold by
// itself.

#include "cards/CardHandRanker.h"
#include "engine/base/Random.h"
#include "games/holdem/kavari/KavariRules.h"
#include "odds/Odds.h"
#include "table/rules/PokerSideBets.h"

using namespace kavari;

static bool Report(const char* bet, const Counts& counts, const Counts& known) {
  const bool isRight = counts == known;
  std::printf("%-10s exact return %.4f %%, counts %s\n", bet, 100 * ReturnOf(counts).mean,
              isRight ? "agree" : "DIFFER");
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
            ++all[HoleCardBonus::Payout(HoleCardBonus::WinType({a, b}, {c, d}))];
  return all;
}

static int C5Payout(const Hand& hand) {
  return KavariRules::GetC5Payout(CardHandRanker::CalculateHandRankFromListCardID(hand).HandRank);
}

static int SixCardPayout(const Hand& hand) {
  return PokerSideBets::SixCard(hand, 1, PokerPayTables()).Payout;
}

static int ThreeCardPayout(const Hand& hand) {
  return PokerSideBets::ThreeCard(hand, 1, PokerPayTables()).Payout;
}

// What mathematics says, for the default pay tables.
static constexpr int kDealer = 50 * 49 / 2;
static const Counts kBonus = {{1000, 6},         {30, 6 * (kDealer - 1)}, {25, 4 * kDealer},
                              {20, 8 * kDealer}, {15, 12 * kDealer},      {10, 18 * kDealer},
                              {5, 24 * kDealer}, {3, 54 * kDealer},       {0, 1200 * kDealer}};
static const Counts kC5 = {{100, 4324},  {60, 37260},  {40, 224848}, {8, 3473184},
                           {6, 4047644}, {4, 6180020}, {2, 6461620}, {0, 113355660}};
static const Counts kSixCard = {{20000, 4},   {1000, 184},  {200, 1656}, {50, 14664},  {25, 165984},
                                {15, 205792}, {10, 361620}, {5, 732160}, {0, 18876456}};
static const Counts kThreeCard = {{50, 4}, {40, 44}, {25, 52}, {5, 720}, {4, 1096}, {1, 3744}, {0, 16440}};

static bool CheckCounts() {
  bool isRight = Report("bonus", CountBonus(), kBonus);
  isRight &= Report("C5", CountAll(7, C5Payout), kC5);
  isRight &= Report("six card", CountAll(6, SixCardPayout), kSixCard);
  isRight &= Report("three card", CountAll(3, ThreeCardPayout), kThreeCard);
  return isRight;
}

// ---- playing

// Wins less losses, for bets of 1.
struct Totals {
  Played round{};
  double bonus = 0, c5 = 0, sixCard = 0;

  void Add(const Totals& other) {
    round.Add(other.round);
    bonus += other.bonus;
    c5 += other.c5;
    sixCard += other.sixCard;
  }
};

// The player's cards make a pair or better that the first `cards` of the board don't make alone.
static bool IsWorthABet(const CardHand& hand, const Hand& board, int cards) {
  if (hand.HandRank < CardHandRank::ONE_PAIR_RANK) return false;
  return hand.HandRank >
         CardHandRanker::CalculateHandRankFromListCardID(Hand(board.begin(), board.begin() + cards)).HandRank;
}

static void Play(Random& random, Totals& totals) {
  const Hand cards = Draw(random, 9);
  const Hand board(cards.begin() + 4, cards.end());
  const HoldemDeal deal{{cards[0], cards[1]}, {cards[2], cards[3]}, board};

  KavariStakes stakes{.ante = 1, .bonus = 1, .sixCard = 1, .c5 = 1};
  if (!KavariRules::WillFoldThisHand(deal.user)) {
    stakes.flop = 2;
    stakes.turn = IsWorthABet(KavariRules::FlopHand(deal), board, 3) ? 1 : 0;
    stakes.river = IsWorthABet(KavariRules::TurnHand(deal), board, 4) ? 1 : 0;
  }
  const KavariResult round = KavariRules::Settle(deal, stakes, PokerPayTables());
  const Decimal side = round.bonus.Credit() + round.sixCard.Credit() + round.c5.Credit();
  totals.round.Add((round.Credit() - side).ToDouble(),
                   (stakes.ante + stakes.flop + stakes.turn + stakes.river).ToDouble());
  totals.bonus += round.bonus.Credit().ToDouble() - 1;
  totals.c5 += round.c5.Credit().ToDouble() - 1;
  totals.sixCard += round.sixCard.Credit().ToDouble() - 1;
}

static void PlayKavari(long rounds) {
  const Totals all = PlayRounds<Totals>(rounds, Play);
  const auto count = static_cast<double>(rounds);
  all.round.Report("the round");
  Report("bonus", all.bonus, ReturnOf(kBonus).deviation, count);
  Report("C5", all.c5, ReturnOf(kC5).deviation, count);
  Report("six card", all.sixCard, ReturnOf(kSixCard).deviation, count);
}

static const Odds kKavari("Kavari", [](long rounds) {
  const bool isRight = CheckCounts();
  if (rounds > 0) PlayKavari(rounds);
  return isRight;
});
