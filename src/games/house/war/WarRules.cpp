#include "games/house/war/WarRules.h"

#include "cards/CardUtils.h"

namespace war {

int WarRules::GetPoint(int cardID) {
  return CardUtils::GetCardRankNumber(cardID, true, false);
}

WarResult WarRules::TieBet(const Decimal& bet) {
  return {WarEndGameType::TIE, bet * 10, bet * 11};
}

WarResult WarRules::EndGame(int userCardID, int dealerCardID, const Decimal& ante, bool isInWar) {
  const int user = GetPoint(userCardID), dealer = GetPoint(dealerCardID);
  if (user < dealer) return {WarEndGameType::DEALER_WIN};
  if (!isInWar) return {user == dealer ? WarEndGameType::TIE : WarEndGameType::USER_WIN, ante, ante * 2};
  // Both stakes come back and one of them wins, on a second tie too.
  return {user == dealer ? WarEndGameType::TIE_AFTER_WAR : WarEndGameType::WIN_AFTER_WAR, ante, ante * 3};
}

WarResult WarRules::Surrender(const Decimal& ante) {
  return {WarEndGameType::SURRENDER, ante / 2, ante / 2};
}

}  // namespace war
