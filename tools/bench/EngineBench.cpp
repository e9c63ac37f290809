// The engine under a busy table: drawn, moved, and at rest.
#include <SDL.h>
#include <unistd.h>

#include <ctime>
#include <filesystem>
#include <fstream>
#include <string>

#include "bench/Bench.h"
#include "engine/device/FileStore.h"
#include "engine/scene/Tween.h"
#include "engine/scene/World.h"
#include "engine/view/Application.h"
#include "engine/view/Build.h"

static long drawn = 0;

namespace {
class CountsFrames : public Graphic {
  void Draw(Painter&) const override { ++drawn; }
};
}  // namespace

namespace {
// Watches some seconds, once everything has come to rest, and then ends the game.
class RestWatch : public Component {
 public:
  static constexpr double kStart = 2, kLength = 3;
  std::function<void()> end;
  long frames = 0, requests = 0;
  double work = 0;

  void Update() override {
    const double now = World::RealTime();
    if (!_watching && now >= kStart) {
      _watching = true;
      Count(-1);
    } else if (_watching && now >= kStart + kLength) {
      Count(1);
      end();
    }
  }

 private:
  void Count(int sign) {
    frames += sign * drawn;
    requests += sign * Allocations();
    work += sign * static_cast<double>(std::clock()) / CLOCKS_PER_SEC;
  }
  bool _watching = false;
};
}  // namespace

// 80 pictures and 60 texts, as much as the fullest table shows.
static void Busy(Object* scene, int tweens) {
  scene->Add<CountsFrames>();
  Build::Picture(scene, "table/felt-green", {});
  constexpr const char* kCards[] = {"cards/as", "cards/kh", "cards/7d", "cards/2c", "cards/back"};
  constexpr const char* kChips[] = {"chips/s1", "chips/s5", "chips/s25", "chips/s100"};
  std::vector<Object*> moving;
  for (int i = 0; i < 79; ++i) {
    const Vec2 place{static_cast<float>(i % 16) * 112 - 840, static_cast<float>(i / 16) * 190 - 380};
    const char* picture = i % 2 ? kCards[i / 2 % 5] : kChips[i / 2 % 4];
    moving.push_back(Build::Picture(scene, picture, place)->Owner());
  }
  for (int i = 0; i < 60; ++i) {
    const Vec2 place{static_cast<float>(i % 10) * 180 - 810, static_cast<float>(i / 10) * 160 - 400};
    Build::Text(scene, "Text " + std::to_string(i * 37), place, 30 + static_cast<float>(i % 3) * 4);
  }
  for (int i = 0; i < tweens; ++i) {
    Object* object = moving[static_cast<size_t>(i) * 3];
    const Vec3 place = object->Position() + Vec3(90, 60);
    if (i % 5 == 3) {
      Tween::Scale(object, 1.2f, 0.8f).PingPong(1000);
    } else if (i % 5 == 4) {
      Tween::Fade(object, 0.3f, 0.7f).PingPong(1000);
    } else {
      Tween::Move(object, place, 0.9f).PingPong(1000);
    }
  }
}

static void Load(Application& application, int tweens) {
  World::AddScene("busy", [tweens](Object* scene) { Busy(scene, tweens); });
  World::LoadScene("busy");
  application.Step(1 / 30.0);
}

void FirstFrame() {
  Application application({.headless = true, .seed = 1});
  Load(application, 20);
  application.Draw();
}

static double ResidentMegabytes() {
  std::ifstream statistics("/proc/self/statm");
  long whole = 0, resident = 0;
  statistics >> whole >> resident;
  return static_cast<double>(resident * sysconf(_SC_PAGESIZE)) / (1 << 20);
}

static void BenchMoving() {
  Application application({.headless = true, .seed = 1});
  Load(application, 20);
  constexpr int kFrames = 60;
  double drawing = 0, moving = 0;
  for (int round = 0; round < 5; ++round) {
    double draw = 0, move = 0;
    for (int i = 0; i < kFrames; ++i) {
      move += Best(1, [&] { application.Step(1 / 60.0); });
      draw += Best(1, [&] { application.Draw(); });
    }
    drawing = round ? std::min(drawing, draw) : draw;
    moving = round ? std::min(moving, move) : move;
  }
  Report("busy scene: drawing a frame, 1280 x 720, no GPU", drawing / kFrames * 1000, 10, "ms");
  Report("busy scene: updating a frame", moving / kFrames * 1000, 0.3, "ms");
  Report("busy scene: memory", ResidentMegabytes(), 150, "MB");
  Report("busy scene: a minute of play, not drawn", Best(3, [&] { application.Step(60); }), 0.2, "s");
}

static void BenchRest() {
  if (!SDL_getenv("DISPLAY") && !SDL_getenv("WAYLAND_DISPLAY")) {
    std::puts("at rest: not measured, for there is no display");
    return;
  }
  SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
  const Device device;
  Application application({.headless = false, .seed = 1, .data = device.folder.string()});
  Load(application, 0);
  auto* watch = World::Scene()->Add<RestWatch>();
  watch->end = [&] { application.Quit(); };
  application.RunUntilClosed();
  Report("at rest: frames drawn anew", static_cast<double>(watch->frames), 0, "");
  Report("at rest: memory requests", static_cast<double>(watch->requests), 0, "");
  Report("at rest: share of a core", 100 * watch->work / RestWatch::kLength, 2, "%");
}

// As often as a fast round does it, on the system's disk.
static void BenchSaving() {
  constexpr int kSaves = 50;
  const Device device;
  FileStore store(device.folder / "preferences");
  for (int i = 0; i < 500; ++i) store.SetString("An entry of usual length " + std::to_string(i), "1234567.50");
  double held = 0;
  for (int i = 0; i < kSaves; ++i) {
    store.SetInt("round", i);
    held += Best(1, [&] { store.Flush(); });
    usleep(20'000);
  }
  Report("saving: how long a frame is held up", held / kSaves * 1000, 1, "ms");
}

void BenchEngine() {
  const std::string self = std::filesystem::read_symlink("/proc/self/exe").string();
  const std::string start = "'" + self + "' first-frame";
  Report("start to first frame", Best(5, [&] { (void)!std::system(start.c_str()); }), 0.4, "s");
  BenchMoving();
  BenchRest();
  BenchSaving();
}
