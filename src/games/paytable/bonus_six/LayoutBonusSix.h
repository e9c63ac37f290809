// Builds the table of Bonus Six.
#pragma once

class Object;

namespace paytable {

void LayoutBonusSix(Object* scene);

}  // namespace paytable
