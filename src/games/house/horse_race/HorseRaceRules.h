// The rules of the horse race. Four horses, one for each suit. Seven odds cards tell what each horse pays: the more of
// its suit lie there, the fewer are left to carry it. Then cards are turned until one suit has eight.
#pragma once

#include <functional>
#include <map>
#include <vector>

#include "cards/Card.h"
#include "engine/base/Decimal.h"

namespace horse_race {

using Bets = std::vector<std::pair<CardSuit, Decimal>>;  // in the order in which they were placed

struct HorseRaceResult {
  CardSuit suitCard = CardSuit::Null;
  int payoutRate = 0;  // 0 for a horse that lost
  Decimal winMoney{};  // without the stake
};

struct HorseRaceRules {
  static constexpr int kOddsCards = 7, kMostOfSuit = 4, kGoal = 8;
  static constexpr CardSuit kHorses[] = {CardSuit::Spades, CardSuit::Clubs, CardSuit::Diamonds, CardSuit::Hearts};

  struct Race {
    std::vector<int> odds, cards;
    CardSuit winner = CardSuit::Null;  // fixed before anybody bets
    int CountOf(CardSuit suit) const;  // among the odds cards
  };
  // `draw` gives the next card of a deck without aces, and `renew` begins a new one.
  static Race Draw(const std::function<void()>& renew, const std::function<int()>& draw);

  static int GetPayoutOfCount(int count);
  static std::vector<HorseRaceResult> Settle(const Race& race, const Bets& bets);
  static Decimal Credit(const Race& race, const Bets& bets);
};

}  // namespace horse_race
