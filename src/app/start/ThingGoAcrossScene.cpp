#include "app/start/ThingGoAcrossScene.h"

#include "app/RunningTable.h"
#include "app/Services.h"
#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "engine/base/PreferenceStore.h"
#include "engine/scene/World.h"
#include "values/MyPlayerDataSaver.h"

static constexpr double kSaveInterval = 7.5;

void ThingGoAcrossScene::Start() {
  After(0.075f, [] { Services::Current().openCloud(); });
  _device = Clients::Current().device;
  _listener = _device->ListenForeground([](bool isForeground) {
    if (!isForeground) UserController::GetInstance().Save();
  });
}

void ThingGoAcrossScene::Update() {
  if (!RunningTable::IsRoundRunning()) PreferenceStore::Current().Retry();
  if (!MyPlayerDataSaver::DidChange || World::RealTime() - _lastTimeSave <= kSaveInterval) return;
  MyPlayerDataSaver::Save();
  _lastTimeSave = World::RealTime();
  if (!MyPlayerDataSaver::DidChange || std::exchange(_didWarn, true)) return;
  DialogManager::Show("Your device can't save the game at the moment.\nPlease check that it has free space.");
}

void ThingGoAcrossScene::OnDestroy() {
  if (_device) _device->StopListening(_listener);
  UserController::GetInstance().Save();
}
