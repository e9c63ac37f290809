// Rounds of Blackjack, card by card, and what they do to the bankroll.
#include "games/blackjack/PlayedRound.h"
#include "games/blackjack/shared/rules/BlackjackRound.h"

using namespace blackjack;

// The player's two cards, the dealer's two, then as they are drawn.
static constexpr auto Check = CheckRounds<BlackjackRound>;

TEST(BlackjackRound, Endings) {
  // A row holds the cards in dealing order, the stake, one letter for each decision and the net
  // change of the bankroll. The letters are s stand, h hit, d double, p split, r surrender, i
  // insurance and n no insurance. A natural on a stake of 5 brings 7.5 and one more, 8.5.
  // Insurance costs half the stake: lost beside a won hand, it leaves 10 - 5 = 5.
  Check({}, {
                {"a win", "Ks 9s 7h 10h", 10, "s", 10},
                {"a loss", "Ks 6s 10h 7h", 10, "s", -10},
                {"a draw", "Ks 7s 10h 7h", 10, "s", 0},
                {"bust: the dealer draws nothing", "Ks 6s 10h 6h Kh", 10, "h", -10},
                {"the dealer busts", "Ks 2s 10h 6h Kh", 10, "s", 10},
                {"a fifth card ends the hand", "2s 2h 10h 7h 2c 3s 4s", 10, "hhh", -10},
                {"21 may go on", "Ks 5s 10h 7h 6h Kh", 10, "hh", -10},
                {"a natural", "Ks As 9h Kh", 10, "", 15},
                {"one more for an odd stake", "Ks As 9h Kh", 5, "", 8.5},
                {"a natural against a natural", "Ks As Ah Kh", 5, "", 0},
                {"the dealer's natural under a ten", "Ks 9s Kh Ah", 10, "", -10},
                {"surrender: the dealer draws nothing", "Ks 6s 10h 2h", 5, "r", -2.5},
                {"insurance won", "Ks 9s Ah Kh", 10, "i", 0},
                {"insurance lost, hand won", "Ks 9s Ah 7h", 10, "is", 5},
                {"insurance declined", "Ks 9s Ah Kh", 10, "n", -10},
                {"a double won", "6s 5s 10h 7h Ks", 10, "d", 20},
                {"a double drawn", "6s 5s 10h 7h 6h", 10, "d", 0},
                {"a double bust", "6s 9s 10h 7h Ks", 10, "d", -20},
                {"soft 17 stands", "Ks 8s Ah 6h", 10, "ns", 10},
            });
  // Here the dealer's ace is the hidden card. In the second row 6 + ace + 5 falls back to a hard
  // 12, so the dealer draws again and the 6 makes 18, a draw.
  Check({.isHit17 = true}, {{"soft 17 draws", "Ks 8s 6h Ah 4s", 10, "s", -10},
                            {"and goes on", "Ks 8s 6h Ah 5s 6c", 10, "s", 0},
                            {"hard 17 doesn't", "Ks 8s 10h 7h", 10, "s", 10}});
}

TEST(BlackjackRound, Splits) {
  // Split aces take no further decision, which is why their rows have just "p". A split hand of
  // ten and ace counts as a plain 21, so a dealer who draws to 21 ties it and both stakes come
  // back.
  Check({}, {
                {"one wins, one loses", "8s 8h 10h 8c 10s 9s", 10, "pss", -10},
                {"aces get one card each", "As Ah 10h 8c 10s 9s", 10, "p", 20},
                {"ten and ace are no natural", "As Ah Kh 6c 10s Ks 5c", 10, "p", 0},
                {"a bust loses to a dealer who busts", "8s 8h 10h 6c 7s 9s Ks Kh", 10, "phs", 0},
                {"both bust: the dealer draws nothing", "8s 8h 10h 6c 7s 9s Ks Kh", 10, "phh", -20},
            });
  // The second hand doubled.
  Check({.isDoubleAfterSplit = true}, {{"double after split", "8s 8h 10h 7c Ks 3s Kc", 10, "psd", 30}});

  // The first hand is 8 + 3 = 11, a natural candidate for doubling, so Double is absent because of
  // the default rules and not because of the cards.
  BlackjackRound round;
  const PlayedRound play(round, "8s 8h 10h 7c 3c 9s", 10, "p");
  EXPECT_EQ(round.Actions(), (ActionSet{BlackjackAction::Hit, BlackjackAction::Stand}))
      << "no double after split, no second split, no surrender";
}

TEST(BlackjackRound, TensSplitWhereTheHouseAllowsIt) {
  for (const bool isAny10 : {false, true}) {
    // King and queen are both worth ten but differ in rank, so only isSplitAny10 can open the
    // split.
    BlackjackRound round({.isSplitAny10 = isAny10});
    PlayedRound(round, "Ks Qh 10h 7c", 10, "");
    EXPECT_EQ(round.Allows(BlackjackAction::Split), isAny10);
  }
}

TEST(BlackjackRound, Redoubles) {
  const HouseRules rules = {.redoubleCount = 1};
  // Each double adds the first stake again and does not double the total: 10 + 10 + 10 = 30 for
  // the hand of 19 against 17.
  Check(rules,
        {{"twice", "2s 3s 10h 7h 4s Ks", 10, "dd", 30}, {"kept after the first", "2s 9s 10h 7h 9h", 10, "ds", 20}});
  BlackjackRound round(rules);
  PlayedRound(round, "2s 3s 10h 7h 4s", 10, "d");
  // After a double the hand may only stand or double again; a plain hit is gone.
  EXPECT_EQ(round.Actions(), (ActionSet{BlackjackAction::Stand, BlackjackAction::Double}));
  EXPECT_EQ(round.Price(BlackjackAction::Double), 10);
}

TEST(HandRules, AceJackpot) {
  using enum BlackjackJackPot;
  // Other cards between the aces don't matter, and two aces win nothing. FOUR_RED_BLACK_A means
  // four aces of one colour, either black or red.
  const std::pair<const char*, BlackjackJackPot> cases[] = {
      {"As Ah", NONE},
      {"As Ah 5d Kc", NONE},
      {"As 2h As As", THREE_A_SAME_SUIT},
      {"As Ah As", THREE_A_DIFF_SUIT},
      {"As Ac As Ac 3d", FOUR_RED_BLACK_A},
      {"Ad Ah Ad Ah", FOUR_RED_BLACK_A},
      {"As Ah Ad Ac", FOUR_A_DIFF_SUIT},
  };
  for (const auto& [cards, kind] : cases) EXPECT_EQ(HandRules::GetJackpotType(Cards(cards)), kind) << cards;
}
