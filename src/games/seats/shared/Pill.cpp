#include "games/seats/shared/Pill.h"

#include <algorithm>

#include "engine/scene/Tween.h"

namespace seats {

static constexpr float kEnds = 46;

Pill* Pill::Make(Object* parent, Vec2 place, float fontSize, float side, float room) {
  Object* object = Build::Group(parent, place, "pill");
  auto* pill = object->Add<Pill>();
  pill->_side = side;
  pill->_home = place;
  pill->_plate = Build::Plate(object, {}, {96, fontSize * 1.58f}, "ui/label");
  pill->_text = Build::Text(object, "", {}, fontSize);
  pill->_text->SetHeavy(true);
  pill->_text->SetShrinks(true);
  pill->_text->Owner()->SetSize({room - kEnds, fontSize * 1.58f});
  object->SetActive(false);
  return pill;
}

void Pill::Show(const std::string& text, const std::string& plate) {
  _text->SetText(text);
  _plate->SetPicture("ui/" + plate);
  const float width = _text->TextSize().x + kEnds;
  const float lines = static_cast<float>(std::ranges::count(text, '\n'));
  for (Object* part : {_plate->Owner(), _text->Owner()}) part->SetPosition({_side * width / 2, 0});
  _plate->Owner()->SetSize({width, _text->FontSize() * (1.58f + 1.2f * lines)});
  Tween::KillAll(Owner());
  Owner()->SetActive(true);
  Owner()->SetPosition(_home);
  Owner()->SetAlpha(0);
  Owner()->SetScale(0.8f);
  Tween::Fade(Owner(), 1, 0.15f);
  Tween::Scale(Owner(), 1, 0.25f, Ease::OutBack);
}

void Pill::FlyTo(Vec2 place, float seconds) {
  if (!Owner()->ActiveSelf()) return;
  Tween::MoveWorld(Owner(), place, seconds);
  Tween::Fade(Owner(), 0, seconds * 0.5f).Delay(seconds * 0.5f).Then([this] { Hide(); });
}

}  // namespace seats
