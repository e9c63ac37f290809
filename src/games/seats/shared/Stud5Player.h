// Who sits at a poker table against computer players, and what lies on it: players, their last actions, and pots.
#pragma once

#include <string>
#include <vector>

#include "cards/CardHand.h"
#include "engine/base/Decimal.h"

namespace seats {

using Ids = std::vector<int>;

enum class Stud5Action { CHECK, CALL, RAISE, ALL_IN, FOLD, BET, SMALL_BLIND, BIG_BLIND, NONE };

// From the strongest to the most reckless. What each does is told by the table of its game.
enum class Stud5AiCharacterType {
  ExtremeHacker,
  Hacker,
  Smart,
  Normal,
  NormalSeeOnlyFaceUp,
  Stupid,
  RecklessOnlyCurrentRound,
  Reckless,
};

struct Stud5AiCharacter {
  Stud5AiCharacterType Type = Stud5AiCharacterType::ExtremeHacker;
  int IQ = 0;  // how often, in a hundred, it dares to
};

struct Stud5Player {
  std::string name;
  int id = 0;         // the seat; the human is 0
  Decimal moneyLeft;  // the stack; a player who is still in without one is all-in
  Ids cards;          // the player's own, as they were dealt
  // What they are worth with the board: set for the showdown.
  CardHand hand, lowHand;
  // In this street. FOLD stays until the hand ends.
  Stud5Action lastAction = Stud5Action::NONE;
  Stud5AiCharacter comCharacterInfo;

  bool IsPlaying() const { return lastAction != Stud5Action::FOLD; }
  bool CanBet() const { return IsPlaying() && moneyLeft > 0; }
};

struct Stud5PotPlayer {
  int id = -1;
  Decimal stack;  // what this player has paid into the pot
};

// Whoever paid into it can win it, unless they fold.
struct Stud5Pot {
  std::vector<Stud5PotPlayer> players;

  Decimal Total() const {
    Decimal total;
    for (const Stud5PotPlayer& player : players) total += player.stack;
    return total;
  }
};

// What a player wins in a hand, of all pots together; in high-low games each half is a result of its own.
struct PotResult {
  int winPlayerID;
  bool isLowHand;
  Decimal money;
};

}  // namespace seats
