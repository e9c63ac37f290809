// Builds the table of five-card stud.
#pragma once

class Object;

namespace seats::stud {

void LayoutStud5(Object* scene);

}  // namespace seats::stud
