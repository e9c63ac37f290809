// The tickets of the slot machine: each spin costs one. Three come free each day at seven in the morning of the game's
// own time; others for an advertisement. They are in the player's store at every moment.
#pragma once

#include <chrono>
#include <string>

#include "values/Clock.h"

class SlotMachineTickets {
 public:
  static int GetTicketCount();
  // Free ones go first.
  static void DecreaseTicket();
  static void IncreaseTicket(int count, bool isFree);

  // ---- the daily ones
  // Credits them when the countdown is over, and says whether it was.
  static bool CheckAndReward();
  // Until the next ones. A clock that was set back makes nobody wait longer than to the next morning.
  static std::chrono::seconds GetTimeLeft();
  static DateTime GetNextDay7(DateTime time);
  // "9:5:3", and below an hour "45:7".
  static std::string CountdownText(std::chrono::seconds left);
};
