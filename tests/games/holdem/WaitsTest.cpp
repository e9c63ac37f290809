#include "play/DealerTableTest.h"
#include "values/SceneName.h"

class WaitsTest : public DealerTableTest {};

// However many bets have won.
TEST_F(WaitsTest, TheNextBetComesWithinTenSecondsOfTheLastDecision) {
  const struct {
    const char *scene, *cards;
    Taps taps;
  } cases[] = {
      {SceneName::Kavari,
       "9s 9h 2c 3d 9c Kd 5s 7h Jd",
       {"BONUS BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "OK", "C5 BET", "chip 10", "DEAL", "BET 100", "BET 50",
        "BET 50"}},
      {SceneName::ThreeCardHoldem, "As Ah 4s 4h 9c 7d 2h", {"PAIR SUITED BET", "chip 10", "DEAL", "BET 50", "BET 50"}},
      {SceneName::UltimateTexasHoldem,
       "8h 8c 8d 3s Kd 9c 4h Ks Qh",
       {"TRIPS BET", "chip 10", "OK", "BAD BEAT BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "OK",
        "HOLE CARDS BET", "chip 10", "DEAL", "BET 200"}},
  };
  for (const auto& [scene, cards, taps] : cases) {
    SCOPED_TRACE(scene);
    Open(scene, {.money = 1000});
    StackShoe(cards);
    Tap(Fifty(taps));
    double waited = 0;
    for (; waited < 20 && !player->CanTap("REBET"); waited += 0.1) player->Wait(0.1);
    EXPECT_LE(waited, 10);
  }
}

TEST_F(WaitsTest, AfterAFoldTheDealersHandCanBeRead) {
  Open(SceneName::UltimateTexasHoldem, {.money = 1000});
  StackShoe("2s 3d 7s Jc 4d 9h Kd Kc 5h");
  Tap(Fifty({"NO TRIPS", "NO BAD BEAT", "NO SIX CARD", "NO HOLE CARDS", "CHECK", "CHECK", "FOLD"}));
  int read = 0;  // tenths of a second
  for (int passed = 0; passed < 100; ++passed, player->Wait(0.1)) read += player->Sees("Pair of Kings");
  EXPECT_GE(read, 14);
}
