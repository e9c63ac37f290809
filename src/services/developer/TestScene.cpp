#include "services/developer/TestScene.h"

#ifdef DEVELOPER_BUILD

#include "app/cards/CardView.h"
#include "engine/scene/World.h"
#include "services/AdsManager.h"
#include "services/JackpotController.h"
#include "services/ServerDataManager.h"
#include "services/accounts/CreateUserPanelController.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"
#include "values/Utility.h"

using Utility::DebugLog;
using Utility::DebugLogError;

void TestScene::Update() {
  start += World::Delta();
}

void TestScene::LogTotal() const {
  DebugLog("total: " + std::to_string(total) + " Time passed " + std::to_string(start));
}

void TestScene::OnShowAdsButtonClick() {
  constexpr auto kAuto = AdsManager::AdProvider::AUTO;
  AdsManager& ads = *AdsManager::GetInstancce();
  ads.ShowBannerAds(kAuto);
  if (ads.CanShowInterstitial()) return ads.ForceShowInterstitialAds(kAuto);
  DebugLog("load interstitial ads");
  ads.LoadInterstitialAds(true, kAuto, true);
}

void TestScene::PushMoneyJackpot() {
  StopTasks();
  Run(Push());
}

Task TestScene::Push() {
  ServerDataManager::Init(true);
  while (true) {
    const int amount = Random::Aside().Range(0, 100) % 2 ? 2 : 4;
    JackpotController::ChangePool(amount, "Cứu trợ");
    total += amount;
    LogTotal();
    co_await Seconds(Random::Aside().Range(1.3f, 7.2f));
  }
}

void TestScene::TestParseLong() {
  DebugLog("start test");
  for (const char* text : {"", "true", "false", "True", "False"}) DebugLog(Utility::ParseBool(text) ? "True" : "False");
  for (const char* text : {"dfsfsdf", "", "1", "2.5"}) DebugLog(std::to_string(Utility::ParseLong(text)));
  DebugLog("end test");
}

void TestScene::TestUnAffectedUser() {
  MyPlayerDataSaver::SetInt(PlayerPrefKey::UserMoney, 1234);
}

void TestScene::TestAffectedUser() {
  MyPlayerDataSaver::SetString(PlayerPrefKey::UserMoney, "1231");
}

void TestScene::ShowNewAccount() {
  CreateUserPanelController::GetInstance()->Show(true);
}

void TestScene::ShowCards() {
  float x = -480;
  for (const int id : {10, 11, 1, 17, 18}) {
    CardView* card = CardView::Make(Owner(), {x, -280});
    card->SetID(id);
    card->ShowNoAnim();
    x += 240;
  }
}

void TestScene::DoTest() {
  constexpr int kRounds = 100'000;
  int single = 0, six = 0;
  const auto draw = [] { return Random::Aside().Range(0, 200); };
  for (int round = 0; round < kRounds; ++round) {
    const int first = draw(), drawn = draw();
    single += first == drawn;
    for (int i = 0; i < 6; ++i) {
      int other = draw();
      while (other == first) other = draw();
      six += other == drawn;
    }
  }
  for (const int count : {single, six}) {
    DebugLogError(std::to_string(count) + ": " + std::to_string(count * 100.0 / kRounds) + " %");
  }
}

#endif
