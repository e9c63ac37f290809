// Measurements with a limit each: tools/bench/run prints them and fails when one is over.
#pragma once

#include <unistd.h>

#include <filesystem>
#include <functional>
#include <string>

#include "engine/view/Application.h"

// Prints one line; `figure` is to stay within `limit`.
void Report(const char* what, double figure, double limit, const char* unit);
// Seconds that a call takes: the best of some runs, so that other work on the machine doesn't count.
double Best(int runs, const std::function<void()>& call);
// Milliseconds for a frame in the next half second, in which something should move: the rest isn't drawn anew.
double DrawingTime(Application& application);
// Memory requests of the whole program so far.
long Allocations();

// A place for what one run of the game keeps. It's gone with it.
struct Device {
  const std::filesystem::path folder = std::filesystem::temp_directory_path() / ("bench" + std::to_string(getpid()));
  ~Device() { std::filesystem::remove_all(folder); }
};

// ---- the measurements, one function for each part of the game
void BenchEngine();
void BenchCards();
void BenchTable();
void BenchSeats();
