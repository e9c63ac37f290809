#include "app/show/TextJump.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

// The letters stand in a row around the middle of the object.
void TextJump::Awake() {
  std::vector<float> widths;
  float whole = 0;
  for (const char letter : _content) {
    Label* label = Build::Text(Owner(), {letter}, {}, _style.fontSize, kGold);
    label->SetHeavy(true);
    _listText.push_back(label->Owner());
    widths.push_back(letter == ' ' ? _style.fontSize / 4 : label->TextSize().x);
    whole += widths.back() + _style.distanceBetweenChar;
  }
  float x = -whole / 2;
  for (size_t i = 0; i < _listText.size(); ++i) {
    _listText[i]->SetPosition({x + widths[i] / 2, 0});
    x += widths[i] + _style.distanceBetweenChar;
  }
}

void TextJump::OnEnable() {
  Run(Jump());
}

Task TextJump::Jump() {
  co_await Seconds(0.1f);
  for (;;) {
    for (Object* letter : _listText) {
      Tween::MoveY(letter, _style.heightJump, _style.charJumpTime);
      co_await Seconds(_style.intervalBetweenChar);
      // A letter that still rises turns back at its top.
      Tween::MoveY(letter, 0, _style.charJumpTime, Ease::InCirc)
          .Delay(std::max(0.0f, _style.charJumpTime - _style.intervalBetweenChar));
    }
    const auto count = static_cast<float>(_listText.size());
    co_await Seconds(_style.intervalBetweenChar * count + _style.intervalBetweenEachJump);
  }
}
