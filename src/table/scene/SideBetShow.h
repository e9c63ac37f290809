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
  static constexpr SideBetCue kWon[] = {{SideBetCue::Text, 0.6f},
                                        {SideBetCue::WinChips, 1.3f},
                                        {SideBetCue::Home},
                                        {SideBetCue::Money, 1},
                                        {SideBetCue::HideText, 0.2f}};
  static constexpr SideBetCue kLost[] = {
      {SideBetCue::Text, 1.2f}, {SideBetCue::Away, 0.3f}, {SideBetCue::HideText, 0.2f}};

  ChipSpot* spot;  // without a bet on it nothing is told
  Decimal back{};  // what the player gets, the stake included; 0 when the bet is lost
  std::string hand{}, winText{}, loseText{};

  std::span<const SideBetCue> won = kWon, lost = kLost;
};
