// What the player and the shared jackpot pool owe each other: stakes that haven't joined it yet, wins that haven't left
// it. It stands in the player's store, and is saved with the bankroll that was changed by them, until the pool has
// taken it: maybe days later, or in another run of the game.
#pragma once

#include <cstdint>
#include <map>
#include <optional>
#include <string>

class JackpotAccount {
 public:
  // By the games' keys in the cloud; below 0 for what leaves the pool.
  using Sums = std::map<std::string, int64_t>;
  struct Batch {
    std::string id;  // unlike any other's
    Sums sums;
  };

  static void Owe(const std::string& game, int64_t amount);
  // What leaves the pool if the running round ends now.
  static void KeepOnTable(const std::string& game, int64_t amount);
  // The last run ended in mid-round, and the player is credited: from now on that is owed.
  static void CloseTable();

  // What the pool is to be told: the same batch until it's taken, whatever is owed meanwhile. It comes once more,
  // without sums, for the pool to forget it. None when all is settled.
  static std::optional<Batch> Next();
  static void Taken();
  static bool IsSettled();
};
