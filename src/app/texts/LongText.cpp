#include "app/texts/LongText.h"

#include <sstream>

#include "engine/device/Clients.h"
#include "engine/view/Build.h"

static constexpr float kFontSize = 34, kMargin = 32;

LongText* LongText::Make(Object* parent, Vec2 place, Vec2 size) {
  Object* plate = Build::Plate(parent, place, size, "ui/row")->Owner();
  auto* made = plate->Add<LongText>();
  made->_list = Build::List(plate, {}, {size.x - 12, size.y - 16});
  const float width = size.x - 2 * kMargin;
  made->_text =
      Build::Text(made->_list->content, "", {-width / 2, -kMargin / 2}, kFontSize, kCream, Align::Left, width);
  MakeReadable(made->_text);
  return made;
}

void LongText::MakeReadable(Label* text) {
  text->SetLeading(1.18f);
  text->SetColor(kCream.WithAlpha(0.88f));  // the headings stand out
  text->Owner()->SetPivot({0, 1});
}

void LongText::SetText(const std::string& text) {
  _text->SetText(text);
  const float height = _text->TextSize().y;
  _text->Owner()->SetSize({_text->Owner()->Size().x, height});
  _list->content->SetSize({_list->content->Size().x, height + kMargin});
  ScrollTo(1);
}

void LongText::ScrollTo(float place) {
  _list->SetPlace(place);
}

// "1 to 1" stays on one line.
static std::string WithWholePays(std::string line) {
  const std::string pay = " to 1", whole = "\u00a0to\u00a01";
  for (size_t at = 0; (at = line.find(pay, at)) != std::string::npos; at += whole.size()) {
    line.replace(at, pay.size(), whole);
  }
  return line;
}

std::string LongText::Read(const std::string& name) {
  const std::optional<std::string> file = Clients::Current().resources->Read("texts/" + name + ".txt");
  std::istringstream lines(file.value_or(""));
  std::string text;
  for (std::string line; std::getline(lines, line);) {
    if (line.starts_with("+ ")) {
      if (!Utility::IsAllInOneApp()) continue;
      line.erase(0, 2);
    }
    if (!text.empty()) text += '\n';
    if (line.starts_with("> ")) {
      text += Read(line.substr(2));
      continue;
    }
    const bool isHeading = line.starts_with("# ");
    text += isHeading ? "<size=38><color=#e9c46a>" + line.substr(2) + "</color></size>" : WithWholePays(line);
  }
  return text;
}

std::string LongText::RulesOf(GameType game) {
  const GameInfo& info = GameCatalogue::Of(game);
  return info.HasScene() ? Read(std::string("rules/") + info.scene) : "";
}
