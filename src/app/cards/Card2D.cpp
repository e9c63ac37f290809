#include "app/cards/Card2D.h"

static constexpr float kDark = 0.5f;

void Card2D::SetTimeFlipCard(float time) {
  if (_timeFlip == 0) _timeFlip = 0.5f;
  if (time != 0) _timeFlip = time;
}

void Card2D::AnimFlipCard(bool willPlaySound) {
  if (willPlaySound) PlayFlipSound();
  ShowSide(true);
  if (_speedFlipCard < 0.01f) _speedFlipCard = 1;
  Turn(false, _speedFlipCard * _timeFlip / 2);
}

void Card2D::FoldCard(Call callBack) {
  PlayFlipSound();
  ShowSide(false);
  Turn(true, _timeFlip / 2, std::move(callBack));
}

void Card2D::MoveToPosAndFlip(const Place& destination, float timeMove) {
  MoveToPos(destination, timeMove, [this] { AnimFlipCard(true); });
}

void Card2D::DoBlackoutEffect(bool isAnim, bool willDisableHightlightItem) {
  if (willDisableHightlightItem) ShowFrame(Frame::None, 0);
  if (isAnim) Tint(1, 0);
  Tint(kDark, isAnim ? _speed * 0.3f : 0);
}

void Card2D::DoNormalEffect() {
  ShowFrame(Frame::None, 0);
  Tint(1, 0);
}

void Card2D::DoHightLightEffect(bool isUser) {
  ShowFrame(isUser ? Frame::MyUser : Frame::Enemy, 0);
  Tint(1, 0);
}

void Card2D::ResetCard() {
  SetCardBack();
  DoNormalEffect();
}

void Card2D::AlphaZero() {
  Tween::Fade(_body, 0, 0);
}

void Card2D::FadeAppear() {
  Tint(1, 0);
  AlphaZero();
  Tween::Fade(_body, 1, _timeFlip * _speed);
}
