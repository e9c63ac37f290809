#include "app/show/Animation.h"

#include "app/RunningTable.h"
#include "engine/scene/Tween.h"
#include "engine/view/Label.h"
#include "engine/view/Touch.h"
#include "values/GameSetting.h"
#include "values/MoneyText.h"

static constexpr const char* kMask = "mask";

static Object* MaskOf(const Object* panel) {
  for (size_t i = 0; i < panel->ChildCount(); ++i) {
    if (panel->Child(i)->name == kMask) return panel->Child(i);
  }
  return nullptr;
}

// Keeps the size that a thing has when nothing moves it.
struct RestScale : Component {
  explicit RestScale(Vec3 scale) : scale(scale) {}
  const Vec3 scale;

  static Vec3 Of(Object* object) {
    const RestScale* known = object->Get<RestScale>();
    return (known ? known : object->Add<RestScale>(Tween::ScaleAhead(object)))->scale;
  }
};

// What springs to its size when `panel` is shown: the panel, or what lies before its mask.
static std::vector<Object*> Springing(Object* panel) {
  const Object* mask = MaskOf(panel);
  if (!mask) return {panel};
  std::vector<Object*> parts;
  for (size_t i = 0; i < panel->ChildCount(); ++i) {
    if (panel->Child(i) != mask) parts.push_back(panel->Child(i));
  }
  return parts;
}

static void SetTakesTouches(Object* panel, bool takes) {
  panel->SetTouchable(takes);
  // A mask that fades out lets touches through to the table.
  if (const Object* mask = MaskOf(panel)) mask->Get<TouchArea>()->SetCatchesTouches(takes);
}

void Utility::AnimShow(Object* go, std::function<void()> callBack) {
  AnimShow(go, {1, 1, 1}, std::move(callBack));
}

void Utility::AnimShow(Object* go, Vec3 targetScale, std::function<void()> callBack) {
  const std::vector<Object*> parts = Springing(go);
  for (Object* part : parts) RestScale::Of(part);  // before anything moves them
  AnimShowSimpleFade(go);
  for (Object* part : parts) {
    const Vec3 rest = part == go ? Vec3(1, 1, 1) : RestScale::Of(part);
    part->SetScale(0);
    const Vec3 target(rest.x * targetScale.x, rest.y * targetScale.y, rest.z * targetScale.z);
    Tween::Scale(part, target, 0.6f, Ease::OutBack).Then(std::exchange(callBack, [] {}));
  }
}

void Utility::AnimShowSimpleFade(Object* go) {
  go->SetActive(true);
  SetTakesTouches(go, true);
  go->SetAlpha(0);
  Tween::Fade(go, 1, 0.35f);
}

void Utility::AnimHide(Object* go, std::function<void()> callback) {
  SetTakesTouches(go, false);
  for (Object* part : Springing(go)) Tween::Scale(part, part->Scale(), 0);  // ends a show that still runs
  go->SetAlpha(1);
  if (!callback) callback = [go] { go->SetActive(false); };
  Tween::Fade(go, 0, 0.5f).Then(std::move(callback));
}

Task Utility::AnimUpdate(float duration, std::function<void(float)> updateCallBack, std::function<void()> finalCallBack,
                         float delay) {
  if (delay > 0) co_await Seconds(delay);
  const double start = World::RealTime();
  const float whole = duration * RunningTable::GameSpeed();
  const float interval = std::min(whole, std::max(whole / 30, 0.02f));
  for (float elapsed = 0; elapsed < whole;) {
    elapsed = static_cast<float>(World::RealTime() - start);
    updateCallBack(std::min(elapsed / whole, 1.0f));
    co_await Seconds(interval);
  }
  finalCallBack();
}

Task Utility::RunAnimMoney(Decimal start, Decimal endMoney, float duration,
                           std::function<void(Decimal)> runningCallBack, std::function<void()> endCallBack) {
  for (MoneyCount count(start, endMoney, duration); count.Next();) {
    runningCallBack(count.Value());
    co_await Seconds(count.Interval());
  }
  endCallBack();
}

Task Utility::RunAnimMoney(Label* text, Decimal start, Decimal endMoney, std::string prefix, std::string postFix,
                           float duration) {
  const auto show = [=](Decimal amount) { text->SetText(prefix + ConvertToKM(amount) + postFix); };
  return RunAnimMoney(start, endMoney, duration, show, [=] { show(RoundDecial(endMoney, 0)); });
}

Object* Utility::FunctionCanvas() {
  if (Object* canvas = World::Scene()->Find(GameSetting::FUNCTION_CANVAS_NAME)) return canvas;
  Object* canvas = World::Scene()->AddChild(GameSetting::FUNCTION_CANVAS_NAME);
  canvas->SetSize({1920, 1080});
  canvas->SetLayer(Layer::TopUI);
  return canvas;
}

Object* Utility::CreateInstance(const Object::Layout& layout, bool willActive) {
  return Object::Build(FunctionCanvas(), "panel", layout, willActive);
}
