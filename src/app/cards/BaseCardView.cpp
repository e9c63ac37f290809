#include "app/cards/BaseCardView.h"

#include "app/cards/CardsSpriteHolder.h"
#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"
#include "values/AudioName.h"

static constexpr float kLift = 1.07f;         // a card that turns over comes nearer
static constexpr float kDarkestBack = 0.9f;   // a face-down card is no part of any hand yet
static constexpr float kDismissTime = 0.15f;  // so that a pile doesn't vanish with a jerk

void BaseCardView::OnAdd() {
  _body = Build::Group(Owner(), {}, "body");
  Build::Picture(_body, "cards/shadow", {});
  _cardRenderer = Build::Picture(_body, CardsSpriteHolder::GetCardSprite(ID(), true), {});
  _frameMyUser = Build::Picture(_body, "cards/glow-player", {})->Owner();
  _frameEnemy = Build::Picture(_body, "cards/glow-opponent", {})->Owner();
  _frameMyUser->SetActive(false);
  _frameEnemy->SetActive(false);
  Owner()->SetSize(_cardRenderer->Owner()->Size());
}

void BaseCardView::SetID(int id) {
  _card = std::make_shared<Card>(id);
  ShowSide(true);
}

void BaseCardView::ShowSide(bool isBack) {
  _isCardBack = isBack;
  _cardRenderer->SetPicture(CardsSpriteHolder::GetCardSprite(ID(), isBack));
  Tint(1, 0);
}

// ---- places

void BaseCardView::PutAt(const Place& place) {
  Owner()->SetPosition(place.at);
  Owner()->SetScale(place.scale);
  Owner()->SetRotation({0, 0, place.turn});
}

void BaseCardView::MoveToPos(const Place& destination, float timeMove, Call callback, Ease ease) {
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_DEAL);
  Tween::Move(Owner(), destination.at, timeMove, ease);
  Tween::Scale(Owner(), destination.scale, timeMove, ease);
  Tween turn = Tween::TurnShortest(Owner(), {0, 0, destination.turn}, timeMove, ease);
  if (callback) turn.Then(std::move(callback));
}

void BaseCardView::Dismiss() {
  _isFree = true;
  Tween::Fade(Owner(), 0, kDismissTime).Then([card = Owner()] { card->SetActive(false); });
}

void BaseCardView::Renew() {
  // What was still on its way belongs to the card's former life.
  for (Object* part : {Owner(), _body, _cardRenderer->Owner(), _frameMyUser, _frameEnemy}) Tween::KillAll(part);
  _isFree = false;
  _body->SetRotation({});
  _body->SetScale(1);
  ShowFrame(Frame::None, 0);
  ShowSide(true);
  Owner()->SetAlpha(1);
  Owner()->SetOrder(0);
  Owner()->SetAsLastSibling();
  Owner()->SetActive(true);
}

// ---- effects

void BaseCardView::Tint(float brightness, float seconds) {
  if (_isCardBack) brightness = std::max(brightness, kDarkestBack);
  const auto grey = static_cast<uint8_t>(std::lround(brightness * 255));
  TintTo(_cardRenderer, {grey, grey, grey}, seconds);
  Tween::Fade(_body, 1, 0);
}

void BaseCardView::ShowFrame(Frame frame, float seconds) {
  for (const auto& [shown, kind] : {std::pair(_frameMyUser, Frame::MyUser), std::pair(_frameEnemy, Frame::Enemy)}) {
    if (kind == frame) {
      if (!shown->ActiveSelf()) shown->SetAlpha(0);
      shown->SetActive(true);
      Tween::Fade(shown, 1, seconds);
    } else if (shown->ActiveSelf()) {
      Tween::Fade(shown, 0, frame == Frame::None ? seconds : 0).Then([shown] { shown->SetActive(false); });
    }
  }
}

void BaseCardView::PlayFlipSound() {
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_FLIP);
}

void BaseCardView::Turn(bool toBack, float half, Call done) {
  Tween::Scale(_body, kLift, half);
  Tween::Turn(_body, {0, 90, 0}, half, Ease::Linear).Then([=, this] {
    ShowSide(toBack);
    _body->SetRotation({0, -90, 0});
    Tween::Scale(_body, 1, half);
    Tween::Turn(_body, {}, half, Ease::Linear).Then([done] {
      if (done) done();
    });
  });
}
