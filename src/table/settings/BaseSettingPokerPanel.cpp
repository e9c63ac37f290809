#include "table/settings/BaseSettingPokerPanel.h"

#include "app/sound/SoundManager.h"
#include "values/MessengerDefine.h"
#include "values/PlayerPrefKey.h"

// In the order of the pay tables' rows.
static constexpr std::array<const char*, PokerPayTables::kSixCardPay.size()> kSixCardHands = {
    "Super royal flush", "Royal flush", "Straight flush", "Four of a kind",
    "Full house",        "Flush",       "Straight",       "Three of a kind"};
static constexpr std::array<const char*, PokerPayTables::kThreeCardPay.size()> kThreeCardHands = {
    "Mini royal", "Straight flush", "Three of a kind", "Straight", "Flush", "Pair"};

template <class Pays, class Hands>
static std::vector<PayTableCards::Row> Rows(const Pays& pays, const Hands& hands) {
  std::vector<PayTableCards::Row> rows;
  for (size_t i = 0; i < pays.size(); ++i) rows.push_back({hands[i], {pays[i].pay.begin(), pays[i].pay.end()}});
  return rows;
}

// One table, by the category of the hand.
template <class Rows>
static BaseSettingPokerPanel::Pays Table(const Rows& pays, int table) {
  BaseSettingPokerPanel::Pays result;
  for (const auto& row : pays) result[row.category] = row.pay[static_cast<size_t>(table)];
  return result;
}

// ---- what a game can offer

BaseSettingPanel::Option BaseSettingPokerPanel::Hints() {
  return {"Hints", GetHintKey(), &_isTrainMode};
}
BaseSettingPanel::Option BaseSettingPokerPanel::SixCardBet() {
  return {"Six-card bonus", GetSixCardBetKey(), &_isSixCard};
}
BaseSettingPanel::Option BaseSettingPokerPanel::ThreeCardBet() {
  return {"Three-card bet", GetThreeCardKey(), &_isThreeCard};
}

PayTableCards::Choice BaseSettingPokerPanel::SixCardPays() {
  return {"Six-card pays", Rows(kSixCardPay, kSixCardHands), [this] { return CurrentSixCardPayTable(); },
          [this](int table) {
            SoundManager::PlayButtonTapSound();
            ChooseSixCardPayTable(table);
            UpdatePayOutSixCard();
          }};
}
PayTableCards::Choice BaseSettingPokerPanel::ThreeCardPays() {
  return {"Three-card pays", Rows(kThreeCardPay, kThreeCardHands), [this] { return CurrentThreeCardPayTable(); },
          [this](int table) {
            SoundManager::PlayButtonTapSound();
            ChooseThreeCardPayTable(table);
            UpdatePayOutThreeCard();
          }};
}

std::string BaseSettingPokerPanel::GetHintKey() {
  if (Utility::GetCurrentGameType() == GameType::ULTIMATE_TEXAS_HOLDEM) {
    return PlayerPrefKey::UltimateTexasHoldemTrainModeOption;
  }
  return PlayerPrefKey::ShowHintOption + Utility::GetGameName();
}
std::string BaseSettingPokerPanel::GetSixCardBetKey() {
  return Utility::GetGameName() + PlayerPrefKey::SixCardOption;
}
std::string BaseSettingPokerPanel::GetThreeCardKey() {
  if (Utility::GetCurrentGameType() == GameType::MIS_STUD) return PlayerPrefKey::MisStudThreeCardOption;
  return PlayerPrefKey::ThreeCardSideBetOption + Utility::GetGameName();
}

// ---- the pay tables

void BaseSettingPokerPanel::Init() {
  LoadPayTables();
  BaseSettingPanel::Init();
  UpdatePayOutThreeCard();
  UpdatePayOutSixCard();
}

void BaseSettingPokerPanel::UpdatePayOutSixCard() {
  if (onSixCardPays) onSixCardPays(Table(kSixCardPay, CurrentSixCardPayTable()));
}

void BaseSettingPokerPanel::UpdatePayOutThreeCard() {
  const Pays table = Table(kThreeCardPay, CurrentThreeCardPayTable());
  if (Utility::GetCurrentGameType() == GameType::THREE_CARD_POKER) {
    Events::Send(MessengerDefine::OnThreeCardPokerChangePairPlusPayOut, table);
  } else if (onThreeCardPays) {
    onThreeCardPays(table);
  }
}
