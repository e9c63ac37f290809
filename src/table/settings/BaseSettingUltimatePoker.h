// The settings of the poker tables whose variants stand in one list with each other's. With SetUpIphone the player can
// also pick another game there, whose table then opens. Any other table gives its variants to BaseSettingPokerPanel.
#pragma once

#include "table/settings/BaseSettingPokerPanel.h"

class BaseSettingUltimatePoker : public BaseSettingPokerPanel {
 public:
  BaseSettingUltimatePoker();

  // Before the panel is reset.
  void SetUpIphone();
  void Init() override;
  // Opens the table of the game that was picked.
  static void LoadCrossSceneVariant();

 protected:
  void ExecuteChangeVariant() override;
  GameType GameOfChoice() const override;
  void SaveDataChangeVariant() override;
  bool IsDifferentVariant() const override;
  std::vector<TextPanelWithToggleTabItem::Set> VariantSets() const override;
  int VariantSet() const override { return _gameIndexIphone; }

 private:
  bool _isIphone = false;
  int _gameIndexIphone = TextPanelWithToggleTabItem::kSingleSet;
  // The place of the picked game in the list; it outlives the scene.
  inline static int CrossSceneVariant = TextPanelWithToggleTabItem::kSingleSet;
};
