// Counts as rows in two columns, each with what it's a part of, its share in percent, and a bar for that.
//
//   rows->Show({{"Hands played: ", 40}, {"Accuracy: ", 30, 40}});
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/view/Label.h"

class StatRows : public Component {
 public:
  struct Stat {
    std::string name;
    int64_t count;
    std::optional<int64_t> total{};  // none: a count that stands for itself
  };
  // `top` is the middle of the first of the lines, `pitch` the way to the next.
  static StatRows* Make(Object* parent, float top, float pitch, size_t count);
  void Show(const std::vector<Stat>& stats);

 private:
  struct Row {
    Label *name, *count, *percent;
    Object *track, *bar;
  };
  std::vector<Row> _rows;
};
