// The settings of pai gow poker: variant, house way and commission, the side bets with Fortune's pay tables, and the
// training mode.
#pragma once

#include "games/pai_gow/HouseWayNames.h"
#include "games/pai_gow/PaiGowRules.h"
#include "table/settings/BaseSettingPanel.h"

namespace pai_gow {

class PaigowPokerHouseWaySelectionPanel;

class PaigowSettingPanel : public BaseSettingPanel {
 public:
  PaigowSettingPanel();
  void Init() override;

  // What the next deal goes by, without its stakes.
  PaiGowStakes Rules() const;
  PaiGowPokerVariant Variant() const { return static_cast<PaiGowPokerVariant>(std::max(0, GameVariant())); }
  PaiGowAiType GetHouseWay() const { return _currentHouseWay; }
  PaiGowAiType GetHouseWayTrainMode() const { return _currentTrainModeRule; }
  std::string GetHouseWayName(PaiGowAiType type) const { return _names.Of(type); }

  bool EnableFortuneBet() const { return _enableFortuneBet && Variant() != PaiGowPokerVariant::HiLo; }
  bool EnablePushAceHighBet() const { return _enablePushAceHigh && Variant() == PaiGowPokerVariant::FaceUp; }
  bool EnableEmperorChallengeBet() const { return _enableEmperorChallengeBet; }
  bool EnableInsurranceBet() const { return _enableInsurranceBet; }
  bool EnableLucky8sBet() const { return _enableLucky8sBet; }
  bool EnableJokolo() const { return _enableJokolo; }
  bool EnableHouseWayTips() const { return _enableHouseWayTips; }
  // A running round keeps to what was chosen before it.
  bool EnableTrainMode() const { return _enableTrainMode; }

  // Hears of another house way and of its tips.
  std::function<void()> onHouseWay;
  // The next house way of the list, or the one before it, round and round. Simple Strategy is none.
  void StepHouseWay(int step);
  std::function<void()> showStatistics;

 private:
  // A row that leads on to a panel, with what was chosen there.
  static OwnRow Link(const std::string& text, std::function<void()> open, std::function<std::string()> chosen = {});
  void ChooseWay(PaiGowAiType* way, const std::string& key, const std::function<void()>& changed);
  void ShowSideBetPays();
  Task UpdateNames();

  HouseWayNames _names;
  Ref<PaigowPokerHouseWaySelectionPanel> _houseWays;
  Ref<TextPanelWithToggleTabItem> _sideBetPays;
  PaiGowAiType _currentHouseWay = PaiGowAiType::Canterbury, _currentTrainModeRule = PaiGowAiType::Canterbury;
  int _commission = 5, _currentFortuneBetPayTable = PaigowSideBets::kDefaultFortune;
  bool _enableFortuneBet = true, _enablePushAceHigh = true;
  bool _enableEmperorChallengeBet = true, _enableInsurranceBet = true, _enableLucky8sBet = true, _enableJokolo = true;
  bool _enableHouseWayTips = true, _enable1234SecondHighestStraight = true, _enableTrainMode = false;
};

}  // namespace pai_gow
