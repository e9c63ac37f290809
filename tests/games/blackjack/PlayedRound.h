// Plays a round of any blackjack table with cards in a known order: "hsd" hits, stands, doubles; p splits, r surrenders
// or rescues, u doubles up, x switches, i takes insurance and n declines it.
#pragma once

#include <gtest/gtest.h>

#include <deque>

#include "Cards.h"
#include "games/blackjack/shared/rules/Round.h"

namespace blackjack {

struct PlayedRound {
  Round& round;
  std::deque<int> cards;
  // What the round took and gave.
  Decimal balance{};
  std::vector<BlackjackPotResult> results{};
  std::vector<RoundMove> moves{};

  PlayedRound(Round& played, const std::string& shoe, const Decimal& ante, const std::string& decisions)
      : round(played) {
    const std::vector<int> ids = Cards(shoe);
    cards.assign(ids.begin(), ids.end());
    const Round::Draw draw = [this] {
      EXPECT_FALSE(cards.empty()) << "the round drew more cards than it should";
      if (cards.empty()) return 0;
      const int card = cards.front();
      cards.pop_front();
      return card;
    };
    round.Deal(ante, draw);
    for (const int pot : round.Pots()) balance -= round.At(pot).paid;
    for (const char decision : decisions) Decide(decision, draw);
    if (round.GetPhase() != Round::Phase::Over) return;
    results = round.Settle(draw);
    for (const BlackjackPotResult& result : results) balance += result.credit;
    EXPECT_TRUE(cards.empty()) << cards.size() << " cards too many";
  }

 private:
  void Decide(char decision, const Round::Draw& draw) {
    if (decision == 'i' || decision == 'n') {
      EXPECT_EQ(round.GetPhase(), Round::Phase::Insurance);
      const InsuranceResult insurance = round.AnswerInsurance(decision == 'i');
      balance += insurance.credit - insurance.stake;
      return;
    }
    using enum BlackjackAction;
    constexpr std::pair<char, BlackjackAction> kActions[] = {
        {'h', Hit}, {'s', Stand}, {'d', Double}, {'p', Split}, {'r', Surrender}, {'u', DoubleUp}, {'x', Switch}};
    for (const auto& [key, action] : kActions) {
      if (key != decision) continue;
      ASSERT_TRUE(round.Allows(action)) << decision;
      moves.push_back(round.Play(action, draw));
      balance += action == Surrender ? moves.back().money : -moves.back().money;
    }
  }
};

struct RoundCase {
  const char* what;
  const char* shoe;
  int ante;
  const char* decisions;
  double balance;
};

// Each of them from the deal to the end, at the table of that round.
template <class AnyRound>
void CheckRounds(const HouseRules& rules, std::initializer_list<RoundCase> cases) {
  for (const RoundCase& played : cases) {
    SCOPED_TRACE(played.what);
    AnyRound round(rules);
    const PlayedRound play(round, played.shoe, played.ante, played.decisions);
    EXPECT_EQ(play.balance, Decimal(played.balance));
    EXPECT_EQ(round.GetPhase(), Round::Phase::None) << "it isn't over";
  }
}

}  // namespace blackjack
