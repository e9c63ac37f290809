// A card that can be marked as a part of the high hand and of the low hand.
#pragma once

#include "app/cards/Card2D.h"

class OmahaCard2D : public Card2D {
 public:
  static OmahaCard2D* Make(Object* parent, const Place& place = {}) { return New<OmahaCard2D>(parent, place); }
  void OnAdd() override;
  void Renew() override;

  void ShowHigh() { _highHandImage->SetActive(true); }
  void ShowLow() { _lowHandImage->SetActive(true); }
  void DoBlackoutEffect(bool isAnim, bool willDisableHightlightItem) override;
  void DoNormalEffect() override;

 private:
  void HideMarks();

  Object *_highHandImage = nullptr, *_lowHandImage = nullptr;
};
