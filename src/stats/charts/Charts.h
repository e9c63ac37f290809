// The four charts over all games, one below the other: how many hands, wins and losses each game had, as rings, and the
// biggest wins, as bars. Each plays once, when it comes into view.
#pragma once

#include "engine/scene/Object.h"
#include "stats/charts/ChartData.h"

class ScrollView;

// A chart in the list. It's filled when it's made, and shows itself when told to.
class Chart : public Component {
 public:
  static constexpr float kWide = 1300, kHigh = 500, kLow = 150;
  bool HasData() const { return _hasData; }
  virtual Task Play() = 0;

 protected:
  // Without data a low plate tells so.
  void ShowNoData(const std::string& icon, const std::string& caption);
  bool _hasData = true;
};

class PieChartController : public Chart {
 public:
  PieChartController(WinLosePieType type, std::string icon) : _type(type), _icon(std::move(icon)) {}
  void OnAdd() override;
  Task Play() override;

 private:
  struct Slice;
  Task Open(size_t slice);

  const WinLosePieType _type;
  const std::string _icon;
  std::vector<PieCharDataModel> _shares;
  Object *_slices = nullptr, *_lines = nullptr;
};

class BarChartUiController : public Chart {
 public:
  void OnAdd() override;
  Task Play() override;

 private:
  std::vector<BarCharDataModel> _wins;
  Object* _bars = nullptr;
};

class StatPanelVisualStatController : public Component {
 public:
  static StatPanelVisualStatController* Make(Object* panel, float high);
  void Update() override;

 private:
  ScrollView* _list = nullptr;
  std::vector<Chart*> _waiting;  // not yet seen
};
