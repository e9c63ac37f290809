#include "table/rules/PokerPayTables.h"

#include "cards/CardHandRank.h"
#include "cards/CardUtils.h"
#include "values/GameCatalogue.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

const std::array<PayRow<4>, 8> PokerPayTables::kSixCardPay = {{
    {CardHandRank::SUPER_ROYAL_FLUSH_RANK, {10000, 10000, 20000, 10000}},
    {CardHandRank::ROYAL_FLUSH_RANK, {1000, 2000, 1000, 1000}},
    {CardHandRank::STRAIGHT_FLUSH_RANK, {200, 200, 200, 200}},
    {CardHandRank::FOUR_OF_KIND_RANK, {100, 50, 50, 50}},
    {CardHandRank::FULL_HOUSE_RANK, {20, 25, 25, 25}},
    {CardHandRank::FLUSH_RANK, {15, 15, 15, 20}},
    {CardHandRank::STRAIGHT_RANK, {10, 10, 10, 10}},
    {CardHandRank::THREE_OF_KIND_RANK, {7, 5, 5, 5}},
}};

const std::array<PayRow<5>, 6> PokerPayTables::kThreeCardPay = {{
    {ThreeCardHandRank::ROYAL_FLUSH_RANK, {80, 50, 50, 200, 100}},
    {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, {40, 40, 40, 40, 50}},
    {ThreeCardHandRank::THREE_OF_KIND_RANK, {25, 30, 25, 30, 30}},
    {ThreeCardHandRank::STRAIGHT_RANK, {6, 6, 5, 6, 6}},
    {ThreeCardHandRank::FLUSH_RANK, {3, 3, 4, 3, 3}},
    {ThreeCardHandRank::ONE_PAIR_RANK, {1, 1, 1, 1, 1}},
}};

template <class Rows>
static int PayOf(const Rows& rows, int category, int table) {
  for (const auto& row : rows) {
    if (row.category == category) return row.pay[static_cast<size_t>(table)];
  }
  return 0;
}

// What no table has means the default one.
static int Existing(int table, int tables, int byDefault = PokerPayTables::kDefaultTable) {
  return table >= 0 && table < tables ? table : byDefault;
}

int PokerPayTables::GetPayOutSixCard(int handRank) const {
  return PayOf(kSixCardPay, handRank, _currentSixCardPayTable);
}

int PokerPayTables::GetPayOutSixCard(const CardHand& hand) const {
  return GetPayOutSixCard(CardUtils::GetBareHandRank(hand));
}

int PokerPayTables::GetPayOutThreeCard(int handRank) const {
  return PayOf(kThreeCardPay, handRank, _currentThreeCardPayTable);
}

int PokerPayTables::GetPayOutThreeCard(const CardHand& hand) const {
  return GetPayOutThreeCard(CardUtils::GetBareHandRank(hand));
}

void PokerPayTables::LoadPayTables() {
  _currentThreeCardPayTable =
      Existing(MyPlayerDataSaver::GetInt(GetThreeCardTableKey(), kDefaultTable), kThreeCardTables);
  _currentSixCardPayTable =
      Existing(MyPlayerDataSaver::GetInt(GetSixCardKey(), _sixCardDefault), _sixCardTables, _sixCardDefault);
}

void PokerPayTables::ChooseSixCardPayTable(int table) {
  _currentSixCardPayTable = Existing(table, _sixCardTables, _sixCardDefault);
  MyPlayerDataSaver::SetInt(GetSixCardKey(), _currentSixCardPayTable);
}

void PokerPayTables::ChooseThreeCardPayTable(int table) {
  _currentThreeCardPayTable = Existing(table, kThreeCardTables);
  MyPlayerDataSaver::SetInt(GetThreeCardTableKey(), _currentThreeCardPayTable);
}

std::string PokerPayTables::GetSixCardKey() {
  return PlayerPrefKey::SixCardPayTable + Utility::GetGameName();
}

std::string PokerPayTables::GetThreeCardTableKey() {
  return PlayerPrefKey::ThreeCardTableOption + Utility::GetGameName();
}
