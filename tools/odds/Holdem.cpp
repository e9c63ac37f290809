// What Ultimate Texas Hold'em and Three Card Hold'em return to their players. The side bets are counted, for every pay
// table that can be chosen. Then the rounds are played: Ultimate by the hints that the table gives; Three Card Hold'em
// without ever folding, which costs more, and with the second bet on a pair or better.

#include <algorithm>
#include <numeric>

#include "cards/CardHandRanker.h"
#include "cards/ThreeCardHoldemRules.h"
#include "games/holdem/ultimate/UltimateRules.h"
#include "odds/Odds.h"

using namespace ultimate;
using Variant = UltimateTexasHoldemVariant;

// Turns each side bet into a map from payout to the number of hands that earn it, and prints the
// mean of that map as a percentage. Trips, six card and bad beat are first sorted by hand
// category, so that one tally serves several pay tables; hole cards and eights are tallied by
// payout at once. The bad beat does the most work, going through boards that differ by more than a
// renaming of suits and matching the hands on each. The main bets are dealt at random and settled
// instead. The two Odds objects at the end tie this together, and their functions return whether
// the checked counts agree.
static void Print(const char* bet, const Counts& counts) {
  std::printf("%-30s exact return %.4f %%\n", bet, 100 * ReturnOf(counts).mean);
}

// ---- bets on one hand

static CardHand OfCategory(int category) {
  // Carries a rank and no cards, so it suits only pay rules that look at nothing but the rank.
  CardHand hand;
  hand.HandRank = category;
  return hand;
}

// How many hands of seven cards there are of each kind; `odds Kavari` counts them.
static constexpr std::pair<int, long> kSevenCards[] = {{900, 4324},    {800, 37260},   {700, 224848},  {600, 3473184},
                                                       {500, 4047644}, {400, 6180020}, {300, 6461620}, {0, 113355660}};

static void ReportTrips() {
  for (int table = 1; table <= 4; ++table) {
    Counts counts;
    for (const auto& [category, count] : kSevenCards) {
      // Categories with the same factor fall together, hence the sum. The counts above add up to
      // 133784560, all the ways to take 7 cards of 52, so the mean needs no further scaling.
      counts[UltimateRules::GetTripsWinMoneyFactor(OfCategory(category), UltimatePays(table))] += count;
    }
    Print(("trips, table " + std::to_string(table)).c_str(), counts);
  }
}

static bool ReportSixCards() {
  const Counts kinds =
      CountAll(6, [](const Hand& cards) { return PokerSideBets::GetSixCardBonusHandRank(cards).HandRank / 100 * 100; });
  // Only three of a kind and better are compared; the lower kinds still weigh in the returns
  // below.
  const Counts known = {{1900, 4},     {900, 184},    {800, 1656},   {700, 14664},
                        {600, 165984}, {500, 205792}, {400, 361620}, {300, 732160}};
  bool isRight = true;
  for (const auto& [kind, count] : known) isRight &= kinds.at(kind) == count;
  for (size_t table = 0; table < 2; ++table) {
    Counts counts;
    for (const auto& [kind, count] : kinds) {
      const auto row =
          std::ranges::find(PokerPayTables::kSixCardPay, kind, [](const auto& one) { return one.category; });
      // A kind without a row in the pay table counts as a payout of 0. It must not be left out, or
      // the mean would be taken over too few hands.
      counts[row == PokerPayTables::kSixCardPay.end() ? 0 : row->pay[table]] += count;
    }
    Print(("six card, table " + std::to_string(table + 1)).c_str(), counts);
  }
  return isRight;
}

// Takes each unordered pair of cards for the first hand and each pair of the remaining 50 for the
// second: 1326 * 1225 = 1624350 deals.
static void ReportHoleCards() {
  Counts counts;
  for (int a = 0; a < 52; ++a)
    for (int b = 0; b < a; ++b)
      for (int c = 0; c < 52; ++c)
        for (int d = 0; d < c; ++d)
          if (c != a && c != b && d != a && d != b)
            ++counts[HoleCardBonus::Payout(HoleCardBonus::WinType({a, b}, {c, d}))];
  Print("hole cards", counts);
}

static long Choose(long n, long k) {
  long ways = 1;
  // Multiplying before dividing keeps every step whole, as each result is itself a binomial
  // coefficient: Choose(5, 2) goes 1, 5, 20 / 2 = 10.
  for (long i = 0; i < k; ++i) ways = ways * (n - i) / (i + 1);
  return ways;
}

// Only the eights matter: some of the four among two own cards, and some on the board.
static void ReportEights() {
  const std::vector<int> eights = {28, 29, 30, 31}, others = {0, 1, 2, 3, 4, 5, 6};
  Counts counts;
  for (long own = 0; own <= 2; ++own) {
    for (long board = 0; board <= 4 - own; ++board) {
      HoldemDeal deal{{eights.begin(), eights.begin() + own}, {}, {eights.begin() + own, eights.begin() + own + board}};
      deal.user.insert(deal.user.end(), others.begin(), others.begin() + 2 - own);
      deal.board.insert(deal.board.end(), others.begin() + 2, others.begin() + 7 - board);
      // One example deal stands for all with as many eights in the same places. With one own and
      // one on the board that is 4 * 48 * 3 * Choose(47, 4) = 102738240 deals; 46 + own is what
      // remains of the 48 other cards once 2 - own are in the hand.
      counts[UltimateRules::Bonus88Payout(UltimateRules::Bonus88(deal))] +=
          Choose(4, own) * Choose(48, 2 - own) * Choose(4 - own, board) * Choose(46 + own, 5 - board);
    }
  }
  Print("bonus 88", counts);
}

// ---- the bad beat needs both hands and the board

using Mask = uint64_t;

// The same cards with other suits are the same board: how many there are of it, for the first of them, else 0.
static int CopiesOf(const Hand& board) {
  // Must start in ascending order, so that the loop meets all 24 permutations and the first image
  // is the board itself.
  std::array<int, 4> suits = {0, 1, 2, 3};
  std::vector<Mask> images;
  do {
    Mask image = 0;
    for (const int card : board) image |= Mask{1} << (card / 4 * 4 + suits[static_cast<size_t>(card % 4)]);
    images.push_back(image);
  } while (std::ranges::next_permutation(suits).found);
  const Mask own = images.front();
  std::ranges::sort(images);
  // Only the board with the smallest mask speaks for its group, so each group is counted once.
  // Five cards of one suit give 4 different images, each met six times.
  if (images.front() != own) return 0;
  return static_cast<int>(std::unique(images.begin(), images.end()) - images.begin());
}

// A player's two cards on a given board; the mask leaves the board out, so a common bit means that
// two hands can't be dealt together.
struct Strong {
  CardHand hand;
  Mask cards;
  int strength = 0;  // equal ones draw
};

// Adds the losing hands of this board, by category.
static void CountBadBeats(const Hand& board, long copies, Counts& counts) {
  std::vector<Strong> hands;
  for (int a = 0; a < 52; ++a) {
    for (int b = 0; b < a; ++b) {
      if (std::ranges::count(board, a) || std::ranges::count(board, b)) continue;
      CardHand hand = UltimateRules::HandOf({a, b}, board, 5, Variant::Standard);
      // Weaker hands aren't needed as winners either, since they can't beat a loser that is kept.
      if (hand.HandRank < CardHandRank::THREE_OF_KIND_RANK) continue;
      hands.push_back({std::move(hand), Mask{1} << a | Mask{1} << b});
    }
  }
  const auto compare = [](Strong& one, Strong& other) {
    return CardHandComparer::ComparePokerRank(one.hand, other.hand, false, false);
  };
  std::vector<size_t> order(hands.size());
  std::iota(order.begin(), order.end(), 0);
  // Sorts indices from the weakest hand to the strongest.
  std::ranges::sort(order, [&](size_t one, size_t other) {
    return compare(hands[one], hands[other]) == CardHandCompareResult::Lose;
  });
  for (size_t i = 1; i < order.size(); ++i) {
    Strong &last = hands[order[i - 1]], &now = hands[order[i]];
    // Neighbours that draw share a number, any other step adds one: a hand, two equal better ones
    // and a best one get 0, 1, 1, 2. The pair loop below then compares numbers instead of hands.
    now.strength = last.strength + (compare(last, now) != CardHandCompareResult::Draw);
  }
  for (size_t i = 0; i < order.size(); ++i) {
    const Strong& loser = hands[order[i]];
    for (size_t k = i + 1; k < order.size(); ++k) {
      const Strong& winner = hands[order[k]];
      // Either may be the player.
      if (winner.strength > loser.strength && !(winner.cards & loser.cards)) {
        counts[loser.hand.HandRank / 100 * 100] += 2 * copies;
      }
    }
  }
}

static void ReportBadBeats() {
  Counts losers;
  for (const Counts& part : Spread<Counts>(52 * 52, [](Counts&counts, int part) {
         Hand board = {part / 52, part % 52};
         // Each part fixes the two lowest cards of the board. Skipping those out of order keeps a
         // board from being counted more than once.
         if (board[0] >= board[1]) return;
         Counts none;
         CountFrom(board[1] + 1, 5, board, none, [&](const Hand& five) {
           if (const int copies = CopiesOf(five)) CountBadBeats(five, copies, counts);
           // The real tally goes into counts inside CountBadBeats; this value only feeds none,
           // which is dropped.
           return 0;
         });
       })) {
    for (const auto& [category, count] : part) losers[category] += count;
  }
  // All boards, times the player's and the dealer's cards in that order, which is why a losing
  // pair is counted twice above.
  const long all = Choose(52, 5) * Choose(47, 2) * Choose(45, 2);
  for (const bool isHeadsUp : {false, true}) {
    for (int table = 1; table <= 2; ++table) {
      Counts counts{{0, all}};
      for (const auto& [category, count] : losers) {
        if (isHeadsUp && category < CardHandRank::STRAIGHT_RANK) continue;
        counts[UltimateRules::GetBadBeatWinMoneyFactor(OfCategory(category), UltimatePays(1, table))] += count;
        // Every deal starts at payout 0 and is moved from there, so the total stays the same. A
        // category that pays 0 is added and taken off again.
        counts[0] -= count;
      }
      const std::string name = std::string("bad beat, ") + (isHeadsUp ? "heads up, " : "") + "table ";
      Print((name + std::to_string(table)).c_str(), counts);
    }
  }
}

// ---- playing

static int BetOf(const HoldemDeal& deal, Variant variant) {
  // The first hint to raise settles the bet, and later ones aren't asked.
  if (UltimateRules::GetHintFlop(deal) == UltimateTexasHoldemAction::Raise)
    return UltimateRules::FirstBets(variant).back();
  if (UltimateRules::GetHintTurn(deal) == UltimateTexasHoldemAction::Raise) return 2;
  return UltimateRules::GetHintRiver(deal) == UltimateTexasHoldemAction::Call ? 1 : UltimateRules::kFold;
}

static Played PlayUltimate(long rounds, Variant variant) {
  return PlayRounds<Played>(rounds, [variant](Random& random, Played& totals) {
    const Hand cards = Draw(random, 9);
    const HoldemDeal deal{{cards[0], cards[1]}, {cards[2], cards[3]}, Hand(cards.begin() + 4, cards.end())};
    const int bet = BetOf(deal, variant);
    const UltimateResult result = UltimateRules::Settle(deal, {.ante = 1, .variant = variant}, bet, {});
    // Two units are staked before the play bet, so a bet of 2 makes 4 in all.
    totals.Add(result.Credit().ToDouble(), 2 + bet);
  });
}

static const Odds kUltimate("UltimateTexasHoldem", [](long rounds) {
  ReportTrips();
  const bool isRight = ReportSixCards();
  ReportHoleCards();
  ReportEights();
  ReportBadBeats();
  // The place in this list is cast to the variant, so the order must follow the enum's values.
  static constexpr const char* kNames[] = {"Standard", "Auckland",        "Florida",
                                           "Heads Up", "Jackpot Hold'em", "Hold'em 88"};
  for (int variant = 0; variant < 6 && rounds > 0; ++variant) {
    if (variant == 2 || variant == 5) continue;  // the main bets are those of the standard game
    PlayUltimate(rounds, static_cast<Variant>(variant)).Report(kNames[variant]);
  }
  return isRight;
});

static const Odds kThreeCard("ThreeCardHoldem", [](long rounds) {
  Counts pair;
  for (int a = 0; a < 52; ++a)
    for (int b = 0; b < a; ++b) ++pair[ThreeCardHoldemRules::PairFactor({a, b})];
  Print("pair", pair);
  PlayRounds<Played>(rounds, [](Random& random, Played& totals) {
    const Hand cards = Draw(random, 7);
    const ThreeCardHoldemRules::Deal deal{{cards[0], cards[1]}, {cards[2], cards[3]}, {cards[4], cards[5], cards[6]}};
    const bool isAgain = ThreeCardHoldemRules::UserHand(deal, 2).HandRank >= ThreeCardHandRank::ONE_PAIR_RANK;
    const int raises = isAgain ? 2 : 1;
    // The stake is 3 with a pair or better, otherwise 2.
    totals.Add(ThreeCardHoldemRules::Showdown(deal, 1, raises).credit.ToDouble(), 1 + raises);
  }).Report("the round");
  // The known counts add up to 1326, all pairs of cards; the played rounds have no part in the
  // result.
  return pair == Counts{{30, 4}, {20, 6}, {10, 6}, {4, 66}, {1, 308}, {0, 936}};
});
