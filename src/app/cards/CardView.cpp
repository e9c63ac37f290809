#include "app/cards/CardView.h"

#include "app/cards/CardsSpriteHolder.h"
#include "app/sound/SoundManager.h"
#include "cards/CardText.h"
#include "engine/view/Build.h"
#include "values/AudioName.h"

static constexpr float kLift = 1.07f;         // a card that turns over comes nearer
static constexpr float kFar = 300;            // a card dealt comes from farther, one that makes room moves less
static constexpr float kDarkestBack = 0.9f;   // a face-down card is no part of any hand yet
static constexpr float kDismissTime = 0.15f;  // so that a pile doesn't vanish with a jerk
static constexpr Color kBusted = Color::Hex(0xb08a8a);

static Color Grey(float brightness) {
  const auto grey = static_cast<uint8_t>(std::lround(brightness * 255));
  return {grey, grey, grey};
}

CardView* CardView::Make(Object* parent, const Place& place, const Manner& manner) {
  auto* card = parent->AddChild("card")->Add<CardView>(manner);
  card->PutAt(place);
  return card;
}

void CardView::OnAdd() {
  _body = Build::Group(Owner(), {}, "body");
  Build::Picture(_body, "cards/shadow", {});
  _cardRenderer = Build::Picture(_body, CardsSpriteHolder::GetCardSprite(ID(), true), {});
  _frameMyUser = Build::Picture(_body, "cards/glow-player", {})->Owner();
  _frameEnemy = Build::Picture(_body, "cards/glow-opponent", {})->Owner();
  _frameMyUser->SetActive(false);
  _frameEnemy->SetActive(false);
  Owner()->SetSize(_cardRenderer->Owner()->Size());
}

void CardView::SetID(int id) {
  _card = std::make_shared<Card>(id);
  if (_touch) _touch->Owner()->name = CardText(id);
  ShowSide(true);
}

// ---- sides

void CardView::ShowSide(bool isBack) {
  _isCardBack = isBack;
  _cardRenderer->SetPicture(CardsSpriteHolder::GetCardSprite(ID(), isBack));
  Tint(kWhite, 0);
}

Task CardView::Flip(float delay, bool willPlaySound) {
  if (delay > 0) co_await Seconds(delay);
  if (willPlaySound) SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_FLIP);
  ShowSide(true);
  Turn(false, _speed * _manner.timeFlip / 2);
}

void CardView::FoldCard(Call callBack) {
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_FLIP);
  ShowSide(false);
  Turn(true, _speed * _manner.timeFlip / 2, std::move(callBack));
}

void CardView::Turn(bool toBack, float half, Call done) {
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

Task CardView::Peek(bool willTurn) {
  constexpr float kRise = 30, kTilt = 80, kWider = 1.12f;
  const float time = 0.4f * _speed;
  Tween::MoveY(_body, kRise, time);
  co_await Seconds(time / 4);
  Tween::Turn(_body, {-kTilt, 0, 0}, time);
  Tween::Scale(_body, Vec3(kWider, 1, 1), time);
  co_await Seconds(1.5f * time);
  Tween::MoveY(_body, 0, time / 3);
  Tween::Scale(_body, 1, time / 3);
  if (willTurn) {
    co_await Tween::Turn(_body, {-90, 0, 0}, time / 6, Ease::Linear).Done();
    ShowSide(false);
    _body->SetRotation({90, 0, 0});
  }
  co_await Tween::Turn(_body, {}, time / 3).Done();
}

// ---- places

void CardView::PutAt(const Place& place) {
  Appear();
  Owner()->SetPosition(place.at);
  Owner()->SetScale(place.scale);
  Owner()->SetRotation({0, 0, place.turn});
}

void CardView::MoveToPos(const Place& destination, float timeMove, Call callback, Ease ease) {
  Appear();
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_DEAL);
  const Vec3 way = Owner()->Position() - destination.at;
  if (std::hypot(way.x, way.y) > kFar) {  // it comes through the air and settles on the cloth
    _body->SetScale(kLift);
    Tween::Scale(_body, 1, timeMove * 1.2f);
  }
  Tween::Move(Owner(), destination.at, timeMove, ease);
  Tween::Scale(Owner(), destination.scale, timeMove, ease);
  Tween turn = Tween::TurnShortest(Owner(), {0, 0, destination.turn}, timeMove, ease);
  if (callback) turn.Then(std::move(callback));
}

// ---- a card's lives

void CardView::Dismiss() {
  _isFree = true;
  _waits = false;
  EndTouch();
  Tween::Fade(Owner(), 0, kDismissTime).Then([card = Owner()] { card->SetActive(false); });
}

void CardView::Renew() {
  // What was still on its way belongs to the card's former life, and a flip that waits would show the new card.
  StopTasks();
  for (Object* part : {Owner(), _body, _cardRenderer->Owner(), _frameMyUser, _frameEnemy}) Tween::KillAll(part);
  _isFree = _waits = false;
  EndTouch();
  _body->SetPosition({});
  _body->SetRotation({});
  _body->SetScale(1);
  DoNormalEffect();
  ShowSide(true);
  Owner()->SetAlpha(1);
  Owner()->SetOrder(0);
  Owner()->SetAsLastSibling();
  Owner()->SetActive(true);
}

void CardView::WaitForDeal() {
  _waits = true;
  Owner()->SetActive(false);
}

void CardView::Appear() {
  if (std::exchange(_waits, false)) Owner()->SetActive(true);
}

// ---- looks

void CardView::Tint(Color color, float seconds) {
  if (_isCardBack && color != kWhite) color = Grey(kDarkestBack);
  TintTo(_cardRenderer, color, seconds);
  Tween::Fade(_body, 1, 0);
}

void CardView::ShowFrame(Frame frame, float seconds) {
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

void CardView::DoNormalEffect(bool doAnim) {
  _isDark = false;
  HideMarks();
  ShowFrame(Frame::None, FadeTime(doAnim));
  Tint(kWhite, FadeTime(doAnim));
}

void CardView::DoBlackoutEffect(bool doAnim, bool willKeepFrame) {
  _isDark = true;
  HideMarks();
  if (!willKeepFrame) ShowFrame(Frame::None, 0);
  Tint(Grey(_manner.dark), FadeTime(doAnim));
}

void CardView::DoHightLightEffect(bool isMyUser, bool doAnim) {
  _isDark = false;
  ShowFrame(isMyUser ? Frame::MyUser : Frame::Enemy, FadeTime(doAnim));
  Tint(kWhite, FadeTime(doAnim));
}

void CardView::DoBustedEffect(bool doAnim) {
  _isDark = true;
  ShowFrame(Frame::None, 0);
  Tint(kBusted, FadeTime(doAnim));
}

void CardView::ShowMark(Object** mark, const char* picture, float x) {
  if (!*mark) *mark = Build::Picture(_body, picture, {x, -90}, {56, 56})->Owner();
  (*mark)->SetActive(true);
}

void CardView::HideMarks() {
  for (Object* mark : {_highHandImage, _lowHandImage, _hiddenImage}) {
    if (mark) mark->SetActive(false);
  }
}

void CardView::FadeAppear() {
  AlphaZero();
  Tween::Fade(_body, 1, _manner.timeFlip * _speed);
}

// ---- touch

void CardTouch::OnTap() {
  if (const auto call = tapped; call && Interactable()) call();  // a copy: it may end the touch
}

void CardTouch::OnTouchDown(Vec2 point) {
  _offset = Owner()->WorldPosition() - point;
  Draggable::OnTouchDown(point);
}

void CardTouch::OnTouchMove(Vec2 point) {
  if (Held() && movesCard) Owner()->Parent()->SetWorldPosition(point + _offset);
  Draggable::OnTouchMove(point);
}

CardTouch* CardView::BeginTouch() {
  if (!_touch) {
    Object* area = Build::Group(Owner(), {}, CardText(ID()));
    area->SetSize(Owner()->Size());
    area->Add<TouchArea>();
    _touch = area->Add<CardTouch>();
    _touch->follows = false;  // the whole card moves, not the area alone
  }
  _touch->Owner()->SetActive(true);
  _touch->SetInteractable(true);
  return _touch;
}

void CardView::EndTouch() {
  if (!_touch) return;
  _touch->Owner()->SetActive(false);  // lets go of the card
  _touch->movesCard = false;
  _touch->tapped = nullptr;
  _touch->targets.clear();
  _touch->grabbed = _touch->moved = _touch->dropped = nullptr;
  _touch->entered = _touch->left = nullptr;
}
