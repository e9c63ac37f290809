// The second advertising network: interstitials, with or without sound.
#pragma once

#include "engine/device/AdNetwork.h"
#include "services/AdsTemplate.h"

class SecondNetworkAdsManager : public AdsTemplate {
 public:
  SecondNetworkAdsManager() : AdsTemplate("SecondNetworkAdsManager") {}

  // All games are one to this network. It counts when the network starts.
  static void SetAdsId();

  // Loads the other kind when the sound goes on or off.
  void SetAdsVolume(float volume) override;
  bool IsInterstitialAdsAvailable() override;
  void ShowInterstitialAds() override;
  void LoadInterstitialAds() override;

 private:
  void Init() override;
  std::string Placement() const;

  static inline std::string adsIDInterstitial;

  float _adsVolume = 1;
  bool _isInterstitialAvailable = false;
};
