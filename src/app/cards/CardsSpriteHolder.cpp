#include "app/cards/CardsSpriteHolder.h"

#include <algorithm>

#include "app/player/UserController.h"

static constexpr int kJoker = 52;

std::string CardsSpriteHolder::GetCardSprite(int cardID, bool isCardBack) {
  if (isCardBack || cardID < 0 || cardID > kJoker) return GetBackSprite(GetCardBackName());
  if (cardID == kJoker) return "cards/joker";
  return {'c', 'a', 'r', 'd', 's', '/', "a23456789tjqk"[cardID / 4], "scdh"[cardID % 4]};
}

std::string CardsSpriteHolder::GetBackSprite(const std::string& backName) {
  const bool isDefault = backName == kBacks[0] || std::ranges::find(kBacks, backName) == kBacks.end();
  return "cards/" + (isDefault ? "back" : backName);
}

std::string CardsSpriteHolder::GetCardBackName() {
  return UserController::GetInstance().CustomCardBackName();
}
