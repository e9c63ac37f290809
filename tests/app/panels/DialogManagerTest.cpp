/*
 * Checks the message dialogs and the offers made when chips run short. A dialog is opened through
 * a static call, answered by a tap or by the end of its time, and reports back through a callback
 * or an event that the tests count. Which offer appears depends on the state of the user and the
 * services: a refill in stock, an enabled bankroll, or a refill pack on sale. That state has to be
 * set before the dialog is opened.
 */
#include "app/Shell.h"
#include "app/panels/BankrollSettingPanel.h"
#include "app/panels/DialogManager.h"
#include "app/panels/LoadingSpinner.h"
#include "values/MessengerDefine.h"

// Counts the answers to a dialog.
class DialogManagerTest : public Shell {
 protected:
  DialogManagerTest() { Start(); }

  DialogManager::Action Ok() {
    return [this] { ++oks; };
  }
  DialogManager::Action Cancel() {
    return [this] { ++cancels; };
  }
  // Listens to an event for as long as the current scene lives and returns the position of its
  // counter in counts. The listener shares ownership of the number, so it stays valid when the
  // vector grows.
  int Count(const Event<>& event) {
    auto counted = std::make_shared<int>(0);
    Events::Add(event, World::Scene(), [counted] { ++*counted; });
    // The comma operator appends first and then yields the index, so the first call returns 0.
    return counts.emplace_back(counted), static_cast<int>(counts.size()) - 1;
  }

  int oks = 0, cancels = 0;
  std::vector<std::shared_ptr<int>> counts;
};

TEST_F(DialogManagerTest, EachOpeningIsAnsweredOnce) {
  const struct {
    const char* button;  // none: the time ends
    int oks, cancels;
  } cases[] = {{"OK", 1, 0}, {"CANCEL", 0, 1}, {nullptr, 0, 1}};
  // The dialog lasts 3 seconds. Without a tap its end counts as a cancel, not as an OK.
  for (const auto& one : cases) {
    oks = cancels = 0;
    DialogManager::Show("Sure?", 3, Ok(), true, Cancel());
    player.Wait(1);
    if (one.button) {
      EXPECT_TRUE(player.Tap(one.button));
      player.Wait(0.1);
      EXPECT_FALSE(player.CanTap("OK")) << "it fades out";
    }
    // Goes well past the 3 seconds, so a timer still running after a tap would show up as a second
    // answer.
    player.Wait(6);
    EXPECT_EQ(oks, one.oks);
    EXPECT_EQ(cancels, one.cancels);
    EXPECT_FALSE(player.Sees("Sure?"));
  }
}

TEST_F(DialogManagerTest, AMessageWithoutATimeWaits) {
  DialogManager::Show("Still here");
  player.Wait(100);
  EXPECT_TRUE(player.Sees("Still here"));
  EXPECT_FALSE(player.CanTap("CANCEL"));
  // Hides without fading: the text is gone before more time passes.
  DialogManager::HideAll();
  EXPECT_FALSE(player.Sees("Still here"));
}

TEST_F(DialogManagerTest, AnAnswerMayOpenTheNextMessage) {
  // The callback opens a dialog while the first is being closed. Closing must not take the new one
  // along.
  DialogManager::Show("First", 0, [] { DialogManager::Show("Second"); });
  player.Wait(1);
  player.Tap("OK");
  player.Wait(1);
  EXPECT_FALSE(player.Sees("First"));
  EXPECT_TRUE(player.Sees("Second"));
  EXPECT_TRUE(player.Tap("OK"));
}

TEST_F(DialogManagerTest, AnotherSceneHasAManagerOfItsOwn) {
  // Its second would run out during the wait of 3. The change of scene drops the dialog without an
  // answer.
  DialogManager::Show("Old table", 1, Ok(), false, Cancel());
  World::LoadScene("Sicbo");
  player.Wait(3);
  EXPECT_EQ(cancels, 0);
  DialogManager::Show("New table");
  player.Wait(1);
  EXPECT_TRUE(player.Sees("New table"));
}

TEST_F(DialogManagerTest, MoneyFromFreeSourcesIsShown) {
  user.ChipFromFreeBankroll(3153);
  player.Wait(1);
  EXPECT_TRUE(player.Sees("You have received 3153 chip"));
  player.Wait(5);
  // Zero chips bring no message. The wait before it let the previous one go, as its text would
  // match too.
  user.ChipFromFreeBankroll(0);
  player.Wait(1);
  EXPECT_FALSE(player.Sees("You have received"));
}

// ---- when money runs short

TEST_F(DialogManagerTest, AFreeRefillIsGrantedAtOnce) {
  const int refreshed = Count(MessengerDefine::RequestGetMoneyAfterWatchAds);
  user.TimeRefillMoney(1);
  DialogManager::ShowNotEnoughMoney(5000);
  // The chips arrive inside the call, before the player sees or taps anything: 2345 + 9371 =
  // 11716.
  EXPECT_EQ(user.BankRoll(), 2345 + 9371);
  EXPECT_EQ(user.TimeRefillMoney(), 0);
  EXPECT_EQ(EmptyTable::outsideMoney, 9371);
  EXPECT_EQ(*counts[static_cast<size_t>(refreshed)], 1);
  player.Wait(1);
  EXPECT_TRUE(player.Sees("Refills left: 0/20\nYou received 9371 chips."));

  player.Tap("OK");
  player.Wait(1);
  // The stock may exceed the 20 in the text: one of the 60 is used, and 59/20 is shown.
  user.TimeRefillMoney(60);
  DialogManager::ShowDialogClickUserMoneyPanel();
  // The amounts from outside the game add up, here to 18742.
  EXPECT_EQ(EmptyTable::outsideMoney, 2 * 9371);
  player.Wait(1);
  EXPECT_TRUE(player.Sees("Refills left: 59/20\nYou received 9371 chips."));
}

TEST_F(DialogManagerTest, WithoutARefillAnAdvertisementIsOffered) {
  const int watched = Count(MessengerDefine::WatchAdsReceiveMoney);
  DialogManager::ShowNotEnoughMoney(12000);
  player.Wait(1);
  EXPECT_TRUE(player.Sees("Not enough chips!\nYou need 12000 chips.\nWatch a 5-second ad to receive 9371 chips?"));
  // The hint at lower bets is not tied to an offer that falls short: 9371 would not cover the
  // 12000 either.
  EXPECT_FALSE(player.Sees("consider lower"));
  player.Wait(6);  // nobody answers
  // An offer that runs out must not start an advertisement.
  EXPECT_EQ(*counts[static_cast<size_t>(watched)], 0);

  // Such a bet lifts the offer to its maximum of a thousand million, one chip less than is needed.
  user.LastBet(0, 1'000'000'000);
  DialogManager::ShowNotEnoughMoney(1'000'000'001);
  player.Wait(1);
  EXPECT_TRUE(player.Sees("receive 1000M chips?\n\nPlease consider lowering your bet"));
  player.Tap("OK");
  EXPECT_EQ(*counts[static_cast<size_t>(watched)], 1);
  // Accepting sends the event and adds nothing to the bankroll by itself.
  EXPECT_EQ(user.BankRoll(), 2345);
}

TEST_F(DialogManagerTest, ABankrollIsManagedInsteadOfRefilled) {
  const int watched = Count(MessengerDefine::WatchAdsReceiveMoney);
  user.EnableBankroll(true);
  user.TimeRefillMoney(5);
  // Between them the two buttons ask for one advertisement and leave the settings panel open. The
  // five refills stay untouched, although they would be granted at once without a bankroll.
  for (const char* button : {"FREE CHIPS", "OK"}) {
    DialogManager::ShowNotEnoughMoney(5000);
    player.Wait(1);
    EXPECT_TRUE(player.Tap(button));
    player.Wait(1);
  }
  EXPECT_TRUE(BankrollSettingPanel::GetInstance()->Owner()->Active());
  EXPECT_EQ(*counts[static_cast<size_t>(watched)], 1);
  EXPECT_EQ(user.TimeRefillMoney(), 5);
}

TEST_F(DialogManagerTest, VideoPokerOffersCredits) {
  // The offer grows with the last bet: 9327 + 100 = 9427, just as the default bet of 44 gives
  // 9371.
  user.LastBet(0, 100);
  DialogManager::ShowNotEnoughMoneyIsolateVideoPoker();
  // Still there after 10 seconds, so this offer does not run out quickly.
  player.Wait(10);
  EXPECT_TRUE(player.Sees("Not enough credits. Watch a 5-second ad to receive 9427 credits?"));
}

TEST_F(DialogManagerTest, TheRefillPackIsOfferedOnlyWhereItIsSold) {
  DialogManager::ShowNotEnoughMoney(5000);
  player.Wait(1);
  EXPECT_FALSE(player.CanTap("REFILL PACK"));
  player.Tap("CANCEL");
  player.Wait(1);

  Services::Current().hasRefillPack = [] { return true; };
  // Leaves a dialog open underneath. The button can be tapped only if the offer lies above it.
  DialogManager::Show("An earlier message");
  DialogManager::ShowNotEnoughMoney(5000);
  player.Wait(1);
  EXPECT_TRUE(player.CanTap("REFILL PACK")) << "the latest message is the topmost";
}

TEST_F(DialogManagerTest, BuyingTheRefillPack) {
  int purchases = 0;
  Services::Bought answer;
  Services::Current().hasRefillPack = [] { return true; };
  // Keeps the callback instead of calling it, so the test decides when and how the shop answers.
  Services::Current().buyRefillPack = [&](Services::Bought then) {
    ++purchases;
    answer = std::move(then);
  };
  DialogManager::ShowNotEnoughMoney(5000);
  player.Wait(1);
  player.Tap("REFILL PACK");
  player.Wait(1);
  player.Tap("BUY");
  player.Wait(1);
  EXPECT_EQ(purchases, 1);
  EXPECT_FALSE(player.CanTap("BUY")) << "one purchase at a time";

  // A failure returns to the offer, where BUY works again once the message has been confirmed.
  answer(false, "No network");
  player.Wait(1);
  EXPECT_TRUE(player.Sees("The purchase failed.\nNo network"));
  player.Tap("OK");
  player.Wait(1);

  player.Tap("BUY");
  user.TimeRefillMoney(3);
  // The refills are credited here, outside the dialog, which merely reports the success. 3 + 40 =
  // 43 shows that they are not added twice.
  user.AddRefillPack();
  answer(true, "");
  player.Wait(1);
  EXPECT_TRUE(player.Sees("You've received 40 chip refills!\nThank you for supporting us"));
  player.Tap("OK");
  player.Wait(1);
  EXPECT_EQ(user.TimeRefillMoney(), 43);
  EXPECT_FALSE(player.CanTap("BUY"));
}

TEST_F(DialogManagerTest, TheSpinnerTakesAllTouchesUntilItIsHidden) {
  DialogManager::Show("Message");
  player.Wait(1);
  LoadingSpinner::Show();
  // Calls are not counted: a single Hide() ends both.
  LoadingSpinner::Show();
  // A dialog opened later must not come to lie above the spinner.
  DialogManager::Show("Another message");
  player.Wait(1);
  EXPECT_FALSE(player.CanTap("OK"));
  LoadingSpinner::Hide();
  EXPECT_TRUE(player.CanTap("OK"));
}
