// What the games of the house return.
#include <algorithm>

#include "games/house/baccarat/BaccaratRules.h"
#include "games/house/hi_lo/HiLoRules.h"
#include "games/house/horse_race/HorseRaceRules.h"
#include "games/house/red_dog/RedDogRules.h"
#include "games/house/roulette_poker/RuvelleRules.h"
#include "games/house/sic_bo/SicboRules.h"
#include "games/house/war/WarRules.h"
#include "odds/Odds.h"

namespace {

// A shoe of several decks, from which a round takes few cards.
class Shoe {
 public:
  // Places run from 0 to 52 * decks - 1, one for each card of each deck.
  Shoe(Random& random, int decks) : _random(random), _size(52 * decks) {}
  int Draw() {
    int place;
    // Remembering the few places already drawn takes the place of a shuffle. A taken place is
    // drawn again, so a caller must not ask for more cards than the shoe holds: the loop would
    // never end.
    do {
      place = _random.Range(0, _size);
    } while (std::ranges::count(_taken, place));
    _taken.push_back(place);
    // With six decks the places 5 and 57 are both card 5, so a round can meet the same card more
    // than once.
    return place % 52;
  }

 private:
  Random& _random;
  const int _size;
  std::vector<int> _taken;
};

// ---- Casino War

struct WarTotals {
  Played war, surrender, tie;
  void Add(const WarTotals& other) {
    war.Add(other.war);
    surrender.Add(other.surrender);
    tie.Add(other.tie);
  }
};

double Back(const Decimal& credit) {
  return credit.ToDouble();
}

void PlayWar(Random& random, WarTotals& totals) {
  using war::WarRules;
  Shoe shoe(random, war::kDecks);
  const int user = shoe.Draw(), dealer = shoe.Draw();
  const bool isTie = WarRules::GetPoint(user) == WarRules::GetPoint(dealer);
  // The tie bet is settled by the first two cards alone, whatever the main bet does afterwards.
  totals.tie.Add(isTie ? Back(WarRules::TieBet(1).credit) : 0, 1);
  if (!isTie) {
    // Without a tie, both ways of playing are the same round, so one credit counts for both.
    const double back = Back(WarRules::EndGame(user, dealer, 1, false).credit);
    totals.war.Add(back, 1);
    totals.surrender.Add(back, 1);
    return;
  }
  totals.surrender.Add(Back(WarRules::Surrender(1).credit), 1);
  const int userWar = shoe.Draw(), dealerWar = shoe.Draw();
  // The stake is 2 here: the first bet and the equal one that the war adds.
  totals.war.Add(Back(WarRules::EndGame(userWar, dealerWar, 1, true).credit), 2);
}

const Odds kWar("CasinoWar", [](long rounds) {
  const auto totals = PlayRounds<WarTotals>(rounds, PlayWar);
  totals.war.Report("Casino War, always to war");
  totals.surrender.Report("Casino War, always surrendered");
  totals.tie.Report("Casino War, tie bet");
  return true;
});

// ---- Red Dog

// Every deal of three cards. A raise is worth it when more than half of the ranks lie in the gap.
const Odds kRedDog("RedDog", [](long) {
  using red_dog::RedDogRules;
  Played plain, raised;
  for (int i = 0; i < 52 * 52 * 52; ++i) {
    // The digits of i in base 52 are the three cards: 5463 = 2 * 2704 + 1 * 52 + 3 gives 2, 1 and
    // 3. Deals that repeat a card are skipped, which leaves 52 * 51 * 50 = 132600 ordered deals,
    // equally likely.
    const int a = i / (52 * 52), b = i / 52 % 52, c = i % 52;
    if (a == b || b == c || a == c) continue;
    plain.Add(Back(RedDogRules::ThirdCard(a, b, c, 1, 0).credit), 1);
    // The choice looks at a and b only, since the third card is still hidden when the player
    // raises. A raise equals the ante, so the stake is 1 or 2.
    const int raise = RedDogRules::GetSpread(a, b) >= 7 ? 1 : 0;
    raised.Add(Back(RedDogRules::ThirdCard(a, b, c, 1, raise).credit), 1 + raise);
  }
  plain.Report("Red Dog, never raised");
  raised.Report("Red Dog, raised from a gap of seven");
  return true;
});

// ---- baccarat

struct BaccaratTotals {
  Played player, tie;
  void Add(const BaccaratTotals& other) {
    player.Add(other.player);
    tie.Add(other.tie);
  }
};

void PlayBaccarat(Random& random, BaccaratTotals& totals) {
  using baccarat::BaccaratRules;
  Shoe shoe(random, 6);
  baccarat::BaccaratHands hands;
  for (Hand* hand : {&hands.user, &hands.banker}) {
    for (int i = 0; i < 2; ++i) hand->push_back(shoe.Draw());
  }
  // Both drawing rules go by the points of the first two cards, so these are taken before a third
  // card is added.
  const int user = BaccaratRules::GetPointOfHand(hands.user), banker = BaccaratRules::GetPointOfHand(hands.banker);
  const bool draws = BaccaratRules::DoesUserDraw(user, banker);
  if (draws) hands.user.push_back(shoe.Draw());
  // -1 says that the player stood; card numbers start at 0, so it can't be taken for a card.
  if (BaccaratRules::DoesBankerDraw(user, banker, draws ? hands.user.back() : -1)) hands.banker.push_back(shoe.Draw());
  const double alone = Back(BaccaratRules::Settle(hands, 1, false).credit);
  totals.player.Add(alone, 1);
  // The same hands are settled again with the tie bet beside the first one. Two units are staked,
  // so this total is the return of both together, not of the tie bet alone.
  totals.tie.Add(Back(BaccaratRules::Settle(hands, 1, true).credit), 2);
}

const Odds kBaccarat("Baccarat", [](long rounds) {
  const auto totals = PlayRounds<BaccaratTotals>(rounds, PlayBaccarat);
  totals.player.Report("Baccarat, player");
  totals.tie.Report("Baccarat, player and tie");
  return true;
});

// ---- Sic Bo

const Odds kSicbo("Sicbo", [](long) {
  using namespace sic_bo;
  for (int slot = 0; slot < SicboRules::kBets; ++slot) {
    Counts pays;
    for (int i = 0; i < 216; ++i) {
      // The digits of i in base 6, each plus 1, are the dice: 45 gives 2, 2 and 4. The factors are
      // odds to one; ReturnOf adds the stake to those above 0.
      ++pays[SicboRules::GetWinFactor(static_cast<SicboBetSlotType>(slot), {i / 36 + 1, i / 6 % 6 + 1, i % 6 + 1})];
    }
    std::printf("Sic Bo, bet %2d: %.4f %%\n", slot, 100 * ReturnOf(pays).mean);
  }
  return true;
});

// ---- Hi-Lo: one guess, from a full deck

const Odds kHiLo("HiLo", [](long) {
  using hi_lo::HiLoRules;
  for (int point = HiLoRules::kLowest; point <= HiLoRules::kHighest; ++point) {
    // A 5 has 8 of the 12 other ranks above it and 4 below, so higher is 8 / 12 and lower is the
    // rest.
    const double higher = (13 - point) / 12.0;  // equal cards don't count
    std::printf("Hi-Lo, card %2d: higher %.3f %%, lower %.3f %%\n", point,
                100 * higher * HiLoRules::GetPayOutHigh(point), 100 * (1 - higher) * HiLoRules::GetPayOutLow(point));
  }
  return true;
});

// ---- the horse race, by how many of a horse's suit lie among the odds cards

struct RaceTotals {
  std::array<Played, horse_race::HorseRaceRules::kMostOfSuit + 1> horses;
  void Add(const RaceTotals& other) {
    for (size_t i = 0; i < horses.size(); ++i) horses[i].Add(other.horses[i]);
  }
};

void PlayRace(Random& random, RaceTotals& totals) {
  using horse_race::HorseRaceRules;
  // Shoe has a reference and a const member and so can't be assigned; emplace builds a new one in
  // place. It must run before the first draw, as the optional starts empty.
  std::optional<Shoe> shoe;
  const auto draw = [&] {
    int card;
    do card = shoe->Draw();
    while (card < 4);  // the aces run
    return card;
  };
  const auto race = HorseRaceRules::Draw([&] { shoe.emplace(random, 1); }, draw);
  for (const CardSuit suit : HorseRaceRules::kHorses) {
    // Each horse is bet on alone with a stake of 1, so the rounds reported are horses, not races.
    totals.horses[static_cast<size_t>(race.CountOf(suit))].Add(Back(HorseRaceRules::Credit(race, {{suit, 1}})), 1);
  }
}

const Odds kHorseRace("HorseRace", [](long rounds) {
  const auto totals = PlayRounds<RaceTotals>(rounds, PlayRace);
  for (size_t i = 0; i < totals.horses.size(); ++i) {
    totals.horses[i].Report(("Horse race, " + std::to_string(i) + " odds cards").c_str());
  }
  return true;
});

// ---- Roulette Poker

struct RuvelleTotals {
  std::array<Played, roulette_poker::kSlots> fields;
  void Add(const RuvelleTotals& other) {
    for (size_t i = 0; i < fields.size(); ++i) fields[i].Add(other.fields[i]);
  }
};

void PlayRuvelle(Random& random, RuvelleTotals& totals) {
  using namespace roulette_poker;
  Shoe shoe(random, 6);
  Hand cards;
  for (int i = 0; i < 5; ++i) cards.push_back(shoe.Draw());
  for (size_t i = 0; i < kSlots; ++i) {
    const int pay = RuvelleRules::GetPayout(static_cast<RuvelleBetSlot>(i), cards);
    // The payout is odds to one: 3 gives a credit of 4, stake included, and a lost field gives 0.
    totals.fields[i].Add(pay > 0 ? pay + 1 : 0, 1);
  }
}

const Odds kRuvelle("Ruvelle", [](long rounds) {
  const auto totals = PlayRounds<RuvelleTotals>(rounds, PlayRuvelle);
  for (size_t i = 0; i < totals.fields.size(); ++i) {
    totals.fields[i].Report(("Roulette Poker, field " + std::to_string(i)).c_str());
  }
  return true;
});

}  // namespace
