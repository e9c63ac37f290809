#include "services/developer/TestCloudRealtime.h"

#ifdef DEVELOPER_BUILD

#include "services/JackpotController.h"
#include "services/LocalServer.h"
#include "services/ServerDataKey.h"
#include "services/ServerDataManager.h"
#include "values/Utility.h"

using namespace ServerDataKey;
using Data = ServerDataManager;
using Utility::DebugLog;
using Utility::DebugLogError;

void TestCloudRealtime::Start() {
  Data::Init(true);
  After(0.2f, [this] { RefillPackConfig(); });
}

void TestCloudRealtime::RefillPackConfig() {
  constexpr int kSold[] = {2, 8, 9, 13, 15, 16, 25, 26, 35, 37};
  for (int game = 0; game <= 37; ++game) {
    const bool isSold = std::find(std::begin(kSold), std::end(kSold), game) != std::end(kSold);
    Data::SetData(isSold ? 1 : 0, {Config, EnableRefillPack, std::to_string(game)});
  }
}

void TestCloudRealtime::AdConfig() {
  for (int game = 0; game <= 36; ++game) Data::SetData(66, {Config, RateShowAdsOnLose, std::to_string(game)});
}

void TestCloudRealtime::InitDataJackpot() {
  for (const char* key : {Overall, Blackjack}) {
    Data::SetData(JackpotController::JackPotBetPrice * 5000, {Jackpot, Current, key});
  }
  for (const char* key : {Spanih21, Kavari, LetItRide, MisStud, CaribbeanStud}) {
    Data::SetData(0, {Jackpot, Current, key});
  }
  Data::SetData(INT64_MAX / 100, {Jackpot, Config, Max});
}

void TestCloudRealtime::InitDataGameIsolate() {
  for (const char* key : {Blackjack, Spanih21, Kavari, LetItRide, MisStud, CaribbeanStud, BonusSix, LuckyLadyBlackjack,
                          ThreeCardHoldem, UltimateTexasHoldem, ThreeCardPoker}) {
    Data::SetData(true, {Jackpot, Config, EnableLiveJackpot, key});
  }
}

void TestCloudRealtime::Test() {
  StopTasks();
  Run(BetForever());
}

Task TestCloudRealtime::BetForever() {
  while (true) {
    for (const char* key : {"Cứu trợ", Spanih21, MisStud}) {
      JackpotController::ChangePool(JackpotController::JackPotBetPrice, key);
      co_await NextFrame();
    }
  }
}

void TestCloudRealtime::InitUserConfig() {
  const int64_t now = Utility::ToTicks(Utility::VietnamNow());
  Run(LocalServer::Instance().CreateUserWithUserNamePassword(
      "username", "password", "email", "nickName", 12'312'312, now, "2", 222'222'222, [](const RequestResult& result) {
        const std::string* id = std::get_if<std::string>(&result.data);
        DebugLog("finished " + std::to_string(static_cast<int>(result.errorCode)) + " ---- " + (id ? *id : ""));
      }));
  Data::SetData(1, {User, Config, UserPhoto, Version});
  CloudMap photos;
  for (int i = 0; i < 10; ++i) {
    photos["UserPhotoVersion-" + std::to_string(i)] = "https://casino.example/art/people/" + std::to_string(i) + ".png";
  }
  Data::SetData(photos, {User, Config, UserPhoto, Mapper});
}

void TestCloudRealtime::TestUserAPI() {
  const std::string id = "UID-1000001";
  LocalServer& server = LocalServer::Instance();
  server.SetEmail(id, "new@example.com");
  server.SetLastSeen(id, 123456);
  server.SetMoney(id, 456789);
  server.SetPassword(id, "new password", "password");
  server.SetPhotoID(id, "new photoid");
  server.SetNickName(id, "new nickname");
}

void TestCloudRealtime::TestExist() {
  Run(ReadNode());
}

Task TestCloudRealtime::ReadNode() {
  std::vector<CloudValue> value;
  co_await Data::RequestGet(&value, Data::Kind::Long, {User, Count});
  DebugLog("Number of accounts: " + value.front().Text());
}

void TestCloudRealtime::Test2() {
  Data::RequestSubcribeData<int64_t>([](int64_t value) { DebugLog("value changed " + std::to_string(value)); },
                                     {Jackpot, Current, Overall});
}

#endif
