#include "app/values/GameSetting.h"

#include "app/values/GameCatalogue.h"
#include "app/values/MyPlayerDataSaver.h"
#include "app/values/PlayerPrefKey.h"

int GameSetting::GetShowAdsInterval() {
  showAdsIntervalConfig = MyPlayerDataSaver::GetInt(Utility::GetGameName() + PlayerPrefKey::AdsInterval, 0);
  return showAdsIntervalConfig > 0 ? showAdsIntervalConfig : GameCatalogue::Current().adsInterval;
}
