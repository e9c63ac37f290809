// The game as a program: a window or none, a real or a virtual clock, its data folder and its random seed.
//
//   Application application({.headless = true, .seed = 7});   // in tests: no window, no waiting
//   World::LoadScene("Kavari");
//   application.Step(2);                                      // two seconds later
//   application.Photograph("table.png");
#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <string>

#include "engine/scene/Events.h"

class Application {
 public:
  struct Options {
    bool headless = false;           // no window, no sound, and a virtual clock that Step moves on
    std::optional<uint64_t> seed{};  // of everything random; the system's choice without one
    std::string data{};              // the player's folder; empty: the system's place for it, or memory when headless
    std::string assets{};            // the built pictures and sounds; empty: found beside the program
    int width = 1280, height = 720;
  };
  // Throws a std::runtime_error when there is nothing to draw on, or another game is open on the same data folder.
  explicit Application(Options options);
  ~Application();

  // Runs in its window until it is closed. A frame in which nothing changed isn't drawn.
  void RunUntilClosed();
  // Lets `seconds` pass in frames of `frame` seconds.
  void Step(double seconds, float frame = 1 / 60.0f);
  void Quit();

  // Draws the scene as it is now and writes it as a PNG, or as a JPEG where the name says so.
  bool Photograph(const std::string& file);
  // Draws it without keeping the picture: for measurements.
  void Draw();

  // The part of the canvas that no notch or rounded corner covers, and the whole of it, in canvas units.
  struct Area {
    float left, right, bottom, top;
  };
  static Area SafeArea();
  static Area WholeArea();

  // An event with the code of a key, which for letters and signs is the character itself.
  static constexpr Event<int> kKeyDown{};

 private:
  struct Parts;
  std::unique_ptr<Parts> _parts;
};
