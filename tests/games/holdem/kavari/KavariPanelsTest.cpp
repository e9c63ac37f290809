#include "Cards.h"
#include "games/holdem/kavari/BonusText.h"
#include "games/holdem/kavari/ButtonManager.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "table/chips/ChipTable.h"
#include "values/GameCatalogue.h"

using namespace kavari;

using enum PokerKVRBonusBetWinType;

class KavariPanelsTest : public ChipTable {
 protected:
  ~KavariPanelsTest() override { Edition::IsIsolate = false; }
  // The buttons that can be tapped, from the first made.
  std::string Buttons() {
    player.Wait(0.2);  // they fade in
    std::string names;
    for (const std::string& name : player.Tappable()) names += (names.empty() ? "" : ", ") + name;
    return names;
  }
  int Hints() const {
    int count = 0;
    World::Scene()->ForEach<Image>(
        [&](const Image* image) { count += image->PictureName() == "table/pointer" && image->Owner()->Active(); });
    return count;
  }
};

TEST_F(KavariPanelsTest, EveryStepShowsItsOwnButtonsAndAWayOn) {
  auto* buttons = ButtonManager::Make(World::Scene(), World::Scene()->Add<BettingSteps>(), {});
  const std::pair<ButtonSets::Set, const char*> cases[] = {
      {buttons->Ante().empty, "LAST BET, REBET"},    {buttons->Ante().filled, "CLEAR, OK"},
      {buttons->Bonus().ask, "BONUS BET, NO BONUS"}, {buttons->Bonus().empty, "LAST BET, NO BONUS"},
      {buttons->Bonus().filled, "CLEAR, OK"},        {buttons->SixCard().empty, "LAST BET, NO 6-CARD"},
      {buttons->SixCard().filled, "CLEAR, OK"},      {buttons->C5().ask, "C5 BET, NO C5"},
      {buttons->C5().empty, "LAST BET, NO C5"},      {buttons->C5().filled, "CLEAR, DEAL"},
  };
  for (const auto& [set, names] : cases) {
    buttons->Show(set);
    EXPECT_EQ(Buttons(), names);
  }
  buttons->ShowFlopButton(88);
  EXPECT_EQ(Buttons(), "BET 88, FOLD");
  buttons->ShowTurnButton(44);
  EXPECT_EQ(Buttons(), "BET 44, CHECK");
}

TEST_F(KavariPanelsTest, OnlyTheEditionOfThisGameGivesHints) {
  auto* buttons = ButtonManager::Make(World::Scene(), World::Scene()->Add<BettingSteps>(), {});
  for (const bool isIsolate : {false, true}) {
    Edition::IsIsolate = isIsolate;
    buttons->ShowFlopButton(88);
    buttons->ShowHint(true);
    EXPECT_EQ(Hints(), isIsolate);
    buttons->ShowHint(false);
    EXPECT_EQ(Hints(), isIsolate);
    buttons->ShowTurnButton(44);
    EXPECT_EQ(Hints(), 0);
  }
}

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
    EXPECT_EQ(BonusText(type, Cards(cards)), text);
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
