// Tells the players of a one-game edition once what a new version has brought to their game, and leads there:
//
//   ChangeLogPanelIsolate::Make([=](const std::string& row) { settings->ShowRow(row); }, [=](int variant) { ... })
//       ->CheckAndShow();
#pragma once

#include <functional>

#include "engine/scene/Object.h"
#include "values/GameCatalogue.h"

class ChangeLogPanelIsolate : public Component {
 public:
  // The table tells how its settings are opened at one of their rows, and the description of one of its variants.
  static ChangeLogPanelIsolate* Make(std::function<void(const std::string& row)> showSettings,
                                     std::function<void(int)> showVariant = {});

  // Five seconds later, when this version's notice is new to the player.
  void CheckAndShow();
  // 0 for a game without news.
  int GetVersion() const;
  void OnClickOK();
  void OnClickCheckNewVersion();

 private:
  Task ShowIfNew();
  void Layout();

  std::function<void(const std::string& row)> _showSettings;
  std::function<void(int)> _showVariant;
  GameType _trueGameType = GameType::ALL_IN_ONE;
  Object* _viewObject = nullptr;
};
