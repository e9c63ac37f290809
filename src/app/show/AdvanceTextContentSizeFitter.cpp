#include "app/show/AdvanceTextContentSizeFitter.h"

#include "app/show/Animation.h"

static constexpr float kSmallestChange = 5;

Task AdvanceTextContentSizeFitter::Widen(float from, float share, float duration) {
  const auto show = [=, this](float progress) {
    Owner()->SetSize({from + (Wanted() * share - from) * progress, Owner()->Size().y});
  };
  co_await Utility::AnimUpdate(_speed * duration, show, [=] { show(1); });
}

void AdvanceTextContentSizeFitter::OnEnable() {
  Run(Open());
}

Task AdvanceTextContentSizeFitter::Open() {
  _runningShowUpAnim = true;
  Owner()->SetSize({0, Owner()->Size().y});
  co_await Seconds(_speed * 0.05f);
  co_await Widen(0, 1, 0.3f);
  _runningShowUpAnim = false;
}

void AdvanceTextContentSizeFitter::AnimDismiss() {
  if (Owner()->Active()) Run(Widen(Wanted(), 0, 0.5f));
}

void AdvanceTextContentSizeFitter::AnimChangeText() {
  if (Owner()->Active() && !_runningShowUpAnim) Run(Change());
}

Task AdvanceTextContentSizeFitter::Change() {
  co_await Seconds(0.01f);
  const float now = Owner()->Size().x;
  if (std::abs(Wanted() - now) > kSmallestChange) co_await Widen(now, 1, 0.25f);
}
