#include "games/house/baccarat/BaccaratRules.h"

#include <numeric>

namespace baccarat {

int BaccaratRules::GetPointOfCard(int cardID) {
  constexpr int kTen = 36;
  return cardID < kTen ? cardID / 4 + 1 : 0;
}

int BaccaratRules::GetPointOfHand(const std::vector<int>& cards) {
  return std::accumulate(cards.begin(), cards.end(), 0, [](int sum, int card) { return sum + GetPointOfCard(card); }) %
         10;
}

bool BaccaratRules::DoesUserDraw(int userPoint, int bankerPoint) {
  return userPoint <= 5 && bankerPoint <= 7;
}

bool BaccaratRules::DoesBankerDraw(int userPoint, int bankerPoint, int thirdCard) {
  if (userPoint >= 8 || bankerPoint >= 7) return false;
  if (thirdCard < 0) return true;
  // The player's third cards on which the banker draws, by the banker's points.
  static constexpr struct { int from, to; } kDrawsOn[] = {{0, 9}, {0, 9}, {0, 9}, {0, 9}, {2, 7}, {4, 7}, {6, 7}};
  const int third = GetPointOfCard(thirdCard);
  if (bankerPoint == 3) return third != 8;
  return third >= kDrawsOn[bankerPoint].from && third <= kDrawsOn[bankerPoint].to;
}

BaccaratResult BaccaratRules::Settle(const BaccaratHands& hands, const Decimal& bet, bool isTieBet) {
  const int user = GetPointOfHand(hands.user), banker = GetPointOfHand(hands.banker);
  if (user > banker) return {bet, bet * 2};
  if (user < banker) return {-bet, 0};
  return isTieBet ? BaccaratResult{bet * 9, bet * 9, true, true} : BaccaratResult{bet, bet, false, true};
}

}  // namespace baccarat
