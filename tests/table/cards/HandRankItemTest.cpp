#include <gtest/gtest.h>

#include "Cards.h"
#include "engine/base/MemoryStore.h"
#include "engine/view/Player.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/cards/HandRankTextItem.h"

class HandRankItemTest : public testing::Test {
 protected:
  HandRankItemTest() {
    PreferenceStore::Use(&store);
    StatController::Init();
    World::Reset();
    label = HandRankItem::Make(World::Scene(), {0, 0}, {0, 100});
  }
  ~HandRankItemTest() override { World::Reset(); }

  static CardHand Worth(int rank) {
    CardHand hand;
    hand.HandRank = rank;
    return hand;
  }
  // As soon as it can be read.
  std::string Text() {
    application.Step(0.05);
    return player.TextOf("hand label");
  }

  MemoryStore store;
  Application application{{.headless = true, .seed = 1}};
  Player player{application};
  HandRankItem* label = nullptr;
};

TEST_F(HandRankItemTest, SlidesInWithTheTablesSpeed) {
  for (const float speed : {1.0f, 1.6f}) {
    label->SetSpeed(speed);
    label->ShowCustom("Straight");
    application.Step(0.7 * speed);
    EXPECT_NE(label->Owner()->Position(), Vec3(0, 100));
    application.Step(0.1 * speed);
    EXPECT_EQ(label->Owner()->Position(), Vec3(0, 100));
  }
  EXPECT_EQ(Text(), "Straight");
}

TEST_F(HandRankItemTest, AnOldLifeTimeDoesntEndANewText) {
  label->ShowCustom("Push", 2);
  application.Step(1);
  label->ShowCustom("Win");
  application.Step(2);
  EXPECT_EQ(Text(), "Win");
  label->ShowCustom("Lose", 2);
  application.Step(1.9);
  EXPECT_EQ(Text(), "Lose");
  application.Step(0.2);
  EXPECT_FALSE(label->Owner()->Active());
}

TEST_F(HandRankItemTest, CountsThePlayersRoyalFlushes) {
  label->ShowPokerHandRank(Worth(900), GameType::KAVARI, false, false);
  label->ShowPokerHandRank(Worth(813), GameType::KAVARI, true, false);
  EXPECT_EQ(StatController::PokerKVR().GetRoyalFlushCount(), 0);
  EXPECT_EQ(Text(), "Straight Flush");
  for (int shown = 0; shown < 3; ++shown) label->ShowPokerHandRank(Worth(900), GameType::KAVARI, true, false);
  EXPECT_EQ(StatController::PokerKVR().GetRoyalFlushCount(), 1);
  label->BeginRound();
  label->ShowPokerHandRank(Worth(900), GameType::THREE_CARD_POKER, true, true);
  EXPECT_EQ(StatController::ThreeCardPoker().GetRoyalFlushCount(), 1);
  EXPECT_EQ(Text(), "Mini Royal");
  label->ShowPokerHandRank(Worth(900), GameType::TEXAS_HOLDEM, true, false);
  EXPECT_EQ(StatController::TexasHoldem().GetRoyalFlushCount(), 0);
}

TEST_F(HandRankItemTest, CountsBlackjacksAndBustsOfThePlayer) {
  const struct {
    GameType game;
    int point;
    bool isBlackjack, isUser, showsPoint;
    const char* text;
    int blackjacks, busts;
  } kCases[] = {{GameType::BLACKJACK, 21, true, true, false, "Blackjack", 1, 0},
                {GameType::BLACKJACK, 21, true, false, false, "Blackjack", 0, 0},
                {GameType::BLACKJACK, 21, false, true, false, "21", 0, 0},
                {GameType::SPANISH21, 23, false, true, true, "23", 0, 1},
                {GameType::CARIBBEAN_BLACKJACK, 22, false, true, false, "Bust", 0, 1},
                {GameType::THREE_CARD_BLACKJACK, 23, false, true, false, "Bust", 0, 0},
                {GameType::THREE_CARD_BLACKJACK, 21, true, true, false, "Blackjack", 1, 0},
                {GameType::LUCKY_LADY_BLACKJACK, 21, true, true, false, "Blackjack", 0, 0}};
  for (const auto& one : kCases) {
    auto& record = dynamic_cast<BlackjackStats&>(Utility::GetStatReporterFromGameType(one.game));
    const int blackjacks = record.GetBlackjackCount(), busts = record.GetBusted();
    BlackjackHandRank hand;
    hand.point = one.point;
    hand.isBlackjack = one.isBlackjack;
    label->ShowBlackjackRank(hand, one.isUser, one.game, one.showsPoint);
    EXPECT_EQ(Text(), one.text);
    EXPECT_EQ(record.GetBlackjackCount() - blackjacks, one.blackjacks) << one.text;
    EXPECT_EQ(record.GetBusted() - busts, one.busts) << one.text;
  }
}

TEST_F(HandRankItemTest, CountsTheKindsOfAcePlus) {
  auto& record = StatController::ThreeCardBlackjack();
  label->ShowThreeCardBlackjackAcePlusWinType(ThreeCardBlackjackAcePlusWinType::ATx);
  EXPECT_EQ(Text(), "ATx");
  EXPECT_EQ(record._atx, 1);
  label->ShowThreeCardBlackjackAcePlusWinType(ThreeCardBlackjackAcePlusWinType::No_Ace);
  EXPECT_EQ(Text(), "No Ace");
  EXPECT_EQ(record._noAce, 1);
  EXPECT_EQ(record._axx, 0);
}

TEST_F(HandRankItemTest, NamesFlushes) {
  using enum MisStudFlushRushWinType;
  const struct {
    MisStudFlushRushWinType type;
    int count;
    const char* text;
  } kCases[] = {{StraightFlush7, 0, "7 cards straight flush"},
                {StraightFlush3, 0, "3 cards straight flush"},
                {Flush7, 0, "7 cards flush"},
                {Flush4, 0, "4 cards flush"},
                {Lose, 1, "1 card flush"},
                {Lose, 0, "0 cards flush"}};
  for (const auto& one : kCases) {
    label->ShowFlushRushRank(one.type, one.count);
    EXPECT_EQ(Text(), one.text);
  }
}

TEST_F(HandRankItemTest, NamesHandsOfFourCards) {
  for (const auto& [rank, text] : {std::pair(714, "Four of Kind"),
                                   {600, "Straight Flush"},
                                   {502, "Three of Kind"},
                                   {399, "Straight"},
                                   {14, "High card"}}) {
    label->ShowCrazyFourPokerRank(Worth(rank));
    EXPECT_EQ(Text(), text);
  }
}

TEST_F(HandRankItemTest, ABlackoutEndsWithTheNextShow) {
  HandRankTextItem* item = HandRankTextItem::Make(World::Scene(), {});
  item->ShowRedHandRank(Worth(114));
  application.Step(1);
  const Label* text = item->Owner()->Child(0)->Get<Label>();
  const Color normal = text->GetColor();
  item->DoBlackOut();
  application.Step(1);
  EXPECT_LT(text->GetColor().r, normal.r);
  item->Show(true, true);
  application.Step(1);
  EXPECT_EQ(text->GetColor(), normal);
  EXPECT_EQ(text->Text(), "Pair of Ace");
  EXPECT_GT(item->Owner()->Size().x, text->TextSize().x);
  item->Dismiss(true);
  application.Step(1);
  EXPECT_FALSE(item->Owner()->Active());
}
