#include "Cards.h"
#include "app/cards/Look.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "table/cards/BaseCardControllerPoker.h"
#include "table/cards/CardTable.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

using Looking = std::vector<std::string>;

class TableCards : public BaseCardControllerPoker {
 public:
  TableCards() : BaseCardControllerPoker({}, {{300, -100}, {300, -100}}) {}
  using BaseCardController::_listCard;
  using BaseCardController::_listUserCard;
  using BaseCardControllerPoker::_currentSixCard;

  Cards& Lay(const std::string& cards) {
    for (const int id : ::Cards(cards)) {
      MoveCardToPos(PrepareCard(id, &_listUserCard), {0, -100});
      _listUserCard.back()->ShowNoAnim();
    }
    return _listUserCard;
  }
};

class CardControllerTest : public CardTable {
 protected:
  CardControllerTest() {
    table = World::Scene()->AddChild("cards")->Add<TableCards>();
    application.Step(0.1);
  }

  TableCards* table = nullptr;
};

TEST_F(CardControllerTest, TheFirstFreeCardIsDealtNext) {
  const auto cards = table->Lay("As Ks Qs");
  cards[1]->Owner()->SetActive(false);
  EXPECT_EQ(table->GetCard(), cards[1]);
  EXPECT_EQ(table->_listCard.size(), 3u);
  table->GetCard();
  EXPECT_EQ(table->_listCard.size(), 4u);
}

TEST_F(CardControllerTest, ADealtCardLiesAboveThoseDealtBefore) {
  const auto cards = table->Lay("As Ks Qs");
  cards[0]->Owner()->SetActive(false);
  const CardView* next = table->GetCard();
  EXPECT_GT(next->Owner()->SiblingIndex(), cards[2]->Owner()->SiblingIndex());
}

TEST_F(CardControllerTest, GatheringLeavesHiddenCardsOut) {
  for (const float speed : {1.0f, 0.7f}) {
    table->SetSpeed(speed);
    table->_listUserCard.clear();
    const auto cards = table->Lay("As Ks Qs");
    cards[0]->Owner()->SetActive(false);
    EXPECT_NEAR(Measure(table, table->AnimMoveAllCardToPot()), (2 * 0.175 + 0.25) * speed, 0.03);
    for (const CardView* card : cards) EXPECT_TRUE(card->IsFree());
    const float step = cards[2]->Owner()->Position().y - cards[1]->Owner()->Position().y;
    EXPECT_NEAR(step, 0.2f * kCardUnit, 0.01f);
    application.Step(1);
    for (const CardView* card : cards) EXPECT_FALSE(card->Owner()->Active());
  }
}

TEST_F(CardControllerTest, GatheredCardsMayStayOnThePile) {
  EXPECT_NEAR(Measure(table, table->MoveListCardToPot({}, true)), 0, 0.001);
  const auto cards = table->Lay("As Ks");
  Measure(table, table->MoveListCardToPot(cards, false));
  application.Step(1);
  EXPECT_EQ(Looks(cards), (Looking{"back", "back"}));
  EXPECT_TRUE(cards[0]->Owner()->Active());
}

// The cards that light up, when several hands of five are worth the same.
TEST_F(CardControllerTest, LightsTheCardsThatMakeTheHand) {
  const struct {
    const char* cards;
    Looking looks;
  } kCases[] = {{"4s 9h Kd 4c 7s 2h Jc", {"4s lit", "9h dark", "kd dark", "4c lit", "7s dark", "2h dark", "jc dark"}},
                // The ace of the player's own, not the one on the table.
                {"Ah 2d As Ks Qh Jc 10s", {"ah lit", "2d dark", "as dark", "ks lit", "qh lit", "jc lit", "ts lit"}},
                // Three pairs: the lowest one doesn't count.
                {"3s 3h 8d 8c Qs Qh Ac", {"3s dark", "3h dark", "8d lit", "8c lit", "qs lit", "qh lit", "ac dark"}},
                {"9s 2h 5d Kc 7s 4h Jc", {"9s dark", "2h dark", "5d dark", "kc lit", "7s dark", "4h dark", "jc dark"}}};
  for (const auto& one : kCases) {
    table->_listUserCard.clear();
    const auto cards = table->Lay(one.cards);
    const CardHand hand = CardHandRanker::CalculateHandRankFromListCardID(Cards(one.cards));
    // Seven steps to darken the cards and seven to light them.
    EXPECT_NEAR(Measure(table, table->AnimShowHighestCardStandardPoker(hand, true, cards, GameType::KAVARI)), 1.4,
                0.05);
    application.Step(1);
    EXPECT_EQ(Looks(cards), one.looks);
  }
}

TEST_F(CardControllerTest, TheBestHandIsKeptWithItsOwnCards) {
  const char* const kSeven = "2c 3d Qs Qh Qd Jc Jd";
  const CardHand hand = CardHandRanker::CalculateHandRankFromListCardID(Cards(kSeven));
  Measure(table, table->AnimShowHighestCardStandardPoker(hand, true, table->Lay(kSeven), GameType::KAVARI));
  const std::string game = Utility::GetGameNameFromGameType(GameType::KAVARI);
  std::vector<int> kept;
  for (int i = 0; i < 5; ++i)
    kept.push_back(MyPlayerDataSaver::GetInt(game + PlayerPrefKey::PokerHighestHandCard + std::to_string(i), -1));
  EXPECT_TRUE(hand.IsSameHand(kept));
}

TEST_F(CardControllerTest, AnOpponentsHandHasAnotherFrame) {
  const auto cards = table->Lay("As Ks");
  Measure(table, table->AnimShowHighestCardFromListID(Cards("As 5h"), false, cards, true, 0.15f));
  application.Step(1);
  EXPECT_EQ(Looks(cards), (Looking{"as lit blue", "ks dark"}));
  table->ResetHightLight();
  application.Step(1);
  EXPECT_EQ(Looks(cards), (Looking{"as", "ks"}));
}

TEST_F(CardControllerTest, LightsThreeCardHands) {
  const auto cards = table->Lay("As Ks 7d 7h 2c");
  const BaseCardController::Cards three(cards.begin() + 1, cards.begin() + 4);
  const CardHand hand = ThreeCardPokerHandRanker::CalculateHandRank(CardHand(Cards("Ks 7d 7h")), false);
  Measure(table, table->AnimShowHighestThreeCard(hand, true, cards, three));
  application.Step(1);
  EXPECT_EQ(Looks(cards), (Looking{"as dark", "ks dark", "7d lit", "7h lit", "2c dark"}));
}

TEST_F(CardControllerTest, ASixthCardJoinsThePlayersCards) {
  auto& cards = table->Lay("As Ks Qs Js 9s");
  application.Step(1);
  EXPECT_NEAR(Measure(table, table->AnimSixCard({}, &cards, Cards("10s")[0], 0.3f)), 0.3 + 0.42, 0.05);
  application.Step(1);
  EXPECT_EQ(cards.size(), 6u);
  EXPECT_EQ(cards.back(), table->_currentSixCard);
  EXPECT_EQ(Look(cards.back()), "ts");
  EXPECT_NEAR(cards[0]->Owner()->Position().x, -6 * kCardUnit, 0.1f);

  const CardHand hand = CardHandRanker::CalculateHandRankFromListCardID(CardUtils::GetListCardIdFromCard(cards));
  Measure(table, table->ShowHighestCardSixCard(hand, true, &cards));
  EXPECT_EQ(cards.size(), 6u);
  Measure(table, table->MoveSixCardToPot());
  EXPECT_TRUE(cards.back()->IsFree());
}
