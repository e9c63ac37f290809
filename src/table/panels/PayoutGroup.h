// One bet of a pay table: a heading and its rows, the best result first. It's a member of the table's panel:
//
//   PayoutGroup _pair{this, "PAIR PLUS", {{"Mini royal", 900, 50}, {"Pair", 100, 1}, {"No pair", kLost}}};
//   HightlightItem(_pair.At(hand.HandRank), true, true);
//
// Rows are found by a hand's value, which is at least that of the row, or by the kind of win that they name.
#pragma once

#include <algorithm>
#include <map>

#include "table/panels/PayoutTableItem.h"

class PayoutPanelController;

class PayoutGroup {
 public:
  // For the row of a lost bet: no hand reaches it.
  static constexpr int kLost = INT32_MAX;
  struct Row {
    template <class Type>
    Row(std::string rank, Type type, std::string payout = "")
        : rank(std::move(rank)), type(static_cast<int>(type)), payout(std::move(payout)) {}
    template <class Type>
    Row(std::string rank, Type type, int toOne) : Row(std::move(rank), type, PayoutTableItem::ToOne(toOne)) {}

    std::string rank;
    int type;
    std::string payout;
  };
  // Writes into each row without a text what the rules pay for its hand or kind of win.
  template <class Pay, class Type>
  static std::vector<Row> Priced(std::vector<Row> rows, Pay (*payOf)(Type)) {
    for (Row& row : rows) {
      if (row.payout.empty()) row.payout = Decimal(payOf(static_cast<Type>(row.type))).ToText() + " to 1";
    }
    return rows;
  }
  // A panel shows its groups in the order of their making; `isFirst` comes before those of the panel's bases.
  PayoutGroup(PayoutPanelController* panel, std::string heading, std::vector<Row> rows, bool isFirst = false);
  PayoutGroup(const PayoutGroup&) = delete;

  // None when the hand is below all rows.
  PayoutTableItem* At(int handRank) const;
  // Any other kind gives the last row.
  template <class Type>
  PayoutTableItem* Of(Type type) const {
    const auto row = std::ranges::find(_rows, static_cast<int>(type), &Row::type);
    return _items[std::min(static_cast<size_t>(row - _rows.begin()), _items.size() - 1)];
  }
  PayoutTableItem* First() const { return _items.front(); }
  PayoutTableItem* Last() const { return _items.back(); }

  // Writes what these results pay now. Rows without an entry keep their text. A running round pays by the old table, so
  // until its end the new one isn't shown.
  template <class Type>
  void UpdatePayouts(const std::map<Type, int>& payouts) {
    Between([this, payouts] {
      for (const auto& [type, value] : payouts) UpdatePayout(static_cast<int>(type), value);
    });
  }
  void Unmark() const {
    for (PayoutTableItem* item : _items) item->Reset();
  }
  void SetHeading(const std::string& text) { _heading->SetText(text); }
  // For variants that don't offer the bet.
  void SetShown(bool isShown) { _object->SetActive(isShown); }

 private:
  friend class PayoutPanelController;
  void Build(Object* parent, float width);
  void Between(std::function<void()> change);
  void UpdatePayout(int type, int value);

  PayoutPanelController* const _panel;
  std::string _title;
  std::vector<Row> _rows;
  std::vector<PayoutTableItem*> _items;
  Object* _object = nullptr;
  Label* _heading = nullptr;
};
