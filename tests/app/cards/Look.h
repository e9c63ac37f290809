// What a player sees of a card: "4d", "4d dark", "4d lit", "4d lit blue" or "back".
#pragma once

#include "app/cards/CardView.h"

inline std::string Look(const CardView* card) {
  std::string look;
  bool isDark = false;
  card->Owner()->ForEach<Image>([&](const Image* image) {
    const std::string name = image->PictureName().substr(6);
    if (name == "glow-player" || name == "glow-opponent") {
      if (image->Owner()->ActiveSelf()) look += name == "glow-player" ? " lit" : " lit blue";
    } else if (look.empty() && name != "shadow") {
      look = name;
      isDark = image->GetColor().r < 200;
    }
  });
  return isDark ? look + " dark" : look;
}

template <class Cards>
std::vector<std::string> Looks(const Cards& cards) {
  std::vector<std::string> looks;
  for (const auto* card : cards) looks.push_back(Look(card));
  return looks;
}
