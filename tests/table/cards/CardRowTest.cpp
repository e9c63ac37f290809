#include "Cards.h"
#include "app/cards/Look.h"
#include "engine/view/Player.h"
#include "table/cards/BaseCardController.h"
#include "table/cards/CardExchange.h"
#include "table/cards/CardTable.h"

namespace {

using Looking = std::vector<std::string>;

class TwoRows : public BaseCardController {
 public:
  TwoRows() : BaseCardController({}) {}
  CardRow row{this, {0, -100}, 100}, left{this, {-300, -100}, 60},
      right{this, {300, -100}, 60, CardRow::Grows::ToRight};
};

std::vector<int> Xs(const CardRow& row) {
  std::vector<int> xs;
  for (const CardView* card : row.cards) xs.push_back(static_cast<int>(std::lround(card->Owner()->Position().x)));
  return xs;
}

class CardRowTest : public CardTable {
 protected:
  CardRowTest() {
    table = World::Scene()->AddChild("cards")->Add<TwoRows>();
    application.Step(0.1);
  }
  // Runs a task to its end, and whatever it started.
  void Finish(Task task) {
    Measure(table, std::move(task));
    application.Step(1);
  }

  TwoRows* table = nullptr;
};

}  // namespace

TEST_F(CardRowTest, ARowStaysInItsMiddleWhileItGrows) {
  Finish(table->row.Deal(Cards("As Ks")));
  EXPECT_EQ(Xs(table->row), (std::vector{-50, 50}));
  EXPECT_EQ(Looks(table->row.cards), (Looking{"back", "back"}));
  Finish(table->row.Flip());
  Finish(table->row.Add(Cards("2h")[0]));
  EXPECT_EQ(Xs(table->row), (std::vector{-100, 0, 100}));
  EXPECT_EQ(Looks(table->row.cards), (Looking{"as", "ks", "2h"}));
}

TEST_F(CardRowTest, ASplitHandBecomesTwoThatGrow) {
  Finish(table->row.Deal(Cards("8s 8h")));
  Finish(table->row.Split(&table->left, &table->right));
  EXPECT_EQ(table->row.Size(), 0u);
  Finish(table->left.Add(0));
  Finish(table->right.Add(4));
  EXPECT_EQ(Xs(table->left), (std::vector{-330, -270}));
  EXPECT_EQ(Xs(table->right), (std::vector{300, 360}));
  EXPECT_EQ(table->left.Ids(), Cards("8s As"));
}

TEST_F(CardRowTest, ACardOfTheNextRoundIsInNoFormerHand) {
  Finish(table->row.Deal(Cards("As Ks")));
  Finish(table->AnimMoveAllCardToPot());
  EXPECT_EQ(table->row.Size(), 0u);
  Finish(table->left.Deal(Cards("Qs Js")));
  EXPECT_EQ(table->row.Size(), 0u);
  EXPECT_EQ(table->left.Ids(), Cards("Qs Js"));
}

class CardExchangeTest : public CardRowTest {
 protected:
  CardExchangeTest() {
    Finish(table->row.Deal(Cards("As Ks Qs")));
    exchange = table->Owner()->Add<CardExchange>();
    std::vector<Place> places;
    for (const size_t i : {0, 1, 2}) places.push_back(table->row.PlaceOf(i, 3));
    exchange->Begin(table->row.cards, places);
    exchange->exchanged = [this] { ++exchanges; };
  }
  std::vector<int> Order() const {
    std::vector<int> ids;
    for (const CardView* card : exchange->Order()) ids.push_back(card->ID());
    return ids;
  }

  CardExchange* exchange = nullptr;
  Player player{application};
  int exchanges = 0;
};

TEST_F(CardExchangeTest, ADraggedCardChangesPlaces) {
  player.Drag({-100, -100}, {90, -80});
  player.Wait(1);
  EXPECT_EQ(Order(), Cards("Qs Ks As"));
  EXPECT_EQ(exchanges, 1);
  EXPECT_EQ(Xs(table->row), (std::vector{100, 0, -100}));
}

TEST_F(CardExchangeTest, ADragIntoNowhereGoesBack) {
  player.Drag({-100, -100}, {-100, 400});
  player.Wait(1);
  EXPECT_EQ(Order(), Cards("As Ks Qs"));
  EXPECT_EQ(exchanges, 0);
  EXPECT_EQ(table->row.cards[0]->Owner()->Position(), Vec3(-100, -100));
}

TEST_F(CardExchangeTest, AThumbThatTremblesStillTaps) {
  player.Drag({-100, -100}, {-92, -94});
  EXPECT_EQ(Look(table->row.cards[0]), "back lit");
  player.Drag({100, -100}, {90, -104});
  player.Wait(1);
  EXPECT_EQ(Order(), Cards("Qs Ks As"));
  EXPECT_EQ(Xs(table->row), (std::vector{100, 0, -100}));
}

TEST_F(CardExchangeTest, ACardCaughtInFlightStaysInTheHand) {
  player.Drag({-100, -100}, {95, -100}, 0.05f);
  player.Hold({95, -100}, {95, 100}, 0.05f);
  player.Wait(0.5);
  EXPECT_EQ(table->row.cards[0]->Owner()->Position().y, 100);
  Touch::Up({95, 100});
  player.Wait(1);
  EXPECT_EQ(Xs(table->row), (std::vector{100, 0, -100}));
}

TEST_F(CardExchangeTest, WhatWasLitIsAsDarkAsTheOthers) {
  exchange->SetDark(true);
  player.Tap("Ks");
  exchange->SetDark(false);
  player.Tap("Ks");
  player.Wait(1);
  EXPECT_FALSE(table->row.cards[1]->IsDark());
}

TEST_F(CardExchangeTest, TwoTapsDoItToo) {
  player.Tap("Ks");
  EXPECT_EQ(Look(table->row.cards[1]), "back lit");
  player.Tap("Ks");  // lies down again
  EXPECT_EQ(Look(table->row.cards[1]), "back");
  player.Tap("Ks");
  player.Tap("Qs");
  player.Wait(1);
  EXPECT_EQ(Order(), Cards("As Qs Ks"));
  exchange->End();
  EXPECT_FALSE(player.CanTap("Ks"));
}
