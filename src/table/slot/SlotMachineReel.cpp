/*
 * Moves four pictures along a strip of symbols: the offset, counted in rows, says which symbol
 * lies lowest, and MoveTo derives pictures and places from it. Show puts up a window at rest. Turn
 * runs the offset from 0 to kWay, from the window left in _to through random symbols to the new
 * one.
 */
#include "table/slot/SlotMachineReel.h"

#include "engine/base/Random.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

std::string SlotMachineReel::PictureOf(SlotMachineRules::Item item) {
  static constexpr const char* kNames[] = {"aple",     "lemond", "watermelon", "orange",  "seven",
                                           "brasperi", "clover", "bell",       "diamond", "logo"};
  return std::string("slot/") + kNames[static_cast<size_t>(item)];
}

SlotMachineReel* SlotMachineReel::Make(Object* parent, float x) {
  auto* reel = Build::Group(parent, {x, 0}, "reel")->Add<SlotMachineReel>();
  for (int i = 0; i < 4; ++i) {
    reel->_images.push_back(Build::Picture(reel->Owner(), "slot/seven", {}, {kSymbol, kSymbol}));
  }
  return reel;
}

// The strip runs downwards: its first symbol is the lowest one.
SlotMachineRules::Item SlotMachineReel::At(int index) const {
  // Windows count from above and the strip from below, so index 0 is _from[2] and index 98 is
  // _to[2].
  if (index < 3) return _from[static_cast<size_t>(2 - index)];
  if (index >= kWay && index < kWay + 3) return _to[static_cast<size_t>(2 - (index - kWay))];
  return _strip[static_cast<size_t>(index) % _strip.size()];
}

void SlotMachineReel::MoveTo(float offset) {
  const int first = static_cast<int>(std::floor(offset));
  const bool isNew = std::exchange(_shown, first) != first;
  // What rushes past is drawn out and pale, as the eye sees it.
  const float way = std::abs(offset - std::exchange(_offset, offset));
  // In rows per second: no blur up to 12, full blur from 48. The lower limit on the delta avoids a
  // division by zero.
  const float rush = std::clamp((way / std::max(World::Delta(), 0.001f) - 12) / 36, 0.0f, 1.0f);
  for (int i = 0; i < static_cast<int>(_images.size()); ++i) {
    Image* image = _images[static_cast<size_t>(i)];
    if (isNew) image->SetPicture(PictureOf(At(first + i)));
    image->Owner()->SetPosition({0, (static_cast<float>(first + i) - offset - 1) * kRow});
    image->Owner()->SetScale({1 - 0.08f * rush, 1 + 0.5f * rush, 1});
    image->Owner()->SetAlpha(1 - 0.55f * rush);
  }
}

void SlotMachineReel::Show(const SlotMachineRules::Window& window) {
  _from = _to = window;
  // The strip can't be empty: the fourth picture has index 3, which At takes modulo the strip's
  // size.
  _strip.assign(1, window[0]);
  _shown = -1;
  _offset = 0;
  MoveTo(0);
}

void SlotMachineReel::Turn(const SlotMachineRules::Window& window, float seconds) {
  // After a turn the reel rests at offset 98 on _to, so starting again at 0 with that window shows
  // no jump.
  _from = _to;
  _to = window;
  _strip.clear();
  for (int i = 0; i < 23; ++i) {
    _strip.push_back(static_cast<SlotMachineRules::Item>(Random::Aside().Range(1, 9)));
  }
  // Differs from the first row, 0, so MoveTo loads the pictures anew.
  _shown = -1;
  _offset = 0;
  const auto move = [this](float offset) { MoveTo(offset); };
  Tween::Value(Owner(), "turn", 0, kWay, seconds, move, Ease::InOutCirc).Then([this, move] {
    // It swings back a little.
    Tween::Value(Owner(), "turn", kWay + 0.09f, kWay, 0.25f, move, Ease::OutBounce);
  });
}
