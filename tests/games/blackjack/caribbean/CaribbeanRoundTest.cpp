// Rounds of Caribbean Blackjack, card by card, and its poker bet.
#include "games/blackjack/PlayedRound.h"
#include "games/blackjack/caribbean/CaribbeanRound.h"

using namespace blackjack;
using namespace blackjack::caribbean;

TEST(CaribbeanRound, Endings) {
  struct {
    const char* what;
    // The dealer's two cards, then the first and the second card of both hands.
    const char* shoe;
    const char* decisions;
    int balance;
  } const cases[] = {
      {"one won, one lost", "10s 8s 10h 6h 9h Kc", "ss", 0},
      {"a natural pays 6 to 5", "10s 8s Ah 10h Kh 8h", "s", 12},
      {"two naturals end the round", "10s 8s Ah Kh Kc Ac", "", 24},
      {"against the dealer's", "As Kd Ah Kh Kc Ac", "", 0},
      {"soft 16 stands", "5s 10s 10h 6h 9h Kc Kd", "ss", 20},
      {"soft 16 stands, too", "As 5s 10h 10c 7h Kc", "nss", 20},
      {"a double", "10s 8s 6h 10c 5h 8c Kc", "ds", 20},
      {"insurance covers one hand", "As Kd 10h 10c 9h Kc", "i", -10},
      {"split aces of both hands", "10s 8s Ah Ad As Ac  9h 9d 9c 9s", "pp", 40},
      {"a split 21 is passed over", "10s 8s Kh 2d Ks 3c Ah 5c Kc", "psd", -20},
  };
  for (const auto& played : cases) {
    SCOPED_TRACE(played.what);
    CaribbeanRound round;
    const PlayedRound play(round, played.shoe, 10, played.decisions);
    EXPECT_EQ(play.balance, played.balance);
    EXPECT_EQ(round.GetPhase(), Round::Phase::None) << "it isn't over";
  }
}

TEST(CaribbeanRound, PokerBet) {
  struct {
    const char* cards;  // as dealt
    int credit;
  } const cases[] = {
      {"10s 2d Js Qs Ks As", 2510}, {"9s 2d 9h 9c 9d As", 510}, {"9s 2d 10h 10c 3d As", 20},
      {"9s 2d 9h 4c 3d As", 10},    {"8s 2d 9h 4c 3d As", 0},   {"2s As 2h 3c 3d Ks", 30},
  };
  for (const auto& [cards, credit] : cases) {
    CaribbeanRound round;
    PlayedRound(round, cards, 10, "");
    EXPECT_EQ(CaribbeanRound::PokerBet(round.FirstCards(), 10).Credit(), credit) << cards;
    EXPECT_EQ(CaribbeanRound::PokerBet(round.FirstCards(), 0).Credit(), 0) << cards;
  }
}
