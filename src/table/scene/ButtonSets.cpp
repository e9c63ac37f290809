#include "table/scene/ButtonSets.h"

#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"

namespace {
constexpr Vec2 kCorner{920, -458};  // the right edge of place 0, and the middle of the row
constexpr float kHeight = 112, kGap = 30;
constexpr float kFade = 0.12f;
}  // namespace

Button* ButtonSets::AddButton(const std::string& caption, int place, const std::string& color,
                              std::function<void()> action, float width) {
  const float x = kCorner.x - width / 2 - static_cast<float>(place) * (width + kGap);
  Button* button = Build::Push(Owner(), caption, {x, kCorner.y}, {width, kHeight}, std::move(action), color);
  button->Owner()->Add<AtEdge>(Vec2{1, -1});
  button->Owner()->SetActive(false);
  _buttons.push_back(button);
  return button;
}

void ButtonSets::Show(const Set& buttons) {
  ++_changes;
  for (Button* button : _buttons) {
    const bool isShown = std::find(buttons.begin(), buttons.end(), button) != buttons.end();
    Object* object = button->Owner();
    if (isShown && !object->ActiveSelf()) {
      object->SetAlpha(0);
      Tween::Fade(object, 1, kFade);
    }
    object->SetActive(isShown);
  }
}

void ButtonSets::ShowLater(float seconds, std::function<void()> show) {
  if (seconds <= 0) return show();
  HideAll();
  After(seconds, [this, change = _changes, show = std::move(show)] {
    if (change == _changes) show();
  });
}
