#include "engine/view/Graphic.h"

#include "engine/scene/Tween.h"

Tween TintTo(Graphic* graphic, Color color, float seconds) {
  const Color from = graphic->GetColor();
  return Tween::Value(graphic->Owner(), "tint", 0, 1, seconds, [graphic, from, color](float share) {
    const auto mix = [share](uint8_t a, uint8_t b) {
      return static_cast<uint8_t>(static_cast<float>(a) + static_cast<float>(b - a) * share + 0.5f);
    };
    graphic->SetColor({mix(from.r, color.r), mix(from.g, color.g), mix(from.b, color.b), mix(from.a, color.a)});
  });
}
