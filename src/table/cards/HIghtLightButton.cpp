#include "table/cards/HIghtLightButton.h"

#include "engine/scene/Tween.h"

static constexpr float kTimeFade = 0.5f, kAlphaFade = 0.3f;

HIghtLightButton* HIghtLightButton::Make(Object* parent, const std::string& caption, Vec2 place, Vec2 size,
                                         Build::Action action) {
  Button* button = Build::Push(parent, caption, place, size, std::move(action), "grey");
  auto* lit = button->Owner()->Add<HIghtLightButton>();
  lit->_normalImage = button->picture->Owner();
  lit->_hightLightImage = Build::Picture(button->face, "ui/button-green", {}, size)->Owner();
  lit->_hightLightImage->SetActive(false);
  button->caption->Owner()->SetAsLastSibling();
  return lit;
}

void HIghtLightButton::ToggleHiglLight(bool isHighLight, bool keepNormalSpriteActive) {
  IsHightlighting = isHighLight;
  _normalImage->SetActive(!isHighLight || keepNormalSpriteActive);
  _hightLightImage->SetActive(isHighLight);
  _hightLightImage->SetAlpha(1);
}

void HIghtLightButton::StartHightLight() {
  _hightLightImage->SetActive(true);
  AnimHightLight();
}

void HIghtLightButton::AnimHightLight() {
  Tween::Fade(_hightLightImage, 1, kTimeFade).Then([this] {
    Tween::Fade(_hightLightImage, kAlphaFade, kTimeFade).Then([this] { AnimHightLight(); });
  });
}
