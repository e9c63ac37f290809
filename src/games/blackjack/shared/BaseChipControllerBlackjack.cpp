#include "games/blackjack/shared/BaseChipControllerBlackjack.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace blackjack {

ChipRef BaseChipControllerBlackjack::AddFreeToken(const Place& target) {
  const ChipRef token = GetChip(0, "chips/free");
  token->ShowShadow(true);
  Tween::Move(token->Owner(), target.at, _speed);
  return token;
}

Object* BaseChipControllerBlackjack::ShowDoubleUPItem(int pot, const Place& target) {
  Object*& mark = _listDoubleUpToken[pot];
  if (!mark) mark = Build::Picture(Owner(), "chips/double", target.at + Vec2{-5, 25})->Owner();
  mark->SetActive(true);
  mark->SetAlpha(0);
  Tween::Fade(mark, 1, 0.75f * _speed);
  return mark;
}

}  // namespace blackjack
