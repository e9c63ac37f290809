// The settings of the poker tables: hints, the six-card bonus and the three-card side bet, each with its pay tables.
#pragma once

#include <map>

#include "table/rules/PokerPayTables.h"
#include "table/settings/BaseSettingPanel.h"

class BaseSettingPokerPanel : public BaseSettingPanel, public PokerPayTables {
 public:
  void Init() override;

  bool EnableTrainMode() const { return _isTrainMode; }
  bool EnableSixCardBet() const { return _isSixCard; }
  bool EnableThreeCardBet() const { return _isThreeCard; }

  // Hear of the pay tables in force, by hand category: at the start and after every choice. Wired by the layout to the
  // panel that shows them.
  using Pays = std::map<int, int>;
  std::function<void(const Pays&)> onSixCardPays, onThreeCardPays;

  // Hears when the player turns the hints on or off. Wired by the layout.
  std::function<void()> onHints;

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

  void ShowPays() override;

 private:
  bool _isTrainMode = true, _isSixCard = true, _isThreeCard = true;
};
