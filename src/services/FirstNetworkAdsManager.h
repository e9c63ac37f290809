// The first advertising network: interstitials, two kinds of rewarded advertisements, and banners.
#pragma once

#include "engine/device/AdNetwork.h"
#include "services/AdsTemplate.h"

enum class GameType;

class FirstNetworkAdsManager : public AdsTemplate {
 public:
  FirstNetworkAdsManager() : AdsTemplate("FirstNetworkAdsManager") {}

  // The units that are loaded from now on. A game without a rewarded interstitial of its own leaves that one as it is.
  static void SetAdsId(GameType game);
  static void SetRewardedAdsId(GameType game);
  static void SetRewardedInterstitialAdsId(GameType game);

  void SetAdsVolume(float volume) override;
  // Starts to load one where there's none.
  bool IsInterstitialAdsAvailable() override;
  void ShowInterstitialAds() override;
  void LoadInterstitialAds() override;
  bool IsRewardedAdsAvailable() override { return IsReady(_rewardedAd); }
  void ShowRewardedAds() override { ShowRewarded(_rewardedAd); }
  void LoadRewardedAds() override;
  bool IsRewardedInterstitialAdsAvailable() override { return IsReady(_rewardedInterstitialAd); }
  void ShowRewardedInterstitialAds() override { ShowRewarded(_rewardedInterstitialAd); }
  void LoadRewardedInterstitialAds() override;
  void ShowBannerAds(BannerAdsPos position) override;
  void HideBannerAds() override;

 private:
  using Ad = std::shared_ptr<FullScreenAd>;

  void Init() override;
  static bool IsReady(const Ad& ad) { return ad && ad->CanShow(); }
  void RetryInterstitial();
  // Puts a new one into `ad`, unless the one there can still be shown.
  void LoadRewarded(Ad& ad, FirstAdNetwork::Format format, const std::string& unitID, const std::string& keyword);
  static void ShowRewarded(const Ad& ad);

  static inline std::string adsIDInterstitial, _adsIDRewarded, _adsIDRewardedInterstitial;

  Ad _interstitial, _rewardedAd, _rewardedInterstitialAd;
  std::unique_ptr<BannerAd> bannerView;
  int countShowFail = 0;  // since the last interstitial that was shown
  bool _isRetrying = false;
};
