// What pai gow poker returns to a player who sets every hand by the house way, in each variant and for each side bet.
// First each way sets a tenth as many random hands as rounds are played, a million if nothing else is said: none may be
// a foul.
#include "games/pai_gow/PaiGowRules.h"
#include "odds/Odds.h"

using namespace pai_gow;

// The 52 cards keep their numbers 0 to 51; the joker is 52.
static constexpr int kCards = 53;

static Hand DrawWithJoker(Random& random, int count) {
  std::array<int, kCards> deck;
  for (int card = 0; card < kCards; ++card) deck[static_cast<size_t>(card)] = card;
  // Each of the first `count` places is swapped with itself or a later one, so no card comes twice
  // and the rest of the deck needs no shuffling.
  for (int i = 0; i < count; ++i)
    std::swap(deck[static_cast<size_t>(i)], deck[static_cast<size_t>(random.Range(i, kCards))]);
  return Hand(deck.begin(), deck.begin() + count);
}

// The cards go in split as they were drawn, the first two apart from the other five; the split
// that the way chooses is read back from List2Card and List5Card.
static PaigowAi SetByHouse(PaiGowAiType way, const Hand& hand) {
  return PaigowAi(way, {hand[0], hand[1]}, Hand(hand.begin() + 2, hand.end()));
}

// ---- no way sets a foul hand

struct Fouls {
  // The braces are needed: PlayRounds declares its total without an initializer, and these counts
  // would start undefined.
  std::array<long, kHouseWays> ways{};
  void Add(const Fouls& other) {
    for (size_t way = 0; way < ways.size(); ++way) ways[way] += other.ways[way];
  }
};

static bool CheckWays(long hands) {
  const Fouls fouls = PlayRounds<Fouls>(hands, [](Random& random, Fouls& found) {
    const Hand hand = DrawWithJoker(random, 7);
    for (size_t way = 0; way < found.ways.size(); ++way) {
      const PaigowAi set = SetByHouse(static_cast<PaiGowAiType>(way), hand);
      Hand cards = set.List2Card();
      cards.insert(cards.end(), set.List5Card().begin(), set.List5Card().end());
      // Both hands together must be the seven cards dealt, which catches a card that was lost or
      // doubled as well as a low hand of the wrong size.
      const bool isWhole = set.List2Card().size() == 2 && std::ranges::is_permutation(cards, hand);
      // Adds 1 for a foul and 0 otherwise. IsQualified is asked only about hands that are whole.
      found.ways[way] += !isWhole || !PaigowHands::IsQualified(set.List5Card(), set.List2Card());
    }
  });
  long all = 0;
  for (const long count : fouls.ways) all += count;
  std::printf("%ld hands set by each of %d house ways, %ld fouls\n", hands, kHouseWays, all);
  return all == 0;
}

// ---- returns

struct Bets {
  std::map<std::string, Played> bets;
  void Add(const Bets& other) {
    for (const auto& [name, played] : other.bets) bets[name].Add(played);
  }
  // Stakes are 100 and Played counts in units of 1, so a credit of 195 is added as 1.95. A name
  // not seen before starts from zero.
  void Add(const char* name, const Decimal& credit) { bets[name].Add((credit / 100).ToDouble(), 1); }
};

static void PlayVariants(Random& random, Bets& played) {
  static constexpr const char* kVariants[] = {"Standard", "Face Up", "Hi-Lo", "No Push", "Commission Free"};
  // Two hands of seven and the two no-push cards come from one deck, so none of them repeats.
  const Hand cards = DrawWithJoker(random, 16);
  const PaiGowDeal deal{.user = Hand(cards.begin(), cards.begin() + 7),
                        .dealer = Hand(cards.begin() + 7, cards.begin() + 14),
                        .userNoPushCard = cards[14],
                        .dealerNoPushCard = cards[15]};
  // Both hands are set once, before the loop, so the variants are compared on the same deals and
  // the same settings.
  const PaigowAi user = SetByHouse(PaiGowAiType::Canterbury, deal.user);
  const PaigowAi dealer = SetByHouse(PaiGowAiType::Canterbury, deal.dealer);
  for (int variant = 0; variant < 5; ++variant) {
    const PaiGowStakes stakes{.variant = static_cast<PaiGowPokerVariant>(variant),
                              .isWheelSecondHighest = true,
                              .ante = 100,
                              .lowHand = 100,
                              .highHand = 100};
    const PaiGowResult round = PaiGowRules::Settle(deal, stakes, dealer, user.List2Card(), user.List5Card());
    played.Add(kVariants[variant], round.ante.Credit());
    // The low and high hand bets are counted under Hi-Lo alone, once for each deal.
    if (stakes.variant != PaiGowPokerVariant::HiLo) continue;
    played.Add("Low Hand", round.lowHand.Credit());
    played.Add("High Hand", round.highHand.Credit());
  }
  using Bets = PaigowSideBets;
  static constexpr const char* kFortune[] = {"Fortune, table 0", "Fortune, table 1", "Fortune, table 2",
                                             "Fortune, table 3"};
  // From here on `Bets` means PaigowSideBets and hides the struct of totals.
  for (int table = 0; table < 4; ++table) played.Add(kFortune[table], Bets::Fortune(deal.user, 100, table).Credit());
  played.Add("Push Ace High", Bets::PushAceHigh(deal.user, deal.dealer, 100).Credit());
  played.Add("Emperor's Challenge", Bets::EmperorChallenge(deal.user, 100).Credit());
  played.Add("Insurance", Bets::Insurrance(deal.user, 100).Credit());
  played.Add("Lucky 8s", Bets::Lucky8s(deal.user, 100).Credit());
  played.Add("Jokolo", Bets::Jokolo(deal.user, 100).Credit());
}

static const Odds kPaiGow("PaiGow", [](long rounds) {
  // At least one hand is checked, even when rounds / 10 comes to 0. Only fouls decide the answer;
  // the returns are printed without being compared.
  const bool isRight = CheckWays(std::max(1L, rounds / 10));
  for (const auto& [name, played] : PlayRounds<Bets>(rounds, PlayVariants).bets) played.Report(name.c_str());
  return isRight;
});
