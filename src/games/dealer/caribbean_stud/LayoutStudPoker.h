// The Caribbean Stud table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace dealer {

void LayoutStudPoker(Object* scene);

}  // namespace dealer
