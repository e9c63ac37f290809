// The Sic Bo table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace sic_bo {

void LayoutSicbo(Object* scene);

}  // namespace sic_bo
