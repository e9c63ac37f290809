// The settings of a table. What a game offers is a list; the panel reads, shows, stores and saves it, and adds the
// sounds:
//
//   PokerKVRSettingPanel::PokerKVRSettingPanel() {
//     AddTab("TABLE", {ShowHandRank(), Jackpot(), AutoRebetOption()});
//     AddTab("SIDE BETS", {{"Bonus", PlayerPrefKey::KvrBonusBetOption, &_enableBonusBet}});
//   }
//
// Besides switches there are numbers, choices from a list, and rows that a table builds itself:
//
//   AddTab({.name = "RULES", .numbers = {...}, .choices = {{"Decks", kDecksKey, &_decks, 2, {"1", "2", "6"}}}});
//
// A game with variants lists them too. Another variant chosen during a round comes into force when the round ends.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "app/panels/TextPanelWithToggleTabItem.h"
#include "table/settings/PayTableCards.h"
#include "table/settings/SettingChoiceItem.h"
#include "table/settings/SettingPanelToggleItem.h"
#include "table/settings/SettingRangeItem.h"
#include "values/GameCatalogue.h"

class SoundSettingPanel;

class BaseSettingPanel : public Component {
 public:
  // The panel of the open scene; none between scenes, and at tables without settings.
  static BaseSettingPanel* Instance() { return _instance.Get(); }

  // Called by the scene when the table opens: reads everything, and makes this the panel of the scene.
  virtual void Reset();
  virtual void Init();

  virtual void Show();
  // Opened at a row, which is called by its text.
  void ShowRow(const std::string& row);
  void Dismiss();
  void OnClickClose() { Dismiss(); }
  // Hears of every switch that the player turns. Wired by the table's frame.
  std::function<void()> onOption;
  // Places in the list of the open tab: 1 is its top, 0 its end.
  void ScrollTo(float value);
  void ScrollToTop() { ScrollTo(1); }
  void ScrollToBottom() { ScrollTo(0); }

  bool EnableShowHandRank() const { return _isShowHandRank; }
  bool EnableShowCardAfterFold() const { return _isShowCardAfterFold; }
  bool EnableJackPot() const { return _isJackPot; }
  bool AutoRebet() const { return _autoRebet; }

  // ---- variants
  // The one in force; -1 in a game without variants.
  int GameVariant() const { return _gameVariant; }
  // Hears of it at the start, and whenever another one comes into force. Wired by the layout.
  std::function<void()> onVariant;
  void OnClickGameVariants();
  // The description of one of them, which isn't chosen by that; the settings in a game that doesn't have it.
  void ShowVariant(int variant);
  virtual void OnClickOKChangeGameVariant();
  // Called by the scene at the end of every round.
  void CheckChangeGameVariant();

  static std::string GetShowHandKey();
  static std::string GetShowCardAfterFoldKeyHandKey();
  static std::string GetJackpotKey();
  static std::string GetAutoRebetKey();

 protected:
  struct Option {
    std::string text, key;
    bool* value;
    bool byDefault = true;
    std::function<void()> changed = {};    // by the player, and stored already
    std::function<bool()> isOffered = {};  // none: always
  };
  // A number instead of a switch. It's stored as a whole one.
  struct NumberOption {
    std::string text, key;
    int* value;
    int byDefault;
    SettingRangeItem::Range range;
    std::function<bool()> isOffered = {};  // none: always
  };
  // One of a list. Its place in the list is stored.
  struct ChoiceOption {
    std::string text, key;
    int* value;
    int byDefault;
    std::vector<std::string> names;
    std::function<void()> changed = {};    // by the player, and stored already
    std::function<bool()> isOffered = {};  // none: always
  };
  // A row of the table's own.
  struct OwnRow {
    std::function<void(Object* list, Vec2 size)> make;
    std::function<void()> refresh = {};  // whenever the panel shows its values
  };
  // The constructor of a game's panel says what it offers, in the order in which it's shown.
  struct Page {
    std::string name;
    std::vector<Option> options = {};
    std::vector<PayTableCards::Choice> payTables = {};
    std::vector<NumberOption> numbers = {};
    std::vector<ChoiceOption> choices = {};
    std::vector<OwnRow> rows = {};
  };
  void AddTab(Page page) { _tabs.push_back({std::move(page)}); }
  void AddTab(std::string name, std::vector<Option> options, std::vector<PayTableCards::Choice> payTables = {},
              std::vector<NumberOption> numbers = {}) {
    AddTab({std::move(name), std::move(options), std::move(payTables), std::move(numbers)});
  }
  void SetVariants(std::vector<TabText> variants) { _listVariant = std::move(variants); }

  // The options that many tables have.
  Option ShowHandRank();
  Option ShowCardAfterFold();
  Option Jackpot();
  Option AutoRebetOption();

  // ---- variants that are scenes of their own
  virtual bool IsVariantDifferentScene() const { return false; }
  virtual int GetCurrentSceneVariant() const { return 0; }
  virtual void ExecuteChangeSceneVariant(int) {}

  // Brings the rules of `_gameVariant` into force. Games add theirs to it.
  virtual void ExecuteChangeVariant();
  // Each game has a variant of its own.
  static std::string GetGameVariantKey(GameType game = Utility::GetCurrentGameType());
  // The game that plays what was picked in the list: another one where the list names several.
  virtual GameType GameOfChoice() const { return Utility::GetCurrentGameType(); }
  virtual void SaveDataChangeVariant();
  // Whether the chosen variant isn't the one in force.
  virtual bool IsDifferentVariant() const { return _chosenVariant != _gameVariant; }
  // One that doesn't exist counts as the first.
  virtual int StoredVariant() const;
  // What the list of variants shows, and which of its sets is this game's.
  virtual std::vector<TextPanelWithToggleTabItem::Set> VariantSets() const { return {{"", _listVariant}}; }
  virtual int VariantSet() const { return TextPanelWithToggleTabItem::kSingleSet; }
  // Shows all values as they are now.
  void Refresh();
  // Tells the table which pays are in force: between rounds after each choice, otherwise when the round ends.
  virtual void ShowPays() {}
  void PaysChanged();

  int _gameVariant = -1;
  int _chosenVariant = -1;  // and confirmed: in force when the round ends
  TextPanelWithToggleTabItem* _gameVariantSelectPanel = nullptr;
  bool _isChangeOtherGameVariantOption = false;  // another option waits for the end of the round
  bool _isNoScaleOnShow = false;                 // opens with a fade alone

 private:
  struct Tab : Page {
    ScrollView* page = nullptr;
    std::vector<SettingPanelToggleItem*> toggles{};
    std::vector<PayTableCards*> cards{};
    std::vector<SettingRangeItem*> ranges{};
    std::vector<SettingChoiceItem*> lists{};
  };
  void Layout(Object* root);
  void LayoutTab(Tab& tab);
  void LayoutChoices(Tab& tab);
  void LayoutVariants(Object* list);
  static void LayoutBankroll(Object* list);
  Vec2 PageSize() const;
  void ShowTab(int tab);
  void FitPanel();
  void OnClickOption(const Option& option, bool isOn);
  void InitVariant();
  void ChangeVariant();

  std::vector<Tab> _tabs;
  std::vector<TabText> _listVariant;
  Object *_settingPanelObject = nullptr, *_panel = nullptr;
  ToggleGroup* _tabLine = nullptr;
  Label* _textGameVariant = nullptr;
  SoundSettingPanel* _soundSettingPanel = nullptr;
  bool _didClickChangeVariant = false, _didPaysChange = false;
  bool _isShowHandRank = true, _isShowCardAfterFold = true, _isJackPot = true, _autoRebet = false;

  inline static Ref<BaseSettingPanel> _instance;
};
