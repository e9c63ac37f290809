// The settings of the flush tables that offer the same list of games. Choosing one that is played at the other table
// opens it.
#pragma once

#include "games/flush/shared/HighCardflushVariant.h"
#include "table/settings/BaseSettingPanel.h"

namespace flush {

class BasePokerFlushTypeSettingPanel : public BaseSettingPanel {
 public:
  BasePokerFlushTypeSettingPanel();

  HighCardflushVariant Variant() const;

 protected:
  GameType GameOfChoice() const override;
  // The other table is no variant of this one.
  int StoredVariant() const override;
  int GetCurrentSceneVariant() const override;
  void ExecuteChangeSceneVariant(int gameVariant) override;
};

}  // namespace flush
