// The settings of the poker tables: hints, the six-card bonus and the three-card side bet, each with its pay tables.
#pragma once

#include "table/rules/PokerPayTables.h"
#include "table/settings/BaseSettingPanel.h"

class SixCardBonusPayoutPanel;
class ThreeCardBonusPayoutTable;

class BaseSettingPokerPanel : public BaseSettingPanel, public PokerPayTables {
 public:
  void Init() override;

  bool EnableTrainMode() const { return _isTrainMode; }
  bool EnableSixCardBet() const { return _isSixCard; }
  bool EnableThreeCardBet() const { return _isThreeCard; }

  // The panels of the table that show the chosen pay tables; a table may have none.
  virtual SixCardBonusPayoutPanel* GetSixCardPayOutPanel() { return nullptr; }
  virtual ThreeCardBonusPayoutTable* GetThreeCardPayOutPanel() { return nullptr; }

  static std::string GetHintKey();
  static std::string GetSixCardBetKey();
  static std::string GetThreeCardKey();

 protected:
  // What a game's panel can list.
  Option Hints();
  Option SixCardBet();
  Option ThreeCardBet();
  PayTableCards::Choice SixCardPays();
  PayTableCards::Choice ThreeCardPays();

 private:
  void UpdatePayOutSixCard();
  void UpdatePayOutThreeCard();

  bool _isTrainMode = true, _isSixCard = true, _isThreeCard = true;
};
