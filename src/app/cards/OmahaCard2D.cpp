#include "app/cards/OmahaCard2D.h"

#include "engine/view/Build.h"

void OmahaCard2D::OnAdd() {
  Card2D::OnAdd();
  _highHandImage = Build::Picture(_body, "cards/high", {-50, -86}, {64, 64})->Owner();
  _lowHandImage = Build::Picture(_body, "cards/low", {18, -86}, {64, 64})->Owner();
  HideMarks();
}

void OmahaCard2D::HideMarks() {
  _highHandImage->SetActive(false);
  _lowHandImage->SetActive(false);
}

void OmahaCard2D::Renew() {
  Card2D::Renew();
  HideMarks();
}

void OmahaCard2D::DoBlackoutEffect(bool isAnim, bool willDisableHightlightItem) {
  Card2D::DoBlackoutEffect(isAnim, willDisableHightlightItem);
  HideMarks();
}

void OmahaCard2D::DoNormalEffect() {
  Card2D::DoNormalEffect();
  HideMarks();
}
