// Makes the widgets of the house: one line for each thing of a layout. Positions are within the parent.
//
//   Object* panel = Build::Panel(parent, "SETTINGS", {1300, 888});
//   Build::Text(panel, "Show hand rank", {-400, 200}, 36);
//   Build::Push(panel, "OK", {0, -360}, {340, 108}, [=] { ... });
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/view/Effects.h"
#include "engine/view/Widgets.h"

namespace Build {

// ---- pictures and texts
Object* Group(Object* parent, Vec2 place = {}, const std::string& name = "");
Image* Picture(Object* parent, const std::string& picture, Vec2 place, Vec2 size = {});  // 0, 0: its own size
Image* Plate(Object* parent, Vec2 place, Vec2 size, const std::string& picture = "ui/plate");
// One line, or with a width as many as it takes. It stands to the right of its place, to the left or around it.
Label* Text(Object* parent, const std::string& text, Vec2 place, float fontSize, Color color = kCream,
            Align align = Align::Center, float width = 0);
// Golden, heavy and spaced: write it in capitals.
Label* Heading(Object* parent, const std::string& text, Vec2 place, float fontSize = 44);

// ---- things to touch
using Action = std::function<void()>;
Button* Push(Object* parent, const std::string& caption, Vec2 place, Vec2 size, Action action,
             const std::string& color = "green");  // green, red, grey, gold, blue
Button* IconButton(Object* parent, const std::string& icon, Vec2 place, Action action, float size = 84);
// Any object becomes a button. Give it a `face` to have something sink under the finger.
Button* MakeButton(Object* object, Action action);
Toggle* Switch(Object* parent, Vec2 place, bool on, std::function<void(bool)> changed = nullptr);
Toggle* Check(Object* parent, Vec2 place, bool on, std::function<void(bool)> changed = nullptr);
Toggle* Tab(Object* parent, const std::string& caption, Vec2 place, Vec2 size, ToggleGroup* group);
// A line of tabs that fills `width`. The first one is on; `chosen` hears of every other choice.
ToggleGroup* Tabs(Object* parent, const std::vector<std::string>& captions, Vec2 place, float width,
                  std::function<void(int)> chosen);
Slider* Slide(Object* parent, Vec2 place, float width, float min, float max, std::function<void(float)> changed);
ScrollView* List(Object* parent, Vec2 place, Vec2 size, bool horizontal = false);
TextInput* Field(Object* parent, const std::string& hint, Vec2 place, Vec2 size,
                 TextInput::Kind kind = TextInput::Kind::Text);
// A button that opens a list of choices.
struct DropDown {
  Button* button;
  std::function<void(int)> choose;  // silently
};
DropDown Choice(Object* parent, const std::vector<std::string>& choices, int chosen, Vec2 place, Vec2 size,
                std::function<void(int)> changed);
// The same, 100 high, with what is chosen written above it.
DropDown NamedChoice(Object* parent, const std::string& name, const std::vector<std::string>& choices, int chosen,
                     Vec2 place, float width, std::function<void(int)> changed);

// ---- panels
// Darkens everything behind and takes its touches; `tapped` may close the panel. Panels on it keep their own.
Object* Mask(Object* parent, Action tapped = nullptr);
// Whether any mask is shown.
bool Masked();
// Whether what moves for its own sake rests, and with it the device: behind a mask, and a while after the last touch.
bool IsCalm();
// The pop-up plate with its heading, and a cross when `close` is given.
Object* Panel(Object* parent, const std::string& heading, Vec2 size, Action close = nullptr);
// A row of a panel: a plate with a text at its left. Returns the plate to put the control on.
Object* Row(Object* parent, const std::string& text, Vec2 place, Vec2 size);

}  // namespace Build
