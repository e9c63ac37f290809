#include "Cards.h"
#include "app/cards/Look.h"
#include "cards/CardHandRanker.h"
#include "games/holdem/kavari/CardViewController.h"
#include "table/cards/CardTable.h"

using namespace kavari;

using Looking = std::vector<std::string>;

class KavariCardsTest : public CardTable {
 protected:
  KavariCardsTest() {
    table = CardViewController::Make(
        World::Scene(), {{-70, 330}, {70, 330}, {-90, -230}, {90, -230}, {{-320, 110}, {-160, 110}, 0, 160, 320}});
    application.Step(0.1);
  }

  void Deal() {
    table->AnimateStartGame(Cards("As")[0], Cards("Kd")[0], Cards("9h")[0], Cards("9c")[0], Cards("Ad 4c 7h 2s Js"));
  }
  // Community, player, dealer: the order in which cards are taken.
  Looking Seen() {
    std::vector<const CardView*> cards;
    table->Owner()->ForEach<CardView>([&](const CardView* card) { cards.push_back(card); });
    return Looks(cards);
  }

  CardViewController* table = nullptr;
};

TEST_F(KavariCardsTest, ADealTakesItsTimeAndEveryRoundTheSameCards) {
  for (const float speed : {1.0f, 1.6f}) {
    table->SetSpeed(speed);
    Deal();
    // The player's cards turn after all have been dealt; one pause is the same at any speed.
    const double turns = (0.25 + 0.4 + 5 * 0.175 + 0.25) * speed + 0.25;
    application.Step(turns + 0.1 * speed);
    EXPECT_EQ(Seen()[5], "back");
    application.Step(1);
    EXPECT_EQ(Seen(), (Looking{"back", "back", "back", "back", "back", "as", "kd", "back", "back"}));
    EXPECT_NEAR(Measure(table, table->AnimMoveAllCardToPot()), 9 * 0.35 / 3 * speed, 0.1);
  }
}

TEST_F(KavariCardsTest, TheRoundTurnsItsCardsStepByStep) {
  Deal();
  application.Step(3);
  EXPECT_NEAR(Measure(table, table->AnimFlopRound()), 0.4, 0.03);
  table->ShowTurnCard();
  application.Step(1);
  EXPECT_EQ(Seen(), (Looking{"ad", "4c", "7h", "2s", "back", "as", "kd", "back", "back"}));
  table->ShowRiverCard();
  table->ShowDealerCard();
  application.Step(1);
  EXPECT_EQ(Seen(), (Looking{"ad", "4c", "7h", "2s", "js", "as", "kd", "9h", "9c"}));
}

TEST_F(KavariCardsTest, AFoldShowsEverything) {
  Deal();
  application.Step(3);
  EXPECT_NEAR(Measure(table, table->ShowCardOnFold()), 5 * 0.3 + 0.2, 0.05);
  application.Step(1);
  EXPECT_EQ(Seen(), (Looking{"ad", "4c", "7h", "2s", "js", "as", "kd", "9h", "9c"}));
}

TEST_F(KavariCardsTest, LightsTheCardsOfAHand) {
  Deal();
  application.Step(3);
  Measure(table, table->ShowCardOnFold());
  application.Step(1);
  const auto hand = [](const char* cards) { return CardHandRanker::CalculateHandRankFromListCardID(Cards(cards)); };
  table->ShowHighestCardPlayer(hand("As Kd Ad 4c 7h 2s Js"), true);
  application.Step(1);
  EXPECT_EQ(Seen(),
            (Looking{"ad lit", "4c dark", "7h dark", "2s dark", "js dark", "as lit", "kd dark", "9h dark", "9c dark"}));
  table->ShowHighestCardDealer(hand("9h 9c Ad 4c 7h 2s Js"));
  application.Step(1);
  EXPECT_EQ(Seen()[7], "9h lit blue");
  EXPECT_EQ(Seen()[0], "ad dark");
}
