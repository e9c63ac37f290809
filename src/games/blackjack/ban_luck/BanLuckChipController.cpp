#include "games/blackjack/ban_luck/BanLuckChipController.h"

#include "games/blackjack/ban_luck/BanLuckComputerSeat.h"

namespace ban_luck {

static constexpr float kWins = 330, kBelowSeat = -20;
// From the middle, and from the first one upwards: the second and third stake stand towards the bank.
static constexpr Vec2 kStakes[] = {{398, 0}, {322, 0}, {360, -62}};

static Place SeatOf(int seat) {
  return AtEdge::Moved({BanLuckComputerSeat::PlaceOf(seat).x, BanLuckComputerSeat::PlaceOf(seat).y},
                       BanLuckComputerSeat::EdgeOf(seat));
}

BaseChipController::Places BanLuckChipController::InTray() {
  Places places;
  places.startPos = {kTray.x, kTray.y};
  return places;
}

void BanLuckChipController::Add(int seat, const Place& from, Vec2 at, const Decimal& money) {
  const float side = BanLuckComputerSeat::EdgeOf(seat).x;
  const Place to{side * at.x, BanLuckComputerSeat::PlaceOf(seat).y + kBelowSeat + at.y};
  ChipList& chips = _listChipComputer[static_cast<size_t>(seat)];
  const ChipList added = AddChip(from, to, money);
  chips.insert(chips.end(), added.begin(), added.end());
}

void BanLuckChipController::AddBet(int seat, const Decimal& money, int stack) {
  Add(seat, SeatOf(seat), kStakes[stack], money);
}

void BanLuckChipController::AddWin(int seat, const Decimal& money) {
  Add(seat, places.startPos, {kWins, 0}, money);
}

void BanLuckChipController::MoveToSeat(int seat) {
  MoveChipsToTargetPos(std::exchange(_listChipComputer[static_cast<size_t>(seat)], {}), SeatOf(seat), false);
}

void BanLuckChipController::MoveToBank(int seat) {
  MoveListChipTo(std::exchange(_listChipComputer[static_cast<size_t>(seat)], {}), true, true);
}

void BanLuckChipController::Reset() {
  BaseChipController::Reset();
  for (ChipList& chips : _listChipComputer) chips.clear();
}

}  // namespace ban_luck
