// How much to bet or to raise: shares of the pot under the left thumb, a slider and the button that pays under the
// right one. The amount is exact; the slider only holds a position. Its way is finer where the sums are small, for most
// raises are.
#pragma once

#include "engine/base/Decimal.h"
#include "engine/view/Build.h"

namespace seats {

class RaisePanelController : public Component {
 public:
  // `confirm` gets the new total of the street.
  static RaisePanelController* Make(Object* parent, std::function<void(Decimal)> confirm);

  struct Range {
    Decimal min, max;
    Decimal start;  // what it opens on
    Decimal pot;    // with all bets
    Decimal stake;  // amounts go in steps of twice this
    bool isBet;     // nobody has bet yet
  };
  void Show(const Range& range);
  void Dismiss();

  const Decimal& GetCurrentRaiseValue() const { return _value; }
  void ChangeSliderValue(const Decimal& value);
  // A twentieth of the way, and a step at least.
  void OnClickPlus() { ChangeSliderValue(std::max(Above(_value), Snapped(ValueAt(Position() + kStride)))); }
  void OnClickMinus() { ChangeSliderValue(std::min(Snapped(_value - Step()), Snapped(ValueAt(Position() - kStride)))); }
  // 1 to 4 quarters of the pot.
  void OnClickPotButton(int quarters) { ChangeSliderValue((_range.pot * quarters / 4).Truncate()); }

 private:
  static constexpr int kPositions = 1000, kStride = kPositions / 20;
  void ShowShares();
  Decimal Step() const { return _range.stake * 2; }
  Decimal Snapped(const Decimal& value) const;
  Decimal Above(const Decimal& value) const { return Snapped(value) > value ? Snapped(value) : value + Step(); }
  Decimal ValueAt(int position) const;
  int Position() const;

  Range _range{};
  Decimal _value;
  Object *_left = nullptr, *_right = nullptr;
  Slider* _slidePot = nullptr;
  Button* _confirm = nullptr;
  std::vector<Button*> _potButtons;
};

}  // namespace seats
