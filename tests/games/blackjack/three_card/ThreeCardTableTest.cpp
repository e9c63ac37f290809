// Three Card Blackjack as a player sees it.
#include "games/blackjack/PlayedTable.h"
#include "games/blackjack/three_card/AcePlusStats.h"
#include "stats/records/StatController.h"
#include "values/SceneName.h"

class ThreeCardTable : public PlayedTable {};

TEST_F(ThreeCardTable, Endings) {
  OpenWith(SceneName::ThreeCardBlackjack);
  // The player's three cards come first, then the dealer's. In the first row 10 and king make 20
  // against 19, so ante and play win 10 each. A blackjack needs no button.
  Check({{"won", "10h Kh 2d 10s 9s 5c", {"PLAY 10"}, 20, 0},
         {"lost", "10h 8h 7d 10s 9s 5c", {"PLAY 10"}, -20, 0},
         {"folded", "10h 6h 7d 10s 9s 5c", {"FOLD"}, -10, 0},
         {"the dealer doesn't qualify", "10h 8h 7d 9s 4s 2c", {"PLAY 10"}, 0, 0},
         {"a blackjack plays by itself", "Ah Kh 7d 9s 4s 2c", {}, 10, 0}},
        {"chip 10", "OK", "NO ACE PLUS"});
  // An ace with a ten pays 3 to 1 on the side bet, 15 for 5.
  Check(
      {{"an ace and a ten", "Ah Kh 7d 10s 9s 5c", {}, 20 + 15, 0}, {"no ace", "9h Kh 7d 10s 9s 5c", {"FOLD"}, -15, 0}},
      {"chip 10", "OK", "ACE PLUS BET", "chip 5", "DEAL"});
  // Five rounds without the side bet and two with it: all of them count.
  EXPECT_EQ(StatController::Record<blackjack::three_card::AcePlusStats>(GameType::THREE_CARD_BLACKJACK)._totalRound, 7);
}

TEST_F(ThreeCardTable, Leaving) {
  // The side bet alone decides the amount, 5 won or lost; the ante of 10 is not in it.
  CheckLeaving(SceneName::ThreeCardBlackjack,
               {{"an ace has won", "Ah 9h 7d 10s 9s 5c", {}, 5, 0}, {"no ace", "9h Kh 7d 10s 9s 5c", {}, -5, 0}},
               {"chip 10", "OK", "ACE PLUS BET", "chip 5", "DEAL"});
}
