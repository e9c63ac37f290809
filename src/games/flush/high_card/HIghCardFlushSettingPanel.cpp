#include "games/flush/high_card/HIghCardFlushSettingPanel.h"

#include "games/flush/high_card/HighCardFlushRules.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace flush {

using enum HighCardflushVariant;

HIghCardFlushSettingPanel::HIghCardFlushSettingPanel() {
  AddTab("TABLE", {ShowCardAfterFold(), AutoRebetOption()});
  AddTab("SIDE BETS",
         {{.text = "Flush",
           .key = PlayerPrefKey::HighCardFlushSettingFlushBet,
           .value = &_isFlush,
           .isOffered = [this] { return OffersFlush(); }},
          {.text = "Straight Flush",
           .key = PlayerPrefKey::HighCardFlushSettingStraightFlushBet,
           .value = &_isStraightFlush,
           .isOffered = [this] { return OffersStraightFlush(); }},
          {.text = "All or Nothing",
           .key = PlayerPrefKey::HighCardFlushSettingAllOrNothing,
           .value = &_isAllOrNothing,
           .isOffered = [this] { return Plays(FLUSH_RUSH); }},
          {.text = "Second Chance",
           .key = PlayerPrefKey::HighCardFlushSettingSecondChance,
           .value = &_isSecondChance,
           .isOffered = [this] { return Plays(KEEP_IT_STRAIGHT); }},
          {.text = "Same Suit",
           .key = PlayerPrefKey::HighCardFlushSettingSameSuit,
           .value = &_isSameSuit,
           .isOffered = [this] { return Plays(CHASE_THE_FLUSH); }}},
         {FlushPays()});
}

PayTableCards::Choice HIghCardFlushSettingPanel::FlushPays() {
  std::vector<PayTableCards::Row> rows;
  for (int length = 7; length >= 4; --length) {
    std::vector<int> pays;
    for (int table = 0; table < HighCardFlushRules::kFlushTables; ++table)
      pays.push_back(HighCardFlushRules::GetPayOutFlush(length, table));
    rows.push_back({std::to_string(length) + " cards", pays});
  }
  return {.heading = "Flush pays",
          .rows = rows,
          .chosen = [this] { return _currentFlushPayTable; },
          .choose = [this](int table) { ChooseFlushPayTable(table); },
          .isOffered = [this] { return OffersFlush(); }};
}

void HIghCardFlushSettingPanel::ChooseFlushPayTable(int table) {
  _currentFlushPayTable = table;
  MyPlayerDataSaver::SetInt(PlayerPrefKey::HighCardFlushSettingFlushPayTable, table);
  PaysChanged();
}

void HIghCardFlushSettingPanel::Init() {
  _currentFlushPayTable = MyPlayerDataSaver::GetInt(PlayerPrefKey::HighCardFlushSettingFlushPayTable, 0, 0,
                                                    HighCardFlushRules::kFlushTables - 1);
  BasePokerFlushTypeSettingPanel::Init();
  ShowPays();
}

}  // namespace flush
