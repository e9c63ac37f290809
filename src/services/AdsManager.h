// Decides when an advertisement is shown, and which network serves it. There is always one manager; until
// ConnectServices gives it the networks it shows nothing and answers as when no advertisement is ready.
//
//   AdsManager::GetInstancce()->LoadInterstitialAds(true, AdsManager::AdProvider::AUTO, true);  // a table opens
//   AdsManager::GetInstancce()->CheckAndShowInterstitialAds(isLose);                            // a round is over
#pragma once

#include <utility>
#include <vector>

#include "engine/scene/Component.h"
#include "values/GameCatalogue.h"

class AdsTemplate;

class AdsManager : public Component {
 public:
  // AUTO stands for the first network that has what is asked for; to load or hide, for each of them.
  enum class AdProvider { NONE, SECOND_NETWORK, RESERVED_NETWORK, AUTO, FIRST_NETWORK };

  static AdsManager* GetInstancce();
  // The game whose advertisements are shown from now on.
  static void SetAdsId(GameType game);

  // Half a second later the networks are there, in the order that the player's store tells.
  void StartNetworks();

  // ---- interstitials
  void LoadInterstitialAds(bool waitForInit, AdProvider provider, bool willLoadRewarded);
  // At the end of a round: only now and then, and after a lost one more seldom. True when one was asked for.
  bool CheckAndShowInterstitialAds(bool isLose);
  // When money runs short: one in ten seconds at most.
  void CheckAndShowInterstitialAdsNotEnoughMoney();
  // Without these limits.
  void ShowInterstitialAds(AdProvider provider);
  void ForceShowInterstitialAds(AdProvider provider) { ShowInterstitialAds(provider); }
  bool CanShowInterstitial() const;
  void SetInterstitialAdsInterval(float seconds);
  // Lets the time until the next one run, if it doesn't yet.
  void InitAdsStartTime();

  // ---- rewards: the event OnFinishWatchRewarded tells that one was earned, or that there was nothing to watch
  void ShowRewardedAds(AdProvider provider = AdProvider::AUTO);
  void ShowRewardedInterstitialAds(AdProvider provider = AdProvider::AUTO);

  // ---- banners: the game shows none
  void ShowBannerAds(AdProvider) {}
  void HideBannerAds(AdProvider provider);
  bool IsBannerAdsShowing(AdProvider provider) const;
  bool CanShowBanner() const;

  // ---- videos: no network has any
  bool IsVideoAdsAvailable(AdProvider provider) const;
  void ShowRewardedVideo(std::function<void(bool)> finished, AdProvider provider);

  // Advertisements are as loud as the softer of the two that isn't silent.
  void SetAdsVolume(float sfxVolume, float bgMusicVolume);
  float GetFactorDelayAds() const { return 1; }

  // ---- settings
  void SetAdsPriority(AdProvider provider);
  // The other networks are not used again.
  void SetOnlyOneAdsProvider(AdProvider provider);
  // Reads the settings anew from the cloud. Those that can't be read stay.
  void CheckConfig();
  // The same for who waits for it: `*isRead` becomes false when a setting couldn't be read.
  Task ReadConfig(bool* isRead);
  void ConfigAdReward(int adRewardType, int interval);

  bool _forceShowAds = false;  // for developers: after each round
  bool EnableSurveyAds = false;
  bool EnableVideoReward = false;
  bool EnableRewardAds = false;
  int AdsRewardType = 0;
  int WinAdRewardInterval = 3;

 private:
  struct Format;
  using Adapter = std::pair<AdProvider, AdsTemplate*>;

  Task CreateNetworks();
  void Init();
  void ApplyPriority(int setting);
  Task CheckAdsNetwork(bool* isRead);
  Task CheckAdsInterval(bool* isRead);
  Task Load(bool waitForInit, AdProvider provider, bool willLoadRewarded);
  void ShowRewarded(const Format& format, AdProvider provider);
  // The adapters that `provider` stands for.
  std::vector<Adapter> Of(AdProvider provider) const;

  Running _start;
  std::vector<Adapter> _listAds;  // the first is asked first
  float _interstitialAdsInterval = 120;
  int _rateShowAdsOnLose = 70;  // in percent
  // In game time; 0 until they run.
  double _lastTimeShowInterstitialAds = 0;
  double _lastTimeShowInterstitialAdsNotEnoughMoney = 0;
};
