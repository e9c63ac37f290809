// The Hi-Lo table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace hi_lo {

void LayoutHiLo(Object* scene);

}  // namespace hi_lo
