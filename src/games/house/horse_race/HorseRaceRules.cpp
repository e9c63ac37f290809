#include "games/house/horse_race/HorseRaceRules.h"

#include <algorithm>

#include "cards/CardUtils.h"

namespace horse_race {

static int Count(const std::vector<int>& cards, CardSuit suit) {
  return static_cast<int>(std::ranges::count(cards, suit, CardUtils::GetCardSuit));
}

int HorseRaceRules::Race::CountOf(CardSuit suit) const {
  return Count(odds, suit);
}

HorseRaceRules::Race HorseRaceRules::Draw(const std::function<void()>& renew, const std::function<int()>& draw) {
  Race race;
  do {
    renew();
    race.odds.clear();
    for (int i = 0; i < kOddsCards; ++i) race.odds.push_back(draw());
  } while (std::ranges::any_of(kHorses, [&](CardSuit suit) { return race.CountOf(suit) > kMostOfSuit; }));
  do {
    race.cards.push_back(draw());
    race.winner = CardUtils::GetCardSuit(race.cards.back());
  } while (Count(race.cards, race.winner) < kGoal);
  return race;
}

int HorseRaceRules::GetPayoutOfCount(int count) {
  static constexpr int kPays[] = {1, 2, 3, 5, 7};
  return count >= 0 && count <= kMostOfSuit ? kPays[count] : 1;
}

std::vector<HorseRaceResult> HorseRaceRules::Settle(const Race& race, const Bets& bets) {
  std::vector<HorseRaceResult> results;
  for (const auto& [suit, stake] : bets) {
    const int rate = suit == race.winner ? GetPayoutOfCount(race.CountOf(suit)) : 0;
    results.push_back({suit, rate, stake * rate});
  }
  return results;
}

Decimal HorseRaceRules::Credit(const Race& race, const Bets& bets) {
  Decimal credit;
  for (const auto& [suit, stake] : bets) {
    if (suit == race.winner) credit += stake * (GetPayoutOfCount(race.CountOf(suit)) + 1);
  }
  return credit;
}

}  // namespace horse_race
