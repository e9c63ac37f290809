// What a table tells of a side bet once it's decided. The spot is framed, the plate names hand, bet and sum, and what
// the bet brought stays on the cloth:
//
//   SideBetShow show{.spot = _sixCard, .back = result.Credit(), .hand = "Flush"};
//   co_await AnimSideBet(show);
//
// Tables whose steps or waits differ give cues of their own, each with the seconds until the next one, times the game
// speed.
#pragma once

#include <span>
#include <string>

#include "engine/base/Decimal.h"

class ChipSpot;

struct SideBetCue {
  enum What {
    Text,      // says what was won, or that nothing was
    HideText,  // and is silent again
    WinChips,  // the win lands on the table, in stacks of the bet
    Home,      // all of the bet's chips go to the player
    Away,      // or to the dealer
    Money,     // the bankroll on the screen grows by what comes back
  };
  What what;
  float wait = 0;
};

struct SideBetShow {
  // What a bet brought stays on the cloth, so telling it takes but a moment.
  using Cues = std::span<const SideBetCue>;
  static const Cues kWon, kLost;
  // Nobody wants to wait for four of them: a win is told in passing, and the cloth alone says which ones lost.
  static const Cues kWonAmongSeveral, kLostAmongSeveral;
  // A win of so many times the bet is worth a longer look.
  static constexpr int kLarge = 20;
  static const Cues kWonLarge;

  ChipSpot* spot;  // without a bet on it nothing is told
  Decimal back{};  // what the player gets, the stake included; 0 when the bet is lost
  std::string hand{};
  std::string winText{}, loseText{};  // none: the bet's name says it

  bool isAmongSeveral = false;  // several are told one after the other
  Cues won{}, lost{};           // none: as suits the win, and the number of bets
};
