#include "app/show/AnimatedTextItem.h"

#include "app/sound/SoundManager.h"
#include "engine/scene/Tween.h"
#include "engine/view/Label.h"
#include "values/AudioName.h"

static constexpr float kLetterSpeed = 20;  // letters a second
static constexpr double kClickGap = 0.05;  // seconds between two key clicks at least

Label* AnimatedTextItem::Text() const {
  return Owner()->Get<Label>();
}

float AnimatedTextItem::Letters(float speedFactor) const {
  return World::Delta() * kLetterSpeed * speedFactor / _speed;
}

void AnimatedTextItem::Dissmiss() {
  Owner()->SetActive(false);
}

void AnimatedTextItem::ShowCustom(const std::string& customRank) {
  Owner()->SetActive(true);
  StopTasks();
  Text()->SetShownLetters(-1);
  Text()->SetText(customRank);
  Owner()->SetScale(0);
  Tween::Scale(Owner(), 1, _speed * 0.75f, Ease::OutBack);
}

void AnimatedTextItem::ShowCustomTextAnim1(const std::string& customText, float speedFactor) {
  Owner()->SetActive(true);
  StopTasks();
  Text()->SetText("");
  Run(Type(customText, speedFactor));
}

Task AnimatedTextItem::Type(std::string text, float speedFactor) {
  co_await NextFrame();
  Text()->SetText(text);
  const auto length = static_cast<float>(Text()->LetterCount());
  double lastClick = World::GameTime();
  for (float shown = 0; shown < length; shown += Letters(speedFactor)) {
    Text()->SetShownLetters(static_cast<int>(shown));
    if (World::GameTime() - lastClick > kClickGap) {
      SoundManager::GetInstance()->PlaySoundEffect(AudioName::KEYBOARD_TYPING);
      lastClick = World::GameTime();
    }
    co_await NextFrame();
  }
  Text()->SetShownLetters(-1);
}

void AnimatedTextItem::AnimDismiss1(float speedFactor) {
  if (!Owner()->Active()) return;
  StopTasks();
  Run(Wither(speedFactor));
}

Task AnimatedTextItem::Wither(float speedFactor) {
  co_await NextFrame();
  Text()->SetShownLetters(-1);
  const std::string text = Text()->Text();
  if (text.empty()) {
    Dissmiss();
    co_return;
  }
  for (float gone = 0;;) {
    gone += Letters(speedFactor);
    const auto each = static_cast<size_t>(gone);
    if (2 * each >= text.size()) break;
    Text()->SetText(text.substr(each, text.size() - 2 * each));
    co_await NextFrame();
  }
  Text()->SetText("");
}
