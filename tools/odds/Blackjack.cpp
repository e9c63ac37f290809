// What the blackjack tables return. Their side bets are counted over whole shoes by the tests; here they are summed up
// to a return. The rounds are played: for each table's rules a solver works out what every hand is worth, from an
// endless shoe, and the player does what's worth most.

#include <array>
#include <functional>
#include <memory>

#include "engine/base/Random.h"
#include "games/blackjack/caribbean/CaribbeanRound.h"
#include "games/blackjack/lucky_lady/LuckyLadyRules.h"
#include "games/blackjack/shared/rules/BlackjackRound.h"
#include "games/blackjack/shared/rules/ThreeCardRules.h"
#include "games/blackjack/variants/VariantRound.h"
#include "odds/Odds.h"

namespace blackjack {

using enum BlackjackVariant;
using Act = BlackjackAction;

static int PointOf(int card) {
  return BlackjackHandRanker::GetPointOfCard(card);
}

// ---- the shoe

class Shoe {
 public:
  Shoe(uint64_t seed, const HouseRules& rules, bool isWithoutTens) : _random(seed) {
    for (int deck = 0; deck < rules.deckCount; ++deck)
      for (int card = 0; card < 52; ++card)
        if (!isWithoutTens || card / 4 != 9) _cards.push_back(card);
    _cut = _cards.size() * static_cast<size_t>(100 - rules.shufflePoint) / 100;
    _left = _cards.size();
  }
  int Draw() {
    if (_left <= _cut) _left = _cards.size();
    std::swap(_cards[static_cast<size_t>(_random.Range(0, static_cast<int>(_left)))], _cards[_left - 1]);
    return _cards[--_left];
  }
  void Shuffle() { _left = _cards.size(); }

 private:
  Random _random;
  std::vector<int> _cards;
  size_t _left, _cut;
};

// ---- what hands are worth

// The rules that a solver needs to know.
struct Worth {
  HouseRules rules;
  bool isVariant = false, isCaribbean = false;

  bool Is(BlackjackVariant variant) const { return isVariant && rules.variant == variant; }
};

// A total with every ace counted 1, and whether there is one.
struct Total {
  int hard = 0;
  bool hasAce = false;
  Total With(int point) const { return {hard + point, hasAce || point == 1}; }
};

class Solver {
 public:
  explicit Solver(const Worth& worth) : _worth(worth) {
    const double card = 1.0 / (worth.Is(Standard) ? 12 : 13);
    for (int point = 1; point < 10; ++point) _chance[static_cast<size_t>(point)] = card;
    _chance[10] = card * (worth.Is(Standard) ? 3 : 4);
  }

  // What the dealer has shown: one card, or both in Double Exposure.
  void Show(const std::vector<int>& cards) {
    const int key = cards.size() == 1 ? PointOf(cards[0]) : PointOf(cards[0]) * 16 + PointOf(cards[1]);
    _table = &_tables[static_cast<size_t>(key)];
    _up = PointOf(cards[0]);
    if (_table->isReady) return;
    _table->isReady = true;
    Total total;
    for (const int shown : cards) total = total.With(PointOf(shown));
    // Where the dealer has looked, there is no natural.
    const int without = cards.size() > 1 || _worth.Is(Caribbean21) ? 0 : _up == 1 ? 10 : _up == 10 ? 1 : 0;
    DrawDealer(total, 1, without);
  }

  int Points(const Total& total) const {
    return total.hasAce && !_worth.Is(Caribbean21) && total.hard <= 11 ? total.hard + 10 : total.hard;
  }

  // Of a stake of 1. `win` and `lose` are what a win brings and a loss costs.
  double Stand(int points, double win = 1, double lose = 1, bool isDoubledUp = false) const {
    if (points > 21) {
      if (!_worth.Is(SecondChanceBlackjack) || (_up > 1 && _up < 7)) return -lose;
      const double chance = _table->end[23];
      return win * chance - lose * (1 - chance);
    }
    if (_worth.Is(Standard) && points == 21) return win;
    double value = 0;
    for (int dealer = 16; dealer <= 23; ++dealer) {
      const double chance = _table->end[static_cast<size_t>(dealer)];
      if (_worth.isVariant && dealer == 22 && _worth.rules.Variant().isPush22) continue;
      if (_worth.Is(DoubleUp) && dealer == 16 && points != 21) continue;
      const int against = dealer > 21 ? 0 : dealer;
      if (points > against) value += chance * win;
      if (points < against) value -= chance * lose;
      if (points == against && (_worth.Is(DoubleExposure) || _worth.Is(Caribbean21))) value -= chance * lose;
      if (points == against && isDoubledUp) value -= chance * lose / 2;
    }
    return value;
  }

  double Hit(const Total& total) {
    double& value = _table->hit[static_cast<size_t>(total.hard * 2 + total.hasAce)];
    if (value > -9) return value;
    double sum = 0;
    for (int point = 1; point <= 10; ++point) sum += _chance[static_cast<size_t>(point)] * GoOn(total.With(point));
    return value = sum;
  }
  // The better of standing and hitting.
  double GoOn(const Total& total) {
    const int points = Points(total);
    const double stand = Stand(points);
    return points >= 21 ? stand : std::max(stand, Hit(total));
  }

  // `more`: how often the hand may be doubled after this.
  double Double(const Total& total, int more, bool isFree) {
    double sum = 0;
    for (int point = 1; point <= 10; ++point)
      sum += _chance[static_cast<size_t>(point)] * AfterDouble(total.With(point), more, isFree);
    return sum;
  }
  double AfterDouble(const Total& total, int more, bool isFree) {
    const int points = Points(total);
    if (isFree) return Stand(points, 2, 1);
    double value = 2 * Stand(points);
    if (points >= 21) return value;
    if (_worth.rules.isDoubleRescue) value = std::max(value, -1.0);
    if (more > 0) value = std::max(value, (_worth.isVariant ? 2 : 1.5) * Double(total, more - 1, false));
    return value;
  }

  double Split(int point, bool isFree) {
    double one = 0, free = 0;
    for (int drawn = 1; drawn <= 10; ++drawn) {
      const Total total = Total().With(point).With(drawn);
      const double chance = _chance[static_cast<size_t>(drawn)];
      const bool isOneCard = point == 1 && (!_worth.isVariant || _worth.Is(Burn20) || _worth.Is(DoubleUp));
      double value = isOneCard ? Stand(Points(total)) : GoOn(total);
      const bool isDouble = _worth.isVariant ? !isOneCard : _worth.rules.isDoubleAfterSplit && !isOneCard;
      if (isDouble) value = std::max(value, Double(total, 0, IsFreeDouble(total)));
      one += chance * value;
      free += chance * std::max(Stand(Points(total), 1, 0), 0.5 * (1 + GoOn(total)));
    }
    return one + (isFree ? free : one);
  }
  bool IsFreeDouble(const Total& total) const {
    return _worth.Is(FreeBetBlackjack) && total.hard >= 9 && total.hard <= 11;
  }

 private:
  void DrawDealer(const Total& total, double chance, int without) {
    const int points = Points(total);
    const bool isSoft = points != total.hard;
    const int stands = _worth.isCaribbean || _worth.Is(DoubleUp) ? 16 : 17;
    const bool isDrawn = points < stands || (points == 17 && isSoft && _worth.rules.isHit17);
    if (!isDrawn) {
      _table->end[static_cast<size_t>(std::min(points, 23))] += chance;
      return;
    }
    const double all = without ? 1 - _chance[static_cast<size_t>(without)] : 1;
    for (int point = 1; point <= 10; ++point)
      if (point != without) DrawDealer(total.With(point), chance * _chance[static_cast<size_t>(point)] / all, 0);
  }

  struct Table {
    bool isReady = false;
    std::array<double, 24> end{};
    std::array<double, 64> hit;
    Table() { hit.fill(-10); }
  };
  Worth _worth;
  std::array<double, 11> _chance{};
  std::array<Table, 192> _tables;
  Table* _table = nullptr;
  int _up = 0;
};

static Total TotalOf(const std::vector<int>& cards) {
  Total total;
  for (const int card : cards) total = total.With(PointOf(card));
  return total;
}

// What the current hand does best.
static BlackjackAction Decide(const Round& round, Solver& solver, const Worth& worth) {
  const blackjack::Hand& hand = round.At(round.CurrentPot());
  const ActionSet actions = round.Actions();
  const Total total = TotalOf(hand.cards);
  const int points = solver.Points(total), more = round.Rules().redoubleCount;
  BlackjackAction best = Act::Stand;
  double value = solver.Stand(points);
  const auto consider = [&](BlackjackAction action, double worthIt) {
    if (!actions.Has(action) || worthIt <= value) return;
    value = worthIt;
    best = action;
  };
  if (hand.doubles > 0) {
    // Of the doubled stake.
    consider(Act::Surrender, -0.5);
    if (actions.Has(Act::Double)) {
      const double factor = worth.isVariant ? 1 : (hand.doubles + 2) / (hand.doubles + 1.0) / 2;
      consider(Act::Double, factor * solver.Double(total, more - hand.doubles, false));
    }
    return best;
  }
  if (points < 21 || hand.cards.size() > 2) consider(Act::Hit, solver.Hit(total));
  consider(Act::Surrender, -0.5);
  if (actions.Has(Act::Double)) consider(Act::Double, solver.Double(total, more, round.Price(Act::Double) == 0));
  if (actions.Has(Act::DoubleUp)) consider(Act::DoubleUp, 2 * solver.Stand(points, 1, 1, true));
  if (actions.Has(Act::Split) && PointOf(hand.cards[0]) == PointOf(hand.cards[1]))
    consider(Act::Split, solver.Split(PointOf(hand.cards[0]), round.Price(Act::Split) == 0));
  return best;
}

static double HandValue(Solver& solver, int card0, int card1) {
  const Total total = TotalOf({card0, card1});
  return std::max(solver.GoOn(total), solver.Double(total, 0, false));
}

static bool IsSwitchBetter(const Round& round, Solver& solver) {
  const auto &first = round.At(1).cards, &second = round.At(2).cards;
  return HandValue(solver, first[0], second[1]) + HandValue(solver, second[0], first[1]) >
         HandValue(solver, first[0], first[1]) + HandValue(solver, second[0], second[1]);
}

// ---- playing

struct Totals {
  double result = 0, squares = 0, ante = 0, staked = 0;
  void Add(double round, double anteOfRound, double stakes) {
    result += round;
    squares += round * round;
    ante += anteOfRound;
    staked += stakes;
  }
};

// The raise is right when the hand wins often enough against the dealer's card.
static bool IsRaise(const std::vector<int>& cards, int up) {
  static const auto kValues = [] {
    // By the player's points, 22 being a blackjack, and the dealer's card.
    std::array<std::array<double, 11>, 23> values{};
    for (int points = 11; points <= 22; ++points)
      for (int up0 = 1; up0 <= 10; ++up0) {
        double sum = 0, hands = 0;
        for (int a = 0; a < 52; ++a)
          for (int b = 0; b < a; ++b) {
            const auto dealer = ThreeCardRules::GetHandRank({(up0 - 1) * 4, a, b});
            const int against = dealer.isBlackjack ? 22 : dealer.point;
            hands += 1;
            if (against >= 17) sum += points > against ? 2 : points < against ? -2 : 0;
          }
        values[static_cast<size_t>(points)][static_cast<size_t>(up0)] = sum / hands;
      }
    return values;
  }();
  const auto user = ThreeCardRules::GetHandRank(cards);
  if (user.isBlackjack) return true;
  return kValues[static_cast<size_t>(std::max(user.point, 11))][static_cast<size_t>(PointOf(up))] > -1;
}

class Player {
 public:
  Player(uint64_t seed, const Worth& worth, std::unique_ptr<Round> round)
      : _worth(worth), _solver(worth), _shoe(seed, worth.rules, worth.Is(Standard)), _round(std::move(round)) {}

  void Play(Totals& totals) {
    Round& round = *_round;
    const Round::Draw draw = [this] { return _shoe.Draw(); };
    if (_worth.isCaribbean || _worth.Is(ThreeCardBlackjack)) _shoe.Shuffle();
    round.Deal(kAnte, draw);
    if (_worth.Is(ThreeCardBlackjack)) {
      PlayThreeCards(totals);
      return;
    }
    Decimal staked, back;
    for (const int pot : round.Pots()) staked += round.At(pot).paid;
    const double ante = staked.ToDouble();
    if (round.GetPhase() == Round::Phase::Insurance) round.AnswerInsurance(false);
    std::vector<int> shown = {round.Dealer()[0]};
    if (_worth.Is(DoubleExposure)) shown.push_back(round.Dealer()[1]);
    _solver.Show(shown);
    if (round.Allows(Act::Switch) && IsSwitchBetter(round, _solver)) round.Play(Act::Switch, draw);
    while (round.GetPhase() == Round::Phase::Play) {
      const RoundMove move = round.Play(Decide(round, _solver, _worth), draw);
      (move.action == Act::Surrender ? back : staked) += move.money;
    }
    for (const BlackjackPotResult& result : round.Settle(draw)) back += result.credit;
    totals.Add((back - staked).ToDouble() / kAnte, ante / kAnte, staked.ToDouble() / kAnte);
  }

 private:
  void PlayThreeCards(Totals& totals) {
    const bool isRaise = IsRaise(_round->At(0).cards, _round->Dealer()[0]);
    const auto result = ThreeCardRules::Settle(_round->At(0).cards, _round->Dealer(), kAnte, isRaise);
    const double staked = isRaise ? 2 : 1;
    totals.Add(result.credit.ToDouble() / kAnte - staked, 1, staked);
  }

  static constexpr int kAnte = 10;
  Worth _worth;
  Solver _solver;
  Shoe _shoe;
  std::unique_ptr<Round> _round;
};

template <class MakeRound>
static void PlayRounds(const char* game, const Worth& worth, long rounds, MakeRound makeRound) {
  constexpr int kParts = 200;
  Totals all;
  for (const Totals& part : Spread<Totals>(kParts, [&](Totals&totals, int part) {
         Player player(static_cast<uint64_t>(part), worth, makeRound());
         for (long i = rounds * part / kParts; i < rounds * (part + 1) / kParts; ++i) player.Play(totals);
       })) {
    all.result += part.result;
    all.squares += part.squares;
    all.ante += part.ante;
    all.staked += part.staked;
  }
  const double count = static_cast<double>(rounds), mean = all.result / count;
  std::printf("%-24s return %.3f %% of the ante, standard error %.3f; %.3f %% of all stakes\n", game,
              100 * (1 + all.result / all.ante), 100 * std::sqrt((all.squares / count - mean * mean) / count),
              100 * (1 + all.result / all.staked));
}

// ---- side bets

template <class Pay>
static void ReportBet(const char* bet, int decks, const Pay& pay, bool isWithoutTens = false) {
  double ways = 0, back = 0;
  const auto isIn = [=](int card) { return !isWithoutTens || card / 4 != 9; };
  for (int a = 0; a < 52; ++a)
    for (int b = 0; b < 52; ++b)
      for (int c = 0; c < 52; ++c) {
        if (!isIn(a) || !isIn(b) || !isIn(c)) continue;
        const double times = decks * (decks - (b == a)) * (decks - (c == a) - (c == b));
        const int factor = pay(a, b, c);
        ways += times;
        back += times * (factor ? factor + 1 : 0);
      }
  std::printf("%-24s exact return %.4f %%\n", bet, 100 * back / ways);
}

static void ReportSideBets() {
  const auto at = [](const auto& pays, auto type) { return pays[static_cast<size_t>(type)]; };
  for (const auto& pays : kMatchDealerPays)
    ReportBet("Match the Dealer", 6,
              [&](int a, int b, int c) { return at(pays, SideBets::GetMatchTheDealerKind(a, b, c)); });
  for (const auto& pays : kAnyPairPays)
    ReportBet("Any Pair", 6, [&](int a, int b, int) { return at(pays, SideBets::GetAnyPairWinType(a, b)); });
  ReportBet("21+3", 6, [&](int a, int b, int c) { return at(k213Pays, SideBets::Get213WinType(a, b, c)); });
  ReportBet("Hot 3", 6, [&](int a, int b, int c) { return at(kHot3Pays, SideBets::GetHot3WinType(a, b, c)); });
  ReportBet("Ace Plus, one deck", 1, [&](int a, int b, int c) {
    return at(kAcePlusPays, SideBets::GetAcePlusType({a, b, c}));
  });
  // Without the rare natural of the dealer, which pays two queens of hearts 1000 instead of 125.
  ReportBet("Lucky Lady", 6, [&](int a, int b, int) {
    return at(lucky_lady::kPays, lucky_lady::LuckyLadyRules::GetLuckyLadyWinType(a, b, false));
  });
  const Counts poker =
      CountAll(5, [](const ::Hand& hand) { return caribbean::CaribbeanRound::PokerBet(hand, 1).Credit().ToInt(); });
  double hands = 0, back = 0;
  for (const auto& [credit, count] : poker) {
    hands += static_cast<double>(count);
    back += credit * static_cast<double>(count);
  }
  std::printf("%-24s exact return %.4f %%\n", "Caribbean poker bet", 100 * back / hands);
}

static bool Run(long rounds) {
  ReportSideBets();
  // The options of a new player.
  const HouseRules blackjack, variants = {.redoubleCount = 2, .isDoubleRescue = true};
  PlayRounds("Blackjack", {blackjack}, rounds, [=] { return std::make_unique<BlackjackRound>(blackjack); });
  PlayRounds("Lucky Lady Blackjack", {blackjack}, rounds,
             [=] { return std::make_unique<BlackjackRound>(blackjack, true); });
  PlayRounds("Caribbean Blackjack", {.rules = {.deckCount = 1, .shufflePoint = 100}, .isCaribbean = true}, rounds,
             [] { return std::make_unique<caribbean::CaribbeanRound>(); });
  for (size_t i = 0; i < kVariants.size(); ++i) {
    const HouseRules rules = variants.For(static_cast<BlackjackVariant>(i));
    PlayRounds(kVariants[i].title, {.rules = rules, .isVariant = true}, rounds,
               [=] { return std::make_unique<variants::VariantRound>(rules); });
  }
  return true;
}

static const Odds kBlackjack("Blackjack", Run);

}  // namespace blackjack
