// The Blackjack table: where its own things lie, and how its parts know each other.
#pragma once

class Object;

namespace blackjack::classic {

void LayoutBlackjack(Object* scene);

}  // namespace blackjack::classic
