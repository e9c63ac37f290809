// Builds the table of Mississippi Stud.
#pragma once

class Object;

namespace paytable {

void LayoutMisStud(Object* scene);

}  // namespace paytable
