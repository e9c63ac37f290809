#include <gtest/gtest.h>

#include "engine/base/MemoryStore.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class MyPlayerDataSaverTest : public testing::Test {
 protected:
  struct Disk : MemoryStore {
    bool isFull = false;
    bool Flush() override { return !isFull; }
  };

  MyPlayerDataSaverTest() {
    PreferenceStore::Use(&_disk);
    MyPlayerDataSaver::DidChange = false;
  }
  ~MyPlayerDataSaverTest() override { PreferenceStore::Use(nullptr); }

  Disk _disk;
};

TEST_F(MyPlayerDataSaverTest, StoresLongAndMoneyAsText) {
  MyPlayerDataSaver::SetLong("Time", -5);
  EXPECT_EQ(_disk.GetString("Time", ""), "-5");
  EXPECT_EQ(MyPlayerDataSaver::GetLong("Time", 0), -5);
  EXPECT_EQ(MyPlayerDataSaver::GetInt("Time", 7), 7);

  const Decimal money = *Decimal::Parse("26409387504754779197847983.50");
  MyPlayerDataSaver::SetDecimal("Money", money);
  EXPECT_EQ(_disk.GetString("Money", ""), "26409387504754779197847983.50");
  EXPECT_EQ(MyPlayerDataSaver::GetDecimal("Money", 0).ToText(), money.ToText());
}

TEST_F(MyPlayerDataSaverTest, WhatCannotBeReadIsTheDefault) {
  _disk.SetString("Bad", "12x");
  _disk.SetInt("Old", 500);
  for (const char* key : {"Bad", "Old", "Missing"}) {
    EXPECT_EQ(MyPlayerDataSaver::GetLong(key, 9), 9);
    EXPECT_EQ(MyPlayerDataSaver::GetDecimal(key, *Decimal::Parse("4.40")).ToText(), "4.40");
  }
  EXPECT_FALSE(_disk.Has("Missing"));
  _disk.SetInt("Two", 2);
  EXPECT_FALSE(MyPlayerDataSaver::GetBool("Two", true));
  EXPECT_TRUE(MyPlayerDataSaver::GetBool("Missing", true));
}

TEST_F(MyPlayerDataSaverTest, KnowsWhatWaitsToBeSaved) {
  MyPlayerDataSaver::SetBool(PlayerPrefKey::DidPlayNewGame, true);
  EXPECT_FALSE(MyPlayerDataSaver::DidChange);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::UserRefillMoneyCount, 1);
  EXPECT_TRUE(MyPlayerDataSaver::DidChange);
  _disk.isFull = true;
  MyPlayerDataSaver::Save();
  EXPECT_TRUE(MyPlayerDataSaver::DidChange);
  _disk.isFull = false;
  MyPlayerDataSaver::Save();
  EXPECT_FALSE(MyPlayerDataSaver::DidChange);
}
