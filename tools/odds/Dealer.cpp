// What the dealer's poker tables return to their players. First it counts every hand that a side bet can meet, compares
// the counts with those of mathematics, and gives the exact return under each pay table. Then it plays each game, ten
// million rounds if nothing else is said; how, is told by the functions named Play... below.

#include "cards/ThreeCardPokerHandRanker.h"
#include "games/dealer/caribbean_stud/PokerStudRules.h"
#include "games/dealer/four_card/FourCardRules.h"
#include "games/dealer/four_card/FourCardSideBets.h"
#include "games/dealer/poker_war/PokerWarRules.h"
#include "games/dealer/three_card/ThreeCardPokerRules.h"
#include "odds/Odds.h"
#include "table/rules/PokerSideBets.h"

using namespace dealer;

// ---- counting

// `kinds` counts hands by the kind of win, `pay` is what a pay table gives for each.
static double ReturnUnder(const Counts& kinds, const auto& pay) {
  Counts counts;
  for (const auto& [kind, count] : kinds) counts[pay(kind)] += count;
  return 100 * ReturnOf(counts).mean;
}

// Prints a bet's returns under its tables, and tells whether the counts are `known`.
static bool Report(const char* bet, const Counts& kinds, const Counts& known, int tables, const auto& payOf) {
  std::printf("%-12s", bet);
  for (int table = 0; table < tables; ++table)
    std::printf(" %.4f %%", ReturnUnder(kinds, [&](int kind) { return payOf(table, kind); }));
  std::printf(kinds == known ? ", counts agree\n" : ", counts DIFFER:\n");
  if (kinds == known) return true;
  for (const auto& [kind, count] : kinds) std::printf("  kind %d: %ld hands\n", kind, count);
  return false;
}

static auto ListedIn(const auto& tables) {
  return [&tables](int table, int kind) { return tables[static_cast<size_t>(table)][static_cast<size_t>(kind)]; };
}

static bool CheckHandsOfFour() {
  const Counts aceUp = CountAll(5, [](const Hand& cards) {
    return static_cast<int>(FourCardSideBets::GetAceUpWinType(FourCardRules::BestHand(cards)));
  });
  const Counts aceBaby = CountAll(5, [](const Hand& cards) {
    return static_cast<int>(FourCardSideBets::GetAceBabyWinType(cards, FourCardRules::BestHand(cards)));
  });
  const Counts prime = CountAll(5, [](const Hand& cards) { return FourCardSideBets::Prime(cards, 1).Payout; });
  const Counts knownAceUp = {{0, 624},    {1, 2072},   {2, 58656},  {3, 114616},
                             {4, 101808}, {5, 123552}, {6, 242916}, {7, 1954716}};
  const Counts knownAceBaby = {{0, 48},     {1, 576},    {2, 192},    {3, 1880},  {4, 4512},    {5, 54144},
                               {6, 114616}, {7, 101808}, {8, 123552}, {9, 81096}, {10, 2116536}};
  bool isRight = Report("Queen Up", aceUp, knownAceUp, 4, ListedIn(FourCardSideBets::kQueenUpPay));
  isRight &= Report("Ace Up", aceUp, knownAceUp, 5, ListedIn(FourCardSideBets::kAceUpPay));
  isRight &= Report("Ace Baby", aceBaby, knownAceBaby, 5, ListedIn(FourCardSideBets::kAceBabyPay));
  isRight &= Report("Prime", prime, {{0, 2467400}, {6, 131560}}, 1, [](int, int pay) { return pay; });
  return isRight;
}

static bool CheckHandsOfThree() {
  const Counts pairPlus = CountAll(3, [](const Hand& cards) {
    return CardUtils::GetBareHandRank(ThreeCardPokerHandRanker::CalculateHandRank(CardHand(cards), false));
  });
  const Counts pairSuited = CountAll(2, [](const Hand& cards) {
    return ThreeCardPokerRules::PairSuited({cards, {}, {}}, 1).Payout;
  });
  const Counts straightUp = CountAll(5, [](const Hand& cards) {
    return ThreeCardPokerRules::StraightUp({{cards[0], cards[1]}, {}, {cards[2], cards[3], cards[4]}}, 1).Payout;
  });
  const auto asItIs = [](int, int pay) { return pay; };
  bool isRight =
      Report("Pair Plus", pairPlus, {{900, 4}, {800, 44}, {700, 52}, {500, 720}, {400, 1096}, {100, 3744}, {0, 16440}},
             PokerPayTables::kThreeCardTables, [](int table, int kind) {
               for (const auto& row : PokerPayTables::kThreeCardPay)
                 if (row.category == kind) return row.pay[static_cast<size_t>(table)];
               return 0;
             });
  isRight &= Report("Pair Suited", pairSuited, {{30, 4}, {20, 6}, {10, 6}, {4, 66}, {1, 308}, {0, 936}}, 1, asItIs);
  isRight &= Report("Straight Up", straightUp,
                    {{100, 1824}, {40, 2880}, {10, 49628}, {9, 58848}, {1, 569268}, {0, 1916512}}, 1, asItIs);
  return isRight;
}

static bool CheckSixCards() {
  const Counts kinds = CountAll(
      6, [](const Hand& cards) { return CardUtils::GetBareHandRank(PokerSideBets::GetSixCardBonusHandRank(cards)); });
  const Counts known = {{1900, 4},     {900, 184},    {800, 1656},    {700, 14664},   {600, 165984}, {500, 205792},
                        {400, 361620}, {300, 732160}, {200, 2532816}, {100, 9730740}, {0, 6612900}};
  return Report("Six Card", kinds, known, PokerPayTables::kSixCardTables, [](int table, int kind) {
    for (const auto& row : PokerPayTables::kSixCardPay)
      if (row.category == kind) return row.pay[static_cast<size_t>(table)];
    return 0;
  });
}

// A card from a six-deck shoe against two others of it, the player keeping the first.
static bool CheckPerfectMatch() {
  Counts kinds;
  const int user = 0;  // each card of the shoe meets the same
  for (int a = 1; a < 312; ++a)
    for (int b = 1; b < a; ++b) ++kinds[static_cast<int>(PokerWarRules::GetPerfectMatchType({user, {a % 52, b % 52}}))];
  return Report("PerfectMatch", kinds, {{0, 10}, {1, 243}, {2, 1440}, {3, 5184}, {4, 41328}}, 1, [](int, int kind) {
    return PokerWarRules::GetPerfectMatchPayout(static_cast<PokerWarPerfectMatchType>(kind));
  });
}

// ---- playing

static int Top(const CardHand& hand, size_t place) {
  std::vector<int> ranks;
  for (const CardPtr& card : hand._listCard) ranks.push_back(CardUtils::GetCardRankNumber(card->ID(), true, false));
  std::sort(ranks.rbegin(), ranks.rend());
  return ranks[place];
}

// As strong as a high card with these others beside it, or stronger.
static bool IsAtLeast(const CardHand& hand, std::initializer_list<int> ranks) {
  if (hand.HandRank >= 100) return true;
  size_t place = 0;
  for (const int rank : ranks) {
    const int top = Top(hand, place++);
    if (top != rank) return top > rank;
  }
  return true;
}

// Plays queen, six, four or better, in Face Up whatever isn't below the dealer's open card; in Ultimate three antes
// with a pair. In hold'em it always raises, and once more with a pair of tens.
static int ThreeCardPlay(const ThreeCardPokerDeal& deal, ThreeCardPokerVariant variant) {
  using enum ThreeCardPokerVariant;
  if (variant == Holdem3Card) return ThreeCardPokerRules::UserHand(deal, 2).HandRank >= 110 ? 2 : 1;
  const CardHand hand = ThreeCardPokerRules::UserHand(deal);
  if (variant == FaceUp) {
    const int open = CardUtils::GetCardRankNumber(deal.dealer[0], true, false);
    return open < 12 || IsAtLeast(hand, {open, 9}) ? 1 : 0;
  }
  if (!IsAtLeast(hand, {12, 6, 4})) return 0;
  return ThreeCardPokerRules::AllowedPlay(hand, variant);
}

static void PlayThreeCard(Random& random, ThreeCardPokerVariant variant, Played& totals) {
  const Hand cards = Draw(random, 7);
  ThreeCardPokerDeal deal{{cards[0], cards[1], cards[2]}, {cards[3], cards[4], cards[5]}, {}};
  if (variant == ThreeCardPokerVariant::Holdem3Card)
    deal = {{cards[0], cards[1]}, {cards[2], cards[3]}, {cards[4], cards[5], cards[6]}};
  // A hundred, so that Face Up's fee is a whole chip.
  const ThreeCardPokerStakes stakes{.variant = variant, .ante = 100};
  const int play = ThreeCardPlay(deal, variant);
  const Decimal credit = ThreeCardPokerRules::Showdown(deal, stakes, play).Credit() +
                         ThreeCardPokerRules::AnteBonus(ThreeCardPokerRules::UserHand(deal), stakes);
  totals.Add((credit / 100).ToDouble(), ((stakes.Total() + stakes.ante * play) / 100).ToDouble());
}

// Crazy Four: three antes with a pair of aces, one with king, queen, eight, four. The others: three antes with a pair
// of tens, one with any pair.
static void PlayFourCard(Random& random, FourCardGame game, Played& totals) {
  const Hand cards = Draw(random, 11);
  const FourCardDeal deal{{cards.begin(), cards.begin() + 5},
                          {cards.begin() + 5, cards.begin() + 5 + FourCardRules::DealerCards(game)}};
  const CardHand hand = FourCardRules::BestHand(deal.user);
  int play = hand.HandRank >= 110 ? 3 : hand.HandRank >= 100 ? 1 : 0;
  if (game == FourCardGame::CrazyFour)
    play = IsAtLeast(hand, {13, 12, 8, 4}) ? FourCardRules::AllowedPlay(hand, game) : 0;
  const FourCardStakes stakes{.game = game, .ante = 1};
  totals.Add(FourCardRules::Showdown(deal, stakes, play).Credit().ToDouble(), (stakes.Total() + play).ToDouble());
}

// Power Play is the one side bet that depends on how the round is played.
struct StudTotals {
  Played main, powerPlay;

  void Add(const StudTotals& other) {
    main.Add(other.main);
    powerPlay.Add(other.powerPlay);
  }
};

// Bets ace, king, jack, eight, three or better. In Oasis a hand below a pair first switches the one card that four
// others of a suit don't need.
static void PlayCaribbeanStud(Random& random, PokerStudGameVariant variant, StudTotals& totals) {
  const Hand cards = Draw(random, 11);
  PokerStudDeal deal{{cards.begin(), cards.begin() + 5}, {cards.begin() + 5, cards.begin() + 10}};
  const PokerStudStakes stakes{.ante = 1, .powerPlay = 1};
  double staked = 1;
  CardHand hand = CardHandRanker::CalculateHandRank(CardHand(deal.user));
  if (variant == PokerStudGameVariant::Oasis && hand.HandRank < 100) {
    for (int& card : deal.user) {
      if (CardUtils::CountSuit(deal.user, CardUtils::GetCardSuit(card)) != 1) continue;
      const CardSuit others = CardUtils::GetCardSuit(deal.user[&card == &deal.user[0] ? 1 : 0]);
      if (CardUtils::CountSuit(deal.user, others) != 4) continue;
      card = cards[10];
      staked += PokerStudRules::GetSwitchFee(1);
      break;
    }
    hand = CardHandRanker::CalculateHandRank(CardHand(deal.user));
  }
  if (!IsAtLeast(hand, {14, 13, 11, 8, 3})) {
    totals.main.Add(0, staked);
    totals.powerPlay.Add(0, 1);
    return;
  }
  const PokerStudResultResponse result = PokerStudRules::Showdown(deal, stakes);
  totals.main.Add((result.ante.Credit() + result.bet.Credit()).ToDouble(), staked + 2);
  totals.powerPlay.Add(result.powerPlay.Credit().ToDouble(), 1);
}

// Trades a five or less, and raises with a jack or better.
static void PlayPokerWar(Random& random, Played& totals) {
  const auto draw = [&] { return random.Range(0, 312) % 52; };
  PokerWarDeal deal{draw(), {draw(), draw()}};
  PokerWarStakes stakes{.ante = 1};
  const auto rank = [&] { return CardUtils::GetCardRankNumber(deal.user, true, false); };
  if (rank() <= 5) {
    stakes.isTrade = true;
    deal.user = draw();
  }
  stakes.isRaise = rank() >= 11;
  totals.Add(PokerWarRules::Showdown(deal, stakes).Credit().ToDouble(), 1 + stakes.isTrade + stakes.isRaise);
}

static bool Run(long rounds) {
  bool isRight = CheckHandsOfThree();
  isRight &= CheckHandsOfFour();
  isRight &= CheckSixCards();
  isRight &= CheckPerfectMatch();
  if (rounds <= 0) return isRight;
  const std::pair<const char*, ThreeCardPokerVariant> threeCard[] = {
      {"Three Card Poker", ThreeCardPokerVariant::Standard},
      {"  Face Up", ThreeCardPokerVariant::FaceUp},
      {"  Ultimate", ThreeCardPokerVariant::Ultimate},
      {"  Hold'em", ThreeCardPokerVariant::Holdem3Card},
  };
  for (const auto& [name, variant] : threeCard)
    PlayRounds<Played>(rounds, [variant](Random& random, Played& totals) {
      PlayThreeCard(random, variant, totals);
    }).Report(name);
  const std::pair<const char*, FourCardGame> fourCard[] = {{"Crazy Four", FourCardGame::CrazyFour},
                                                           {"Four Card Poker", FourCardGame::FourCard},
                                                           {"  Prime", FourCardGame::Prime}};
  for (const auto& [name, game] : fourCard)
    PlayRounds<Played>(rounds, [game](Random& random, Played& totals) {
      PlayFourCard(random, game, totals);
    }).Report(name);
  const std::pair<const char*, PokerStudGameVariant> stud[] = {{"Caribbean Stud", PokerStudGameVariant::Standard},
                                                               {"  Oasis", PokerStudGameVariant::Oasis}};
  for (const auto& [name, variant] : stud) {
    const auto all = PlayRounds<StudTotals>(
        rounds, [variant](Random& random, StudTotals& totals) { PlayCaribbeanStud(random, variant, totals); });
    all.main.Report(name);
    all.powerPlay.Report("  its Power Play");
  }
  PlayRounds<Played>(rounds, PlayPokerWar).Report("Poker War");
  return isRight;
}

static const Odds kDealer("Dealer", Run);
