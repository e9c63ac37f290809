#include "table/cards/HandRankTextItem.h"

#include "cards/HandText.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

static constexpr float kFontSize = 34, kMargin = 72, kHeight = 58;
static constexpr Color kDark = Color::Hex(0x6f6f6f);

const HandRankTextItem::Look HandRankTextItem::kWin = {"ui/label", kWhite};
const HandRankTextItem::Look HandRankTextItem::kLoss = {"ui/label-red", Color::Hex(0xe6e6e6)};
const HandRankTextItem::Look HandRankTextItem::kRedHand = {"ui/label-red", Color::Hex(0xc8c8c8)};
const HandRankTextItem::Look HandRankTextItem::kPush = {"ui/label-push", kWhite};

HandRankTextItem* HandRankTextItem::Make(Object* parent, Vec2 place) {
  return Build::Group(parent, place, "hand text")->Add<HandRankTextItem>();
}

void HandRankTextItem::OnAdd() {
  _backgroundImage = Owner()->Add<Image>(kWin.plate);
  _text = Build::Text(Owner(), "", {0, 1}, kFontSize);
  _text->SetHeavy(true);
  _moneyRunAnimation = _text->Owner()->Add<MoneyRunAnimation>(_text);
  _contentSizeFitter = Owner()->Add<AdvanceTextContentSizeFitter>(_text, kMargin);
  Owner()->SetClips(true);  // the text appears as the plate opens
  Owner()->SetAlpha(0);
  Owner()->SetActive(false);
}

void HandRankTextItem::SetSpeed(float speed) {
  _speed = speed;
  _contentSizeFitter->SetSpeed(speed);
}

void HandRankTextItem::ApplyColors(Color plate, Color text, float seconds) {
  TintTo(_backgroundImage, plate, seconds * _speed);
  TintTo(_text, text, seconds * _speed);
}

void HandRankTextItem::Show(bool anim, bool willApplyCurrentColor) {
  Owner()->SetActive(true);
  Tween::Fade(Owner(), 1, anim ? _speed * 0.5f : 0);
  if (willApplyCurrentColor) ApplyColors(kWhite, _currentTextColor, anim ? 0.25f : 0);
}

void HandRankTextItem::Dismiss(bool anim) {
  if (anim) _contentSizeFitter->AnimDismiss();
  Tween::Fade(Owner(), 0, anim ? _speed * 0.5f : 0).Then([label = Owner()] { label->SetActive(false); });
}

void HandRankTextItem::ComeForward(const Look& look) {
  Owner()->SetAsLastSibling();
  Tween::Fade(Owner(), 1, _speed * 0.25f);
  _backgroundImage->SetPicture(look.plate);
  _currentTextColor = look.text;
  ApplyColors(kWhite, look.text, 0.5f);
}

void HandRankTextItem::SetText(const std::string& text) {
  _text->SetText(text);
  const float lines = _text->TextSize().y + 16;
  Owner()->SetSize({Owner()->Size().x, std::max(kHeight, lines)});
  _contentSizeFitter->AnimChangeText();
}

void HandRankTextItem::ShowYellowHandRank(const CardHand& hand) {
  ComeForward(kWin);
  Owner()->SetActive(true);
  SetText(Utility::GetRankStringFromInt(hand.HandRank, true));
}

void HandRankTextItem::ShowRedHandRank(const CardHand& hand) {
  ComeForward(kRedHand);
  Owner()->SetActive(true);
  SetText(Utility::GetRankStringFromInt(hand.HandRank, true));
}

void HandRankTextItem::ShowCustom(const std::string& text, bool isWin, bool isDraw) {
  ComeForward(isDraw ? kPush : isWin ? kWin : kLoss);
  SetText(text);
}

void HandRankTextItem::DoBlackOut() {
  Owner()->SetAsLastSibling();
  Owner()->SetActive(true);
  ApplyColors(kDark, kDark, 0.25f);
}

void HandRankTextItem::UpdateMoneyText(const Decimal& money) {
  _moneyRunAnimation->UpdateMoneyValue(money);
  _contentSizeFitter->AnimChangeText();
}
