#include "games/holdem/kavari/ChipController.h"

namespace kavari {

ChipController::ChipController(const Spots& spots, Places places)
    : BaseChipControllerPoker(std::move(places), spots.sixCard),
      _spots(spots),
      _ante(this, spots.ante),
      _bonus(this, spots.bonus, ChipSpot::SideBet),
      _c5(this, spots.c5, ChipSpot::SideBet) {}

void ChipController::CleatBet(KavariBettingPhase bettingPhase) {
  ChipSpot* const spots[] = {&_ante, &_bonus, &_c5, &_sixCard};
  spots[static_cast<int>(bettingPhase)]->Clear();
}

void ChipController::AddChipFlop(const Decimal& money) {
  AddChip(places.startPos, _spots.flop0, money / 2);
  AddChip(places.startPos, _spots.flop1, money / 2);
}

Task ChipController::AnimAddChipWin(std::vector<Decimal> listWinMoney) {
  const Decimal ante = listWinMoney[0], flop = listWinMoney[1] / 2, turn = listWinMoney[2], river = listWinMoney[3];
  const std::pair<Place, Decimal> wins[] = {
      {_spots.ante, ante}, {_spots.flop0, flop}, {_spots.flop1, flop}, {_spots.turn, turn}, {_spots.river, river}};
  for (const auto& [place, money] : wins) {
    if (money <= 0) continue;
    BaseChipController::AddChipWin(money, place);
    co_await Seconds(0.2f * _speed);
  }
}

Task ChipController::AddWins(ChipSpot* spot, Decimal winMoney, int payoutRate) {
  if (payoutRate > 0) co_await spot->AddWins(winMoney / payoutRate, payoutRate, places.wins);
}

}  // namespace kavari
