// The table of Ultimate Texas Hold'em: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace ultimate {
void LayoutUltimate(Object* scene);
}
