#include "services/SecondNetworkAdsManager.h"

#include "engine/device/Clients.h"
#include "services/Persistent.h"
#include "services/ServiceSettings.h"
#include "values/Utility.h"

using Utility::DebugLog;

constexpr float kRetry = 3;

static SecondAdNetwork& Network() {
  return *Clients::Current().secondAds;
}

static void LogFailure(const std::string& placement, const AdFailure& failure) {
  for (const std::string& line : {placement, failure.cause, failure.message}) DebugLog(line);
}

void SecondNetworkAdsManager::SetAdsId() {
  adsIDInterstitial = ServiceSettings::Get("ads.second.game");
}

void SecondNetworkAdsManager::Init() {
  Network().Initialize(adsIDInterstitial, false, WhileAlive(this, [this](const AdFailure& failure) {
                         _finishInit = !failure;
                         if (!failure) return DebugLog("The second advertising network is ready");
                         LogFailure(adsIDInterstitial, failure);
                         World::SetTimeScale(1);
                       }));
}

std::string SecondNetworkAdsManager::Placement() const {
  return ServiceSettings::Get(_adsVolume > 0 ? "ads.second.interstitial" : "ads.second.mutedInterstitial");
}

void SecondNetworkAdsManager::SetAdsVolume(float volume) {
  const bool hadSound = std::exchange(_adsVolume, volume) > 0;
  if (hadSound != (volume > 0)) LoadInterstitialAds();
}

bool SecondNetworkAdsManager::IsInterstitialAdsAvailable() {
  return Network().IsInitialized() && _isInterstitialAvailable;
}

void SecondNetworkAdsManager::LoadInterstitialAds() {
  DebugLog("LoadInterstitialAds, ads volume: " + std::to_string(_adsVolume));
  ++_countReloadInterstitialAds;
  const std::string placement = Placement();
  Network().Load(placement, WhileAlive(this, [this, placement](const AdFailure& failure) {
                   _isInterstitialAvailable = !failure;
                   if (!failure) return DebugLog(placement);
                   LogFailure(placement, failure);
                   After(kRetry, [this] {
                     if (_countReloadInterstitialAds < MAX_RETRY_RELOAD_ADS) LoadInterstitialAds();
                   });
                 }));
}

void SecondNetworkAdsManager::ShowInterstitialAds() {
  DebugLog("ShowInterstitialAds, ads volume: " + std::to_string(_adsVolume));
  _countReloadInterstitialAds = 0;
  const std::string placement = Placement();
  SecondAdNetwork::ShowEvents events;
  events.started = events.clicked = [placement] { DebugLog(placement); };
  events.completed = WhileAlive(this, [this, placement](const std::string& state) {
    DebugLog(placement + " " + state);
    LoadInterstitialAds();
  });
  events.failed = WhileAlive(this, [this, placement](const AdFailure& failure) {
    LogFailure(placement, failure);
    LoadInterstitialAds();
  });
  Network().Show(placement, events);
}
