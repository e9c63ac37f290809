// People go on tapping where the last button was. At no place of the screen may that cost more than the one round that
// the first tap began.
#include "play/TableTest.h"
#include "table/scene/ButtonSets.h"

class HurriedHandsTest : public TableTest, public testing::WithParamInterface<const char*> {};

TEST_P(HurriedHandsTest, TapsOnOnePlaceBeginOneRoundAtMost) {
  Open(GetParam(), {.money = 5000});
  WaitFor("REBET");
  for (const ButtonPlace& place : {ButtonPlace::Fold, ButtonPlace::Check, ButtonPlace::Bet, ButtonPlace::Bet2,
                                   ButtonPlace::Bet3, ButtonPlace::Chips, ButtonPlace::GoOn, ButtonPlace::Rebet}) {
    // Where a round needs no decision, whoever taps REBET again wants another one.
    if (GetParam() == std::string("CasinoWar") && place.at == ButtonPlace::Rebet.at) continue;
    int rounds = 0;
    for (int second = 0; second < 60; ++second) {
      const bool wasRunning = RunningTable::IsRoundRunning();
      player->TapAt(place.at);
      player->Wait(1);
      rounds += !wasRunning && RunningTable::IsRoundRunning();
    }
    EXPECT_LE(rounds, 1) << place.at.x << "," << place.at.y;
  }
}

// Those that repeat the last round at a tap.
INSTANTIATE_TEST_SUITE_P(Tables, HurriedHandsTest,
                         testing::Values("Kavari", "ThreeCardHoldem", "UltimateTexasHoldem", "CasinoWar", "RedDog",
                                         "HiLo", "ThreeCardPoker", "CrazyFourPoker", "FourCardPoker", "StudPoker",
                                         "PokerWar", "LetItRide", "MisStud", "CrissCrossPoker", "BonusSix",
                                         "HighCardFlush", "NineCardFortuneFlush", "ThreeCardRummy", "PaiGowPoker",
                                         "BlackJack", "Spanish21", "CaribbeanBlackjack", "ThreeCardBlackjack",
                                         "LuckyLadyBlackjack"),
                         [](const auto& test) { return std::string(test.param); });
