// The faces that computers make: which one a computer shows after the human's action.
#pragma once

#include "games/seats/shared/Stud5Player.h"

namespace seats {

enum class EmoticonType {
  FOLD,
  CALL,
  CHECK,
  BET,
  RAISE,
  ALL_IN,
  JOY,
  TRUST,
  FEAR,
  SURPRISE,
  SADNESS,
  DISGUST,
  ANGER,
  INTEREST,
  COM_ON_USER_FOLD,
  COM_ON_USER_ALL_IN,
  COM_PRE_ACTION,
  NONE,
};

// Draws anew for each computer; often NONE.
EmoticonType GetEmoTypePostActionComForPlayer(Stud5Action enemyAction);
// What a computer shows after its own action.
EmoticonType GetEmoTypeOfAction(Stud5Action action);

}  // namespace seats
