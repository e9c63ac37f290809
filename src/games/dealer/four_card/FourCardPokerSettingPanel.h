// The settings of Four Card Poker: the variant, the side bets that it offers, and their pay tables.
#pragma once

#include "games/dealer/four_card/FourCardServer.h"
#include "table/settings/BaseSettingUltimatePoker.h"

namespace dealer {

class FourCardPokerSettingPanel : public BaseSettingUltimatePoker, public FourCardPayTables {
 public:
  FourCardPokerSettingPanel();
  void Init() override;

  FourCardGame Game() const { return GameVariant() == 1 ? FourCardGame::Prime : FourCardGame::FourCard; }
  bool EnableAceUp() const { return _isAceUp && Game() == FourCardGame::FourCard; }
  bool EnableAceBaby() const { return _isAceBaby && Game() == FourCardGame::Prime; }
  bool EnablePrime() const { return _isPrime && Game() == FourCardGame::Prime; }

  // Hears of the tables in force.
  std::function<void()> onPays;

 protected:
  void ShowPays() override;

 private:
  bool _isAceUp = true, _isAceBaby = true, _isPrime = true;
};

}  // namespace dealer
