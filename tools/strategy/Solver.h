// Works out basic strategy from the rules of blackjack: for each hand of the player and each up card of the dealer the
// play that loses least, over every card that can come, from a shoe that lacks the cards on the table.
// One play for each total, as players learn it: where the cards behind a total disagree, their weight decides.
#pragma once

#include <array>
#include <cstdint>
#include <map>
#include <string>
#include <unordered_map>
#include <vector>

namespace strategy {

struct Rules {
  int decks = 6;
  bool hitSoft17 = true;
  bool doubleAfterSplit = true;
  int surrender = 0;  // 0 none, 1 against any up card, 2 against a 2 to 10
  bool peek = true;   // the dealer looks for blackjack before the player acts
};

// Cards by value: [1] aces to [10] ten-valued ones.
using Counts = std::array<int, 11>;

struct Hand {
  Counts cards{};
  int hard = 0;  // points with every ace counted 1

  static Hand Of(int first, int second) { return Hand().With(first).With(second); }
  Hand With(int card) const;
  bool Soft() const { return cards[1] > 0 && hard <= 11; }
  int Total() const { return Soft() ? hard + 10 : hard; }
};

// What each play brings on average, for a stake of 1.
struct Values {
  double stand = 0, hit = 0, twice = 0, split = 0, surrender = 0;
  void Add(const Values& other, double weight);
};

// All decisions against one up card.
class AgainstCard {
 public:
  // `up`: 1 an ace, 10 a ten-valued card.
  AgainstCard(const Rules& rules, int up);

  std::string HardCode(int total) const;      // 5 to 21
  std::string SoftCode(int total) const;      // 13 to 21
  std::string PairCode(int card) const;       // 1 to 10
  Values HardValues(int total) const;         // the average of the two-card hands that aren't pairs
  Values HandValues(const Hand& hand) const;  // of two cards
  // What the player wins on average in this table's rounds with this up card, hands split once at the most.
  double Return() const;

 private:
  struct Dealer {  // chances of the dealer's end: 17 to 21, over 21, and a natural
    std::array<double, 5> points{};
    double bust = 0, natural = 0;
  };
  // What is on the table, packed: it names a shoe.
  using Shoe = uint64_t;

  static Shoe Key(const Counts& taken);
  void LearnHits();
  const Dealer& DealerAfter(const Counts& taken) const;
  void DrawDealer(Counts& left, int total, int size, int hard, bool ace, double chance, Dealer& result) const;
  double Left(const Counts& taken, int card) const { return full_[card] - taken[card]; }
  double Chance(const Counts& taken, int card) const;
  double Stand(const Hand& hand, const Counts& taken) const;
  double Bust(const Counts& taken) const;
  double Hit(const Hand& hand, const Counts& taken) const;
  double PlayOn(const Hand& hand, const Counts& taken) const;
  double Double(const Hand& hand, const Counts& taken) const;
  double Split(int card) const;
  Counts Taken(const Hand& hand) const;
  bool Hits(const Hand& hand) const { return hits_[hand.Soft()][hand.Total()]; }
  std::string Code(const Values& values, bool hits, bool pair) const;

  Rules rules_;
  int up_;
  Counts full_{};
  std::array<std::array<bool, 22>, 2> hits_{};  // [soft][total]: the play of hands that can only hit or stand
  mutable std::unordered_map<Shoe, Dealer> dealers_;
  mutable std::map<std::pair<Shoe, Shoe>, double> playOn_;  // by the hand, and by all that's on the table
};

}  // namespace strategy
