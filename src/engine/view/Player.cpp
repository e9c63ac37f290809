#include "engine/view/Player.h"

#include <cstdio>

#include "engine/base/Log.h"
#include "engine/view/DrawOrder.h"
#include "engine/view/Label.h"
#include "engine/view/Widgets.h"

// The texts in a list belong to its rows.
static std::string Caption(const Object* object) {
  std::string caption;
  if (object->Get<ScrollView>()) return caption;
  object->ForEach<Label>([&](Label* label) {
    if (caption.empty() && label->Owner()->Active()) caption = label->PlainText();
  });
  return caption;
}

static bool CanBeSeen(const Object* object) {
  float alpha = 1;
  for (; object; object = object->Parent()) alpha *= object->Alpha();
  return alpha > 0.1f;
}

static bool IsOff(const Touchable* touchable) {
  if (const auto* button = dynamic_cast<const Button*>(touchable)) return !button->Interactable();
  if (const auto* toggle = dynamic_cast<const Toggle*>(touchable)) return !toggle->Interactable();
  return false;
}

static bool CatchesTouches(const Object* object) {
  return std::any_of(object->Components().begin(), object->Components().end(), [](const auto& component) {
    const auto* graphic = dynamic_cast<const Graphic*>(component.get());
    return graphic && graphic->CatchesTouches();
  });
}

namespace {
// A circle around all that an object can be touched at, so that only things close by are asked about a place.
struct Circle {
  explicit Circle(const Object* object) {
    const Transform world = object->World();
    const Vec2 size = object->Size(), pivot = object->Pivot();
    const auto at = [&](float x, float y) { return world.Apply({(x - pivot.x) * size.x, (y - pivot.y) * size.y}); };
    middle = at(0.5f, 0.5f);
    radius = std::max((at(0, 0) - middle).Length(), (at(0, 1) - middle).Length()) + TouchArea::kFinger;
  }
  bool Meets(const Circle& other) const { return (other.middle - middle).Length() < other.radius + radius; }

  Vec2 middle;
  float radius;
};
}  // namespace

static const Object* Answers(const Object* touched) {
  while (touched && !touched->Get<Touchable>()) touched = touched->Parent();
  return touched;
}

// A place where a tap reaches the object: its middle, or somewhere else when that is covered.
static std::optional<Vec2> Reach(const Object* object, const std::vector<Object*>& order) {
  static constexpr float kShares[] = {0.5f, 0.3f, 0.7f, 0.1f, 0.9f};
  const Transform world = object->World();
  const Vec2 size = object->Size(), pivot = object->Pivot();
  const Application::Area area = Application::WholeArea();
  for (const float y : kShares) {
    for (const float x : kShares) {
      const Vec2 place = world.Apply({(x - pivot.x) * size.x, (y - pivot.y) * size.y});
      if (place.x < area.left || place.x > area.right || place.y < area.bottom || place.y > area.top) continue;
      if (Answers(Touch::At(place, order)) == object) return place;
    }
  }
  return std::nullopt;
}

namespace {
// What's shown and can be touched, as long as nothing moves. To find out where a tap reaches a thing takes time, so
// that's asked last, and of one thing at a time.
class Screen {
 public:
  // From back to front. None has a place yet.
  std::vector<Player::Target> Touchables() const {
    std::vector<Player::Target> found;
    for (const Object* object : _shown) {
      const auto* touchable = object->Get<Touchable>();
      if (!touchable || IsOff(touchable) || !CatchesTouches(object) || !CanBeSeen(object)) continue;
      found.push_back({object, Caption(object), {}});
    }
    return found;
  }

  // Gives it a place. False when a tap doesn't reach it.
  bool Place(Player::Target& target) {
    if (_catching.empty()) {
      for (Object* object : _shown) {
        if (CatchesTouches(object)) _catching.emplace_back(object, Circle(object));
      }
    }
    const Circle reached(target.object);
    std::vector<Object*> near;
    for (const auto& [object, circle] : _catching) {
      if (circle.Meets(reached)) near.push_back(object);
    }
    const auto place = Reach(target.object, near);
    target.place = place.value_or(Vec2());
    return place.has_value();
  }

 private:
  const std::vector<Object*> _shown = DrawOrder(World::Scene()->Parent());
  std::vector<std::pair<Object*, Circle>> _catching;
};
}  // namespace

std::vector<Player::Target> Player::Targets() const {
  Screen screen;
  std::vector<Target> targets = screen.Touchables();
  std::erase_if(targets, [&](Target& target) { return !screen.Place(target); });
  return targets;
}

std::optional<Player::Target> Player::AnyTarget(Random& random,
                                                const std::function<double(const Target&)>& weight) const {
  Screen screen;
  std::vector<Target> targets = screen.Touchables();
  std::vector<double> weights;
  double sum = 0;
  for (const Target& target : targets) sum += weights.emplace_back(weight(target));
  while (sum > 1e-6) {
    double choice = static_cast<double>(random.Range(0.0f, 1.0f)) * sum;
    size_t i = 0;
    while (i + 1 < targets.size() && (choice -= weights[i]) > 0) ++i;
    if (weights[i] > 0 && screen.Place(targets[i])) return targets[i];
    sum -= std::exchange(weights[i], 0);
  }
  return std::nullopt;
}

std::optional<Player::Target> Player::Find(const std::string& what) const {
  Screen screen;
  std::vector<Target> targets = screen.Touchables();
  for (const bool byCaption : {true, false}) {
    for (auto target = targets.rbegin(); target != targets.rend(); ++target) {
      if ((byCaption ? target->caption : target->object->name) == what && screen.Place(*target)) return *target;
    }
  }
  return std::nullopt;
}

static std::optional<Vec2> PlaceFrom(const std::string& text) {
  Vec2 place;
  char rest = 0;
  if (std::sscanf(text.c_str(), "%f,%f%c", &place.x, &place.y, &rest) != 2) return std::nullopt;
  return place;
}

bool Player::WaitFor(const std::string& what, const std::function<void()>& look) {
  constexpr double kStep = 0.1, kLongest = 60;
  for (double waited = 0; !PlaceFrom(what) && !CanTap(what); waited += kStep) {
    if (waited > kLongest) return false;
    Wait(kStep);
    if (look) look();
  }
  return true;
}

bool Player::Tap(const std::string& what) {
  if (const auto place = PlaceFrom(what)) return TapAt(*place), true;
  const auto target = Find(what);
  if (!target) {
    std::string others;
    for (const std::string& one : Tappable()) others += (others.empty() ? "" : ", ") + one;
    ::Log::Error("Nothing called " + what + " can be tapped, only: " + others);
    return false;
  }
  TapAt(target->place);
  _log.back() = "tap " + what;
  return true;
}

void Player::TapAt(Vec2 place) {
  _log.push_back("tap " + std::to_string(std::lround(place.x)) + "," + std::to_string(std::lround(place.y)));
  Touch::Down(place);
  _application.Step(1 / 60.0);
  Touch::Up(place);
  _application.Step(1 / 60.0);
}

void Player::Drag(Vec2 from, Vec2 to, float seconds) {
  const auto text = [](Vec2 at) { return std::to_string(std::lround(at.x)) + "," + std::to_string(std::lround(at.y)); };
  _log.push_back("drag " + text(from) + " " + text(to));
  Hold(from, to, seconds);
  Touch::Up(to);
  _application.Step(1 / 60.0);
}

void Player::Hold(Vec2 from, Vec2 to, float seconds) {
  const int frames = std::max(2, static_cast<int>(seconds * 60));
  Touch::Down(from);
  for (int i = 1; i <= frames; ++i) {
    _application.Step(1 / 60.0);
    Touch::Move(from + (to - from) * (static_cast<float>(i) / static_cast<float>(frames)));
  }
}

void Player::Wait(double seconds) {
  _log.push_back("wait " + std::to_string(seconds));
  _application.Step(seconds);
}

std::vector<std::string> Player::Tappable() const {
  std::vector<std::string> names;
  for (const Target& target : Targets()) names.push_back(target.Name());
  return names;
}

std::vector<std::string> Player::Texts() const {
  std::vector<std::string> texts;
  for (const Object* object : DrawOrder(World::Scene()->Parent())) {
    const auto* label = object->Get<Label>();
    if (label && !label->Text().empty() && CanBeSeen(object)) texts.push_back(label->PlainText());
  }
  return texts;
}

bool Player::Sees(const std::string& text) const {
  const std::vector<std::string> texts = Texts();
  return std::any_of(texts.begin(), texts.end(),
                     [&](const std::string& one) { return one.find(text) != std::string::npos; });
}

std::string Player::TextOf(const std::string& name) const {
  for (const Object* object : DrawOrder(World::Scene()->Parent())) {
    if (object->name == name && CanBeSeen(object)) return Caption(object);
  }
  return "";
}
