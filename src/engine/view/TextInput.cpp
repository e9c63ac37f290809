#include "engine/view/TextInput.h"

static Ref<TextInput> focused;

// ---- letters of UTF-8

static bool GoesOn(char byte) {
  return (byte & 0xC0) == 0x80;
}

static int CountLetters(const std::string& text) {
  return static_cast<int>(std::count_if(text.begin(), text.end(), [](char byte) { return !GoesOn(byte); }));
}

static bool Takes(TextInput::Kind kind, char byte) {
  if (static_cast<unsigned char>(byte) < ' ' || byte == 127) return false;
  if (kind == TextInput::Kind::WholeNumber) return byte >= '0' && byte <= '9';
  return kind != TextInput::Kind::Email || byte != ' ';
}

// ---- the text

void TextInput::SetKind(Kind kind) {
  _kind = kind;
  Show();
}

void TextInput::SetText(const std::string& text) {
  if (text == _text) return;
  SetSilently(text);
  if (_telling) return;
  const Ref<TextInput> alive = this;
  _telling = true;
  _changed.Tell(this, std::string(_text));
  if (alive) _telling = false;
}

void TextInput::SetSilently(const std::string& text) {
  _text = text;
  Show();
}

void TextInput::Show() {
  if (hint) hint->Owner()->SetActive(_text.empty());
  if (!label) return;
  std::string shown = _text;
  if (_kind == Kind::Password) {
    shown.clear();
    for (int i = CountLetters(_text); i > 0; --i) shown += "•";
  }
  label->SetText(shown);
  // A text that is too long shows its end, where the typing goes on.
  const float width = label->Owner()->Size().x, text = label->TextSize().x;
  label->SetAlign(text > width ? Align::Right : Align::Left);
  if (caret) caret->SetPosition({label->Owner()->Position().x + std::min(text, width) + 3, 0});
}

// ---- the keys

bool TextInput::Focused() const {
  return focused == this;
}

void TextInput::Focus() {
  if (Focused()) return;
  if (focused) focused->EndEditing();
  if (Owner()->Active()) focused = this;
}

void TextInput::EndEditing() {
  if (!Focused()) return;
  focused = nullptr;
  if (caret) caret->SetActive(false);
  _ended.Tell(this, std::string(_text));
}

void TextInput::OnDisable() {
  if (!Focused()) return;
  focused = nullptr;
  if (caret) caret->SetActive(false);
}

void TextInput::Update() {
  if (caret && Focused()) caret->SetActive(std::fmod(World::RealTime(), 1) < 0.6);
}

TextInput* TextInput::WithKeys() {
  return focused.Get();
}

void TextInput::Type(const std::string& letters) {
  if (!focused) return;
  std::string text = focused->_text;
  int count = CountLetters(text);
  for (size_t i = 0; i < letters.size();) {
    size_t end = i + 1;
    while (end < letters.size() && GoesOn(letters[end])) ++end;
    if (Takes(focused->_kind, letters[i]) && count < kMostLetters) {
      text.append(letters, i, end - i);
      ++count;
    }
    i = end;
  }
  focused->SetText(text);
}

void TextInput::Erase() {
  if (!focused || focused->_text.empty()) return;
  std::string text = focused->_text;
  while (text.size() > 1 && GoesOn(text.back())) text.pop_back();
  text.pop_back();
  focused->SetText(text);
}

void TextInput::Enter() {
  if (focused) focused->EndEditing();
}

void TextInput::TouchedElsewhere(const Touchable* touched) {
  if (focused && focused.Get() != touched) focused->EndEditing();
}
