#include "games/house/baccarat/CardSqueeze.h"

#include "app/cards/CardView.h"
#include "app/cards/CardsSpriteHolder.h"
#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"
#include "values/AudioName.h"

namespace baccarat {

static constexpr float kMoves = 0.25f, kTurns = 0.4f;  // seconds, times the speed

CardSqueeze* CardSqueeze::Make(Object* parent, const Place& place) {
  auto* squeeze = Build::Group(parent, {}, "squeeze")->Add<CardSqueeze>();
  squeeze->_place = place;
  return squeeze;
}

void CardSqueeze::OnAdd() {
  Owner()->SetLayer(Layer::InGameUI);  // above all chips
  _card = Build::Group(Owner(), {}, "squeezed card");
  _restClip = Build::Group(_card);
  _restClip->SetClips(true);
  _rest = Build::Picture(_restClip, CardsSpriteHolder::GetCardSprite(0, true), {});
  _size = _rest->Owner()->Size();
  _card->SetSize(_size);
  const auto shade = [](Object* parent, Vec2 size, uint8_t strength) {
    Image* made = Build::Picture(parent, "ui/white", {}, size);
    made->SetColor(Color::Hex(0x000000, strength));
    return made->Owner();
  };
  _shadow = shade(_restClip, {14, _size.y - 34}, 90);
  _flapClip = Build::Group(_card);
  _flapClip->SetClips(true);
  _flap = Build::Picture(_flapClip, "cards/as", {});
  _crease = shade(_flapClip, {14, _size.y}, 26);

  _card->Add<TouchArea>();
  _finger = _card->Add<Draggable>();
  _finger->follows = false;
  _finger->grabbed = [this](Vec2 at) {
    SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_SLIDE);
    _grabbedAt = at;
    _pulled = 0;
  };
  _finger->moved = [this](Vec2 at) { _pulled = (at - _grabbedAt).Length(); };
  _finger->dropped = [this](Vec2) {
    constexpr float kStill = 24;
    _isTapped = _pulled < kStill;
  };
  _card->SetActive(false);
}

// The left edge comes over to the right. What it shows then is the right part of the face, upright.
void CardSqueeze::Bend(float share) {
  _share = std::clamp(share, 0.0f, 1.0f);
  const float bent = _share * _size.x, left = -_size.x / 2, fold = left + bent;
  _restClip->SetSize({_size.x - bent, _size.y});
  _restClip->SetPosition({fold + (_size.x - bent) / 2, 0});
  _rest->Owner()->SetPosition({-_restClip->Position().x, 0});
  _flapClip->SetActive(bent > 1);
  _flapClip->SetSize({bent, _size.y});
  _flapClip->SetPosition({fold + bent / 2, 0});
  _flap->Owner()->SetPosition({(bent - _size.x) / 2, 0});
  _crease->SetPosition({-bent / 2, 0});
  _crease->SetActive(_share < 1);
  _shadow->SetActive(bent > 1);
  _shadow->SetPosition({fold + bent + 4 - _restClip->Position().x, 0});
}

Task CardSqueeze::Wait() {
  constexpr float kEnough = 0.6f, kPatience = 1.5f, kPeek = 0.09f, kFollows = 14;
  for (float waited = 0; waited < kPatience * _speed && _share < kEnough && !_isTapped;) {
    co_await NextFrame();
    const float scale = _place.scale * _size.x;
    // Its edge lifts a little, and asks for the finger.
    const float wanted = _finger->Held() ? _pulled / scale / 2 * 1.3f : kPeek * (1 + std::sin(5 * waited)) / 2;
    waited = _finger->Held() ? 0 : waited + World::Delta();
    Bend(_share + (wanted - _share) * std::min(1.0f, kFollows * World::Delta()));
  }
}

Task CardSqueeze::Fly(const Place& from, const Place& to) {
  _card->SetPosition(from.at);
  _card->SetScale(from.scale);
  Tween::Scale(_card, to.scale, kMoves * _speed);
  co_await Tween::Move(_card, to.at, kMoves * _speed).Done();
}

Task CardSqueeze::Turn(CardView* card) {
  const Place home{card->Owner()->Position().x, card->Owner()->Position().y, card->Owner()->Scale().x};
  _rest->SetPicture(CardsSpriteHolder::GetCardSprite(card->ID(), true));
  _flap->SetPicture(CardsSpriteHolder::GetCardSprite(card->ID(), false));
  Bend(0);
  _isTapped = false;
  card->Owner()->SetAlpha(0);
  _card->SetActive(true);
  _card->SetTouchable(true);
  co_await Fly(home, _place);
  co_await Wait();

  // The rest of it turns over, back to where the card lay.
  _card->SetTouchable(false);
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_FLIP);
  const float from = std::min(_share, 0.99f);  // a quick finger may have bent all of it in one frame
  const auto turn = [this, from](float share) {
    Bend(share);
    _card->SetPosition(_place.at - Vec2{(share - from) / (1 - from) * _size.x * _place.scale, 0});
  };
  co_await Tween::Value(_card, "bend", from, 1, kTurns * _speed, turn).Done();
  co_await Seconds(0.25f * _speed);
  _flapClip->SetPosition({});
  co_await Fly(_place, home);
  card->ShowNoAnim();
  card->Owner()->SetAlpha(1);
  _card->SetActive(false);
}

}  // namespace baccarat
