// The Three Card Blackjack table: where its own things lie, and how its parts know each other.
#pragma once

class Object;

namespace blackjack::three_card {

void LayoutThreeCardBlackjack(Object* scene);

}  // namespace blackjack::three_card
