#include <SDL.h>

#include <algorithm>
#include <array>
#include <atomic>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <new>

#include "bench/Bench.h"

static int failures = 0;
static std::atomic<long> allocations = 0;

void* operator new(size_t size) {
  ++allocations;
  if (void* memory = std::malloc(size)) return memory;
  throw std::bad_alloc();
}
void operator delete(void* memory) noexcept {
  std::free(memory);
}
void operator delete(void* memory, size_t) noexcept {
  std::free(memory);
}

long Allocations() {
  return allocations;
}

void Report(const char* what, double figure, double limit, const char* unit) {
  const bool good = figure <= limit;
  failures += !good;
  std::printf("%-52s %9.3f %-4s limit %7.3f  %s\n", what, figure, unit, limit, good ? "pass" : "FAIL");
  std::fflush(stdout);
}

double Best(int runs, const std::function<void()>& call) {
  using Clock = std::chrono::steady_clock;
  double best = 1e9;
  for (int i = 0; i < runs; ++i) {
    const auto start = Clock::now();
    call();
    best = std::min(best, std::chrono::duration<double>(Clock::now() - start).count());
  }
  return best;
}

double DrawingTime(Application& application) {
  for (int i = 0; i < 3; ++i) application.Draw();  // pictures are made when they are first seen
  std::array<double, 31> frames;
  for (double& frame : frames) {
    application.Step(1 / 60.0);
    frame = Best(1, [&] { application.Draw(); });
  }
  std::ranges::nth_element(frames, frames.begin() + frames.size() / 2);
  return frames[frames.size() / 2] * 1000;
}

void FirstFrame();
void FirstChip();

int main(int count, char** arguments) {
  // The measurements of the start run this program anew.
  if (count > 1 && std::strcmp(arguments[1], "first-frame") == 0) return FirstFrame(), 0;
  if (count > 1 && std::strcmp(arguments[1], "first-chip") == 0) return FirstChip(), 0;
  // SDL's requests count, too.
  SDL_SetMemoryFunctions([](size_t size) { return ++allocations, std::malloc(size); },
                         [](size_t number, size_t size) { return ++allocations, std::calloc(number, size); },
                         [](void* old, size_t size) { return ++allocations, std::realloc(old, size); }, std::free);
  BenchEngine();
  BenchCards();
  BenchTable();
  BenchSeats();
  return failures > 0;
}
