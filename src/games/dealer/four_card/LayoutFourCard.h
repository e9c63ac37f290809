// The tables with hands of four cards, Crazy Four Poker and Four Card Poker: one cloth with the bets of the game.
#pragma once

class Object;

namespace dealer {

void LayoutCrazyFourPoker(Object* scene);
void LayoutFourCardPoker(Object* scene);

}  // namespace dealer
