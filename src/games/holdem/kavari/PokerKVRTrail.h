// The light that circles the betting spots of the Kavari table.
#pragma once

#include "games/holdem/kavari/ChipController.h"
#include "table/panels/BaseTrailController.h"

namespace kavari {

class PokerKVRTrail : public BaseTrailController {
 public:
  explicit PokerKVRTrail(const ChipController::Spots& spots) : _spots(spots) {}
  static PokerKVRTrail* Make(Object* parent, const ChipController::Spots& spots) {
    return BaseTrailController::Make<PokerKVRTrail>(parent, spots);
  }

  void MoveToAnte() { MoveToPos(_spots.ante.at); }
  void MoveToBonus() { MoveToPos(_spots.bonus.at); }
  void MoveToC5() { MoveToPos(_spots.c5.at); }
  void MoveToSixCard() { MoveToPos(_spots.sixCard.at); }
  // Around both places of the flop bet.
  void MoveToFlop() {
    const Vec2 first = _spots.flop0.at, second = _spots.flop1.at;
    MoveToPos((first + second) * 0.5f, (second - first).Length() / 2);
  }
  void MoveToTurn() { MoveToPos(_spots.turn.at); }
  void MoveToRiver() { MoveToPos(_spots.river.at); }

 private:
  const ChipController::Spots _spots;
};

}  // namespace kavari
