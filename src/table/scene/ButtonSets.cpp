#include "table/scene/ButtonSets.h"

#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "values/MoneyText.h"

static constexpr float kMiddle = 200;  // buttons nearer to it keep to no side
static constexpr float kFade = 0.12f;

static Object* Print(Object* parent, const std::string& caption, const ButtonPlace& place, Vec2 edge) {
  Object* print = Build::Group(parent, place.at, caption + " place");
  print->Add<AtEdge>(edge);
  Build::Plate(print, {}, place.size - Vec2{8, 12}, "ui/plate-round")->Owner()->SetAlpha(0.4f);
  Label* name = Build::Text(print, caption, {}, 40, kCream.WithAlpha(0.3f));
  name->SetHeavy(true);
  name->SetShrinks(true);
  name->Owner()->SetSize({place.size.x - 50, 60});
  print->SetActive(false);
  return print;
}

// Beside the decisions in the corners it points at them; over all others it points down.
static Object* Hint(Object* button, const ButtonPlace& place) {
  constexpr int kForever = 999'999;  // jumps, one a second
  const float side = place.at.x > 700 ? 1 : place.at.x < -500 ? -1 : 0;
  Object* home = Build::Group(button, side == 0 ? Vec2{0, 100} : Vec2{-150 * side, 0});
  home->SetRotation({0, 0, 90 * side});
  Tween::Jump(Build::Picture(home, "table/pointer", {}, {60, 72})->Owner(), 10, kForever, kForever);
  home->SetActive(false);
  return home;
}

Button* ButtonSets::AddButton(const std::string& caption, const ButtonPlace& place, const std::string& color,
                              std::function<void()> action) {
  const float side = place.isInRow || std::abs(place.at.x) <= kMiddle ? 0 : std::copysign(1.0f, place.at.x);
  const Vec2 edge{side, -1};
  Object* print = Print(Owner(), caption, place, edge);
  Button* button = Build::Push(Owner(), caption, place.at, place.size, std::move(action), color);
  button->Owner()->Add<AtEdge>(edge);
  button->Owner()->SetActive(false);
  _buttons.push_back({button, print, Hint(button->Owner(), place)});
  return button;
}

void ButtonSets::Join(Button* button) {
  button->Owner()->SetActive(false);
  _buttons.push_back({button, Build::Group(Owner()), Build::Group(Owner())});
}

static std::string WithPrice(const Button* button, const Decimal& price) {
  const std::string& name = button->Owner()->name;
  return price > 0 ? name + " " + Utility::ConvertSum(price) : name;
}

Button* ButtonSets::Priced(Button* button, const Decimal& price) {
  button->caption->SetText(WithPrice(button, price));
  return button;
}

void ButtonSets::PrintPrice(const Button* button, const Decimal& price) {
  const auto made = std::ranges::find(_buttons, button, &Made::button);
  made->print->ForEach<Label>([&](Label* text) { text->SetText(WithPrice(button, price)); });
}

void ButtonSets::Rename(Button* button, const std::string& name) {
  button->Owner()->name = name;
  Priced(button, 0);
}

static bool Has(const ButtonSets::Set& set, const Button* button) {
  return std::ranges::find(set, button) != set.end();
}

void ButtonSets::Show(const Set& buttons, const Set& missing) {
  ++_changes;
  for (Made& made : _buttons) {
    Object* object = made.button->Owner();
    const bool isShown = Has(buttons, made.button);
    if (isShown && !object->ActiveSelf()) {
      object->SetAlpha(0);
      Tween::Fade(object, 1, kFade);
      object->SetTouchable(false);
      made.wakes = World::RealTime() + kDeaf;
    }
    object->SetActive(isShown);
    made.print->SetActive(Has(missing, made.button));
    made.hint->SetActive(false);
  }
}

bool ButtonSets::IsAnyShown() const {
  return std::ranges::any_of(_buttons, [](const Made& made) { return made.button->Owner()->ActiveSelf(); });
}

void ButtonSets::Update() {
  for (const Made& made : _buttons) {
    if (World::RealTime() >= made.wakes) made.button->Owner()->SetTouchable(true);
  }
}

void ButtonSets::ShowHint(const Set& buttons) {
  for (const Made& made : _buttons) made.hint->SetActive(Has(buttons, made.button));
}

void ButtonSets::ShowLater(float seconds, std::function<void()> show) {
  if (seconds <= 0) return show();
  HideAll();
  After(seconds, [this, change = _changes, show = std::move(show)] {
    if (change == _changes) show();
  });
}
