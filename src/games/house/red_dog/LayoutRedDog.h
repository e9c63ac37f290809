// The Red Dog table: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace red_dog {

void LayoutRedDog(Object* scene);

}  // namespace red_dog
