// The settings of High Card Flush: the variant, the side bets that it offers, and the pay table of the flush bet.
#pragma once

#include "games/flush/shared/BasePokerFlushTypeSettingPanel.h"

namespace flush {

class HIghCardFlushSettingPanel : public BasePokerFlushTypeSettingPanel {
 public:
  HIghCardFlushSettingPanel();
  void Init() override;

  bool EnableFlushBet() const { return _isFlush && OffersFlush(); }
  bool EnableStraightFlushBet() const { return _isStraightFlush && OffersStraightFlush(); }
  bool EnableAllOrNothingBet() const { return _isAllOrNothing && Plays(HighCardflushVariant::FLUSH_RUSH); }
  bool EnableSecondChanceBet() const { return _isSecondChance && Plays(HighCardflushVariant::KEEP_IT_STRAIGHT); }
  bool EnableSameSuitBet() const { return _isSameSuit && Plays(HighCardflushVariant::CHASE_THE_FLUSH); }

  int CurrentFlushPayTable() const { return _currentFlushPayTable; }
  // Hears of the table in force. Wired by the layout.
  std::function<void(int table)> onFlushPays;

 protected:
  void ShowPays() override {
    if (onFlushPays) onFlushPays(_currentFlushPayTable);
  }
  bool IsVariantDifferentScene() const override { return Plays(HighCardflushVariant::NINE_CARD_FORTUNE_FLUSH); }

 private:
  bool Plays(HighCardflushVariant variant) const { return Variant() == variant; }
  bool OffersFlush() const { return !Plays(HighCardflushVariant::KEEP_IT_STRAIGHT); }
  bool OffersStraightFlush() const { return !Plays(HighCardflushVariant::CHASE_THE_FLUSH); }
  PayTableCards::Choice FlushPays();
  void ChooseFlushPayTable(int table);

  bool _isFlush = true, _isStraightFlush = true, _isAllOrNothing = true, _isSecondChance = true, _isSameSuit = true;
  int _currentFlushPayTable = 0;
};

}  // namespace flush
