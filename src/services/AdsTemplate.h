// What the advertising manager asks of a network. A format that a network doesn't have is never available, and asking
// for it does nothing.
#pragma once

#include "engine/scene/Component.h"

class AdsTemplate : public Component {
 public:
  enum BannerAdsPos { TOP, BOTTOM };

  explicit AdsTemplate(const char* name) : name(name) {}
  const char* const name;  // for the log

  void OnAdd() override { Init(); }
  // The network is ready for requests.
  bool FinishInit() const { return _finishInit; }
  // Ends the quick retries of loads that fail.
  void StopReloadAds() { _countReloadInterstitialAds = MAX_RETRY_RELOAD_ADS; }
  virtual void SetAdsVolume(float volume) = 0;

  virtual bool IsInterstitialAdsAvailable() = 0;
  virtual void ShowInterstitialAds() = 0;
  virtual void LoadInterstitialAds() = 0;

  // A reward that the player has earned is told by the event OnFinishWatchRewarded.
  virtual bool IsRewardedAdsAvailable() { return false; }
  virtual void ShowRewardedAds() {}
  virtual void LoadRewardedAds() {}
  virtual bool IsRewardedInterstitialAdsAvailable() { return false; }
  virtual void ShowRewardedInterstitialAds() {}
  virtual void LoadRewardedInterstitialAds() {}

  virtual bool IsRewardedVideoAvailable() { return false; }
  virtual void ShowRewardedVideo(std::function<void(bool)>) {}

  virtual bool IsBannerAdsAvailable() { return true; }
  virtual bool IsBannerAdsShowing() { return false; }
  virtual void ShowBannerAds(BannerAdsPos) {}
  virtual void HideBannerAds() {}

 protected:
  virtual void Init() = 0;

  static constexpr int MAX_RETRY_RELOAD_ADS = 3;
  bool _finishInit = false;
  int _countReloadInterstitialAds = 0;
};
