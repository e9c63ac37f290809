#include "table/panels/FeltNotice.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace {
constexpr float kFontSize = 32, kMargin = 80;
constexpr float kHeight = 58, kAroundText = 24;  // a single line makes the plate a pill
constexpr float kScale = 1.35f;
}  // namespace

FeltNotice* FeltNotice::Make(Object* parent, Vec2 place, const std::string& plate) {
  Object* object = Build::Group(parent, place, "notice");
  object->SetScale(kScale);
  Object* back = Build::Plate(object, {}, {kHeight, kHeight}, plate)->Owner();
  Label* text = Build::Text(object, "", {}, kFontSize);
  text->SetHeavy(true);
  object->SetActive(false);
  return object->Add<FeltNotice>(text, back);
}

void FeltNotice::ShowAtOnce(const std::string& text) {
  _text->SetText(text);
  const Vec2 size = _text->TextSize();
  _plate->SetSize({size.x + kMargin, std::max(kHeight, size.y + kAroundText)});
  Tween::KillAll(Owner());
  Owner()->SetActive(true);
  Owner()->SetAlpha(1);
}

void FeltNotice::Show(const std::string& text, float seconds) {
  ShowAtOnce(text);
  Owner()->SetAlpha(0);
  Tween::Fade(Owner(), 1, seconds);
}

void FeltNotice::Hide(float seconds) {
  if (!Owner()->ActiveSelf()) return;
  Owner()->SetAlpha(1);
  Tween::Fade(Owner(), 0, seconds).Then([this] { HideAtOnce(); });
}

void FeltNotice::HideAtOnce() {
  Tween::KillAll(Owner());
  Owner()->SetActive(false);
}
