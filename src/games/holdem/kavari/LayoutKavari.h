// The Kavari table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace kavari {

void LayoutKavari(Object* scene);

}  // namespace kavari
