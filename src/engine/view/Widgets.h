// What players touch: buttons, toggles, sliders, lists, text fields. Each is a component of an object that
// Build.h makes in the look of the house.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/view/Image.h"
#include "engine/view/Label.h"
#include "engine/view/Touch.h"

class Button : public Touchable {
 public:
  // Handlers run in the order in which they were added.
  void OnClick(std::function<void()> handler) { _handlers.push_back(std::move(handler)); }
  void ClearHandlers() { _handlers.clear(); }
  void Click();  // as if tapped; nothing when it can't be
  bool Interactable() const { return _interactable; }
  // Off: takes no taps and looks faded.
  void SetInteractable(bool on);
  // The caption on it, when it has one.
  Label* caption = nullptr;

  void OnTouchDown(Vec2) override;
  void OnTouchUp(Vec2) override;
  void OnTouchLost() override;
  void OnTap() override { Click(); }
  void OnDisable() override;

 private:
  void ShowPressed(bool pressed);
  std::vector<std::function<void()>> _handlers;
  bool _interactable = true, _pressed = false;
  Vec3 _restScale{1, 1, 1};
};

class ToggleGroup;

class Toggle : public Touchable {
 public:
  bool IsOn() const { return _on; }
  // Tells the handlers only on a real change.
  void Set(bool on);
  void SetSilently(bool on);
  void OnChange(std::function<void(bool)> handler) { _handlers.push_back(std::move(handler)); }
  void SetInteractable(bool on);
  bool Interactable() const { return _interactable; }
  void OnTap() override;
  void OnDestroy() override;

  // Shows the state; set by the builder.
  std::function<void(bool)> show;

 private:
  friend class ToggleGroup;
  bool _on = false, _interactable = true;
  ToggleGroup* _group = nullptr;
  std::vector<std::function<void(bool)>> _handlers;
};

// At most one toggle of a group is on, hidden ones included.
class ToggleGroup : public Component {
 public:
  void Join(Toggle* toggle);
  // A tap on the one that's on switches it off only when this is allowed.
  void SetAllowsNone(bool allowed) { _allowsNone = allowed; }
  void AllOff();  // with the change events
  Toggle* Chosen() const;
  const std::vector<Toggle*>& Toggles() const { return _toggles; }

 private:
  friend class Toggle;
  std::vector<Toggle*> _toggles;
  bool _allowsNone = false;
};

class Slider : public Touchable {
 public:
  float Value() const { return _value; }
  float Min() const { return _min; }
  float Max() const { return _max; }
  // Kept within the range; tells the handlers only on a real change.
  void Set(float value);
  void SetSilently(float value);
  // Silent; the value is kept within the new range. A maximum below the minimum counts as the minimum.
  void SetRange(float min, float max);
  void SetWhole(bool whole) { _whole = whole; }
  void OnChange(std::function<void(float)> handler) { _handlers.push_back(std::move(handler)); }
  bool Drags() const override { return true; }
  void OnTouchDown(Vec2 point) override;
  void OnTouchMove(Vec2 point) override;

  // The parts that it moves; set by the builder.
  Object* knob = nullptr;
  Object* fill = nullptr;

 private:
  void Show();
  float _value = 0, _min = 0, _max = 1;
  bool _whole = false;
  std::vector<std::function<void(float)>> _handlers;
};

// A window onto a longer or wider content, moved by the finger, with a little swing after it.
class ScrollView : public Touchable {
 public:
  Object* content = nullptr;  // put the rows here; its size tells how far the list goes
  bool horizontal = false;
  // 1 is the top (or the left end), 0 the bottom.
  float Place() const;
  void SetPlace(float place);
  void OnMoved(std::function<void(float)> handler) { _handlers.push_back(std::move(handler)); }
  bool Drags() const override { return true; }
  void OnTouchDown(Vec2 point) override;
  void OnTouchMove(Vec2 point) override;
  void OnTouchUp(Vec2 point) override;
  void Update() override;

 private:
  float Room() const;
  void MoveTo(float offset);
  float _offset = 0, _speed = 0, _last = 0;
  bool _held = false;
  std::vector<std::function<void(float)>> _handlers;
};

class TextInput : public Touchable {
 public:
  enum class Kind { Text, Password, WholeNumber, Email };
  void SetKind(Kind kind) { _kind = kind; }
  void SetLimit(int letters) { _limit = letters; }
  const std::string& Text() const { return _text; }
  // From code: tells the change handlers on a real change; a change made inside a handler doesn't call it again.
  void SetText(const std::string& text);
  void SetSilently(const std::string& text);
  void OnChange(std::function<void(const std::string&)> handler) { _changed.push_back(std::move(handler)); }
  void OnEnd(std::function<void(const std::string&)> handler) { _ended.push_back(std::move(handler)); }
  bool Focused() const;
  void Focus();
  void EndEditing();
  void OnTap() override { Focus(); }
  void OnDisable() override;

  // Keys from the device go to the focused field.
  static void Type(const std::string& letters);
  static void Erase();
  static void Enter();

  Label* label = nullptr;  // shows the text, dots for a password
  Label* hint = nullptr;   // shown while the text is empty

 private:
  void Show();
  std::string _text;
  Kind _kind = Kind::Text;
  int _limit = 64;
  bool _telling = false;
  std::vector<std::function<void(const std::string&)>> _changed, _ended;
};

// Places its shown children in a row, a column or a grid, and sizes its object to hold them.
class Arrangement : public Component {
 public:
  enum class Kind { Row, Column, Grid };
  explicit Arrangement(Kind kind, float gap = 0) : kind(kind), gap(gap) {}
  Kind kind;
  float gap, padding = 0;
  int columns = 1;          // of a grid
  Vec2 cell{0, 0};          // of a grid; 0, 0 takes the first child's size
  bool fitsContent = true;  // the object's size follows
  void Arrange();           // at once; otherwise it happens in the next frame
  void Update() override;

 private:
  size_t _shown = SIZE_MAX;
  float _extent = -1;
};
