// The Three Card Hold'em table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace three_card {

void LayoutThreeCardHoldem(Object* scene);

}  // namespace three_card
