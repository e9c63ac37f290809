// How the computers of one game play, as tables: a line for each character, and figures for their money and their pace.
#pragma once

#include <array>
#include <vector>

#include "games/seats/shared/Stud5Player.h"

namespace seats {

// What a character looks at, of its own hand and of its opponent's.
enum class Sight {
  Nothing,
  AllCards,      // those that are still to come, too
  OneAhead,      // what is dealt, and what the next street brings
  Dealt,         // hidden cards included
  DealtButFirst  // without the first card of each hand
};

// When a character gives up; never with a flush or better.
enum class GivesUp { Never, Behind, LevelOrBehind, LevelOrAhead };

// How sure of itself a character must be: its IQ is tested as it is, or times the confidence that its street gives.
enum class Nerve { Any, Full, Street };

// What a character does when it plays on: the first of these that it may do, and dares to.
enum class Try {
  Nothing,
  RaiseOrAllIn,
  Call,
  Check,
  Bet,
  BetWithNerve,
  Raise,
  AllIn,
  AllInWithNerve,
  AllInAtTimes,
};

struct CharacterRule {
  Sight sight;
  GivesUp givesUp;
  Nerve nerve;  // that it takes to play on; without it the character checks
  std::array<Try, 5> tries;
  int lastResort;                  // the place in the list of possible actions, when nothing else is left
  bool needsNerveToCheck = false;  // when it gives up; otherwise it folds
};

// What isn't told is as at the tables with blinds.
struct ComputerStyle {
  using Type = Stud5AiCharacterType;
  using Pool = std::vector<Type>;

  std::array<CharacterRule, 8> rules;  // by Stud5AiCharacterType
  std::array<float, 4> confidence;     // by street
  bool raisesBeforeAllIn = false;      // the order within RaiseOrAllIn; the all-in then needs twice the nerve
  bool oftenStaysBeforeFlop = true;    // seven folds in ten become a call

  struct Range {
    int from, to;
  };
  // By Stud5AiCharacterType, the end excluded.
  std::array<Range, 8> iq{{{69, 96}, {50, 80}, {69, 96}, {40, 80}, {20, 80}, {10, 40}, {30, 70}, {30, 70}}};
  // Whoever stands in a list more often comes more often.
  Pool listCharacter{Type::ExtremeHacker,
                     Type::Hacker,
                     Type::Smart,
                     Type::Hacker,
                     Type::Normal,
                     Type::Normal,
                     Type::NormalSeeOnlyFaceUp,
                     Type::NormalSeeOnlyFaceUp,
                     Type::NormalSeeOnlyFaceUp,
                     Type::NormalSeeOnlyFaceUp,
                     Type::Reckless,
                     Type::Stupid,
                     Type::Normal,
                     Type::Stupid,
                     Type::Stupid,
                     Type::Smart};
  Pool listGodTierCharacter{Type::ExtremeHacker, Type::Hacker, Type::Smart};
  Pool listTrashTierCharacter{Type::NormalSeeOnlyFaceUp, Type::Reckless, Type::Stupid, Type::Stupid};
  // Chances in a hundred that a table of three or more computers has such a character.
  int godTierChance = 40, trashTierChance = 20;

  std::array<int, 4> boldness{25, 150, 350, 650};  // of bets and raises by street, in thousandths

  // Seconds that a computer thinks: after the last action at the table, and before its own.
  struct Pause {
    float from, to;
    bool isWhole = false;
  };
  std::array<float, 6> pauseAfter{1, 1.5f, 3, 3, 2, 1};  // by Stud5Action, CHECK to BET
  std::array<Pause, 6> pauseBefore{{{1, 1.5f}, {1, 1}, {2, 2}, {2, 4, true}, {2, 2}, {2, 2}}};
  std::array<float, 4> pauseOfStreet{-0.2f, 0.1f, 0.2f, 0.6f};
  float pace = 0.5f;
};

}  // namespace seats
