// One round of Ban Luck: the player is the bank against six seats. All seats play their hands first; then the player
// draws, and settles with them one by one or all at once. The round tells what each seat wins or loses; it moves no
// money, and its cards come from `draw`.
#pragma once

#include <functional>

#include "engine/base/Decimal.h"
#include "engine/base/Random.h"
#include "games/blackjack/ban_luck/BanLuckHandRanker.h"

namespace ban_luck {

// A seat and its hand. It's settled once.
struct BLComHandInfo {
  int comID = 0;
  Decimal betMoney{};
  BanLuckHandInfo handInfo{};
  bool canBeChecked = true;
};

// What the seat won from the bank; below 0 when the bank won.
struct BanLuckComResult {
  int comID = 0;
  BanLuckHandInfo handInfo{};
  Decimal moneyChanged{};
};

class BanLuckRound {
 public:
  using Draw = std::function<int()>;
  using Results = std::vector<BanLuckComResult>;

  // Seats with a Ban Luck, a Ban Ban or 15 points are settled at once; all of them when the bank has a Ban Luck or a
  // Ban Ban.
  Results Deal(const Decimal& wager, const Draw& draw, Random& random);
  // A card for the bank. Over 21 or with five cards its turn ends, and every open seat is settled.
  Results Hit(const Draw& draw);
  // Nothing for a seat that's settled or that doesn't exist.
  std::optional<BanLuckComResult> Reveal(int seat);
  Results RevealAll();

  // Some seat isn't settled yet, so it's the bank's turn.
  bool IsOpen() const;
  const BanLuckHandInfo& User() const { return _user; }
  const std::vector<BLComHandInfo>& Seats() const { return _seats; }

  // How many bets a hand wins.
  static int Multiplier(const BanLuckHandInfo& hand);

 private:
  // At the start the seat's hand says how many bets change hands, later the bank's.
  enum class Moment { Start, Later };
  BanLuckComResult Settle(BLComHandInfo& seat, Moment moment) const;

  BanLuckHandInfo _user;
  std::vector<BLComHandInfo> _seats;
};

}  // namespace ban_luck
