// A text. Understands <b>, <size=50>, <color=#RRGGBB> (also #RRGGBBAA and red, green, ...), nested, and line
// breaks. Draws from a glyph cache, so a counting number costs nothing new.
#pragma once

#include <string>

#include "engine/view/Graphic.h"

enum class Align { Left, Center, Right };

class Label : public Graphic {
 public:
  explicit Label(const std::string& text = "", float fontSize = 32) : _text(text), _fontSize(fontSize) {}

  void Draw(Painter& painter) const override;

  const std::string& Text() const { return _text; }
  void SetText(const std::string& text);
  std::string PlainText() const;  // without its tags
  float FontSize() const { return _fontSize; }
  void SetFontSize(float size);
  void SetAlign(Align align);
  // Where the text stands in a box that is higher: 1 top, 0.5 middle (at first), 0 bottom.
  void SetVertical(float share);
  // Lines break at the width of the object's rectangle. Off at first: then the width only places the text.
  void SetWraps(bool wraps);
  // Makes the text smaller when it would be wider than its rectangle.
  void SetShrinks(bool shrinks);
  void SetHeavy(bool heavy);     // Lato Black, as on buttons and numbers; else Lato Bold
  void SetSpacing(float units);  // between letters, for captions in capitals
  void SetLeading(float share);  // how high the lines stand, 1 at first: more is easier on long texts
  void SetTags(bool tags);       // off: shows them as they stand, for texts from players and from the net
  // Shows only the first letters: for texts that are typed out. -1 shows all.
  void SetShownLetters(int count);
  int ShownLetters() const { return _shownLetters; }
  int LetterCount() const;

  // The size that the text takes as it stands now.
  Vec2 TextSize() const;

 private:
  void Changed();
  struct Arranged;  // the glyphs in their places, made when first needed
  const Arranged& Arrange() const;

  std::string _text;
  float _fontSize, _vertical = 0.5f, _spacing = 0, _leading = 1;
  Align _align = Align::Center;
  bool _wraps = false, _shrinks = false, _heavy = false, _tags = true;
  int _shownLetters = -1;
  mutable std::shared_ptr<const Arranged> _arranged;
};
