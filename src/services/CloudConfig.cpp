#include "services/CloudConfig.h"

#include "engine/base/PreferenceStore.h"
#include "services/AdsManager.h"
#include "services/ServerDataKey.h"
#include "services/ServerDataManager.h"
#include "values/GameCatalogue.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static std::optional<int64_t> newest;  // version that the cloud has

// Each game keeps its own: the cloud may change one while another is played.
static std::string KeyOfGame(const char* key) {
  return Utility::GetGameName() + key;
}

bool CloudConfig::OffersRefillPack() {
  return MyPlayerDataSaver::GetBool(KeyOfGame(PlayerPrefKey::EnableRefillPack), false);
}

bool CloudConfig::OffersUltimate() {
  return MyPlayerDataSaver::GetBool(PlayerPrefKey::AioShowUlti, false);
}

Task CloudConfig::ReadVersion() {
  const int local = MyPlayerDataSaver::GetInt(KeyOfGame(PlayerPrefKey::ConfigVersion), 1);
  newest.reset();
  co_await ServerDataManager::ReadNumber(&newest, 0.3f, {ServerDataKey::Config, ServerDataKey::ConfigVersion});
  GameSetting::HaveNewConfig = newest && *newest != local;
  if (newest) FinishCheckConfigVersion = true;
}

Task CloudConfig::ReadChanges() {
  if (!GameSetting::HaveNewConfig) co_return;
  const std::string game = std::to_string(static_cast<int>(Utility::GetCurrentGameType()));
  const auto version = static_cast<int>(*newest);
  bool isRead = true;
  co_await AdsManager::GetInstancce()->ReadConfig(&isRead);
  const int64_t id = ServerDataManager::RequestGetData({ServerDataKey::Config, ServerDataKey::EnableRefillPack, game});
  while (!ServerDataManager::IsFinish(id)) co_await Seconds(1);
  const CloudValue isSold = ServerDataManager::GetObject(id, true);
  const std::string key = KeyOfGame(PlayerPrefKey::EnableRefillPack);
  if (isSold.IsNothing()) {
    PreferenceStore::Current().Remove(key);  // a switch that the cloud doesn't have is off
  } else if (isSold == CloudValue("")) {
    isRead = false;
  } else {
    MyPlayerDataSaver::SetBool(key, isSold.Text() == "1");
  }
  if (!isRead) co_return;  // the version counts as read only when all of it was
  MyPlayerDataSaver::SetInt(KeyOfGame(PlayerPrefKey::ConfigVersion), version);
  MyPlayerDataSaver::Save();
}

Task CloudConfig::ReadOfferOfUltimate() {
  static std::optional<int64_t> isShown;
  if (!isShown)
    co_await ServerDataManager::ReadNumber(&isShown, 1, {ServerDataKey::Config, ServerDataKey::AioShowUlti});
  if (isShown) MyPlayerDataSaver::SetBool(PlayerPrefKey::AioShowUlti, isShown == 1);
}
