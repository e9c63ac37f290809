// Plays the three games by themselves, many times: whoever plays, no chip appears or vanishes, every hand ends, and
// each pot goes to the best hand among those who paid for it.
#include <gtest/gtest.h>

#include <map>

#include "cards/CardUtils.h"
#include "engine/base/Random.h"
#include "games/seats/HandValue.h"
#include "games/seats/omaha/OmahaPokerRules.h"
#include "games/seats/shared/ComputerPlayer.h"
#include "games/seats/stud/Stud5Rules.h"
#include "games/seats/texas/TexasHoldemRules.h"

namespace seats {
namespace {

using Value = std::vector<int>;
using enum Stud5Action;

#ifdef __SANITIZE_ADDRESS__
constexpr int kHands = 2'000;
#else
constexpr int kHands = 100'000;
#endif

// Computers come back with so little that blinds, antes and calls are often all they have.
template <class Game>
struct ShortStacks : Game {
  ShortStacks() {
    this->traits.refillBelow = this->traits.refillFrom = 1;
    this->traits.refillTo = 30;
  }
};

struct Case {
  const char* name;
  const SeatsRules& rules;
  bool isOmaha;
  int hands = kHands;
};

class ManyHands : public testing::TestWithParam<Case> {
 protected:
  ManyHands() { Random::Game().Seed(7); }

  SeatsSetup RandomSetup() {
    Random& random = Random::Game();
    return {.playerCount = random.Range(2, GetParam().rules.traits.hasBlinds ? 8 : 6),
            .stake = random.Range(1, 30),
            .maxRaise = random.Range(1, 8),
            .aiLevel = random.Range(0, 10),
            .isPotLimit = GetParam().isOmaha && random.Range(0, 2),
            .isHighLow = GetParam().isOmaha && random.Range(0, 2),
            .isOneDownFourUp = !GetParam().rules.traits.hasBlinds && random.Range(0, 2)};
  }

  // Plays one hand and checks it. `act` chooses for the seat whose turn it is.
  template <class Act>
  void PlayHand(SeatsTable& table, Act act) {
    Ids deck = CardUtils::GenerateRandomDeck(1);
    const auto draw = [&] {
      const auto card = deck.begin() + Random::Game().Range(0, static_cast<int>(deck.size()));
      const int id = *card;
      deck.erase(card);
      return id;
    };
    const SeatsSetup setup = RandomSetup();
    ASSERT_TRUE(table.StartHand(setup, setup.stake * Random::Game().Range(2, 200), draw));
    const Decimal chips = Chips(table);
    std::map<int, Decimal> stacks;
    for (const Stud5Player& player : table.Players()) stacks[player.id] = player.moneyLeft + Paid(table, player.id);

    SeatsTable::Next next;
    int turns = 0;
    const int leavesAt = Random::Game().Range(1, 60);
    do {
      for (int seat; (seat = table.NextTurn()) >= 0;) {
        ASSERT_LT(++turns, 1000) << "the hand has no end";
        ASSERT_GE(table.GetListPossibleAction(seat).size(), 2u);
        act(table, seat);
        ASSERT_EQ(Chips(table), chips);
        for (const Stud5Player& player : table.Players()) ASSERT_GE(player.moneyLeft, 0);
        if (turns == leavesAt) CheckLeaving(table);
      }
      table.CalculatePotEndRound();
      ASSERT_EQ(Chips(table), chips);
      next = table.NextRound();
    } while (next == SeatsTable::Next::Street || next == SeatsTable::Next::RunOut);

    CheckPots(table, stacks, next == SeatsTable::Next::AllFold);
  }

  // A fold brings nothing back, a hand that can't be folded any more a share of the pots.
  static void CheckLeaving(const SeatsTable& table) {
    const Decimal credit = table.CreditIfLeft();
    ASSERT_GE(credit, 0);
    ASSERT_LE(credit, table.GetCurrentPotMoney() + 20);  // shared pots are rounded
    SeatsTable next = table;
    if (table.GetPlayer(0).CanBet() && next.NextTurn() >= 0) {
      ASSERT_EQ(credit, 0);
    }
  }

  static Decimal Chips(const SeatsTable& table) {
    Decimal chips = table.GetCurrentPotMoney();
    for (const Stud5Player& player : table.Players()) chips += player.moneyLeft;
    return chips;
  }

  static std::string Describe(const SeatsTable& table) {
    std::string text = "board";
    for (const int id : table.WholeBoard()) text += " " + CardUtils::GetSuitAndRankString(id);
    for (const Stud5Player& player : table.Players()) {
      if (!player.IsPlaying()) continue;
      text += "\nseat " + std::to_string(player.id) + ": " + std::to_string(player.hand.HandRank);
      for (const int id : player.cards) text += " " + CardUtils::GetSuitAndRankString(id);
    }
    return text;
  }

  static Decimal Paid(const SeatsTable& table, int seat) {
    Decimal paid = table.BetOf(seat);
    for (const Stud5Pot& pot : table.Pots())
      for (const Stud5PotPlayer& player : pot.players)
        if (player.id == seat) paid += player.stack;
    return paid;
  }

  Value High(const SeatsTable& table, const Stud5Player& player) const {
    Value best;
    const auto compare = [&](const Ids& five) { best = std::max(best, HandValue(five)); };
    EachHand(table, player, compare);
    return best;
  }

  // The smaller list is the better hand; empty without one.
  Value Low(const SeatsTable& table, const Stud5Player& player) const {
    Value best;
    EachHand(table, player, [&](const Ids& five) {
      Value ranks;
      for (const int id : five) ranks.push_back(id / 4 + 1);
      std::sort(ranks.rbegin(), ranks.rend());
      if (ranks[0] > 8 || std::adjacent_find(ranks.begin(), ranks.end()) != ranks.end()) return;
      if (best.empty() || ranks < best) best = ranks;
    });
    return best;
  }

  template <class Use>
  void EachHand(const SeatsTable& table, const Stud5Player& player, Use use) const {
    if (!GetParam().isOmaha) {
      Ids all = player.cards;
      all.insert(all.end(), table.WholeBoard().begin(), table.WholeBoard().end());
      return EachChoice(all, 5, use);
    }
    EachChoice(player.cards, 2, [&](const Ids& own) {
      EachChoice(table.WholeBoard(), 3, [&](const Ids& board) {
        Ids five = own;
        five.insert(five.end(), board.begin(), board.end());
        use(five);
      });
    });
  }

  // Splits what each player has paid into layers, and gives each layer to the best hand among those who paid it.
  void CheckPots(SeatsTable& table, const std::map<int, Decimal>& stacks, bool isAllFold) {
    std::map<int, Decimal> paid, won;
    std::map<int, Value> high, low;
    for (const Stud5Player& player : table.Players()) {
      paid[player.id] = stacks.at(player.id) - player.moneyLeft;
      if (!player.IsPlaying() || isAllFold) continue;
      high[player.id] = High(table, player);
      if (table.Setup().isHighLow) low[player.id] = Low(table, player);
    }

    Decimal rounding;  // that shared pots may make or lose for one player
    const auto share = [&](const Decimal& money, const Ids& winners) {
      for (const int id : winners) won[id] += money / static_cast<int>(winners.size());
    };
    for (Decimal floor = 0;;) {
      Decimal top, money;
      Ids canWin;
      for (const auto& [id, sum] : paid)
        if (sum > floor && (top == 0 || sum < top)) top = sum;
      if (top == 0) break;
      for (const auto& [id, sum] : paid) {
        if (sum < top) continue;
        money += top - floor;
        if (table.GetPlayer(id).IsPlaying()) canWin.push_back(id);
      }
      floor = top;
      ASSERT_FALSE(canWin.empty()) << "nobody can win what was paid";
      if (isAllFold) {
        share(money, canWin);
        continue;
      }
      Ids best, lowest;
      for (const int id : canWin) {
        if (!best.empty() && high[id] < high[best[0]]) continue;
        if (!best.empty() && high[id] > high[best[0]]) best.clear();
        best.push_back(id);
      }
      for (const int id : canWin) {
        if (low[id].empty() || (!lowest.empty() && low[id] > low[lowest[0]])) continue;
        if (!lowest.empty() && low[id] < low[lowest[0]]) lowest.clear();
        lowest.push_back(id);
      }
      if (best.size() > 1 || !lowest.empty()) rounding = 2 * std::ssize(table.Pots());
      share(lowest.empty() ? money : money / 2, best);
      if (!lowest.empty()) share(money / 2, lowest);
    }

    std::map<int, Decimal> before;
    for (const Stud5Player& player : table.Players()) before[player.id] = player.moneyLeft;
    const Decimal credit = table.CreditIfLeft();
    std::map<int, Decimal> told;
    for (const PotResult& result : table.PayPots()) told[result.winPlayerID] += result.money;
    for (const Stud5Player& player : table.Players()) {
      const Decimal got = player.moneyLeft - before[player.id];
      ASSERT_LE((got - won[player.id]).Abs(), rounding) << "seat " << player.id << " got " << got << "\n"
                                                        << Describe(table);
      ASSERT_EQ(got, told[player.id]);
    }
    ASSERT_EQ(credit, table.GetPlayer(0).moneyLeft - before[0]);
    ASSERT_TRUE(table.PayPots().empty()) << "a hand is paid once";
    ASSERT_EQ(table.CreditIfLeft(), 0);
  }
};

TEST_P(ManyHands, OfRandomPlayers) {
  SeatsTable table(GetParam().rules);
  for (int hand = 0; hand < GetParam().hands && !HasFatalFailure(); ++hand) {
    SCOPED_TRACE(hand);
    PlayHand(table, [](SeatsTable& table, int seat) {
      Random& random = Random::Game();
      const auto actions = table.GetListPossibleAction(seat);
      const Stud5Action action = actions[static_cast<size_t>(random.Range(0, static_cast<int>(actions.size())))];
      // Folding less often makes longer hands.
      if (action == FOLD && random.Range(0, 2)) return void(table.Act(actions[1], 0));
      table.Act(action, random.Range(0, 3) ? table.LeastRaise() : table.LeastRaise() * random.Range(1, 20));
    });
  }
}

TEST_P(ManyHands, OfComputers) {
  SeatsTable table(GetParam().rules);
  for (int hand = 0; hand < GetParam().hands && !HasFatalFailure(); ++hand) {
    SCOPED_TRACE(hand);
    PlayHand(table, [&](SeatsTable& table, int seat) {
      // The human's seat plays like another computer.
      if (seat == 0) table.Player(0).comCharacterInfo = GetParam().rules.GetRandomCharacter(1, 0)[0];
      const ComputerPlayer computer(table, seat);
      const Stud5Action action = computer.CalculateAction();
      const auto actions = table.GetListPossibleAction(seat);
      ASSERT_NE(std::find(actions.begin(), actions.end(), action), actions.end()) << static_cast<int>(action);
      ASSERT_GE(computer.CalculateTimeComThink(action, 1), 0);
      table.Act(action, computer.CalculateActionMoney(action));
    });
  }
}

const texas::TexasHoldemRules kTexas;
const omaha::OmahaPokerRules kOmaha;
const stud::Stud5Rules kStud;
const ShortStacks<texas::TexasHoldemRules> kPoorTexas;
const ShortStacks<omaha::OmahaPokerRules> kPoorOmaha;
const ShortStacks<stud::Stud5Rules> kPoorStud;

INSTANTIATE_TEST_SUITE_P(Seats, ManyHands,
                         testing::Values(Case{"Texas", kTexas, false}, Case{"Omaha", kOmaha, true},
                                         Case{"Stud", kStud, false}, Case{"PoorTexas", kPoorTexas, false, kHands / 5},
                                         Case{"PoorOmaha", kPoorOmaha, true, kHands / 5},
                                         Case{"PoorStud", kPoorStud, false, kHands / 5}),
                         [](const auto& info) { return std::string(info.param.name); });

}  // namespace
}  // namespace seats
