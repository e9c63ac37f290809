#include "services/AdsManagerIsolate.h"

#include "services/ServiceSettings.h"

GameType AdsManagerIsolate::GetTrueGameType(GameType game) {
  const bool isFlush = game == GameType::NINE_CARD_FORTUNE_FLUSH || game == GameType::FLUSH_RUSH;
  return isFlush ? GameType::HIGH_CARD_FLUSH : game;
}

std::string AdsManagerIsolate::GetRefillPackItem(GameType game) {
  const std::string product = ServiceSettings::GetOfGame("product", GetTrueGameType(game));
  if (product.empty()) return "";
  return product + (EditionGame == GameType::BLACKJACK_TRAINER ? ".599" : ".refillpack");
}

std::vector<std::string> AdsManagerIsolate::GetListProductID() {
  const std::string pack = GetRefillPackItem(EditionGame);
  return pack.empty() ? std::vector<std::string>() : std::vector{pack};
}
