#include "table/panels/PayoutGroup.h"

#include "table/panels/PayoutPanelController.h"

PayoutGroup::PayoutGroup(PayoutPanelController* panel, std::string heading, std::vector<Row> rows, bool isFirst)
    : _panel(panel), _title(std::move(heading)), _rows(std::move(rows)) {
  if (_rows.empty()) return;
  panel->_groups.insert(isFirst ? panel->_groups.begin() : panel->_groups.end(), this);
}

void PayoutGroup::Build(Object* parent, float width) {
  _object = Build::Group(parent, {}, _title);
  _heading = Build::Heading(_object, _title, {}, 28);
  _heading->SetShrinks(true);
  // As high as a row, so that the list never ends within one.
  _heading->Owner()->SetSize({width - 24, PayoutTableItem::kHeight});
  for (const Row& row : _rows) _items.push_back(PayoutTableItem::Make(_object, row.rank, row.payout, width));
  _object->Add<Arrangement>(Arrangement::Kind::Column)->Arrange();
}

PayoutTableItem* PayoutGroup::At(int handRank) const {
  for (size_t i = 0; i < _items.size(); ++i) {
    if (handRank >= _rows[i].type) return _items[i];
  }
  return nullptr;
}

void PayoutGroup::Between(std::function<void()> change) {
  _panel->BetweenRounds(std::move(change));
}

void PayoutGroup::UpdatePayout(int type, int value) {
  for (size_t i = 0; i < _items.size(); ++i) {
    if (_rows[i].type == type) _items[i]->UpdateTextPayout(value);
  }
}
