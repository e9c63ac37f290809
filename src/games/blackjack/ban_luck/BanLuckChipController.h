// The chips of Ban Luck: each seat's stakes on the cloth, and what the bank pays. The bank's own lie in its tray.
#pragma once

#include "table/chips/BaseChipController.h"
#include "values/GameSetting.h"

namespace ban_luck {

class BanLuckChipController : public BaseChipController {
 public:
  static constexpr Vec2 kTray{0, -270};

  BanLuckChipController() : BaseChipController(InTray()) {}

  // A stake of the seat: the first one lies beside it, a second and a third next to that.
  void AddBet(int seat, const Decimal& money, int stack = 0);
  // The bank pays.
  void AddWin(int seat, const Decimal& money);
  void MoveToSeat(int seat);
  void MoveToBank(int seat);
  void Reset() override;

 private:
  static Places InTray();
  void Add(int seat, const Place& from, Vec2 at, const Decimal& money);

  std::array<ChipList, GameSetting::BAN_LUCK_MAX_COM> _listChipComputer;
};

}  // namespace ban_luck
