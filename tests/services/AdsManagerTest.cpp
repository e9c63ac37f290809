#include "engine/scene/Delay.h"
#include "services/AdsManager.h"
#include "services/Online.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"

using enum AdsManager::AdProvider;

class AdsManagerTest : public Online {
 protected:
  AdsManagerTest() { Open(GameType::SPANISH21); }

  // The manager with its networks, at 30 seconds of play, with an interstitial loaded unless they are offline.
  AdsManager& Start() {
    AdsManager::SetAdsId(GameType::SPANISH21);
    AdsManager& ads = *AdsManager::GetInstancce();
    ads.StartNetworks();
    ads.LoadInterstitialAds(true, AUTO, true);
    Step(30 - static_cast<float>(World::GameTime()));
    return ads;
  }
  static void SetOffline(bool isOffline) {
    StandIn::Of(Clients::Current().firstAds).offline = isOffline;
    StandIn::Of(Clients::Current().secondAds).offline = isOffline;
  }
  void SetConfig(const char* name, int game, const CloudValue& value) {
    ServerDataManager::SetData(value, {"Config", name, std::to_string(game)});
    Step(0.2f);
  }
};

TEST_F(AdsManagerTest, WithoutNetworksNothingIsShownAndRewardsAreStillGranted) {
  AdsManager& ads = *AdsManager::GetInstancce();
  int rewards = 0;
  Events::Add(MessengerDefine::OnFinishWatchRewarded, World::Scene(), [&] { ++rewards; });
  ads.LoadInterstitialAds(true, AUTO, true);
  ads.ForceShowInterstitialAds(AUTO);
  ads.ShowRewardedAds();
  EXPECT_FALSE(ads.CanShowInterstitial());
  EXPECT_EQ(rewards, 1);
  EXPECT_TRUE(shown.empty());
}

TEST_F(AdsManagerTest, RoundsShowAnAdvertisementOnceTheIntervalIsOver) {
  AdsManager& ads = Start();
  ads.SetInterstitialAdsInterval(120);
  EXPECT_FALSE(ads.CheckAndShowInterstitialAds(false));
  Step(40);
  EXPECT_FALSE(ads.CheckAndShowInterstitialAds(false));
  Step(1.2f);
  EXPECT_TRUE(ads.CheckAndShowInterstitialAds(false));
  EXPECT_FALSE(ads.CheckAndShowInterstitialAds(false));
  EXPECT_EQ(shown.size(), 1u);
}

TEST_F(AdsManagerTest, RunningOutOfMoneyShowsOneInTenSeconds) {
  AdsManager& ads = Start();  // the clock runs since second 20
  Step(1);
  ads.CheckAndShowInterstitialAdsNotEnoughMoney();
  ads.CheckAndShowInterstitialAdsNotEnoughMoney();
  EXPECT_EQ(shown.size(), 1u);
  Step(9);
  ads.CheckAndShowInterstitialAdsNotEnoughMoney();
  EXPECT_EQ(shown.size(), 1u);
  Step(1);
  ads.CheckAndShowInterstitialAdsNotEnoughMoney();
  EXPECT_EQ(shown.size(), 2u);
}

TEST_F(AdsManagerTest, ARewardIsToldOnceWhenItIsEarned) {
  AdsManager& ads = Start();
  int rewards = 0;
  Events::Add(MessengerDefine::OnFinishWatchRewarded, World::Scene(), [&] { ++rewards; });
  accepts = false;
  ads.ShowRewardedInterstitialAds();
  Step(1);
  EXPECT_EQ(rewards, 0);
  ads.LoadInterstitialAds(true, AUTO, true);
  Step(1);
  accepts = true;
  ads.ShowRewardedInterstitialAds();
  Step(1);
  EXPECT_EQ(rewards, 1);
  EXPECT_EQ(shown, std::vector(2, PlaceholderKind::RewardedInterstitial));
}

TEST_F(AdsManagerTest, AfterATimeOfflineAdvertisementsComeBack) {
  SetOffline(true);
  AdsManager& ads = Start();
  for (int round = 0; round < 20; ++round) ads.ForceShowInterstitialAds(AUTO);
  Step(60);
  EXPECT_TRUE(shown.empty());
  EXPECT_LT(Delays::Count(), 5);  // retries don't pile up
  SetOffline(false);
  Step(8);
  ads.ForceShowInterstitialAds(AUTO);
  EXPECT_EQ(shown.size(), 1u);
}

TEST_F(AdsManagerTest, SettingsFromTheCloudLastAndFailedReadsChangeNothing) {
  const int game = static_cast<int>(GameType::SPANISH21);
  AdsManager& ads = Start();
  SetConfig("AdConfig", 0, 4);
  SetConfig("AdsInterval", game, 33);
  SetConfig("RateShowAdsOnLose", game, -5);
  ads.CheckConfig();
  Step(5);
  const auto check = [this] {
    EXPECT_EQ(store.GetInt("AdsPriorityProviderID", 0), 4);
    EXPECT_EQ(store.GetInt(Utility::GetGameName() + "AdsInterval", 0), 33);
    EXPECT_EQ(store.GetInt(Utility::GetGameName() + "RateShowAdsOnLose", 0), 70);
    EXPECT_EQ(GameSetting::GetShowAdsInterval(), 33);
  };
  check();
  Cloud().fails = true;
  ads.CheckConfig();
  Step(5);
  check();

  // Only the second network is left, and it stays so.
  ads.SetAdsPriority(FIRST_NETWORK);
  ads.ForceShowInterstitialAds(FIRST_NETWORK);
  EXPECT_TRUE(shown.empty());
  ads.ForceShowInterstitialAds(SECOND_NETWORK);
  EXPECT_EQ(shown.size(), 1u);
}
