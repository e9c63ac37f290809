/*
 * Finds the seconds between advertisements: a positive value stored under the running game's name
 * wins over its catalogue row.
 */
#include "values/GameSetting.h"

#include "values/GameCatalogue.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

int GameSetting::GetShowAdsInterval() {
  showAdsIntervalConfig = MyPlayerDataSaver::GetInt(Utility::GetGameName() + PlayerPrefKey::AdsInterval, 0);
  return showAdsIntervalConfig > 0 ? showAdsIntervalConfig : GameCatalogue::Current().adsInterval;
}
