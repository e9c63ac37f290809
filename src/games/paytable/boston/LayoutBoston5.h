// Builds the table of Boston 5.
#pragma once

class Object;

namespace paytable {

void LayoutBoston5(Object* scene);

}  // namespace paytable
