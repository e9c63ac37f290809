#include "engine/view/Application.h"

#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>
#include <filesystem>

#include "engine/base/Log.h"
#include "engine/base/Random.h"
#include "engine/device/Clients.h"
#include "engine/device/FileStore.h"
#include "engine/device/FolderLock.h"
#include "engine/scene/Tween.h"
#include "engine/scene/World.h"
#include "engine/view/Painter.h"
#include "engine/view/Picture.h"
#include "engine/view/PlaceholderPanel.h"
#include "engine/view/Touch.h"
#include "engine/view/Widgets.h"

constexpr double kLongestFrame = 0.1;  // a hitch doesn't make things jump
constexpr double kQuiet = 1;           // seconds without a change until the game ticks slowly
constexpr int kSlowTick = 50;          // milliseconds; a touch ends the wait at once
constexpr int kTick = 16;

// Where the system has no folder for the game: it can be played, but nothing lasts, and that's told.
struct NoStore : MemoryStore {
  bool Flush() override { return false; }
};

static Vec2 screen{1280, 720};  // in pixels

struct Application::Parts {
  Options options;
  FolderLock lock;  // lets go last
  double time = 0;  // of the virtual clock
  std::unique_ptr<PreferenceStore> store;
  SDL_Window* window = nullptr;
  SDL_Surface* canvas = nullptr;  // without a window
  SDL_Renderer* renderer = nullptr;
  std::unique_ptr<Painter> painter;
  bool open = true, held = false;
  bool waitsForScreen = false;  // presenting a frame takes until the screen shows it

  void OpenWindow();
  void OpenCanvas();
  void Handle(const SDL_Event& event);
  void HandleWindow(const SDL_WindowEvent& event);
  Vec2 ToCanvas(int x, int y) const;
  Vec2 Mouse() const;
  void Frame(double seconds);
  bool Paint();
};

// ---- from start to end

static std::string FindAssets(const std::string& wanted) {
  if (!wanted.empty()) return wanted;
  char* base = SDL_GetBasePath();
  const std::string folder = base ? base : "./";
  SDL_free(base);
  return folder + "assets";
}

Application::Application(Options options) : _parts(std::make_unique<Parts>()) {
  Parts& parts = *_parts;
  options.assets = FindAssets(options.assets);
  if (options.data.empty() && !options.headless) options.data = Files::DefaultFolder("casino");
  parts.options = options;
  if (!options.data.empty() && !parts.lock.Take(options.data)) throw std::runtime_error("The game is open already");

  World::Reset();
  if (options.seed) {
    Random::Game().Seed(*options.seed);
    Random::Aside().Seed(*options.seed);
  }
  if (!options.data.empty()) {
    parts.store = std::make_unique<FileStore>(std::filesystem::path(options.data) / "preferences");
  } else if (!options.headless) {
    parts.store = std::make_unique<NoStore>();
  }
  PreferenceStore::Use(parts.store.get());
  Clients::Options services;
  if (options.headless) services.clock = [&parts] { return parts.time; };
  services.dataFolder = options.data;
  services.assetsFolder = options.assets;
  services.useSound = services.useNetwork = !options.headless;
  services.isStepped = options.headless;
  Clients::Current() = Clients::Local(services);
  if (!options.headless) Clients::Current().placeholder->view = ShowPlaceholder;
  Picture::UseFolder(options.assets + "/art");

  screen = {static_cast<float>(options.width), static_cast<float>(options.height)};
  if (options.headless) {
    parts.OpenCanvas();
  } else {
    parts.OpenWindow();
  }
  parts.painter = std::make_unique<Painter>(parts.renderer);
}

Application::~Application() {
  Touch::Cancel();
  World::Reset();
  Clients::Current() = Clients::Local({});
  if (_parts->store) _parts->store->Flush();
  PreferenceStore::Use(nullptr);
  _parts->painter.reset();
  if (_parts->renderer) SDL_DestroyRenderer(_parts->renderer);
  if (_parts->canvas) SDL_FreeSurface(_parts->canvas);
  if (_parts->window) {
    SDL_DestroyWindow(_parts->window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
  }
}

void Application::Parts::OpenCanvas() {
  canvas = SDL_CreateRGBSurfaceWithFormat(0, options.width, options.height, 32, SDL_PIXELFORMAT_RGB888);
  renderer = canvas ? SDL_CreateSoftwareRenderer(canvas) : nullptr;
  if (!renderer) throw std::runtime_error(std::string("There is nothing to draw on: ") + SDL_GetError());
}

// Whether the processor only imitates a graphics chip, which takes it far longer than drawing by itself.
static bool IsImitated() {
  if (std::string_view(SDL_GetCurrentVideoDriver()) != "x11") return false;  // others can't show what it draws itself
  const auto tell = reinterpret_cast<const char* (*)(unsigned)>(SDL_GL_GetProcAddress("glGetString"));
  constexpr unsigned kRenderer = 0x1f01;
  const char* name = tell ? tell(kRenderer) : nullptr;
  return name && std::string_view(name).starts_with("llvmpipe");
}

void Application::Parts::OpenWindow() {
  SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
  const bool hasVideo = SDL_InitSubSystem(SDL_INIT_VIDEO) == 0;
  // Without a screen the library would open a window that nobody sees.
  if (hasVideo && std::string_view(SDL_GetCurrentVideoDriver()) == "offscreen") {
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
    throw std::runtime_error("No window can be opened: there is no display");
  }
  if (hasVideo) {
    window = SDL_CreateWindow("Casino", SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, options.width, options.height,
                              SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  }
  if (window) {
    constexpr unsigned kChip = SDL_RENDERER_ACCELERATED | SDL_RENDERER_PRESENTVSYNC;
    renderer = SDL_CreateRenderer(window, -1, kChip);
    if (renderer && IsImitated()) {
      SDL_DestroyRenderer(std::exchange(renderer, nullptr));
      SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }
    if (!renderer) renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_SOFTWARE);
    if (!renderer) renderer = SDL_CreateRenderer(window, -1, kChip);  // a screen of 30 bits a pixel takes nothing else
  }
  if (!renderer) throw std::runtime_error(std::string("No window can be opened: ") + SDL_GetError());
  SDL_RendererInfo info;
  // Without a graphics chip the library only says that it waits.
  waitsForScreen = SDL_GetRendererInfo(renderer, &info) == 0 && (info.flags & SDL_RENDERER_PRESENTVSYNC) &&
                   !(info.flags & SDL_RENDERER_SOFTWARE);
  SDL_SetWindowMinimumSize(window, 640, 360);
  SDL_StartTextInput();
}

// ---- frames

void Application::Parts::Frame(double seconds) {
  time += seconds;
  const Clients& clients = Clients::Current();
  clients.mainThread->Run();
  World::Step(static_cast<float>(seconds));
  clients.audio->Update();
}

void Application::Step(double seconds, float frame) {
  for (double left = seconds; left > 1e-6; left -= static_cast<double>(frame)) {
    _parts->Frame(std::min(left, static_cast<double>(frame)));
  }
}

bool Application::Parts::Paint() {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(renderer, &width, &height);
  screen = {static_cast<float>(width), static_cast<float>(height)};
  const bool sharp = painter->Draw(World::Scene()->Parent(), width, height);
  SDL_RenderFlush(renderer);
  return sharp;
}

void Application::Draw() {
  if (!_parts->Paint()) World::Redraw();
}

bool Application::Photograph(const std::string& file) {
  for (int i = 0; i < 3 && !_parts->Paint(); ++i) {
  }
  SDL_Surface* picture = _parts->canvas;
  if (!picture) {
    picture = SDL_CreateRGBSurfaceWithFormat(0, static_cast<int>(screen.x), static_cast<int>(screen.y), 32,
                                             SDL_PIXELFORMAT_RGB888);
    if (picture) {
      SDL_RenderReadPixels(_parts->renderer, nullptr, SDL_PIXELFORMAT_RGB888, picture->pixels, picture->pitch);
    }
  }
  constexpr int kQuality = 85;
  const bool saved = picture && (file.ends_with(".jpg") ? IMG_SaveJPG(picture, file.c_str(), kQuality)
                                                        : IMG_SavePNG(picture, file.c_str())) == 0;
  if (!saved) Log::Error("The picture " + file + " can't be written: " + SDL_GetError());
  if (picture != _parts->canvas) SDL_FreeSurface(picture);
  return saved;
}

void Application::Quit() {
  _parts->open = false;
}

void Application::RunUntilClosed() {
  Parts& parts = *_parts;
  const auto now = [] {
    return static_cast<double>(SDL_GetPerformanceCounter()) / static_cast<double>(SDL_GetPerformanceFrequency());
  };
  double last = now(), changed = last;
  while (parts.open) {
    SDL_Event event;
    while (SDL_PollEvent(&event)) parts.Handle(event);
    if (!parts.open) break;  // a minimised game can be closed, too, and there no other event may come
    if (!Clients::Current().device->IsForeground()) {
      // In the background nothing goes on, as on a phone.
      SDL_WaitEvent(nullptr);
      last = now();
      continue;
    }
    const double time = now();
    parts.Frame(std::clamp(time - last, 0.0, kLongestFrame));
    last = time;
    if (World::TakeRedraw()) {
      if (!parts.Paint()) World::Redraw();
      SDL_RenderPresent(parts.renderer);
      if (!parts.waitsForScreen) SDL_Delay(static_cast<uint32_t>(std::clamp((time - now()) * 1000 + kTick, 0.0, 16.0)));
      changed = time;
    } else {
      SDL_WaitEventTimeout(nullptr, time - changed > kQuiet && !Tween::AnyShown() ? kSlowTick : kTick);
    }
  }
}

// ---- what the system tells

Vec2 Application::Parts::ToCanvas(int x, int y) const {
  int width = 1, height = 1;
  SDL_GetWindowSize(window, &width, &height);
  const float scale = Painter::Scale(width, height);
  return {(static_cast<float>(x) - static_cast<float>(width) / 2) / scale,
          (static_cast<float>(height) / 2 - static_cast<float>(y)) / scale};
}

Vec2 Application::Parts::Mouse() const {
  int x = 0, y = 0;
  SDL_GetMouseState(&x, &y);
  return ToCanvas(x, y);
}

void Application::Parts::HandleWindow(const SDL_WindowEvent& event) {
  switch (event.event) {
    case SDL_WINDOWEVENT_MINIMIZED:
    case SDL_WINDOWEVENT_HIDDEN:
      held = false;
      Touch::Cancel();
      return Clients::Current().device->SetForeground(false);
    case SDL_WINDOWEVENT_RESTORED:
    case SDL_WINDOWEVENT_SHOWN:
      Clients::Current().device->SetForeground(true);
      break;
    case SDL_WINDOWEVENT_EXPOSED:
    case SDL_WINDOWEVENT_SIZE_CHANGED:
      break;
    default:
      return;
  }
  World::Redraw();
}

void Application::Parts::Handle(const SDL_Event& event) {
  switch (event.type) {
    case SDL_QUIT:
      open = false;
      break;
    case SDL_WINDOWEVENT:
      HandleWindow(event.window);
      break;
    case SDL_RENDER_TARGETS_RESET:
    case SDL_RENDER_DEVICE_RESET:
      painter = std::make_unique<Painter>(renderer);
      World::Redraw();
      break;
    case SDL_MOUSEBUTTONDOWN:
      if (event.button.button != SDL_BUTTON_LEFT) break;
      held = true;
      Touch::Down(ToCanvas(event.button.x, event.button.y));
      break;
    case SDL_MOUSEMOTION:
      if (held) Touch::Move(ToCanvas(event.motion.x, event.motion.y));
      break;
    case SDL_MOUSEBUTTONUP:
      if (event.button.button != SDL_BUTTON_LEFT || !held) break;
      held = false;
      Touch::Up(ToCanvas(event.button.x, event.button.y));
      break;
    case SDL_MOUSEWHEEL:
      // Lists that go to the side answer to both ways.
      Touch::Wheel(Mouse(), event.wheel.preciseY != 0 ? event.wheel.preciseY : -event.wheel.preciseX);
      break;
    case SDL_TEXTINPUT:
      TextInput::Type(event.text.text);
      break;
    case SDL_KEYDOWN:
      if (event.key.keysym.sym == SDLK_BACKSPACE) TextInput::Erase();
      if (event.key.keysym.sym == SDLK_RETURN || event.key.keysym.sym == SDLK_KP_ENTER) TextInput::Enter();
      Events::Send(Application::kKeyDown, static_cast<int>(event.key.keysym.sym));
      break;
    default:
      break;
  }
}

// ---- areas

Application::Area Application::WholeArea() {
  const float scale = Painter::Scale(static_cast<int>(screen.x), static_cast<int>(screen.y));
  const float x = screen.x / scale / 2, y = screen.y / scale / 2;
  return {-x, x, -y, y};
}

Application::Area Application::SafeArea() {
  Area area = WholeArea();
  const ::SafeArea hidden = Clients::Current().device->HiddenEdges();
  const float width = area.right - area.left, height = area.top - area.bottom;
  area.left += hidden.left * width;
  area.right -= hidden.right * width;
  area.bottom += hidden.bottom * height;
  area.top -= hidden.top * height;
  return area;
}
