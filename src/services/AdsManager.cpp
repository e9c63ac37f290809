#include "services/AdsManager.h"

#include "services/FirstNetworkAdsManager.h"
#include "services/Persistent.h"
#include "services/SecondNetworkAdsManager.h"
#include "services/ServerDataKey.h"
#include "services/ServerDataManager.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"
#include "values/Utility.h"

using Utility::DebugLog;
using Utility::DebugLogError;
using enum AdsManager::AdProvider;

static std::string NameOf(AdsManager::AdProvider provider) {
  static constexpr const char* kNames[] = {"NONE", "SECOND_NETWORK", "RESERVED_NETWORK", "AUTO", "FIRST_NETWORK"};
  return kNames[static_cast<size_t>(provider)];
}

AdsManager* AdsManager::GetInstancce() {
  return &PersistentService<AdsManager>("AdsManager");
}

void AdsManager::SetAdsId(GameType game) {
  SecondNetworkAdsManager::SetAdsId();
  FirstNetworkAdsManager::SetAdsId(game);
  FirstNetworkAdsManager::SetRewardedInterstitialAdsId(game);
}

// ---- the start

void AdsManager::StartNetworks() {
  _start = Run(CreateNetworks());
}

Task AdsManager::CreateNetworks() {
  co_await Seconds(0.5f);
  _listAds.emplace_back(SECOND_NETWORK, Owner()->Add<SecondNetworkAdsManager>());
  _listAds.emplace_back(FIRST_NETWORK, Owner()->Add<FirstNetworkAdsManager>());
  _lastTimeShowInterstitialAds = 0;
  Init();
}

void AdsManager::Init() {
  const int priority = MyPlayerDataSaver::GetInt(PlayerPrefKey::AdsPriorityProviderID, 1);
  ApplyPriority(priority >= 1 && priority <= 4 ? priority : 1);
  After(20, [this] {
    if (_lastTimeShowInterstitialAdsNotEnoughMoney < 1) _lastTimeShowInterstitialAdsNotEnoughMoney = World::GameTime();
  });
  _interstitialAdsInterval = static_cast<float>(GameSetting::GetShowAdsInterval());
  _rateShowAdsOnLose = MyPlayerDataSaver::GetInt(Utility::GetGameName() + PlayerPrefKey::RateShowAdsOnLose, 66);
  ConfigAdReward(MyPlayerDataSaver::GetInt(PlayerPrefKey::RewardAdsWatchType, 0),
                 MyPlayerDataSaver::GetInt(PlayerPrefKey::WinAdRewardInterval, 3));
}

// ---- which networks, in which order

void AdsManager::ApplyPriority(int setting) {
  if (setting == 1) SetAdsPriority(FIRST_NETWORK);
  if (setting == 2) SetAdsPriority(SECOND_NETWORK);
  if (setting == 3) SetOnlyOneAdsProvider(FIRST_NETWORK);
  if (setting == 4) SetOnlyOneAdsProvider(SECOND_NETWORK);
}

void AdsManager::SetAdsPriority(AdProvider provider) {
  DebugLogError("SetAdsPriority " + NameOf(provider));
  std::stable_partition(_listAds.begin(), _listAds.end(), [=](const Adapter& ad) { return ad.first == provider; });
  for (const auto& [name, ad] : _listAds) DebugLog("available provider:" + NameOf(name) + ":::" + ad->name);
}

void AdsManager::SetOnlyOneAdsProvider(AdProvider provider) {
  DebugLogError("SetOnlyOneAdsProvider " + NameOf(provider));
  const std::vector<Adapter> only = provider == AUTO ? std::vector<Adapter>() : Of(provider);
  if (only.empty()) return;
  for (const auto& [name, ad] : _listAds) {
    if (name != provider) ad->StopReloadAds();
  }
  _listAds = only;
}

std::vector<AdsManager::Adapter> AdsManager::Of(AdProvider provider) const {
  if (provider == AUTO) return _listAds;
  std::vector<Adapter> list;
  for (const Adapter& ad : _listAds) {
    if (ad.first == provider) list.push_back(ad);
  }
  return list;
}

// ---- interstitials

void AdsManager::LoadInterstitialAds(bool waitForInit, AdProvider provider, bool willLoadRewarded) {
  Run(Load(waitForInit, provider, willLoadRewarded));
}

Task AdsManager::Load(bool waitForInit, AdProvider provider, bool willLoadRewarded) {
  if (waitForInit) co_await _start;
  const auto isStarting = [](const Adapter& ad) { return !ad.second->FinishInit(); };
  for (int waits = 0; waitForInit && waits < 10; ++waits) {
    const auto starting = std::find_if(_listAds.begin(), _listAds.end(), isStarting);
    if (starting == _listAds.end()) break;
    DebugLog("waiting for init ads: " + NameOf(starting->first));
    co_await Seconds(2);
  }
  DebugLog("loading LoadInterstitialAds " + NameOf(provider));
  for (const auto& [name, ad] : Of(provider)) {
    ad->LoadInterstitialAds();
    if (willLoadRewarded) ad->LoadRewardedInterstitialAds();
  }
}

bool AdsManager::CheckAndShowInterstitialAds(bool isLose) {
  if (_forceShowAds) {
    ShowInterstitialAds(AUTO);
    return true;
  }
  if (isLose && Random::Aside().Range(0, 100) > _rateShowAdsOnLose) return false;
  const double now = World::GameTime();
  if (_lastTimeShowInterstitialAds == 0) {
    _lastTimeShowInterstitialAds = now - 79;
    return false;
  }
  if (now - _lastTimeShowInterstitialAds < static_cast<double>(_interstitialAdsInterval)) return false;
  DebugLog("Show interstitial ads");
  _lastTimeShowInterstitialAds = now;
  ShowInterstitialAds(AUTO);
  return true;
}

void AdsManager::CheckAndShowInterstitialAdsNotEnoughMoney() {
  const double now = World::GameTime();
  double& last = _lastTimeShowInterstitialAdsNotEnoughMoney;
  if (last == 0) {
    DebugLog("_lastTimeShowInterstitialAdsNotEnoughMoney == 0");
    last = now - 69;
    return;
  }
  if (now - last < 10) return;
  last = now;
  ShowInterstitialAds(AUTO);
}

void AdsManager::ShowInterstitialAds(AdProvider provider) {
  for (const auto& [name, ad] : Of(provider)) {
    if (ad->IsInterstitialAdsAvailable()) {
      DebugLog("Showing ads " + NameOf(name));
      return ad->ShowInterstitialAds();
    }
    DebugLog("interstitial ads not available: " + NameOf(name));
  }
}

bool AdsManager::CanShowInterstitial() const {
  return std::any_of(_listAds.begin(), _listAds.end(),
                     [](const Adapter& ad) { return ad.second->IsInterstitialAdsAvailable(); });
}

void AdsManager::SetInterstitialAdsInterval(float seconds) {
  if (seconds >= 1) _interstitialAdsInterval = seconds;
}

void AdsManager::InitAdsStartTime() {
  if (_lastTimeShowInterstitialAds == 0) _lastTimeShowInterstitialAds = World::GameTime() - 60;
}

// ---- rewards

struct AdsManager::Format {
  std::string name;
  bool (AdsTemplate::*isAvailable)();
  void (AdsTemplate::*show)();
  void (AdsTemplate::*load)();
};

void AdsManager::ShowRewardedAds(AdProvider provider) {
  ShowRewarded(
      {"rewarded", &AdsTemplate::IsRewardedAdsAvailable, &AdsTemplate::ShowRewardedAds, &AdsTemplate::LoadRewardedAds},
      provider);
}

void AdsManager::ShowRewardedInterstitialAds(AdProvider provider) {
  ShowRewarded({"rewardedInterstitial", &AdsTemplate::IsRewardedInterstitialAdsAvailable,
                &AdsTemplate::ShowRewardedInterstitialAds, &AdsTemplate::LoadRewardedInterstitialAds},
               provider);
}

void AdsManager::ShowRewarded(const Format& format, AdProvider provider) {
  for (const auto& [name, ad] : Of(provider)) {
    if ((ad->*format.isAvailable)()) {
      DebugLog("Showing " + format.name + " ads " + NameOf(name));
      return (ad->*format.show)();
    }
    DebugLog(format.name + " ads not available: " + NameOf(name));
  }
  // The player doesn't have to pay for what the networks lack.
  for (const auto& [name, ad] : _listAds) (ad->*format.load)();
  CheckAndShowInterstitialAdsNotEnoughMoney();
  Events::Send(MessengerDefine::OnFinishWatchRewarded);
}

// ---- banners and videos

void AdsManager::HideBannerAds(AdProvider provider) {
  for (const auto& [name, ad] : Of(provider)) ad->HideBannerAds();
}

bool AdsManager::IsBannerAdsShowing(AdProvider provider) const {
  const auto ads = Of(provider);
  return std::any_of(ads.begin(), ads.end(), [](const Adapter& ad) { return ad.second->IsBannerAdsShowing(); });
}

bool AdsManager::CanShowBanner() const {
  return std::any_of(_listAds.begin(), _listAds.end(),
                     [](const Adapter& ad) { return ad.second->IsBannerAdsAvailable(); });
}

bool AdsManager::IsVideoAdsAvailable(AdProvider provider) const {
  const auto ads = Of(provider);
  return std::any_of(ads.begin(), ads.end(), [](const Adapter& ad) { return ad.second->IsRewardedVideoAvailable(); });
}

void AdsManager::ShowRewardedVideo(std::function<void(bool)> finished, AdProvider provider) {
  for (const auto& [name, ad] : Of(provider)) {
    if (ad->IsRewardedVideoAvailable()) return ad->ShowRewardedVideo(std::move(finished));
  }
}

void AdsManager::SetAdsVolume(float sfxVolume, float bgMusicVolume) {
  if (World::RealTime() < 5) return After(10, [=, this] { SetAdsVolume(sfxVolume, bgMusicVolume); });
  const auto [softer, louder] = std::minmax(sfxVolume, bgMusicVolume);
  const float volume = softer == 0 ? louder : softer;
  DebugLog("set SetAdsVolume volume:" + std::to_string(volume));
  for (const auto& [name, ad] : _listAds) ad->SetAdsVolume(volume);
}

// ---- settings from the cloud

void AdsManager::CheckConfig() {
  static bool isRead;
  Run(ReadConfig(&isRead));
}

Task AdsManager::ReadConfig(bool* isRead) {
  co_await CheckAdsNetwork(isRead);
  co_await CheckAdsInterval(isRead);
}

// A missing setting is 0; a read that failed leaves `*value` as it is.
static Task ReadSetting(std::optional<int>* value, std::string name, GameType game, bool* isRead) {
  const std::string number = std::to_string(static_cast<int>(game));
  const int64_t id = ServerDataManager::RequestGetData({ServerDataKey::Config, name, number});
  while (!ServerDataManager::IsFinish(id)) co_await Seconds(1);
  const CloudValue setting = ServerDataManager::GetObject(id, true);
  if (setting == CloudValue("")) {
    *isRead = false;
  } else {
    *value = Utility::ParseInt(setting.Text());
  }
}

Task AdsManager::CheckAdsNetwork(bool* isRead) {
  std::optional<int> priority;
  const GameType game = Utility::IsAllInOneApp() ? GameType::ALL_IN_ONE : Utility::GetCurrentGameType();
  co_await ReadSetting(&priority, ServerDataKey::AdConfig, game, isRead);
  if (!priority) co_return;
  MyPlayerDataSaver::SetInt(PlayerPrefKey::AdsPriorityProviderID, *priority);
  MyPlayerDataSaver::Save();
  ApplyPriority(*priority);
}

Task AdsManager::CheckAdsInterval(bool* isRead) {
  const GameType game = Utility::GetCurrentGameType();
  const std::string name = Utility::GetGameNameFromGameType(game);
  std::optional<int> interval, rate;
  co_await ReadSetting(&interval, ServerDataKey::AdsInterval, game, isRead);
  if (interval) {
    MyPlayerDataSaver::SetInt(name + PlayerPrefKey::AdsInterval, *interval);
    GameSetting::showAdsIntervalConfig = *interval;
    SetInterstitialAdsInterval(static_cast<float>(*interval));
  }
  co_await ReadSetting(&rate, ServerDataKey::RateShowAdsOnLose, game, isRead);
  if (!rate) co_return;
  _rateShowAdsOnLose = *rate < 1 ? GameSetting::RateShowAdsOnLose : *rate;
  DebugLogError("_rateShowAdsOnLose" + std::to_string(_rateShowAdsOnLose));
  MyPlayerDataSaver::SetInt(name + PlayerPrefKey::RateShowAdsOnLose, _rateShowAdsOnLose);
}

void AdsManager::ConfigAdReward(int adRewardType, int interval) {
  AdsRewardType = adRewardType;
  WinAdRewardInterval = interval;
  EnableRewardAds = adRewardType != 0;
  if (adRewardType != 0 && adRewardType != 1 && adRewardType != 10 && adRewardType != 11) return;
  EnableSurveyAds = adRewardType >= 10;
  EnableVideoReward = adRewardType % 10 == 1;
}
