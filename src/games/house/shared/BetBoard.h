// A cloth full of fields that take bets: the chosen chip goes to whichever field is tapped. The board takes stakes
// back, doubles them, repeats those of earlier rounds, and refuses what the bankroll doesn't cover. Sic Bo and Roulette
// Poker play on it.
//
//   BetBoard* board = BetBoard::Make(&frame, {.lastBetKey = "SicboLastBet", .deal = "START"});
//   Object* field = board->AddField({.at = {-820, 351}, .size = {232, 154}});   // field 0; draw on it
//   board->start = [=] { return server->RequestStartGame(board->Stakes()); };
#pragma once

#include "app/show/BaseUiController.h"
#include "engine/view/Build.h"
#include "table/chips/ChipSpot.h"

class BaseGameScene;
class ButtonSets;
class SicboChipBetPanel;
struct TableFrame;

class BetBoard : public BaseUiController {
 public:
  struct Field {
    Vec2 at, size;
    Vec2 chips{0, -18}, sum{0, -55};    // within it
    float chip = 58;                    // across one
    std::vector<Vec2> wins{{28, -14}};  // where won chips lie
  };
  struct Style {
    std::string lastBetKey;          // in the player's store, with the number of the field behind
    std::string deal;                // what the button is called that begins a round
    std::vector<Decimal> firstBets;  // what somebody who has never played is offered to repeat
    bool hasDoubleMode = false;      // single stakes can be doubled by a tap
    bool doWinsGrow = false;         // a win at long odds is told in larger figures
  };
  static BetBoard* Make(TableFrame* frame, Style style);

  // Returns what to draw on. `pay` is hidden while a stake lies there.
  Object* AddField(const Field& field);
  void SetPay(size_t field, Object* pay);
  // False when the engine refuses.
  std::function<bool()> start;

  // By field.
  std::vector<Decimal> Stakes() const;
  Decimal Total() const;
  ChipSpot* SpotOf(size_t field) { return _fields[field].spot.get(); }

  // A chip was picked: it goes to the fields from now on, in later runs as well. One that can't be paid isn't chosen.
  void OnChip(const Decimal& chip);

  // ---- a round
  // The table opens: the chip that was chosen last lies ready. A tap on a field does it sooner.
  void Open();
  // An empty board takes bets.
  void Begin();
  // The engine has dealt: no more bets, and these are the last ones from now on.
  void Close();
  // What became of a field.
  enum class Look { Plain, Staked, Doubled, Asked, Won, WouldHaveWon, Lost };
  void Show(size_t field, Look look);
  void ShowSum(size_t field, const Decimal& sum, bool isWon = false);
  // It brings so many times its stake, which stays there.
  void Win(size_t field, int factor);
  // The dealer takes the stake.
  void Lose(size_t field);

 private:
  struct Made {
    Image *light = nullptr, *shade = nullptr;
    std::unique_ptr<ChipSpot> spot{};
    Object *pay = nullptr, *remove = nullptr;
    Image* plate = nullptr;
    Label* sum = nullptr;
    std::vector<Place> wins{};
    Vec2 sumAt{};     // the place of the sum
    float right = 0;  // the field's edge
    Decimal stake{};
  };
  enum class Mode { None, Delete, Double };

  void MakeButtons();
  void OnField(size_t field);
  void Put(size_t field, const Decimal& money);
  void Remove(size_t field);
  void OnClear();
  void OnDouble();
  void OnDoubleAll();
  void OnLastBet();
  void OnDeal();
  // Whether the bankroll covers so much more than the stakes; tells the player when it doesn't.
  bool Covers(const Decimal& more) const;
  void SetMode(Mode mode);
  size_t CountStakes() const;
  std::vector<Decimal> LastBets() const;
  void SaveLastBets() const;
  // Money, chips and buttons as they suit the stakes.
  void Refresh();

  Style _style;
  std::vector<Made> _fields;
  Object *_cloth = nullptr, *_sums = nullptr;
  BaseChipController* _chips = nullptr;
  ButtonSets* _buttons = nullptr;
  SicboChipBetPanel* _picker = nullptr;
  Button *_clear = nullptr, *_double = nullptr, *_doubleAll = nullptr, *_lastBet = nullptr, *_deal = nullptr;
  Object *_clearFrame = nullptr, *_doubleFrame = nullptr;  // while the button waits for a field
  Mode _mode = Mode::None;
  bool _isOpen = false;
};
