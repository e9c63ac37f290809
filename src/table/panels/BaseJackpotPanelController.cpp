#include "table/panels/BaseJackpotPanelController.h"

#include "app/player/JackpotAccount.h"
#include "app/show/Animation.h"
#include "engine/base/Log.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "services/JackpotController.h"
#include "services/ServerDataKey.h"
#include "services/ServerDataManager.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/Confetti.h"
#include "table/settings/BaseSettingPanel.h"
#include "values/GameCatalogue.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {
// A pool below the least value was won, or never filled: it begins anew.
constexpr int64_t kLeast = 5000, kSeed = 5002, kDefaultMax = 5'000'000;
constexpr float kReseedDelay = 0.95f;
constexpr float kRetry = 30;  // seconds until the cloud is asked again
constexpr int kConfetti = 160;

int64_t Filled(int64_t pool) {
  return pool < kLeast ? kSeed : pool;
}
}  // namespace

const std::array<BaseJackpotPanelController::Win, 7> BaseJackpotPanelController::kPokerWins = {{
    {"a flush", 100, 0, "Flush"},
    {"a full house", 200, 0, "Full house"},
    {"four of a kind", 3000, 0, "Four of a kind"},
    {"a straight flush", 0, 10, "Straight flush"},
    {"a royal flush", 0, 1, "Royal flush"},
    {},
    {"a royal flush", 0, 1},
}};

const std::array<BaseJackpotPanelController::Win, 7> BaseJackpotPanelController::kBlackjackWins = {{
    {"two unsuited aces", 50},
    {"two suited aces", 200},
    {"three aces of different suits", 500, 0, "Three aces"},
    {"four aces of different suits", 3000, 0, "Four aces"},
    {"three aces of one suit", 5000, 0, "Three aces of one suit"},
    {"four aces of one colour", 0, 1, "Four aces, all red or all black"},
    {},
}};

void BaseJackpotPanelController::OnAdd() {
  const Vec2 size{406, 120};
  Object* plate = Build::Plate(Owner(), {733, 350}, size, "table/jackpot")->Owner();
  plate->Add<AtEdge>(Vec2{1, 1});
  Build::Heading(plate, "JACKPOT", {0, 28}, 28)->SetColor(kCream);
  Build::Picture(plate, "icons/info", {size.x / 2 - 34, 28}, {34, 34})->SetColor(kGold);
  _valueText = Build::Text(plate, "", {0, -22}, 54, Color::Hex(0xffdc7d));
  _valueText->SetHeavy(true);
  Build::MakeButton(plate, [this] { OnClickInfo(); });
  _confetti = MakeConfetti(plate, {}, 150);
  _confetti->Owner()->SetLayer(Layer::InGameUI);
}

void BaseJackpotPanelController::OnDestroy() {
  JackpotController::RequestUnSubcribeOverall();
}

// ---- the pool

void BaseJackpotPanelController::Init() {
  if (_infoPanel) _infoPanel->Destroy();
  _goingLive.Stop();
  Show(Filled(MyPlayerDataSaver::GetLong(PlayerPrefKey::JackpotLocalValue, 0)));
  _goingLive = Run(GoLive());
}

Task BaseJackpotPanelController::GoLive() {
  co_await Seconds(1);
  while (true) {
    const int64_t id =
        ServerDataManager::RequestGetData({ServerDataKey::Jackpot, ServerDataKey::Config, ServerDataKey::Max});
    while (!ServerDataManager::IsFinish(id)) co_await Seconds(0.1f);
    const CloudValue max = ServerDataManager::GetObject(id, true);
    const auto* text = max.As<std::string>();
    _maxValue = Utility::ParseLong(max.Text());
    if (!text || !text->empty()) break;
    co_await Seconds(kRetry);  // the cloud can't be reached
  }
  // What was won without the cloud is no longer in the pool that's shown.
  JackpotController::Settle();
  while (!JackpotAccount::IsSettled()) co_await Seconds(0.1f);
  _isLiveJackpot = true;
  JackpotController::RequestSubcribeOverall([this](int64_t value) { OnValueChanged(value); });
}

void BaseJackpotPanelController::KeepOnTable(int64_t amount) {
  JackpotAccount::KeepOnTable(_jackPotKey, amount);
}

void BaseJackpotPanelController::OnValueChanged(int64_t value) {
  Show(value);
  if (value < kLeast) {
    After(kReseedDelay, [key = _jackPotKey] { JackpotController::ReseedPool(kLeast, kSeed, key); });
  }
  if (value > GetMaxValue()) JackpotController::LimitPool(GetMaxValue());
}

int64_t BaseJackpotPanelController::GetMaxValue() {
  if (_maxValue <= kLeast) {
    _maxValue = kDefaultMax;
    Log::Info("jackpot max <5000");
  }
  return _maxValue;
}

void BaseJackpotPanelController::BetJackpot() {
  _chipController->BetJackPot();
}

void BaseJackpotPanelController::DoReward() {
  _confetti->Emit(kConfetti);
}

int64_t BaseJackpotPanelController::Stake() const {
  const BaseSettingPanel* settings = BaseSettingPanel::Instance();
  return settings && !settings->EnableJackPot() ? 0 : JackpotController::JackPotBetPrice;
}

void BaseJackpotPanelController::Appraise(JackpotWin& win) const {
  win.money = GetPokerJackpotWinMoney(win.poker) + GetBlackjackJackpotWinMoney(win.aces);
  win.text = GetDescriptionPoker(win.poker) + GetDescriptionBlackjack(win.aces);
}

void BaseJackpotPanelController::Change(int64_t amount) {
  JackpotController::ChangePool(amount, _jackPotKey);
  const int64_t value = _currentValue + amount;  // until the cloud tells the new one
  Show(_isLiveJackpot ? std::max<int64_t>(value, 0) : Filled(value));
}

// What is shown is known to the next table, too.
void BaseJackpotPanelController::Show(int64_t value) {
  _currentValue = value;
  MyPlayerDataSaver::SetLong(PlayerPrefKey::JackpotLocalValue, value);
  _valueText->SetText(Utility::ConvertMoneyNormal(_currentValue));
}

// ---- wins

int64_t BaseJackpotPanelController::MoneyOf(const Win& win) const {
  return win.part ? std::max<int64_t>(_currentValue, 0) / win.part : win.amount;
}

std::string BaseJackpotPanelController::DescriptionOf(const Win& win) const {
  if (!*win.hand) return "";
  return std::string("You have ") + win.hand + "\nand won " + std::to_string(MoneyOf(win)) + " chips from the jackpot!";
}

template <class Type>
static const auto& Of(const auto& wins, Type type) {
  return wins.at(static_cast<size_t>(type));
}

int64_t BaseJackpotPanelController::GetPokerJackpotWinMoney(PokerJackpotType type) const {
  return MoneyOf(Of(kPokerWins, type));
}
int64_t BaseJackpotPanelController::GetBlackjackJackpotWinMoney(BlackjackJackPot type) const {
  return MoneyOf(Of(kBlackjackWins, type));
}
std::string BaseJackpotPanelController::GetDescriptionPoker(PokerJackpotType type) const {
  return DescriptionOf(Of(kPokerWins, type));
}
std::string BaseJackpotPanelController::GetDescriptionBlackjack(BlackjackJackPot type) const {
  return DescriptionOf(Of(kBlackjackWins, type));
}

// ---- the rules

void BaseJackpotPanelController::OnClickInfo() {
  if (!_infoPanel) _infoPanel = Utility::CreateInstance([this](Object* root) { LayoutInfo(root); }, false);
  _infoPanel->SetAsLastSibling();
  Utility::AnimShow(_infoPanel.Get());
}

void BaseJackpotPanelController::OnClickDismissInfo() {
  if (_infoPanel) Utility::AnimHide(_infoPanel.Get());
}

void BaseJackpotPanelController::LayoutInfo(Object* root) {
  constexpr float kAbove = 290, kBelow = 50, kRow = 90;
  const std::span<const Win> wins = Wins();
  const auto count = std::ranges::find(wins, 0, [](const Win& win) { return win.amount + win.part; }) - wins.begin();
  const float height = kAbove + kBelow + kRow * static_cast<float>(count);

  const auto close = [this] { OnClickDismissInfo(); };
  Build::Mask(root, close);
  Object* panel = Build::Panel(root, "JACKPOT", {1100, height}, close);
  const std::string stake = "A bet of " + std::to_string(JackpotController::JackPotBetPrice) + " goes with " +
                            GameCatalogue::Current().jackpotStakes + "; the settings can switch it off.";
  Build::Text(panel, _ruleText.empty() ? stake : _ruleText + ".\n" + stake, {0, height / 2 - 196}, 32, kCream,
              Align::Center, 960);
  float y = height / 2 - kAbove - kRow / 2;
  for (const Win& win : wins.first(static_cast<size_t>(count))) {
    Object* row = Build::Row(panel, win.row, {0, y}, {980, kRow - 10});
    const std::string pay = win.part ? std::to_string(100 / win.part) + "% of the pool" : std::to_string(win.amount);
    Build::Text(row, pay, {454, 0}, 36, kGold, Align::Right)->SetHeavy(true);
    y -= kRow;
  }
}
