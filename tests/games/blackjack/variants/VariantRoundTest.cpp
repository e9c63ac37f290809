// Rounds of the nine variants, card by card: what each has of its own, and what it does to the bankroll.
#include "games/blackjack/PlayedRound.h"
#include "games/blackjack/variants/VariantRound.h"

using namespace blackjack;
using namespace blackjack::variants;
using enum BlackjackVariant;

// The dealer's two cards, the player's two, then as they are drawn.
static void Check(BlackjackVariant variant, std::initializer_list<RoundCase> cases, const HouseRules& rules = {}) {
  CheckRounds<VariantRound>(rules.For(variant), cases);
}

TEST(VariantRound, Spanish21) {
  Check(Standard,
        {
            {"a natural beats the dealer's", "As Ks Kh Ah", 10, "", 15},
            {"five cards pay 3 to 2, against any 21", "5s 6s 2h 2c 3h 4h Kh Ks", 10, "hhh", 15},
            {"6, 7, 8 of spades pay 3 to 1", "10s 9s 6s 7s 8s", 10, "h", 30},
            {"a doubled 21 pays as it is", "10s 9s 6s 7s 8s", 10, "d", 20},
            {"three sevens against a seven: at least 1000", "7s Ks 7c 7h 7d", 3, "h", 1000},
            {"and 200 times a higher stake", "7s Ks 7c 7h 7d", 10, "h", 2000},
            {"rescue gives half of the doubled stake back", "10s 9s 6s 2s 3s", 10, "dr", -10},
            {"surrender", "10s 9s 6s 10c", 5, "r", -2.5},
            {"four hands: 3, 4, 5, 6", "10s 8s 8h 8c 8d 8s 3s Ks 9s 10s", 10, "ppsspss", -20},
        },
        {.isDoubleRescue = true});
}

TEST(VariantRound, RedoublesDoubleTheStake) {
  VariantRound round(HouseRules{.redoubleCount = 1}.For(Standard));
  const PlayedRound play(round, "10s 9s 2s 3s 4s 9h", 10, "dd");
  ASSERT_EQ(play.moves.size(), 2u);
  EXPECT_EQ(play.moves[1].money, 20);
  EXPECT_EQ(play.balance, -40);
}

TEST(VariantRound, FreeBet) {
  Check(FreeBetBlackjack, {
                              {"a free double wins twice the stake", "10s 9s 6s 5s Kh", 10, "d", 20},
                              {"and loses it once", "10s 9s 6s 5s 2h", 10, "d", -10},
                              {"other hands pay", "10s 9s 6s 6h 2h", 10, "d", -20},
                              {"a free split, one won and one lost", "10s 9s 8s 8h Kh 3h 9h", 10, "pshs", 0},
                              {"a free double on a free split", "10s 8s 8s 8h Kh 3h 9h", 10, "psd", 30},
                              {"tens pay for their split", "10s 8s Ks Kh 9h Ah", 10, "pss", 20},
                              {"the dealer's 22 draws", "10s 6s Ks Kh 6h", 10, "s", 0},
                              {"but not for a bust", "10s 6s Ks 6h Kh 6c", 10, "h", -10},
                              {"naturals draw", "As Ks Kh Ah", 10, "", 0},
                          });
}

TEST(VariantRound, Burn20) {
  Check(Burn20,
        {
            {"20 is burned", "Ks Qs 10s 9s 5s Kh 3h", 10, "s", 10},
            {"so is a natural of one suit, and later any ace and ten", "Ks As 10s 9s Ah Kc 2c Kd 6h", 10, "s", 10},
            {"the other natural wins", "Ks Ah 10s 9s", 10, "", -10},
            {"an ace up is looked at as usual", "As Kh 10s 9s", 10, "n", -10},
            {"but not after a burn", "Ks Qs 10s 9s Ah 7h", 10, "s", 10},
            {"split aces stand", "9s 8s As Ah Ks 2h", 10, "p", 0},
        });
}

TEST(VariantRound, DoubleUp) {
  Check(DoubleUp, {
                      {"the dealer's 16 draws", "10s 6s 10h 8h", 10, "s", 0},
                      {"with the whole doubled-up stake", "10s 6s 10h 8h", 10, "u", 0},
                      {"but 21 wins", "10s 6s 10h 8h 3h", 10, "h", 10},
                      {"an equal hand costs the second stake", "10s 8s 10h 8h", 10, "u", -10},
                      {"won", "10s 8s 10h 9h", 10, "u", 20},
                      {"split aces may only double up", "10s 8s As Ah 5s Kh", 10, "pus", -10},
                  });
}

TEST(VariantRound, DoubleExposure) {
  Check(DoubleExposure, {
                            {"ties lose", "10s 9s 10h 9h", 10, "s", -10},
                            {"a natural pays 1 to 1", "10s 9s Ah Kh", 10, "", 10},
                            {"nobody insures what he sees", "As Ks 10h 9h", 10, "", -10},
                            {"naturals draw", "As Ks Ah Kh", 10, "", 0},
                        });
}

TEST(VariantRound, Caribbean21) {
  Check(Caribbean21, {
                         {"ace and two tens pay 3 to 2", "10s Ks As Kh Qh", 10, "h", 15},
                         {"and beat any other 21", "10s 5s As Kh Qh 6s", 10, "h", 15},
                         {"ties lose", "10s 9s 10h 9h", 10, "s", -10},
                         {"any two cards split", "10s 9s 10h 2h  As 9c Ks", 10, "phs", 0},
                     });
}

TEST(VariantRound, SecondChance) {
  Check(SecondChanceBlackjack, {
                                   {"a bust wins against a higher one", "8s 6s 10h 6h Kh Kc", 10, "h", 10},
                                   {"not against 22", "8s 6s 10h 6h Kh 8c", 10, "h", -10},
                                   {"nor without a dealer's seven", "6s 8s 10h 6h Kh Kc", 10, "h", -10},
                                   {"which a 22 makes a draw for others", "8s 6s 10h 9h 8c", 10, "s", 0},
                               });
}

TEST(VariantRound, BlackjackSwitch) {
  Check(BlackjackSwitch, {
                             // The player's first cards, then the second ones.
                             {"two hands", "10s 8s 10h 6h 9h 5c", 10, "ss", 0},
                             {"their second cards switched", "10s 8s 10h 9h 5c Kc", 10, "xss", 0},
                             {"a natural pays 1 to 1", "10s 8s Ah 6h Kh 5c", 10, "s", 0},
                             {"two of them", "10s 8s Ah Kh Kc Ac", 10, "", 20},
                             {"both insured", "As Ks 10h 6h 9h 5c", 10, "i", 0},
                         });
  // After the switch an ace and a ten are 21, which a dealer's 22 draws.
  VariantRound round(HouseRules().For(BlackjackSwitch));
  PlayedRound(round, "10s 8s Ah 6h 5c Kc", 10, "x");
  EXPECT_EQ(round.CurrentPot(), 2);
  EXPECT_FALSE(round.Rank(1).isBlackjack);
  EXPECT_EQ(round.Rank(1).point, 21);
}

TEST(VariantRound, HandsArePlayedInTheirOrder) {
  VariantRound round(HouseRules().For(Standard));
  const PlayedRound play(round, "10s 8s 8h 8c 8d 2s 3s 4s", 10, "ppss");
  EXPECT_EQ(round.Pots(), (std::vector{3, 4, 2}));
  EXPECT_EQ(play.moves[2].nextPot, 4);
  EXPECT_EQ(play.moves[3].nextPot, 2);
  EXPECT_FALSE(play.moves[3].isEndGame);
}
