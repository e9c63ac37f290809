// The house ways, by hands that matter: each rule and each exception has one.
#include <gtest/gtest.h>

#include <numeric>

#include "Cards.h"
#include "engine/base/Random.h"
#include "games/pai_gow/PaigowAi.h"

using namespace pai_gow;
using enum PaiGowAiType;

namespace {

PaigowAi Set(PaiGowAiType way, const Ids& cards) {
  return PaigowAi(way, {cards[0], cards[1]}, Ids(cards.begin() + 2, cards.end()));
}

// "AK": the ranks of a hand, from the highest down, the joker as "Jo".
std::string RanksOf(Ids cards) {
  std::ranges::sort(cards, std::greater(), [](int id) { return CardUtils::GetCardRankNumber(id, true, true); });
  std::string ranks;
  for (const int id : cards) {
    const std::string text = CardText(id);
    ranks += id == CardRankNumber::Joker ? text : text.substr(0, text.size() - 1);
  }
  return ranks;
}

struct Hand {
  PaiGowAiType way;
  const char *cards, *front;
  const char* rule;  // how the last rule begins
};

void Check(std::initializer_list<Hand> hands) {
  for (const Hand& hand : hands) {
    SCOPED_TRACE(std::to_string(static_cast<int>(hand.way)) + ": " + hand.cards);
    const PaigowAi set = Set(hand.way, Cards(hand.cards));
    EXPECT_EQ(RanksOf(set.List2Card()), hand.front);
    EXPECT_EQ(set.Rules().back().text.substr(0, std::string(hand.rule).size()), hand.rule);
  }
}

}  // namespace

TEST(PaigowAi, WaysThatAllShare) {
  const PaiGowAiType kAnyWay = Canterbury;
  Check({{kAnyWay, "2s 4h 6d 8c 10s Qh Ad", "QT", "The second and the third"},
         {kAnyWay, "2s 2h 6d 8c 10s Qh Ad", "AQ", "Use the highest two single"},
         {kAnyWay, "5s 5h 5d 8c 10s Qh Ad", "AQ", "Always play in high hand."},
         {kAnyWay, "As Ah Ad 8c 10s 3h Kd", "AK", "Always play in high hand."},
         {kAnyWay, "5s 5h 9d 9c Ks Kh Ad", "KK", "Always play the highest pair"},
         {kAnyWay, "9s 9h 9d 4c 4s 4h Kd", "99", "Play the lowest 3 of a kind"},
         {Canterbury, "As Ah Ad Ac Jo Ks Kh", "AA", "Always play a pair of Aces"},
         {Foxwoods, "As Ah Ad Ac Jo Ks Kh", "KK", "Split unless pair of Kings"},
         {Foxwoods, "As Ah Ad Ac Jo Qs Qh", "AA", "Split unless pair of Kings"},
         {SimpleStrategy, "As Ah Ad Ac Jo Ks Kh", "KK", "Split unless pair of Kings"},
         {SimpleStrategy, "5s 5h 3d 3c As 9h 7d", "A9", "Low-Low"}});
}

TEST(PaigowAi, TwoPairs) {
  Check({{Canterbury, "5s 5h 3d 3c As 9h 7d", "A9", "Low-Low"},
         {Canterbury, "5s 5h 3d 3c Qs 9h 7d", "33", "Low-Low"},
         {Canterbury, "9s 9h 7d 7c As Jh 2d", "AJ", "Medium-Medium"},
         {Canterbury, "Ks Kh 3d 3c As 10h 7d", "33", "Medium-Medium or Low-High"},
         {Canterbury, "Ks Kh 8d 8c As Qh 7d", "88", "Medium-High"},
         {Canterbury, "As Ah 2d 2c Ks Qh 7d", "22", "Always split aces"},
         {Foxwoods, "10s 10h 4d 4c Ks Qh 2d", "44", "Big Pair is 10s"},
         {Foxwoods, "10s 10h 4d 4c As Qh 2d", "AQ", "Big Pair is 10s"},
         {Foxwoods, "Js Jh 4d 4c As Qh 2d", "44", "Big Pair is Aces"},
         {Foxwoods, "6s 6h 4d 4c Ks Qh 2d", "KQ", "Big Pair is 6s"},
         {BritishColumbia, "6s 6h 4d 4c Ks Jh 2d", "KJ", "Low with Low"},
         {BritishColumbia, "6s 6h 4d 4c Ks 9h 2d", "44", "Low with Low"},
         {BritishColumbia, "Qs Qh 4d 4c As 9h 2d", "A9", " Low with High"},
         {BritishColumbia, "Qs Qh 8d 8c As 9h 2d", "88", "High with Medium"},
         {GreatBritain, "10s 10h 4d 4c Ks 9h 2d", "K9", "Low Pair + Low"},
         {GreatBritain, "10s 10h 7d 7c Ks 9h 2d", "77", "Low Pair + High"},
         {SantaAna, "9s 9h 5d 5c Ks 7h 2d", "K7", "Low/Low"},
         {SantaAna, "Qs Qh 5d 5c As 10h 2d", "55", "Medium/Medium"},
         {SantaAna, "Qs Qh 5d 5c As Kh 2d", "AK", "Medium/Medium"},
         {TrumpPlaza, "5s 5h 3d 3c As 9h 7d", "A9", "Low/Low"},
         {TrumpPlaza, "Js Jh 3d 3c Ks 9h 7d", "33", "Low/High"},
         {MgmGrand, "6s 6h 3d 3c 9s 8h 2d", "98", "Low/Low: never"},
         {MgmGrand, "Js Jh 7d 7c As 8h 2d", "77", "Split two pair "},
         {FourQueens, "9s 9h 4d 4c As Jh 2d", "AJ", "With any other 2 pair"},
         {FourQueens, "5s 5h 4d 4c Qs 9h 2d", "Q9", "Any two pair 6's"},
         {FourQueens, "Js Jh 6d 6c As 9h 2d", "66", "Face card pair"},
         {GoldenNugget, "Qs Qh 6d 6c As 9h 2d", "66", "Split if: Pair of Jacks"},
         {GoldenNugget, "Qs Qh 6d 6c Ks 9h 2d", "66", "Split if: One pair is 7's"},
         {GoldenNugget, "Qs Qh 5d 5c As 9h 2d", "A9", "Play two pair in back"},
         {GoldenNugget, "6s 6h 4d 4c Ks 9h 2d", "K9", "Play two pair in back"},
         {FlamingoHilton, "Ks Kh 5d 5c As 9h 2d", "A9", "Split the two pair except one pair of face"},
         {FlamingoHilton, "Ks Kh 6d 6c As 9h 2d", "66", "Split the two pair "},
         {FlamingoHilton, "10s 10h 8d 8c As 9h 2d", "A9", "Split the two pair except both pairs are 10"},
         // The joker is an ace beside them.
         {Foxwoods, "10s 10h 4d 4c Jo Qh 2d", "JoQ", "Big Pair is 10s"}});
}

TEST(PaigowAi, FourOfAKind) {
  Check({{Canterbury, "9s 9h 9d 9c Ks Kh 2d", "KK", "If one pair"},
         {Canterbury, "9s 9h 9d 9c 3s 3h 3d", "99", "If one pair"},
         {Canterbury, "4s 4h 4d 4c Ks 9h 2d", "K9", "Low-Low"},
         {SantaAna, "Ks Kh Kd Kc As 9h 2d", "KK", "Medium/High"},
         {Foxwoods, "9s 9h 9d 9c Ks 5h 2d", "K5", "10s, 9s, 8s, 7s"},
         {Foxwoods, "9s 9h 9d 9c Qs 5h 2d", "99", "10s, 9s, 8s, 7s"},
         {BritishColumbia, "As Ah Ad Ac Ks Kh Kd", "KK", "Split four Aces unless"},
         {BritishColumbia, "As Ah Ad Ac Qs Qh Qd", "AA", "Split four Aces unless"},
         {BritishColumbia, "As Ah Ad Ac 3s 3h Qd", "33", "Play four of a kind in high hand and the pair"},
         {GreatBritain, "7s 7h 7d 7c As 3h 2d", "A3", "When 7, 8"},
         {TrumpPlaza, "Qs Qh Qd Qc Ks 3h 2d", "QQ", "Jack through King"},
         {MgmGrand, "As Ah Ad Ac Ks Kh 2d", "KK", "With a pair or three of kind: Play Pair in front\nFour"},
         {MgmGrand, "As Ah Ad Ac Qs Qh 2d", "AA", "With a pair or three of kind: Play Pair in front\nFour"},
         {FourQueens, "Ks Kh Kd Kc 5s 5h 2d", "KK", "Jack through king"},
         {FourQueens, "Ks Kh Kd Kc Js Jh 2d", "JJ", "Jack through king"},
         {FourQueens, "8s 8h 8d 8c As 6h 3d", "88", "7 through 10"},
         {FourQueens, "8s 8h 8d 8c As Qh 3d", "AQ", "7 through 10"},
         {GoldenNugget, "As Ah Ad Ac 6s 6h 2d", "AA", "Aces: Split"},
         {GoldenNugget, "As Ah Ad Ac 7s 7h 2d", "77", "Aces: Split"},
         {FlamingoHilton, "Js Jh Jd Jc 10s 10h 2d", "TT", "Jack through king"},
         {FlamingoHilton, "Js Jh Jd Jc 9s 9h 2d", "JJ", "Jack through king"},
         {FlamingoHilton, "9s 9h 9d 9c As Qh Qd", "AQ", "7 through 10"}});
}

TEST(PaigowAi, FullHouse) {
  Check({{Canterbury, "8s 8h 8d Kc Ks 3h Jd", "KK", "Play the pair in the Low Hand"},
         {Canterbury, "Ks Kh Kd 8c 8s 3h 3d", "88", "Full House with another pair"},
         {SantaAna, "Ks Kh Kd 8c 8s 3h 3d", "33", "Play the pair in the low hand"},
         {BritishColumbia, "Qs Qh Qd 2c 2s Ah Kd", "AK", "where the pair is 2"},
         {GreatBritain, "Ks Kh Kd 2c 2s Ah Qd", "22", "Always split unless"},
         {FlamingoHilton, "Ks Kh Kd 2c 2s Ah Qd", "AQ", "Always split unless"},
         {GoldenNugget, "Js Jh Jd 2c 2s 9h Qd", "22", "Split except with pair of 2's"},
         {MgmGrand, "Js Jh Jd 3c 3s Ah Kd", "33", "Three-of-a-Kind and pair"}});
}

TEST(PaigowAi, StraightsAndFlushes) {
  const char* kBestFront = "Use the highest cards in the front hand";
  Check({{Canterbury, "2s 3h 4d 5c 6s 7h Kd", "K7", kBestFront},
         {Canterbury, "5s 6h 7d 8c 9s 9h 5d", "55", "Low-Low"},
         // A pair in front gives way to nothing but a higher one.
         {Canterbury, "4s 5h 6d 7c 8s 9h 9d", "99", kBestFront},
         {MgmGrand, "4s 4h 5d 6c 6s 7h 8d", "64", "With two low pair"},
         {MgmGrand, "9s 10h Jd Qc Ks Kh 2d", "K2", kBestFront},
         // An ace goes before a high pair, unless there are two ways to keep both it and a complete hand.
         {MgmGrand, "As Kc Kh 10h 9h 4h 3h", "AT", "With Ace or Joker"},
         {MgmGrand, "As Qh Qc Jh 10h 9d 8s", "AQ", "Keep as the high hand"},
         {GreatBritain, "Qd Qh 7h 5h 4h 3h 2h", "QQ", kBestFront},
         {TrumpPlaza, "5s 6h 7d 8c 9s 9h 9d", "99", "With three of a kind"},
         {TrumpPlaza, "4s 4h 5d 5c 6s 7h Jo", "44", "Low/Low"},
         {FlamingoHilton, "4s 4h 5d 5c 6s 7h Jo", "54", "Use the highest cards"},
         // The joker is a ten there, and an ace elsewhere.
         {BritishColumbia, "Ks Kh Qd Jc 9s 5h Jo", "K5", kBestFront},
         {Foxwoods, "Ks Kh Qd Jc 9s 5h Jo", "K5", "With One Pair"},
         {FourQueens, "2h 5h 7h 9h Jh Ks Kd", "KK", "5 or 6 card flush"},
         {GoldenNugget, "3s 4h 5d 6c 7s 7h 3d", "73", kBestFront},
         {FlamingoHilton, "9s 10h 10d Jc Js Qh Kd", "TT", "Split the two pair "},
         {SantaAna, "5s 6h 7d 8c 9s 9h 8d", "88", "Medium/Medium"},
         // The joker goes where it does most: behind it would only make a straight of four.
         {Canterbury, "4h 5h 6d 7c 8s Jo Kd", "JoK", kBestFront},
         {Canterbury, "4h 5h 6d 7c Qs Jo Kd", "KQ", kBestFront}});
}

TEST(PaigowAi, TellsItsRulesToPlayers) {
  EXPECT_EQ(Set(Canterbury, Cards("2s 4h 6d 8c 10s Qh Ad")).GetProcessRule(),
            "<b><color=#ffa500ff>High card:</color></b>\nThe second and the third high card will be placed in the Low "
            "Hand; the highest and all remaining cards will be played in the High Hand.");
  EXPECT_EQ(Set(Canterbury, Cards("9s 9h 9d 9c As 6h 2d")).GetProcessRule(),
            "<b><color=#ffa500ff>Four Of A Kind:</color></b>\nApply the Two Pair rule.\n"
            "<b><color=#ffa500ff>Two Pair:</color></b>\nMedium-Medium or Low-High split. Exception: If an Ace with a "
            "Face can play in the Low hand.");
}

TEST(PaigowAi, MovesOnlyWhatMustMove) {
  const auto moves = [](const char* cards) { return Set(Canterbury, Cards(cards)).ListMove(); };
  EXPECT_TRUE(moves("Ks Kh 8s 8h 8d 3c Jd").empty());
  EXPECT_TRUE(moves("9s 9h 9d 4c 4s 4h Kd").empty());
  const auto one = moves("8s Kh 8h 8d Jc Kc 3h");
  ASSERT_EQ(one.size(), 1u);
  EXPECT_EQ(one[0].originCard, Cards("8s")[0]);
  EXPECT_EQ(one[0].destinationCard, Cards("Kc")[0]);
}

TEST(PaigowHands, TheJokerMakesTheMostOfAHand) {
  const struct {
    const char *cards, *joker;
  } kHands[] = {{"As Ah Ad Ac Jo 2s 3h", "As"},
                {"As Ah Ad 9c Jo 2s 3h", "Ac"},
                {"Ah Kh Qh Jh Jo 2s 3d", "10h"},
                {"9s 10h Jd Qc Jo 2s 3d", "Kc"},
                {"Ah 9h 5h 3h Jo 2s Qd", "Kh"},
                {"2s 4h 6d 8c 10s Qh Jo", "As"},
                {"As Jo", "Ah"},
                {"Ks Kh 7d 7c Jo 9s 2h", "As"},
                // With other gaps between.
                {"2s 3h 5d 7c 8s 9h Jo", "6d"}};
  for (const auto& hand : kHands) {
    SCOPED_TRACE(hand.cards);
    const int joker = PaigowHands::JokerCard(Cards(hand.cards));
    EXPECT_EQ(CardUtils::GetCardRankNumber(joker, true, false),
              CardUtils::GetCardRankNumber(Cards(hand.joker)[0], true, false));
  }
}

TEST(PaigowHands, ATieIsAFoul) {
  EXPECT_FALSE(PaigowHands::IsQualified(Cards("Jo Kh 7s 5d 3c"), Cards("As Kd")));
  EXPECT_TRUE(PaigowHands::IsQualified(Cards("As Ah 7s 5d 3c"), Cards("Ks Kd")));
  EXPECT_TRUE(PaigowHands::IsQualified(Cards("Ks Kh 7s 5d 3c"), Cards("As Qd")));
  EXPECT_FALSE(PaigowHands::IsQualified(Cards("Ks Qh 7s 5d 3c"), Cards("3s 3d")));
}

// tools/odds does this a million times.
TEST(PaigowAi, NeverSetsAFoulHand) {
  Random random(16);
  for (int round = 0; round < 1000; ++round) {
    Ids deck(53);
    std::iota(deck.begin(), deck.end(), 0);
    Ids hand;
    for (int i = 0; i < 7; ++i) {
      const auto card = deck.begin() + random.Range(0, static_cast<int>(deck.size()));
      hand.push_back(*card);
      deck.erase(card);
    }
    for (int way = 0; way < kHouseWays; ++way) {
      const PaigowAi set = Set(static_cast<PaiGowAiType>(way), hand);
      Ids all = set.List2Card();
      all.insert(all.end(), set.List5Card().begin(), set.List5Card().end());
      ASSERT_TRUE(std::ranges::is_permutation(all, hand));
      ASSERT_EQ(set.List2Card().size(), 2u);
      ASSERT_TRUE(PaigowHands::IsQualified(set.List5Card(), set.List2Card())) << "way " << way << ": " << RanksOf(hand);
    }
  }
}
