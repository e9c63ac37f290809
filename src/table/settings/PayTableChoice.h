// The player's choice among the pay tables of a side bet, kept in the store.
//
//   AddTab("SIDE BETS", {...}, {ChoiceOf("Ace Up pays", kHands, FourCardSideBets::kAceUpPay, &aceUp, key, [=] { ...
//   })});
#pragma once

#include "table/settings/PayTableCards.h"
#include "values/MyPlayerDataSaver.h"

// `pays` has one list for each table; its rows are called like `hands`. `changed` is told of every choice.
template <size_t kHands, class Pays>
PayTableCards::Choice ChoiceOf(const std::string& heading, const char* const (&hands)[kHands], const Pays& pays,
                               int* table, const std::string& key, std::function<void()> changed) {
  PayTableCards::Choice choice{.heading = heading, .rows = {}, .chosen = [table] { return *table; }, .choose = {}};
  for (size_t hand = 0; hand < kHands; ++hand) {
    PayTableCards::Row row{hands[hand], {}};
    for (const auto& list : pays) row.pays.push_back(list[hand]);
    choice.rows.push_back(row);
  }
  choice.choose = [=](int chosen) {
    *table = chosen;
    MyPlayerDataSaver::SetInt(key, chosen);
    changed();
  };
  return choice;
}

// A stored table that doesn't exist counts as the default.
template <class Pays>
int StoredTable(const Pays& pays, const std::string& key, int byDefault) {
  return MyPlayerDataSaver::GetInt(key, byDefault, 0, static_cast<int>(pays.size()) - 1);
}
