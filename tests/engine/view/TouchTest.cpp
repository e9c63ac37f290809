// Who gets a touch, and what becomes of it.
#include <gtest/gtest.h>

#include "engine/view/Button.h"
#include "engine/view/Draggable.h"
#include "engine/view/ScrollView.h"
#include "engine/view/Slider.h"
#include "engine/view/Touch.h"

namespace {

// Touch and World are static, so each test begins with a reset world and ends by cancelling its
// press before the objects go. Buttons write their names to the log, and a test reads it after
// each gesture.
class TouchTest : public testing::Test {
 protected:
  TouchTest() {
    World::Reset();
    scene = World::Scene();
  }
  ~TouchTest() override {
    Touch::Cancel();
    World::Reset();
  }
  Object* Area(Object* parent, const std::string& name, Vec2 place = {}, Vec2 size = {200, 200}) {
    Object* object = parent->AddChild(name);
    object->SetPosition(place);
    object->SetSize(size);
    // The TouchArea is what makes an object catch touches; a child without one, such as "picture"
    // or "content", lets them through to what lies below.
    object->Add<TouchArea>();
    return object;
  }
  Button* MakeButton(Object* parent, const std::string& name, Vec2 place = {}, Vec2 size = {200, 200}) {
    auto* button = Area(parent, name, place, size)->Add<Button>();
    button->OnClick([this, name] { log += name + ' '; });
    return button;
  }
  void Tap(Vec2 point) {
    Touch::Down(point);
    Touch::Up(point);
  }
  // Reading also empties the log, so each expectation covers only what happened since the last
  // reading.
  std::string Log() { return std::exchange(log, ""); }
  std::string At(Vec2 point) {
    const Object* object = Touch::At(point);
    return object ? object->name : "";
  }
  Object* scene;
  std::string log;
};

}  // namespace

// Siblings of the same layer and order are tried from the last to the first. The steps build up
// which rule beats which: order beats the place among siblings, and layer beats order.
TEST_F(TouchTest, TheTopmostOneGetsIt) {
  Object* first = Area(scene, "first");
  Object* second = Area(scene, "second");
  scene->AddChild("picture")->SetSize({500, 500});  // catches nothing
  EXPECT_EQ(At({}), "second");
  // Alpha only hides the picture; the object still catches touches.
  second->SetAlpha(0);
  EXPECT_EQ(At({}), "second");
  first->SetOrder(1);
  EXPECT_EQ(At({}), "first");
  // The first one still has order 1 here, yet it loses to the higher layer.
  second->SetLayer(Layer::InGameUI);
  EXPECT_EQ(At({}), "second");
  first->SetLayer(Layer::TopUI);
  EXPECT_EQ(At({}), "first");
  first->SetTouchable(false);  // a fading panel swallows the touch
  EXPECT_EQ(At({}), "");
  // Unlike an untouchable object, an inactive one is skipped, so the touch falls through to the
  // second.
  first->SetActive(false);
  EXPECT_EQ(At({}), "second");
  // Untouchable is inherited: the second one itself is still touchable, but its scene is not.
  scene->SetTouchable(false);
  EXPECT_EQ(At({}), "");
}

TEST_F(TouchTest, AWindowCutsTouchesToo) {
  Object* window = scene->AddChild("window");
  window->SetSize({100, 100});
  window->SetClips(true);
  // The row covers y from 0 to 200 and the window only -50 to 50, so 40 lies in both and 120 just
  // in the row. The unnamed object between them shows that clipping reaches through more than one
  // level.
  Object* row = Area(window->AddChild(), "row", {0, 100});
  EXPECT_EQ(At({0, 40}), "row");
  EXPECT_EQ(At({0, 120}), "");
  // With a layer of its own the row no longer obeys the window's edges.
  row->SetLayer(Layer::TopUI);  // lifted out
  EXPECT_EQ(At({0, 120}), "row");
}

// The buttons are 50 wide and high, with centres at x = -30 and 30. A touch 45 units from a centre
// still counts, though the edge is at 25; one at 49 or 50 goes to the plate. A real hit beats a
// neighbour's margin: -10 lies inside the left one and only 15 units beside the right one.
TEST_F(TouchTest, SmallThingsCatchFingersBesideThemButNotTheirNeighboursTouches) {
  Object* plate = Area(scene, "plate", {}, {800, 800});
  // The plate is a button too, so the margin of a small button must win even over a larger button
  // that is really hit.
  Button* mask = plate->Add<Button>();
  mask->OnClick([this] { log += "mask "; });
  MakeButton(plate, "left", {-30, 0}, {50, 50});
  MakeButton(plate, "right", {30, 0}, {50, 50});
  for (const auto& [x, y, expected] : {std::tuple{-10, 0, "left"},
                                       {10, 0, "right"},
                                       {-30, 45, "left"},
                                       {75, 0, "right"},
                                       {80, 0, "plate"},
                                       {30, -49, "plate"}}) {
    EXPECT_EQ(At({static_cast<float>(x), static_cast<float>(y)}), expected) << x << ' ' << y;
  }
  plate->SetScale(0.5f);  // a finger doesn't shrink
  // At half size the right button is centred at x = 15 and ends at y = 12.5, yet 45 units still
  // reach it. The left one, 30 units aside, would reach there as well, but the nearer one gets the
  // touch.
  EXPECT_EQ(At({15, 45}), "right");
}

TEST_F(TouchTest, ATapIsDownAndUpOnTheSameThing) {
  MakeButton(scene, "a", {-200, 0});
  Button* b = MakeButton(scene, "b", {200, 0});
  Tap({-200, 0});
  EXPECT_EQ(Log(), "a ");
  // The press began on "a" and ended on "b", so neither of them clicks.
  Touch::Down({-200, 0});
  Touch::Move({200, 0});
  Touch::Up({200, 0});
  EXPECT_EQ(Log(), "");
  Touch::Down({200, 0});
  // While one press lasts, another Down is ignored: the press stays with "b" and isn't moved to
  // "a".
  Touch::Down({-200, 0});  // a second finger
  Touch::Up({200, 0});
  EXPECT_EQ(Log(), "b ");
  Touch::Down({200, 0});
  b->Owner()->SetTouchable(false);  // began to fade away under the finger
  Touch::Up({200, 0});
  // A click from code obeys the same rule as a finger, so an untouchable button stays silent here
  // too.
  b->Click();
  EXPECT_EQ(Log(), "");
  b->Owner()->SetTouchable(true);
  b->SetInteractable(false);
  Tap({200, 0});
  EXPECT_EQ(Log(), "");
}

// The content is 1000 units longer than its window, so one unit is 0.001 of Place, which is 1 at
// the top and 0 at the bottom. The pivot is at the content's upper edge, so that edge stands at y
// = 200 when Place is 1.
TEST_F(TouchTest, AListThatMovesEndsThePress) {
  Object* window = Area(scene, "list", {}, {400, 400});
  window->SetClips(true);
  auto* list = window->Add<ScrollView>();
  list->content = window->AddChild("content");
  list->content->SetPivot({0.5f, 1});
  list->content->SetSize({400, 1400});
  list->SetPlace(1);
  MakeButton(list->content, "row", {0, -100}, {400, 180});

  // The finger rises 80 units in steps of 10. The row moves along with it, so it is still under
  // the finger at the end; only the scrolling keeps it from clicking.
  const auto drag = [] {
    Touch::Down({0, 100});
    for (float y = 110; y <= 180; y += 10) Touch::Move({0, y});
    Touch::Up({0, 180});
  };
  drag();
  EXPECT_EQ(Log(), "");
  // All 80 units count, including the first ones, before it was clear that this was a drag: 1 - 80
  // / 1000 = 0.92, and the upper edge goes from 200 to 280.
  EXPECT_FLOAT_EQ(list->Place(), 0.92f);
  EXPECT_FLOAT_EQ(list->content->Position().y, 280);
  Tap({0, 190});
  EXPECT_EQ(Log(), "row ");

  list->SetPlace(0);
  EXPECT_FLOAT_EQ(list->content->Position().y, 1200);
  list->content->SetSize({400, 300});  // now it fits, and a shaky finger still taps
  World::Step(0.02f);
  World::Step(0.02f);
  // Content that is shorter than its window goes back to the top, whatever Place was before.
  EXPECT_FLOAT_EQ(list->Place(), 1);
  drag();
  EXPECT_EQ(Log(), "row ");
}

// The finger moves 20 units in each frame of 0.02 seconds, so the list has a speed when it is let
// go. It must go on by more than 0.01 of its 8600 units, that is 86, and then come to a full stop.
TEST_F(TouchTest, AListSwingsOnAndStops) {
  Object* window = Area(scene, "list", {}, {400, 400});
  auto* list = window->Add<ScrollView>();
  list->content = window->AddChild("content");
  list->content->SetSize({400, 9000});
  World::Step(0.02f);
  World::Step(0.02f);
  Touch::Down({0, 0});
  for (int i = 1; i <= 5; ++i) {
    Touch::Move({0, i * 20.0f});
    World::Step(0.02f);
  }
  Touch::Up({0, 100});
  const float released = list->Place();
  for (int i = 0; i < 200; ++i) World::Step(0.02f);
  const float rest = list->Place();
  EXPECT_LT(rest, released - 0.01f);
  World::Step(0.02f);
  // Compared exactly, since a list that creeps on by tiny steps would never be at rest.
  EXPECT_EQ(list->Place(), rest);
}

TEST_F(TouchTest, TheWheelMovesTheListUnderIt) {
  Object* window = Area(scene, "list", {}, {400, 400});
  auto* list = window->Add<ScrollView>();
  list->content = window->AddChild("content");
  list->content->SetSize({400, 1400});
  MakeButton(list->content, "row");
  const auto turn = [&](float notches) {
    Touch::Wheel({}, notches);
    for (int i = 0; i < 200; ++i) World::Step(0.02f);
    // The distance from the top in units, as 1400 - 400 = 1000 units can be scrolled.
    return (1 - list->Place()) * 1000;
  };
  // A notch is worth about 120 units, and a negative one goes down. Two down give 240, and one
  // back up leaves 120.
  EXPECT_NEAR(turn(-2), 240, 20);
  EXPECT_NEAR(turn(1), 120, 20);
  list->content->SetSize({400, 300});
  World::Step(0.02f);
  // When everything fits there's no way to go, so the wheel leaves Place at exactly 1.
  EXPECT_EQ(turn(-1), 0);
}

// One click runs through handlers that change the button while it is calling them. The handler
// added on the way isn't called in that click, and those behind the one that destroys the button
// aren't called either.
TEST_F(TouchTest, HandlersMayDoAnything) {
  Button* button = MakeButton(scene, "a");
  button->OnClick([&] { button->OnClick([this] { log += "added "; }); });
  button->OnClick([&] { button->Owner()->Destroy(); });
  button->OnClick([this] { log += "never "; });
  Tap({});
  World::Step(0.02f);
  EXPECT_EQ(Log(), "a ");
  Tap({});
  EXPECT_EQ(Log(), "");

  World::AddScene("next", [this](Object* root) { MakeButton(root, "next"); });
  MakeButton(scene, "load")->OnClick([] { World::LoadScene("next"); });
  Tap({});
  // This press begins in the old scene. It must not turn into a click on "next", which stands at
  // the same place once the step has changed the scene.
  Touch::Down({});
  World::Step(0.02f);  // the scene changes under the finger
  Touch::Move({5, 5});
  Touch::Up({5, 5});
  EXPECT_EQ(Log(), "load ");
  Tap({});
  EXPECT_EQ(Log(), "next ");
}

// The card reports targets that it overlaps, by entered and left, and Nearest chooses among them
// by distance. Cards are 100 wide and 140 high, so two of them touch while their centres are less
// than 100 apart in x and 140 in y.
TEST_F(TouchTest, ADraggedCardKnowsWhatItTouches) {
  auto* card = Area(scene, "card", {0, -300}, {100, 140})->Add<Draggable>();
  Object* one = Area(scene, "one", {0, 0}, {100, 140});
  Object* two = Area(scene, "two", {110, 0}, {100, 140});
  Object* hidden = Area(scene, "hidden", {0, 0}, {100, 140});
  hidden->SetActive(false);
  // The card itself and the hidden one are in the list on purpose: neither may ever be reported,
  // though the hidden one stands exactly where "one" does.
  card->targets = {card->Owner(), two, one, hidden};
  card->entered = [this](Object* object) { log += '+' + object->name + ' '; };
  card->left = [this](Object* object) { log += '-' + object->name + ' '; };
  card->dropped = [&](Vec2) { log += "drop:" + (card->Nearest() ? card->Nearest()->name : "none") + ' '; };

  Touch::Down({20, -300});
  Touch::Move({20, -100});
  // The card was taken 20 units right of its centre and keeps that distance, so it doesn't jump to
  // the finger.
  EXPECT_EQ(card->Owner()->Position(), Vec3(0, -100));
  EXPECT_EQ(Log(), "+one ");
  Touch::Move({80, -100});
  EXPECT_EQ(Log(), "+two ");
  Touch::Move({81, 0});
  // The card's centre is at x = 61 now, 61 from "one" and 49 from "two".
  EXPECT_EQ(card->Nearest(), two);
  Touch::Move({180, 0});
  EXPECT_EQ(Log(), "-one ");
  Touch::Up({180, 0});
  EXPECT_EQ(Log(), "drop:two ");

  // The card stayed at x = 160 and covers 110 to 210, while "two" ends at 160. At 150 they
  // overlap, and the later sibling gets the touch.
  Touch::Down({150, 0});
  EXPECT_EQ(Log(), "");  // another card lies on top there
  Touch::Up({150, 0});
  card->Owner()->SetAsLastSibling();
  Touch::Down({180, 0});
  Touch::Move({100, 0});
  Log();
  card->SetInteractable(false);  // the time is up
  // Losing the right to be dragged ends the drag at once: the targets are left first, so the drop
  // finds none. The moves after that belong to no drag.
  EXPECT_EQ(Log(), "-two -one drop:none ");
  Touch::Move({0, 0});
  Touch::Up({0, 0});
  EXPECT_EQ(Log(), "");
}
