// The plates along the top left of a table: a figure and what it counts.
#pragma once

#include "engine/view/Build.h"

struct MoneyPill {
  // One whose left end lies `left` units from the middle of the screen. A `picture` stands before the figure.
  static MoneyPill Make(Object* parent, const std::string& caption, float left, float width,
                        const std::string& picture = "");
  void SetCaption(const std::string& text) const;
  Object* Plate() const { return figure->Owner()->Parent(); }

  Label *figure = nullptr, *caption = nullptr;
};
