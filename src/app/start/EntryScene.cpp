#include "app/start/EntryScene.h"

#include "app/Services.h"
#include "app/start/MySceneManager.h"
#include "engine/view/Build.h"

// The four aces in a fan, and the sign before them.
static void ShowLogo(Object* scene) {
  constexpr float kReach = 900, kTurn = 13;
  Build::Picture(scene, "table/felt-green", {})->SetCoversScreen(true);
  Object* fan = Build::Group(scene, {0, 165 - kReach});
  int i = 0;
  for (const char* card : {"cards/as", "cards/ah", "cards/ac", "cards/ad"}) {
    Object* arm = Build::Group(fan);
    arm->SetRotation({0, 0, kTurn * (1.5f - static_cast<float>(i++))});
    for (const char* picture : {"cards/shadow", card}) {
      Build::Picture(arm, picture, {0, kReach})->Owner()->SetScale(1.5f);
    }
  }
  Build::Picture(scene, "logo", {0, -228}, {1080, 468});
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
