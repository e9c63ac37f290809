#include "games/holdem/ultimate/UltimateTexasHoldemSettingPanel.h"

#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace ultimate {

static constexpr int kOwnSixCardTables = 2;  // the first of those that the poker tables share

template <class Table>
PayTableCards::Choice UltimateTexasHoldemSettingPanel::Pays(
    const char* heading, const char* key, int* chosen, const std::vector<std::pair<const char*, int Table::*>>& hands,
    std::vector<Table> tables) {
  std::vector<PayTableCards::Row> rows;
  for (const auto& [name, pay] : hands) {
    rows.push_back({name, {}});
    for (const Table& table : tables) rows.back().pays.push_back(table.*pay);
  }
  return {heading, rows, [chosen] { return *chosen - 1; },
          [this, key, chosen](int table) {
            *chosen = table + 1;
            MyPlayerDataSaver::SetInt(key, *chosen);
            TellRules();
          }};
}

UltimateTexasHoldemSettingPanel::UltimateTexasHoldemSettingPanel() {
  using enum UltimateTexasHoldemVariant;
  using Trips = UltimatePays::Trips;
  using BadBeat = UltimatePays::BadBeat;
  std::vector<Trips> trips;
  for (int table = 1; table <= 4; ++table) trips.push_back(UltimatePays::TripsOf(table, Standard));
  PayTableCards::Choice tripsPays =
      Pays<Trips>("Trips pay", PlayerPrefKey::UltimateTexasHoldemTripPayTable, &_tripsTable,
                  {{"Four of a kind", &Trips::fourOfKind},
                   {"Full house", &Trips::fullHouse},
                   {"Flush", &Trips::flush},
                   {"Straight", &Trips::straight}},
                  trips);
  tripsPays.isOffered = [this] { return Variant() != Florida; };  // which has pays of its own
  PayTableCards::Choice badBeatPays = Pays<BadBeat>(
      "Bad Beat pays", PlayerPrefKey::UltimateTexasHoldemBadBeatPayTable, &_badBeatTable,
      {{"Straight flush", &BadBeat::straightFlush}, {"Full house", &BadBeat::fullHouse}, {"Flush", &BadBeat::flush}},
      {UltimatePays::BadBeatOf(1), UltimatePays::BadBeatOf(2)});
  PayTableCards::Choice sixCardPays = SixCardPays();
  for (PayTableCards::Row& row : sixCardPays.rows) row.pays.resize(kOwnSixCardTables);

  AddTab("TABLE", {ShowHandRank(), ShowCardAfterFold(), Jackpot(), AutoRebetOption(), Hints()});
  AddTab("SIDE BETS",
         {{"Trips", PlayerPrefKey::UltimateTexasHoldemTripBetOption, &_enableTrip},
          {"Bad Beat", PlayerPrefKey::UltimateTexasHoldemBadBeatBetOption, &_enableBadBeat},
          {"Hole Cards", PlayerPrefKey::UltimateTexasHoldemHoleCardBonusOption, &_enableHoleCard},
          SixCardBet()},
         {tripsPays, badBeatPays, sixCardPays});
  UseSixCardTables(kOwnSixCardTables, 0);
}

// A stored table that doesn't exist counts as the first.
static int Stored(const char* key, int tables) {
  return MyPlayerDataSaver::GetInt(key, 1, 1, tables);
}

void UltimateTexasHoldemSettingPanel::Init() {
  _tripsTable = Stored(PlayerPrefKey::UltimateTexasHoldemTripPayTable, 4);
  _badBeatTable = Stored(PlayerPrefKey::UltimateTexasHoldemBadBeatPayTable, 2);
  BaseSettingUltimatePoker::Init();
}

void UltimateTexasHoldemSettingPanel::ExecuteChangeVariant() {
  BaseSettingUltimatePoker::ExecuteChangeVariant();
  TellRules();
}

void UltimateTexasHoldemSettingPanel::TellRules() const {
  if (onRules) onRules();
}

UltimateTexasHoldemVariant UltimateTexasHoldemSettingPanel::Variant() const {
  const bool isKnown = _gameVariant >= 0 && _gameVariant <= static_cast<int>(UltimateTexasHoldemVariant::Holdem88);
  return isKnown ? static_cast<UltimateTexasHoldemVariant>(_gameVariant) : UltimateTexasHoldemVariant::Standard;
}

UltimatePays UltimateTexasHoldemSettingPanel::Pays() const {
  UltimatePays pays(_tripsTable, _badBeatTable, Variant());
  pays.sixCard = *this;
  return pays;
}

}  // namespace ultimate
