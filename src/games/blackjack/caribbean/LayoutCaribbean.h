// The Caribbean Blackjack table: where its own things lie, and how its parts know each other.
#pragma once

class Object;

namespace blackjack::caribbean {

void LayoutCaribbean(Object* scene);

}  // namespace blackjack::caribbean
