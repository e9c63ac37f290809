// A card on a table. Every duration grows with its speed factor.
//
//   card->SetID(id);
//   card->MoveToPos(place, 0.35f * speed);
//   card->AnimFlipCard();
#pragma once

#include "app/cards/BaseCardView.h"

class CardView : public BaseCardView {
 public:
  static CardView* Make(Object* parent, const Place& place = {}) { return New<CardView>(parent, place); }

  void SetSpeed(float speed) override { _speed = _speedFlipCard = speed; }
  void SetSpeedFlipCard(float speed) override { SetSpeed(speed); }

  // Turns face up, after `delay` seconds.
  void AnimFlipCard(float delay = 0) { Run(Flip(delay)); }

  // Dark: it doesn't count.
  void DoBlackoutEffect(bool doAnim);
  void DoNormalEffect(bool doAnim);
  // In the player's frame, or in the opponent's.
  void DoHightLightEffect(bool isMyUser);

 private:
  Task Flip(float delay);
  float FadeTime(bool doAnim) const;
};
