// The scene "TestCharts", for developers: fills the records with chance figures and shows the charts of them.
#pragma once

#include "engine/scene/Object.h"

class ChartScene : public Component {
 public:
  void TestBarChart();
  void TestPieChart();

 private:
  // Made anew from the records.
  template <class T, class... Args>
  void Refresh(Args... args);

  Object* _chart = nullptr;
};

void AddChartScene();
