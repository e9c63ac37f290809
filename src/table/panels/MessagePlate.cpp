#include "table/panels/MessagePlate.h"

#include "app/show/Animation.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "table/panels/Confetti.h"
#include "values/MoneyText.h"

namespace {
constexpr float kHeight = 136, kWide = 700, kEdge = 38;
constexpr float kUnbound = 4000;
constexpr float kTitle = 44, kAlone = 58, kDetail = 32, kSum = 76;
constexpr float kFade = 0.25f, kCount = 0.5f;  // seconds, times the speed
constexpr const char* kPlates[] = {"banners/win", "banners/lose", "banners/push", "banners/jackpot"};
constexpr int kConfetti = 100;
}  // namespace

MessagePlate* MessagePlate::Make(Object* parent, Vec2 place, Object* behind) {
  return Build::Group(parent, place, "message")->Add<MessagePlate>(behind);
}

void MessagePlate::OnAdd() {
  Owner()->SetLayer(Layer::InGameUI);
  _rays = Build::Picture(_behind, "table/ray", {}, {1300, 1300})->Owner();
  _confetti = MakeConfetti(Owner());
  _body = Build::Group(Owner());
  _plate = Build::Plate(_body, {}, {kWide, kHeight}, kPlates[0]);
  const auto text = [&](float size, Color color) {
    Label* label = Build::Text(_body, "", {}, size, color);
    label->SetShrinks(true);
    return label;
  };
  _title = text(kTitle, kWhite);
  _detail = text(kDetail, kCream);
  _sum = text(kSum, kGold);
  _title->SetHeavy(true);
  _sum->SetHeavy(true);
  _sum->Owner()->SetSize({330, 90});
  HideAtOnce();
}

// Alone, the title is large and in the middle of a plate that fits it; with a sum it makes room.
void MessagePlate::Arrange(const Message& message) {
  const bool hasSum = message.sum > 0, hasDetail = !message.detail.empty();
  // Measured at full size, whatever room the last message had.
  for (Label* label : {_title, _detail}) label->Owner()->SetSize({kUnbound, 70});
  _title->SetText(message.title);
  _title->SetFontSize(hasDetail ? kTitle : hasSum ? 52 : kAlone);
  _detail->SetText(message.detail);
  _sum->SetText(hasSum ? "+" + Utility::ConvertSum(message.sum) : "");

  const float widest = std::max(_title->TextSize().x, _detail->TextSize().x);
  const float width = hasSum ? kWide : std::clamp(widest + 2 * kEdge + 40, 480.0f, 1000.0f);
  const float room = hasSum ? kWide - 3 * kEdge - std::min(_sum->TextSize().x, 330.0f) : width - 2 * kEdge;
  _plate->SetPicture(kPlates[message.kind]);
  _plate->Owner()->SetSize({width, kHeight});
  const auto put = [&](Label* label, float y) {
    label->SetAlign(hasSum ? Align::Left : Align::Center);
    label->Owner()->SetPivot({hasSum ? 0 : 0.5f, 0.5f});
    label->Owner()->SetPosition({hasSum ? kEdge - width / 2 : 0, y});
    label->Owner()->SetSize({room, 70});
  };
  put(_title, hasDetail ? 26 : 6);
  put(_detail, -17);
  _sum->SetAlign(Align::Right);
  _sum->Owner()->SetPivot({1, 0.5f});
  _sum->Owner()->SetPosition({width / 2 - kEdge, 6});
}

void MessagePlate::Show(const Message& message) {
  HideAtOnce();
  if (_next) {
    Owner()->SetPosition(_next->at);
    Owner()->SetScale(_next->scale);
  }
  _shown = message.kind;
  _isGrand = message.isGrand;
  Arrange(message);
  _body->SetActive(true);
  _body->SetAlpha(0);
  Tween::Fade(_body, 1, _speed * kFade);
  if (message.sum > 0) {
    const auto show = [this](Decimal won) { _sum->SetText("+" + Utility::ConvertSum(won)); };
    const auto count = [=](const Decimal& won) { show(won.Round()); };
    const auto finish = [=, this, sum = message.sum] {
      constexpr float kLeap = 1.16f;
      show(sum);
      Tween::Scale(_sum->Owner(), kLeap, _speed * 0.12f).PingPong(2);
    };
    _count = Run(Utility::RunAnimMoney(0, message.sum, _speed * kCount, count, finish));
  }
  if (message.isGrand) Shine();
}

void MessagePlate::Shine() {
  constexpr float kSmall = 0.25f;  // the size that it grows from
  _body->SetScale(kSmall);
  Tween::Scale(_body, 1, _speed * 0.8f, Ease::OutElastic);
  _rays->SetActive(true);
  _rays->SetWorldPosition(Owner()->WorldPosition());
  _rays->SetAlpha(0.8f);
  _rays->SetRotation({});
  _rays->SetScale(kSmall);
  Tween::Scale(_rays, 1, _speed * 0.6f);
  Tween::Turn(_rays, {0, 0, -60}, _speed * 2, Ease::Linear);
  Tween::Fade(_rays, 0, _speed * 1.2f).Delay(_speed * 0.6f);
  _confetti->Emit(kConfetti);
}

void MessagePlate::Hide() {
  _shown.reset();
  _isGrand = false;
  _confetti->SetRate(0);
  for (Object* part : {_body, _rays}) {
    if (part->ActiveSelf()) Tween::Fade(part, 0, _speed * kFade).Then([part] { part->SetActive(false); });
  }
}

void MessagePlate::HideAtOnce() {
  _shown.reset();
  _isGrand = false;
  _count.Stop();
  _confetti->SetRate(0);
  for (Object* part : {_body, _rays}) {
    Tween::KillAll(part);
    part->SetActive(false);
    part->SetAlpha(1);
    part->SetScale(1);
  }
}
