// What only an application with a window does.
#include <SDL.h>
#include <gtest/gtest.h>

#include "engine/device/Surroundings.h"
#include "engine/view/Application.h"

static void Tell(uint32_t type, SDL_WindowEventID what = SDL_WINDOWEVENT_NONE) {
  SDL_Event event{};
  event.type = type;
  if (type == SDL_WINDOWEVENT) event.window.event = what;
  SDL_PushEvent(&event);
}

TEST(Application, StartsWithAFolderThatCantBeEntered) {
  const TemporaryFolder folder;
  std::filesystem::create_symlink("itself", folder.File("itself"));
  Application({.headless = true, .data = folder.File("itself")}).Step(1);
}

TEST(Application, HasItsDataFolderForItself) {
  const TemporaryFolder folder;
  const Application::Options options{.headless = true, .data = folder.path};
  {
    const Application application(options);
    EXPECT_THROW(Application{options}, std::runtime_error);
  }
  Application{options};  // what the first one has left there doesn't hold
}

TEST(Application, CanBeClosedWhileItsWindowIsMinimised) {
  constexpr uint32_t kPatience = 3000;  // milliseconds
  setenv("SDL_VIDEODRIVER", "dummy", 1);
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  const TemporaryFolder folder;
  Application application({.data = folder.path});
  Tell(SDL_WINDOWEVENT, SDL_WINDOWEVENT_MINIMIZED);
  Tell(SDL_QUIT);
  SDL_InitSubSystem(SDL_INIT_TIMER);
  const auto wake = [](uint32_t, void*) -> uint32_t {
    Tell(SDL_USEREVENT);  // otherwise a game that waits for ever would hold up the tests
    return 0;
  };
  SDL_AddTimer(kPatience, wake, nullptr);
  const uint64_t start = SDL_GetTicks64();
  application.RunUntilClosed();
  EXPECT_LT(SDL_GetTicks64() - start, kPatience);
  SDL_QuitSubSystem(SDL_INIT_TIMER);
}
