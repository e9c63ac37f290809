/*
 * Keeps one list of actions for all scenes and finds them by name among those of the open scene.
 * An action on the cloth must first get the cover from TakeCloth.
 */
#include "app/developer/TestActions.h"

#ifdef DEVELOPER_BUILD

#include "app/RunningTable.h"
#include "app/show/Animation.h"
#include "engine/scene/World.h"
#include "engine/view/Build.h"

static std::vector<TestAction>& All() {
  static std::vector<TestAction> actions;
  return actions;
}

static bool IsHere(const TestAction& action) {
  return !*action.scene || action.scene == World::SceneName();
}

void TestActions::Set(std::vector<TestAction> actions) {
  All() = std::move(actions);
}

std::vector<std::string> TestActions::Names() {
  std::vector<std::string> names;
  for (const TestAction& action : All()) {
    if (IsHere(action)) names.emplace_back(action.name);
  }
  return names;
}

// Nothing can be tapped behind it.
static bool TakeCloth() {
  static Ref<Object> cover;
  // One cover at a time: until a tap on it loads the scene anew, further actions on the cloth are
  // refused.
  if (cover || RunningTable::IsRoundRunning()) return false;
  cover = Utility::CreateInstance(
      [](Object* root) {
        const auto openAnew = [] { World::LoadScene(World::SceneName()); };
        Build::Mask(root, openAnew)->Get<Image>()->SetColor(Color::Hex(0, 0));
      },
      true);
  return true;
}

bool TestActions::Run(const std::string& name) {
  for (const TestAction& action : All()) {
    // Scenes may use the same name for different actions, so the search goes on past those of
    // others.
    if (action.name != name || !IsHere(action)) continue;
    if (action.isOnCloth && !TakeCloth()) return false;
    action.run();
    return true;
  }
  return false;
}

#endif
