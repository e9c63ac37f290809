// The table with nine variants: where its own things lie, and how its parts know each other.
#pragma once

class Object;

namespace blackjack::variants {

void LayoutSpanish21(Object* scene);

}  // namespace blackjack::variants
