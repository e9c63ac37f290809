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
  Check({{kAnyWay, "2s 4h 6d 8c 10s Qh Ad", "QT", "The second and the third highest"},
         {kAnyWay, "2s 2h 6d 8c 10s Qh Ad", "AQ", "The two highest single cards play"},
         {kAnyWay, "5s 5h 5d 8c 10s Qh Ad", "AQ", "Always play it in the high hand."},
         {kAnyWay, "As Ah Ad 8c 10s 3h Kd", "AK", "Always play it in the high hand."},
         {kAnyWay, "5s 5h 9d 9c Ks Kh Ad", "KK", "Always play the highest pair in"},
         {kAnyWay, "9s 9h 9d 4c 4s 4h Kd", "99", "Play the lower three in the high"},
         {Canterbury, "As Ah Ad Ac Jo Ks Kh", "AA", "Always play a pair of aces in the"},
         {Foxwoods, "As Ah Ad Ac Jo Ks Kh", "KK", "Play a pair of kings in the low"},
         {Foxwoods, "As Ah Ad Ac Jo Qs Qh", "AA", "Play a pair of kings in the low"},
         {SimpleStrategy, "As Ah Ad Ac Jo Ks Kh", "KK", "Play a pair of kings in the low"},
         {SimpleStrategy, "5s 5h 3d 3c As 9h 7d", "A9", "Two low pairs, or a low and a"}});
}

TEST(PaigowAi, TwoPairs) {
  Check({{Canterbury, "5s 5h 3d 3c As 9h 7d", "A9", "Two low pairs, or a low and a"},
         {Canterbury, "5s 5h 3d 3c Qs 9h 7d", "33", "Two low pairs, or a low and a"},
         {Canterbury, "9s 9h 7d 7c As Jh 2d", "AJ", "Two medium pairs, or a low and a"},
         {Canterbury, "Ks Kh 3d 3c As 10h 7d", "33", "Two medium pairs, or a low and a"},
         {Canterbury, "Ks Kh 8d 8c As Qh 7d", "88", "A high pair with a medium or a"},
         {Canterbury, "As Ah 2d 2c Ks Qh 7d", "22", "Aces and any other pair: always"},
         {Foxwoods, "10s 10h 4d 4c Ks Qh 2d", "44", "The higher pair is 7s to 10s:"},
         {Foxwoods, "10s 10h 4d 4c As Qh 2d", "AQ", "The higher pair is 7s to 10s:"},
         {Foxwoods, "Js Jh 4d 4c As Qh 2d", "44", "The higher pair is jacks to aces:"},
         {Foxwoods, "6s 6h 4d 4c Ks Qh 2d", "KQ", "The higher pair is 3s to 6s:"},
         {BritishColumbia, "6s 6h 4d 4c Ks Jh 2d", "KJ", "A low pair with a low or a medium"},
         {BritishColumbia, "6s 6h 4d 4c Ks 9h 2d", "44", "A low pair with a low or a medium"},
         {BritishColumbia, "Qs Qh 4d 4c As 9h 2d", "A9", "A low pair with a high one:"},
         {BritishColumbia, "Qs Qh 8d 8c As 9h 2d", "88", "A high pair with a medium or a"},
         {GreatBritain, "10s 10h 4d 4c Ks 9h 2d", "K9", "Two low pairs, or a low and a"},
         {GreatBritain, "10s 10h 7d 7c Ks 9h 2d", "77", "Two medium pairs, or a low and a"},
         {SantaAna, "9s 9h 5d 5c Ks 7h 2d", "K7", "Two low pairs, or a low and a"},
         {SantaAna, "Qs Qh 5d 5c As 10h 2d", "55", "Two medium pairs, or a low and a"},
         {SantaAna, "Qs Qh 5d 5c As Kh 2d", "AK", "Two medium pairs, or a low and a"},
         {TrumpPlaza, "5s 5h 3d 3c As 9h 7d", "A9", "Two low pairs, or a low and a"},
         {TrumpPlaza, "Js Jh 3d 3c Ks 9h 7d", "33", "Two medium pairs, or a low and a"},
         {MgmGrand, "6s 6h 3d 3c 9s 8h 2d", "98", "Two low pairs: never split."},
         {MgmGrand, "Js Jh 7d 7c As 8h 2d", "77", "All other pairs: always split."},
         {FourQueens, "9s 9h 4d 4c As Jh 2d", "AJ", "All other pairs: split, unless an"},
         {FourQueens, "5s 5h 4d 4c Qs 9h 2d", "Q9", "Two pairs of 6s or lower: never"},
         {FourQueens, "Js Jh 6d 6c As 9h 2d", "66", "A pair of face cards and one of"},
         {GoldenNugget, "Qs Qh 6d 6c As 9h 2d", "66", "Jacks or higher and 6s or higher,"},
         {GoldenNugget, "Qs Qh 6d 6c Ks 9h 2d", "66", "A pair of 7s or higher, without a"},
         {GoldenNugget, "Qs Qh 5d 5c As 9h 2d", "A9", "Play both pairs in the high hand."},
         {GoldenNugget, "6s 6h 4d 4c Ks 9h 2d", "K9", "Play both pairs in the high hand."},
         {FlamingoHilton, "Ks Kh 5d 5c As 9h 2d", "A9", "A pair of face cards and one of"},
         {FlamingoHilton, "Ks Kh 6d 6c As 9h 2d", "66", "All other pairs: always split."},
         {FlamingoHilton, "10s 10h 8d 8c As 9h 2d", "A9", "Two pairs of 10s or lower: split,"},
         // The joker is an ace beside them.
         {Foxwoods, "10s 10h 4d 4c Jo Qh 2d", "JoQ", "The higher pair is 7s to 10s:"}});
}

TEST(PaigowAi, FourOfAKind) {
  Check({{Canterbury, "9s 9h 9d 9c Ks Kh 2d", "KK", "With a pair or three of a kind:"},
         {Canterbury, "9s 9h 9d 9c 3s 3h 3d", "99", "With a pair or three of a kind:"},
         {Canterbury, "4s 4h 4d 4c Ks 9h 2d", "K9", "Two low pairs, or a low and a"},
         {SantaAna, "Ks Kh Kd Kc As 9h 2d", "KK", "A high pair with a medium or a"},
         {Foxwoods, "9s 9h 9d 9c Ks 5h 2d", "K5", "7s to 10s: split, unless at least"},
         {Foxwoods, "9s 9h 9d 9c Qs 5h 2d", "99", "7s to 10s: split, unless at least"},
         {BritishColumbia, "As Ah Ad Ac Ks Kh Kd", "KK", "Four aces: split, unless the"},
         {BritishColumbia, "As Ah Ad Ac Qs Qh Qd", "AA", "Four aces: split, unless the"},
         {BritishColumbia, "As Ah Ad Ac 3s 3h Qd", "33", "Play the four in the high hand,"},
         {GreatBritain, "7s 7h 7d 7c As 3h 2d", "A3", "7s to 10s: split, unless an ace"},
         {TrumpPlaza, "Qs Qh Qd Qc Ks 3h 2d", "QQ", "Jacks to kings: split, unless an"},
         {MgmGrand, "As Ah Ad Ac Ks Kh 2d", "KK", "With a pair or three of a kind: play"},
         {MgmGrand, "As Ah Ad Ac Qs Qh 2d", "AA", "With a pair or three of a kind: play"},
         {FourQueens, "Ks Kh Kd Kc 5s 5h 2d", "KK", "Jacks to kings: split, unless a"},
         {FourQueens, "Ks Kh Kd Kc Js Jh 2d", "JJ", "Jacks to kings: split, unless a"},
         {FourQueens, "8s 8h 8d 8c As 6h 3d", "88", "7s to 10s: split, unless a pair,"},
         {FourQueens, "8s 8h 8d 8c As Qh 3d", "AQ", "7s to 10s: split, unless a pair,"},
         {GoldenNugget, "As Ah Ad Ac 6s 6h 2d", "AA", "Aces: split, unless a pair of 7s"},
         {GoldenNugget, "As Ah Ad Ac 7s 7h 2d", "77", "Aces: split, unless a pair of 7s"},
         {FlamingoHilton, "Js Jh Jd Jc 10s 10h 2d", "TT", "Jacks to kings: split, unless a"},
         {FlamingoHilton, "Js Jh Jd Jc 9s 9h 2d", "JJ", "Jacks to kings: split, unless a"},
         {FlamingoHilton, "9s 9h 9d 9c As Qh Qd", "AQ", "7s to 10s: split, unless an ace"}});
}

TEST(PaigowAi, FullHouse) {
  Check({{Canterbury, "8s 8h 8d Kc Ks 3h Jd", "KK", "Play the pair in the low hand,"},
         {Canterbury, "Ks Kh Kd 8c 8s 3h 3d", "88", "With another pair: play the"},
         {SantaAna, "Ks Kh Kd 8c 8s 3h 3d", "33", "Play the pair in the low hand,"},
         {BritishColumbia, "Qs Qh Qd 2c 2s Ah Kd", "AK", "A pair of 2s beside an ace and a"},
         {GreatBritain, "Ks Kh Kd 2c 2s Ah Qd", "22", "Split, unless the pair is 2s and"},
         {FlamingoHilton, "Ks Kh Kd 2c 2s Ah Qd", "AQ", "Split, unless the pair is 2s and"},
         {GoldenNugget, "Js Jh Jd 2c 2s 9h Qd", "22", "Split, unless the pair is 2s and"},
         {MgmGrand, "Js Jh Jd 3c 3s Ah Kd", "33", "Split, unless the pair is 2s and"}});
}

TEST(PaigowAi, StraightsAndFlushes) {
  const char* kBestFront = "Play the highest cards in the low";
  Check({{Canterbury, "2s 3h 4d 5c 6s 7h Kd", "K7", kBestFront},
         {Canterbury, "5s 6h 7d 8c 9s 9h 5d", "55", "Two low pairs, or a low and a"},
         // A pair in front gives way to nothing but a higher one.
         {Canterbury, "4s 5h 6d 7c 8s 9h 9d", "99", kBestFront},
         {MgmGrand, "4s 4h 5d 6c 6s 7h 8d", "64", "With two low pairs: keep the"},
         {MgmGrand, "9s 10h Jd Qc Ks Kh 2d", "K2", kBestFront},
         // An ace goes before a high pair, unless there are two ways to keep both it and a complete hand.
         {MgmGrand, "As Kc Kh 10h 9h 4h 3h", "AT", "With an ace or the joker, and a"},
         {MgmGrand, "As Qh Qc Jh 10h 9d 8s", "AQ", "Keep the complete hand in the"},
         {GreatBritain, "Qd Qh 7h 5h 4h 3h 2h", "QQ", kBestFront},
         {TrumpPlaza, "5s 6h 7d 8c 9s 9h 9d", "99", "With three of a kind: play a pair"},
         {TrumpPlaza, "4s 4h 5d 5c 6s 7h Jo", "44", "Two low pairs, or a low and a"},
         {FlamingoHilton, "4s 4h 5d 5c 6s 7h Jo", "54", "Play the highest cards in the low"},
         // The joker is a ten there, and an ace elsewhere.
         {BritishColumbia, "Ks Kh Qd Jc 9s 5h Jo", "K5", kBestFront},
         {Foxwoods, "Ks Kh Qd Jc 9s 5h Jo", "K5", "With one pair: play the two"},
         {FourQueens, "2h 5h 7h 9h Jh Ks Kd", "KK", "With five or six cards of one"},
         {GoldenNugget, "3s 4h 5d 6c 7s 7h 3d", "73", kBestFront},
         {FlamingoHilton, "9s 10h 10d Jc Js Qh Kd", "TT", "All other pairs: always split."},
         {SantaAna, "5s 6h 7d 8c 9s 9h 8d", "88", "Two medium pairs, or a low and a"},
         // The joker goes where it does most: behind it would only make a straight of four.
         {Canterbury, "4h 5h 6d 7c 8s Jo Kd", "JoK", kBestFront},
         {Canterbury, "4h 5h 6d 7c Qs Jo Kd", "KQ", kBestFront}});
}

TEST(PaigowAi, TellsItsRulesToPlayers) {
  EXPECT_EQ(Set(Canterbury, Cards("2s 4h 6d 8c 10s Qh Ad")).GetProcessRule(),
            "<b><color=#ffa500ff>High card:</color></b>\nThe second and the third highest card play in the low hand, "
            "all others in the high hand.");
  EXPECT_EQ(Set(Canterbury, Cards("9s 9h 9d 9c As 6h 2d")).GetProcessRule(),
            "<b><color=#ffa500ff>Four of a kind:</color></b>\nPlay it as two pair.\n"
            "<b><color=#ffa500ff>Two pair:</color></b>\nTwo medium pairs, or a low and a high one: split, unless an "
            "ace and a face card can play in the low hand.");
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
