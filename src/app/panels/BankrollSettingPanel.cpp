#include "app/panels/BankrollSettingPanel.h"

#include "app/RunningTable.h"
#include "app/panels/DialogManager.h"
#include "app/panels/OnClickDisablePanel.h"
#include "app/panels/PanelHeight.h"
#include "app/player/UserController.h"
#include "app/texts/LongText.h"
#include "engine/view/Build.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {
constexpr Vec2 kPanel{1600, 980};
constexpr float kTop = 366;  // of the figures and the options
constexpr Vec2 kFigure{460, 148}, kRow{1020, 96}, kButton{380, 108};
constexpr float kFigureStep = 162, kRowStep = 108, kFigureX = -530, kRowX = 250;
constexpr float kMessageTime = 5;

UserController& User() {
  return UserController::GetInstance();
}

// Whole chips, and no more than there are.
Decimal LimitToMoney(const Decimal& amount) {
  return std::clamp(amount.Round(), Decimal(0), std::max(Decimal(0), User().Money().Truncate()));
}
}  // namespace

// ---- when a game starts

Task BankrollSettingPanel::CheckAndShow() {
  if (Utility::IsBaccaratIsolate()) co_return;
  BankrollSettingPanel* panel = GetInstance();
  panel->ReadOption();
  User().EnableBankroll(panel->_currentOption != NoBankroll);
  panel->OnFinishSetting();

  const Decimal& money = User().Money();
  const bool willAsk = MyPlayerDataSaver::GetBool(PlayerPrefKey::AskBankrollGameStartOption, true);
  const Decimal fixed =
      MyPlayerDataSaver::GetDecimal(PlayerPrefKey::BankrollUserFixedAmount, GameSetting::DEFAULT_MONEY);
  const bool isCovered = panel->_currentOption != Fixed || fixed <= money;
  if ((money == GameSetting::DEFAULT_MONEY || !willAsk) && isCovered) co_return;
  co_await Until(RunningTable::IsFree);
  GetInstance()->Show(false, true);
}

void BankrollSettingPanel::ReadOption() {
  _currentOption = MyPlayerDataSaver::GetInt(PlayerPrefKey::BankrollUserOption, GameSetting::DEFAULT_BANKROLL_OPTION, 0,
                                             Options - 1);
  _fixedAmount =
      LimitToMoney(MyPlayerDataSaver::GetDecimal(PlayerPrefKey::BankrollUserFixedAmount, GameSetting::DEFAULT_MONEY));
}

Decimal BankrollSettingPanel::GetUserChoosedBankroll() const {
  if (_currentOption == Fixed) return LimitToMoney(_fixedAmount);
  const int quarters = _currentOption == NoBankroll ? 4 : _currentOption;
  return (quarters * User().Money() / 4).Round();
}

// ---- the choice

void BankrollSettingPanel::Show(bool showCurrentBankroll, bool isShowFirstTime) {
  Owner()->SetActive(false);  // one that is just fading out ends first
  _isShowFirstTime = isShowFirstTime;
  Utility::AnimShow(Owner());
  _countClickOption = 0;
  _currentFigures->SetActive(showCurrentBankroll);
  _hint->SetActive(!showCurrentBankroll);
}

void BankrollSettingPanel::OnEnable() {
  _didWarn = false;
  _askWhenGameStartToggle->SetSilently(MyPlayerDataSaver::GetBool(PlayerPrefKey::AskBankrollGameStartOption, true));
  LoadData();
  _oneButtonPanel->SetActive(_isShowFirstTime);
  _twoButtonPanel->SetActive(!_isShowFirstTime);
  SetPanelHeight(_panel, kPanel.y, _isShowFirstTime ? kPanel.y - kRowStep : kPanel.y);
  _helpPanel->SetActive(false);
}

void BankrollSettingPanel::LoadData() {
  ReadOption();
  SetFixedAmount(_fixedAmount);
  if (_currentOption == Fixed) MyPlayerDataSaver::SetDecimal(PlayerPrefKey::BankrollUserFixedAmount, _fixedAmount);
  UpdateOptionItem(_currentOption);
  ShowMoney();
}

// Also while it's open: money may come at any moment.
void BankrollSettingPanel::ShowMoney() {
  if (!Owner()->Active()) return;
  _currentChipText->UpdateMoneyValue(User().Money());
  for (const int option : {Quarter, Half, ThreeQuarters}) {
    _options[static_cast<size_t>(option)].amount->UpdateMoneyValue(option * User().Money() / 4);
  }
  _startBankrollText->UpdateMoneyValue(User().StartBankroll());
  _currentBankrollText->UpdateMoneyValue(User().BankRoll());
  _chipFromFreeText->UpdateMoneyValue(User().ChipFromFreeBankroll());
}

void BankrollSettingPanel::UpdateOptionItem(int option) {
  _currentOption = option;
  for (int i = 0; i < Options; ++i) {
    const Row& row = _options[static_cast<size_t>(i)];
    row.object->SetAlpha(i == option ? 1 : 0.5f);
    row.check->SetSilently(i == option);
  }
  User().EnableBankroll(option != NoBankroll);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::BankrollUserOption, option);
}

void BankrollSettingPanel::OnClickOptionItem(int option) {
  ++_countClickOption;
  UpdateOptionItem(option);
  if (option != NoBankroll || std::exchange(_didWarn, true)) return;
  DialogManager::Show("Playing without a bankroll is not recommended.\nWe hope you know what you're doing!",
                      kMessageTime);
}

// The field and the short form beside it. Without an amount both are empty.
void BankrollSettingPanel::SetFixedAmount(const Decimal& amount) {
  _fixedAmount = LimitToMoney(amount);
  const bool isAmount = _fixedAmount > 0;
  _inputFixedNumber->SetSilently(isAmount ? _fixedAmount.ToText() : "");
  _fixedBankrollText->SetText(isAmount ? Utility::ConvertToKM(_fixedAmount) : "");
}

void BankrollSettingPanel::OnInputBankrollValueChange() {
  ++_countClickOption;
  SetFixedAmount(Utility::ParseDecimal(_inputFixedNumber->Text()));
  UpdateOptionItem(Fixed);
}

void BankrollSettingPanel::OnEndInputBankroll() {
  ++_countClickOption;
  MyPlayerDataSaver::SetDecimal(PlayerPrefKey::BankrollUserFixedAmount, _fixedAmount);
}

void BankrollSettingPanel::OnClickGetMoreChip() {
  ++_countClickOption;
  const std::string money = Utility::ConvertMoneyNormal(User().GetWatchAdsMoney());
  const auto watch = [] { Events::Send(MessengerDefine::WatchAdsReceiveMoney); };
  DialogManager::Show("Watch a 5-second ad to receive " + money + " chips?", kMessageTime, watch, true);
}

void BankrollSettingPanel::OnClickHelp() {
  Utility::AnimShow(_helpPanel);
}

// ---- the end

// Whoever has lost the bankroll gets a new one by the option that is checked. Where that comes to nothing, too, the
// panel says what can be done.
void BankrollSettingPanel::OnClickOK() {
  const auto close = [this] { Utility::AnimHide(Owner()); };
  const bool isLost = User().BankRoll() < 1;
  if (isLost) ++_countClickOption;
  if (!isLost || GetUserChoosedBankroll() > 0) return close();
  DialogManager::Show("You can change your option in the settings at any time.", 0, close);
}

void BankrollSettingPanel::OnDisable() {
  MyPlayerDataSaver::SetInt(PlayerPrefKey::BankrollUserOption, _currentOption);
  MyPlayerDataSaver::Save();
  if (_isShowFirstTime || _countClickOption > 0) OnFinishSetting();
}

void BankrollSettingPanel::OnFinishSetting() {
  const Decimal bankroll = GetUserChoosedBankroll(), before = User().BankRoll();
  if (bankroll < before && RunningTable::IsBankrollHeld()) {
    DialogManager::Show("The chips on the table stay there until the hand is over.", kMessageTime);
    World::Scene()->Get<RunningTable>()->Run(FinishAfterRound());
    return;
  }
  User().SetBankRoll(bankroll);
  RunningTable::ReceiveOutsideMoney(bankroll - before);  // no win or loss of a running round
  Events::Send(MessengerDefine::OnChangeBankroll);
}

Task BankrollSettingPanel::FinishAfterRound() {
  // What is ticked in an open panel isn't chosen yet.
  co_await Until([this] { return !RunningTable::IsBankrollHeld() && !Owner()->Active(); });
  OnFinishSetting();
}

// ---- the widgets

void BankrollSettingPanel::Layout() {
  Listen(MessengerDefine::OnChangeBankroll, [this] { ShowMoney(); });
  Listen(MessengerDefine::RequestGetMoneyAfterWatchAds, [this] { ShowMoney(); });
  Build::Mask(Owner());
  Object* panel = _panel = Build::Panel(Owner(), "BANKROLL", kPanel);
  Build::IconButton(
      panel, "icons/help", {68 - kPanel.x / 2, kPanel.y / 2 - 62}, [this] { OnClickHelp(); }, 76);
  LayoutFigures(panel);
  LayoutOptions(panel);
  LayoutButtons(panel);
  LayoutHelp();
}

static MoneyRunAnimation* AddFigure(Object* parent, const std::string& caption, int line) {
  const float y = kTop - kFigure.y / 2 - kFigureStep * static_cast<float>(line);
  Object* plate = Build::Plate(parent, {kFigureX, y}, kFigure, "ui/row")->Owner();
  Build::Text(plate, caption, {0, 38}, 30, kGold);
  Label* figure = Build::Text(plate, "", {0, -24}, 48);
  figure->SetHeavy(true);
  figure->SetShrinks(true);
  figure->Owner()->SetSize({kFigure.x - 40, 60});
  return figure->Owner()->Add<MoneyRunAnimation>(figure);
}

void BankrollSettingPanel::LayoutFigures(Object* panel) {
  _currentChipText = AddFigure(panel, "Your money", 0);
  _currentFigures = Build::Group(panel);
  _currentBankrollText = AddFigure(_currentFigures, "Bankroll now", 1);
  _startBankrollText = AddFigure(_currentFigures, "Bankroll at the start", 2);
  _chipFromFreeText = AddFigure(_currentFigures, "Free chips received", 3);
  _hint = Build::Text(panel, "How much of it do you want to bring to the table? The rest stays safe.",
                      {kFigureX, kTop - kFigureStep - 120}, 34, kCream, Align::Center, kFigure.x - 20)
              ->Owner();
}

void BankrollSettingPanel::LayoutOptions(Object* panel) {
  constexpr float kRight = kRow.x / 2 - 36;
  const char* const names[] = {"A fixed amount", "A quarter", "Half of it", "Three quarters",
                               "No bankroll: all I have"};
  for (int option = 0; option < Options; ++option) {
    const float y = kTop - kRow.y / 2 - kRowStep * static_cast<float>(option);
    const auto click = [this, option] { OnClickOptionItem(option); };
    Row& row = _options[static_cast<size_t>(option)];
    row.object = Build::Plate(panel, {kRowX, y}, kRow, "ui/row")->Owner();
    Build::MakeButton(row.object, click);
    row.check = Build::Check(row.object, {60 - kRow.x / 2, 0}, false, [click](bool) { click(); });
    Build::Text(row.object, names[option], {116 - kRow.x / 2, 0}, 36, kCream, Align::Left);
    Label* amount = Build::Text(row.object, "", {kRight, 0}, 40, kGold, Align::Right);
    amount->SetHeavy(true);
    if (option == Fixed) {
      _fixedBankrollText = amount;
      _inputFixedNumber = Build::Field(row.object, "Amount", {110, 0}, {340, 76}, TextInput::Kind::WholeNumber);
      _inputFixedNumber->OnChange([this](const std::string&) { OnInputBankrollValueChange(); });
      _inputFixedNumber->OnEnd([this](const std::string&) { OnEndInputBankroll(); });
    } else if (option != NoBankroll) {
      row.amount = amount->Owner()->Add<MoneyRunAnimation>(amount);
    }
  }
}

void BankrollSettingPanel::LayoutButtons(Object* panel) {
  const float y = 96 - kPanel.y / 2;
  const auto ok = [this] { OnClickOK(); };
  _oneButtonPanel = Build::Group(panel, {0, y + kRowStep});
  Build::Push(_oneButtonPanel, "OK", {}, kButton, ok);
  _twoButtonPanel = Build::Group(panel, {0, y});
  Build::Push(
      _twoButtonPanel, "FREE CHIPS", {-210, 0}, kButton, [this] { OnClickGetMoreChip(); }, "gold");
  Build::Push(_twoButtonPanel, "OK", {210, 0}, kButton, ok);

  const float ask = kTop - kRow.y / 2 - kRowStep * 5 - y;
  Object* row = Build::Row(_twoButtonPanel, "Ask me whenever a game starts", {kRowX, ask}, kRow);
  _askWhenGameStartToggle = Build::Switch(row, {kRow.x / 2 - 92, 0}, true, [](bool willAsk) {
    MyPlayerDataSaver::SetBool(PlayerPrefKey::AskBankrollGameStartOption, willAsk);
  });
}

void BankrollSettingPanel::LayoutHelp() {
  _helpPanel = Build::Group(Owner(), {}, "help");
  auto* close = _helpPanel->Add<OnClickDisablePanel>();
  Build::Mask(_helpPanel, [close] { close->OnClick(); });
  Object* panel = Build::Panel(_helpPanel, "ABOUT THE BANKROLL", {1200, 860}, [close] { close->OnClick(); });
  LongText::Make(panel, {0, -38}, {1120, 700})->SetText(LongText::Read("bankroll"));
}
