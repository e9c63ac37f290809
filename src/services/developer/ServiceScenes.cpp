#include "services/developer/ServiceScenes.h"

#ifdef DEVELOPER_BUILD

#include "engine/view/Build.h"
#include "services/developer/TestCloudRealtime.h"
#include "services/developer/TestScene.h"

template <class T>
static void Layout(Object* scene) {
  Build::Picture(scene, "table/felt-green", {});
  T* tests = scene->Add<T>();
  int place = 0;
  for (const auto& [caption, operation] : T::kOperations) {
    const Vec2 position(static_cast<float>(place % 3 - 1) * 600, 400 - static_cast<float>(place / 3) * 140);
    Build::Push(scene, caption, position, {560, 110}, [tests, operation = operation] { (tests->*operation)(); });
    ++place;
  }
}

void AddServiceScenes() {
  World::AddScene("TestCloudRealtime", Layout<TestCloudRealtime>);
  World::AddScene("TestScene", Layout<TestScene>);
}

#endif
