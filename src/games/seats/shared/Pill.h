// A small plate with a few words, as large as they are: what a player did, holds or has won.
#pragma once

#include "engine/view/Build.h"

namespace seats {

class Pill : public Component {
 public:
  // Hidden until it's shown. It stands around its place or, with a `side` of 1 or -1, begins there. It
  // gets no wider than its room.
  static Pill* Make(Object* parent, Vec2 place, float fontSize = 33, float side = 0, float room = 1000);

  // The plates: "label" dark, "label-push" blue, "label-gold", "label-red". It comes with a little jump.
  void Show(const std::string& text, const std::string& plate = "label");
  void Hide() { Owner()->SetActive(false); }
  // Flies to a point of the canvas and is gone.
  void FlyTo(Vec2 place, float seconds);

 private:
  Image* _plate = nullptr;
  Label* _text = nullptr;
  float _side = 0;
  Vec2 _home;
};

}  // namespace seats
