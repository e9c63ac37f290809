// Where the content of a picture with a white margin begins and ends. Rows count from the bottom, columns from the
// left.
#pragma once

#include "engine/base/Geometry.h"

class Picture;

namespace Utility {

// Opaque white, that is.
bool IsPixelTransparent(Color pixel);

// The outermost row or column with another pixel; 0 when there is none.
int FindTop(const Picture& tex);
int FindBottom(const Picture& tex);
int FindLeft(const Picture& tex);
int FindRight(const Picture& tex);

}  // namespace Utility
