// A place of the table that takes bets: the chips that lie there and the amount they stand for. Wins beside the bet
// belong to the spot as well and go where it goes. It's a member of the table's chip controller.
#pragma once

#include "engine/base/Place.h"
#include "engine/scene/Task.h"
#include "table/chips/ChipItem.h"

class BaseChipController;

class ChipSpot {
 public:
  // A side bet is settled apart: the moves of all chips but the side bets leave it where it is.
  enum Kind { Main, SideBet };
  ChipSpot(BaseChipController* table, const Place& place, Kind kind = Main);
  ChipSpot(const ChipSpot&) = delete;

  const Place place;
  const Kind kind;
  ChipList list;
  Decimal total;  // of the bet; stays until Clear or a reset of the table

  // ---- while betting
  // Chips for `money` fly here; then one stack shows the new total.
  void Add(const Decimal& money, const Decimal& moneyAfter);
  // The bet goes back to the player.
  void Clear();

  // ---- during a round
  // A stack of its own at another place: a raise, a second hand.
  void AddStack(const Place& pos, const Decimal& money, float delay = 0);
  // A win beside the bet, or beside another place.
  void AddWin(const Decimal& money) { AddWin(money, place); }
  void AddWin(const Decimal& money, const Place& pos);
  // One win stack a place, `gap` seconds apart, as far as the places reach.
  Task AddWins(Decimal moneyPerPos, int count, std::vector<Place> listTrans, float gap = 0.15f);
  // The same, but when the places run short they share all of it.
  Task AnimAddChipWinToListTrans(Decimal moneyPerPos, int count, std::vector<Place> listTrans);
  // A win of so many times the bet shows as many stacks of the bet's size: first here when `willAddBasePos`, then on
  // the given places, or else on the table's places for wins.
  Task AddChipWinSidebet(Decimal winMoney, Decimal betMoney, bool willAddBasePos = false,
                         std::vector<Place> listTrans = {});

  // ---- at the end
  // To the player the task lasts as long as the scene should wait for many chips; to the dealer it ends at once.
  Task MoveTo(bool isUser, bool isWinMoney);

 private:
  Task Land(ChipList added, size_t below, Decimal moneyAfter);

  BaseChipController* const _table;
};
