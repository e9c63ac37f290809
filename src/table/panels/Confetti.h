// Gold leaf that flies and falls when there's something to celebrate.
#pragma once

#include "engine/view/Build.h"

inline Particles* MakeConfetti(Object* parent, Vec2 place = {}, float direction = 90) {
  Particles::Style style;
  style.picture = "table/confetti";
  style.life = 1.7f;
  style.speed = 900;
  style.spread = 75;
  style.direction = direction;
  style.gravity = -1100;
  style.size = 34;
  style.spin = 400;
  style.flutters = true;
  style.colors = {kGold, kCream, Color::Hex(0xffe08a), Color::Hex(0xc98f2a), Color::Hex(0xfff3c4)};
  return Build::Group(parent, place, "confetti")->Add<Particles>(style);
}
