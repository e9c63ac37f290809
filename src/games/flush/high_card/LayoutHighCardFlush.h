// The High Card Flush table: where everything lies, in each of its variants.
#pragma once

class Object;

namespace flush {

void LayoutHighCardFlush(Object* scene);

}  // namespace flush
