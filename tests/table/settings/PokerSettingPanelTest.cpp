/*
 * Drives a poker settings panel, its hints, two side bets and their pay tables, through stored
 * options and taps. The panel reads keys that depend on the open game, so the scene is loaded
 * before a panel is built. What one panel stores is looked for in the next, fresh one, or in the
 * callbacks. Table::isPlaying stands in for a running round, in which a choice waits for
 * CheckChangeGameVariant.
 */
#include "table/settings/BaseSettingUltimatePoker.h"
#include "table/settings/OpenTable.h"

using Saver = MyPlayerDataSaver;

struct Poker : BaseSettingUltimatePoker {
  Poker() { AddTab("SIDE BETS", {Hints(), SixCardBet(), ThreeCardBet()}, {SixCardPays(), ThreeCardPays()}); }
};

class PokerSettingPanelTest : public OpenTable {};

TEST_F(PokerSettingPanelTest, SomeGamesHaveKeysOfTheirOwn) {
  const struct {
    GameType game;
    const char *hint, *sixCard, *threeCard;
  } cases[] = {
      {GameType::KAVARI, "ShowHintOptionTexas Hold'em Bonus", "Texas Hold'em BonusSixCardOption",
       "ThreeCardSideBetOptionTexas Hold'em Bonus"},
      {GameType::MIS_STUD, "ShowHintOptionMississippi Stud", "Mississippi StudSixCardOption", "MisStudThreeCardOption"},
      {GameType::ULTIMATE_TEXAS_HOLDEM, "UltimateTexasHoldemTrainModeOption", nullptr, nullptr},
  };
  for (const auto& one : cases) {
    Open(one.game);
    EXPECT_TRUE(NewPanel<Poker>()->EnableTrainMode());
    Saver::SetBool(one.hint, false);
    if (one.sixCard) Saver::SetBool(one.sixCard, false);
    if (one.threeCard) Saver::SetBool(one.threeCard, false);
    // A fresh panel shows what was just stored. Where a game has no key for a bet, nothing above
    // switched it off, so true is expected.
    const auto* panel = NewPanel<Poker>();
    EXPECT_FALSE(panel->EnableTrainMode()) << one.hint;
    EXPECT_EQ(panel->EnableSixCardBet(), !one.sixCard) << one.sixCard;
    EXPECT_EQ(panel->EnableThreeCardBet(), !one.threeCard) << one.threeCard;
  }
}

TEST_F(PokerSettingPanelTest, AChosenPayTableIsShownStoredAndInForce) {
  auto* panel = NewPanel<Poker>();
  Poker::Pays six, three;
  panel->onSixCardPays = [&](const auto& pays) { six = pays; };
  panel->onThreeCardPays = [&](const auto& pays) { three = pays; };
  // NewPanel ran Reset before the callbacks were attached; this second Reset reports the starting
  // tables to them.
  panel->Reset();
  EXPECT_EQ(six[1900], 20000);
  EXPECT_EQ(three[900], 50);

  panel->Show();
  player.Wait(1);
  Tap({"Six Card pays 1"});
  EXPECT_EQ(six, (Poker::Pays{
                     {1900, 10000}, {900, 1000}, {800, 200}, {700, 100}, {600, 20}, {500, 15}, {400, 10}, {300, 7}}));
  EXPECT_EQ(panel->GetPayOutSixCard(700), 100);
  panel->ScrollToBottom();
  Tap({"Three Card pays 4"});
  EXPECT_EQ(three[900], 200);
  const auto* again = NewPanel<Poker>();
  // Names count from one, indexes from zero: pays 4 is index 3.
  EXPECT_EQ(again->CurrentSixCardPayTable(), 0);
  EXPECT_EQ(again->CurrentThreeCardPayTable(), 3);
}

TEST_F(PokerSettingPanelTest, TheFeltShowsTheRunningRoundsPays) {
  auto* panel = NewPanel<Poker>();
  Poker::Pays six;
  panel->onSixCardPays = [&](const auto& pays) { six = pays; };
  panel->Reset();
  Table::isPlaying = true;
  panel->Show();
  player.Wait(1);
  Tap({"Six Card pays 1"});
  // The tap leaves the felt at 20000 while the round runs; the chosen 10000 comes with
  // CheckChangeGameVariant after it.
  EXPECT_EQ(six[1900], 20000);
  Table::isPlaying = false;
  panel->CheckChangeGameVariant();
  EXPECT_EQ(six[1900], 10000);
}

TEST_F(PokerSettingPanelTest, TheLongListOpensTheTableOfAnotherGame) {
  Open(GameType::ULTIMATE_TEXAS_HOLDEM);
  const auto open = [&] {
    auto* panel = World::Scene()->AddChild()->Add<Poker>();
    panel->SetUpIphone();
    panel->Reset();
    panel->Show();
    player.Wait(1);
    return panel;
  };
  auto* panel = open();
  Table::isPlaying = true;
  Tap({"Variant", "Three Card Poker", "Ultimate Three Card", "OK"});
  EXPECT_EQ(Utility::GetCurrentGameType(), GameType::ULTIMATE_TEXAS_HOLDEM);
  // The other scene is loaded by this call, not by the OK above. The panel belonged to the old
  // scene, so a new one is opened below.
  panel->CheckChangeGameVariant();
  player.Wait(0.1);
  EXPECT_EQ(Utility::GetCurrentGameType(), GameType::THREE_CARD_POKER);

  Table::isPlaying = false;
  panel = open();
  EXPECT_EQ(panel->GameVariant(), 2);
  Tap({"Variant", "Standard", "OK"});
  EXPECT_EQ(Utility::GetCurrentGameType(), GameType::THREE_CARD_POKER);
  EXPECT_EQ(panel->GameVariant(), 0);
}

TEST_F(PokerSettingPanelTest, EachGameHasItsOwnVariant) {
  MyPlayerDataSaver::SetInt("GameVariantOption", 1);  // of some game, in earlier versions
  Open(GameType::CARIBEAN_POKER);
  // The shared key holds 1, but the game reads the key with its own name, still unset here, and
  // gets 0. Only IsIsolate below makes the shared 1 count.
  EXPECT_EQ(NewPanel<Poker>()->GameVariant(), 0);
  MyPlayerDataSaver::SetInt("GameVariantOptionCaribbean Stud", 1);
  EXPECT_EQ(NewPanel<Poker>()->GameVariant(), 1);
  Open(GameType::MIS_STUD);
  EXPECT_EQ(NewPanel<Poker>()->GameVariant(), 0);
  Edition::IsIsolate = true;  // where there was but one
  EXPECT_EQ(NewPanel<Poker>()->GameVariant(), 1);
}
