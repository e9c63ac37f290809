// The Poker War table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace dealer {

void LayoutPokerWar(Object* scene);

}  // namespace dealer
