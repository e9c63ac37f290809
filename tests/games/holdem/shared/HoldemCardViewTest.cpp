#include "Cards.h"
#include "app/cards/Look.h"
#include "cards/CardHandRanker.h"
#include "games/holdem/shared/HoldemCardView.h"
#include "table/cards/CardTable.h"

using Looking = std::vector<std::string>;

class HoldemCardViewTest : public CardTable {
 protected:
  HoldemCardViewTest() {
    table = HoldemCardView::Make(
        World::Scene(), {{{-90, -230}, {90, -230}}, {{-70, 330}, {70, 330}}, {{-320, 110}, {-160, 110}, 0, 160, 320}});
    application.Step(0.1);
  }
  void Deal() { Measure(table, table->Deal(Cards("As Kd"), Cards("9h 9c"), Cards("Ad 4c 7h 2s Js"))); }
  // Player, board, dealer: the order in which cards are taken.
  Looking Seen() {
    application.Step(1);
    std::vector<const CardView*> cards;
    table->Owner()->ForEach<CardView>([&](const CardView* card) { cards.push_back(card); });
    return Looks(cards);
  }

  HoldemCardView* table = nullptr;
};

TEST_F(HoldemCardViewTest, TheRoundTurnsItsCardsStepByStep) {
  for (int round = 0; round < 2; ++round) {
    Deal();
    EXPECT_EQ(Seen(), (Looking{"as", "kd", "back", "back", "back", "back", "back", "back", "back"}));
    Measure(table, table->OpenBoard(0, 3));
    EXPECT_EQ(Seen(), (Looking{"as", "kd", "ad", "4c", "7h", "back", "back", "back", "back"}));
    EXPECT_NEAR(Measure(table, table->OpenBoard(0, 5)), 0.4, 0.03) << "open cards take no time";
    Measure(table, table->OpenDealer());
    EXPECT_EQ(Seen(), (Looking{"as", "kd", "ad", "4c", "7h", "2s", "js", "9h", "9c"}));
    Measure(table, table->AnimMoveAllCardToPot());
  }
}

TEST_F(HoldemCardViewTest, LightsTheCardsOfAHand) {
  Deal();
  Measure(table, table->OpenBoard(0, 5));
  Measure(table, table->OpenDealer());
  Seen();
  const auto hand = [](const char* cards) { return CardHandRanker::CalculateHandRankFromListCardID(Cards(cards)); };
  table->LightHand(hand("As Kd Ad 4c 7h 2s Js"), true);
  EXPECT_EQ(Seen(),
            (Looking{"as lit", "kd dark", "ad lit", "4c dark", "7h dark", "2s dark", "js dark", "9h dark", "9c dark"}));
  table->LightHand(hand("9h 9c Ad 4c 7h 2s Js"), false);
  EXPECT_EQ(Seen()[7], "9h lit blue");
}
