// The settings of Three Card Poker: the variant, the side bets that it offers, and their pay tables.
#pragma once

#include "games/dealer/three_card/ThreeCardPokerRules.h"
#include "table/settings/BaseSettingUltimatePoker.h"

namespace dealer {

class ThreeCardPokerSettingPanel : public BaseSettingUltimatePoker {
 public:
  ThreeCardPokerSettingPanel();

  ThreeCardPokerVariant Variant() const { return static_cast<ThreeCardPokerVariant>(std::max(0, GameVariant())); }
  bool IsHoldem() const { return Variant() == ThreeCardPokerVariant::Holdem3Card; }
  bool EnablePairPlus() const { return _isPairPlus && !IsHoldem(); }
  bool EnablePairSuited() const { return _enablePairSuited && IsHoldem(); }
  bool EnableStraightUp() const { return _enableStraightUp && IsHoldem(); }

 private:
  bool _isPairPlus = true, _enablePairSuited = true, _enableStraightUp = true;
};

}  // namespace dealer
