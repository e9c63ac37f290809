#include "table/panels/MoneyPill.h"

namespace {
constexpr float kMiddle = 480, kHeight = 84, kEdge = 24, kPictureRoom = 64;
constexpr float kFigure = 42, kCaption = 28;
}  // namespace

MoneyPill MoneyPill::Make(Object* parent, const std::string& caption, float left, float width,
                          const std::string& picture) {
  Object* plate = Build::Plate(parent, {left + width / 2, kMiddle}, {width, kHeight}, "ui/plate-round")->Owner();
  plate->name = caption;
  const float begin = kEdge - width / 2, end = width / 2 - kEdge;
  if (!picture.empty()) Build::Picture(plate, picture, {begin + 18, 0}, {60, 60});

  const float inset = picture.empty() ? 0 : kPictureRoom;
  MoneyPill pill{.figure = Build::Text(plate, "", {begin + inset, 0}, kFigure, kCream, Align::Left),
                 .caption = Build::Text(plate, caption, {end, 0}, kCaption, kGold, Align::Right)};
  pill.figure->SetHeavy(true);
  pill.figure->SetShrinks(true);  // while it counts, a large amount has all its digits
  pill.SetCaption(caption);
  return pill;
}

void MoneyPill::SetCaption(const std::string& text) const {
  constexpr float kGap = 14;
  Plate()->name = text;
  caption->SetText(text);
  const float end = caption->Owner()->Position().x - caption->TextSize().x - kGap;
  figure->Owner()->SetSize({end - figure->Owner()->Position().x, kHeight});
}
