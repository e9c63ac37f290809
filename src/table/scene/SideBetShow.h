// What a table tells of a side bet once it's decided, as a list of cues, each with the seconds until the next one,
// times the game speed. Tables differ in both:
//
//   constexpr SideBetCue kWar[] = {{SideBetCue::WinPanel, 0.65f}, {SideBetCue::WinChips, 2.85f}, {SideBetCue::Home, 1},
//                                  {SideBetCue::Money}};
//   co_await AnimSideBet({.bet = bet, .win = win, .addChips = ..., .moveChips = ..., .won = kWar});
#pragma once

#include <functional>
#include <span>
#include <string>

#include "engine/base/Decimal.h"
#include "engine/scene/Task.h"

struct SideBetCue {
  enum What {
    Text,      // says what was won, or that nothing was
    HideText,  // and is silent again
    WinChips,  // the win lands on the table
    Amount,    // the win flies in as a figure
    FlyText,   // or as a text that names it
    WinPanel,  // the win is counted
    HideWinPanel,
    Home,   // all of the bet's chips go to the player
    Away,   // or to the dealer
    Money,  // the bankroll on the screen grows by the win
  };
  What what;
  float wait = 0;
};

struct SideBetShow {
  static constexpr SideBetCue kWon[] = {
      {SideBetCue::Text, 1.5f}, {SideBetCue::WinChips},           {SideBetCue::HideText}, {SideBetCue::WinPanel, 2.25f},
      {SideBetCue::Home},       {SideBetCue::HideWinPanel, 1.5f}, {SideBetCue::Money}};
  static constexpr SideBetCue kLost[] = {{SideBetCue::Text, 1.5f}, {SideBetCue::Away, 1}, {SideBetCue::HideText, 1}};

  Decimal bet{};  // leaves the total of the bets at the end
  Decimal win{};  // what the player gets, as the table counts it; 0 when the bet is lost
  std::string winText{}, loseText{};
  std::function<Task()> addChips{};              // the win
  std::function<Task(bool isUser)> moveChips{};  // all of the bet's chips

  std::span<const SideBetCue> won = kWon, lost = kLost;
};
