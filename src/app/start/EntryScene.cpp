#include "app/start/EntryScene.h"

#include "app/start/MySceneManager.h"
#include "app/start/Services.h"
#include "engine/view/Build.h"

static void ShowLogo(Object* scene) {
  Build::Picture(scene, "table/felt-green", {})->SetCoversScreen(true);
  Build::Picture(scene, "logo", {});
}

void EntryScene::Layout(Object* scene) {
  ShowLogo(scene);
  scene->Add<EntryScene>();
}

void EntryScene::Start() {
  Run(DelayLoad());
}

Task EntryScene::DelayLoad() {
  co_await Seconds(0.1f);
  MySceneManager::LoadSceneFromGameType(GameType::KAVARI);
}

void EntrySceneIsolate::Layout(Object* scene, GameType game) {
  ShowLogo(scene);
  scene->Add<EntrySceneIsolate>(game);
}

void EntrySceneIsolate::Start() {
  Edition::IsIsolate = true;
  Run(DelayLoad());
}

Task EntrySceneIsolate::DelayLoad() {
  co_await Seconds(0.3f);
  Services::Current().setAdsId(_myGameType);
  MySceneManager::LoadSceneFromGameType(_myGameType);
}
