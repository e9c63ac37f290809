// A place of the table that takes bets: the chips that lie there, the amount that they stand for, and what the cloth
// shows of both. Wins beside the bet belong to the spot as well and go where it goes. The table's frame makes it:
//
//   ChipSpot* ante = frame.AddSpot(Cloth::Ante("Ante"));
//   ante->Bet(50);          // chips of the player land there
//   ante->Settle(100);      // won: "+100" stays when the chips have gone
#pragma once

#include "engine/base/Place.h"
#include "engine/scene/Task.h"
#include "table/chips/ChipItem.h"
#include "table/chips/SpotView.h"

class BaseChipController;

class ChipSpot {
 public:
  static constexpr float kBetweenWins = 0.15f;  // seconds, times the speed
  // A side bet is settled apart: the moves of all chips but the side bets leave it where it is.
  enum Kind { Main, SideBet };
  // On a cloth of its own, or on none.
  ChipSpot(BaseChipController* table, const Place& place, Kind kind = Main);
  ChipSpot(BaseChipController* table, SpotView* view, Kind kind);
  ChipSpot(const ChipSpot&) = delete;

  const Kind kind;
  SpotView* const view = nullptr;
  ChipList list;
  Decimal total;  // of the bet; stays until Clear or a reset of the table

  // Where the chips lie: the first stack, or the one with this number.
  Place At(int stack = 0) const;

  // ---- while betting
  // Chips for `money` fly here; then one stack shows the new total.
  void Add(const Decimal& money, const Decimal& moneyAfter);
  // The bet goes back to the player.
  void Clear();
  // Chips that are still in the air lie down now, because the spot is about to move.
  void LandAtOnce();

  // ---- during a round
  // The player bets on: `stacks` equal ones lie down one after the other, on the next free places.
  void Bet(const Decimal& money, int stacks = 1);
  // The spot looks different or lies elsewhere from now on. Its chips and its sum go along.
  void SetStyle(const SpotStyle& style);
  // The bet of another spot moves here: a hand was split.
  void TakeOver(ChipSpot* from);
  // A stack of its own at another place: a second hand.
  void AddStack(const Place& pos, const Decimal& money, float delay = 0);
  // A win beside the bet, spread over its stacks, or beside another place. An empty ring takes it itself.
  void AddWin(const Decimal& money);
  void AddWin(const Decimal& money, const Place& pos);
  // One win stack a place, `gap` seconds apart, as far as the places reach.
  Task AddWins(Decimal moneyPerPos, int count, std::vector<Place> listTrans, float gap = kBetweenWins);
  // A win of so many times the bet shows as many stacks of the bet's size on the table's places for wins. When they run
  // short, they share all of it in whole bets. Many stacks come in quicker succession: `longest` seconds for all.
  Task AddChipWinSidebet(Decimal winMoney, Decimal betMoney, float longest = 0.9f);

  // ---- at the end
  // What the bet brought, its stake included, or 0: the cloth tells it until the next round, as soon as there is room.
  void Settle(const Decimal& back) { Settle(back, back > total); }
  bool IsSettled() const { return _back.has_value(); }
  // Another sum is told, in gold if it's a win.
  void Settle(const Decimal& told, bool isWin);
  // To the player the task lasts as long as the scene should wait for many chips; to the dealer it ends at once.
  Task MoveTo(bool isUser, bool isWinMoney);
  // An empty spot, without chips or figures.
  void Reset();

 private:
  friend class BaseChipController;
  Task Land(ChipList added, size_t below, Decimal moneyAfter);
  Task AnimBet(Decimal money, int stacks);
  void ShowTotal();
  void Slide(Vec2 way);
  // The chips go.
  void Leave();
  // What the bet brought stands in its ring once no chip lies there.
  void ShowReturnWhenEmpty();

  BaseChipController* const _table;
  const Place _place;
  Vec2 _here = At().at;  // where it was in the last frame
  int _first = 0;        // the place of the first stack
  int _stacks = 0;       // that lie there
  std::optional<Decimal> _back;
  bool _isWin = false;
  bool _isLeaving = false;
};
