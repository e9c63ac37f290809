#include "strategy/Practice.h"

#include <cmath>

namespace strategy {

using Kind = BlackjackTrainerPlayerHandKind;

enum Play { kStand, kHit, kDouble, kSplit, kSurrender, kPlays };

// One round with the given first play. All plays of a cell meet the same cards.
class Table {
 public:
  Table(const trainer::TrainerRules& rules, const BlackjackTrainerCorrectAction& strategy, uint64_t seed)
      : _rules(rules), _strategy(strategy), _random(seed) {
    for (int card = 0; card < rules.deck * 52; ++card) _shoe.push_back(std::min(card % 13 + 1, 10));
  }

  // Lays the cards out: two for the player, the dealer's open one, and the next ones in a random order. False when the
  // dealer has a blackjack and looks.
  bool Deal(int first, int second, int dealer) {
    _next = 0;
    for (const int value : {first, second, dealer}) {
      size_t at;
      do at = Any();
      while (_shoe[at] != value);
      std::swap(_shoe[_next++], _shoe[at]);
    }
    for (; _next < kOrdered; ++_next) std::swap(_shoe[_next], _shoe[Any()]);
    const int hole = _shoe[3];
    _isNatural = (dealer == 1 && hole == 10) || (dealer == 10 && hole == 1);
    return !(_isNatural && _rules.peekBlackjack);
  }

  double PlayOut(Play play) {
    _next = 4;
    Hand hand = {_shoe[0] + _shoe[1], _shoe[0] == 1 || _shoe[1] == 1};
    if (play == kSurrender) return _isNatural ? -1 : -0.5;
    if (play != kSplit) {
      const int stake = play == kDouble ? 2 : 1;
      if (play != kStand) hand.Add(Draw());
      if (play == kHit) Continue(hand);
      return stake * Compare(hand, DealerTotal(!hand.IsBust()));
    }
    std::array<Hand, 2> hands;
    std::array<int, 2> stakes = {1, 1};
    for (size_t i = 0; i < 2; ++i) {
      hands[i] = {_shoe[0], _shoe[0] == 1};
      hands[i].Add(Draw());
      if (_shoe[0] == 1) continue;
      if (_rules.allowDouble && IsDouble(hands[i])) {
        stakes[i] = 2;
        hands[i].Add(Draw());
      } else {
        Continue(hands[i]);
      }
    }
    const int dealer = DealerTotal(!hands[0].IsBust() || !hands[1].IsBust());
    return stakes[0] * Compare(hands[0], dealer) + stakes[1] * Compare(hands[1], dealer);
  }

 private:
  static constexpr size_t kOrdered = 40;  // more than any round takes

  struct Hand {
    int hard = 0;
    bool ace = false;
    void Add(int card) {
      hard += card;
      ace |= card == 1;
    }
    bool IsSoft() const { return ace && hard <= 11; }
    int Total() const { return IsSoft() ? hard + 10 : hard; }
    bool IsBust() const { return hard > 21; }
  };

  size_t Any() { return static_cast<size_t>(_random.Range(static_cast<int>(_next), static_cast<int>(_shoe.size()))); }
  int Draw() { return _shoe[_next++]; }

  BlackjackTrainerAction Ask(const Hand& hand) const {
    const int dealer = _shoe[2] == 1 ? 11 : _shoe[2];
    if (hand.Total() < 5 || (hand.IsSoft() && hand.Total() < 13)) return BlackjackTrainerAction::Hit;
    return _strategy.GetAction(hand.IsSoft() ? Kind::Soft : Kind::Hard, hand.Total(), dealer);
  }
  bool IsDouble(const Hand& hand) const {
    const BlackjackTrainerAction action = Ask(hand);
    return action == BlackjackTrainerAction::DoubleHit || action == BlackjackTrainerAction::DoubleStand;
  }
  void Continue(Hand& hand) {
    while (!hand.IsBust()) {
      const BlackjackTrainerAction action = Ask(hand);
      if (action != BlackjackTrainerAction::Hit && action != BlackjackTrainerAction::DoubleHit &&
          action != BlackjackTrainerAction::SurrenderHit)
        return;
      hand.Add(Draw());
    }
  }
  // A dealer without an opponent doesn't draw.
  int DealerTotal(bool draws) {
    Hand dealer = {_shoe[2] + _shoe[3], _shoe[2] == 1 || _shoe[3] == 1};
    while (draws && (dealer.Total() < 17 || (dealer.Total() == 17 && dealer.IsSoft() && _rules.hit17)))
      dealer.Add(Draw());
    return dealer.Total();
  }
  double Compare(const Hand& hand, int dealer) const {
    if (hand.IsBust() || _isNatural) return -1;
    if (dealer > 21 || hand.Total() > dealer) return 1;
    return hand.Total() == dealer ? 0 : -1;
  }

  const trainer::TrainerRules& _rules;
  const BlackjackTrainerCorrectAction& _strategy;
  Random _random;
  std::vector<int> _shoe;  // by value, an ace 1
  size_t _next = 0;
  bool _isNatural = false;
};

static Play PlayOf(BlackjackTrainerAction action) {
  static constexpr Play kFirst[] = {kSplit, kHit, kStand, kDouble, kDouble, kSurrender, kSurrender, kSurrender, kStand};
  return kFirst[static_cast<size_t>(action)];
}

// The two-card hands behind a key, each as often as it's dealt: tens four times.
static std::vector<std::pair<int, int>> HandsOf(Kind kind, int key) {
  if (kind == Kind::Pair) return {{key == 11 ? 1 : key, key == 11 ? 1 : key}};
  if (kind == Kind::Soft) return {{1, key - 11}};
  std::vector<std::pair<int, int>> hands;
  for (int low = 2; 2 * low < key; ++low)
    if (key - low <= 10) hands.insert(hands.end(), key - low == 10 ? 4 : 1, {low, key - low});
  return hands;
}

Verdict TryTable(const trainer::TrainerRules& rules, const BlackjackTrainerCorrectAction& strategy, int rounds) {
  Verdict verdict;
  Table table(rules, strategy, 1);
  for (const auto& rows : BlackjackTrainerCorrectAction::kRows)
    for (int key = rows.firstKey; key <= rows.lastKey; ++key) {
      const std::vector<std::pair<int, int>> hands = HandsOf(rows.kind, key);
      for (int dealer = 2; dealer <= 11 && !hands.empty(); ++dealer) {
        const Play best = PlayOf(strategy.GetAction(rows.kind, key, dealer));
        const bool canSurrender = rules.surrenderKind == 1 || (rules.surrenderKind == 2 && dealer != 11);
        std::array<double, kPlays> sum{}, squares{};
        // How many standard errors the table's play is ahead of another one.
        const auto lead = [&](size_t play, int count) {
          const double mean = sum[play] / count;
          const double error = std::sqrt(std::max(1e-12, squares[play] / count - mean * mean) / count);
          return std::pair(mean, error);
        };
        bool isDecided = false;
        int count = 0;
        while (!isDecided && count < rounds) {
          for (int i = 0; i < 10000; ++i) {
            const auto [first, second] = hands[static_cast<size_t>(count + i) % hands.size()];
            if (!table.Deal(first, second, dealer == 11 ? 1 : dealer)) continue;
            const double value = table.PlayOut(best);
            for (int play = 0; play < kPlays; ++play) {
              if (play == best || (play == kSplit && rows.kind != Kind::Pair) || (play == kSurrender && !canSurrender))
                continue;
              const double ahead = value - table.PlayOut(static_cast<Play>(play));
              sum[static_cast<size_t>(play)] += ahead;
              squares[static_cast<size_t>(play)] += ahead * ahead;
            }
          }
          count += 10000;
          isDecided = true;
          for (size_t play = 0; play < kPlays; ++play) {
            if (squares[play] == 0) continue;
            const auto [mean, error] = lead(play, count);
            isDecided &= std::abs(mean) > 5 * error;
          }
        }
        bool isWorse = false;
        for (size_t play = 0; play < kPlays; ++play) {
          if (squares[play] == 0) continue;
          const auto [mean, error] = lead(play, count);
          if (mean < -5 * error) {
            verdict.doubts.push_back({rows.kind, key, dealer, -mean, error});
            isWorse = true;
          }
        }
        verdict.confirmed += isDecided && !isWorse;
      }
    }
  return verdict;
}

}  // namespace strategy
