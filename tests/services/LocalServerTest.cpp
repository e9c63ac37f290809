#include "services/LocalServer.h"
#include "services/Online.h"

class LocalServerTest : public Online {
 protected:
  LocalServerTest() {
    ServerDataManager::DeleteData({"User"});
    Step(0.2f);
  }
  LocalServer::Callback Keep() {
    return [this](const RequestResult& answer) {
      result = answer;
      ++answers;
    };
  }
  Task Create(const std::string& name, const std::string& email, const std::string& nickName) {
    return server.CreateUserWithUserNamePassword(name, "secret", email, nickName, 500, 77, "3", Decimal::Max(), Keep());
  }
  Task Check(const std::string& name, const std::string& email, const std::string& nickName) {
    return server.CheckUserValid(name, email, nickName, Keep());
  }
  std::string ID() const { return std::get<std::string>(result.data); }
  CloudValue Owner(const char* index, const std::string& text) { return Stored({"User", "Mapper", index, text}); }

  LocalServer& server = LocalServer::Instance();
  RequestResult result;
  int answers = 0;
};

TEST_F(LocalServerTest, AnAccountIsCreatedAndRead) {
  ASSERT_TRUE(Finish(Create("ann", "ann@example.com", "Ann")));
  EXPECT_EQ(ID(), "UID-1000001");
  EXPECT_EQ(Stored({"User", "Count"}), CloudValue(1));
  EXPECT_EQ(Owner("Email", "ann@example.com"), CloudValue("UID-1000001"));

  const auto user = std::make_shared<UserDataModel>();
  ASSERT_TRUE(Finish(server.GetBasicInfo("UID-1000001", user, Keep())));
  ASSERT_TRUE(Finish(server.GetSecurityInfo("UID-1000001", user, Keep())));
  EXPECT_EQ(user->nickName, "Ann");
  EXPECT_EQ(user->money, 500);
  EXPECT_EQ(user->highestMoney, INT64_MAX);
  EXPECT_EQ(user->joinDate, 77);
  EXPECT_EQ(user->photoID, "3");
  EXPECT_EQ(user->userName, "ann");
  EXPECT_EQ(user->password.find("secret"), std::string::npos);

  ASSERT_TRUE(Finish(Create("bob", "bob@example.com", "Bob")));
  EXPECT_NE(Stored({"User", "Info", ID(), "Security", "PassWord"}), CloudValue(user->password));
  ASSERT_TRUE(Finish(server.GetBasicInfo("UID-5", {}, Keep())));
  EXPECT_EQ(result.errorCode, ErrorCode::UserNotExist);
}

TEST_F(LocalServerTest, NamesBelongToOneAccount) {
  ASSERT_TRUE(Finish(Create("ann", "ann@example.com", "Ann")));
  const std::string ann = ID();
  struct Case {
    const char *name, *email, *nickName;
    ErrorCode code;
  };
  const Case cases[] = {{"ann", "ann@example.com", "x", ErrorCode::DuplicateUserName},
                        {"x", "ann@example.com", "Ann", ErrorCode::DuplicateEmail},
                        {"x", "x", "Ann", ErrorCode::DuplicateNickName},
                        {"x", "x", "x", ErrorCode::Success}};
  for (const Case& one : cases) {
    ASSERT_TRUE(Finish(Check(one.name, one.email, one.nickName)));
    EXPECT_EQ(result.errorCode, one.code) << one.name << one.email << one.nickName;
  }
  // Whoever checked earlier finds the name taken by now, and leaves nothing behind.
  ASSERT_TRUE(Finish(Create("x", "x", "Ann")));
  EXPECT_EQ(result.errorCode, ErrorCode::DuplicateNickName);
  EXPECT_EQ(Owner("NickName", "Ann"), CloudValue(ann));
  Step(0.2f);
  EXPECT_EQ(Owner("Email", "x"), CloudValue());
  EXPECT_EQ(Stored({"User", "Info", "UID-1000002"}), CloudValue());
}

TEST_F(LocalServerTest, AGuestGetsTextsFromItsOwnNumber) {
  ASSERT_TRUE(Finish(server.CreateGuestUser(44, Keep())));
  EXPECT_EQ(ID(), "UID-1000001");
  EXPECT_EQ(Owner("UserName", "UserName-Guest-1000000"), CloudValue("UID-1000001"));
  EXPECT_EQ(Owner("NickName", "NickName-Guest-1000000"), CloudValue("UID-1000001"));
  ASSERT_TRUE(Finish(server.CreateGuestUser(44, Keep())));
  EXPECT_EQ(Owner("Email", "Email-Guest-1000001"), CloudValue("UID-1000002"));
}

TEST_F(LocalServerTest, AChangedNameFreesTheOldOne) {
  ASSERT_TRUE(Finish(Create("ann", "ann@example.com", "Ann")));
  const std::string ann = ID();
  ASSERT_TRUE(Finish(Create("bob", "bob@example.com", "Bob")));

  server.SetNickName(ann, "Bob", Keep());
  Step(1);
  EXPECT_EQ(result.errorCode, ErrorCode::DuplicateNickName);
  EXPECT_EQ(Stored({"User", "Info", ann, "Basic", "NickName"}), CloudValue("Ann"));
  server.SetNickName(ann, "Anna", Keep());
  Step(1);
  EXPECT_EQ(result.errorCode, ErrorCode::Success);
  EXPECT_EQ(Owner("NickName", "Anna"), CloudValue(ann));
  EXPECT_EQ(Owner("NickName", "Ann"), CloudValue());

  ASSERT_TRUE(Finish(server.ChangeUserData(ann, "ann", "new", "a@example.com", "Anna", 5, 6, "7", 8, Keep())));
  EXPECT_EQ(result.errorCode, ErrorCode::Success);
  Step(0.2f);
  EXPECT_EQ(Owner("UserName", "ann"), CloudValue(ann));
  EXPECT_EQ(Owner("Email", "a@example.com"), CloudValue(ann));
  EXPECT_EQ(Owner("Email", "ann@example.com"), CloudValue());
}

TEST_F(LocalServerTest, ANameWhoseAccountNeverCameToBeIsFree) {
  ServerDataManager::SetData("UID-77", {"User", "Mapper", "NickName", "Ann"});
  Step(0.2f);
  ASSERT_TRUE(Finish(Check("ann", "ann@example.com", "Ann")));
  EXPECT_EQ(result.errorCode, ErrorCode::Success);
  ASSERT_TRUE(Finish(Create("ann", "ann@example.com", "Ann")));
  EXPECT_EQ(result.errorCode, ErrorCode::Success);
  EXPECT_EQ(Owner("NickName", "Ann"), CloudValue(ID()));
}

// Not being answered is no reason to lose what one has.
TEST_F(LocalServerTest, AFailedChangeLeavesTheNamesAlone) {
  ASSERT_TRUE(Finish(Create("ann", "ann@example.com", "Ann")));
  const std::string ann = ID();
  server.SetNickName(ann, "Anna", Keep());
  Step(0.06f);
  Cloud().fails = true;
  Step(20);
  EXPECT_NE(result.errorCode, ErrorCode::Success);
  Cloud().fails = false;
  EXPECT_EQ(Owner("NickName", "Ann"), CloudValue(ann));
  EXPECT_EQ(Stored({"User", "Info", ann, "Basic", "NickName"}), CloudValue("Ann"));
}

TEST_F(LocalServerTest, APasswordIsChangedByWhoKnowsIt) {
  ASSERT_TRUE(Finish(Create("ann", "ann@example.com", "Ann")));
  const std::string ann = ID();
  const std::pair<const char*, ErrorCode> tries[] = {
      {"guess", ErrorCode::NotFound}, {"secret", ErrorCode::Success}, {"secret", ErrorCode::NotFound}};
  for (const auto& [old, code] : tries) {
    server.SetPassword(ann, "new", old, Keep());
    Step(1);
    EXPECT_EQ(result.errorCode, code) << old;
  }
}

TEST_F(LocalServerTest, WithoutANetworkEachRequestGivesUpOnceAndCreatesNothing) {
  Cloud().offline = true;
  const double start = time;
  ASSERT_TRUE(Finish(Check("x", "x", "x")));
  EXPECT_EQ(result.errorCode, ErrorCode::TimeOut);
  EXPECT_NEAR(time - start, 10, 1);
  ASSERT_TRUE(Finish(Create("x", "x", "x")));
  EXPECT_EQ(result.errorCode, ErrorCode::NotConnected);
  ASSERT_TRUE(Finish(server.GetBasicInfo("UID-1", {}, Keep())));
  EXPECT_EQ(result.errorCode, ErrorCode::NotConnected);
  ASSERT_TRUE(Finish(server.ChangeUserData("UID-1", "x", "x", "x", "x", 0, 0, "", 0, Keep())));
  EXPECT_EQ(result.errorCode, ErrorCode::NotConnected);
  EXPECT_EQ(answers, 4);

  Cloud().offline = false;
  Cloud().fails = true;
  ASSERT_TRUE(Finish(Check("x", "x", "x")));
  EXPECT_EQ(result.errorCode, ErrorCode::TimeOut);
  Cloud().fails = false;
  Step(20);
  EXPECT_EQ(Stored({"User"}), CloudValue());
}
