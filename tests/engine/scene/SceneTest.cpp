// The life of objects and components, events, tweens and delayed calls.
#include <gtest/gtest.h>

#include "engine/scene/Delay.h"
#include "engine/scene/Object.h"
#include "engine/scene/Tween.h"

namespace {

std::string steps;  // what happened, in order

struct Witness : Component {
  explicit Witness(std::string name, bool last = false) : name(std::move(name)), last(last) {}
  std::string name;
  bool last;
  void Note(const char* what) { steps += name + what + ' '; }
  void Awake() override { Note(".awake"); }
  void OnEnable() override { Note(".on"); }
  void Start() override { Note(".start"); }
  void Update() override { Note(".update"); }
  void OnDisable() override { Note(".off"); }
  void OnDestroy() override { Note(".end"); }
  bool StartsLast() const override { return last; }
};

class SceneTest : public testing::Test {
 protected:
  SceneTest() {
    World::Reset();
    steps.clear();
    object = World::Scene()->AddChild("object");
  }
  ~SceneTest() override { World::Reset(); }
  std::string Steps() { return std::exchange(steps, ""); }
  void Pass(double seconds) {
    for (int i = 0; i < static_cast<int>(std::lround(seconds * 10)); ++i) World::Step(0.1f);
  }
  Object* object;
};

}  // namespace

TEST_F(SceneTest, LifeOfAComponent) {
  World::AddScene("scene", [](Object* root) {
    root->Add<Witness>("control", true);
    root->AddChild()->Add<Witness>("view");
    Object* hidden = root->AddChild("hidden");
    hidden->SetActive(false);
    hidden->Add<Witness>("hidden");
  });
  World::LoadScene("scene");
  EXPECT_EQ(Steps(), "");
  World::Step(0.1f);
  EXPECT_EQ(Steps(), "control.awake view.awake hidden.awake control.on view.on ");
  World::Step(0.1f);
  EXPECT_EQ(Steps(), "view.start control.start control.update view.update ");
  World::Scene()->Find("hidden")->SetActive(true);
  EXPECT_EQ(Steps(), "hidden.on ");
  World::Step(0.1f);
  EXPECT_EQ(Steps(), "hidden.start control.update view.update hidden.update ");
  World::Scene()->Find("hidden")->Destroy();
  EXPECT_EQ(Steps(), "hidden.off hidden.end ");
}

TEST_F(SceneTest, OneThatEndsMayEndItselfAgainAndOthersWithIt) {
  struct Ender : Component {
    std::vector<Object*> objects;
    void OnDisable() override {
      for (Object* one : objects) one->Destroy();
    }
  };
  Object* first = object->AddChild();
  auto* ender = object->AddChild()->Add<Ender>();
  object->AddChild()->Add<Witness>("last");
  World::Step(0.1f);
  Steps();
  ender->objects = {first, ender->Owner(), object};
  object->Destroy();
  EXPECT_EQ(Steps(), "last.off last.end ");
}

TEST_F(SceneTest, PersistentObjectsOutliveScenes) {
  World::AddScene("next", [](Object*) {});
  Ref<Object> kept = World::Persistent()->AddChild(), gone = object;
  World::LoadScene("next");
  World::Step(0.1f);
  EXPECT_TRUE(kept);
  EXPECT_FALSE(gone);
}

TEST_F(SceneTest, CopiesAreBuiltByTheSameLayout) {
  Object* card = Object::Build(
      object, "card", [](Object* o) { o->AddChild("face")->Add<Witness>("face"); }, false);
  card->SetPosition({5, 6});
  Steps();
  Object* copy = card->Copy(object);
  EXPECT_EQ(Steps(), "face.awake face.on ");
  EXPECT_TRUE(copy->Active());
  EXPECT_EQ(copy->Position(), Vec3(5, 6));
}

static constexpr Event<int> kTap;
template <class... Sent>
concept CanSend = requires(Sent... sent) {
  Events::Send(kTap, sent...);
};
static_assert(CanSend<int> && !CanSend<long> && !CanSend<> && !CanSend<int, int>);

TEST_F(SceneTest, ListenersComeAndGoDuringABroadcast) {
  auto* first = object->Add<Witness>("first");
  auto* second = World::Scene()->AddChild()->Add<Witness>("second");
  World::AddScene("next", [](Object*) {});
  std::string heard;
  first->Listen(kTap, [&](int n) {
    heard += 'a' + static_cast<char>(n);
    Events::Remove(kTap, first);
    second->Owner()->Destroy();
    World::LoadScene("next");
    World::Persistent()->Add<Witness>("late")->Listen(kTap, [&](int) { heard += 'l'; });
  });
  second->Listen(kTap, [&](int) { heard += '2'; });
  Events::Send(kTap, 1);
  EXPECT_EQ(heard, "b");
  World::Step(0.1f);
  Events::Send(kTap, 1);
  EXPECT_EQ(heard, "bl");
}

TEST_F(SceneTest, ANewTweenReplacesTheOldOneOfItsProperty) {
  bool oldDone = false, newDone = false;
  Tween::MoveX(object, 100, 1).Then([&] { oldDone = true; });
  Tween::Fade(object, 0, 1);
  Tween::MoveX(object, -50, 0.5f, Ease::Linear).Then([&] {
    newDone = true;
    EXPECT_EQ(object->Position().x, -50) << "the final value is set before the callback";
  });
  Pass(0.5);
  EXPECT_TRUE(newDone);
  Pass(1);
  EXPECT_FALSE(oldDone);
  EXPECT_EQ(object->Position().x, -50);
  EXPECT_EQ(object->Alpha(), 0);
}

TEST_F(SceneTest, ADelayedTweenLetsTheOldOneGoOnUntilItBegins) {
  bool isRaised = false;
  Tween::MoveY(object, 100, 1, Ease::Linear).Then([&] { isRaised = true; });
  Tween::MoveY(object, 0, 1, Ease::Linear).Delay(1);
  World::Step(0.5f);
  EXPECT_EQ(object->Position().y, 50);
  World::Step(0.5f);
  EXPECT_TRUE(isRaised);
  World::Step(0.5f);
  EXPECT_EQ(object->Position().y, 50);
  Tween::MoveY(object, 200, 1, Ease::Linear);
  World::Step(1);
  World::Step(1);
  EXPECT_EQ(object->Position().y, 200);
  EXPECT_EQ(Tween::Count(), 0);
}

TEST_F(SceneTest, TweensGoOnWhileHiddenAndDieWithTheirObject) {
  int ended = 0;
  Tween::Move(object, {10, 20}, 0.3f).Then([&] { ++ended; });
  object->SetActive(false);
  Pass(0.3);
  EXPECT_EQ(ended, 1);
  Tween::Move(object, {0, 0}, 0).Then([&] { ++ended; });
  EXPECT_EQ(ended, 2) << "no duration: at once";
  Tween::Move(object, {10, 20}, 0.3f).Then([&] { ++ended; });
  object->Destroy();
  Pass(1);
  EXPECT_EQ(ended, 2);
  EXPECT_EQ(Tween::Count(), 0);
}

TEST_F(SceneTest, ACallbackMayStartDestroyAndReplaceTweens) {
  Object* other = World::Scene()->AddChild();
  int ended = 0;
  Tween::Scale(other, 3, 0.3f).Then([&] { ++ended; });
  Tween::Scale(object, 2, 0.2f).Then([&] {
    other->Destroy();
    for (int i = 0; i < 50; ++i) {
      Tween::Value(object, i % 2 ? "odd" : "even", 0, 1, 0.1f, [](float) {}).Then([&] { ++ended; });
    }
  });
  Pass(1);
  EXPECT_EQ(ended, 2);
}

TEST_F(SceneTest, DelayedCallsRunOnRealTimeAndDieWithTheirOwner) {
  std::string calls;
  World::SetTimeScale(0);
  After(object, 0.3f, [&] { calls += 'a'; });
  After(object, 0.5f, [&] { calls += 'b'; });
  object->SetActive(false);
  Pass(0.3);
  EXPECT_EQ(calls, "a");
  object->Destroy();
  Pass(1);
  EXPECT_EQ(calls, "a");
}

TEST_F(SceneTest, AnObjectStaysWhereItIsUnderANewParent) {
  Object* table = World::Scene()->AddChild();
  table->SetPosition({100, 50});
  table->SetScale(2);
  table->SetRotation({0, 0, 90});
  object->SetPosition({30, 40});
  object->SetParent(table);
  EXPECT_NEAR(object->WorldPosition().x, 30, 1e-3);
  EXPECT_NEAR(object->WorldPosition().y, 40, 1e-3);
  EXPECT_NEAR(object->Scale().x, 0.5f, 1e-5);
  EXPECT_TRUE(object->Contains({30 + 49, 40 + 49}));
  EXPECT_FALSE(object->Contains({30 + 51, 40}));
}
