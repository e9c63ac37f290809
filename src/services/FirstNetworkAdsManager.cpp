#include "services/FirstNetworkAdsManager.h"

#include "engine/device/Clients.h"
#include "services/Persistent.h"
#include "services/ServiceSettings.h"
#include "values/MessengerDefine.h"
#include "values/Utility.h"

using Utility::DebugLog;
using Utility::DebugLogError;
using Format = FirstAdNetwork::Format;

constexpr double kFirstShow = 20;  // seconds of play before the first interstitial
constexpr float kReload = 5, kRetry = 7, kLateRetry = 69;

static FirstAdNetwork& Network() {
  return *Clients::Current().firstAds;
}

// ---- units

static std::string UnitOf(const char* format, GameType game) {
  const std::string own = ServiceSettings::GetOfGame(format, game);
  return own.empty() ? ServiceSettings::Get(format) : own;
}

void FirstNetworkAdsManager::SetAdsId(GameType game) {
  adsIDInterstitial = UnitOf("ads.first.interstitial", game);
  DebugLogError("SetAdsId: " + Utility::GetGameNameFromGameType(game) + " " + adsIDInterstitial);
}

void FirstNetworkAdsManager::SetRewardedAdsId(GameType game) {
  _adsIDRewarded = UnitOf("ads.first.rewarded", game);
  DebugLogError("SetRewardedAdsId: " + Utility::GetGameNameFromGameType(game) + " " + _adsIDRewarded);
}

void FirstNetworkAdsManager::SetRewardedInterstitialAdsId(GameType game) {
  const std::string own = ServiceSettings::GetOfGame("ads.first.rewardedInterstitial", game);
  if (!own.empty()) _adsIDRewardedInterstitial = own;
  DebugLogError("SetRewardedInterstitialAdsId: " + Utility::GetGameNameFromGameType(game) + " " + own);
}

void FirstNetworkAdsManager::Init() {
  Network().Initialize(WhileAlive(this, [this] {
    DebugLog("The first advertising network is ready");
    _finishInit = true;
    Network().SetTestDevices(ServiceSettings::GetList("ads.first.testDevices"));
  }));
}

void FirstNetworkAdsManager::SetAdsVolume(float volume) {
  DebugLog("set FirstNetworkAdsManager volume:" + std::to_string(volume));
  Network().SetVolume(volume);
}

// ---- interstitials

bool FirstNetworkAdsManager::IsInterstitialAdsAvailable() {
  if (_interstitial) return _interstitial->CanShow();
  LoadInterstitialAds();
  return false;
}

static void LogEvents(FullScreenAd& ad) {
  ad.events.paid = [](int64_t value, const std::string& currency) {
    DebugLog("Interstitial ad paid " + std::to_string(value) + " " + currency + ".");
  };
  ad.events.impression = [] { DebugLog("Interstitial ad recorded an impression."); };
  ad.events.clicked = [] { DebugLog("Interstitial ad was clicked."); };
  ad.events.opened = [] { DebugLog("Interstitial ad full screen content opened."); };
  ad.events.closed = [] { DebugLog("Interstitial ad full screen content closed."); };
  ad.events.failedToOpen = [](const AdFailure& failure) {
    DebugLogError("Interstitial ad failed to open full screen content with error : " + failure.message);
  };
}

void FirstNetworkAdsManager::LoadInterstitialAds() {
  if (IsReady(_interstitial)) return;
  _interstitial = nullptr;
  DebugLog("Loading the interstitial ad.");
  const auto loaded = [this, unit = adsIDInterstitial](const Ad& ad, const AdFailure& failure) {
    if (!ad) {
      for (const std::string& line :
           {std::to_string(failure.code), failure.domain, failure.cause, failure.responseID}) {
        DebugLog(line);
      }
      return RetryInterstitial();
    }
    DebugLog("Interstitial ad id: " + unit + " loaded with response : " + ad->Response());
    LogEvents(*ad);
    _interstitial = ad;
  };
  Network().Load(Format::Interstitial, adsIDInterstitial, "", WhileAlive(this, loaded));
}

// One retry waits at a time, however many loads have failed.
void FirstNetworkAdsManager::RetryInterstitial() {
  if (std::exchange(_isRetrying, true)) return;
  const auto load = [this] {
    _isRetrying = false;
    LoadInterstitialAds();
  };
  After(kRetry,
        [this, load] { _countReloadInterstitialAds < MAX_RETRY_RELOAD_ADS ? load() : After(kLateRetry, load); });
}

void FirstNetworkAdsManager::ShowInterstitialAds() {
  if (!IsReady(_interstitial)) {
    DebugLog("ads not ready");
    if (++countShowFail == 1) LoadInterstitialAds();
    return;
  }
  if (World::GameTime() < kFirstShow) return;
  _interstitial->Show();
  countShowFail = _countReloadInterstitialAds = 0;
  After(kReload, [this] { LoadInterstitialAds(); });
}

// ---- rewards

void FirstNetworkAdsManager::LoadRewardedAds() {
  LoadRewarded(_rewardedAd, Format::Rewarded, _adsIDRewarded, ServiceSettings::Get("ads.first.keyword"));
}

void FirstNetworkAdsManager::LoadRewardedInterstitialAds() {
  LoadRewarded(_rewardedInterstitialAd, Format::RewardedInterstitial, _adsIDRewardedInterstitial, "");
}

void FirstNetworkAdsManager::LoadRewarded(Ad& ad, Format format, const std::string& unitID,
                                          const std::string& keyword) {
  if (IsReady(ad)) return;
  ad = nullptr;
  const std::string kind = format == Format::Rewarded ? "Rewarded" : "RewardedInterstitial";
  DebugLog("Loading the " + kind + " ad.");
  Network().Load(format, unitID, keyword, WhileAlive(this, [&ad, kind](const Ad& loaded, const AdFailure& failure) {
                   if (loaded) {
                     DebugLog(kind + " ad loaded with response : " + loaded->Response());
                     ad = loaded;
                   } else {
                     DebugLogError(kind + " ad failed to load an ad with error : " + failure.message);
                   }
                 }));
}

void FirstNetworkAdsManager::ShowRewarded(const Ad& ad) {
  if (!IsReady(ad)) return;
  ad->Show([](const FullScreenAd::Reward& reward) {
    DebugLog("The user was rewarded. Type: " + reward.type + ", amount: " + std::to_string(reward.amount) + ".");
    Events::Send(MessengerDefine::OnFinishWatchRewarded);
  });
}

// ---- banners

void FirstNetworkAdsManager::ShowBannerAds(BannerAdsPos) {
  if (bannerView) return bannerView->Show();
  bannerView = Network().CreateBanner(ServiceSettings::Get("ads.first.banner"));
  bannerView->Load();
}

void FirstNetworkAdsManager::HideBannerAds() {
  if (bannerView) bannerView->Hide();
}
