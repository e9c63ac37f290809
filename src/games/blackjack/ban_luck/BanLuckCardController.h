// The cards of Ban Luck: the bank's large hand in the middle, and a small one on each seat.
#pragma once

#include <memory>

#include "games/blackjack/ban_luck/BanLuckRound.h"
#include "table/cards/BaseCardController.h"

namespace ban_luck {

class BanLuckCardController : public BaseCardController {
 public:
  static BanLuckCardController* Make(Object* parent);
  explicit BanLuckCardController(const Places& places);

  // Two cards to each seat, then two to the bank, all face down.
  Task AnimateStartGame(Ids user, std::vector<BLComHandInfo> seats);
  void DealCardToComputer(int seat, int id) { Seat(seat).DealOne(id, Seat(seat).Size() + 1); }
  Task DealUserCard(int id);
  Task ShowUserCard() { return _user.Flip(); }
  Task ShowComputerCard(int seat) { return Seat(seat).Flip(0.1f); }
  // In golden frames while it's the player's turn.
  void LightUserCards(bool isLit);
  // A settled seat's cards count no more.
  void DarkenSeat(int seat);

 private:
  CardRow& Seat(int seat) { return *_seats[static_cast<size_t>(seat)]; }

  CardRow _user;
  std::vector<std::unique_ptr<CardRow>> _seats;
};

}  // namespace ban_luck
