// The baccarat table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace baccarat {

void LayoutBaccarat(Object* scene);

}  // namespace baccarat
