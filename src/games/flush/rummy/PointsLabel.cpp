#include "games/flush/rummy/PointsLabel.h"

#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"

namespace flush {

static constexpr float kHeight = 76, kFontSize = 50, kMargin = 90, kFade = 0.3f;

PointsLabel* PointsLabel::Make(Object* parent, Vec2 place, float side) {
  Object* plate = Build::Plate(parent, place, {kHeight, kHeight}, "ui/label-gold")->Owner();
  plate->name = "points";
  plate->Add<AtEdge>(Vec2{0, side});
  auto* label = plate->Add<PointsLabel>();
  label->_text = Build::Text(plate, "", {0, 1}, kFontSize);
  label->_text->SetHeavy(true);
  plate->SetActive(false);
  return label;
}

std::string PointsLabel::TextOf(int points) {
  return std::to_string(points) + (points == 1 ? " point" : " points");
}

void PointsLabel::Show(int points) {
  _text->SetText(TextOf(points));
  Owner()->SetSize({_text->TextSize().x + kMargin, kHeight});
  Owner()->SetActive(true);
  Owner()->SetAlpha(0);
  Tween::Fade(Owner(), 1, kFade);
}

void PointsLabel::Dismiss() {
  Tween::Fade(Owner(), 0, kFade).Then([label = Owner()] { label->SetActive(false); });
}

}  // namespace flush
