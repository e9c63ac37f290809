// Ban Luck without a table: what hands are worth, and who pays whom.
#include <gtest/gtest.h>

#include <numeric>

#include "Cards.h"
#include "cards/BlackjackHandRanker.h"
#include "games/blackjack/ban_luck/BanLuckRound.h"

using namespace ban_luck;
using enum BLHandRank;

TEST(BanLuckHandRanker, ValuesHands) {
  struct Case {
    const char* cards;
    int point;
    BLHandRank rank;
  };
  static constexpr Case kCases[] = {
      {"As", 11, none},
      {"As Kd", 21, BanLuck},
      {"10s As", 21, BanLuck},
      {"As Ad", 21, BanBan},
      {"As 4d", 15, FreeHand},
      {"As 5d", 16, License},
      {"As 2d", 13, none},
      {"10s 5d", 15, FreeHand},
      {"7s 9d", 16, License},
      {"As 5d 6c", 21, License},  // the ace is 10
      {"As 6d 7c", 14, none},
      {"As 2d 3c", 16, License},
      {"As Ad 10c", 21, License},
      {"As Ad 9c", 21, License},
      {"As Ad 2c", 14, none},
      {"As Ad Ac", 13, none},
      {"Ks Qd 2c", 22, Bust},
      {"As 5d 5c 5s", 16, License},  // with four cards each ace is 1
      {"2s 2d 2c 3s 3d", 12, FiveDragon},
      {"As 5d 5c 5s 5h", 21, FiveDragon},
      {"2s 5d 5c 5s 5h", 22, Bust},
  };
  for (const Case& hand : kCases) {
    const BanLuckHandInfo info = BanLuckHandRanker::GetHandInfo(Cards(hand.cards));
    EXPECT_EQ(info.point, hand.point) << hand.cards;
    EXPECT_EQ(info.HandRank, hand.rank) << hand.cards;
  }
}

TEST(BanLuckHandRanker, ComparesHands) {
  // Each beats the next; those in one line are equal.
  static const std::vector<std::vector<const char*>> kOrder = {{"As Ad", "Ac Ah"},
                                                               {"As Kd", "Ac 10h"},
                                                               {"2s 2d 2c 3s 3d", "As 5d 5c 5s 5h"},
                                                               {"Ks Qd Ac", "As Ad 9c"},
                                                               {"Ks 6d"},
                                                               {"10s 5d", "As 4d"},
                                                               {"10s 4d"},
                                                               {"As Ad Ac", "10s 3d"},
                                                               {"Ks Qd 2c", "Ks Qd Jc"}};
  for (size_t i = 0; i < kOrder.size(); ++i)
    for (const char* first : kOrder[i])
      for (size_t j = 0; j < kOrder.size(); ++j)
        for (const char* second : kOrder[j])
          EXPECT_EQ(BanLuckHandRanker::CompareHand(BanLuckHandRanker::GetHandInfo(Cards(first)),
                                                   BanLuckHandRanker::GetHandInfo(Cards(second))),
                    i == j  ? BanLuckHandCompareResult::DRAW
                    : i < j ? BanLuckHandCompareResult::WIN
                            : BanLuckHandCompareResult::LOSE)
              << first << " against " << second;
}

namespace {

// A round with known cards: those of the six seats, then the bank's two, then what it draws.
class BanLuckRoundTest : public testing::Test {
 protected:
  BanLuckRound::Results Deal(const std::string& cards) {
    left = Cards(cards);
    std::reverse(left.begin(), left.end());
    return round.Deal(100, draw, random);
  }
  // How many bets each settled seat won.
  std::string Bets(const BanLuckRound::Results& results) {
    std::string text;
    for (const BanLuckComResult& result : results) {
      const Decimal bets = result.moneyChanged / round.Seats()[static_cast<size_t>(result.comID)].betMoney;
      text += std::to_string(result.comID) + ":" + std::to_string(bets.ToInt()) + " ";
    }
    return text;
  }

  std::vector<int> left;
  BanLuckRound::Draw draw = [this] {
    const int card = left.back();
    left.pop_back();
    return card;
  };
  Random random{7};
  BanLuckRound round;
};

// 17, 18, bust, five cards with 20, five with 21, 20
constexpr const char* kSeats = "10s 7s 10d 8s 10c 2c Kh 9s 2s 3s As 5s 9d 2d 3d Ad 6d Js Jd ";

TEST_F(BanLuckRoundTest, StartSettlesSpecialSeats) {
  // Ban Luck, Ban Ban, 15 with an ace would draw on; the others play later.
  EXPECT_EQ(Bets(Deal("As Ks Ad Ac 10s 7s 10d 7d 10c 7c 10h 7h 9s 8s")), "0:2 1:3 ");
  EXPECT_TRUE(round.IsOpen());
  EXPECT_FALSE(round.Reveal(0));
  EXPECT_EQ(Bets({*round.Reveal(2)}), "2:0 ");  // 17 against 17
  EXPECT_FALSE(round.Reveal(2));
  EXPECT_FALSE(round.Reveal(6));
}

TEST_F(BanLuckRoundTest, BankWithTwoAces) {
  EXPECT_EQ(Bets(Deal("As Ks Ad Ac 10s 7s 10d 7d 10c 7c 10h 7h Ah As")), "0:-3 1:0 2:-3 3:-3 4:-3 5:-3 ");
  EXPECT_FALSE(round.IsOpen());
}

TEST_F(BanLuckRoundTest, BankWithBanLuck) {
  EXPECT_EQ(Bets(Deal("As Ks Ad Ac 10s 7s 10d 7d 10c 7c 10h 7h Ah Ks")), "0:0 1:2 2:-2 3:-2 4:-2 5:-2 ");
}

TEST_F(BanLuckRoundTest, RevealAll) {
  EXPECT_EQ(Bets(Deal(std::string(kSeats) + "Qs 9c")), "");
  EXPECT_EQ(Bets(round.RevealAll()), "0:-1 1:-1 2:-1 3:2 4:3 5:1 ");
  EXPECT_FALSE(round.IsOpen());
}

TEST_F(BanLuckRoundTest, BankDrawsToItsEnd) {
  // Over 21: only a bust seat draws.
  Deal(std::string(kSeats) + "Qs 6c Kc");
  EXPECT_EQ(Bets(round.Hit(draw)), "0:1 1:1 2:0 3:2 4:3 5:1 ");
  // Five cards with 21 win three bets, and draw against five cards.
  Deal(std::string(kSeats) + "4s 4c 4h 4d 5s");
  EXPECT_EQ(Bets(round.Hit(draw)), "");
  EXPECT_EQ(Bets(round.Hit(draw)), "");
  EXPECT_EQ(Bets(round.Hit(draw)), "0:-3 1:-3 2:-3 3:0 4:0 5:-3 ");
}

// Over many rounds: when seats stop, and how much they bet.
TEST_F(BanLuckRoundTest, SeatsPlayByTheirRule) {
  int stops = 0, goesOn = 0;  // with 15 points and no ace
  for (int i = 0; i < 3000; ++i) {
    std::vector<int> shoe(52);
    std::iota(shoe.begin(), shoe.end(), 0);
    for (size_t card = 51; card > 0; --card)
      std::swap(shoe[card], shoe[static_cast<size_t>(random.Range(0, static_cast<int>(card) + 1))]);
    left = shoe;
    round.Deal(100, draw, random);
    for (const BLComHandInfo& seat : round.Seats()) {
      ASSERT_TRUE(seat.betMoney >= 100 && seat.betMoney <= 200 && seat.betMoney == seat.betMoney.Truncate());
      const auto isPlain15 = [](const BanLuckHandInfo& hand) {
        return hand.HandRank == BLHandRank::FreeHand && !BlackjackHandRanker::IsHaveAce(hand.Cards);
      };
      const BanLuckHandInfo& end = seat.handInfo;
      ASSERT_TRUE(end.point >= 16 || end.HandRank == FiveDragon || isPlain15(end));
      stops += isPlain15(end);
      for (std::vector<int> cards = end.Cards; cards.size() > 1;) {
        cards.pop_back();
        const BanLuckHandInfo before = BanLuckHandRanker::GetHandInfo(cards);
        ASSERT_LT(before.point, 16);
        goesOn += isPlain15(before);
      }
    }
  }
  EXPECT_NEAR(static_cast<double>(stops) / (stops + goesOn), 0.5, 0.05);
}

}  // namespace
