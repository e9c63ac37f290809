#include "app/cards/CardView.h"

static constexpr float kTimeFlip = 0.5f;
static constexpr float kDark = 0.7f;
static constexpr float kTimeFadeColor = 0.5f;

float CardView::FadeTime(bool doAnim) const {
  return doAnim ? _speed * kTimeFadeColor : 0;
}

Task CardView::Flip(float delay) {
  if (delay > 0) co_await Seconds(delay);
  PlayFlipSound();
  Turn(false, _speed * kTimeFlip / 2);
}

void CardView::DoBlackoutEffect(bool doAnim) {
  ShowFrame(Frame::None, 0);
  Tint(kDark, FadeTime(doAnim));
}

void CardView::DoNormalEffect(bool doAnim) {
  ShowFrame(Frame::None, FadeTime(doAnim));
  Tint(1, FadeTime(doAnim));
}

void CardView::DoHightLightEffect(bool isMyUser) {
  ShowFrame(isMyUser ? Frame::MyUser : Frame::Enemy, FadeTime(true));
  Tint(1, FadeTime(true));
}
