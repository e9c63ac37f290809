// Caribbean Blackjack as a player sees it: two hands, and the poker bet on their first cards.
#include "engine/scene/Object.h"
#include "games/blackjack/PlayedTable.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "stats/records/StatController.h"
#include "table/rules/BaseGameServer.h"
#include "values/SceneName.h"

class CaribbeanTable : public PlayedTable {
 protected:
  CaribbeanTable() { openFirst = {2, 4, 3, 5, 0}; }
};

TEST_F(CaribbeanTable, Endings) {
  OpenWith(SceneName::CaribbeanBlackjack);
  const std::vector<std::string> without = {"chip 10", "OK", "NO POKER"};
  Check({{"one won, one lost", "10s 8s 10h 6h 9h Kc", {"STAND", "STAND"}, 0},
         {"two naturals", "10s 8s Ah Kh Kc Ac", {}, 24},
         {"doubled, and the other one bust", "10s 8s 6h 10c 5h 8c Kc 9c", {"DOUBLE 10", "HIT"}, 10},
         {"insurance covers one hand", "As Kd 10h 10c 9h Kc", {"INSURANCE 5"}, -10},
         {"four hands",
          "10s 8s 8h 9d 8c 9c  Ah Ac  Kh Kc",
          {"SPLIT 10", "STAND", "STAND", "SPLIT 10", "STAND", "STAND"},
          40}},
        without);
  EXPECT_EQ(StatController::Record<blackjack::BlackjackStats>(GameType::CARIBBEAN_BLACKJACK)._totalRound,
            2 + 2 + 2 + 2 + 4);

  Deal("10s 8s 10h 6h 9h Kc", without);
  World::Scene()->ForEach<BaseGameServer>(
      [](const BaseGameServer* server) { EXPECT_EQ(server->Shoe().size(), 52 - 6) << "of one deck"; });
  Tap({"STAND", "STAND"});
  WaitFor("chip 10");

  const std::vector<std::string> withPoker = {"chip 10", "OK", "POKER BET", "chip 25", "DEAL"};
  // The bet goes up to one hand's ante.
  Check({{"two pair", "10s 8s 9h 6h 9c 6d", {"STAND", "STAND"}, -10 + 20},
         {"a pair of nines", "10s 8s 9h 6h 9c 5d", {"STAND", "STAND"}, -10},
         {"nothing", "10s 8s 9h 6h 2c 5d", {"STAND", "STAND"}, -30}},
        withPoker);
  ExpectSeen("*Lower hands");
}

TEST_F(CaribbeanTable, TheMoneyOfBothHandsTellsWhoWon) {
  OpenWith(SceneName::CaribbeanBlackjack);
  Deal("10s 7s 6h 10c 5h 6c Kc", {"chip 10", "OK", "NO POKER", "DOUBLE 10", "STAND"});
  for (int i = 0; i < 20 && !player->Sees("YOU"); ++i) player->Wait(0.5);
  EXPECT_TRUE(player->Sees("YOU WIN")) << "20 won and 10 lost\n" << Screen();
}

TEST_F(CaribbeanTable, AJackpotOfOpenCardsIsDecided) {
  CheckLeaving(SceneName::CaribbeanBlackjack,
               {{"a flush", "10h 8s 9h 2h 4h 6h", {}, 100}, {"two pair", "10s 8s 9h 6h 9c 6d", {}, 0}},
               {"chip 10", "OK", "NO POKER"});
}
