// What the shell asks of the table that is being played. The base of all scene controllers derives from it; between
// tables there is none, and the functions without an object answer for that case.
#pragma once

#include "engine/base/Decimal.h"
#include "engine/scene/Component.h"
#include "engine/view/Build.h"

class RunningTable : public Component {
 public:
  // The factor by which the table's animations last longer.
  virtual float GetGameSpeed() { return 1; }
  // Whether a round is being played.
  virtual bool IsGamePlaying() const { return false; }
  // Whether something lies there for the next round.
  virtual bool HasBets() { return false; }
  virtual bool TakesNews() { return !IsGamePlaying() && !HasBets() && !Build::Masked(); }
  // Whether the round may still cost more than its stakes, so that no chip may leave the bankroll before it's over.
  virtual bool HoldsBankroll() const { return false; }
  // The bankroll has just grown by money that isn't a win of the running round.
  virtual void AddOutsideMoney(const Decimal&) {}

  static float GameSpeed() { return _current ? _current->GetGameSpeed() : 1; }
  static bool IsBankrollHeld() { return _current && _current->HoldsBankroll(); }
  static bool IsRoundRunning() { return _current && _current->IsGamePlaying(); }
  // Whether news and notices may open: on an empty table, one after the other.
  static bool IsFree() { return _current ? _current->TakesNews() : !Build::Masked(); }

  static void ReceiveOutsideMoney(const Decimal& money) {
    if (_current) _current->AddOutsideMoney(money);
  }

  void Awake() override { _current = this; }

 private:
  inline static Ref<RunningTable> _current;
};
