/*
 * Checks the player's amounts and records, and how they are stored. The user is a single object
 * shared by the tests, so Init() has to run after a store is in place; calling it again stands for
 * the next run of the game. Money is the total and the bankroll the part in play: a change of the
 * bankroll moves the money along, while setting the bankroll leaves the total alone. The last test
 * uses real files and a killed process to show that saved progress survives.
 */
#include <gtest/gtest.h>
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <filesystem>

#include "app/player/UserController.h"
#include "engine/base/MemoryStore.h"
#include "engine/device/FileStore.h"
#include "values/Clock.h"
#include "values/MyPlayerDataSaver.h"

// A player whose store is in memory, as after the start of the game.
class UserControllerTest : public testing::Test {
 protected:
  UserControllerTest() { PreferenceStore::Use(&store); }
  // The store is a member and ends with the fixture, so it is taken out of use first.
  ~UserControllerTest() override { PreferenceStore::Use(nullptr); }

  UserController& Start() {
    user.Init();
    return user;
  }

  MemoryStore store;
  // The same object in each test. What an earlier one left in it is replaced by Start().
  UserController& user = UserController::GetInstance();
};

TEST_F(UserControllerTest, ANewPlayerHasTheDefaultsAndNothingIsWritten) {
  MyPlayerDataSaver::DidChange = false;
  Start();
  EXPECT_EQ(user.Money(), 2345);
  EXPECT_EQ(user.BankRoll(), 2345);
  EXPECT_EQ(user.HighestMoney(), 2345);
  EXPECT_EQ(user.LastBet(9), 44);
  EXPECT_EQ(user.TimeRefillMoney(), 0);
  EXPECT_EQ(user.CustomCardBackName(), "-1");
  EXPECT_FALSE(user.IsLoggedIn());
  EXPECT_FALSE(MyPlayerDataSaver::DidChange);
}

TEST_F(UserControllerTest, OldWholeNumbersBecomeAmounts) {
  // Older entries are integers. Reading them also rewrites them as text, the form in which amounts
  // are kept.
  store.SetInt("UserMoney", 7000);
  store.SetInt("UserLastBet", 250);
  Start();
  EXPECT_EQ(user.Money(), 7000);
  EXPECT_EQ(user.LastBet(), 250);
  EXPECT_EQ(store.GetString("UserMoney", ""), "7000");
  EXPECT_EQ(store.GetString("UserLastBet", ""), "250");
}

TEST_F(UserControllerTest, APlayerWithoutMoneyStartsAnew) {
  store.SetString("UserMoney", "0");
  store.SetString("UserBankRoll", "0");
  Start();
  EXPECT_EQ(user.Money(), 2345);
  EXPECT_EQ(user.BankRoll(), 2345);
  // The new start exists in memory alone: the store keeps its zero until something is saved.
  EXPECT_EQ(store.GetString("UserMoney", ""), "0");
}

TEST_F(UserControllerTest, LargeGainsOfTheRichCountInPart) {
  const int64_t million = 1'000'000, billion = 1000 * million;
  const Decimal trillion = 1000 * billion, quintillion = Decimal::PowerOfTen(18);
  // The bankroll takes the whole gain, the money a share that falls with wealth: from 2 trillion a
  // gain of 1 billion counts for 93 %, from a quintillion one of 10 trillion for 88 %. The tier is
  // chosen by the amount before the gain, so going from 500 to 1200 million is not damped.
  const struct {
    Decimal before, after, money;
  } cases[] = {
      {10 * billion, 10'100 * million, 10'095 * million},        // 95 % of the gain
      {10 * billion, 10 * billion + million, 10'001 * million},  // too small to be damped
      {10 * billion, 10'500 * million, 10'500 * million},        // too large to be damped
      {10 * billion, 9 * billion, 9 * billion},                  // a loss
      {500 * million, 1200 * million, 1200 * million},           // from below the first tier
      {900 * million, billion, billion},                         // up to it
      {2 * trillion, 2 * trillion + 100, 2 * trillion + 100},    //
      {2 * trillion, 2 * trillion + billion, 2 * trillion + 930 * million},
      {quintillion, quintillion + 10 * trillion, quintillion + Decimal(8'800 * billion)},
  };
  for (const auto& one : cases) {
    Start();
    user.SetMoney(one.before);
    user.BankRoll(one.after);
    EXPECT_EQ(user.BankRoll(), one.after);
    EXPECT_EQ(user.Money(), one.money) << one.before << " to " << one.after;
  }
}

TEST_F(UserControllerTest, AmountsStayWithinTheirLimits) {
  Start();
  // The bankroll may fall to -3456. One chip less sets it to 0 instead of holding it at that
  // limit. Too large amounts are held at the maximum.
  const struct {
    Decimal wanted, bankRoll;
  } cases[] = {{-100, -100},
               {-3456, -3456},
               {-3457, 0},
               {UserController::kMaxMoney + 1, UserController::kMaxMoney},
               {Decimal::Max(), UserController::kMaxMoney}};
  for (const auto& one : cases) {
    user.BankRoll(one.wanted);
    EXPECT_EQ(user.BankRoll(), one.bankRoll) << one.wanted;
  }
  // The maximum ends in half a chip, so the text must keep all digits. A floating-point number on
  // the way would lose some.
  EXPECT_EQ(store.GetString("UserBankRoll", ""), "2640938750475477919784798344.5");
  EXPECT_LE(user.HighestMoney(), UserController::kMaxMoney);
}

TEST_F(UserControllerTest, MoneyOutsideTheBankrollIsKept) {
  Start();
  user.SetMoney(5000);
  user.SetBankRoll(1000);
  EXPECT_EQ(user.Money(), 5000);
  EXPECT_EQ(user.StartBankroll(), 1000);
  // The difference counts, not the new value: 500 more in the bankroll make 5500 in all, with 4000
  // still outside.
  user.BankRoll(1500);
  EXPECT_EQ(user.Money(), 5500);
  EXPECT_EQ(user.HighestMoney(), 5500);

  // In the next run too, before the player has chosen again.
  Start();
  // The 4000 outside must have been restored by Init(), or the money would drop to 1400 here.
  user.BankRoll(1400);
  EXPECT_EQ(user.Money(), 5400);
}

// Half chips are in the bankroll, the money is rounded.
TEST_F(UserControllerTest, AKillInMidRoundBringsWhatLeavingTheTableBrings) {
  for (const int outside : {0, 4000, 4001}) {
    // The stake of 7.5 leaves 991.5. The credits bring that to 999, 998.5 and 992, so the middle
    // one leaves a half that has to be rounded.
    for (const char* credit : {"7.5", "7", "0.5"}) {
      // Builds the same position twice: once to be settled at the table, once to be broken off.
      const auto play = [&] {
        // Assigned in place, because the preferences keep using this very object.
        store = MemoryStore();
        Start();
        user.SetMoney(999 + outside);
        user.SetBankRoll(999);
        user.BankRoll(user.BankRoll() - *Decimal::Parse("7.5"));
        user.KeepMoneyOnTable(*Decimal::Parse(credit));
      };
      play();
      user.BankRoll(user.BankRoll() + *Decimal::Parse(credit));
      const Decimal left = user.Money();
      play();
      // A restart instead of the settlement: the credit noted by KeepMoneyOnTable() has to be paid
      // out here.
      Start();
      EXPECT_EQ(user.Money(), left) << outside << " " << credit;
      // Setting the bankroll to its own value must not round the money a second time.
      user.BankRoll(user.BankRoll());
      EXPECT_EQ(user.Money(), left) << "and so it stays";
    }
  }
}

TEST_F(UserControllerTest, EachGameKeepsItsLastBets) {
  const std::string game = Utility::GetGameName();
  // Entries without the name of a game are shared by the tables. The main bet falls back on its
  // own, while the bet at place 3 ignores it and is 0.
  store.SetString("UserLastBet", "25");  // at another table
  store.SetString("UserLastBet3", "25");
  Start();
  EXPECT_EQ(user.LastBet(), 25);
  EXPECT_EQ(user.LastBet(3), 0) << "nobody has bet there";
  user.LastBet(0, 10);
  user.LastBet(4, 5);
  EXPECT_EQ(user.LastBet(3), 0);
  EXPECT_EQ(user.LastBet(4), 5);
  EXPECT_EQ(store.GetString("UserLastBet4" + game, ""), "5");
  // A new main bet is also written to the shared entry, where the next table finds it.
  EXPECT_EQ(store.GetString("UserLastBet", ""), "10");
}

TEST_F(UserControllerTest, AnAdvertisementBringsMoreWithALargerBetUpToTheMaximum) {
  Start();
  // This is 9327 plus the default bet of 44.
  EXPECT_EQ(user.GetWatchAdsMoney(), 9371);
  user.LastBet(0, 1'000'000'000);
  EXPECT_EQ(user.GetWatchAdsMoney(), 1'000'000'000);
  store.SetString("UserLastBet" + Utility::GetGameName(), "-20000");
  EXPECT_EQ(user.GetWatchAdsMoney(), 9327) << "nobody has bet less than nothing";
  // Adding to the largest amount would overflow, so the limit has to hold for that too.
  store.SetString("UserLastBet" + Utility::GetGameName(), Decimal::Max().ToText());
  EXPECT_EQ(user.GetWatchAdsMoney(), 1'000'000'000);
}

TEST_F(UserControllerTest, HandRecordsChangeOnlyForBetterOnes) {
  Start();
  const std::string best = "Texas Hold'em BonusPokerHighestHand", worst = "Texas Hold'em BonusPokerLowestHand";
  user.LogHighestHand(std::vector{3, 7}, 105, GameType::KAVARI);
  // An equal rank does not replace the record, so Card1 stays 7. After the clearing even the lower
  // rank 12 is accepted.
  user.LogHighestHand(std::vector{4, 8}, 105, GameType::KAVARI);
  EXPECT_EQ(store.GetInt(best + "Rank", 0), 105);
  EXPECT_EQ(store.GetInt(best + "Card1", 0), 7);
  user.ClearHighestHand(GameType::KAVARI);
  user.LogHighestHand(std::vector{4, 8}, 12, GameType::KAVARI);
  EXPECT_EQ(store.GetInt(best + "Card1", 0), 8);

  user.LogLowestHand({std::make_shared<Card>(20)}, 900, GameType::KAVARI);
  // Equal again, this time for the lowest hand: the first card, 20, stays.
  user.LogLowestHand({std::make_shared<Card>(21)}, 900, GameType::KAVARI);
  EXPECT_EQ(store.GetInt(worst + "Card0", 0), 20);
}

TEST_F(UserControllerTest, TheGuideWaitsTwoMinutes) {
  Start();
  EXPECT_TRUE(user.CanShowMoreGameGuide());
  const int64_t now = Utility::ToTicks(Utility::VietnamNow());
  // A tick is 100 nanoseconds. The two times lie 5 seconds on either side of the 120, so a slow
  // test does not tip the result.
  const int64_t second = 10'000'000;
  MyPlayerDataSaver::SetLong("LastTimeShowMoreGame", now - 115 * second);
  EXPECT_FALSE(user.CanShowMoreGameGuide());
  MyPlayerDataSaver::SetLong("LastTimeShowMoreGame", now - 125 * second);
  EXPECT_TRUE(user.CanShowMoreGameGuide());
}

// Wins and saves without end, and tells the bankroll after each save.
[[noreturn]] static void PlayUntilKilled(const std::filesystem::path& file, int toParent) {
  FileStore store(file);
  PreferenceStore::Use(&store);
  UserController& user = UserController::GetInstance();
  user.Init();
  for (;;) {
    user.BankRoll(user.BankRoll() + 1);
    user.Save();
    const int saved = user.BankRoll().ToInt();
    // Sent after the save, so the parent cannot hear of an amount that is not yet stored.
    if (write(toParent, &saved, sizeof saved) != sizeof saved) _exit(1);
  }
}

TEST(PlayerStoreTest, WhatWasSavedSurvivesAKilledProcess) {
  const std::filesystem::path folder = testing::TempDir() + "/player" + std::to_string(getpid());
  std::filesystem::create_directories(folder);
  int saved = 2345;
  for (int run = 0; run < 20; ++run) {
    int ends[2];
    ASSERT_EQ(pipe(ends), 0);
    const pid_t child = fork();
    // The child does not return from this call, so the rest of the loop belongs to the parent.
    if (child == 0) PlayUntilKilled(folder / "player", ends[1]);
    // The parent's copy of the writing end must go, or the reading loop below would wait for ever
    // after the child's death.
    close(ends[1]);
    // Waits for the first report, so at least one save is complete before the kill.
    ASSERT_EQ(read(ends[0], &saved, sizeof saved), static_cast<ssize_t>(sizeof saved));
    // Spreads the kills over different moments below 5 milliseconds: run 1 waits 331 microseconds,
    // run 16 waits 296.
    usleep(static_cast<useconds_t>(run * 331 % 5000));
    kill(child, SIGKILL);
    waitpid(child, nullptr, 0);
    while (read(ends[0], &saved, sizeof saved) == sizeof saved) continue;
    close(ends[0]);

    FileStore store(folder / "player");
    const int found = std::stoi(store.GetString("UserBankRoll", "0"));
    // The child may die between a save and its report, so the file can be one win ahead. Being
    // behind would mean a lost save.
    EXPECT_GE(found, saved);
    EXPECT_LE(found, saved + 1);
  }
  std::filesystem::remove_all(folder);
}
