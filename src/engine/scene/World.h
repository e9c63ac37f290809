// The running game: its scenes, its two clocks and the order of a frame.
// Game time can be slowed or stopped by the time scale; real time can't. Both start at 0.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

class Object;
class Component;

class World {
 public:
  using SceneLayout = std::function<void(Object* root)>;

  // ---- scenes
  static void AddScene(const std::string& name, SceneLayout layout);
  static bool HasScene(const std::string& name);
  static std::vector<std::string> SceneNames();
  // Takes effect at the end of the frame: the old scene is destroyed, all but the persistent objects.
  static void LoadScene(const std::string& name);
  static const std::string& SceneName();
  // The object that holds the scene, and the one that holds what survives every scene.
  static Object* Scene();
  static Object* Persistent();

  // ---- clocks
  static double GameTime();
  static double RealTime();
  // Seconds of game time since the last frame.
  static float Delta();
  static float RealDelta();
  static long Frame();
  static void SetTimeScale(float scale);

  // ---- the frame
  // One frame: real time goes on by `seconds`; then starts, updates, delayed calls, tasks and tweens run, and
  // a scene that was asked for is loaded.
  static void Step(float seconds);
  // Something on the screen has changed.
  static void Redraw();
  // Whether anything changed since the last call.
  static bool TakeRedraw();
  // Destroys everything: a new game can begin. Registered scenes stay.
  static void Reset();

 private:
  friend class Object;
  static void Bury(std::unique_ptr<Object> object);
  static void RunComponents();
  static void ChangeScene();
  static bool _building;       // a scene's layout is at work
  static bool _newComponents;  // some haven't been woken yet
};
