// The Three Card Poker table: where everything lies, in each of its variants.
#pragma once

class Object;

namespace dealer {

void LayoutThreeCardPoker(Object* scene);

}  // namespace dealer
