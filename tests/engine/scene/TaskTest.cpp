// What tasks promise: the rules that every table's flow rests on.
#include <gtest/gtest.h>

#include "engine/scene/Object.h"

namespace {

struct Actor : Component {
  std::string log;

  Task Steps() {
    log += 'a';
    co_await Seconds(0.5f);
    log += 'b';
    co_await NextFrame();
    log += 'c';
  }
  Task Instant() {
    log += 'i';
    co_return;
  }
  Task Outer() {
    log += '(';
    co_await Instant();
    co_await Steps();
    log += ')';
  }
  Task WaitFor(Running other) {
    co_await other;
    log += '!';
  }
  Task StopsItself() {
    log += 'x';
    StopTasks();
    log += 'y';  // the step that runs comes to its end
    co_await NextFrame();
    log += 'z';
  }
  Task HidesItself(std::shared_ptr<int> held) {
    co_await NextFrame();
    Owner()->SetActive(false);
    co_await NextFrame();
    log += std::to_string(*held);
  }
  Task DestroysItself() {
    co_await NextFrame();
    Owner()->Destroy();
    co_await NextFrame();
    std::abort();
  }
};

class TaskTest : public testing::Test {
 protected:
  TaskTest() {
    World::Reset();
    actor = World::Scene()->AddChild("actor")->Add<Actor>();
    World::Step(0);
  }
  ~TaskTest() override { World::Reset(); }
  void Pass(double seconds) {
    for (int i = 0; i < static_cast<int>(std::lround(seconds * 10)); ++i) World::Step(0.1f);
  }
  Actor* actor;
};

}  // namespace

TEST_F(TaskTest, FirstStepRunsInsideTheCallAndWaitsAreKept) {
  const Task inert = actor->Steps();
  EXPECT_EQ(actor->log, "");
  actor->Run(actor->Steps());
  EXPECT_EQ(actor->log, "a");
  Pass(0.4);
  EXPECT_EQ(actor->log, "a");
  Pass(0.1);
  EXPECT_EQ(actor->log, "ab");
  Pass(0.1);
  EXPECT_EQ(actor->log, "abc");
}

TEST_F(TaskTest, AwaitingATaskThatDoesNotWaitGoesOnInTheSameStep) {
  actor->Run(actor->Outer());
  EXPECT_EQ(actor->log, "(ia");
  Pass(0.6);
  EXPECT_EQ(actor->log, "(iabc)");
}

TEST_F(TaskTest, GameTimeStopsWithTheTimeScale) {
  actor->Run(actor->Steps());
  World::SetTimeScale(0);
  Pass(5);
  EXPECT_EQ(actor->log, "a");
  World::SetTimeScale(2);
  Pass(0.3);
  EXPECT_EQ(actor->log, "ab");
}

TEST_F(TaskTest, EndsForGoodWhenItsObjectIsHiddenOrDestroyed) {
  auto held = std::make_shared<int>(7);
  actor->Run(actor->HidesItself(held));
  const Running running = actor->Run(actor->Steps());
  Pass(0.1);
  EXPECT_FALSE(running.Active());
  EXPECT_EQ(held.use_count(), 1) << "what a stopped task held is let go";
  actor->Owner()->SetActive(true);
  Pass(2);
  EXPECT_EQ(actor->log, "a");

  actor->Run(actor->DestroysItself());
  Pass(1);
}

TEST_F(TaskTest, EndsWithItsObjectEvenBeforeItsComponentAwakes) {
  auto* young = World::Scene()->AddChild()->Add<Actor>();
  young->Run(young->Steps());
  young->Owner()->SetActive(false);
  Pass(2);
  EXPECT_EQ(young->log, "a");
}

TEST_F(TaskTest, OnAnInactiveObjectNothingRuns) {
  actor->Owner()->Parent()->SetActive(false);
  EXPECT_FALSE(actor->Run(actor->Steps()).Active());
  EXPECT_EQ(actor->log, "");
}

TEST_F(TaskTest, ATaskMayStopItself) {
  actor->Run(actor->StopsItself());
  Pass(0.5);
  EXPECT_EQ(actor->log, "xy");
}

TEST_F(TaskTest, StoppingATaskDropsWhoeverAwaitsIt) {
  auto* other = World::Scene()->AddChild()->Add<Actor>();
  Running steps = actor->Run(actor->Steps());
  const Running waits = other->Run(other->WaitFor(steps));
  const Running waitsToo = other->Run(other->WaitFor(waits));
  steps.Stop();
  EXPECT_FALSE(waitsToo.Active());
  Pass(2);
  EXPECT_EQ(other->log, "");

  other->Run(other->WaitFor(actor->Run(actor->Steps())));
  Pass(0.6);
  EXPECT_EQ(other->log, "!") << "awaiting a task that comes to its end";
}

TEST_F(TaskTest, NothingOfAnOldSceneRuns) {
  World::AddScene("next", [](Object*) {});
  Ref<Actor> ref = actor;
  actor->Run(actor->Steps());
  World::LoadScene("next");
  EXPECT_TRUE(ref);
  World::Step(1);
  EXPECT_FALSE(ref);
  EXPECT_EQ(Tasks::Count(), 0);
}
