#include "app/start/StartGame.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "app/start/EntryScene.h"
#include "app/start/ThingGoAcrossScene.h"
#include "engine/base/Log.h"
#include "engine/base/PreferenceStore.h"
#include "engine/scene/Object.h"
#include "engine/view/Touch.h"
#include "values/MessengerDefine.h"
#include "values/MoneyText.h"

#ifndef EDITION
#define EDITION ""
#endif
const char* const kEdition = EDITION;

static const GameInfo* FindGame(const std::string& scene) {
  for (const GameInfo& game : GameCatalogue::All()) {
    if (game.scene == scene && World::HasScene(scene)) return &game;
  }
  return nullptr;
}

static void ShowFreeChips(const Decimal& increase) {
  DialogManager::Show("You have received " + Utility::ConvertMoneyNormal(increase) + " chips.", 5);
}

bool HasEdition(const std::string& edition) {
  return edition.empty() || FindGame(edition);
}

bool StartGame(const std::string& edition) {
  if (!HasEdition(edition)) {
    Log::Error("There is no game " + edition);
    return false;
  }
  const GameInfo* game = FindGame(edition);
  Edition::IsIsolate = false;
  Edition::ActiveScene = World::SceneName;
  UserController& user = UserController::GetInstance();
  user.Init();
  user.showFreeChips = ShowFreeChips;
  Touch::tapSound = SoundManager::PlayButtonTapSound;
  static const bool isListening = [] {
    PreferenceStore::wasRead.push_back([] {
      UserController::GetInstance().Init();
      Events::Send(MessengerDefine::OnChangeBankroll);
    });
    return true;
  }();
  static_cast<void>(isListening);
  World::Persistent()->AddChild("ThingGoAcrossScenes")->Add<ThingGoAcrossScene>();

  if (game) {
    World::AddScene(EntrySceneIsolate::kName, [=](Object* scene) { EntrySceneIsolate::Layout(scene, game->type); });
    World::LoadScene(EntrySceneIsolate::kName);
  } else {
    World::AddScene(EntryScene::kName, EntryScene::Layout);
    World::LoadScene(EntryScene::kName);
  }
  return true;
}
