// What developers try out at an open table, apart from its rounds: an animation, a large sum, a panel that rarely
// comes. The developers' console has a button for each, and tools/shot --test runs one. None touches money or
// statistics.
#pragma once

#include <string>
#include <vector>

struct TestAction {
  const char* scene;  // an empty one: any
  const char* name;
  void (*run)();
  // It shows things on the cloth: only between rounds, and whoever taps afterwards gets the table anew.
  bool isOnCloth = true;
};

class TestActions {
 public:
  // These are all that there are.
  static void Set(std::vector<TestAction> actions);
  // Those of the open scene.
  static std::vector<std::string> Names();
  // False when the scene has no such action, or plays a round or another action that is in the way.
  static bool Run(const std::string& name);
};
