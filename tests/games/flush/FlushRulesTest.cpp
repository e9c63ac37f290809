// The rules of the flush games, by cases reckoned by hand.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/flush/high_card/HighCardFlushRules.h"
#include "games/flush/nine_card/NineCardFortuneFlushHandRanker.h"
#include "games/flush/nine_card/NineCardFortuneFlushRules.h"
#include "games/flush/rummy/ThreeCardRummyHandRanker.h"
#include "games/flush/rummy/ThreeCardRummyRules.h"

using namespace flush;
using enum HighCardflushVariant;

// ---- High Card Flush

TEST(HighCardFlushRulesTest, AgainstTheDealer) {
  const char *kFive = "As 9s 7s 5s 3s Kh 2d", *kFour = "Ks 9s 7s 5s Kh 2d 4c", *kThree = "9h 3h 2h Ks 7s 8c 4d",
             *kLow = "8h 7h 2h Ks 7s 8c 4d";
  struct Case {
    const char* what;
    HighCardflushVariant variant;
    const char *user, *dealer, *community;
    int raise, credit;  // the raise in antes of 100
  };
  const Case cases[] = {
      {"won", HIGH_CARD_FLUSH, kFive, kFour, "", 2, 600},
      {"lost", HIGH_CARD_FLUSH, kFour, kFive, "", 1, 0},
      {"the last card decides", HIGH_CARD_FLUSH, "Ks 9s 7s 5s 2h 3d 4c", "Kh 9h 7h 4h 2s 3c 4d", "", 1, 400},
      {"equal ranks", HIGH_CARD_FLUSH, "Ks 9s 7s 5s 2h 3d 4c", "Kh 9h 7h 5h 2s 3c 4d", "", 1, 200},
      {"three with a nine qualify", HIGH_CARD_FLUSH, kFour, kThree, "", 1, 400},
      {"three without don't: the ante wins", HIGH_CARD_FLUSH, kFive, kLow, "", 2, 400},
      {"and so it does on a lower hand", HIGH_CARD_FLUSH, "7s 5s 2s 9h 8h 4d 3c", kLow, "", 1, 300},
      {"folded", HIGH_CARD_FLUSH, kFive, kFour, "", 0, 0},

      {"six in a row win the raise twice", KEEP_IT_STRAIGHT, "2s 3h 4d 5c 6s 7h Kd", "8s 9h 10d Jc 2h 4h 6d", "", 3,
       1100},
      {"five win it once", KEEP_IT_STRAIGHT, "2s 3h 4d 5c 6s Jh Kd", "8s 9h 10d Jc 2h 4h 6d", "", 1, 400},
      {"two in a row don't qualify", KEEP_IT_STRAIGHT, "2s 4h 6d 8c 10s Qh Ad", "2h 3h 5d 7c 9s Jh Kd", "", 1, 300},
      {"runs of one height", KEEP_IT_STRAIGHT, "2s 3h 4d 5c 9s Jh Kd", "2h 3d 4c 5s 9h Js Kc", "", 1, 200},
      {"an ace counts high where it stands low", KEEP_IT_STRAIGHT, "As 2h 3d 9c 7s Jh 5d", "Qs Kh Jd 2c 4s 6h 8d", "",
       1, 400},

      {"a flush of five pays on both raises", FLUSH_RUSH, "As 9s 7s 5s 3s Kh 2d", "", "", 2, 100 * (9 + 5)},
      {"a flush of four", FLUSH_RUSH, kFour, "", "", 2, 100 * (4 + 5)},
      {"a flush of three", FLUSH_RUSH, kThree, "", "", 2, 0},

      {"five cards pay the X-tra", CHASE_THE_FLUSH, "As 9s 7s", "Kh 2d 4c", "5s 3s 9h 8h", 3, 200 + 600 + 600},
      {"with three it comes back", CHASE_THE_FLUSH, "As 9s 7s", "Kh 2d 10c", "5d 3c 9h 8h", 1, 200 + 200 + 100},
      {"the dealer doesn't qualify", CHASE_THE_FLUSH, "As 9s 7s", "Ks 2d 4c", "5d 3c 6h 7h", 2, 200 + 400},
      {"lost", CHASE_THE_FLUSH, "Ks 2d 4c", "As 9s 7s", "5s 3s 9h 8h", 2, 0},
      {"the board makes both hands", CHASE_THE_FLUSH, "Kd 2d 4c", "Kh 2c 5c", "5s 3s 9s 8s", 2, 200 + 200},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.what);
    const HighCardFlushDeal deal{Cards(round.user), Cards(round.dealer), Cards(round.community)};
    EXPECT_EQ(HighCardFlushRules::Showdown(deal, {.variant = round.variant, .ante = 100}, round.raise).Credit(),
              round.credit);
  }
}

TEST(HighCardFlushRulesTest, LongSuitsRaiseMore) {
  const auto allowed = [](const char* user, HighCardflushVariant variant = HIGH_CARD_FLUSH) {
    return HighCardFlushRules::AllowedRaise({Cards(user), {}, {}}, variant, 0);
  };
  EXPECT_EQ(allowed("As 2s 3s Kh Jh 2c 4d"), 1);
  EXPECT_EQ(allowed("As 2s 3s 9s Jh 2c 4d"), 1);
  EXPECT_EQ(allowed("As 2s 3s 9s Js 2c 4d"), 2);
  EXPECT_EQ(allowed("As 2s 3s 9s Js 4s 4d"), 3);
  EXPECT_EQ(allowed("As 2s 3s 9s Js 4s 5s"), 3);
  EXPECT_EQ(allowed("As 2s 3s 9s Js 4s 5s", KEEP_IT_STRAIGHT), 1);
}

TEST(HighCardFlushRulesTest, SideBets) {
  struct Case {
    FlushBetResult (*bet)(const HighCardFlushDeal&, const HighCardFlushStakes&);
    const char *user, *community;
    int credit;  // of a bet of 1
  };
  const auto flush = HighCardFlushRules::Flush, straight = HighCardFlushRules::StraightFlush,
             second = HighCardFlushRules::SecondChance, same = HighCardFlushRules::SameSuit;
  const Case cases[] = {
      {flush, "As 9s 7s 5s 3s Kh 2d", "", 6},
      {flush, "As 9s 7s 5s 3d Kh 2d", "", 3},
      {flush, "As 9s 7s 5h 3d Kh 2d", "", 0},
      {straight, "As 2s 9h 5h 3d Kh 7d", "", 0},
      {straight, "As 2s 3s 5h 3d Kh 7d", "", 8},
      {straight, "2s 3s 4s 5s 6s 7s 8s", "", 8001},
      {second, "2s 3s 9h 5h 3d Kh 7d", "4s 5s Qc", 21},
      {second, "2s 3s 4s 5h 3d Kh 7d", "9c 8c Qc", 0},
      {second, "2s 3s 4s 5s 6s Kh 7d", "7s 8s 9s", 1001},
      {same, "2s 3s 4s", "Kh 9h 8d 10c", 4},
      {same, "2s 3s 4s", "Ks 9h 8d 10c", 2},  // a flush of four comes first, and pays less
      {same, "2s 3s 9h", "Ks 10h 8d 10c", 0},
  };
  for (const Case& round : cases) {
    const HighCardFlushDeal deal{Cards(round.user), {}, Cards(round.community)};
    const HighCardFlushStakes stakes{.flush = 1, .straightFlush = 1, .secondChance = 1, .sameSuit = 1};
    EXPECT_EQ(round.bet(deal, stakes).Credit(), round.credit) << round.user << " + " << round.community;
  }
  const HighCardFlushDeal five{Cards("As 9s 7s 5s 3s Kh 2d"), {}, {}};
  EXPECT_EQ(HighCardFlushRules::Flush(five, {.flush = 1, .flushPayTable = 1}).Credit(), 11);
  EXPECT_EQ(HighCardFlushRules::Flush(five, {}).Credit(), 0);
}

// ---- Nine Card Fortune Flush

TEST(NineCardFortuneFlushRulesTest, OnlySuitsOfTheColourCount) {
  const auto credits = [](const char* text, SuitColour colour, bool isRaise) {
    const Ids cards = Cards(text);
    const NineCardStakes stakes{colour, 100, 10, 10, 10};
    std::vector<Decimal> result = {NineCardFortuneFlushRules::Settle(cards, stakes, isRaise).Credit()};
    for (const auto bet :
         {NineCardFortuneFlushRules::First3, NineCardFortuneFlushRules::Player6, NineCardFortuneFlushRules::Bonus9})
      result.push_back(bet(cards, stakes).Credit());
    return result;
  };
  using Credits = std::vector<Decimal>;
  using enum SuitColour;
  EXPECT_EQ(credits("4h 9d Kh 2h 7h Jc 5d Ah 8s", Red, true), (Credits{400, 30, 30, 110}));
  EXPECT_EQ(credits("4h 9h Kh 2h 7h 8h 5h Ah 10h", Red, true), (Credits{400, 60, 40, 50010}));
  EXPECT_EQ(credits("4h 9h Kh 2h 7h 8h 5h Ah 10h", Black, true), (Credits{0, 0, 0, 0}));
  EXPECT_EQ(credits("4h 9h Kd 2d 7h 8h 5d Ad 10c", Red, true), (Credits{400, 30, 30, 0})) << "four and four are four";
  EXPECT_EQ(credits("4s 9c Kd 2d 7s 8s 5d Ad 10c", Black, true), (Credits{200, 0, 0, 0})) << "a push";
  EXPECT_EQ(credits("4h 9d Kh 2h 7h Jc 5d Ah 8s", Red, false), (Credits{0, 30, 30, 110})) << "a fold";
}

TEST(NineCardFortuneFlushHandRankerTest, Flushes) {
  using Ranker = NineCardFortuneFlushHandRanker;
  const auto rank = [](const char* cards) {
    return Ranker::CalculateHandRank(HighCardFlushCardHand(Cards(cards), false));
  };
  struct Case {
    const char *cards, *flush;
    bool isNineHigh;
  };
  const Case cases[] = {
      {"2h 8c 5h 3c 4d", "8c 3c", false},  // the higher of two is sorted
      {"2h 9h 5h 8c", "2h 9h 5h", true},   // a single one isn't
      {"Ks 3s 4s 2s 3h Ah 2h 4h 9d", "Ah 4h 3h 2h", true},
      {"4s 3s 4c 3c 4h 3h", "4c 3c", false},  // as high as each other: clubs, diamonds, hearts, spades
      {"2c 3c 4c 5c 6c 7c 8c 10c Jc", "2c 3c 4c 5c 6c 7c 8c 10c Jc", true},
      {"", "", false},
  };
  for (const Case& hand : cases) {
    const HighCardFlushCardHand ranked = rank(hand.cards);
    EXPECT_EQ(CardUtils::GetListCardIdFromCard(ranked.HighestFlush), Cards(hand.flush)) << hand.cards;
    EXPECT_EQ(Ranker::IsNineHigh(ranked), hand.isNineHigh) << hand.cards;
    EXPECT_LE(ranked._listCard.size(), 7u);
  }
  using enum CardHandCompareResult;
  EXPECT_EQ(Ranker::CompareHand(rank("4s 3s"), rank("4c 3c")), Draw);
  EXPECT_EQ(Ranker::CompareHand(rank("4s 3s 2s"), rank("Ac Kc")), Win);
  EXPECT_EQ(Ranker::CompareHand(rank("Ks 9s"), rank("Kc 10c")), Lose);
}

TEST(NineCardFortuneFlushHandRankerTest, Runs) {
  using Ranker = NineCardFortuneFlushHandRanker;
  struct Case {
    const char *cards, *run, *suited;
    bool isStraight;
  };
  const Case cases[] = {
      {"As Kh Qs 3h 2s", "3h 2s As", "2s As", false},  // of two as long as each other the lower one
      {"Kh Qs 9h", "Kh Qs", "", false},
      {"Kh Qh", "", "", false},
      {"2s 5h 3s As 4s", "5h 4s 3s 2s As", "4s 3s 2s As", true},
      {"Kc Qc Jc Ac 10h", "Ac Kc Qc Jc 10h", "Ac Kc Qc Jc", true},
      {"2s 3h 4d 5c 6s", "6s 5c 4d 3h 2s", "", true},
      {"6s 5c 4d 3h 2s", "6s 5c 4d 3h 2s", "", false},  // only in rising order
      {"9c 8c 7c 9s 8s 7s", "9s 8c", "9s 8s 7s", false},
  };
  for (const Case& hand : cases) {
    SCOPED_TRACE(hand.cards);
    CardList cards = CardHand(Cards(hand.cards))._listCard;
    EXPECT_EQ(Ranker::CheckIsStraight(cards), hand.isStraight);
    const CardList suited = Ranker::CalculateStraightFlushHand(HighCardFlushCardHand(Cards(hand.cards), false));
    EXPECT_EQ(CardUtils::GetListCardIdFromCard(suited), Cards(hand.suited));
    Ranker::SortHandRank(cards);
    EXPECT_EQ(CardUtils::GetListCardIdFromCard(Ranker::FindHighestStraight(cards)), Cards(hand.run));
  }
}

// ---- Three Card Rummy

TEST(ThreeCardRummyRulesTest, Points) {
  const std::pair<const char*, int> hands[] = {
      {"7h 8h 9h", 0},   {"5h 5c 5d", 0},   {"5c 5h Ks", 10}, {"Ks 5c 5h", 10},  {"5c Ks 5h", 10}, {"4d 5d 2c", 2},
      {"Ah 7c Qs", 18},  {"10h Jc Qs", 30}, {"As 2s 3s", 0},  {"As 2s 3h", 3},   {"As 2h 3d", 6},  {"Ks As 5d", 5},
      {"As 2s Ks", 10},  {"5s 6s 6h", 5},   {"Qs Ks As", 1},  {"As Qs Ks", 1},   {"Js Qs Ks", 0},  {"9s Js Ks", 29},
      {"10s Js Kh", 10}, {"As 3s 5s", 9},   {"2h 2s As", 1},  {"Qs Ks 10s", 10},
  };
  for (const auto& [cards, points] : hands)
    EXPECT_EQ(ThreeCardRummyHandRanker::CalculateHandRank(Cards(cards)), points) << cards;
}

TEST(ThreeCardRummyRulesTest, AgainstTheDealer) {
  struct Case {
    const char *what, *user, *dealer;
    bool isRaise;
    int credit;  // on an ante of 100
  };
  const Case cases[] = {
      {"no points", "7h 8h 9h", "Kh 9c As", true, 200 + 100 + 400},
      {"ten points", "3s 2h 5d", "Kh 9c As", true, 400},
      {"one to five points", "4d 5d 2c", "Kh 9c As", true, 200 + 100 + 200},
      {"equal", "Kd 9h Ac", "Kh 9c As", true, 200},
      {"lost", "Kd 9h 2c", "Kh 9c As", true, 0},
      {"21 points don't qualify", "Kd Qh 10c", "Kh Qc As", true, 300},
      {"folded", "7h 8h 9h", "Kh 9c As", false, 0},
  };
  for (const Case& round : cases)
    EXPECT_EQ(ThreeCardRummyRules::Showdown({Cards(round.user), Cards(round.dealer)}, 100, round.isRaise).Credit(),
              round.credit)
        << round.what;
}

TEST(ThreeCardRummyRulesTest, SideBets) {
  struct Case {
    const char* cards;
    int pairPlus, bonus;  // what comes back of 1
  };
  const Case cases[] = {
      {"As 2s 3s", 41, 101}, {"4s 5s 6s", 41, 26}, {"5h 5c 5d", 31, 26}, {"2s 3h 4d", 7, 2}, {"Qs Ks As", 4, 3},
      {"5c 5h Ks", 2, 2},    {"2s 4h 5d", 0, 5},   {"2s 4h 6d", 0, 5},   {"2s 4h 7d", 0, 0}, {"Ah 7c Qs", 0, 0},
  };
  for (const Case& round : cases) {
    EXPECT_EQ(ThreeCardRummyRules::PairPlus(Cards(round.cards), 1).Credit(), round.pairPlus) << round.cards;
    EXPECT_EQ(ThreeCardRummyRules::Bonus(Cards(round.cards), 1).Credit(), round.bonus) << round.cards;
  }
}
