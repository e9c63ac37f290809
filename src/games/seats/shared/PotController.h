// The pot in the middle: its sum, its parts when there are side pots, and its chips. What a player wins flies from here
// to the seat.
#pragma once

#include "engine/base/Decimal.h"
#include "engine/view/Build.h"

namespace seats {

class PotController : public Component {
 public:
  // Without a board it always stays between the upper seats.
  static PotController* Make(Object* parent, bool hasBoard = true);
  void Update() override;

  // Makes room for a seat in the middle.
  void StandAside(bool isAside) { _isAside = isAside; }

  // `parts` are the main pot and the side pots.
  void UpdateMoney(const Decimal& money, const std::vector<Decimal>& parts = {});
  void MoveMoneyFromPotToSeat(const Decimal& money, Vec2 seat, float speed);
  void Dismiss() { Owner()->SetActive(false); }
  // Where bets fly to.
  Vec2 MoneyPlace() const { return _sum->Owner()->WorldPosition(); }

 private:
  static void ShowChips(Object* stack, const Decimal& money);
  void ShowParts(const std::vector<Decimal>& parts);

  bool _hasBoard = true, _isAside = false;
  Decimal _money;
  Label *_sum = nullptr, *_parts = nullptr;
  Object* _all = nullptr;
  Object *_chips = nullptr, *_list = nullptr;  // many side pots are listed where the chips lie
  Label *_names = nullptr, *_sums = nullptr;
};

}  // namespace seats
