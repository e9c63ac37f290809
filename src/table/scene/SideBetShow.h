// What a table tells of a side bet once it's decided. The spot is framed, the plate names hand, bet and sum, and what
// the bet brought stays on the cloth:
//
//   SideBetShow show{.spot = _sixCard, .back = result.Credit(), .hand = "Flush", .winText = "Six Card win"};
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
  // Several bets are told one after the other, so each takes but a moment. What it brought stays on the cloth.
  using Cues = std::span<const SideBetCue>;
  static const Cues kWon, kLost;
  // Where several are decided at once, the cloth alone says which of them lost.
  static const Cues kLostAmongSeveral;
  // A win of so many times the bet is worth a longer look.
  static constexpr int kLarge = 20;
  static const Cues kWonLarge;

  ChipSpot* spot;  // without a bet on it nothing is told
  Decimal back{};  // what the player gets, the stake included; 0 when the bet is lost
  std::string hand{}, winText{}, loseText{};

  Cues won{};  // none: as large as the win
  Cues lost = kLost;
};
