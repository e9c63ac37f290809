// Builds the table of Texas Hold'em.
#pragma once

class Object;

namespace seats::texas {

void LayoutTexasHoldem(Object* scene);

}  // namespace seats::texas
