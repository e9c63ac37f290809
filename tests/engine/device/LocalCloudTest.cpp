#include <gtest/gtest.h>

#include <cmath>

#include "engine/device/LocalCloud.h"
#include "engine/device/Surroundings.h"

namespace {
struct Cloud : Timeline {
  explicit Cloud(const std::string& file = "", const std::string& seed = "", bool isStepped = true)
      : database(mainThread, file, seed, isStepped) {}

  // The failure's code, 0 for none.
  int Set(const CloudDatabase::Path& path, const CloudValue& value) {
    int code = -1;
    database.Set(path, value, [&](const CloudValue&, const Failure& failure) { code = failure.code; });
    Pass(0.1);
    return code;
  }
  CloudValue Get(const CloudDatabase::Path& path) {
    CloudValue result = "no answer";
    database.Get(path, [&](const CloudValue& value, const Failure& failure) {
      result = failure ? CloudValue("failed") : value;
    });
    Pass(0.1);
    return result;
  }

  LocalCloud database;
};

std::optional<CloudValue> AddOne(const CloudValue& value) {
  const int64_t* number = value.As<int64_t>();
  if (!number && !value.IsNothing()) return {};
  return number ? *number + 1 : 1;
}
}  // namespace

TEST(LocalCloud, DeliversValuesInTheirKinds) {
  Cloud cloud;
  const std::pair<CloudValue, CloudValue> cases[] = {
      {5.0, 5},
      {2.5, 2.5},
      {INT64_MAX, INT64_MAX},
      {true, true},
      {"Cứu trợ", "Cứu trợ"},
      {CloudMap{{"0", "a"}, {"1", "b"}}, CloudList{"a", "b"}},
      {CloudMap{{"0", "a"}, {"2", "b"}}, CloudMap{{"0", "a"}, {"2", "b"}}},
      {CloudList(12, 7), CloudList(12, 7)},
      {CloudMap{{"a", {}}, {"b", CloudMap()}}, {}},
  };
  for (const auto& [written, read] : cases) {
    EXPECT_EQ(cloud.Set({"x", "y"}, written), 0);
    EXPECT_TRUE(cloud.Get({"x", "y"}) == read) << read.index() << read.Text();
  }
  EXPECT_TRUE(cloud.Get({"x"}).IsNothing());  // its only child holds nothing
}

TEST(LocalCloud, DeletesANodeAndNothingBesideIt) {
  Cloud cloud("", R"({"a": {"b": 1, "c": 2}, "d": 3})");
  cloud.Set({"a", "b"}, {});
  cloud.Set({"d", "below"}, {});
  EXPECT_TRUE(cloud.Get({}) == CloudValue(CloudMap{{"a", CloudMap{{"c", 2}}}, {"d", 3}}));
}

TEST(LocalCloud, RefusesNamesThatLeadElsewhere) {
  Cloud cloud("", R"({"a": {"b": 1}})");
  for (const std::string name : {"a/b", "a.b", "", "#", "$x", "[0]", "\n"}) {
    EXPECT_NE(cloud.Set({name}, 1), 0) << name;
    EXPECT_NE(cloud.Set({"x"}, CloudMap{{name, 1}}), 0) << name;
    EXPECT_TRUE(cloud.Get({name}) == CloudValue("failed")) << name;
  }
  EXPECT_NE(cloud.Set({"x"}, NAN), 0);
  EXPECT_TRUE(cloud.Get({}) == CloudValue(CloudMap{{"a", CloudMap{{"b", 1}}}}));
}

TEST(LocalCloud, TransactionsLoseNothing) {
  Cloud cloud("", "", false);
  std::vector<int64_t> before;  // filled by the one worker thread
  for (int i = 0; i < 200; ++i) {
    cloud.database.Transact({"count"}, AddOne, [&](const CloudValue& value, const Failure&) {
      before.push_back(value.IsNothing() ? 0 : *value.As<int64_t>());
    });
  }
  std::atomic<bool> isDone = false;
  cloud.database.Get({"count"}, [&](const CloudValue& value, const Failure&) {
    EXPECT_EQ(value.Text(), "200");
    isDone = true;
  });
  cloud.Pass(0.1);
  while (!isDone) std::this_thread::yield();
  ASSERT_EQ(before.size(), 200u);
  for (int i = 0; i < 200; ++i) EXPECT_EQ(before[i], i);
}

TEST(LocalCloud, ATransactionThatGivesUpChangesNothingAndFails) {
  Cloud cloud("", R"({"name": "Ann"})");
  Failure failure;
  cloud.database.Transact({"name"}, AddOne, [&](const CloudValue&, const Failure& f) { failure = f; });
  EXPECT_EQ(cloud.Get({"name"}).Text(), "Ann");
  EXPECT_TRUE(failure);
}

TEST(LocalCloud, TellsOfChangesOnceEachOnTheMainThread) {
  Cloud cloud("", R"({"Jackpot": {"Overall": 10, "Other": 1}})");
  std::string told;
  const auto caller = std::this_thread::get_id();
  const int number = cloud.database.Subscribe({"Jackpot", "Overall"}, [&](const CloudValue& value, const Failure&) {
    EXPECT_EQ(std::this_thread::get_id(), caller);
    told += value.Text() + ",";
  });
  EXPECT_EQ(told, "");
  cloud.Pass(0.1);
  EXPECT_EQ(told, "10,");
  cloud.Set({"Jackpot", "Overall"}, 12);
  cloud.Set({"Jackpot", "Overall"}, 12);
  cloud.Set({"Jackpot", "Other"}, 2);
  cloud.Set({"Jackpot"}, CloudMap{{"Overall", 14}});
  EXPECT_EQ(told, "10,12,14,");
  cloud.database.Unsubscribe(number);
  cloud.Set({"Jackpot", "Overall"}, 16);
  EXPECT_EQ(told, "10,12,14,");
}

TEST(LocalCloud, WithoutANetworkTheAnswerOutlastsThoseWhoLimitTheirWait) {
  Cloud cloud("", R"({"a": 1})");
  cloud.database.fails = true;
  EXPECT_TRUE(cloud.Get({"a"}) == CloudValue("failed"));
  cloud.database.offline = true;
  bool isAnswered = false;
  cloud.database.Get({"a"},
                     [&](const CloudValue&, const Failure& failure) { isAnswered = static_cast<bool>(failure); });
  cloud.Pass(11);
  EXPECT_FALSE(isAnswered);
  cloud.Pass(5);
  EXPECT_TRUE(isAnswered);
}

TEST(LocalCloud, LastsInItsFileAndKeepsADamagedOneAside) {
  const TemporaryFolder folder;
  const std::string file = folder.File("cloud.json"), seed = R"({"a": 1})";
  Cloud(file, seed).Set({"a"}, CloudMap{{"b", 2.5}, {"big", INT64_MAX}});
  EXPECT_TRUE(Cloud(file, seed).Get({"a"}) == CloudValue(CloudMap{{"b", 2.5}, {"big", INT64_MAX}}));
  std::string deep;  // a tree that no stack holds
  for (int i = 0; i < 100'000; ++i) deep += "{\"a\":";
  deep += "1" + std::string(100'000, '}');
  int number = 0;
  for (const std::string& damaged : {std::string("{\"a\": "), deep}) {
    folder.Write("cloud.json", damaged);
    const LogLines log;
    EXPECT_EQ(Cloud(file, seed).Get({"a"}).Text(), "1");
    EXPECT_EQ(log.lines.size(), 1u);
    EXPECT_EQ(folder.Read("cloud.json.damaged-" + std::to_string(++number)), damaged);
  }
  folder.Write("cloud.json", "{}");
  EXPECT_EQ(Cloud(file, seed).Get({"a"}).Text(), "1");
}

TEST(LocalCloud, AFileThatCantBeReadNowIsNeitherDamagedNorOverwritten) {
  const TemporaryFolder folder;
  const LogLines log;
  const std::string file = folder.File("cloud.json");
  std::filesystem::create_directory(file);  // stands for a locked device
  Cloud cloud(file, R"({"a": 1})");
  std::string told;
  cloud.database.Subscribe({"a"}, [&](const CloudValue& value, const Failure&) { told += value.Text() + ","; });
  EXPECT_NE(cloud.Set({"a"}, 2), 0);
  ASSERT_TRUE(std::filesystem::remove(file));
  folder.Write("cloud.json", R"({"a": 7})");
  EXPECT_EQ(cloud.Get({"a"}).Text(), "7");
  cloud.Pass(0.1);
  EXPECT_EQ(told, ",7,");
}

TEST(LocalCloud, AValueThatCannotBeKeptIsNotTaken) {
  const TemporaryFolder folder;
  Cloud cloud(folder.File("cloud.json"), R"({"a": 1})");
  std::filesystem::create_directory(folder.File("cloud.json.new"));
  EXPECT_NE(cloud.Set({"a"}, 2), 0);
  EXPECT_EQ(cloud.Get({"a"}).Text(), "1");
}
