// The Three Card Rummy table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace flush {

void LayoutRummy(Object* scene);

}  // namespace flush
