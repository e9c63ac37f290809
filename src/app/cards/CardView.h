// A card that can be seen, on a table or on a panel: its picture, its shadow and two frames that light it up. It owns a
// card value, which hands share; setting an id always turns the card face down. Cards come from a pool and are used
// again and again; every duration grows with the speed factor.
//
//   card->SetID(id);
//   card->MoveToPos(place, 0.35f * speed);
//   card->AnimFlipCard();
#pragma once

#include "app/show/BaseUiController.h"
#include "cards/Card.h"
#include "engine/base/Place.h"
#include "engine/scene/Tween.h"
#include "engine/view/Draggable.h"
#include "engine/view/Image.h"

// What a finger does with a card: taps it or, when it `movesCard`, drags it about.
class CardTouch : public Draggable {
 public:
  std::function<void()> tapped;
  bool movesCard = false;

  bool Drags() const override { return movesCard && Draggable::Drags(); }
  void OnTap() override;
  void OnTouchDown(Vec2 point) override;
  void OnTouchMove(Vec2 point) override;

 private:
  Vec2 _offset;
};

class CardView : public BaseUiController {
 public:
  using Call = std::function<void()>;

  // How a card turns and darkens, in seconds at speed 1; `dark` is its brightness when it doesn't count.
  struct Manner {
    float timeFlip, timeFade, dark;
  };
  static constexpr Manner kOnTable{0.5f, 0.5f, 0.7f}, kOnPanel{0.455f, 0.3f, 0.5f};

  explicit CardView(const Manner& manner) : _manner(manner) {}
  static CardView* Make(Object* parent, const Place& place = {}, const Manner& manner = kOnTable);
  void OnAdd() override;

  // ---- which card
  const CardPtr& Value() const { return _card; }
  int ID() const { return _card->ID(); }
  // Hands that hold the former card keep it as it was.
  void SetID(int id);
  CardSuit Suit() const { return _card->Suit(); }
  int Rank() const { return _card->Rank(); }
  int RankNumber() const { return _card->RankNumber(); }

  // ---- which side
  bool IsCardBack() const { return _isCardBack; }
  void SetCardBack() { ShowSide(true); }
  // The face at once.
  void ShowNoAnim() { ShowSide(false); }
  // Turns from its back to its face, after `delay` seconds.
  void AnimFlipCard(float delay = 0, bool willPlaySound = true) { Run(Flip(delay, willPlaySound)); }
  void AnimFlipCard(std::same_as<bool> auto willPlaySound) { AnimFlipCard(0.0f, willPlaySound); }
  // Turns face down.
  void FoldCard(Call callBack = {});
  void SetTimeFlipCard(float seconds) { _manner.timeFlip = seconds; }
  // The dealer looks at a card: it rises and tilts, and then lies down again, face up if `willTurn`.
  Task Peek(bool willTurn);

  // ---- where
  void PutAt(const Place& place);
  // Flies there with the sound of a dealt card, taking on the place's scale and turn. The call comes when it has
  // landed.
  void MoveToPos(const Place& destination, float timeMove, Call callback = {}, Ease ease = Ease::OutQuad);

  // ---- how it looks
  // White and without a frame.
  void DoNormalEffect(bool doAnim = false);
  // Dark: it doesn't count. Its frame may stay.
  void DoBlackoutEffect(bool doAnim, bool willKeepFrame = false);
  // In the player's frame, or in the opponent's.
  void DoHightLightEffect(bool isMyUser, bool doAnim = true);
  bool IsDark() const { return _isDark; }
  bool IsInUserFrame() const { return !_isDark && _frameMyUser->ActiveSelf(); }
  // The hand is lost before its time.
  void DoBustedEffect(bool doAnim);
  // Marks it as a part of the high hand and of the low hand, until it's dark or normal again.
  void ShowHigh() { ShowMark(&_highHandImage, "cards/high", -56); }
  void ShowLow() { ShowMark(&_lowHandImage, "cards/low", 2); }
  // The others don't see this card; the player does.
  void ShowHidden() { ShowMark(&_hiddenImage, "cards/hidden", -56); }
  // It may come in out of nothing.
  void AlphaZero() { Tween::Fade(_body, 0, 0); }
  void FadeAppear();

  // ---- under the finger
  // Makes it touchable, until it's used again or EndTouch is called. Its object is called like the card: "Ks".
  CardTouch* BeginTouch();
  void EndTouch();

  // ---- cards are used again and again
  // Fades out and is free for the next deal, at once.
  void Dismiss();
  bool IsFree() const { return _isFree || (!_waits && !Owner()->ActiveSelf()); }
  // Takes a free card: shown, above the others, face down, without anything left of its former life.
  void Renew();
  // Hidden until it moves or is put somewhere; it isn't free.
  void WaitForDeal();

 private:
  enum class Frame { None, MyUser, Enemy };
  // One at most is shown. It fades in, or with None the last one fades out.
  void ShowFrame(Frame frame, float seconds);
  void Tint(Color color, float seconds);
  void ShowMark(Object** mark, const char* picture, float x);
  void HideMarks();
  Task Flip(float delay, bool willPlaySound);
  // To the other side, in two halves; the picture changes when the card stands edge-on.
  void Turn(bool toBack, float half, Call done = {});
  void ShowSide(bool isBack);
  void Appear();
  float FadeTime(bool doAnim) const { return doAnim ? _speed * _manner.timeFade : 0; }

  Manner _manner;
  CardPtr _card = std::make_shared<Card>(Card::NULL_CARD_ID);
  Object* _body = nullptr;  // holds all that is seen, and turns within the card's place
  Image* _cardRenderer = nullptr;
  Object *_frameMyUser = nullptr, *_frameEnemy = nullptr, *_highHandImage = nullptr, *_lowHandImage = nullptr;
  Object* _hiddenImage = nullptr;
  CardTouch* _touch = nullptr;
  bool _isCardBack = true, _isDark = false, _isFree = false, _waits = false;
};
