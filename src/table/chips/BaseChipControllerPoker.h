// The chips of a dealer-poker table: its six-card bonus and its three-card side bet are settled apart from the rest.
#pragma once

#include "table/chips/BaseChipController.h"

class BaseChipControllerPoker : public BaseChipController {
 public:
  BaseChipControllerPoker(Places places, const Place& sixCardPos, const Place& threeCardPos = {})
      : BaseChipController(std::move(places)),
        _sixCard(this, sixCardPos, ChipSpot::SideBet),
        _threeCard(this, threeCardPos, ChipSpot::SideBet) {}

  void AddChipSixCard(const Decimal& money, const Decimal& moneyAfter) { _sixCard.Add(money, moneyAfter); }
  void AddChipThreeCard(const Decimal& money, const Decimal& moneyAfter) { _threeCard.Add(money, moneyAfter); }
  void ClearSixCardBet() { _sixCard.Clear(); }
  void ClearThreeCardBet() { _threeCard.Clear(); }

  Task AddChipWinSixCard(Decimal moneyWin, Decimal betMoney) { return _sixCard.AddChipWinSidebet(moneyWin, betMoney); }
  Task AddChipWinThreeCard(Decimal moneyWin, Decimal betMoney) {
    return _threeCard.AddChipWinSidebet(moneyWin, betMoney);
  }
  Task MoveChipSixCardBonusTo(bool isUser, bool isWinMoney) { return _sixCard.MoveTo(isUser, isWinMoney); }
  Task MoveListThreeCardBet(bool toUser, bool isWin) { return _threeCard.MoveTo(toUser, isWin); }
  void MoveAllChipExceptSixCardChipTo(bool isUser, bool isWin) {
    isUser ? MoveAllChipToUser(isWin, {&_sixCard}) : MoveAllChipToDealer({&_sixCard});
  }

 protected:
  ChipSpot _sixCard, _threeCard;
};
