#include "app/panels/ChangeLogManager.h"

#include "app/panels/ChangeLogPanel.h"
#include "values/GameCatalogue.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

void ChangeLogManager::CheckAndShow() {
  if (!Utility::IsAllInOneApp()) return;
  if (MyPlayerDataSaver::GetInt(PlayerPrefKey::FirstTimeUpdateGame, 1) == 1) {
    MyPlayerDataSaver::SetInt(PlayerPrefKey::FirstTimeUpdateGame, 0);
    return;
  }
  if (MyPlayerDataSaver::GetInt(PlayerPrefKey::AppVersionCode, 0) >= GameSetting::currentAppVersionCode) return;
  ForceShow();
  MyPlayerDataSaver::SetInt(PlayerPrefKey::AppVersionCode, GameSetting::currentAppVersionCode);
  MyPlayerDataSaver::Save();
}

void ChangeLogManager::ForceShow() {
  ChangeLogPanel::GetInstance()->Show();
}

void ChangeLogManager::Init() {
  listAppVersion = {{1, "\t\tVersion 1.0:"}, {2, "\t\tVersion 2.0:"}, {3, "\t\tVersion 3.0:"}};
  listNoticeOfVersion = {{1, "\t\t- First release: kavari progressive"},
                         {2, "\t\t- Added caribbean stud poker"},
                         {3, "\t\t- Added casino blackjack"}};
}
