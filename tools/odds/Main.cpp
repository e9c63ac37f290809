/*
 * Runs the registered game that is named first; exits with 0 if its answer is true, 1 if false, 2
 * if unknown.
 */
#include <cstdlib>

#include "odds/Odds.h"

int main(int argc, char** argv) {
  const auto game = Odds::All().find(argc > 1 ? argv[1] : "");
  if (game == Odds::All().end()) {
    std::printf("odds GAME [ROUNDS], for\n");
    for (const auto& [name, run] : Odds::All()) std::printf("  %s\n", name.c_str());
    return 2;
  }
  return game->second(argc > 2 ? std::atol(argv[2]) : 10'000'000) ? 0 : 1;
}
