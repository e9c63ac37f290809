// The Nine Card Fortune Flush table: a red side, a black one, and the cards between them.
#pragma once

class Object;

namespace flush {

void LayoutNineCard(Object* scene);

}  // namespace flush
