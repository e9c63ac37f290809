// What the pay-table poker games return to their players.
// Side bets by counting every hand that they can meet, for every pay table that can be chosen; Video Poker by counting
// what each hold of each hand is worth, under the best one; the other games by playing them, ten million rounds if
// nothing else is said, each in the way that is told beside it.
#include "cards/CardHandRanker.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "games/paytable/bonus_six/BonusSixRules.h"
#include "games/paytable/boston/Boston5Rules.h"
#include "games/paytable/criss_cross/CrissCrossPokerRules.h"
#include "games/paytable/let_it_ride/LetItRideRules.h"
#include "games/paytable/mississippi/MisStudRules.h"
#include "games/paytable/video_poker/VideoPokerRules.h"
#include "odds/Odds.h"
#include "table/rules/PokerPayTables.h"

using namespace paytable;

// ---- side bets

// What the bet returns, of the hands counted by their value.
template <class Pay>
static void ReportBet(const std::string& bet, const Counts& values, const Pay& payOf) {
  Counts pays;
  for (const auto& [value, count] : values) pays[payOf(value)] += count;
  std::printf("%-36s exact return %.4f %%\n", bet.c_str(), 100 * ReturnOf(pays).mean);
}

static void CountSideBets() {
  const Counts three = CountAll(
      3, [](const Hand& hand) { return ThreeCardPokerHandRanker::CalculateHandRank(CardHand(hand), false).HandRank; });
  const Counts five =
      CountAll(5, [](const Hand& hand) { return CardHandRanker::RankCards(CardTally(CardHand(hand))); });
  const Counts six =
      CountAll(6, [](const Hand& hand) { return PokerSideBets::GetSixCardBonusHandRank(hand).HandRank; });

  // The pay tables are rows of categories.
  const auto payAt = [](const auto& rows, size_t table) {
    return [=](int value) {
      for (const auto& row : rows)
        if (row.category == CardUtils::GetBareRank(value)) return row.pay[table];
      return 0;
    };
  };
  for (size_t table = 0; table < PokerPayTables::kThreeCardTables; ++table)
    ReportBet("three card, table " + std::to_string(table + 1), three, payAt(PokerPayTables::kThreeCardPay, table));
  for (size_t table = 0; table < PokerPayTables::kSixCardTables; ++table)
    ReportBet("six card, table " + std::to_string(table + 1), six, payAt(PokerPayTables::kSixCardPay, table));
  ReportBet("Mississippi, three card", three, MisStudRules::GetPayOutThreeCard);
  ReportBet("Boston 5, three card", three, Boston5Rules::GetPayOutThreeCard);
  ReportBet("Let It Ride, five card", five, LetItRideRules::GetPayOutFiveCard);
  ReportBet("Criss Cross, five cards", five, CrissCrossPokerRules::GetPayOutFiveCard);
  const Counts allOrNothing =
      CountAll(4, [](const Hand& hand) { return FlushRush::CalculateAllOrNothingSideBetResult(1, hand).payOutRate; });
  ReportBet("Mississippi, all or nothing", allOrNothing, [](int pay) { return pay; });
}

// ---- Video Poker

// A place for each set of up to five cards, in ascending order.
static size_t PlaceOf(const std::array<int, 5>& cards, int count) {
  static const auto kChoose = [] {
    std::array<std::array<size_t, 6>, 53> choose{};
    for (size_t n = 0; n < 53; ++n) {
      choose[n][0] = 1;
      for (size_t k = 1; k < 6 && n > 0; ++k) choose[n][k] = choose[n - 1][k - 1] + choose[n - 1][k];
    }
    return choose;
  }();
  size_t place = 0;
  for (int i = 0; i < count; ++i) place += kChoose[static_cast<size_t>(cards[i])][static_cast<size_t>(i) + 1];
  return place;
}

template <class Use>
static void ForEachFive(const Use& use) {
  for (int e = 4; e < 52; ++e)
    for (int d = 3; d < e; ++d)
      for (int c = 2; c < d; ++c)
        for (int b = 1; b < c; ++b)
          for (int a = 0; a < b; ++a) use(std::array{a, b, c, d, e});
}

// The cards of `hand` that `mask` names.
static std::pair<std::array<int, 5>, int> Subset(const std::array<int, 5>& hand, unsigned mask) {
  std::array<int, 5> cards{};
  int count = 0;
  for (size_t i = 0; i < 5; ++i)
    if (mask >> i & 1) cards[static_cast<size_t>(count++)] = hand[i];
  return {cards, count};
}

static void CountVideoPoker(int credits) {
  // For each set of cards, the sum of what all hands that hold it pay.
  static constexpr size_t kSets[] = {1, 52, 1326, 22100, 270725, 2598960};
  std::array<std::vector<double>, 6> sums;
  for (size_t i = 0; i < 6; ++i) sums[i].resize(kSets[i]);
  ForEachFive([&](const std::array<int, 5>& hand) {
    CardTally cards;
    for (const int card : hand) cards.Add(card);
    const auto type = VideoPokerRules::GetHandType(CardHandRanker::RankCards(cards));
    const double pay = VideoPokerRules::GetPayoutRate(type, credits);
    if (pay == 0) return;
    for (unsigned mask = 0; mask < 32; ++mask) {
      const auto [held, count] = Subset(hand, mask);
      sums[static_cast<size_t>(count)][PlaceOf(held, count)] += pay;
    }
  });

  // The draws after a hold never bring back the cards thrown away: hands that hold them are taken off again.
  static constexpr double kDraws[] = {1533939, 178365, 16215, 1081, 47, 1};
  double all = 0;
  ForEachFive([&](const std::array<int, 5>& hand) {
    std::array<double, 32> sum{};
    for (unsigned mask = 0; mask < 32; ++mask) {
      const auto [held, count] = Subset(hand, mask);
      sum[mask] = sums[static_cast<size_t>(count)][PlaceOf(held, count)];
    }
    double best = 0;
    for (unsigned hold = 0; hold < 32; ++hold) {
      const unsigned thrown = 31 & ~hold;
      double pays = 0;
      for (unsigned some = thrown;; some = (some - 1) & thrown) {
        pays += std::popcount(some) % 2 ? -sum[hold | some] : sum[hold | some];
        if (some == 0) break;
      }
      best = std::max(best, pays / kDraws[std::popcount(hold)]);
    }
    all += best;
  });
  std::printf("Video Poker, %d of 5 credits          exact return %.4f %%\n", credits, 100 * all / kSets[5]);
}

// ---- rounds

static int RankAt(const Hand& cards, size_t count) {
  return CardHandRanker::CalculateHandRankFromListCardID(Hand(cards.begin(), cards.begin() + count)).HandRank;
}
static int NumberOf(int card) {
  return CardUtils::GetCardRankNumber(card, true, false);
}
static int CountHigh(const Hand& cards) {
  return static_cast<int>(std::ranges::count_if(cards, [](int card) { return NumberOf(card) >= 10; }));
}
// From the lowest to the highest rank, the ace high or low; 0 with a pair.
static int SpreadOf(Hand cards) {
  if (CardUtils::HasPair(cards) || CardUtils::IsSameRank(cards)) return 0;
  const int gap =
      std::min(CardUtils::FindStraightGap(cards, true, true), CardUtils::FindStraightGap(cards, false, true));
  return static_cast<int>(cards.size()) + gap;
}

// Every bet as the hints say.
static void PlayMississippi(MisStudGameVariant variant, Random& random, Played& totals) {
  const Hand cards = Draw(random, MisStudRules::CardCount(variant));
  MisStudStakes stakes{.ante = 1};
  for (int bet = 0; bet < MisStudRules::BetCount(variant); ++bet) {
    const MisStudAction hint = MisStudRules::GetHint(variant, cards, stakes, bet);
    if (hint == MisStudAction::Fold) return totals.Add(0, 1 + stakes.Streets());
    stakes.streets[static_cast<size_t>(bet)] = hint == MisStudAction::Raise ? 1 : 3;
  }
  totals.Add(MisStudRules::Settle(variant, cards, stakes).credit.ToDouble(), 1 + stakes.Streets());
}

// The first bet rides with a hand that is paid, and with three cards of a suit that are close to a straight.
static bool WillRideWithThree(const Hand& cards) {
  const Hand seen(cards.begin(), cards.begin() + 3);
  if (LetItRideRules::GetPayOut(RankAt(cards, 3)) > 0) return true;
  const int spread = SpreadOf(seen), lowest = CardUtils::GetLowestCardRank(seen);
  if (!CardUtils::IsSameSuit(seen) || spread == 0) return false;
  return (spread == 3 && lowest > 2) || (spread <= 4 && CountHigh(seen) >= 1) || (spread <= 5 && CountHigh(seen) >= 2);
}
// The second with a paid hand, four cards of a suit, or four to a straight that is open or high.
static bool WillRideWithFour(const Hand& cards) {
  const Hand seen(cards.begin(), cards.begin() + 4);
  if (LetItRideRules::GetPayOut(RankAt(cards, 4)) > 0 || CardUtils::IsSameSuit(seen)) return true;
  const int spread = SpreadOf(seen);
  const bool isOpen = spread == 4 && !CardUtils::HasAce(seen);
  return (isOpen && CountHigh(seen) >= 1) || (spread >= 4 && spread <= 5 && CountHigh(seen) == 4);
}
static void PlayLetItRide(Random& random, Played& totals) {
  const Hand cards = Draw(random, 5);
  const LetItRideStakes stakes{
      .perPos = 1, .isBetPos1 = WillRideWithThree(cards), .isBetPos2 = WillRideWithFour(cards)};
  totals.Add(LetItRideRules::Settle(cards, stakes).credit.ToDouble(), stakes.Riding());
}

// Three antes on a line whose open cards already make a pair of sixes or better, one on any other; never a fold.
static void PlayCrissCross(Random& random, Played& totals) {
  const Hand cards = Draw(random, 7);
  const CrissCrossPokerDeal deal{{cards.begin() + 2, cards.end()}, {cards[0], cards[1]}};
  const auto& cross = deal.communityCards;
  const auto bet = [&](Hand seen) {
    return CrissCrossPokerRules::GetBasicPayRate(RankAt(seen, seen.size())) < 0 ? 1 : 3;
  };
  CrissCrossPokerStakes stakes{.ante = 1};
  stakes.across = bet({cards[0], cards[1]});
  stakes.down = stakes.across;
  stakes.middle =
      std::max(bet({cards[0], cards[1], cross[3], cross[4]}), bet({cards[0], cards[1], cross[0], cross[2]}));
  totals.Add(CrissCrossPokerRules::Settle(deal, stakes).credit.ToDouble(),
             2 + stakes.across + stakes.down + stakes.middle);
}

// Bets on to the end. With insurance every sixth card that is offered is bought.
static void PlayBonusSix(bool isInsured, Random& random, Played& totals) {
  const Hand cards = Draw(random, 6);
  BonusSixStakes stakes{.ante = 1, .isInsured = isInsured, .streets = 2};
  stakes.isSixthBought = BonusSixRules::CanBuySixCard(cards, stakes);
  totals.Add(BonusSixRules::Settle(cards, stakes).credit.ToDouble(), 3 + 0.5 * isInsured + stakes.isSixthBought);
}

// Raises always.
static void PlayBoston(Random& random, Played& totals) {
  const Hand cards = Draw(random, 10);
  const auto result = Boston5Rules::Showdown({{cards.begin(), cards.begin() + 5}, {cards.begin() + 5, cards.end()}}, 1);
  totals.Add((result.credit + result.anteBonus).ToDouble(), 5);
}

static const Odds kPaytable("Paytable", [](long rounds) {
  CountSideBets();
  CountVideoPoker(1);
  CountVideoPoker(5);
  if (rounds <= 0) return true;
  const auto report = [=](const char* game, const auto& play) { PlayRounds<Played>(rounds, play).Report(game); };
  report("Mississippi Stud, by the hints", std::bind_front(PlayMississippi, MisStudGameVariant::Standard));
  report("Flush Rush, by the hints", std::bind_front(PlayMississippi, MisStudGameVariant::FlushRush));
  report("Let It Ride, by the basic strategy", PlayLetItRide);
  report("Criss Cross, three antes on a pair", PlayCrissCross);
  report("Bonus Six, without insurance", std::bind_front(PlayBonusSix, false));
  report("Bonus Six, with insurance", std::bind_front(PlayBonusSix, true));
  report("Boston 5, always raised", PlayBoston);
  return true;
});
