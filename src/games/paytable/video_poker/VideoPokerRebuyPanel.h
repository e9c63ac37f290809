// Where credits are bought: what one is worth, how many, and what is left of the bankroll.
#pragma once

#include "engine/base/Decimal.h"
#include "engine/view/Widgets.h"

class DropDownPanelController;

namespace paytable {

class VideoPokerRebuyPanel : public Component {
 public:
  // `buy` gets the price and the number of credits.
  static VideoPokerRebuyPanel* Make(std::function<void(const Decimal& price, const Decimal& count)> buy);
  void OnAdd() override;

  // Begins with what the bankroll can pay now.
  void Show();
  void Dismiss();
  bool IsShown() const { return Owner()->ActiveSelf() && Owner()->Touchable(); }

  Decimal GetCreditPrice() const;
  const Decimal& GetCreditCount() const { return _count; }

 private:
  // Prices that the bankroll covers together with the next higher one.
  static int OfferedPrices();
  void UpdatePrices();
  void OnDropDownItemClicked(bool isEnable);
  void UpdateSlider();
  void OnSliderValueChanged(float position);
  void OnClickMoreChip();
  void ShowCount(const Decimal& count);

  std::function<void(const Decimal&, const Decimal&)> _buy;
  DropDownPanelController* _dropDownPanel = nullptr;
  Slider* _creditSlider = nullptr;
  Label *_currentCreditText = nullptr, *_moneyLeft = nullptr;
  Button* _confirm = nullptr;
  Decimal _count, _most;
  double _lastTimePlayerSoundWager = 0;
};

}  // namespace paytable
