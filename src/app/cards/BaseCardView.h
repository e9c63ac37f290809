// A card that can be seen: its picture, its shadow and two frames that light it up. It owns a card value, which hands
// share; setting an id always turns the card face down. The views of the tables and of the panels derive from it.
#pragma once

#include "app/show/BaseUiController.h"
#include "cards/Card.h"
#include "engine/base/Place.h"
#include "engine/scene/Tween.h"
#include "engine/view/Image.h"

class BaseCardView : public BaseUiController {
 public:
  using Call = std::function<void()>;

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
  // Longer flips for a larger factor.
  virtual void SetSpeedFlipCard(float factor) { _speedFlipCard = factor; }

  // ---- where
  void PutAt(const Place& place);
  // Flies there with the sound of a dealt card, taking on the place's scale and turn. The call comes when it has
  // landed.
  void MoveToPos(const Place& destination, float timeMove, Call callback = {}, Ease ease = Ease::OutQuad);

  // ---- cards are used again and again
  // Fades out and is free for the next deal, at once.
  void Dismiss();
  bool IsFree() const { return _isFree || !Owner()->ActiveSelf(); }
  // Takes a free card: shown, above the others, face down, without anything left of its former life.
  virtual void Renew();

 protected:
  template <class T>
  static T* New(Object* parent, const Place& place) {
    T* card = parent->AddChild("card")->template Add<T>();
    card->PutAt(place);
    return card;
  }

  enum class Frame { None, MyUser, Enemy };
  // One at most is shown. It fades in, or with None the last one fades out.
  void ShowFrame(Frame frame, float seconds);
  // 1 is the picture as it is, less is darker, though backs hardly change. Makes it opaque.
  void Tint(float brightness, float seconds);
  // To the other side or the same one, in two halves; the picture changes when the card stands edge-on.
  void Turn(bool toBack, float half, Call done = {});
  void ShowSide(bool isBack);
  static void PlayFlipSound();

  Object* _body = nullptr;  // holds all that is seen, and turns within the card's place
  float _speedFlipCard = 1;

 private:
  CardPtr _card = std::make_shared<Card>(Card::NULL_CARD_ID);
  Image* _cardRenderer = nullptr;
  Object *_frameMyUser = nullptr, *_frameEnemy = nullptr;
  bool _isCardBack = true, _isFree = false;
};
