// A field to type in. One at a time has the keys; a touch elsewhere takes them away.
#pragma once

#include "engine/view/Handlers.h"
#include "engine/view/Label.h"
#include "engine/view/Touch.h"

class TextInput : public Touchable {
 public:
  enum class Kind { Text, Password, WholeNumber, Email };
  static constexpr int kMostLetters = 64;
  void SetKind(Kind kind);
  const std::string& Text() const { return _text; }
  // From code: tells the change handlers on a real change; a change made inside a handler doesn't call it again.
  void SetText(const std::string& text);
  void SetSilently(const std::string& text);
  void OnChange(std::function<void(const std::string&)> handler) { _changed.Add(std::move(handler)); }
  void OnEnd(std::function<void(const std::string&)> handler) { _ended.Add(std::move(handler)); }
  bool Focused() const;
  void Focus();
  void EndEditing();
  void OnTap() override { Focus(); }
  void OnDisable() override;
  void Update() override;

  // Keys from the device go to the focused field; null when there is none and no keyboard is needed.
  static TextInput* WithKeys();
  static void Type(const std::string& letters);
  static void Erase();
  static void Enter();
  // Used by Touch: any other thing that is touched ends the editing.
  static void TouchedElsewhere(const Touchable* touched);

  Label* label = nullptr;   // shows the text, dots for a password
  Label* hint = nullptr;    // shown while the text is empty
  Object* caret = nullptr;  // the blinking line behind the text

 private:
  void Show();
  std::string _text;
  Kind _kind = Kind::Text;
  bool _telling = false;
  Handlers<const std::string&> _changed, _ended;
};
