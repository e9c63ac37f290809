#include <gtest/gtest.h>

#include "engine/device/Surroundings.h"
#include "engine/device/Worker.h"

TEST(MainThread, RunsCallsInTheOrderOfTheirTime) {
  Timeline time;
  std::string order;
  time.mainThread->After(0.3, [&] { order += "c"; });
  time.mainThread->After(0.1, [&] {
    order += "a";
    time.mainThread->Post([&] { order += "b"; });
    order += "-";
  });
  time.mainThread->Run();
  EXPECT_EQ(order, "");
  time.now += 0.2;
  time.mainThread->Run();
  EXPECT_EQ(order, "a-");
  time.now += 0.2;
  time.mainThread->Run();
  EXPECT_EQ(order, "a-bc");
}

TEST(Worker, DoesItsJobsInOrderOnAnotherThreadAndAllOfThemBeforeItEnds) {
  for (const bool isStepped : {false, true}) {
    std::vector<int> done;
    {
      Worker worker(isStepped);
      for (int i = 0; i < 50; ++i) {
        worker.Do([&done, i, caller = std::this_thread::get_id()] {
          if (std::this_thread::get_id() != caller) done.push_back(i);
        });
        EXPECT_TRUE(!isStepped || done.size() == i + 1u);
      }
    }
    ASSERT_EQ(done.size(), 50u);
    EXPECT_TRUE(std::is_sorted(done.begin(), done.end()));
  }
}
