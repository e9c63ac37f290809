// A card on a panel, and on the tables against computer players. Its flips have a time and a speed factor of their own.
#pragma once

#include "app/cards/BaseCardView.h"

class Card2D : public BaseCardView {
 public:
  static Card2D* Make(Object* parent, const Place& place = {}) { return New<Card2D>(parent, place); }

  // 0 leaves the time of a card that has one.
  void SetTimeFlipCard(float time);
  // Turns face up, whichever side is shown.
  void AnimFlipCard(bool willPlaySound);
  // Turns face down. The speed factors don't count.
  void FoldCard(Call callBack = {});
  void ShowCard(bool doAnimateFlip) { doAnimateFlip ? AnimFlipCard(true) : ShowNoAnim(); }
  void MoveToPosAndFlip(const Place& destination, float timeMove);

  // Dark: it doesn't count. Its frame may stay.
  virtual void DoBlackoutEffect(bool isAnim, bool willDisableHightlightItem);
  // White again. The frames stay.
  virtual void DoNormalEffectNoAnimHightLight() { Tint(1, 0); }
  virtual void DoNormalEffect();
  virtual void DoHightLightEffect(bool isUser);
  // Face down and without effects.
  void ResetCard();

  void AlphaZero();
  void FadeAppear();

 private:
  float _timeFlip = 0.455f;
};
