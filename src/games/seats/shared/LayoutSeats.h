// Builds a table against computer players: seats in a bow around the board, the pot, the human's cards and buttons, and
// the set-up. A game tells what it does in its own way.
#pragma once

#include "games/seats/shared/GameController.h"

namespace seats {

struct TableStyle {
  const SeatsRules& rules;
  std::string felt;       // as in TableFrame
  std::string heading;    // of the set-up
  std::string turnFrame;  // the picture around the human's cards
  CardController::Style cards;
  std::vector<SetupPanel::Range> ranges;
  std::vector<SetupPanel::Option> options{};
  float sideSeatsAt = 110;    // how high the two at the sides sit
  bool hasLargeTable = true;  // in an edition of this game alone, up to seven can play
};

// Returns the layer on which all of it lies.
Object* LayoutSeats(Object* scene, GameController* table, const TableStyle& style);

// Ranges that tables share. Blinds are written as "10 / 20".
SetupPanel::Range Blinds(const std::string& key, int byDefault);
SetupPanel::Range Players(const std::string& key, int byDefault);
// Without an end where the range ends.
SetupPanel::Range TurnTime(const std::string& key);
SetupPanel::Range Raises(const std::string& key);

}  // namespace seats
