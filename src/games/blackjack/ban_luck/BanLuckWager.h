// Between two rounds: how much the seats may bet. They bet once to twice the wager, so it goes up to a twelfth of the
// bankroll.
#pragma once

#include "engine/base/Decimal.h"
#include "engine/view/Widgets.h"

class AnimatedTextItem;

namespace ban_luck {

class BanLuckWager : public Component {
 public:
  static BanLuckWager* Make(Object* parent);

  // The slider begins where it was, but not below its middle.
  void Show(const Decimal& most);
  void Dismiss();
  const Decimal& GetCurrentWagerAmount() const { return _currentWager; }

 private:
  void OnSelectWagerValueChange();

  Slider* _selectWagerSlider = nullptr;  // a place from 0 to 1; the amount is worked out in decimals
  Label *_currentBetMoneyText = nullptr, *_rangeText = nullptr;
  AnimatedTextItem* _selectWagerLabel = nullptr;
  Decimal _most, _currentWager;
  float _lastWagerPercent = 0;
  double _lastTimePlayerSoundWager = 0;
};

}  // namespace ban_luck
