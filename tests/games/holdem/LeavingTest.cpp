// Whoever leaves a table of hold'em, or whose phone ends the game, gets what the round is worth at that moment. Bets of
// 50 and, aside, of 10; the jackpot takes 2.
#include "play/DealerTableTest.h"
#include "values/SceneName.h"

class LeavingTest : public DealerTableTest {
 protected:
  static Taps Then(Taps taps, const Taps& more) {
    taps.insert(taps.end(), more.begin(), more.end());
    return taps;
  }
};

TEST_F(LeavingTest, Kavari) {
  const Taps deal = Fifty({"BONUS BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "OK", "C5 BET", "chip 10", "DEAL"});
  // Bonus 3, Six Card 5 and C5 2 to 1.
  const char *nines = "9s 9h", *low = "2c 3d", *third = "9c Kd 5s 7h Jd";
  Leave(
      SceneName::Kavari,
      {{"the pair has won", 0, nines, low, third, Then(deal, {"BET 100"}), 1000 - 182 + 250 + 130},
       {"dealt: only the bonus is decided", 0, nines, low, third, deal, 1000 + 30},
       {"dealt: it has lost", 0, "9s 4h", low, third, deal, 1000 - 10},
       {"the dealer's aces lie hidden", 0, "As Ah", "Ac Ad", "9c Kd 5s 7h Jd", deal, 1000 + 300},
       {"so does a flush for the jackpot", 0, "9s 4s", low, "Ks 5s 7s Jh Qd", deal, 1000 - 10},
       {"it lies open", 0, "9s 4s", low, "Ks 5s 7s Jh Qd", Then(deal, {"BET 100"}), 1000 - 182 + 300 + 160 + 70 + 100},
       {"before the river", 0, nines, low, third, Then(deal, {"BET 100", "BET 50"}), 1000 - 232 + 350 + 130},
       {"before the river, checked and lost", 0, "9s 4h", "Kc 3d", third, Then(deal, {"BET 100", "CHECK"}), 1000 - 182},
       {"after the last bet", 0, nines, low, third, Then(deal, {"BET 100", "CHECK", "BET 50"}), 1000 - 232 + 350 + 130},
       {"folded", 0, nines, low, third, Then(deal, {"FOLD"}), 1000 - 82 + 130}});
}

TEST_F(LeavingTest, ThreeCardHoldem) {
  const Taps deal = Fifty({"PAIR SUITED BET", "chip 10", "DEAL"});
  const char *aces = "As Ah", *fours = "4s 4h", *board = "9c 7d 2h";  // the pair pays 20 to 1
  Leave(SceneName::ThreeCardHoldem,
        {{"dealt", 0, aces, fours, board, deal, 1000 + 200},
         {"dealt, and the pair has lost", 0, "Ks Qh", fours, board, deal, 1000 - 10},
         {"before the last card", 0, aces, fours, board, Then(deal, {"BET 50"}), 1000 - 112 + 200 + 210},
         {"before the last card, and lost", 0, "Ks Qh", fours, board, Then(deal, {"BET 50"}), 1000 - 112},
         {"after the last bet", 0, aces, fours, board, Then(deal, {"BET 50", "BET 50"}), 1000 - 162 + 300 + 210},
         {"folded", 0, aces, fours, board, Then(deal, {"FOLD"}), 1000 - 62 + 210}});
}

// The board is dealt before the dealer's cards.
TEST_F(LeavingTest, Ultimate) {
  const Taps deal = Fifty({"TRIPS BET", "chip 10", "OK", "BAD BEAT BET", "chip 10", "OK", "SIX CARD BET", "chip 10",
                           "OK", "HOLE CARDS BET", "chip 10", "DEAL"});
  const Taps eights =
      Fifty({"BONUS 88 BET", "chip 10", "OK", "NO 7 CARD", "NO BAD BEAT", "NO SIX CARD", "NO HOLE CARDS"});
  const char *aces = "As Ah", *board = "2s 5d 8s 10d 3h", *kings = "Kd Kc";  // the hole cards pay 30 to 1
  Leave(SceneName::UltimateTexasHoldem,
        {{"dealt: only the hole cards are decided", 0, aces, board, kings, deal, 1000 + 300},
         {"the dealer's aces lie hidden", 0, aces, board, "Ad Ac", deal, 1000 + 300},
         {"nobody sees the showdown for nothing", 0, aces, board, kings, Then(deal, {"CHECK"}), 1000 - 142 + 310},
         {"nor on the river", 0, aces, board, kings, Then(deal, {"CHECK", "CHECK"}), 1000 - 142 + 310},
         {"after a bet", 0, aces, board, kings, Then(deal, {"BET 200"}), 1000 - 342 + 100 + 50 + 400 + 310},
         {"folded", 0, aces, board, kings, Then(deal, {"CHECK", "CHECK", "FOLD"}), 1000 - 142 + 310},
         {"an eight in the hole has won", 5, "8h Ac", "8d 2s Kd 9c 4h", "Ks Qh", eights, 1000 + 20},
         {"one may still come", 5, "7h Ac", "8d 8s Kd 9c 4h", "Ks Qh", eights, 1000}});
}
