// The progressive jackpot as a rules engine sees it: what it costs, what a hand would win now, and a pool that follows.
// The jackpot's panel is one.
#pragma once

#include <string>

#include "cards/JackpotType.h"
#include "engine/base/Decimal.h"
#include "engine/scene/Component.h"

// A hand of the player that wins. Tables play for poker hands or for aces.
struct JackpotWin {
  PokerJackpotType poker = PokerJackpotType::None;
  BlackjackJackPot aces = BlackjackJackPot::NONE;
  int pot = 0;  // which of the player's hands, where there are several
  int64_t money = 0;
  std::string text{};  // tells the player
};

class JackpotPool : public Component {
 public:
  // Of a round; 0 where the player's option is off.
  virtual int64_t Stake() const = 0;
  // Fills in what the hand wins now, and how that's told.
  virtual void Appraise(JackpotWin& win) const = 0;
  // A stake joins the pool, or a win leaves it.
  virtual void Change(int64_t amount) = 0;
  // What the player takes out of it if the table is left now: a win, or stakes that come back. If the process dies, it
  // leaves the pool at the next start. Written to the device with the next save.
  virtual void KeepOnTable(int64_t amount) = 0;
};
