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
  EXPECT_EQ(StatController::Record<BaseStatReporterPoker>(GameType::KAVARI).GetRoyalFlushCount(), 0);
  EXPECT_EQ(Text(), "Straight flush");
  for (int shown = 0; shown < 3; ++shown) label->ShowPokerHandRank(Worth(900), GameType::KAVARI, true, false);
  EXPECT_EQ(StatController::Record<BaseStatReporterPoker>(GameType::KAVARI).GetRoyalFlushCount(), 1);
  label->BeginRound();
  label->ShowPokerHandRank(Worth(900), GameType::THREE_CARD_POKER, true, true);
  EXPECT_EQ(StatController::Record<BaseStatReporterPoker>(GameType::THREE_CARD_POKER).GetRoyalFlushCount(), 1);
  EXPECT_EQ(Text(), "Mini royal");
}

TEST_F(HandRankItemTest, NamesFlushes) {
  using enum MisStudFlushRushWinType;
  const struct {
    MisStudFlushRushWinType type;
    int count;
    const char* text;
  } kCases[] = {{StraightFlush7, 0, "7-card straight flush"},
                {StraightFlush3, 0, "3-card straight flush"},
                {Flush7, 0, "7-card flush"},
                {Flush4, 0, "4-card flush"},
                {Lose, 1, "1-card flush"},
                {Lose, 0, "0-card flush"}};
  for (const auto& one : kCases) {
    label->ShowFlushRushRank(one.type, one.count);
    EXPECT_EQ(Text(), one.text);
  }
}

TEST_F(HandRankItemTest, NamesHandsOfFourCards) {
  for (const auto& [rank, text] : {std::pair(714, "Four of a kind"),
                                   {600, "Straight flush"},
                                   {502, "Three of a kind"},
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
  EXPECT_EQ(text->Text(), "Pair of Aces");
  EXPECT_GT(item->Owner()->Size().x, text->TextSize().x);
  item->Dismiss(true);
  application.Step(1);
  EXPECT_FALSE(item->Owner()->Active());
}
