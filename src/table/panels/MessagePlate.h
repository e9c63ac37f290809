// The one place where a table tells what happened: a plate between the cards, with what was won and for which bet at
// the left, and its sum at the right. A later message takes the place of the one that is shown.
//
//   _plate->Show({.title = "Flush", .detail = "Six Card win", .sum = 160});
#pragma once

#include "app/show/BaseUiController.h"
#include "engine/base/Decimal.h"
#include "engine/base/Place.h"
#include "engine/view/Effects.h"
#include "engine/view/Label.h"

class Image;

class MessagePlate : public BaseUiController {
 public:
  struct Message {
    enum Kind { Win, Lose, Push, Jackpot };
    std::string title{}, detail{};
    Decimal sum{};  // counts up beside them; 0 has none
    Kind kind = Win;
    bool isGrand = false;  // with light and confetti: the result of a round
  };

  // Its light shines from `behind`, where it hides no card.
  static MessagePlate* Make(Object* parent, Vec2 place, Object* behind);
  explicit MessagePlate(Object* behind) : _behind(behind) {}
  void OnAdd() override;

  void Show(const Message& message);
  // Where the next message stands; the last one may still be fading.
  void PutNext(const Place& place) { _next = place; }
  void Hide();
  void HideAtOnce();
  // The kind of the message that is shown.
  std::optional<Message::Kind> Shown() const { return _shown; }
  // With light and confetti, which nobody wants to miss.
  bool IsGrand() const { return _isGrand; }
  void Rain(float confettiPerSecond) { _confetti->SetRate(confettiPerSecond); }

 private:
  void Arrange(const Message& message);
  void Shine();

  Object* const _behind;
  Image* _plate = nullptr;
  Label *_title = nullptr, *_detail = nullptr, *_sum = nullptr;
  Object *_rays = nullptr, *_body = nullptr;
  Particles* _confetti = nullptr;
  Running _count;
  std::optional<Place> _next;
  std::optional<Message::Kind> _shown;
  bool _isGrand = false;
};
