// The pictures of the cards, by card id, and of the backs, by the names under which the player's choice is kept.
#pragma once

#include <array>
#include <string>

struct CardsSpriteHolder {
  // What the player can choose from. The first one is the back of a new player.
  static constexpr std::array<const char*, 6> kBacks = {"-1", "back1", "back2", "back3", "back4", "back5"};

  // An id without a face, such as an empty place, shows the back.
  static std::string GetCardSprite(int cardID, bool isCardBack);
  static std::string GetBackSprite(const std::string& backName);
  // The player's choice.
  static std::string GetCardBackName();
};
