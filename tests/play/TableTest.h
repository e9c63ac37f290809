// A test that plays a table of the real game, without a window: it taps what players see, and starts the game anew to
// find out what was kept.
//
//   Open("ThreeCardPoker", {.money = 500});
//   StackShoe("Kh 3d As 10c");   // the cards that the table will draw
//   player->Tap("chip 25");
//   player->Tap("DEAL");
//   EXPECT_EQ(user.BankRoll(), 475);
#pragma once

#include <gtest/gtest.h>

#include <filesystem>
#include <optional>
#include <set>

#include "Cards.h"
#include "app/RunningTable.h"
#include "app/player/UserController.h"
#include "engine/view/Player.h"

struct GameRun {
  int money = 0;      // of the player; 0: what the last run left, 2345 for a new player
  uint64_t seed = 1;  // of everything random
};

class TableTest : public testing::Test {
 protected:
  TableTest();
  ~TableTest() override;

  // A run of the game, until the table takes taps. The edition is the scene name of a game, or nothing for the whole
  // collection, which opens its flagship. No news and no question about the bankroll stand in the way.
  void Open(const std::string& edition, const GameRun& run = {});
  // Ends it as a player does who closes the game.
  void Close();

  // Ends it as a phone does that needs the memory: nothing more is saved.
  void Kill();

  // Lets time pass until that can be tapped, and looks on. Fails when it takes longer than any table needs.
  void WaitFor(const std::string& what);
  // Waits for each of these, and taps it.
  void Tap(const std::vector<std::string>& what);
  // What is written on the screen, from back to front: to see that nothing changed.
  std::string Screen() const;

  // Looks at the table as WaitFor does all the time: a win or a loss has to be told as the engine has paid it, and what
  // can be seen is remembered until the next round.
  void Look();
  // These were the first open cards from the player's side on. Darkened ones don't count.
  void ExpectSeen(const std::vector<int>& cards) const;
  // A text began so. A row that is marked in the pay table has a star before its name.
  void ExpectSeen(const std::string& text) const;

  std::optional<Application> application;
  std::optional<Player> player;
  UserController& user = UserController::GetInstance();

 private:
  const std::filesystem::path _folder;  // the player's device
  const int _listener;                  // to the log
  std::set<std::string> _seen;
  bool _isInRound = false;
};
