#include "Cards.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "table/chips/ChipTable.h"

using namespace kavari;

using enum PokerKVRBonusBetWinType;

using KavariPanelsTest = ChipTable;

TEST_F(KavariPanelsTest, TellsWhyTheBonusBetWon) {
  const struct {
    PokerKVRBonusBetWinType type;
    const char *cards, *text;
  } cases[] = {
      {PlayerAA_DealerAA, "As Ac", "Player has AA \n& Dealer has AA"},
      {AqAjSuited, "As Qs", "AQ suited"},
      {AqAjSuited, "Js As", "AJ suited"},
      {AqAjUnsuited, "Qh As", "AQ unsuited"},
      {KKQQJJ, "Qh Qs", "Pair of Q"},
      {Pair221010, "10h 10s", "Pair of 10"},
      {Loss, "2h 7s", ""},
  };
  for (const auto& [type, cards, text] : cases) {
    EXPECT_EQ(HoleCardBonus::Text(type, Cards(cards)), text);
  }
}

TEST_F(KavariPanelsTest, ThePayTableMarksTheRowThatCounted) {
  auto* panel = PokerKVRPayoutTable::Make(World::Scene());
  const auto name = [](const PayoutTableItem* item) { return item->Owner()->name; };
  EXPECT_EQ(name(panel->GetItem(AkSuited)), "A-K suited");
  EXPECT_EQ(name(panel->GetItem(Loss)), "2-2 to 10-10");
  const auto isMarked = [](const PayoutTableItem* item) { return item->Owner()->Child(0)->ActiveSelf(); };
  panel->ShowHightLightBonusBet(AkSuited);
  CardHand twoPair;
  twoPair.HandRank = 214;
  panel->ShowHightLightC5Bet(twoPair, false);
  EXPECT_TRUE(isMarked(panel->GetItem(AkSuited)));
  EXPECT_TRUE(isMarked(panel->GetItemStandardPoker(0, 300)));
  panel->ShowHightLightBonusBet(AA);
  EXPECT_FALSE(isMarked(panel->GetItemStandardPoker(0, 300)));
}
