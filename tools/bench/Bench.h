// Measurements with a limit each: tools/bench/run prints them and fails when one is over.
#pragma once

#include <functional>

// Prints one line; `figure` is to stay within `limit`.
void Report(const char* what, double figure, double limit, const char* unit);
// Seconds that a call takes: the best of some runs, so that other work on the machine doesn't count.
double Best(int runs, const std::function<void()>& call);
// Memory requests of the whole program so far.
long Allocations();

// ---- the measurements, one function for each part of the game
void BenchEngine();
void BenchCards();
void BenchTable();
void BenchSeats();
