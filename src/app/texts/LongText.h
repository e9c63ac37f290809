// A long text in a window that scrolls, such as the rules of a game. The texts lie in assets/texts, where a line that
// begins with "# " is a heading, one that begins with "+ " isn't in the editions of a single game, and
// "> rules/PokerHands" stands for another text.
//
//   LongText* text = LongText::Make(panel, {0, 20}, {1100, 700});
//   text->SetText(LongText::RulesOf(GameType::KAVARI));
#pragma once

#include <string>

#include "engine/scene/Object.h"
#include "values/GameCatalogue.h"

class Label;
class ScrollView;

class LongText : public Component {
 public:
  static LongText* Make(Object* parent, Vec2 place, Vec2 size);

  // Begins at its top.
  void SetText(const std::string& text);
  // 1 is the top, 0 the end.
  void ScrollTo(float place);

  // The look of long texts, for a label with a list of its own.
  static void MakeReadable(Label* text);

  // As labels show it; empty when there is none.
  static std::string Read(const std::string& name);
  static std::string RulesOf(GameType game);

 private:
  ScrollView* _list = nullptr;
  Label* _text = nullptr;
};
