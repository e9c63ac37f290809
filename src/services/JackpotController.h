// The progressive jackpot that all players share. Its panel follows the value and changes the pool through this class,
// each time in one step, so that no player's bet or win overwrites another's. The hands that win it:
// cards/JackpotType.h.
//
//   JackpotController::RequestSubcribeOverall([this](int64_t value) { OnValueChanged(value); });  // goes live
//   JackpotController::ChangePool(+2, "Kavari");                                                 // a bet
//   JackpotController::RequestUnSubcribeOverall();                                               // is destroyed
#pragma once

#include <cstdint>
#include <functional>
#include <string>

#include "cards/JackpotType.h"
#include "engine/device/CloudDatabase.h"
#include "values/GameCatalogue.h"
#include "values/GameSetting.h"

class JackpotController {
 public:
  static constexpr int JackPotBetPrice = GameSetting::JackpotBetMoney;
  using Callback = std::function<void(int64_t value)>;

  // Calls back with the pool now and after every change. A new callback replaces the one before.
  static void RequestSubcribeOverall(Callback callback);
  static void RequestUnSubcribeOverall();
  // The same for the blackjack table's own counter, without an end.
  static void RequestSubcribeBlackjack(Callback callback);

  static CloudDatabase::Path GetRef(GameType game);
  static CloudDatabase::Path GetRefOverall();

  // ---- the pool and the counter of a game, named by its key in the cloud
  // A bet adds to both, a win takes from both. Neither falls below 0. The change stands in the player's store until the
  // pool has taken it, which happens once: see JackpotAccount.
  static void ChangePool(int64_t change, const std::string& gameKey);
  // Tells the pool at once what it's owed, as far back as that may be. Without the cloud it's tried again and again.
  static void Settle();
  // Lifts each of them to `seed` if it's still below `least` by then.
  static void ReseedPool(int64_t least, int64_t seed, const std::string& gameKey);
  // Lowers the pool to `most` if it's still above that by then.
  static void LimitPool(int64_t most);
};
