// The Casino War table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace war {

void LayoutWar(Object* scene);

}  // namespace war
