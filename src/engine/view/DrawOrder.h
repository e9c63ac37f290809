// The order in which things are drawn, back to front: by layer, then among siblings by Order, then by the tree.
// Touches look through the same list from its end.
#pragma once

#include <vector>

#include "engine/scene/Object.h"

// Every shown object at or below `root`.
std::vector<Object*> DrawOrder(Object* root);

// The nearest object above that cuts this one at its rectangle; it may be cut itself. Null when nothing does.
// What stands on a layer of its own comes out of every cut.
const Object* CutBy(const Object* object);
