#include "table/settings/BaseSettingPokerPanel.h"

#include "values/PlayerPrefKey.h"

// In the order of the pay tables' rows.
static constexpr std::array<const char*, PokerPayTables::kSixCardPay.size()> kSixCardHands = {
    "Super royal", "Royal flush", "Straight flush", "Four of a kind",
    "Full house",  "Flush",       "Straight",       "Three of a kind"};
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
  return {.text = "Hints", .key = GetHintKey(), .value = &_isTrainMode, .changed = [this] {
            if (onHints) onHints();
          }};
}
BaseSettingPanel::Option BaseSettingPokerPanel::SixCardBet() {
  return {"Six Card", GetSixCardBetKey(), &_isSixCard};
}
BaseSettingPanel::Option BaseSettingPokerPanel::ThreeCardBet() {
  return {"Three Card", GetThreeCardKey(), &_isThreeCard};
}

PayTableCards::Choice BaseSettingPokerPanel::SixCardPays() {
  return {"Six Card pays", Rows(kSixCardPay, kSixCardHands), [this] { return CurrentSixCardPayTable(); },
          [this](int table) {
            ChooseSixCardPayTable(table);
            PaysChanged();
          }};
}
PayTableCards::Choice BaseSettingPokerPanel::ThreeCardPays() {
  return {"Three Card pays", Rows(kThreeCardPay, kThreeCardHands), [this] { return CurrentThreeCardPayTable(); },
          [this](int table) {
            ChooseThreeCardPayTable(table);
            PaysChanged();
          }};
}

std::string BaseSettingPokerPanel::GetHintKey() {
  const std::string own = GameCatalogue::Current().hintKey;
  return own.empty() ? PlayerPrefKey::ShowHintOption + Utility::GetGameName() : own;
}
std::string BaseSettingPokerPanel::GetSixCardBetKey() {
  return Utility::GetGameName() + PlayerPrefKey::SixCardOption;
}
std::string BaseSettingPokerPanel::GetThreeCardKey() {
  const std::string own = GameCatalogue::Current().threeCardKey;
  return own.empty() ? PlayerPrefKey::ThreeCardSideBetOption + Utility::GetGameName() : own;
}

// ---- the pay tables

void BaseSettingPokerPanel::Init() {
  LoadPayTables();
  BaseSettingPanel::Init();
  ShowPays();
}

void BaseSettingPokerPanel::ShowPays() {
  if (onSixCardPays) onSixCardPays(Table(kSixCardPay, CurrentSixCardPayTable()));
  if (onThreeCardPays) onThreeCardPays(Table(kThreeCardPay, CurrentThreeCardPayTable()));
}
