#include <gtest/gtest.h>

#include "app/cards/CardCreation.h"
#include "app/cards/Look.h"
#include "app/player/UserController.h"
#include "engine/base/MemoryStore.h"
#include "engine/view/Application.h"

class CardViewTest : public testing::Test {
 protected:
  CardViewTest() {
    PreferenceStore::Use(&store);
    UserController::GetInstance().Init();
    World::Reset();
  }
  ~CardViewTest() override { World::Reset(); }

  MemoryStore store;
  Application application{{.headless = true, .seed = 1}};
};

TEST_F(CardViewTest, ANewIdLeavesTheFormerCardToItsHand) {
  CardView* view = CardView::Make(World::Scene());
  view->SetID(0);
  view->ShowNoAnim();
  const CardPtr inHand = view->Value();
  view->SetID(51);
  EXPECT_EQ(inHand->ID(), 0);
  EXPECT_EQ(view->RankNumber(), 13);
  EXPECT_EQ(Look(view), "back");
}

TEST_F(CardViewTest, ShowsTheRightPictureForEveryCard) {
  CardView* view = CardView::Make(World::Scene());
  const std::pair<int, const char*> kPictures[] = {
      {0, "as"}, {7, "2h"}, {38, "td"}, {41, "jc"}, {51, "kh"}, {52, "joker"}, {Card::NULL_CARD_ID, "back"}};
  for (const auto& [id, picture] : kPictures) {
    view->SetID(id);
    view->ShowNoAnim();
    EXPECT_EQ(Look(view), picture);
  }
}

TEST_F(CardViewTest, TheBackIsThePlayersChoice) {
  CardView* view = CardView::Make(World::Scene());
  for (const auto& [chosen, picture] : {std::pair("back3", "back3"), {"-1", "back"}, {"gone since", "back"}}) {
    UserController::GetInstance().CustomCardBackName(chosen);
    view->SetID(5);
    EXPECT_EQ(Look(view), picture);
  }
}

TEST_F(CardViewTest, TheFaceShowsWhenTheFlipIsHalfDone) {
  for (const float speed : {1.0f, 1.6f}) {
    CardView* view = CardView::Make(World::Scene());
    view->SetSpeed(speed);
    view->SetID(0);
    view->AnimFlipCard();
    application.Step(0.2 * speed);
    EXPECT_TRUE(view->IsCardBack());
    application.Step(0.1 * speed);
    EXPECT_EQ(Look(view), "as");
  }
}

TEST_F(CardViewTest, AFlipGoesOnWhileTheCardIsHidden) {
  CardView* view = CardView::Make(World::Scene());
  view->SetID(0);
  view->AnimFlipCard();
  application.Step(0.1);
  view->Owner()->SetActive(false);
  application.Step(1);
  view->Owner()->SetActive(true);
  EXPECT_EQ(Look(view), "as");
  EXPECT_EQ(view->Owner()->Find("body")->Rotation(), Vec3());
}

TEST_F(CardViewTest, ACardThatIsUsedAgainForgetsItsFormerLife) {
  std::vector<CardView*> pool;
  CardView* view = Utility::CreateCard(&pool, World::Scene(), 1, true, 1);
  view->SetID(0);
  view->AnimFlipCard();
  view->DoHightLightEffect(true);
  bool didLand = false;
  view->MoveToPos({500, 0}, 0.5f, [&] { didLand = true; });
  application.Step(0.1);
  view->Dismiss();
  EXPECT_TRUE(view->IsFree());

  EXPECT_EQ(Utility::CreateCard(&pool, World::Scene(), 1, true, 1), view);
  view->SetID(4);
  view->PutAt({-100, 0});
  application.Step(2);
  EXPECT_FALSE(didLand);
  EXPECT_TRUE(view->Owner()->Active());
  EXPECT_EQ(view->Owner()->Alpha(), 1);
  EXPECT_EQ(view->Owner()->Position(), Vec3(-100, 0));
  EXPECT_EQ(Look(view), "back");
}

TEST_F(CardViewTest, OnlyAFreeCardOfTheListIsTaken) {
  std::vector<CardView*> list;
  const auto create = [&](bool willCheckList) {
    return Utility::CreateCard(&list, World::Scene(), 1, willCheckList, 1);
  };
  CardView* first = create(true);
  CardView* second = create(true);
  EXPECT_NE(first, second);
  first->Owner()->SetActive(false);
  EXPECT_NE(create(false), first);
  EXPECT_EQ(list.size(), 3u);
  EXPECT_EQ(create(true), first);
  EXPECT_EQ(list.size(), 3u);
}

TEST_F(CardViewTest, AnotherLifeForgetsAFlipThatWaits) {
  std::vector<CardView*> pool;
  CardView* view = Utility::CreateCard(&pool, World::Scene(), 1, true, 1);
  view->SetID(0);
  view->AnimFlipCard(0.5f);
  view->Dismiss();
  ASSERT_EQ(Utility::CreateCard(&pool, World::Scene(), 1, true, 1), view);
  view->SetID(51);
  application.Step(2);
  EXPECT_EQ(Look(view), "back") << "it would show the dealer's hole card";
}

TEST_F(CardViewTest, ACardThatWaitsForItsDealIsNotFree) {
  CardView* view = CardView::Make(World::Scene());
  view->WaitForDeal();
  EXPECT_FALSE(view->Owner()->Active());
  EXPECT_FALSE(view->IsFree());
  view->MoveToPos({100, 0}, 0.1f);
  EXPECT_TRUE(view->Owner()->Active());
  view->Dismiss();
  EXPECT_TRUE(view->IsFree());
}

TEST_F(CardViewTest, ACardOnAPanelTurnsInItsOwnTime) {
  for (const float speed : {1.0f, 0.7f}) {
    CardView* card = CardView::Make(World::Scene(), {}, CardView::kOnPanel);
    card->SetSpeed(speed);
    card->SetID(0);
    card->AnimFlipCard();
    application.Step(0.455 * speed / 2 - 0.03);
    EXPECT_TRUE(card->IsCardBack());
    application.Step(0.06);
    EXPECT_FALSE(card->IsCardBack());
  }
}

TEST_F(CardViewTest, AFoldedCardLiesFaceDownAndStraight) {
  CardView* card = CardView::Make(World::Scene());
  card->SetID(0);
  card->ShowNoAnim();
  int calls = 0;
  card->FoldCard([&] { ++calls; });
  application.Step(0.4);
  EXPECT_EQ(calls, 0);
  application.Step(0.2);
  EXPECT_EQ(calls, 1);
  EXPECT_EQ(Look(card), "back");
  EXPECT_EQ(card->Owner()->Find("body")->Rotation(), Vec3());
}

TEST_F(CardViewTest, ADealerWhoPeeksShowsTheCardOnlyWhenItCounts) {
  for (const bool willTurn : {false, true}) {
    CardView* card = CardView::Make(World::Scene());
    card->SetID(0);
    card->Run(card->Peek(willTurn));
    application.Step(0.6);
    EXPECT_EQ(Look(card), "back");
    application.Step(1.5);
    EXPECT_EQ(Look(card), willTurn ? "as" : "back");
    const Object* body = card->Owner()->Find("body");
    EXPECT_EQ(body->Rotation(), Vec3());
    EXPECT_EQ(body->Scale(), Vec3(1, 1, 1));
    EXPECT_NEAR(body->Position().y, 0, 0.01f);
  }
}

TEST_F(CardViewTest, ADarkCardMayKeepItsFrameButNoMark) {
  CardView* card = CardView::Make(World::Scene(), {}, CardView::kOnPanel);
  card->SetID(0);
  card->ShowNoAnim();
  card->DoHightLightEffect(false);
  card->ShowHigh();
  EXPECT_TRUE(card->Owner()->Find("cards/high")->Active());
  card->DoBlackoutEffect(true, true);
  EXPECT_FALSE(card->Owner()->Find("cards/high")->Active());
  application.Step(0.4);
  EXPECT_EQ(Look(card), "as lit blue dark");
  card->DoBlackoutEffect(false);
  EXPECT_EQ(Look(card), "as dark");
}
