// Builds the table of Omaha.
#pragma once

class Object;

namespace seats::omaha {

void LayoutOmahaPoker(Object* scene);

}  // namespace seats::omaha
