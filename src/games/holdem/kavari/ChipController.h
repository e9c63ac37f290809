// The chips of the Kavari table. The flop bet is two antes, so it lies on two spots.
#pragma once

#include "table/chips/BaseChipControllerPoker.h"

namespace kavari {

// The bets that the player places before the deal.
enum class KavariBettingPhase { Ante, Bonus, C5, SixCard };

class ChipController : public BaseChipControllerPoker {
 public:
  struct Spots {
    Place ante, flop0, flop1, turn, river, bonus, c5, sixCard;
  };
  ChipController(const Spots& spots, Places places);
  static ChipController* Make(Object* parent, const Spots& spots, Places places = {}) {
    return parent->AddChild("chips")->Add<ChipController>(spots, std::move(places));
  }

  // ---- bets
  void AddChipAnte(const Decimal& money) { _ante.Add(money, _ante.total + money); }
  void AddChipBonusBet(const Decimal& money, const Decimal& moneyAfter) { _bonus.Add(money, moneyAfter); }
  void AddChipC5Bet(const Decimal& money, const Decimal& moneyAfter) { _c5.Add(money, moneyAfter); }
  void CleatBet(KavariBettingPhase bettingPhase);
  // The next ante begins at 0.
  void ResetBet() { _ante.total = 0; }
  void AddChipFlop(const Decimal& money);
  void AddChipTurn(const Decimal& money) { AddChip(places.startPos, _spots.turn, money); }
  void AddChipRiver(const Decimal& money) { AddChip(places.startPos, _spots.river, money); }

  // ---- results
  // The wins of ante, flop, turn and river.
  void AddChipWin(const std::vector<Decimal>& listWinMoney) { Run(AnimAddChipWin(listWinMoney)); }
  // `payoutRate` stacks that are the win together.
  Task AddChipWinBonus(Decimal winMoney, int payoutRate) { return AddWins(&_bonus, winMoney, payoutRate); }
  Task AddChipWinC5(Decimal winMoney, int payoutRate) { return AddWins(&_c5, winMoney, payoutRate); }
  Task MoveBonusChipTo(bool isUser) { return _bonus.MoveTo(isUser, true); }
  Task MoveC5ChipTo(bool isUser) { return _c5.MoveTo(isUser, true); }
  // Whatever lies on the table, at once and at any speed.
  void MoveAllChipToDealer() { MoveAllChipToDealerAtOnce(2 * _timeChipMove); }

 private:
  Task AnimAddChipWin(std::vector<Decimal> listWinMoney);
  Task AddWins(ChipSpot* spot, Decimal winMoney, int payoutRate);

  const Spots _spots;
  ChipSpot _ante, _bonus, _c5;
};

}  // namespace kavari
