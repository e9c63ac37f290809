#include "services/Online.h"
#include "services/ServerDataManager.h"

using Data = ServerDataManager;

class ServerDataManagerTest : public Online {};

TEST_F(ServerDataManagerTest, EachGetterReadsWhatItCan) {
  struct Case {
    CloudValue value;
    int64_t asInt, asLong;
    bool asBool;
  };
  const Case cases[] = {{"12", 12, 12, false},      {2.5, 0, 0, false}, {3'000'000'000, 0, 3'000'000'000, false},
                        {"True", 0, 0, true},       {1, 1, 1, false},   {true, 0, 0, true},
                        {CloudValue(), 0, 0, false}};
  for (const Case& one : cases) {
    Data::SetData(one.value, {"Test"});
    const int64_t id = Data::RequestGetData({"Test"});
    EXPECT_TRUE(Data::IsWaitingTransaction(id));
    Step(1);
    ASSERT_TRUE(Data::IsFinish(id));
    EXPECT_EQ(Data::GetInt(id, false), one.asInt) << one.value.Text();
    EXPECT_EQ(Data::GetLong(id, false), one.asLong) << one.value.Text();
    EXPECT_EQ(Data::GetBool(id, true), one.asBool) << one.value.Text();
    EXPECT_FALSE(Data::IsFinish(id));
  }
}

TEST_F(ServerDataManagerTest, AMissingNodeAndAFailedReadAreToldApart) {
  const int64_t missing = Data::RequestGetData({"Nowhere"});
  Step(1);
  EXPECT_EQ(Data::GetDictionary(missing, false), std::nullopt);
  EXPECT_EQ(Data::GetString(missing, true), std::nullopt);
  Cloud().fails = true;
  const int64_t failed = Data::RequestGetData({"Nowhere"});
  Step(1);
  EXPECT_EQ(Data::GetDictionary(failed, false), CloudMap());
  EXPECT_FALSE(Data::IsFinish(failed));
}

TEST_F(ServerDataManagerTest, OnlyAWholeNumberReplacesAGoodValue) {
  std::optional<int64_t> number = 7;
  for (const CloudValue& value : {CloudValue(), CloudValue("many"), CloudValue(1.5), CloudValue(true)}) {
    Data::SetData(value, {"Number"});
    EXPECT_TRUE(Finish(Data::ReadNumber(&number, 0.1f, {"Number"})));
    EXPECT_EQ(number, 7) << value.Text();
  }
  Data::SetData(9, {"Number"});
  Step(1);
  Cloud().offline = true;
  EXPECT_TRUE(Finish(Data::ReadNumber(&number, 0.1f, {"Number"})));
  EXPECT_EQ(number, 7);
  Cloud().offline = false;
  EXPECT_TRUE(Finish(Data::ReadNumber(&number, 0.1f, {"Number"})));
  EXPECT_EQ(number, 9);
  Data::SetData("0", {"Number"});
  EXPECT_TRUE(Finish(Data::ReadNumber(&number, 0.1f, {"Number"})));
  EXPECT_EQ(number, 0);
}

TEST_F(ServerDataManagerTest, ChangesAtTheSameMomentAllCount) {
  Data::SetData(10, {"Sum"});
  Step(1);
  Data::IncreaseBy(5, {"Sum"});
  Data::ReduceBy(3, {"Sum"});
  const int64_t reserved = Data::RequestIncreaseBy(1, {"Sum"});
  Data::ReduceBy(1, {"Missing"});
  const int64_t first = Data::RequestIncreaseBy(1, {"New"});
  Step(1);
  EXPECT_EQ(Data::GetObject(reserved, true), CloudValue(12));
  EXPECT_EQ(Data::GetObject(first, true), CloudValue(0));
  EXPECT_EQ(Stored({"Sum"}), CloudValue(13));
  EXPECT_EQ(Stored({"Missing"}), CloudValue());
}

TEST_F(ServerDataManagerTest, AnyTextIsANameOfItsOwn) {
  const std::string names[] = {"a.b", "a/b", "a%2Eb", "a%2fb", "", "%", "#$[]\n", "Cứu trợ"};
  int number = 0;
  for (const std::string& name : names) Data::SetData(++number, {"Names", name});
  Step(1);
  number = 0;
  for (const std::string& name : names) EXPECT_EQ(Stored({"Names", name}), CloudValue(++number)) << name;
}

TEST_F(ServerDataManagerTest, TheFirstRootStays) {
  Data::Init(true);
  Data::SetData(1, {"Here"});
  Step(1);
  CloudValue found;
  Clients::Current().cloud->Get({"Production", "Here"},
                                [&](const CloudValue& value, const Failure&) { found = value; });
  Step(1);
  EXPECT_EQ(found, CloudValue(1));
}

TEST_F(ServerDataManagerTest, RequestGetReadsEveryKind) {
  Data::SetData(CloudList{"a", "b"}, {"List"});
  Data::SetData(5, {"Number"});
  std::vector<CloudValue> results;
  EXPECT_TRUE(Finish(Data::RequestGet(&results, Data::Kind::List, {"List"})));
  EXPECT_TRUE(Finish(Data::RequestGet(&results, Data::Kind::Int, {"Number"})));
  EXPECT_TRUE(Finish(Data::RequestGet(&results, Data::Kind::String, {"Number"})));
  EXPECT_EQ(results, (std::vector<CloudValue>{CloudList{"a", "b"}, 5, CloudValue()}));
}
