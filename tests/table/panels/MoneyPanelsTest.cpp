#include "app/show/MoneyRunAnimation.h"
#include "engine/view/Build.h"
#include "table/chips/ChipTable.h"
#include "table/panels/UserMoneyPanel.h"

// Watches what a panel shows from frame to frame.
class MoneyPanelsTest : public ChipTable {
 protected:
  std::string Bet() const { return player.TextOf("BET"); }
  std::vector<std::string> TextsDuring(double seconds) {
    std::vector<std::string> texts{Bet()};
    for (double time = 0; time < seconds; time += 0.05) {
      player.Wait(0.05);
      if (Bet() != texts.back()) texts.push_back(Bet());
    }
    return texts;
  }

  UserMoneyPanel* bet = UserMoneyPanel::MakeBet(World::Scene());
  Label* label = Build::Text(World::Scene(), "", {}, 30);
  MoneyRunAnimation* win = label->Owner()->Add<MoneyRunAnimation>(label);
};

TEST_F(MoneyPanelsTest, AnAmountIsReachedInTenStepsAndExactly) {
  bet->UpdateMoneyValue(1003, false);
  EXPECT_EQ(TextsDuring(1),
            (std::vector<std::string>{"100", "201", "301", "401", "502", "602", "702", "802", "903", "1003"}));
  bet->UpdateMoneyValue(Decimal(123'456), false);
  for (const std::string& text : TextsDuring(1)) EXPECT_LE(text.size(), 6U) << text;
  EXPECT_EQ(Bet(), "123.5K");
  EXPECT_EQ(bet->GetCurrentBetMoney(), 123'456);
}

TEST_F(MoneyPanelsTest, CountsOfEverySizeAndDirectionEndAtTheAmount) {
  for (const char* amount : {"1", "0.5", "7.3", "10", "9.9", "99999", "3", "0", "12.25", "0"}) {
    bet->UpdateMoneyValue(*Decimal::Parse(amount), false);
    player.Wait(3);
    EXPECT_EQ(bet->GetCurrentBetMoney(), *Decimal::Parse(amount));
    EXPECT_EQ(Bet(), Decimal::Parse(amount)->Round().ToText());
  }
}

TEST_F(MoneyPanelsTest, ANewAmountInMidCountBeginsWhereTheOldOneWouldHaveEnded) {
  bet->UpdateMoneyValue(1000, false);
  player.Wait(0.1);
  bet->Inc(100);
  EXPECT_EQ(Bet(), "1010");
  bet->UpdateMoneyValue(900, false);
  EXPECT_EQ(Bet(), "1080");
  player.Wait(1);
  EXPECT_EQ(Bet(), "900");
}

TEST_F(MoneyPanelsTest, APanelThatIsHiddenInMidCountReturnsWithItsAmount) {
  bet->UpdateMoneyValue(1000, false);
  win->UpdateMoneyValue(500);
  player.Wait(0.1);
  bet->Dismiss();
  label->Owner()->SetActive(false);
  player.Wait(1);
  bet->Show();
  EXPECT_EQ(Bet(), "1000");
  EXPECT_EQ(label->Text(), "500");
}

TEST_F(MoneyPanelsTest, AWinCountsForTheSameTimeWhateverItsSize) {
  for (const int64_t money : {3, 100'000'000}) {
    win->UpdateMoneyNoAnim(0);
    win->UpdateMoneyValue(money);
    player.Wait(0.5);
    EXPECT_LT(win->GetCurrentMoneyValue(), money);
    player.Wait(0.35);
    EXPECT_EQ(win->GetCurrentMoneyValue(), money);
  }
}

TEST_F(MoneyPanelsTest, ALossIsShownAsNothingWhereItIsNotAllowed) {
  win->UpdateMoneyValue(-50);
  player.Wait(1);
  EXPECT_EQ(label->Text(), "-50");
  win->SetAllowNegative(false);
  win->UpdateMoneyValue(-70);
  player.Wait(1);
  EXPECT_EQ(label->Text(), "0");
}
