#include "table/settings/BaseSettingPanel.h"

#include "app/RunningTable.h"
#include "app/panels/BankrollSettingPanel.h"
#include "app/panels/DialogManager.h"
#include "app/panels/PanelHeight.h"
#include "app/show/Animation.h"
#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"
#include "table/settings/SettingLink.h"
#include "table/settings/SettingPanel.h"
#include "table/settings/SoundSettingPanel.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static constexpr Vec2 kPanel{1300, 960}, kRow{1220, 84};
static constexpr float kGap = 12, kPageEnd = -462, kTabLine = 96;

// ---- what it offers

BaseSettingPanel::Option BaseSettingPanel::ShowHandRank() {
  return {"Show hand rank", GetShowHandKey(), &_isShowHandRank};
}
BaseSettingPanel::Option BaseSettingPanel::ShowCardAfterFold() {
  return {"Show cards after fold", GetShowCardAfterFoldKeyHandKey(), &_isShowCardAfterFold};
}
BaseSettingPanel::Option BaseSettingPanel::Jackpot() {
  return {"Jackpot bet", GetJackpotKey(), &_isJackPot};
}
BaseSettingPanel::Option BaseSettingPanel::AutoRebetOption() {
  return {"Automatic rebet", GetAutoRebetKey(), &_autoRebet, false};
}

std::string BaseSettingPanel::GetShowHandKey() {
  const std::string own = GameCatalogue::Current().showHandKey;
  return own.empty() ? PlayerPrefKey::ShowHandOption + Utility::GetGameName() : own;
}
std::string BaseSettingPanel::GetShowCardAfterFoldKeyHandKey() {
  return PlayerPrefKey::ShowCardAfterFoldOption + Utility::GetGameName();
}
std::string BaseSettingPanel::GetJackpotKey() {
  return PlayerPrefKey::EnableJackPotOption + Utility::GetGameName();
}
std::string BaseSettingPanel::GetAutoRebetKey() {
  return PlayerPrefKey::AutoStartGameOption + (Utility::IsAllInOneApp() ? "" : Utility::GetGameName());
}

// ---- how it looks

// A single page needs no tab, and takes its place.
Vec2 BaseSettingPanel::PageSize() const {
  return {1260, _tabs.size() > 1 ? 736 : 736 + kTabLine};
}

void BaseSettingPanel::Layout(Object* root) {
  Build::Mask(root, [this] { OnClickClose(); });
  Object* panel = _panel = Build::Panel(root, "SETTINGS", kPanel, [this] { OnClickClose(); });
  AddTab("SOUND", {});
  std::vector<std::string> names;
  for (Tab& tab : _tabs) {
    names.push_back(tab.name);
    tab.page = Build::List(panel, {0, kPageEnd + PageSize().y / 2}, PageSize());
    tab.page->content->Add<Arrangement>(Arrangement::Kind::Column, kGap);
    LayoutTab(tab);
  }
  if (!_listVariant.empty()) LayoutVariants(_tabs.front().page->content);
  SettingPanel::Make(_tabs.front().page->content, kRow);
  if (!Utility::IsAllInOneApp() && !Utility::IsBaccaratIsolate()) LayoutBankroll(_tabs.front().page->content);
  _soundSettingPanel = SoundSettingPanel::Make(_tabs.back().page->content);
  _tabLine = Build::Tabs(panel, names, {0, kPanel.y / 2 - 152}, kRow.x, [this](int tab) { ShowTab(tab); });
  _tabLine->Owner()->SetActive(_tabs.size() > 1);
  ShowTab(0);
}

void BaseSettingPanel::LayoutTab(Tab& tab) {
  Object* list = tab.page->content;
  for (const Option& option : tab.options) {
    const size_t index = tab.toggles.size();
    tab.toggles.push_back(SettingPanelToggleItem::Make(list, option.text, {}, kRow, [&tab, index, this] {
      OnClickOption(tab.options[index], tab.toggles[index]->IsChoosen());
    }));
  }
  for (const NumberOption& number : tab.numbers) {
    tab.ranges.push_back(SettingRangeItem::Make(list, number.text, kRow, number.range, [&number](int value) {
      SoundManager::PlayButtonTapSound();
      *number.value = value;
      MyPlayerDataSaver::SetInt(number.key, value);
    }));
  }
  LayoutChoices(tab);
  for (const OwnRow& row : tab.rows) row.make(list, kRow);
  for (const PayTableCards::Choice& choice : tab.payTables) {
    tab.cards.push_back(PayTableCards::Make(list, choice, kRow.x));
  }
}

void BaseSettingPanel::LayoutChoices(Tab& tab) {
  for (const ChoiceOption& choice : tab.choices) {
    tab.lists.push_back(
        SettingChoiceItem::Make(tab.page->content, choice.text, kRow, choice.names, [&choice](int chosen) {
          *choice.value = chosen;
          MyPlayerDataSaver::SetInt(choice.key, chosen);
          if (choice.changed) choice.changed();
        }));
  }
}

void BaseSettingPanel::LayoutVariants(Object* list) {
  _textGameVariant = SettingLink::Make(list, "Variant", {}, kRow, [this] { OnClickGameVariants(); });
  _textGameVariant->Owner()->Parent()->SetAsFirstSibling();
  const auto layout = [this](Object* object) {
    _gameVariantSelectPanel = object->Add<TextPanelWithToggleTabItem>();
    _gameVariantSelectPanel->Layout("VARIANTS", VariantSets(), [this] { OnClickOKChangeGameVariant(); });
  };
  Utility::CreateInstance(layout, false);
}

// Editions of one game let the player choose how much the table may stake.
void BaseSettingPanel::LayoutBankroll(Object* list) {
  SettingLink::Make(list, "Bankroll", {}, kRow, [] { BankrollSettingPanel::GetInstance()->Show(true, false); });
}

void BaseSettingPanel::ShowTab(int tab) {
  for (size_t i = 0; i < _tabs.size(); ++i) {
    _tabs[i].page->Owner()->SetActive(static_cast<int>(i) == tab);
  }
  FitPanel();
  ScrollToTop();
}

// The panel ends below the last row of the open tab.
void BaseSettingPanel::FitPanel() {
  constexpr float kBelow = 22;  // as far from the frame as at the sides
  for (const Tab& tab : _tabs) {
    if (!tab.page->Owner()->ActiveSelf()) continue;
    Object* list = tab.page->content;
    list->Get<Arrangement>()->Arrange();
    const float most = PageSize().y, rows = std::min(list->Size().y, most);
    SetPanelHeight(tab.page->Owner(), most, rows);
    SetPanelHeight(_panel, kPanel.y, std::min(kPanel.y - most + rows + kBelow, kPanel.y));
  }
}

void BaseSettingPanel::ScrollTo(float value) {
  for (const Tab& tab : _tabs) {
    if (tab.page->Owner()->ActiveSelf()) tab.page->SetPlace(value);
  }
}

void BaseSettingPanel::Refresh() {
  for (const Tab& tab : _tabs) {
    for (size_t i = 0; i < tab.options.size(); ++i) {
      const Option& option = tab.options[i];
      tab.toggles[i]->DoChoosen(*option.value);
      tab.toggles[i]->Owner()->SetActive(!option.isOffered || option.isOffered());
    }
    for (size_t i = 0; i < tab.numbers.size(); ++i) {
      tab.ranges[i]->Show(*tab.numbers[i].value);
      tab.ranges[i]->Owner()->SetActive(!tab.numbers[i].isOffered || tab.numbers[i].isOffered());
    }
    for (size_t i = 0; i < tab.choices.size(); ++i) {
      tab.lists[i]->Show(*tab.choices[i].value);
      tab.lists[i]->Owner()->SetActive(!tab.choices[i].isOffered || tab.choices[i].isOffered());
    }
    for (const OwnRow& row : tab.rows) {
      if (row.refresh) row.refresh();
    }
    for (PayTableCards* cards : tab.cards) cards->Refresh();
  }
  FitPanel();
}

// ---- opened and closed

void BaseSettingPanel::Reset() {
  _instance = this;
  Init();
  _settingPanelObject->SetActive(false);
}

void BaseSettingPanel::Init() {
  if (!_settingPanelObject) {
    _settingPanelObject = Utility::CreateInstance([this](Object* root) { Layout(root); }, false);
  }
  for (const Tab& tab : _tabs) {
    for (const Option& option : tab.options) *option.value = MyPlayerDataSaver::GetBool(option.key, option.byDefault);
    // A stored number that isn't offered counts as the default.
    for (const NumberOption& number : tab.numbers) {
      *number.value = MyPlayerDataSaver::GetInt(number.key, number.byDefault, number.range.from, number.range.to);
    }
    for (const ChoiceOption& choice : tab.choices) {
      const int last = static_cast<int>(choice.names.size()) - 1;
      *choice.value = MyPlayerDataSaver::GetInt(choice.key, choice.byDefault, 0, last);
    }
  }
  InitVariant();
  _soundSettingPanel->Init();
  Refresh();
}

void BaseSettingPanel::Show() {
  if (!_settingPanelObject) Init();
  _settingPanelObject->SetAsLastSibling();
  _isNoScaleOnShow ? Utility::AnimShowSimpleFade(_settingPanelObject) : Utility::AnimShow(_settingPanelObject);
  Refresh();
  _soundSettingPanel->Show();
}

void BaseSettingPanel::ShowRow(const std::string& row) {
  for (size_t i = 0; i < _tabs.size(); ++i) {
    const Object* found = _tabs[i].page->content->Find(row);
    if (!found) continue;
    _tabLine->Toggles()[i]->Set(true);
    _tabs[i].page->Reveal(found);  // before the panel springs to its size
    break;
  }
  Show();
}

void BaseSettingPanel::Dismiss() {
  _soundSettingPanel->OnClose();
  MyPlayerDataSaver::Save();
  Utility::AnimHide(_settingPanelObject);
}

void BaseSettingPanel::OnClickOption(const Option& option, bool isOn) {
  *option.value = isOn;
  MyPlayerDataSaver::SetBool(option.key, isOn);
  if (option.changed) option.changed();
  if (onOption) onOption();
}

// ---- variants

std::string BaseSettingPanel::GetGameVariantKey(GameType game) {
  return PlayerPrefKey::GameVariantOption + Utility::GetGameNameFromGameType(game);
}

int BaseSettingPanel::StoredVariant() const {
  // Several games used to share one. Only a one-game edition can tell whose it was.
  const int old = Utility::IsAllInOneApp() ? 0 : MyPlayerDataSaver::GetInt(PlayerPrefKey::GameVariantOption, 0);
  const int stored = MyPlayerDataSaver::GetInt(GetGameVariantKey(), old);
  return stored >= 0 && stored < static_cast<int>(_listVariant.size()) ? stored : 0;
}

void BaseSettingPanel::InitVariant() {
  if (_listVariant.empty()) return;
  _gameVariant = _chosenVariant = IsVariantDifferentScene() ? GetCurrentSceneVariant() : StoredVariant();
  _gameVariantSelectPanel->Init(_gameVariant, {}, VariantSet());
  ExecuteChangeVariant();
}

void BaseSettingPanel::ExecuteChangeVariant() {
  if (_textGameVariant) _textGameVariant->SetText(_listVariant[static_cast<size_t>(_gameVariant)].caption);
  _didClickChangeVariant = _isChangeOtherGameVariantOption = false;
  Refresh();
  if (onVariant) onVariant();
}

void BaseSettingPanel::OnClickGameVariants() {
  _gameVariantSelectPanel->Init(_chosenVariant, {}, VariantSet());
  _gameVariantSelectPanel->Show();
}

void BaseSettingPanel::ShowVariant(int variant) {
  if (variant >= static_cast<int>(_listVariant.size())) return Show();
  _gameVariantSelectPanel->Init(_chosenVariant, {}, VariantSet());
  _gameVariantSelectPanel->Describe(variant);
  _gameVariantSelectPanel->Show();
}

void BaseSettingPanel::SaveDataChangeVariant() {
  _chosenVariant = _gameVariantSelectPanel->CurrentIndex();
  MyPlayerDataSaver::SetInt(GetGameVariantKey(GameOfChoice()), _chosenVariant);
  MyPlayerDataSaver::Save();
}

void BaseSettingPanel::OnClickOKChangeGameVariant() {
  _gameVariantSelectPanel->Dissmiss(false);
  _didClickChangeVariant = true;
  SaveDataChangeVariant();
  if (!IsDifferentVariant()) return;
  if (RunningTable::IsRoundRunning()) {
    return DialogManager::Show("Your change will take effect with the next hand.",
                               GameSetting::DEFAULT_TIME_AUTO_HIDE_DIALOG);
  }
  ChangeVariant();
}

void BaseSettingPanel::PaysChanged() {
  _didPaysChange = RunningTable::IsRoundRunning();
  if (!_didPaysChange) ShowPays();
}

void BaseSettingPanel::CheckChangeGameVariant() {
  if (std::exchange(_didPaysChange, false)) ShowPays();
  if (_isChangeOtherGameVariantOption || (_didClickChangeVariant && IsDifferentVariant())) ChangeVariant();
}

// What was confirmed counts, not the tab that is open in the list.
void BaseSettingPanel::ChangeVariant() {
  _gameVariant = _chosenVariant;
  _soundSettingPanel->OnClose();  // this panel may go with its scene
  ExecuteChangeVariant();
  if (IsVariantDifferentScene()) ExecuteChangeSceneVariant(_gameVariant);
}
