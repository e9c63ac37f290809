// What the house keeps of each stake when its guests play by the strategy, in percent. It's a sum of what each rule
// adds or takes.
#pragma once

#include "games/blackjack/trainer/TrainerRules.h"

namespace trainer {

struct HouseEdgeRules {
  // Here a deck count of 1, 2, 4, 5, 6 or 8, and a surrender of kind 0 or 1.
  TrainerRules table{.deck = 8};
  int doubleRule = 0;  // on any two cards, any number of cards, 9 to 11, 10 and 11, never
  int splitTime = 3;   // how often: 0 to 3 times
  bool canResplitAce = false;
  int blackjackPayOutRule = 0;  // 3:2, 6:5, 7:5, 1:1
};

float CalculateHouseEdge(const HouseEdgeRules& rules);
// "0.66%"
std::string HouseEdgeText(float edge);

}  // namespace trainer
