#include "engine/view/Build.h"

#include "engine/scene/Tween.h"

namespace {
constexpr Color kGrey = Color::Hex(0x3a4a43);
constexpr Vec2 kWholeScreen{4000, 2400};  // more than any screen shows
constexpr float kRowPitch = 84;           // of an opened drop-down

// Panels come softly: they grow a little and fade in, each time they are shown. One that is already on its way,
// because its owner has an opening of its own, is left alone.
class Opening : public Component {
 public:
  explicit Opening(float from) : _from(from) {}
  void OnEnable() override {
    if (Owner()->Alpha() != 1 || !(Owner()->Scale() == Vec3(1, 1, 1))) return;
    Owner()->SetAlpha(0);
    Tween::Fade(Owner(), 1, 0.14f);
    if (_from == 1) return;
    Owner()->SetScale(_from);
    Tween::Scale(Owner(), 1, 0.22f, Ease::OutQuart);
  }

 private:
  float _from;
};

int masks = 0;  // shown now
class CountsAsMask : public Component {
  void OnEnable() override { ++masks; }
  void OnDisable() override { --masks; }
};

// Shows the state that a new toggle begins with; from then on, changes are animated.
void Begin(Toggle* toggle, bool on, std::function<void(bool)> changed) {
  toggle->SetSilently(on);
  if (!on) toggle->show(false);
  toggle->OnChange(std::move(changed));
}
}  // namespace

// ---- pictures and texts

Object* Build::Group(Object* parent, Vec2 place, const std::string& name) {
  Object* group = parent->AddChild(name);
  group->SetPosition(place);
  return group;
}

Image* Build::Picture(Object* parent, const std::string& picture, Vec2 place, Vec2 size) {
  Object* object = Group(parent, place, picture);
  auto* image = object->Add<Image>(picture);
  if (!(size == Vec2{})) object->SetSize(size);
  return image;
}

Image* Build::Plate(Object* parent, Vec2 place, Vec2 size, const std::string& picture) {
  return Picture(parent, picture, place, size);
}

Label* Build::Text(Object* parent, const std::string& text, Vec2 place, float fontSize, Color color, Align align,
                   float width) {
  Object* object = Group(parent, place, "text");
  auto* label = object->Add<Label>(text, fontSize);
  label->SetColor(color);
  label->SetAlign(align);
  label->SetWraps(width > 0);
  object->SetPivot({align == Align::Left ? 0 : align == Align::Right ? 1 : 0.5f, 0.5f});
  object->SetSize({width, fontSize * 1.25f});
  return label;
}

Label* Build::Heading(Object* parent, const std::string& text, Vec2 place, float fontSize) {
  Label* label = Text(parent, text, place, fontSize, kGold);
  label->SetHeavy(true);
  label->SetSpacing(fontSize * 0.18f);
  return label;
}

// Heavy letters that get smaller rather than leave their room; a long text takes two lines before it gets tiny.
static Label* Caption(Object* parent, const std::string& text, Vec2 place, float fontSize, Color color, Vec2 room,
                      Align align = Align::Center) {
  Label* label = Build::Text(parent, text, place, fontSize, color, align);
  label->SetHeavy(true);
  label->Owner()->SetSize(room);
  const bool isLong = text.find(' ') != std::string::npos && label->TextSize().x > room.x * 1.15f;
  label->SetWraps(text.find('\n') != std::string::npos || isLong);
  label->SetShrinks(true);
  return label;
}

// ---- buttons

// A button with a face that sinks under the finger.
static Button* NewButton(Object* parent, const std::string& name, Vec2 place, Vec2 size, Build::Action action) {
  Object* object = Build::Group(parent, place, name);
  object->SetSize(size);
  Button* button = Build::MakeButton(object, std::move(action));
  button->face = Build::Group(object, {}, "face");
  button->face->SetSize(size);
  return button;
}

Button* Build::Push(Object* parent, const std::string& caption, Vec2 place, Vec2 size, Action action,
                    const std::string& color) {
  Button* button = NewButton(parent, caption, place, size, std::move(action));
  button->picture = Picture(button->face, "ui/button-" + color, {}, size);
  // The plate stands a little above its shadow, and the text with it.
  button->caption = Caption(button->face, caption, {0, size.y * 0.02f}, std::min(44.0f, size.y * 0.4f),
                            color == "gold" ? kInk : kWhite, {size.x - std::min(56.0f, size.x * 0.2f), size.y * 0.76f});
  return button;
}

Button* Build::IconButton(Object* parent, const std::string& icon, Vec2 place, Action action, float size) {
  Button* button = NewButton(parent, icon, place, {size, size}, std::move(action));
  Picture(button->face, "ui/round-button", {}, {size, size});
  button->picture = Picture(button->face, icon, {}, Vec2{0.54f, 0.54f} * size);
  button->picture->SetColor(kCream);
  return button;
}

Button* Build::MakeButton(Object* object, Action action) {
  object->Add<TouchArea>();
  auto* button = object->Add<Button>();
  button->OnClick(std::move(action));
  return button;
}

// ---- toggles

static Toggle* NewToggle(Object* parent, const std::string& name, Vec2 place, Vec2 size) {
  Object* object = Build::Group(parent, place, name);
  object->SetSize(size);
  object->Add<TouchArea>();
  return object->Add<Toggle>();
}

Toggle* Build::Switch(Object* parent, Vec2 place, bool on, std::function<void(bool)> changed) {
  Toggle* toggle = NewToggle(parent, "switch", place, {112, 60});
  Image* track = Picture(toggle->Owner(), "ui/toggle-track", {});
  Object* knob = Picture(toggle->Owner(), "ui/knob", {}, {58, 58})->Owner();
  toggle->show = [=, moves = false](bool nowOn) mutable {
    const float seconds = std::exchange(moves, true) ? 0.16f : 0;
    TintTo(track, nowOn ? kGreen : kGrey, seconds);
    Tween::MoveX(knob, nowOn ? 26 : -26, seconds);
  };
  Begin(toggle, on, std::move(changed));
  return toggle;
}

Toggle* Build::Check(Object* parent, Vec2 place, bool on, std::function<void(bool)> changed) {
  Toggle* toggle = NewToggle(parent, "check", place, {56, 56});
  Picture(toggle->Owner(), "ui/check-empty", {});
  Object* mark = Picture(toggle->Owner(), "ui/check", {})->Owner();
  toggle->show = [=, moves = false](bool nowOn) mutable {
    Tween::Scale(mark, nowOn ? 1 : 0, std::exchange(moves, true) ? 0.16f : 0);
  };
  Begin(toggle, on, std::move(changed));
  return toggle;
}

Toggle* Build::Tab(Object* parent, const std::string& caption, Vec2 place, Vec2 size, ToggleGroup* group) {
  Toggle* toggle = NewToggle(parent, caption, place, size);
  Image* plate = Plate(toggle->Owner(), {}, size, "ui/tab-off");
  Label* label = Caption(toggle->Owner(), caption, {}, std::min(32.0f, size.y * 0.42f), kCream, {size.x - 40, size.y});
  toggle->show = [=](bool nowOn) {
    plate->SetPicture(nowOn ? "ui/tab-on" : "ui/tab-off");
    label->SetColor(nowOn ? kInk : kCream);
  };
  if (group) group->Join(toggle);
  return toggle;
}

ToggleGroup* Build::Tabs(Object* parent, const std::vector<std::string>& captions, Vec2 place, float width,
                         std::function<void(int)> chosen) {
  constexpr float kGap = 20;
  Object* line = Group(parent, place, "tabs");
  auto* group = line->Add<ToggleGroup>();
  const float each = (width + kGap) / static_cast<float>(captions.size());
  for (int i = 0; i < static_cast<int>(captions.size()); ++i) {
    const float x = (static_cast<float>(i) + 0.5f) * each - (width + kGap) / 2;
    Toggle* tab = Tab(line, captions[static_cast<size_t>(i)], {x, 0}, {each - kGap, 76}, group);
    tab->SetSilently(i == 0);
    tab->OnChange([=](bool on) {
      if (on && chosen) chosen(i);
    });
  }
  return group;
}

// ---- values, lists and texts

Slider* Build::Slide(Object* parent, Vec2 place, float width, float min, float max,
                     std::function<void(float)> changed) {
  Object* object = Group(parent, place, "slider");
  object->SetSize({width, 72});
  object->Add<TouchArea>();
  auto* slider = object->Add<Slider>();
  Plate(object, {}, {width, 12}, "ui/slider-track");
  slider->fill = Plate(object, {-width / 2, 0}, {0, 12}, "ui/slider-fill")->Owner();
  slider->fill->SetPivot({0, 0.5f});
  slider->knob = Picture(object, "ui/knob", {})->Owner();
  slider->knob->Add<TouchArea>();  // at the ends it stands out
  slider->SetRange(min, max);
  slider->OnChange(std::move(changed));
  return slider;
}

ScrollView* Build::List(Object* parent, Vec2 place, Vec2 size, bool horizontal) {
  Object* window = Group(parent, place, "list");
  window->SetSize(size);
  window->SetClips(true);
  window->Add<TouchArea>();
  auto* list = window->Add<ScrollView>();
  list->horizontal = horizontal;
  list->content = Group(window, horizontal ? Vec2{-size.x / 2, 0} : Vec2{0, size.y / 2}, "content");
  list->content->SetPivot(horizontal ? Vec2{0, 0.5f} : Vec2{0.5f, 1});
  list->content->SetSize(size);
  Image* mark = Plate(window, horizontal ? Vec2{0, 4 - size.y / 2} : Vec2{size.x / 2 - 4, 0}, {6, 6}, "ui/slider-fill");
  mark->SetColor(kWhite.WithAlpha(0.6f));
  list->mark = mark->Owner();
  list->mark->SetPivot(horizontal ? Vec2{0, 0.5f} : Vec2{0.5f, 1});
  list->mark->SetActive(false);
  return list;
}

TextInput* Build::Field(Object* parent, const std::string& hint, Vec2 place, Vec2 size, TextInput::Kind kind) {
  Object* object = Plate(parent, place, size, "ui/field")->Owner();
  object->Add<TouchArea>();
  auto* input = object->Add<TextInput>();
  Object* window = Group(object, {}, "window");
  window->SetSize({size.x - 44, size.y});
  window->SetClips(true);
  const float left = 22 - size.x / 2, width = size.x - 52, fontSize = std::min(36.0f, size.y * 0.45f);
  const auto line = [&](const std::string& text, Color color) {
    Label* label = Text(window, text, {left, 0}, fontSize, color, Align::Left);
    label->Owner()->SetSize({width, fontSize * 1.25f});
    return label;
  };
  input->hint = line(hint, kCream.WithAlpha(0.45f));
  input->label = line("", kCream);
  input->label->SetTags(false);
  Image* caret = Picture(window, "ui/pixel", {}, {3, fontSize * 1.1f});
  caret->SetColor(kGold);
  input->caret = caret->Owner();
  input->caret->SetActive(false);
  input->SetKind(kind);
  return input;
}

// ---- a button that opens a list of choices
namespace {
class Choices : public Component {
 public:
  std::vector<std::string> names;
  int chosen = -1;
  Label* caption = nullptr;
  std::function<void(int)> changed;

  void Choose(int index) {
    chosen = index;
    caption->SetText(index >= 0 && index < static_cast<int>(names.size()) ? names[static_cast<size_t>(index)] : "");
  }
  void Open();
  void OnDisable() override {
    After(0, [this] { Close(); });
  }

 private:
  void Close() {
    if (_list) _list->Destroy();
    _list = nullptr;
  }
  void Pick(int index) {
    Close();
    if (index == chosen) return;
    Choose(index);
    if (changed) changed(index);
  }
  Ref<Object> _list;
};

// Below the button, or above it where there is more room.
void Choices::Open() {
  Close();
  const Vec2 size = Owner()->Size();
  const float y = Owner()->WorldPosition().y, below = y + 520 - size.y / 2, above = 520 - y - size.y / 2;
  const float whole = kRowPitch * static_cast<float>(names.size()) + 16;
  const bool down = whole <= below || below >= above;
  const float height = std::min(whole, down ? below : above);

  _list = Build::Group(Owner(), {}, "choices");
  _list->SetLayer(Layer::TopUI);
  Object* outside = Build::Group(_list.Get(), {}, "outside");
  outside->SetSize(kWholeScreen);
  Build::MakeButton(outside, [this] { Close(); });

  const Vec2 place{0, (size.y + height) / 2 * (down ? -1.0f : 1.0f)};
  Object* plate = Build::Plate(_list.Get(), place, {size.x, height}, "ui/panel")->Owner();
  plate->Add<Opening>(1.0f);
  ScrollView* list = Build::List(plate, {}, {size.x - 16, height - 16});
  list->content->SetSize({size.x - 16, whole - 16});
  for (int i = 0; i < static_cast<int>(names.size()); ++i) {
    const Vec2 rowSize{size.x - 40, kRowPitch - 8};
    Object* row = Build::Plate(list->content, {0, -kRowPitch * (static_cast<float>(i) + 0.5f)}, rowSize,
                               i == chosen ? "ui/row-lit" : "ui/row")
                      ->Owner();
    Caption(row, names[static_cast<size_t>(i)], {24 - rowSize.x / 2, 0}, 32, kCream, {rowSize.x - 48, rowSize.y},
            Align::Left)
        ->SetHeavy(false);
    Build::MakeButton(row, [this, i] { Pick(i); });
    if (i == chosen) list->Reveal(row);
  }
}
}  // namespace

// `line` is the middle of the text, `arrowPlace` that of the arrow.
static Build::DropDown NewChoice(Object* parent, const std::vector<std::string>& choices, int chosen, Vec2 place,
                                 Vec2 size, std::function<void(int)> changed, Vec2 line, float room, float fontSize,
                                 Vec2 arrowPlace) {
  Button* button = NewButton(parent, "choice", place, size, nullptr);
  button->picture = Build::Plate(button->face, {}, size, "ui/field");
  button->caption = Caption(button->face, "", line, fontSize, kCream, {room, size.y}, Align::Left);
  button->caption->SetHeavy(false);
  Image* arrow = Build::Picture(button->face, "icons/right", arrowPlace, {36, 36});
  arrow->SetColor(kGold);
  arrow->Owner()->SetRotation({0, 0, -90});
  auto* list = button->Owner()->Add<Choices>();
  list->names = choices;
  list->caption = button->caption;
  list->changed = std::move(changed);
  list->Choose(chosen);
  button->OnClick([list] { list->Open(); });
  return {button, [list](int index) { list->Choose(index); }};
}

Build::DropDown Build::Choice(Object* parent, const std::vector<std::string>& choices, int chosen, Vec2 place,
                              Vec2 size, std::function<void(int)> changed) {
  return NewChoice(parent, choices, chosen, place, size, std::move(changed), {24 - size.x / 2, 0}, size.x - 100,
                   std::min(34.0f, size.y * 0.45f), {size.x / 2 - 42, 0});
}

Build::DropDown Build::NamedChoice(Object* parent, const std::string& name, const std::vector<std::string>& choices,
                                   int chosen, Vec2 place, float width, std::function<void(int)> changed) {
  const float left = 24 - width / 2;
  const DropDown choice = NewChoice(parent, choices, chosen, place, {width, 100}, std::move(changed), {left, -21},
                                    width - 40, 31, {width / 2 - 42, 22});
  choice.button->Owner()->name = name;
  Text(choice.button->face, name, {left, 22}, 28, kGold, Align::Left);
  return choice;
}

// ---- panels

Object* Build::Mask(Object* parent, Action tapped) {
  Image* shade = Picture(parent, "ui/pixel", {}, kWholeScreen);
  shade->SetColor(Color::Hex(0, 153));
  Object* mask = shade->Owner();
  mask->name = "mask";
  mask->Add<Opening>(1.0f);
  mask->Add<CountsAsMask>();
  MakeButton(mask, std::move(tapped));
  return mask;
}

bool Build::Masked() {
  return masks > 0;
}

bool Build::IsCalm() {
  constexpr double kPatience = 10;  // seconds
  return Masked() || Touch::Pause() > kPatience;
}

Object* Build::Panel(Object* parent, const std::string& heading, Vec2 size, Action close) {
  Object* panel = Plate(parent, {}, size, "ui/panel")->Owner();
  panel->name = heading;
  panel->Add<Opening>(0.94f);
  // What falls beside the controls ends here, not on a mask that would close the panel.
  panel->Add<TouchArea>();
  panel->Add<Touchable>();
  if (!heading.empty()) Heading(panel, heading, {0, size.y / 2 - 58});
  if (close) IconButton(panel, "icons/close", {size.x / 2 - 62, size.y / 2 - 58}, std::move(close), 76);
  return panel;
}

Object* Build::Row(Object* parent, const std::string& text, Vec2 place, Vec2 size) {
  Object* row = Plate(parent, place, size, "ui/row")->Owner();
  row->name = text;
  Label* label = Text(row, text, {36 - size.x / 2, 0}, std::min(36.0f, size.y * 0.45f), kCream, Align::Left);
  label->SetShrinks(true);
  label->Owner()->SetSize({size.x - 230, size.y});
  return row;
}
