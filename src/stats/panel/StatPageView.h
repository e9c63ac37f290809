// Shows a statistics page: its rows above, the best hand as a trophy below. The rows share the room that there is.
#pragma once

#include "engine/scene/Object.h"
#include "stats/panel/StatPages.h"

class StatPageView : public Component {
 public:
  // `high` is the height of the panel that it stands on.
  static StatPageView* Make(Object* panel, float high);
  void Show(const StatPage& page, GameType game);

 private:
  void AddRows(const std::vector<StatRow>& rows, float room);
  void AddHand(const std::string& heading, const std::vector<int>& cards, float x, float width);

  float _high = 0;
};
