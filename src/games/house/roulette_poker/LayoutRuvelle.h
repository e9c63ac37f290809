// The Roulette Poker table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace roulette_poker {

void LayoutRuvelle(Object* scene);

}  // namespace roulette_poker
