/*
 * Owns the tree of objects, the clocks and the known scenes of the process, all in one State that
 * is made on first use. Step runs a frame in a fixed order: clocks, components, delays, tasks,
 * tweens, then a scene change if one was asked for, and last it frees the buried objects.
 * LoadScene only notes a name, so the old scene stays until the end of a frame.
 */
#include "engine/scene/World.h"

#include <map>

#include "engine/base/Log.h"
#include "engine/scene/Delay.h"
#include "engine/scene/Object.h"
#include "engine/scene/Task.h"
#include "engine/scene/Tween.h"

bool World::_building = false;
bool World::_newComponents = false;

namespace {
// Lives until the end of the process, so that nothing outlives it.
struct State {
  std::map<std::string, World::SceneLayout> layouts;
  Object root{"root"};
  Object* persistent = nullptr;
  Object* scene = nullptr;
  std::string sceneName, wantedScene;
  std::vector<std::unique_ptr<Object>> graves;
  std::vector<Component*> components;
  double gameTime = 0, realTime = 0;
  float delta = 0, realDelta = 0, timeScale = 1;
  long frame = 0;
  bool redraw = true;
};
State* state = nullptr;
}  // namespace

// The root's flag is set by hand: it has no parent to take it from.
static State& Get() {
  if (!state) {
    // Set before Reset runs, since Reset calls Get itself and would otherwise recurse without end.
    state = new State;
    World::Reset();
  }
  return *state;
}

void World::AddScene(const std::string& name, SceneLayout layout) {
  Get().layouts[name] = std::move(layout);
}

bool World::HasScene(const std::string& name) {
  return Get().layouts.contains(name);
}

std::vector<std::string> World::SceneNames() {
  std::vector<std::string> names;
  for (const auto& [name, layout] : Get().layouts) names.push_back(name);
  return names;
}

void World::LoadScene(const std::string& name) {
  if (!HasScene(name)) {
    Log::Error("There is no scene " + name);
    return;
  }
  Get().wantedScene = name;
}

const std::string& World::SceneName() {
  return Get().sceneName;
}
Object* World::Scene() {
  return Get().scene;
}
Object* World::Persistent() {
  return Get().persistent;
}

double World::GameTime() {
  return Get().gameTime;
}
double World::RealTime() {
  return Get().realTime;
}
float World::Delta() {
  return Get().delta;
}
float World::RealDelta() {
  return Get().realDelta;
}
long World::Frame() {
  return Get().frame;
}
void World::SetTimeScale(float scale) {
  Get().timeScale = scale;
}

void World::Step(float seconds) {
  State& s = Get();
  // Counted first, so that waits of tasks begun in the last frame can end in this one.
  ++s.frame;
  s.realDelta = seconds;
  s.delta = seconds * s.timeScale;
  s.realTime += s.realDelta;
  s.gameTime += s.delta;

  RunComponents();
  Delays::Step();
  Tasks::Step();
  Tween::Step();
  ChangeScene();
  s.graves.clear();
}

static void Collect(Object* object, std::vector<Component*>& list) {
  // An inactive object leaves out its whole subtree. Parents are listed before their children, so
  // they update first.
  if (!object->Active()) return;
  for (const auto& component : object->Components()) list.push_back(component.get());
  for (size_t i = 0; i < object->ChildCount(); ++i) Collect(object->Child(i), list);
}

void World::RunComponents() {
  State& s = Get();
  // Cleared before the calls, so a flag set during them is kept for the next frame.
  if (std::exchange(_newComponents, false)) {
    s.root.AwakeAll();
    s.root.EnableAll();
  }
  s.components.clear();
  Collect(&s.root, s.components);

  // Callbacks may hide or destroy what comes later in the list; its memory lasts until the end of the frame.
  const auto ready = [](const Component* one) { return one->Alive() && one->_enabled; };
  for (const bool last : {false, true}) {
    for (Component* component : s.components) {
      if (component->_started || !ready(component) || component->StartsLast() != last) continue;
      component->_started = true;
      component->Start();
    }
  }
  // A loop of its own, so the Starts above come before the first Update. Components added
  // meanwhile aren't in the list and wait for the next frame.
  for (Component* component : s.components) {
    if (component->_started && ready(component)) component->Update();
  }
}

void World::ChangeScene() {
  State& s = Get();
  if (s.wantedScene.empty()) return;
  // Emptied before the layout runs, so a LoadScene from within it isn't lost but served in the
  // next Step.
  const std::string name = std::exchange(s.wantedScene, "");
  s.scene->Destroy();
  // Reset before the layout, which may set a scale of its own.
  s.timeScale = 1;
  s.sceneName = name;

  s.scene = s.root.AddChild(name);
  s.scene->SetAsFirstSibling();  // persistent things lie above the scene
  _building = true;
  s.layouts[name](s.scene);
  _building = false;
  s.scene->AwakeAll();
  s.scene->EnableAll();
  Redraw();
}

void World::Redraw() {
  Get().redraw = true;
}
bool World::TakeRedraw() {
  return std::exchange(Get().redraw, false);
}

void World::Bury(std::unique_ptr<Object> object) {
  Get().graves.push_back(std::move(object));
}

// Layouts and the frame count are kept; the clocks start again at 0.
void World::Reset() {
  State& s = Get();
  s.root._activeSelf = s.root._active = true;
  if (s.scene) s.scene->Destroy();  // before the persistent things that it needs to end well
  s.root.DestroyChildren();
  s.graves.clear();
  // An empty scene, so that ChangeScene has one to destroy. It's added before the persistent
  // object and so lies below it.
  s.scene = s.root.AddChild("");
  s.persistent = s.root.AddChild("persistent");
  s.sceneName = s.wantedScene = "";
  s.gameTime = s.realTime = 0;
  s.delta = s.realDelta = 0;
  s.timeScale = 1;
  s.redraw = true;
}
