#include "games/pai_gow/PaigowSettingPanel.h"

#include "app/RunningTable.h"
#include "app/panels/DialogManager.h"
#include "app/show/Animation.h"
#include "games/pai_gow/PaigowPokerHouseWaySelectionPanel.h"
#include "table/settings/PayTableChoice.h"
#include "table/settings/SettingLink.h"
#include "values/GameSetting.h"
#include "values/PlayerPrefKey.h"

namespace pai_gow {

using Bets = PaigowSideBets;

static const std::vector<TabText> kVariants = {
    {"Standard",
     "Beat both of the dealer's hands to win; one of them is a push. Equal hands go to the dealer.\n\nThe house takes "
     "a commission on what you win."},
    {"Face Up Pai Gow",
     "The dealer's cards lie open before you set yours, and there is no commission.\n\nA dealer whose high hand is "
     "just an ace high pushes with everybody. Push Ace High is a side bet on that."},
    {"Hi-Lo Pai Gow",
     "Besides the ante you may bet on your low hand alone, and on your high hand alone. They pay 1 to 1.\n\nWhen these "
     "two bets are not equal, your cards are set by the house way.\n\nThe house takes a commission on the ante."},
    {"No Push Pai Gow",
     "You and the dealer get one more card each. When each wins one hand, the higher of these two cards decides; equal "
     "ones go to the dealer.\n\nThere is no commission."},
    {"Commission Free",
     "There is no commission. But a dealer whose high hand is just a nine high pushes with everybody."},
};

// A round that is being played goes on as it began.
static void TellNextHand() {
  if (!RunningTable::IsRoundRunning()) return;
  DialogManager::Show("This takes effect with the next hand.", GameSetting::DEFAULT_TIME_AUTO_HIDE_DIALOG);
}

BaseSettingPanel::OwnRow PaigowSettingPanel::Link(const std::string& text, std::function<void()> open,
                                                  std::function<std::string()> chosen) {
  const auto label = std::make_shared<Label*>();
  return {.make = [=](Object* list, Vec2 size) { *label = SettingLink::Make(list, text, {}, size, [=] { open(); }); },
          .refresh =
              [=] {
                if (chosen) (*label)->SetText(chosen());
              }};
}

PaigowSettingPanel::PaigowSettingPanel() {
  using enum PaiGowPokerVariant;
  const auto isFaceUp = [this] { return Variant() == FaceUp; };
  const auto isNotHiLo = [this] { return Variant() != HiLo; };
  const std::string wayKey = PlayerPrefKey::PaigowHouseWay + Utility::GetGameName();
  const std::string ruleKey = PlayerPrefKey::PaigowTrainModeRule + Utility::GetGameName();
  // Short enough for a row of four tables.
  static constexpr const char* kFortuneHands[] = {"Natural 7 cards", "Royal match",     "Wild 7 cards",   "Five aces",
                                                  "Royal flush",     "Straight flush",  "Four of a kind", "Full house",
                                                  "Flush",           "Three of a kind", "Straight"};
  auto fortunePays = ChoiceOf("Fortune pays", kFortuneHands, Bets::kFortunePay, &_currentFortuneBetPayTable,
                              PlayerPrefKey::PaigowFortuneTable, [] {});
  fortunePays.isOffered = isNotHiLo;

  Option handNames = ShowHandRank();
  handNames.changed = [this] { onHouseWay(); };

  SetVariants(kVariants);
  AddTab({.name = "TABLE",
          .options = {handNames,
                      AutoRebetOption(),
                      {.text = "House way tips",
                       .key = PlayerPrefKey::PaiGowHouseWayTipsOption,
                       .value = &_enableHouseWayTips,
                       .changed = [this] { onHouseWay(); }},
                      {.text = "A-2-3-4-5 is the second highest straight",
                       .key = PlayerPrefKey::Paigow12345SecondHighestStraightOption,
                       .value = &_enable1234SecondHighestStraight,
                       .changed = TellNextHand,
                       .isOffered = isFaceUp}},
          .numbers = {{.text = "Commission",
                       .key = PlayerPrefKey::PaigowCommissionOption,
                       .value = &_commission,
                       .byDefault = 5,
                       .range = {0, 10, 1, [](int percent) { return std::to_string(percent) + "%"; }},
                       .isOffered = [this] { return Variant() == Standard || Variant() == HiLo; }}},
          .rows = {Link(
              "House way", [=, this] { ChooseWay(&_currentHouseWay, wayKey, onHouseWay); },
              [this] { return GetHouseWayName(_currentHouseWay); })}});
  AddTab({.name = "SIDE BETS",
          .options = {{.text = "Fortune",
                       .key = PlayerPrefKey::PaigowFortuneSideBetOption,
                       .value = &_enableFortuneBet,
                       .isOffered = isNotHiLo},
                      {.text = "Push Ace High",
                       .key = PlayerPrefKey::PaigowPushAceHighSideBetOption,
                       .value = &_enablePushAceHigh,
                       .isOffered = isFaceUp},
                      {"Emperor's Challenge", PlayerPrefKey::PaigowEmperorChallengeSideBetOption,
                       &_enableEmperorChallengeBet},
                      {"Insurance", PlayerPrefKey::PaigowInsurranceSideBetOption, &_enableInsurranceBet},
                      {"Lucky 8s", PlayerPrefKey::PaigowLucky8sSideBetOption, &_enableLucky8sBet},
                      {"Jokolo", PlayerPrefKey::PaigowJokoloSideBetOption, &_enableJokolo}},
          .payTables = {fortunePays},
          .rows = {Link("What the other side bets pay", [this] { ShowSideBetPays(); })}});
  AddTab({.name = "TRAINING",
          .options = {{.text = "Training mode",
                       .key = PlayerPrefKey::PaiGowTrainModeOption,
                       .value = &_enableTrainMode,
                       .byDefault = false,
                       .changed = TellNextHand}},
          .rows = {Link(
                       "Train the house way of", [=, this] { ChooseWay(&_currentTrainModeRule, ruleKey, [] {}); },
                       [this] { return GetHouseWayName(_currentTrainModeRule); }),
                   Link("Statistics", [this] { showStatistics(); })}});
}

static PaiGowAiType StoredWay(const std::string& key) {
  return static_cast<PaiGowAiType>(MyPlayerDataSaver::GetInt(key + Utility::GetGameName(), 0, 0, kHouseWays - 1));
}

void PaigowSettingPanel::Init() {
  _names.Load();
  _currentHouseWay = StoredWay(PlayerPrefKey::PaigowHouseWay);
  _currentTrainModeRule = StoredWay(PlayerPrefKey::PaigowTrainModeRule);
  _currentFortuneBetPayTable = StoredTable(Bets::kFortunePay, PlayerPrefKey::PaigowFortuneTable, Bets::kDefaultFortune);
  BaseSettingPanel::Init();
  Run(UpdateNames());
}

Task PaigowSettingPanel::UpdateNames() {
  co_await _names.Update();
  Refresh();
  // Made anew with these names when it's next needed.
  if (_houseWays && !_houseWays->Owner()->ActiveSelf()) _houseWays->Owner()->Destroy();
}

PaiGowStakes PaigowSettingPanel::Rules() const {
  return {.variant = Variant(),
          .houseWay = _currentHouseWay,
          .commission = _commission,
          .isWheelSecondHighest = _enable1234SecondHighestStraight && Variant() == PaiGowPokerVariant::FaceUp,
          .fortuneTable = _currentFortuneBetPayTable};
}

void PaigowSettingPanel::StepHouseWay(int step) {
  constexpr int kCasinos = kHouseWays - 1;
  const int way = std::min(static_cast<int>(_currentHouseWay), step > 0 ? kCasinos - 1 : kCasinos);
  _currentHouseWay = static_cast<PaiGowAiType>((way + step + kCasinos) % kCasinos);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::PaigowHouseWay + Utility::GetGameName(), static_cast<int>(_currentHouseWay));
  Refresh();
  onHouseWay();
}

void PaigowSettingPanel::ChooseWay(PaiGowAiType* way, const std::string& key, const std::function<void()>& changed) {
  if (!_houseWays) _houseWays = PaigowPokerHouseWaySelectionPanel::Make(&_names);
  _houseWays->Choose(*way, [=, this](PaiGowAiType chosen) {
    *way = chosen;
    MyPlayerDataSaver::SetInt(key, static_cast<int>(chosen));
    Refresh();
    changed();
  });
}

// ---- what the side bets pay

static std::string Pays(const auto& pays) {
  std::string text;
  for (const PaigowPay& hand : pays) {
    text += std::string(hand.name) + ": <color=#e9c46a>" + std::to_string(hand.pay) + " to 1</color>\n";
  }
  return text;
}

void PaigowSettingPanel::ShowSideBetPays() {
  if (!_sideBetPays) {
    Utility::CreateInstance(
        [this](Object* object) {
          auto* panel = object->Add<TextPanelWithToggleTabItem>();
          panel->Layout("SIDE BETS", {{"",
                                       {{"Emperor's Challenge", Pays(Bets::kEmperorChallenge)},
                                        {"Insurance", Pays(Bets::kInsurrance)},
                                        {"Lucky 8s", Pays(Bets::kLucky8s)},
                                        {"Jokolo", Pays(Bets::kJokolo)},
                                        {"Push Ace High", Pays(Bets::kPushAceHigh)}}}});
          _sideBetPays = panel;
        },
        false);
  }
  _sideBetPays->Init(0, {});
  _sideBetPays->Show();
}

}  // namespace pai_gow
