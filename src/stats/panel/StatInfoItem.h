// A row of a statistics page. Its figures and its bar count up together.
#pragma once

#include "engine/scene/Object.h"
#include "stats/panel/StatPages.h"

class Image;
class Label;

class StatInfoItem : public Component {
 public:
  // `isSlim`: one of two columns, where the bar is a line at the foot.
  static StatInfoItem* Make(Object* parent, const StatRow& row, Vec2 place, Vec2 size, bool isSlim);

 private:
  Task Count();
  void ShowShare(float elapsed);

  StatRow _row;
  Label *_count = nullptr, *_percent = nullptr;
  Object* _bar = nullptr;
  float _barLength = 0;
};
