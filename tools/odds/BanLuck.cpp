// What Ban Luck brings to a player who banks plainly: who draws up to a total, then reveals all, with or without the
// free hand for 15 points.
#include "engine/base/Random.h"
#include "games/blackjack/ban_luck/BanLuckRound.h"
#include "odds/Odds.h"

using namespace ban_luck;

struct BankSums {
  double money = 0, squares = 0, bets = 0;  // in wagers
};

static void PlayBank(Random& random, int standOn, bool takesFreeHand, BankSums& sums) {
  static const Decimal kWager = 1000;  // large, so that bets are hardly rounded
  std::array<int, 52> shoe;
  for (int card = 0; card < 52; ++card) shoe[static_cast<size_t>(card)] = card;
  int left = 52;
  const BanLuckRound::Draw draw = [&] {
    std::swap(shoe[static_cast<size_t>(random.Range(0, left))], shoe[static_cast<size_t>(left - 1)]);
    return shoe[static_cast<size_t>(--left)];
  };
  Decimal money = 0;
  const auto add = [&](const BanLuckRound::Results& results) {
    for (const BanLuckComResult& result : results) money -= result.moneyChanged;
  };
  BanLuckRound round;
  add(round.Deal(kWager, draw, random));
  while (round.IsOpen() && !(takesFreeHand && round.User().HandRank == BLHandRank::FreeHand))
    add(round.User().point < standOn ? round.Hit(draw) : round.RevealAll());
  const double won = (money / kWager).ToDouble();
  sums.money += won;
  sums.squares += won * won;
  for (const BLComHandInfo& seat : round.Seats()) sums.bets += (seat.betMoney / kWager).ToDouble();
}

static const Odds kBanLuck("BanLuck", [](long rounds) {
  constexpr int kParts = 1000;
  std::puts("stands on  free hand  wagers won a round        of all bets");
  for (int standOn = 15; standOn <= 18; ++standOn)
    for (const bool takesFreeHand : {true, false}) {
      BankSums all;
      for (const BankSums& part : Spread<BankSums>(kParts, [&](BankSums&sums, int part) {
             Random random(static_cast<uint64_t>(part));
             for (long i = rounds * part / kParts; i < rounds * (part + 1) / kParts; ++i)
               PlayBank(random, standOn, takesFreeHand, sums);
           })) {
        all.money += part.money;
        all.squares += part.squares;
        all.bets += part.bets;
      }
      const auto count = static_cast<double>(rounds);
      const double mean = all.money / count;
      std::printf("%9d  %9s  %+.4f, standard error %.4f  %+.3f %%\n", standOn, takesFreeHand ? "yes" : "no", mean,
                  std::sqrt((all.squares / count - mean * mean) / count), 100 * all.money / all.bets);
    }
  return true;
});
