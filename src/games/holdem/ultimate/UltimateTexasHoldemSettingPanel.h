// The settings of Ultimate Texas Hold'em: its six variants, the side bets that are offered, and what they pay.
#pragma once

#include "games/holdem/ultimate/UltimateRules.h"
#include "table/settings/BaseSettingUltimatePoker.h"

namespace ultimate {

class UltimateTexasHoldemSettingPanel : public BaseSettingUltimatePoker {
 public:
  UltimateTexasHoldemSettingPanel();
  void Init() override;

  using BaseSettingPanel::GameVariant;
  // Anything unknown is the standard game.
  UltimateTexasHoldemVariant Variant() const;
  bool EnableTrip() const { return _enableTrip; }
  bool EnableBadBeat() const { return _enableBadBeat; }
  bool EnableHoleCardBet() const { return _enableHoleCard; }
  // What holds for the next deal.
  UltimatePays Pays() const;

  // Hears of every change of the variant or the pays, and of both at the start. Wired by the layout.
  std::function<void()> onRules;

 protected:
  void ExecuteChangeVariant() override;

 private:
  // Side by side; the player's choice is stored under `key` and begins at 1.
  template <class Table>
  PayTableCards::Choice Pays(const char* heading, const char* key, int* chosen,
                             const std::vector<std::pair<const char*, int Table::*>>& hands, std::vector<Table> tables);
  void TellRules() const;

  bool _enableTrip = true, _enableBadBeat = true, _enableHoleCard = true;
  int _tripsTable = 1, _badBeatTable = 1;
};

}  // namespace ultimate
