#include "app/start/MySceneManager.h"

#include "app/Services.h"
#include "engine/base/Log.h"
#include "engine/scene/World.h"

void MySceneManager::LoadSceneFromGameType(GameType gameType) {
  Services::Current().logOpenGame();
  World::LoadScene(Utility::GetGameSceneNameFromGameType(gameType));
}

const std::string& MySceneManager::GetCurrentSceneName() {
  return World::SceneName();
}

void MySceneManager::LogScenes() {
  const std::vector<std::string> names = World::SceneNames();
  Log::Error("sceneCountInBuildSettings: " + std::to_string(names.size()));
  for (const std::string& name : names) Log::Error("Scene: " + name);
}
