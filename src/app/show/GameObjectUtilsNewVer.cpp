#include "app/show/GameObjectUtilsNewVer.h"

#include "engine/scene/Tween.h"

namespace {

using Call = GameObjectUtilsNewVer::Call;
using Target = Ref<Object>;  // may go while it is moved; the movement then ends

// A property that changes in a straight line.
struct Property {
  Vec3 (*get)(const Object* object);
  void (*set)(Object* object, Vec3 value);
};

float FullTurn(float degrees) {
  const float rest = std::fmod(degrees, 360.0f);
  return rest < 0 ? rest + 360 : rest;
}

constexpr Property kPlace = {[](const Object* o) { return o->Position(); },
                             [](Object* o, Vec3 v) { o->SetPosition(v); }};
constexpr Property kScale = {[](const Object* o) { return o->Scale(); }, [](Object* o, Vec3 v) { o->SetScale(v); }};
constexpr Property kAngles = {[](const Object* o) {
                                const Vec3 angles = o->Rotation();
                                return Vec3(FullTurn(angles.x), FullTurn(angles.y), FullTurn(angles.z));
                              },
                              [](Object* o, Vec3 v) { o->SetRotation(v); }};

// Hands the share of `time` that has passed to `set`, frame by frame, as long as `target` exists.
Task Progress(Target target, float time, std::function<void(float)> set) {
  for (float elapsed = 0; elapsed < time && target;) {
    elapsed = std::min(elapsed + World::Delta(), time);
    set(elapsed / time);
    co_await NextFrame();
  }
}

Task Change(Target target, Property property, Vec3 to, float time, float delay, Call callBack, bool isLoopBack) {
  const Vec3 from = property.get(target.Get());
  co_await Seconds(delay);
  Task moving =
      Progress(target, time, [=](float share) { property.set(target.Get(), from + (to + from * -1) * share); });
  co_await moving;
  if (!target) co_return;
  property.set(target.Get(), to);
  if (isLoopBack) {
    co_await Change(target, property, from, time, 0, callBack, false);
  } else if (callBack) {
    callBack();
  }
}

Task Fade(Target target, float from, float to, float time, float delay, Call callback) {
  target->SetAlpha(from);
  if (delay > 0) co_await Seconds(delay);
  Task moving = Progress(target, time, [=](float share) { target->SetAlpha(from + (to - from) * share); });
  co_await moving;
  if (callback) callback();
}

Task Invoke(Call method, float delay) {
  co_await Seconds(delay);
  method();
}

Task Curve(Target target, float desX, std::array<float, 4> factors, float time, float delay, Call callBack) {
  constexpr float kUnit = 60;
  const float from = target->Position().x;
  if (delay > 0) co_await Seconds(delay);
  Task moving = Progress(target, time, [=](float share) {
    const float x = from + (desX - from) * share, t = x / kUnit;
    const auto [a, b, c, d] = factors;
    target->SetPosition({x, (a + b * t + c * t * t + d * t * t * t) * kUnit, 0});
  });
  co_await moving;
  if (callBack) callBack();
}

Task Swing(Target target, float rise, float time, float width, float wave, float delay, Call callBack) {
  const Vec3 from = target->Position();
  const auto at = [=](float share) {
    const float y = from.y + share * rise;
    return Vec3(from.x + width * std::sin(y * 2 * static_cast<float>(M_PI) / wave), y, from.z);
  };
  if (delay > 0) co_await Seconds(delay);
  // The start of the path may lie beside the object, so it's led there first.
  if (target) co_await Change(target, kPlace, at(0), time / 30, 0, {}, false);
  Task moving = Progress(target, time, [=](float share) { target->SetPosition(at(share)); });
  co_await moving;
  if (target && callBack) callBack();
}

struct RoundedRectangle {
  Vec3 center;
  float width, height, radius;  // half of each side
  float speed, turn;            // units and degrees a step

  Vec3 Start(int edge, Vec3 place) const {
    const float x = width - radius - speed / 5;
    if (edge == 0) return center + Vec3(-x, height);
    return edge == 2 ? center + Vec3(x, -height) : place;
  }

  // One step from `place`. `angle` and `quadrant` (0 upper left, then clockwise) go on from step to step.
  Vec3 Step(Vec3 place, float& angle, int& quadrant) const {
    const float x = place.x - center.x, y = place.y - center.y;
    const bool upper = y > 0, left = x < 0;
    const int now = upper ? (left ? 0 : 1) : (left ? 3 : 2);
    if (now != quadrant) angle = std::array{180.0f, 90.0f, 360.0f, 270.0f}[static_cast<size_t>(now)];
    quadrant = now;

    const float side = width - radius, end = height - radius;
    if (std::abs(x) >= side && std::abs(y) >= end) {
      angle -= turn;
      const float radians = angle * static_cast<float>(M_PI / 180);
      return center + Vec3((left ? -side : side) + radius * std::cos(radians),
                           (upper ? end : -end) + radius * std::sin(radians), place.z - center.z);
    }
    if (std::abs(x) <= side && height - std::abs(y) <= 1) return place + Vec3(upper ? speed : -speed, 0);
    return place + Vec3(0, left ? speed : -speed);
  }
};

Task Circle(Target target, RoundedRectangle path, float delay, int startEdge) {
  co_await Seconds(delay);
  if (!target) co_return;
  Vec3 place = path.Start(startEdge, target->Position());
  float angle = 0;
  for (int quadrant = 0; target;) {
    target->SetPosition(place);
    place = path.Step(place, angle, quadrant);
    // Two frames a step.
    co_await NextFrame();
    co_await NextFrame();
  }
}

void Run(Object* target, Task task) {
  if (target) GameObjectUtilsNewVer::GetInstance()->Component::Run(std::move(task));
}

}  // namespace

GameObjectUtilsNewVer* GameObjectUtilsNewVer::GetInstance() {
  static Ref<GameObjectUtilsNewVer> instance;
  if (!instance) {
    const auto layout = [](Object* object) { object->Add<GameObjectUtilsNewVer>(); };
    instance = Object::Build(World::Scene(), "GameObjectUtilsNewVer", layout)->Get<GameObjectUtilsNewVer>();
  }
  return instance.Get();
}

void GameObjectUtilsNewVer::LinearMoveTo(Object* obj, Vec3 des, float time, float delay, Call callBack,
                                         bool isLoopBack) {
  ::Run(obj, Change(obj, kPlace, des, time, delay, std::move(callBack), isLoopBack));
}

void GameObjectUtilsNewVer::ScaleTo(Object* obj, Vec3 scale, float time, float delay, Call callBack) {
  ::Run(obj, Change(obj, kScale, scale, time, delay, std::move(callBack), false));
}

void GameObjectUtilsNewVer::RotateTo(Object* obj, Vec3 start, Vec3 des, float time, float delay, Call callBack,
                                     bool isLoopBack) {
  obj->SetRotation(start);
  ::Run(obj, Change(obj, kAngles, des, time, delay, std::move(callBack), isLoopBack));
}

void GameObjectUtilsNewVer::FadeTo(float startAlpha, float desAlpha, Object* obj, float time, float delay,
                                   Call callback) {
  ::Run(obj, Fade(obj, startAlpha, desAlpha, time, delay, std::move(callback)));
}

void GameObjectUtilsNewVer::DelayInvokeMethod(Call method, float delayTime) {
  GetInstance()->Run(Invoke(std::move(method), delayTime));
}

void GameObjectUtilsNewVer::CurveMoveTo(Object* obj, float desX, float a, float b, float c, float d, float time,
                                        float delay, Call callBack) {
  ::Run(obj, Curve(obj, desX, {a, b, c, d}, time, delay, std::move(callBack)));
}

void GameObjectUtilsNewVer::MoveBySin(Object* go, float yIncrease, float time, int direction, float k1, float k2,
                                      float delay, Call callBack) {
  const float width = k1 * static_cast<float>(direction);
  ::Run(go, Swing(go, yIncrease, time, width, k2, delay, std::move(callBack)));
}

void GameObjectUtilsNewVer::MoveCurveRect(Object* obj, Vec3 center, float width, float height, float circleRadius,
                                          float speedAccelerate, float angleAccelerate, float delay, int startEdge) {
  const RoundedRectangle path = {center,       width,           height,
                                 circleRadius, speedAccelerate, speedAccelerate * angleAccelerate};
  ::Run(obj, Circle(obj, path, delay, startEdge));
}
