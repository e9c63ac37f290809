#include "engine/view/Label.h"

#include <algorithm>
#include <charconv>
#include <map>
#include <vector>

#include "engine/view/Fonts.h"
#include "engine/view/Painter.h"

namespace {
struct Letter {
  char32_t code;
  Face face;
  float size;
  std::optional<Color> color;
  Vec2 pen;  // from the left end of the first line's middle, y downwards; moved into place at the end
};

struct Style {
  float size;
  bool heavy;
  std::optional<Color> color;
};

struct Line {
  size_t begin, end;
  float width, height, middle;
};
}  // namespace

struct Label::Arranged {
  Vec2 box;  // the rectangle that it was made for
  std::vector<Letter> letters;
  Vec2 size;
};

// ---- reading

static std::optional<Color> ReadColor(std::string_view text) {
  static const std::map<std::string_view, Color> kNames = {{"white", kWhite},
                                                           {"black", Color::Hex(0x000000)},
                                                           {"red", Color::Hex(0xff0000)},
                                                           {"green", Color::Hex(0x008000)},
                                                           {"lime", Color::Hex(0x00ff00)},
                                                           {"blue", Color::Hex(0x0000ff)},
                                                           {"yellow", Color::Hex(0xffeb04)},
                                                           {"orange", Color::Hex(0xffa500)},
                                                           {"grey", Color::Hex(0x808080)},
                                                           {"gray", Color::Hex(0x808080)},
                                                           {"cyan", Color::Hex(0x00ffff)},
                                                           {"purple", Color::Hex(0x800080)}};
  if (const auto named = kNames.find(text); named != kNames.end()) return named->second;
  if (text.size() != 7 && text.size() != 9) return std::nullopt;
  uint32_t value = 0;
  const auto [end, error] = std::from_chars(text.data() + 1, text.data() + text.size(), value, 16);
  if (text[0] != '#' || error != std::errc() || end != text.data() + text.size()) return std::nullopt;
  return text.size() == 7 ? Color::Hex(value) : Color::Hex(value >> 8, static_cast<uint8_t>(value));
}

// Takes a tag off the front of the text; false when it isn't one, so that it is shown as it stands.
static bool ReadTag(std::string_view& text, std::vector<std::pair<char, Style>>& styles) {
  const size_t end = text.find('>');
  if (text.empty() || text[0] != '<' || end == std::string_view::npos) return false;
  std::string_view tag = text.substr(1, end - 1);
  Style style = styles.back().second;
  const auto value = [&](std::string_view name) -> std::optional<std::string_view> {
    if (!tag.starts_with(name)) return std::nullopt;
    std::string_view rest = tag.substr(name.size());
    if (rest.size() > 1 && rest.front() == '"' && rest.back() == '"') rest = rest.substr(1, rest.size() - 2);
    return rest;
  };
  if (tag == "/b" || tag == "/size" || tag == "/color") {
    const auto opened =
        std::find_if(styles.rbegin(), styles.rend(), [&](const auto& one) { return one.first == tag[1]; });
    if (opened == styles.rend()) return false;
    styles.erase(std::next(opened).base(), styles.end());
  } else if (tag == "b") {
    style.heavy = true;
    styles.emplace_back('b', style);
  } else if (const auto size = value("size=")) {
    int number = 0;
    const auto [last, error] = std::from_chars(size->data(), size->data() + size->size(), number);
    if (error != std::errc() || last != size->data() + size->size() || number <= 0) return false;
    style.size = static_cast<float>(number);
    styles.emplace_back('s', style);
  } else if (const auto color = value("color=")) {
    style.color = ReadColor(*color);
    if (!style.color) return false;
    styles.emplace_back('c', style);
  } else {
    return false;
  }
  text.remove_prefix(end + 1);
  return true;
}

// The next letter of a UTF-8 text; a damaged one reads as a question mark.
static char32_t ReadLetter(std::string_view& text) {
  const auto byte = [&](size_t i) { return static_cast<uint8_t>(text[i]); };
  const uint8_t first = byte(0);
  const size_t length = first < 0x80 ? 1 : first >= 0xf0 ? 4 : first >= 0xe0 ? 3 : first >= 0xc0 ? 2 : 0;
  if (length == 0 || length > text.size()) {
    text.remove_prefix(1);
    return U'?';
  }
  char32_t code = length == 1 ? first : first & (0x7fu >> length);
  for (size_t i = 1; i < length; ++i) {
    if ((byte(i) & 0xc0) != 0x80) {
      text.remove_prefix(i);
      return U'?';
    }
    code = code << 6 | (byte(i) & 0x3f);
  }
  text.remove_prefix(length);
  return code;
}

static std::vector<Letter> Read(std::string_view text, const Style& plain, bool tags) {
  std::vector<Letter> letters;
  letters.reserve(text.size());
  std::vector<std::pair<char, Style>> styles{{' ', plain}};
  while (!text.empty()) {
    if (tags && ReadTag(text, styles)) continue;
    const char32_t code = ReadLetter(text);
    if (code == U'\r') continue;
    const Style& style = styles.back().second;
    const char32_t shown = code == U'\t' ? U' ' : code;
    const Face face = Fonts::For(style.heavy ? Face::Black : Face::Bold, shown);
    letters.insert(letters.end(), code == U'\t' ? 4 : 1, {shown, face, style.size, style.color, {}});
  }
  return letters;
}

std::string Label::PlainText() const {
  std::string plain;
  std::vector<std::pair<char, Style>> styles{{' ', {}}};
  for (std::string_view text = _text; !text.empty();) {
    if (_tags && ReadTag(text, styles)) continue;
    plain += text[0];
    text.remove_prefix(1);
  }
  return plain;
}

// ---- arranging

// Gives every letter its x and breaks the text into lines no wider than `room`.
static std::vector<Line> Break(std::vector<Letter>& letters, float scale, float spacing, float room, float lineHeight) {
  std::vector<Line> lines;
  Line line{0, 0, 0, 0, 0};
  float x = 0;
  size_t space = SIZE_MAX;  // the last place where this line could end
  const auto finish = [&](size_t end, size_t next) {
    line.end = end;
    while (line.end > line.begin && letters[line.end - 1].code == U' ') --line.end;
    for (size_t i = line.begin; i < line.end; ++i) {
      const Letter& one = letters[i];
      line.width = one.pen.x + Fonts::Advance(one.face, one.code) * one.size * scale;
      line.height = std::max(line.height, one.size * scale * Fonts::kLineHeight);
    }
    if (line.height == 0) line.height = lineHeight * scale;
    lines.push_back(line);
    line = {next, next, 0, 0, 0};
    x = 0;
    space = SIZE_MAX;
  };
  for (size_t i = 0; i < letters.size(); ++i) {
    Letter& one = letters[i];
    if (one.code == U'\n') {
      finish(i, i + 1);
      continue;
    }
    if (i > line.begin && letters[i - 1].face == one.face) {
      x += Fonts::Kerning(one.face, letters[i - 1].code, one.code) * one.size * scale;
    }
    one.pen.x = x;
    x += Fonts::Advance(one.face, one.code) * one.size * scale;
    if (one.code == U' ') {
      space = i;
    } else if (x > room + 0.01f && i > line.begin) {
      // The rest of a broken word is placed again, on the next line.
      const size_t next = space == SIZE_MAX ? i : space + 1;
      finish(space == SIZE_MAX ? i : space, next);
      i = next - 1;
      continue;
    }
    x += spacing * scale;
  }
  finish(letters.size(), letters.size());
  return lines;
}

// A line ended within a word that was wider than the room.
static bool HasBrokenWord(const std::vector<Line>& lines) {
  const auto isBroken = [](const Line& line, const Line& next) { return line.end == next.begin; };
  return std::ranges::adjacent_find(lines, isBroken) != lines.end();
}

const Label::Arranged& Label::Arrange() const {
  const Vec2 box = Owner()->Size();
  if (_arranged && _arranged->box == box) return *_arranged;
  auto made = std::make_shared<Arranged>();
  made->box = box;
  made->letters = Read(_text, {_fontSize, _heavy, std::nullopt}, _tags);

  constexpr float kSmallest = 0.4f;
  std::vector<Line> lines;
  for (float scale = 1;;) {
    lines = Break(made->letters, scale, _spacing, _wraps ? box.x : 1e9f, _fontSize * Fonts::kLineHeight);
    made->size = {};
    for (Line& line : lines) {
      line.height *= _leading;
      line.middle = made->size.y + line.height / 2;
      made->size = {std::max(made->size.x, line.width), made->size.y + line.height};
    }
    const bool fits = made->size.x <= box.x + 0.5f && (!_wraps || (made->size.y <= box.y && !HasBrokenWord(lines)));
    if (!_shrinks || fits || scale <= kSmallest) {
      for (Letter& letter : made->letters) letter.size *= scale;
      break;
    }
    scale = std::max(kSmallest, _wraps ? scale * 0.94f : scale * box.x / made->size.x);
  }

  // From here on in the object's units: x to the right, y upwards.
  const Graphic::Box bounds = Bounds();
  const float top = bounds.y + made->size.y + (bounds.height - made->size.y) * _vertical;
  const float share = _align == Align::Left ? 0 : _align == Align::Center ? 0.5f : 1;
  for (const Line& line : lines) {
    const float left = bounds.x + (bounds.width - line.width) * share;
    const float caps = line.height / _leading / Fonts::kLineHeight * Fonts::CapHeight();
    for (size_t i = line.begin; i < line.end; ++i) {
      made->letters[i].pen = {left + made->letters[i].pen.x, top - line.middle - caps / 2};
    }
  }
  _arranged = std::move(made);
  return *_arranged;
}

void Label::Draw(Painter& painter) const {
  const auto& letters = Arrange().letters;
  const size_t shown = _shownLetters < 0 ? letters.size() : static_cast<size_t>(_shownLetters);
  for (size_t i = 0; i < std::min(shown, letters.size()); ++i) {
    const Letter& one = letters[i];
    if (one.code == U' ' || one.code == U'\n') continue;
    Color color = one.color.value_or(_color);
    if (one.color) color.a = static_cast<uint8_t>(color.a * _color.a / 255);
    painter.DrawLetter(one.face, one.code, one.pen, one.size, color);
  }
}

int Label::LetterCount() const {
  return static_cast<int>(Arrange().letters.size());
}
Vec2 Label::TextSize() const {
  return Arrange().size;
}

// ---- settings

void Label::Changed() {
  _arranged = nullptr;
  if (Owner() && Owner()->Active()) World::Redraw();
}

template <class T>
static bool Differs(T& field, const T& value) {
  if (field == value) return false;
  field = value;
  return true;
}

void Label::SetText(const std::string& text) {
  if (Differs(_text, text)) Changed();
}
void Label::SetFontSize(float size) {
  if (Differs(_fontSize, size)) Changed();
}
void Label::SetAlign(Align align) {
  if (Differs(_align, align)) Changed();
}
void Label::SetVertical(float share) {
  if (Differs(_vertical, share)) Changed();
}
void Label::SetWraps(bool wraps) {
  if (Differs(_wraps, wraps)) Changed();
}
void Label::SetShrinks(bool shrinks) {
  if (Differs(_shrinks, shrinks)) Changed();
}
void Label::SetHeavy(bool heavy) {
  if (Differs(_heavy, heavy)) Changed();
}
void Label::SetTags(bool tags) {
  if (Differs(_tags, tags)) Changed();
}
void Label::SetSpacing(float units) {
  if (Differs(_spacing, units)) Changed();
}
void Label::SetLeading(float share) {
  if (Differs(_leading, share)) Changed();
}
void Label::SetShownLetters(int count) {
  if (Differs(_shownLetters, count) && Owner()->Active()) World::Redraw();
}
