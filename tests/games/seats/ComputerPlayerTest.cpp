// Characters that players can tell apart.
#include <gtest/gtest.h>

#include <map>

#include "cards/CardUtils.h"
#include "engine/base/Random.h"
#include "games/seats/omaha/OmahaPokerRules.h"
#include "games/seats/shared/ComputerPlayer.h"
#include "games/seats/shared/Emoticons.h"
#include "games/seats/stud/Stud5Rules.h"
#include "games/seats/texas/TexasHoldemRules.h"

namespace seats {
namespace {

using enum Stud5AiCharacterType;
using enum Stud5Action;

struct Habits {
  Decimal won;  // in stakes
  int hands = 0, folds = 0, attacks = 0, actions = 0;
  double Folds() const { return 1.0 * folds / hands; }
  double Attacks() const { return 1.0 * attacks / actions; }
};

std::map<Stud5AiCharacterType, Habits> Watch(const SeatsRules& rules, int hands) {
  std::map<Stud5AiCharacterType, Habits> habits;
  SeatsTable table(rules);
  Random::Game().Seed(3);
  for (int hand = 0; hand < hands; ++hand) {
    Ids deck = CardUtils::GenerateRandomDeck(1);
    const auto draw = [&] {
      std::swap(deck[static_cast<size_t>(Random::Game().Range(0, static_cast<int>(std::ssize(deck))))], deck.back());
      const int card = deck.back();
      deck.pop_back();
      return card;
    };
    table.StartHand({.playerCount = 5, .stake = 10}, 3000, draw);
    table.Player(0).comCharacterInfo = rules.GetRandomCharacter(1, 0)[0];
    std::vector<Decimal> before;
    for (const Stud5Player& player : table.Players()) before.push_back(player.moneyLeft);
    SeatsTable::Next next;
    do {
      for (int seat; (seat = table.NextTurn()) >= 0;) {
        const ComputerPlayer computer(table, seat);
        const Stud5Action action = computer.CalculateAction();
        Habits& own = habits[table.GetPlayer(seat).comCharacterInfo.Type];
        ++own.actions;
        own.folds += action == FOLD;
        own.attacks += action == BET || action == RAISE || action == ALL_IN;
        table.Act(action, computer.CalculateActionMoney(action));
      }
      table.CalculatePotEndRound();
      next = table.NextRound();
    } while (next == SeatsTable::Next::Street || next == SeatsTable::Next::RunOut);
    table.PayPots();
    for (const Stud5Player& player : table.Players()) {
      Habits& own = habits[player.comCharacterInfo.Type];
      ++own.hands;
      own.won += (player.moneyLeft - before[static_cast<size_t>(player.id)]) / 10;
    }
  }
  return habits;
}

// What a player learns about them in an evening.
TEST(ComputerPlayer, EachCharacterHasItsHabits) {
  const texas::TexasHoldemRules texas;
  const omaha::OmahaPokerRules omaha;
  const stud::Stud5Rules stud;
  for (const SeatsRules* rules : std::initializer_list<const SeatsRules*>{&texas, &omaha, &stud}) {
    SCOPED_TRACE(rules->traits.handCards);
    auto habits = Watch(*rules, 20000);
    // The strong ones live on the weak ones.
    for (const auto strong : {ExtremeHacker, Hacker, Smart}) EXPECT_GT(habits[strong].won / habits[strong].hands, 20);
    for (const auto weak : {Stupid, Reckless}) EXPECT_LT(habits[weak].won / habits[weak].hands, -20);
    // The reckless one is always there, and mostly louder than all others.
    EXPECT_EQ(habits[Reckless].folds, 0);
    EXPECT_GT(habits[Reckless].Attacks(), 0.9);
    // The careful ones leave most hands, and the stupid one calls where others bet.
    for (const auto careful : {Normal, NormalSeeOnlyFaceUp}) EXPECT_GT(habits[careful].Folds(), 0.5);
    EXPECT_LT(habits[Stupid].Attacks(), habits[Smart].Attacks() * 0.8);
  }
}

TEST(ComputerPlayer, WeakTablesHaveNoStrongPlayers) {
  const texas::TexasHoldemRules texas;
  for (int i = 0; i < 1000; ++i) {
    for (const auto& computer : texas.GetRandomCharacter(6, 1 + i % 3)) EXPECT_GE(computer.Type, NormalSeeOnlyFaceUp);
  }
  int strong = 0;
  for (int i = 0; i < 1000; ++i) strong += texas.GetRandomCharacter(1, 9)[0].Type <= Smart;
  EXPECT_GT(strong, 930);
}

TEST(ComputerPlayer, ThinksWhileTheHumanPlaysOnly) {
  const texas::TexasHoldemRules texas;
  SeatsTable table(texas);
  table.StartHand({.playerCount = 4}, 1000, [] { return 0; });
  const int seat = table.NextTurn() ? table.CurrentTurn() : 1;
  // After a raise, before another: half of 3 + 2 seconds, a little less before the flop, and never more than 1.8.
  EXPECT_NEAR(ComputerPlayer(table, seat).CalculateTimeComThink(RAISE, 1), 1.75, 0.1);
  EXPECT_FLOAT_EQ(ComputerPlayer(table, seat).CalculateTimeComThink(CALL, 2), 2.4f);
  table.Player(0).moneyLeft = 0;
  EXPECT_FLOAT_EQ(ComputerPlayer(table, seat).CalculateTimeComThink(CALL, 2), 1.2f);
  table.Player(0).lastAction = FOLD;
  EXPECT_FLOAT_EQ(ComputerPlayer(table, seat).CalculateTimeComThink(CALL, 2), 0.15f);
}

TEST(Emoticons, AnswerTheHuman) {
  EXPECT_EQ(GetEmoTypePostActionComForPlayer(FOLD), EmoticonType::COM_ON_USER_FOLD);
  EXPECT_EQ(GetEmoTypePostActionComForPlayer(ALL_IN), EmoticonType::COM_ON_USER_ALL_IN);
  std::map<EmoticonType, int> shown;
  for (int i = 0; i < 10000; ++i) ++shown[GetEmoTypePostActionComForPlayer(CHECK)];
  EXPECT_EQ(shown.size(), 4u);
  EXPECT_NEAR(shown[EmoticonType::NONE], 7000, 200);
  EXPECT_NEAR(shown[EmoticonType::JOY], 1000, 150);
}

}  // namespace
}  // namespace seats
