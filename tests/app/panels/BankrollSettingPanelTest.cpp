/*
 * Puts a player with a given sum of money at the Spanish21 table and checks how the panel splits
 * it into a bankroll and a rest outside. The tests store a choice, run the opening coroutine and
 * then read the user's amounts and the screen. Taps and openings take effect while the simulated
 * time passes, so a wait stands between an action and the look at its result. A click on an option
 * merely notes it; the amounts move when the panel closes or its scene ends.
 */
#include "app/Shell.h"
#include "app/panels/BankrollSettingPanel.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

using Saver = MyPlayerDataSaver;

class BankrollSettingPanelTest : public Shell {
 protected:
  BankrollSettingPanelTest() { Start("Spanish21"); }

  // The choice and the money must be set before the coroutine runs, since it applies one to the
  // other. The bankroll begins equal to the money, so a smaller one afterwards comes from the
  // choice. May be called repeatedly within a test.
  void StartWith(int money, int option, int fixed = GameSetting::DEFAULT_MONEY) {
    Saver::SetInt(PlayerPrefKey::BankrollUserOption, option);
    Saver::SetDecimal(PlayerPrefKey::BankrollUserFixedAmount, fixed);
    user.SetMoney(money);
    user.SetBankRoll(money);
    World::Scene()->Get<EmptyTable>()->Run(BankrollSettingPanel::CheckAndShow());
    player.Wait(1);
  }
  bool IsOpen() const { return player.Sees("A quarter"); }
  void Close() {
    player.Tap("OK");
    player.Wait(1);
  }
};

TEST_F(BankrollSettingPanelTest, TheStoredChoiceAppliesAtTheStart) {
  // A fixed amount is held between 0 and the money: 5000 of 1000 gives 1000, and -5 gives 0. The
  // unknown option 77 behaves like NoBankroll.
  const struct {
    int money, option, fixed, bankroll;
    bool enabled;
  } cases[] = {
      {10, BankrollSettingPanel::Quarter, 0, 2, true},  // 2.5 goes to the even neighbour
      {1000, BankrollSettingPanel::Half, 0, 500, true},
      {1000, BankrollSettingPanel::ThreeQuarters, 0, 750, true},
      {1000, BankrollSettingPanel::NoBankroll, 0, 1000, false},
      {1000, BankrollSettingPanel::Fixed, 400, 400, true},
      {1000, BankrollSettingPanel::Fixed, 5000, 1000, true},
      {1000, BankrollSettingPanel::Fixed, -5, 0, true},
      {1000, 77, 0, 1000, false},
  };
  // Turns the question at the start off, so that the panel opens just for an amount that is not
  // covered.
  Saver::SetBool(PlayerPrefKey::AskBankrollGameStartOption, false);
  for (const auto& one : cases) {
    StartWith(one.money, one.option, one.fixed);
    EXPECT_EQ(user.BankRoll(), one.bankroll) << one.option << " of " << one.money;
    EXPECT_EQ(user.Money(), one.money);
    EXPECT_EQ(user.EnableBankroll(), one.enabled);
    EXPECT_EQ(IsOpen(), one.fixed > one.money) << "an amount that isn't covered has to be chosen anew";
    // A panel left open would make IsOpen() true for the next case.
    if (IsOpen()) Close();
  }
}

TEST_F(BankrollSettingPanelTest, PlayersWithOtherMoneyThanNewOnesAreAsked) {
  StartWith(GameSetting::DEFAULT_MONEY, BankrollSettingPanel::NoBankroll);
  EXPECT_FALSE(IsOpen());
  StartWith(1000, BankrollSettingPanel::NoBankroll);
  EXPECT_TRUE(IsOpen());
  // The box for asking again is missing at the start of a game; it appears when the panel is
  // opened later with Show(true, false).
  EXPECT_FALSE(player.Sees("Ask me"));
  EXPECT_FALSE(player.CanTap("FREE CHIPS"));
}

TEST_F(BankrollSettingPanelTest, AChoiceCountsWhenThePanelCloses) {
  StartWith(1000, BankrollSettingPanel::NoBankroll);
  int changes = 0;
  Events::Add(MessengerDefine::OnChangeBankroll, World::Scene(), [&] { ++changes; });
  // Reset after the opening, because the start may already have moved money. From here on the
  // value shows the effect of the choice alone.
  EmptyTable::outsideMoney = 0;
  BankrollSettingPanel::GetInstance()->OnClickOptionItem(BankrollSettingPanel::Half);
  // The click switches the bankroll on at once but leaves the 1000 in it until the panel closes.
  EXPECT_EQ(user.BankRoll(), 1000);
  EXPECT_TRUE(user.EnableBankroll());
  Close();
  EXPECT_EQ(user.BankRoll(), 500);
  EXPECT_EQ(user.StartBankroll(), 500);
  EXPECT_EQ(EmptyTable::outsideMoney, -500) << "nothing that the running round has lost";
  EXPECT_EQ(changes, 1);
  EXPECT_GE(store.flushes, 1);

  // Later the panel is only looked at.
  user.BankRoll(450);
  // The money is now 950, so applying Half again would give 475. Closing without a new click must
  // leave the 450.
  BankrollSettingPanel::GetInstance()->Show(true, false);
  player.Wait(1);
  EXPECT_TRUE(player.Sees("Ask me"));
  Close();
  EXPECT_EQ(user.BankRoll(), 450);
}

TEST_F(BankrollSettingPanelTest, TheFixedAmountStaysWithinTheMoney) {
  StartWith(1000, BankrollSettingPanel::Half, 200);
  player.Tap("200");
  // The field holds 200, so the digit makes 2007, which is cut to the 1000 at hand. That has four
  // digits, hence four erasures before 300 is typed.
  TextInput::Type("7");
  EXPECT_TRUE(player.Sees("1000")) << "2007 is more than there is";
  for (int i = 0; i < 4; ++i) TextInput::Erase();
  TextInput::Type("300");
  Close();
  EXPECT_EQ(user.BankRoll(), 300);
  // Typing an amount also selects Fixed, although Half was stored.
  EXPECT_EQ(Saver::GetInt(PlayerPrefKey::BankrollUserOption, -1), BankrollSettingPanel::Fixed);
  EXPECT_EQ(Saver::GetDecimal(PlayerPrefKey::BankrollUserFixedAmount, 0), 300);
}

TEST_F(BankrollSettingPanelTest, PlayingForEverythingIsWarnedOfOnce) {
  StartWith(1000, BankrollSettingPanel::Half);
  BankrollSettingPanel* panel = BankrollSettingPanel::GetInstance();
  panel->OnClickOptionItem(BankrollSettingPanel::NoBankroll);
  player.Wait(1);
  EXPECT_TRUE(player.Sees("Playing without a bankroll is not recommended"));
  // Lets the first warning disappear, so that a text seen afterwards could only be a second one.
  player.Wait(6);
  panel->OnClickOptionItem(BankrollSettingPanel::NoBankroll);
  player.Wait(1);
  EXPECT_FALSE(player.Sees("not recommended"));
}

TEST_F(BankrollSettingPanelTest, WhoeverHasLostTheBankrollGetsOnWithOneTap) {
  StartWith(1000, BankrollSettingPanel::Half);
  Close();
  user.BankRoll(0);
  BankrollSettingPanel::GetInstance()->Show(true, false);
  player.Wait(1);
  Close();
  EXPECT_FALSE(IsOpen());
  EXPECT_EQ(user.BankRoll(), 250);  // half of the 500 that were outside
}

TEST_F(BankrollSettingPanelTest, AnOptionThatBringsNothingIsExplained) {
  // A quarter of 1 is 0.25, which rounds to 0. The first OK therefore leads to an explanation, and
  // a second one is needed to get rid of that.
  StartWith(1, BankrollSettingPanel::Quarter);
  Close();
  EXPECT_TRUE(player.Sees("You can change your option in the settings"));
  Close();
  EXPECT_FALSE(IsOpen());
}

TEST_F(BankrollSettingPanelTest, TheQuestionWaitsForWhatThePlayerHasOpened) {
  DialogManager::Show("Something else");
  StartWith(1000, BankrollSettingPanel::Half);
  EXPECT_FALSE(IsOpen());
  player.Tap("OK");
  player.Wait(1);
  EXPECT_TRUE(IsOpen());

  // Half of 1000 is in the bankroll, so 700 means a gain of 200 and a total of 1200. The open
  // panel takes it over after the event.
  user.BankRoll(700);
  Events::Send(MessengerDefine::OnChangeBankroll);
  player.Wait(2);
  EXPECT_TRUE(player.Sees("1200")) << "money that arrives meanwhile is shown";
}

TEST_F(BankrollSettingPanelTest, AChoiceOutlivesItsScene) {
  StartWith(1000, BankrollSettingPanel::Half);
  BankrollSettingPanel::GetInstance()->OnClickOptionItem(BankrollSettingPanel::Quarter);
  // The click on Quarter has not been confirmed with OK. Leaving the scene has to apply it all the
  // same, which gives 250.
  World::LoadScene("Spanish21");
  player.Wait(0.1);
  EXPECT_EQ(user.BankRoll(), 250);
}
