// Takes the bets of a round, one spot after the other: the ante first, then each side bet that is offered.
// A table describes its spots; the steps add chips, clear them, repeat the last bet, ask for the next one, and refuse
// what the bankroll doesn't cover, leaving everything as it was. After the last spot the round starts.
//
//   _steps->Add({.name = "Bonus", .place = kBonus, .isOffered = [=] { return settings->EnableBonusBet(); }, ...});
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/base/Decimal.h"
#include "table/scene/ButtonSets.h"

class BaseGameScene;
class BaseTrailController;

class BettingSteps : public Component {
 public:
  // What the player may tap: before taking part, while the spot is empty, and with chips on it. A spot without a
  // question is opened at once. One on which nothing was bet before has nothing to repeat and shows `filled`.
  struct Buttons {
    ButtonSets::Set ask, empty, filled;
  };
  struct Spot {
    std::string name;
    Vec2 place;                         // the trail circles it
    int times = 1;                      // a bet goes on so many spots at once, and costs that much
    std::function<bool()> isOffered{};  // none: always
    // The view: a bet of `money` lands, and the spot holds `total` then.
    std::function<void(const Decimal& money, const Decimal& total)> addChips;
    std::function<void()> clearChips;
    std::function<void()> showPays{};  // brings into view what the bet pays
    Buttons buttons;

    Decimal amount{};  // on the table
    Decimal last{};    // what "last bet" repeats
  };

  // The table that the steps work for.
  BaseGameScene* scene = nullptr;
  ButtonSets* buttons = nullptr;
  BaseTrailController* trail = nullptr;
  // Starts the round with the amounts of the spots. `isDeal`: by the deal button, not by the last question.
  std::function<void(bool isDeal)> start;

  Spot& Add(Spot spot);
  Spot& operator[](size_t index) { return _spots[index]; }
  const Spot& operator[](size_t index) const { return _spots[index]; }

  // Opens the first spot.
  void Begin();
  // What all spots will cost.
  Decimal Total() const;
  // Forgets the amounts; the last ones stay.
  void Reset();

  // ---- what the player does
  void OnChip(const Decimal& chip);
  void OnEnter();
  void OnOK();
  void OnNoBet();  // goes on without a bet on this spot
  void OnDeal();
  void OnClear();
  void OnLastBet();
  // Places these amounts, one a spot, and starts the round. A spot that is not offered gets nothing. False when the
  // bankroll doesn't cover them: then the first spot is open again.
  bool Rebet(const std::vector<Decimal>& amounts);

  bool IsOpen() const { return _isOpen; }

 private:
  Spot& Now() { return _spots[_now]; }
  static bool IsOffered(const Spot& spot) { return !spot.isOffered || spot.isOffered(); }
  // Whether the bankroll covers `money` more than what lies on the table; tells the player when it doesn't.
  bool Covers(const Decimal& money) const;
  void Ask(size_t spot);
  void Open(size_t spot);
  void ShowButtons();
  void MoveTo(size_t spot);
  void Start(bool isDeal);
  void Close();

  std::vector<Spot> _spots;
  size_t _now = 0;
  bool _isOpen = false;  // the current spot takes chips
};
