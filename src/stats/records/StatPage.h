// What a game's statistics page says: its rows, read from the game's record, and which hands it shows. The collection
// of all games and the one-game editions tell a little different things.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Decimal.h"

struct StatRow {
  enum Kind { Share, Number, Money, Heading };  // a heading has a name alone
  std::string name;
  Kind kind = Share;
  int64_t count = 0, total = 0;  // of a share
  Decimal value{};               // of a number or an amount

  // In percent; nothing played is 0.
  float Percent() const { return total ? static_cast<float>(count) * 100 / static_cast<float>(total) : 0; }
};

struct StatPage {
  bool isEdition = false;
  int64_t base = 0;  // what the next shares are a part of
  bool hasBestHand = false, hasLowestHand = false;
  std::vector<StatRow> rows{};

  // No part is larger than its whole, whatever earlier versions have counted.
  void Share(const std::string& name, int64_t count) {
    rows.push_back({.name = name, .count = count, .total = std::max(base, count)});
  }
  void Number(const std::string& name, int count) {
    rows.push_back({.name = name, .kind = StatRow::Number, .value = count});
  }
  void Money(const std::string& name, const Decimal& amount) {
    rows.push_back({.name = name, .kind = StatRow::Money, .value = amount});
  }
  void Heading(const std::string& name) { rows.push_back({.name = name, .kind = StatRow::Heading}); }
};
