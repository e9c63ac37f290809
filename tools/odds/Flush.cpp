// What the flush tables return to their players. First it counts every hand that a side bet can meet, and gives the
// exact return under each pay table. Then it plays each game, ten million rounds if nothing else is said; how, is told
// above the functions named Play... below.

#include "cards/ThreeCardPokerHandRanker.h"
#include "games/flush/high_card/HighCardFlushRules.h"
#include "games/flush/nine_card/NineCardFortuneFlushRules.h"
#include "games/flush/rummy/ThreeCardRummyHandRanker.h"
#include "games/flush/rummy/ThreeCardRummyRules.h"
#include "odds/Odds.h"

using namespace flush;
using enum HighCardflushVariant;

// ---- counting by suits
// What a bet pays depends on no more than the longest suit and the longest run within a suit. So hands are counted in
// classes of these, suit by suit, and the rules are asked about one example of each class.

namespace {
struct Class {
  size_t cards = 0, flush = 0, run = 0;
  auto operator<=>(const Class&) const = default;
};
struct Hands {
  long count = 0;
  Hand example;
};
using Classes = std::map<Class, Hands>;
}  // namespace

// All sets of cards of one suit. One that doesn't count has no length.
static Classes OneSuit(int suit, bool isCounted) {
  Classes classes;
  for (int set = 0; set < 1 << 13; ++set) {
    Hand cards;
    for (int rank = 0; rank < 13; ++rank)
      if (set >> rank & 1) cards.push_back(rank * 4 + suit);
    const size_t run = CardUtils::FindListHighestStraight(cards, true).size();
    Hands& hands = classes[{cards.size(), isCounted ? cards.size() : 0, isCounted ? run : 0}];
    ++hands.count;
    if (hands.example.empty()) hands.example = cards;
  }
  return classes;
}

static Classes HandsOf(size_t size, SuitColour colour = SuitColour::All) {
  Classes all = {{{}, {1, {}}}};
  for (int suit = 0; suit < 4; ++suit) {
    const bool isRed = suit >= 2;
    const bool isCounted = colour == SuitColour::All || isRed == (colour == SuitColour::Red);
    const Classes more = OneSuit(suit, isCounted);
    Classes joined;
    for (const auto& [one, hands] : all)
      for (const auto& [other, added] : more) {
        if (one.cards + other.cards > size) continue;
        Hands& both = joined[{one.cards + other.cards, std::max(one.flush, other.flush), std::max(one.run, other.run)}];
        both.count += hands.count * added.count;
        if (both.example.empty()) both.example = Join(hands.example, added.example);
      }
    all = std::move(joined);
  }
  std::erase_if(all, [=](const auto& entry) { return entry.first.cards != size; });
  return all;
}

static void Report(const char* bet, const Counts& pays) {
  const Return result = ReturnOf(pays);
  std::printf("%-28s %.4f %%, deviation %.2f\n", bet, 100 * result.mean, result.deviation);
}

template <class Bet>
static void Report(const char* name, size_t size, const Bet& payOf, SuitColour colour = SuitColour::All) {
  Counts pays;
  for (const auto& [kind, hands] : HandsOf(size, colour)) pays[payOf(hands.example)] += hands.count;
  Report(name, pays);
}

// Of seven cards, those with a longest suit of 4 to 7.
static bool CheckLengths() {
  Counts lengths;
  for (const auto& [kind, hands] : HandsOf(7)) lengths[static_cast<int>(kind.flush)] += hands.count;
  const Counts known = {{4, 26137540}, {5, 3814668}, {6, 267696}, {7, 6864}};
  long all = 0;
  for (const auto& [length, count] : lengths) all += count;
  bool isRight = all == 133784560;
  for (int length = 4; length <= 7; ++length) isRight &= lengths[length] == known.at(length);
  std::printf("Seven cards: counts %s\n", isRight ? "agree" : "DIFFER");
  return isRight;
}

static void CountSideBets() {
  const auto first = [](const Hand& cards, int count) { return Hand(cards.begin(), cards.begin() + count); };
  for (int table = 0; table < HighCardFlushRules::kFlushTables; ++table)
    Report(table == 0 ? "Flush, first table" : "Flush, second table", 7, [=](const Hand& cards) {
      return HighCardFlushRules::Flush({cards, {}, {}}, {.flush = 1, .flushPayTable = table}).Payout;
    });
  Report("Straight flush", 7, [](const Hand& cards) {
    return HighCardFlushRules::StraightFlush({cards, {}, {}}, {.straightFlush = 1}).Payout;
  });
  Report("Second Chance", 10, [=](const Hand& cards) {
    const Hand board(cards.begin() + 7, cards.end());
    return HighCardFlushRules::SecondChance({first(cards, 7), {}, board}, {.secondChance = 1}).Payout;
  });
  Report("Same Suit", 7, [=](const Hand& cards) {
    const Hand board(cards.begin() + 3, cards.end());
    return HighCardFlushRules::SameSuit({first(cards, 3), {}, board}, {.sameSuit = 1}).Payout;
  });
  Report("All or Nothing", CountAll(4, [](const Hand& cards) {
           return FlushRush::CalculateAllOrNothingSideBetResult(1, cards).payOutRate;
         }));
  const auto nine = [](const Hand& cards, size_t before) {
    Hand all = cards;
    all.insert(all.begin(), before, -1);  // the cards that the bet doesn't look at
    return all;
  };
  const NineCardStakes stakes{.first3 = 1, .player6 = 1, .bonus9 = 1};
  Report(
      "First 3", 3, [=](const Hand& cards) { return NineCardFortuneFlushRules::First3(cards, stakes).Payout; },
      SuitColour::Red);
  Report(
      "Player 6", 6,
      [=](const Hand& cards) { return NineCardFortuneFlushRules::Player6(nine(cards, 3), stakes).Payout; },
      SuitColour::Red);
  Report(
      "9-card bonus", 9, [=](const Hand& cards) { return NineCardFortuneFlushRules::Bonus9(cards, stakes).Payout; },
      SuitColour::Red);
}

static void CountRummyBets() {
  Report("Pair Plus", CountAll(3, [](const Hand& cards) { return ThreeCardRummyRules::PairPlus(cards, 1).Payout; }));
  Report("Bonus", CountAll(3, [](const Hand& cards) { return ThreeCardRummyRules::Bonus(cards, 1).Payout; }));
}

// ---- playing

static int TopOf(const Hand& cards) {
  return CardUtils::GetMaxRank(cards);
}

static Hand Part(const Hand& cards, int from, int count) {
  return {cards.begin() + from, cards.begin() + from + count};
}

// Raises as much as is allowed with four cards of a suit, or with three and a ten among them.
static int RaiseBase(const HighCardFlushDeal& deal) {
  const Ids suit = HighestFlush(deal.user);
  if (suit.size() == 3 && TopOf(suit) < 10) return 0;
  return suit.size() < 3 ? 0 : HighCardFlushRules::AllowedRaise(deal, HIGH_CARD_FLUSH, 0);
}

static long OwnCards(const Ids& suit, const HighCardFlushDeal& deal) {
  return std::ranges::count_if(suit, [&](int card) { return CardUtils::ContainCardID(card, deal.user); });
}

// Raises at once with three cards of a suit, or two and a ten among them; later with four, or three of which two are
// the player's own; and at last when the longest suit holds an own card, or a king is held.
static int RaiseChase(const HighCardFlushDeal& deal) {
  const Ids own = HighestFlush(deal.user);
  if (own.size() == 3 || (own.size() == 2 && TopOf(own) >= 10)) return 3;
  const Ids later = HighestFlush(HighCardFlushRules::UserCards(deal, CHASE_THE_FLUSH, 2));
  if (later.size() >= 4 || (later.size() == 3 && OwnCards(later, deal) >= 2)) return 2;
  const Ids last = HighestFlush(HighCardFlushRules::UserCards(deal, CHASE_THE_FLUSH));
  return OwnCards(last, deal) > 0 || TopOf(deal.user) >= 13;
}

// Flush Rush: raises with three of four cards of a suit, or two and two, and again with three of six.
static int RaiseRush(const HighCardFlushDeal& deal) {
  const auto suits = HighCardFlushHandRanker::FindListFlush(Part(deal.user, 0, 4));
  const auto pairs = std::ranges::count_if(suits, [](const Ids& suit) { return suit.size() == 2; });
  if (pairs < 2 && std::ranges::none_of(suits, [](const Ids& suit) { return suit.size() > 2; })) return 0;
  return CardUtils::FindListHighestFlush(Part(deal.user, 0, 6)).size() >= 3 ? 2 : 1;
}

// In Keep It Straight it always raises: the dealer often doesn't qualify.
static void PlayHighCard(Random& random, HighCardflushVariant variant, Played& totals) {
  const Hand cards = Draw(random, 17);
  HighCardFlushDeal deal{Part(cards, 0, 7), Part(cards, 7, 7), Part(cards, 14, 3)};
  if (variant == CHASE_THE_FLUSH) deal = {Part(cards, 0, 3), Part(cards, 3, 3), Part(cards, 6, 4)};
  const int raise = variant == CHASE_THE_FLUSH    ? RaiseChase(deal)
                    : variant == KEEP_IT_STRAIGHT ? 1
                    : variant == FLUSH_RUSH       ? RaiseRush(deal)
                                                  : RaiseBase(deal);
  const HighCardFlushStakes stakes{.variant = variant, .ante = 1};
  // One raise is a fold on the second street.
  const bool isFolded = raise == 0 || (variant == FLUSH_RUSH && raise == 1);
  const Decimal credit = HighCardFlushRules::Showdown(deal, stakes, isFolded ? 0 : raise).Credit();
  totals.Add(credit.ToDouble(), (stakes.Total() + raise).ToDouble());
}

// Raises unless all of the first three cards are of the other colour.
static void PlayNineCard(Random& random, Played& totals) {
  const Hand cards = Draw(random, 9);
  const NineCardStakes stakes{.ante = 1};
  const bool isRaise = !HighestFlush(Part(cards, 0, 3), stakes.colour).empty();
  totals.Add(NineCardFortuneFlushRules::Settle(cards, stakes, isRaise).Credit().ToDouble(), isRaise ? 2 : 1);
}

// Raises with twenty points or fewer.
static void PlayRummy(Random& random, Played& totals) {
  const Hand cards = Draw(random, 6);
  const ThreeCardRummyDeal deal{Part(cards, 0, 3), Part(cards, 3, 3)};
  const bool isRaise = ThreeCardRummyHandRanker::CalculateHandRank(deal.user) <= 20;
  totals.Add(ThreeCardRummyRules::Showdown(deal, 1, isRaise).Credit().ToDouble(), isRaise ? 2 : 1);
}

static bool RunFlush(long rounds) {
  const bool isRight = CheckLengths();
  CountSideBets();
  CountRummyBets();
  const std::pair<const char*, HighCardflushVariant> variants[] = {{"High Card Flush", HIGH_CARD_FLUSH},
                                                                   {"Flush Rush", FLUSH_RUSH},
                                                                   {"Keep It Straight", KEEP_IT_STRAIGHT},
                                                                   {"Chase The Flush", CHASE_THE_FLUSH}};
  for (const auto& [name, variant] : variants)
    PlayRounds<Played>(rounds, [variant](Random& random, Played& totals) {
      PlayHighCard(random, variant, totals);
    }).Report(name);
  PlayRounds<Played>(rounds, PlayNineCard).Report("Nine Card Fortune Flush");
  PlayRounds<Played>(rounds, PlayRummy).Report("Three Card Rummy");
  return isRight;
}

static const Odds kFlush("Flush", RunFlush);
