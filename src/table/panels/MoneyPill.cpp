#include "table/panels/MoneyPill.h"

namespace {
constexpr float kMiddle = 480, kHeight = 84, kEdge = 24, kPictureRoom = 64;
constexpr float kFigure = 42, kCaption = 28;
}  // namespace

Label* MakeMoneyPill(Object* parent, const std::string& caption, float left, float width, const std::string& picture) {
  Object* pill = Build::Plate(parent, {left + width / 2, kMiddle}, {width, kHeight}, "ui/plate-round")->Owner();
  pill->name = caption;
  const float begin = kEdge - width / 2, end = width / 2 - kEdge;
  const float inset = picture.empty() ? 0 : kPictureRoom;
  if (!picture.empty()) Build::Picture(pill, picture, {begin + 18, 0}, {60, 60});

  Label* figure = Build::Text(pill, "", {begin + inset, 0}, kFigure, kCream, Align::Left);
  Label* title = Build::Text(pill, caption, {end, 0}, kCaption, kGold, Align::Right);
  figure->SetHeavy(true);
  figure->SetShrinks(true);  // while it counts, a large amount has all its digits
  figure->Owner()->SetSize({end - begin - inset - title->TextSize().x - 14, kHeight});
  return figure;
}
