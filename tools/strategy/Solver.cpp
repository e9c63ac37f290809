/*
 * Values stand, hit, double, split and surrender against one dealer up card by running through the
 * cards that can still come, and turns the results into table codes. The constructor fills the
 * shoe and settles hits_, the hit-or-stand table that the later methods only read. Hit, Double and
 * Split all end in Stand or Bust, and Stand takes the dealer's outcomes from DealerAfter. Two
 * caches hold the results: dealers_ depends on the cards alone, playOn_ also on hits_, so it must
 * be emptied when that table changes.
 */
#include "strategy/Solver.h"

#include <algorithm>

namespace strategy {

Hand Hand::With(int card) const {
  Hand more = *this;
  ++more.cards[card];
  more.hard += card;
  return more;
}

void Values::Add(const Values& other, double weight) {
  stand += weight * other.stand;
  hit += weight * other.hit;
  twice += weight * other.twice;
  split += weight * other.split;
  surrender += weight * other.surrender;
}

AgainstCard::AgainstCard(const Rules& rules, int up) : rules_(rules), up_(up) {
  for (int card = 1; card <= 10; ++card) full_[card] = rules.decks * (card == 10 ? 16 : 4);
  // A first guess for LearnHits to improve on. It corrects totals from 12 up; below that the guess
  // stays, as one more card can't bust the hand.
  for (int total = 0; total <= 21; ++total) {
    hits_[0][total] = total < 17;
    hits_[1][total] = total < 18;
  }
  LearnHits();
}

// Six bits a value, 60 in all. That holds the few cards on the table, but not a full shoe: six
// decks have 96 tens, and a count above 63 would spill into its neighbour.
AgainstCard::Shoe AgainstCard::Key(const Counts& taken) {
  Shoe key = 0;
  for (int card = 1; card <= 10; ++card) key = key << 6 | static_cast<Shoe>(taken[card]);
  return key;
}

// The dealer's hidden card counts as still in the shoe, since the player hasn't seen it.
double AgainstCard::Chance(const Counts& taken, int card) const {
  int cards = 0;
  for (int each = 1; each <= 10; ++each) cards += full_[each] - taken[each];
  return Left(taken, card) / cards;
}

Counts AgainstCard::Taken(const Hand& hand) const {
  Counts taken = hand.cards;
  ++taken[up_];
  return taken;
}

// ---- the dealer

const AgainstCard::Dealer& AgainstCard::DealerAfter(const Counts& taken) const {
  const auto [entry, isNew] = dealers_.try_emplace(Key(taken));
  if (isNew) {
    Counts left = full_;
    int size = 0;
    // Takes the cards on the table out of the shoe and sums what remains, in one step.
    for (int card = 1; card <= 10; ++card) size += left[card] -= taken[card];
    DrawDealer(left, 1, size, up_, up_ == 1, 1, entry->second);
  }
  return entry->second;
}

// Follows every way the dealer can draw and adds the chance of each end to `result`. `cards` is
// how many the dealer holds, which tells a natural from a 21 drawn later.
void AgainstCard::DrawDealer(Counts& left, int cards, int size, int hard, bool ace, double chance,
                             Dealer& result) const {
  const bool soft = ace && hard <= 11;
  const int total = soft ? hard + 10 : hard;
  if (total > 21) {
    result.bust += chance;
  } else if (cards == 2 && total == 21) {
    result.natural += chance;
  } else if (total > 17 || (total == 17 && !(soft && rules_.hitSoft17))) {
    result.points[total - 17] += chance;
  } else {
    for (int card = 1; card <= 10; ++card) {
      if (left[card] == 0) continue;
      const double next = chance * left[card] / size;
      --left[card];
      DrawDealer(left, cards + 1, size - 1, hard + card, ace || card == 1, next, result);
      // `left` is shared by the whole recursion, so each card goes back before the next one is
      // tried.
      ++left[card];
    }
  }
}

// ---- the player. Where the dealer peeks, a natural ends the round before any decision and counts 0 here.

double AgainstCard::Stand(const Hand& hand, const Counts& taken) const {
  const Dealer& dealer = DealerAfter(taken);
  double value = dealer.bust - (rules_.peek ? 0 : dealer.natural);
  for (int end = 17; end <= 21; ++end) {
    const int total = hand.Total();
    value += dealer.points[end - 17] * (total > end ? 1 : total < end ? -1 : 0);
  }
  return value;
}

// With a peek the stake is lost here only when the dealer has no natural, hence natural - 1.
// Values aren't scaled up to the rounds that go on; all plays share that scale, so comparing them
// stays fair.
double AgainstCard::Bust(const Counts& taken) const {
  const double natural = up_ == 1 ? Chance(taken, 10) : up_ == 10 ? Chance(taken, 1) : 0;
  return rules_.peek ? natural - 1 : -1;
}

double AgainstCard::Hit(const Hand& hand, const Counts& taken) const {
  double value = 0;
  for (int card = 1; card <= 10; ++card) {
    if (Left(taken, card) < 1) continue;
    Counts next = taken;
    ++next[card];
    value += Chance(taken, card) * PlayOn(hand.With(card), next);
  }
  return value;
}

double AgainstCard::PlayOn(const Hand& hand, const Counts& taken) const {
  if (hand.hard > 21) return Bust(taken);
  if (!Hits(hand)) return Stand(hand, taken);
  // The hand alone isn't enough for a key: after a split the table also holds the other hand's
  // card.
  const std::pair key(Key(hand.cards), Key(taken));
  const auto known = playOn_.find(key);
  return known != playOn_.end() ? known->second : playOn_[key] = Hit(hand, taken);
}

double AgainstCard::Double(const Hand& hand, const Counts& taken) const {
  double value = 0;
  for (int card = 1; card <= 10; ++card) {
    if (Left(taken, card) < 1) continue;
    Counts next = taken;
    ++next[card];
    const Hand full = hand.With(card);
    value += 2 * Chance(taken, card) * (full.hard > 21 ? Bust(next) : Stand(full, next));
  }
  return value;
}

// Both hands are worth the same. Splitting again raises what a good split brings, but never makes a bad one good.
double AgainstCard::Split(int card) const {
  Counts taken = Taken(Hand::Of(card, card));
  double value = 0;
  for (int second = 1; second <= 10; ++second) {
    if (Left(taken, second) < 1) continue;
    Counts next = taken;
    ++next[second];
    const Hand hand = Hand::Of(card, second);
    double best = card == 1 ? Stand(hand, next) : PlayOn(hand, next);  // a split ace gets one card
    if (card != 1 && rules_.doubleAfterSplit) best = std::max(best, Double(hand, next));
    value += 2 * Chance(taken, second) * best;
  }
  return value;
}

Values AgainstCard::HandValues(const Hand& hand) const {
  const Counts taken = Taken(hand);
  Values values;
  values.stand = Stand(hand, taken);
  values.hit = Hit(hand, taken);
  values.twice = Double(hand, taken);
  // Without a peek a natural takes the whole stake: -(1 - n) / 2 - n = -0.5 - n / 2. With a peek,
  // six decks, an ace up and 5, 6 in hand, 96 of 309 cards make a natural, so giving up costs (1 -
  // 0.311) / 2 = 0.345.
  values.surrender = rules_.peek ? Bust(taken) / 2 : -0.5 - DealerAfter(taken).natural / 2;
  for (int card = 1; card <= 10; ++card)
    if (hand.cards[card] == 2) values.split = Split(card);
  return values;
}

Values AgainstCard::HardValues(int total) const {
  Values sum;
  double weights = 0;
  Counts taken{};
  ++taken[up_];
  for (int low = 2; 2 * low < total; ++low) {
    if (total - low > 10) continue;
    // Six decks, 12 against a 6: 2+10 weighs 24 * 96 = 2304, while 3+9, 4+8 and 5+7 weigh 576
    // each, so 2+10 makes up 4/7 of the average.
    const double weight = Left(taken, low) * Left(taken, total - low);
    sum.Add(HandValues(Hand::Of(low, total - low)), weight);
    weights += weight;
  }
  Values average;
  if (weights > 0) average.Add(sum, 1 / weights);
  return average;
}

// Hit or stand is decided once for a total, so the hands behind it are weighed by how often they come up: as dealt, or
// by hitting. What comes up depends on the decisions, so this is done until nothing changes.
void AgainstCard::LearnHits() {
  struct Reached {
    Hand hand;
    double weight = 0;
  };
  // Ten rounds at most, in case the plays never settle.
  for (int round = 0; round < 10; ++round) {
    playOn_.clear();
    std::map<Shoe, Reached> hands;
    for (int first = 1; first <= 10; ++first)
      for (int second = first; second <= 10; ++second) {
        const Hand hand = Hand::Of(first, second);
        Counts taken{};
        ++taken[up_];
        const double one = Left(taken, first);
        // Counts pairs of cards regardless of order: 24 sixes give 24 * 23 / 2 = 276 pairs, a five
        // and a six 24 * 24 = 576.
        const double two = first == second ? (one - 1) / 2 : Left(taken, second);
        hands[Key(hand.cards)] = {hand, one * two};
      }
    std::array<std::array<Values, 22>, 2> sums{};
    for (bool dealt = true; !hands.empty(); dealt = false) {
      std::map<Shoe, Reached> next;
      for (const auto& [key, reached] : hands) {
        const Hand& hand = reached.hand;
        const Counts taken = Taken(hand);
        Values values = {Stand(hand, taken), Hit(hand, taken)};
        // Added before the checks below, so a hand that is doubled or split still has its say on
        // its total.
        sums[hand.Soft()][hand.Total()].Add(values, reached.weight);
        if (dealt && hand.Total() != 21) {
          values = HandValues(hand);
          const bool pair = std::count(hand.cards.begin(), hand.cards.end(), 2) > 0;
          const double other = pair ? std::max(values.twice, values.split) : values.twice;
          if (other > std::max(values.stand, values.hit)) continue;  // this hand never comes to hit
        }
        if (!Hits(hand)) continue;
        for (int card = 1; card <= 10; ++card) {
          const Hand more = hand.With(card);
          if (more.hard > 21 || Left(taken, card) < 1) continue;
          // The same cards drawn in another order land in one entry, and their weights add up.
          Reached& entry = next[Key(more.cards)];
          entry.hand = more;
          entry.weight += reached.weight * Chance(taken, card);
        }
      }
      hands = std::move(next);
    }
    const auto before = hits_;
    for (int soft = 0; soft < 2; ++soft)
      for (int total = 12; total <= 21; ++total) {
        const Values& sum = sums[soft][total];
        // Both sums at 0 mean that no hand reached this total, so its play stays as it was.
        if (sum.stand != 0 || sum.hit != 0) hits_[soft][total] = sum.hit > sum.stand;
      }
    if (hits_ == before) break;
  }
  // If the last round still changed a play, the cached values follow the old ones.
  playOn_.clear();
}

// ---- the codes of the tables

std::string AgainstCard::Code(const Values& values, bool hits, bool pair) const {
  // `hits` may come from the learned table and so differ from the better of these two values;
  // doubling, splitting and surrender are measured against the play named.
  const double plain = hits ? values.hit : values.stand;
  std::string code = hits ? "H" : "S";
  double best = plain;
  if (values.twice > best) {
    best = values.twice;
    code = hits ? "DH" : "DS";
  }
  // Without `pair`, the split value left at 0 would beat any losing hand.
  if (pair && values.split > best) {
    best = values.split;
    code = "P";
  }
  const bool offered = rules_.surrender == 1 || (rules_.surrender == 2 && up_ != 1);
  // Keeps the last letter of the play it replaces: DH becomes RH, P becomes RP.
  if (offered && values.surrender > best) code = std::string("R") + code.back();
  return code;
}

std::string AgainstCard::HardCode(int total) const {
  if (total >= 20) return "S";  // never two cards but tens, which are a pair
  return Code(HardValues(total), hits_[0][total], false);
}

std::string AgainstCard::SoftCode(int total) const {
  return Code(HandValues(Hand::Of(1, total - 11)), hits_[1][total], false);
}

std::string AgainstCard::PairCode(int card) const {
  // A pair is one set of cards, so its own values decide here and not the play learned for its
  // total.
  const Values values = HandValues(Hand::Of(card, card));
  return Code(values, values.hit > values.stand, true);
}

double AgainstCard::Return() const {
  Counts taken{};
  ++taken[up_];
  double sum = 0;
  double weights = 0;
  for (int first = 1; first <= 10; ++first)
    for (int second = first; second <= 10; ++second) {
      const double one = Left(taken, first);
      const double weight = one * (first == second ? (one - 1) / 2 : Left(taken, second));
      const Hand hand = Hand::Of(first, second);
      const double natural = DealerAfter(Taken(hand)).natural;
      weights += weight;
      if (first == 1 && second == 10) {
        // A player's natural pays 1.5, or nothing when the dealer has one too.
        sum += weight * 1.5 * (1 - natural);
        continue;
      }
      const Values values = HandValues(hand);
      // The play is the one for the total, the value that of these very cards, so the result
      // measures the table and not the best play of each hand.
      const std::string code = first == second ? PairCode(first)
                               : hand.Soft()   ? SoftCode(hand.Total())
                                               : HardCode(hand.Total());
      const double value = code[0] == 'P'   ? values.split
                           : code[0] == 'D' ? values.twice
                           : code[0] == 'R' ? values.surrender
                           : code == "H"    ? values.hit
                                            : values.stand;
      // With a peek the values count a dealer's natural as 0, so its lost stake comes off here;
      // without one, they already include it.
      sum += weight * (value - (rules_.peek ? natural : 0));
    }
  return sum / weights;
}

}  // namespace strategy
