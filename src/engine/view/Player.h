// Plays as someone who sees the screen: taps what can be tapped, reads what is shown. For tests, pictures and
// measurements.
//
//   player.Tap("DEAL");
//   player.Wait(2);
//   EXPECT_TRUE(player.Sees("Straight"));
#pragma once

#include <string>
#include <vector>

#include "engine/base/Random.h"
#include "engine/view/Application.h"
#include "engine/view/Touch.h"

class Player {
 public:
  explicit Player(Application& application) : _application(application) {}

  // A caption, an object's name or a place ("120,-300"). False, with a line in the log that tells what could have
  // been tapped, when nothing shown and touchable is called so.
  bool Tap(const std::string& what);
  void TapAt(Vec2 place);
  // Presses at one place and lets go at another.
  void Drag(Vec2 from, Vec2 to, float seconds = 0.2f);
  // The same without letting go.
  void Hold(Vec2 from, Vec2 to, float seconds = 0.2f);
  void Wait(double seconds);
  // Lets time pass until that can be tapped, and looks at the screen again and again if there's something to `look`
  // for. False when it takes longer than any table needs.
  bool WaitFor(const std::string& what, const std::function<void()>& look = nullptr);

  // What a tap would reach now, and where; from back to front.
  struct Target {
    const Object* object;
    std::string caption;
    Vec2 place;
    const std::string& Name() const { return caption.empty() ? object->name : caption; }
  };
  std::vector<Target> Targets() const;
  std::vector<std::string> Tappable() const;  // their names
  // One of them by chance, the likelier the more it weighs; none when all weigh nothing.
  std::optional<Target> AnyTarget(Random& random, const std::function<double(const Target&)>& weight) const;
  bool CanTap(const std::string& what) const { return Find(what).has_value(); }
  // Whether a shown text contains `text`.
  bool Sees(const std::string& text) const;
  // The first text at or below the shown object of that name; empty when there is none.
  std::string TextOf(const std::string& name) const;
  // Every shown text, from back to front.
  std::vector<std::string> Texts() const;

  // What was done so far, to be able to repeat it.
  const std::vector<std::string>& Log() const { return _log; }

 private:
  std::optional<Target> Find(const std::string& what) const;

  Application& _application;
  std::vector<std::string> _log;
};
