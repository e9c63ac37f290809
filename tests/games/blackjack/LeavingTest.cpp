// Leaving a hand of blackjack brings what standing to its end would: played at random, on one shoe for both.
#include "engine/base/Random.h"
#include "games/blackjack/ban_luck/BanLuckServer.h"
#include "games/blackjack/caribbean/CaribbeanBlackjackServer.h"
#include "games/blackjack/classic/BlackjackServer.h"
#include "games/blackjack/lucky_lady/LuckyLadyBlackjackServer.h"
#include "games/blackjack/variants/Spanish21Server.h"
#include "play/EngineTest.h"

using namespace blackjack;
using Spot = Spanish21BetingPhase;

namespace {

// Tables that only listen.
struct Silent : HandsView, ban_luck::BanLuckView {
  Task AnimStartGame(std::vector<FamilyBetResult> sideBets) override {
    settled = std::move(sideBets);
    co_return;
  }
  Task AnimInsurrance(InsuranceResult) override { co_return; }
  Task AnimMove(RoundMove) override { co_return; }
  Task AnimEndGame(RoundEnd) override { co_return; }
  void OnDeckShuffle() override {}
  Task HandleStartGame(Results) override { co_return; }
  Task HandleHit(int, Results) override { co_return; }
  Task HandleCheck(ban_luck::BanLuckComResult) override { co_return; }
  Task HandleCheckAll(Results) override { co_return; }

  std::vector<FamilyBetResult> settled;
};

class LeavingTest : public EngineTest {
 protected:
  static constexpr int kRounds = 2000, kMoney = 10'000;

  // A decision that the round allows, at random.
  void Decide(HandsServer* server) {
    using enum BlackjackAction;
    if (server->GetRound().GetPhase() == Round::Phase::Insurance) {
      server->RequestInsurranceBet(random.Range(0, 2) == 0);
      return;
    }
    constexpr BlackjackAction kAll[] = {Hit, Stand, Double, Split, Surrender, DoubleUp, Switch};
    while (!server->Request(kAll[random.Range(0, 7)])) {
    }
  }

  template <class Server>
  void Check(BlackjackVariant variant, std::vector<Spot> bets) {
    for (int round = 0; round < kRounds; ++round) {
      SCOPED_TRACE(std::to_string(static_cast<int>(variant)) + ", round " + std::to_string(round));
      World::Reset();
      Random::Game().Seed(static_cast<uint64_t>(round));
      user.BankRoll(kMoney);
      auto* server = Make<Server>(&table);
      HouseRules rules{
          .deckCount = 6, .shufflePoint = 90, .redoubleCount = round % 3, .isDoubleRescue = round % 2 == 0};
      rules.isDoubleAfterSplit = round % 5 > 2;
      rules = rules.For(variant);
      server->houseRules = [=] { return rules; };
      Stakes stakes;
      stakes[Spot::Ante] = 10 + round % 2;
      for (const Spot bet : bets) stakes[bet] = random.Range(0, 3) * 5;
      ASSERT_TRUE(server->RequestDeal(stakes));

      int decisions = random.Range(0, 5);
      const bool isOpen = variant == BlackjackVariant::DoubleExposure;
      // What nobody has seen yet hasn't ended the round.
      const bool isHidden = server->GetRound().IsEndedByDealer();
      const bool isUndecided = isHidden || (decisions == 0 && server->GetRound().GetPhase() != Round::Phase::Over);
      if (!isOpen && isUndecided) {
        Decimal settled;
        for (const FamilyBetResult& bet : table.settled) settled += bet.Credit() - bet.BetMoney;
        const Decimal naturals = server->GetRound().WonByNaturals();
        ASSERT_EQ(user.BankRoll() + server->CreditIfLeft(), kMoney + settled + naturals);
        continue;
      }
      for (; decisions > 0 && server->GetRound().GetPhase() != Round::Phase::Over; --decisions) Decide(server);
      if (server->GetRound().GetPhase() == Round::Phase::Insurance) continue;
      const Decimal left = user.BankRoll() + server->CreditIfLeft();
      while (server->RequestStand()) {
      }
      ASSERT_TRUE(server->RequestEndGame());
      ASSERT_EQ(user.BankRoll(), left);
      ASSERT_EQ(server->CreditIfLeft(), 0);
    }
  }

  Silent table;
  Random random{22};
};

}  // namespace

TEST_F(LeavingTest, EachTable) {
  const std::vector<Spot> common = {Spot::MatchDealerUp, Spot::MatchDealerDown, Spot::SideBet213, Spot::Hot3};
  Check<classic::BlackjackServer>(BlackjackVariant::Standard, common);
  Check<lucky_lady::LuckyLadyBlackjackServer>(BlackjackVariant::Standard, {Spot::LuckyLady});
  Check<caribbean::CaribbeanBlackjackServer>(BlackjackVariant::Standard, {Spot::Poker});
  for (int variant = 0; variant < 9; ++variant) {
    if (static_cast<BlackjackVariant>(variant) == BlackjackVariant::ThreeCardBlackjack) continue;
    std::vector<Spot> bets = common;
    if (static_cast<BlackjackVariant>(variant) == BlackjackVariant::DoubleUp) bets = {Spot::Bonus16};
    Check<variants::Spanish21Server>(static_cast<BlackjackVariant>(variant), bets);
  }
}

// The bank reveals all seats, or takes its free hand.
TEST_F(LeavingTest, TheBank) {
  for (int round = 0; round < kRounds; ++round) {
    World::Reset();
    user.BankRoll(round % 2 ? 121 : kMoney);
    auto* server = Make<ban_luck::BanLuckServer>(static_cast<ban_luck::BanLuckView*>(&table));
    ASSERT_TRUE(server->RequestStartGame(10));
    if (!server->IsOpen()) continue;
    ASSERT_EQ(server->CreditIfLeft(), 0) << "nothing is decided yet";
    if (!(random.Range(0, 2) ? server->RequestHit() : server->RequestReveal(random.Range(0, 6)))) continue;
    const Decimal left = user.BankRoll() + server->CreditIfLeft();
    server->CanEscape() ? server->RequestEscape() : server->RevealAll();
    ASSERT_EQ(user.BankRoll(), left);
  }
}
