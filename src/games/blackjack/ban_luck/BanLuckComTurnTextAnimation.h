// A text with dots that come one after the other, while the seats play.
#pragma once

#include "engine/view/Label.h"

namespace ban_luck {

class BanLuckComTurnTextAnimation : public Component {
 public:
  explicit BanLuckComTurnTextAnimation(std::string text) : _defaultText(std::move(text)) {}

  void AnimWaiting();
  void Dismiss() { Owner()->SetActive(false); }

 private:
  Task AnimateWaitingPlayer();

  const std::string _defaultText;
};

}  // namespace ban_luck
