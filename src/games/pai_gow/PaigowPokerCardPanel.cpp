#include "games/pai_gow/PaigowPokerCardPanel.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace pai_gow {

PaigowPokerCardPanel* PaigowPokerCardPanel::Make(Object* parent, Vec2 place, bool isUser) {
  auto* panel = Build::Group(parent, {}, isUser ? "own hand" : "dealer's hand")->Add<PaigowPokerCardPanel>();
  panel->_place = place;
  panel->_isUser = isUser;
  panel->_handRankItem = HandRankTextItem::Make(panel->Owner(), place);
  panel->_plate = Build::Plate(panel->Owner(), place, {150, kHeight}, "ui/label");
  panel->_text = Build::Text(panel->_plate->Owner(), "", {0, 1}, 37);
  panel->_text->SetHeavy(true);
  panel->_plate->Owner()->SetActive(false);
  return panel;
}

void PaigowPokerCardPanel::ShowHandRank(const CardHand& hand, bool isQualified) {
  _isUser&& isQualified ? _handRankItem->ShowYellowHandRank(hand) : _handRankItem->ShowRedHandRank(hand);
}

void PaigowPokerCardPanel::ShowName(const std::string& name, bool isQualified) {
  _handRankItem->Show(true, false);
  _handRankItem->ShowCustom(name, _isUser && isQualified, false);
}

void PaigowPokerCardPanel::DismissHandRank() {
  _handRankItem->Dismiss(true);
}

void PaigowPokerCardPanel::PutName(std::optional<Vec2> at) {
  Tween::Move(_handRankItem->Owner(), at.value_or(_place), 0);
}

void PaigowPokerCardPanel::Place(Object* object, Vec2 to, float scale) const {
  constexpr float kSeconds = 0.35f;
  Tween::Move(object, to, kSeconds * _speed);
  Tween::Scale(object, scale, kSeconds * _speed);
}

void PaigowPokerCardPanel::ShowResult(CardHandCompareResult result, Vec2 at) {
  static constexpr const char* kUserPlates[] = {"ui/label-gold", "ui/label-red", "ui/label-push"};
  static constexpr const char* kNames[] = {"WIN", "LOSE", "PUSH"};
  size_t kind = static_cast<size_t>(result);
  if (!_isUser && kind < 2) kind = 1 - kind;  // what one wins the other loses
  _plate->SetPicture(_isUser ? kUserPlates[kind] : "ui/label");
  _text->SetText(kNames[kind]);
  Object* plate = _plate->Owner();
  plate->SetSize({_text->TextSize().x + 56, kHeight});
  plate->SetActive(true);
  plate->SetPosition(at);
  plate->SetScale(_isUser ? kLarge * 1.3f : 1.3f);
  plate->SetAlpha(0);
  Tween::Fade(plate, 1, 0.2f * _speed);
  Tween::Scale(plate, _isUser ? kLarge : 1, 0.35f * _speed, Ease::OutBack);
}

void PaigowPokerCardPanel::MoveResultToName() {
  constexpr float kGap = 10;
  const float name = _handRankItem->Owner()->Size().x, verdict = _plate->Owner()->Size().x;
  const float left = _place.x - (name + kGap + verdict) / 2;
  Place(_handRankItem->Owner(), {left + name / 2, _place.y}, 1);
  Place(_plate->Owner(), {left + name + kGap + verdict / 2, _place.y}, 1);
}

void PaigowPokerCardPanel::MoveResult(Vec2 to) {
  Place(_plate->Owner(), to, kSmall);
}

void PaigowPokerCardPanel::Reset(bool anim) {
  _handRankItem->Dismiss(anim);
  Object* plate = _plate->Owner();
  Tween::Fade(plate, 0, anim ? 0.3f * _speed : 0).Then([=] { plate->SetActive(false); });
}

}  // namespace pai_gow
