#include <gtest/gtest.h>

#include "engine/device/Clients.h"
#include "engine/device/LocalDevice.h"
#include "engine/scene/World.h"
#include "engine/view/Application.h"
#include "engine/view/AtEdge.h"

static Application::Options Screen(int width, int height) {
  return {.headless = true, .seed = 1, .data = "", .assets = "", .width = width, .height = height};
}

static Object* Corner(Vec2 place, Vec2 side) {
  Object* object = World::Scene()->AddChild("corner");
  object->SetPosition(place);
  object->Add<AtEdge>(side);
  return object;
}

TEST(AtEdgeTest, CornersFollowTheScreen) {
  struct Case {
    int width, height;
    Vec2 topLeft, bottomRight;
  };
  const Case cases[] = {
      {1280, 720, {-900, 480}, {900, -480}},     // the canvas itself
      {2400, 1080, {-1140, 480}, {1140, -480}},  // a wide phone
      {1440, 1080, {-900, 660}, {900, -660}},    // a tablet
      {5000, 1080, {-1140, 480}, {1140, -480}},  // not out of sight
  };
  for (const Case& screen : cases) {
    Application application(Screen(screen.width, screen.height));
    EXPECT_LT((Corner({-900, 480}, {-1, 1})->WorldPosition() - screen.topLeft).Length(), 0.1f) << screen.width;
    EXPECT_LT((Corner({900, -480}, {1, -1})->WorldPosition() - screen.bottomRight).Length(), 0.1f) << screen.width;
  }
}

TEST(AtEdgeTest, TheNotchStaysFree) {
  Application application(Screen(2400, 1080));
  Object* left = Corner({-900, 0}, {-1, 0});
  Object* right = Corner({900, 0}, {1, 0});
  static_cast<LocalDevice*>(Clients::Current().device.get())->hiddenEdges.left = 0.05f;
  application.Step(0.1);
  EXPECT_NEAR(left->WorldPosition().x, -1020, 0.1f);
  EXPECT_NEAR(right->WorldPosition().x, 1140, 0.1f);
}
