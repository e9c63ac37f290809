// The plates along the top left of a table: a figure and what it counts.
#pragma once

#include "engine/view/Build.h"

// Makes one whose left end lies `left` units from the middle of the screen, and returns the label of its figure. The
// pill is the parent of that label. A `picture` stands before the figure.
Label* MakeMoneyPill(Object* parent, const std::string& caption, float left, float width,
                     const std::string& picture = "");
